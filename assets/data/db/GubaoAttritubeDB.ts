import type { Attr, Rows } from '#model/db.ts'

/** A treasure's attribute at a level: row = the treasure's entry + level. */
export interface GubaoAttritubeRow {
  id: number
  gradeAttribute: Attr[]
  /** Added by star, from the first on. */
  starAttribute: number[]
  gradeScore: number
  starScore: number[]
}

export const rows: Rows<GubaoAttritubeRow> = {
  101001: { id: 101001, gradeAttribute: [['hp', '180']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 40, starScore: [0, 120, 240, 360, 480] },
  101002: { id: 101002, gradeAttribute: [['hp', '360']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 80, starScore: [0, 120, 240, 360, 480] },
  101003: { id: 101003, gradeAttribute: [['hp', '540']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 120, starScore: [0, 120, 240, 360, 480] },
  101004: { id: 101004, gradeAttribute: [['hp', '720']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 160, starScore: [0, 120, 240, 360, 480] },
  101005: { id: 101005, gradeAttribute: [['hp', '900']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 200, starScore: [0, 120, 240, 360, 480] },
  101006: { id: 101006, gradeAttribute: [['hp', '1080']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 240, starScore: [0, 120, 240, 360, 480] },
  101007: { id: 101007, gradeAttribute: [['hp', '1260']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 280, starScore: [0, 120, 240, 360, 480] },
  101008: { id: 101008, gradeAttribute: [['hp', '1440']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 320, starScore: [0, 120, 240, 360, 480] },
  101009: { id: 101009, gradeAttribute: [['hp', '1620']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 360, starScore: [0, 120, 240, 360, 480] },
  101010: { id: 101010, gradeAttribute: [['hp', '1800']], starAttribute: [0, 360, 720, 1080, 1440], gradeScore: 400, starScore: [0, 120, 240, 360, 480] },
  102001: { id: 102001, gradeAttribute: [['magicDef', '6']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 30, starScore: [0, 90, 180, 270, 360] },
  102002: { id: 102002, gradeAttribute: [['magicDef', '12']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 60, starScore: [0, 90, 180, 270, 360] },
  102003: { id: 102003, gradeAttribute: [['magicDef', '18']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 90, starScore: [0, 90, 180, 270, 360] },
  102004: { id: 102004, gradeAttribute: [['magicDef', '24']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 120, starScore: [0, 90, 180, 270, 360] },
  102005: { id: 102005, gradeAttribute: [['magicDef', '30']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 150, starScore: [0, 90, 180, 270, 360] },
  102006: { id: 102006, gradeAttribute: [['magicDef', '36']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 180, starScore: [0, 90, 180, 270, 360] },
  102007: { id: 102007, gradeAttribute: [['magicDef', '42']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 210, starScore: [0, 90, 180, 270, 360] },
  102008: { id: 102008, gradeAttribute: [['magicDef', '48']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 240, starScore: [0, 90, 180, 270, 360] },
  102009: { id: 102009, gradeAttribute: [['magicDef', '54']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 270, starScore: [0, 90, 180, 270, 360] },
  102010: { id: 102010, gradeAttribute: [['magicDef', '60']], starAttribute: [0, 12, 24, 36, 48], gradeScore: 300, starScore: [0, 90, 180, 270, 360] },
  103001: { id: 103001, gradeAttribute: [['atk', '24']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 50, starScore: [0, 150, 300, 450, 600] },
  103002: { id: 103002, gradeAttribute: [['atk', '48']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 100, starScore: [0, 150, 300, 450, 600] },
  103003: { id: 103003, gradeAttribute: [['atk', '72']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 150, starScore: [0, 150, 300, 450, 600] },
  103004: { id: 103004, gradeAttribute: [['atk', '96']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 200, starScore: [0, 150, 300, 450, 600] },
  103005: { id: 103005, gradeAttribute: [['atk', '120']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 250, starScore: [0, 150, 300, 450, 600] },
  103006: { id: 103006, gradeAttribute: [['atk', '144']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 300, starScore: [0, 150, 300, 450, 600] },
  103007: { id: 103007, gradeAttribute: [['atk', '168']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 350, starScore: [0, 150, 300, 450, 600] },
  103008: { id: 103008, gradeAttribute: [['atk', '192']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 400, starScore: [0, 150, 300, 450, 600] },
  103009: { id: 103009, gradeAttribute: [['atk', '216']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 450, starScore: [0, 150, 300, 450, 600] },
  103010: { id: 103010, gradeAttribute: [['atk', '240']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 500, starScore: [0, 150, 300, 450, 600] },
  104001: { id: 104001, gradeAttribute: [['physicsDef', '3']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 20, starScore: [0, 60, 120, 180, 240] },
  104002: { id: 104002, gradeAttribute: [['physicsDef', '6']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 40, starScore: [0, 60, 120, 180, 240] },
  104003: { id: 104003, gradeAttribute: [['physicsDef', '9']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 60, starScore: [0, 60, 120, 180, 240] },
  104004: { id: 104004, gradeAttribute: [['physicsDef', '12']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 80, starScore: [0, 60, 120, 180, 240] },
  104005: { id: 104005, gradeAttribute: [['physicsDef', '15']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 100, starScore: [0, 60, 120, 180, 240] },
  104006: { id: 104006, gradeAttribute: [['physicsDef', '18']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 120, starScore: [0, 60, 120, 180, 240] },
  104007: { id: 104007, gradeAttribute: [['physicsDef', '21']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 140, starScore: [0, 60, 120, 180, 240] },
  104008: { id: 104008, gradeAttribute: [['physicsDef', '24']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 160, starScore: [0, 60, 120, 180, 240] },
  104009: { id: 104009, gradeAttribute: [['physicsDef', '27']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 180, starScore: [0, 60, 120, 180, 240] },
  104010: { id: 104010, gradeAttribute: [['physicsDef', '30']], starAttribute: [0, 6, 12, 18, 24], gradeScore: 200, starScore: [0, 60, 120, 180, 240] },
  201001: { id: 201001, gradeAttribute: [['atk', '24']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 50, starScore: [0, 150, 300, 450, 600] },
  201002: { id: 201002, gradeAttribute: [['atk', '48']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 100, starScore: [0, 150, 300, 450, 600] },
  201003: { id: 201003, gradeAttribute: [['atk', '72']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 150, starScore: [0, 150, 300, 450, 600] },
  201004: { id: 201004, gradeAttribute: [['atk', '96']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 200, starScore: [0, 150, 300, 450, 600] },
  201005: { id: 201005, gradeAttribute: [['atk', '120']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 250, starScore: [0, 150, 300, 450, 600] },
  201006: { id: 201006, gradeAttribute: [['atk', '144']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 300, starScore: [0, 150, 300, 450, 600] },
  201007: { id: 201007, gradeAttribute: [['atk', '168']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 350, starScore: [0, 150, 300, 450, 600] },
  201008: { id: 201008, gradeAttribute: [['atk', '192']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 400, starScore: [0, 150, 300, 450, 600] },
  201009: { id: 201009, gradeAttribute: [['atk', '216']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 450, starScore: [0, 150, 300, 450, 600] },
  201010: { id: 201010, gradeAttribute: [['atk', '240']], starAttribute: [0, 48, 96, 144, 192], gradeScore: 500, starScore: [0, 150, 300, 450, 600] },
  301000: { id: 301000, gradeAttribute: [['hp', '600']], starAttribute: [0, 240, 480, 720, 960], gradeScore: 30, starScore: [0, 90, 180, 270, 360] },
}
