import type { Attr, Rows } from '#model/db.ts'

/** A talent that a creature may be born with. */
export interface CreatursTalentRow {
  id: number
  quality: number
  talentIcon: string
  talentName: string
  talentDesc: string
  talentAttribute: Attr[]
  battlePower: number
}

export const rows: Rows<CreatursTalentRow> = {
  1: { id: 1, quality: 3, talentIcon: 'talent_hp', talentName: '强健', talentDesc: '生命提高200点。', talentAttribute: [['hp', '200']], battlePower: 40 },
  2: { id: 2, quality: 3, talentIcon: 'talent_atk', talentName: '锐爪', talentDesc: '攻击力提高20点。', talentAttribute: [['atk', '20']], battlePower: 40 },
  3: {
    id: 3, quality: 4, talentIcon: 'talent_physicsDef', talentName: '厚皮', talentDesc: '物理防御提高20点。', talentAttribute: [['physicsDef', '20']],
    battlePower: 80,
  },
  4: {
    id: 4, quality: 4, talentIcon: 'talent_magicDef', talentName: '灵甲', talentDesc: '法术防御提高20点。', talentAttribute: [['magicDef', '20']],
    battlePower: 80,
  },
  5: { id: 5, quality: 5, talentIcon: 'talent_atk', talentName: '祥瑞', talentDesc: '攻击力提高60点。', talentAttribute: [['atk', '60']], battlePower: 120 },
}
