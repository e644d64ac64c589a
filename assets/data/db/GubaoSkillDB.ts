import type { Attr, Rows } from '#model/db.ts'
import type { Num } from '#types'

/** A level of an ancient treasure's skill. */
export interface GubaoSkillRow {
  id: number
  name: string
  describe: string
  describe2: string
  /** When it counts; 0 always. */
  conditionType: number
  conditionParameter: Num[]
  effectFrequency: number
  attributeParameter: Attr[]
  skillType: number
  /** Kind and value. */
  skillParameter: Num[]
}

export const rows: Rows<GubaoSkillRow> = {
  1011: {
    id: 1011, name: '药香', describe: '生命提高200点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['hp', '200']], skillType: 1, skillParameter: [],
  },
  1012: {
    id: 1012, name: '药香', describe: '生命提高400点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['hp', '400']], skillType: 1, skillParameter: [],
  },
  1013: {
    id: 1013, name: '药香', describe: '生命提高600点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['hp', '600']], skillType: 1, skillParameter: [],
  },
  1014: {
    id: 1014, name: '药香', describe: '生命提高800点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['hp', '800']], skillType: 1, skillParameter: [],
  },
  1015: {
    id: 1015, name: '药香', describe: '生命提高1000点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['hp', '1000']], skillType: 1, skillParameter: [],
  },
  1021: {
    id: 1021, name: '太古遗音', describe: '法术防御提高12点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['magicDef', '12']], skillType: 1, skillParameter: [],
  },
  1022: {
    id: 1022, name: '太古遗音', describe: '法术防御提高24点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['magicDef', '24']], skillType: 1, skillParameter: [],
  },
  1023: {
    id: 1023, name: '太古遗音', describe: '法术防御提高36点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['magicDef', '36']], skillType: 1, skillParameter: [],
  },
  1024: {
    id: 1024, name: '太古遗音', describe: '法术防御提高48点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['magicDef', '48']], skillType: 1, skillParameter: [],
  },
  1025: {
    id: 1025, name: '太古遗音', describe: '法术防御提高60点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['magicDef', '60']], skillType: 1, skillParameter: [],
  },
  1031: {
    id: 1031, name: '圣道', describe: '攻击力提高25点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['atk', '25']], skillType: 1, skillParameter: [],
  },
  1032: {
    id: 1032, name: '圣道', describe: '攻击力提高50点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['atk', '50']], skillType: 1, skillParameter: [],
  },
  1033: {
    id: 1033, name: '圣道', describe: '攻击力提高75点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['atk', '75']], skillType: 1, skillParameter: [],
  },
  1034: {
    id: 1034, name: '圣道', describe: '攻击力提高100点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['atk', '100']], skillType: 1, skillParameter: [],
  },
  1035: {
    id: 1035, name: '圣道', describe: '攻击力提高125点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['atk', '125']], skillType: 1, skillParameter: [],
  },
  1041: {
    id: 1041, name: '不老泉', describe: '物理防御提高12点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['physicsDef', '12']], skillType: 1, skillParameter: [],
  },
  1042: {
    id: 1042, name: '不老泉', describe: '物理防御提高24点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['physicsDef', '24']], skillType: 1, skillParameter: [],
  },
  1043: {
    id: 1043, name: '不老泉', describe: '物理防御提高36点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['physicsDef', '36']], skillType: 1, skillParameter: [],
  },
  1044: {
    id: 1044, name: '不老泉', describe: '物理防御提高48点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['physicsDef', '48']], skillType: 1, skillParameter: [],
  },
  1045: {
    id: 1045, name: '不老泉', describe: '物理防御提高60点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['physicsDef', '60']], skillType: 1, skillParameter: [],
  },
  3011: {
    id: 3011, name: '生生不息', describe: '生命提高150点。', describe2: '', conditionType: 0, conditionParameter: [], effectFrequency: 1,
    attributeParameter: [['hp', '150']], skillType: 1, skillParameter: [],
  },
}
