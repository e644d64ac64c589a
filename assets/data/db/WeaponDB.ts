import type { Links, Pair, Rows } from '#model/db.ts'

/** A star of a hero's artifact. */
export interface WeaponRow {
  id: number
  name: string
  icon: string
  /** Item whose picture stands for it. */
  itemIconId: number
  star: number
  /** Share of the artifact's attributes that counts, in ten-thousandths. */
  Addition: number
  SkillID: number[]
  refitAttributeRows: number
  limitRoleStar: number
  limitLevel: number
  /** What the step to the next star costs. */
  requireStarItemsID: Pair[]
}

export const links: Links<WeaponRow> = { requireStarItemsID: 'pairs' }

export const rows: Rows<WeaponRow> = {
  10010: {
    id: 10010, name: '彤弓', icon: 'weapon_houyi', itemIconId: 15001, star: 0, Addition: 10000, SkillID: [0], refitAttributeRows: 0, limitRoleStar: 4,
    limitLevel: 0, requireStarItemsID: [[15001, '1'], [227, '50']],
  },
  10011: {
    id: 10011, name: '彤弓', icon: 'weapon_houyi', itemIconId: 15001, star: 1, Addition: 11500, SkillID: [74011], refitAttributeRows: 0, limitRoleStar: 5,
    limitLevel: 4, requireStarItemsID: [[15001, '2'], [227, '100']],
  },
  10012: {
    id: 10012, name: '彤弓', icon: 'weapon_houyi', itemIconId: 15001, star: 2, Addition: 13000, SkillID: [74011], refitAttributeRows: 1, limitRoleStar: 6,
    limitLevel: 8, requireStarItemsID: [[15001, '3'], [227, '150']],
  },
  10013: {
    id: 10013, name: '彤弓', icon: 'weapon_houyi', itemIconId: 15001, star: 3, Addition: 14500, SkillID: [74011, 74012], refitAttributeRows: 1, limitRoleStar: 7,
    limitLevel: 12, requireStarItemsID: [[15001, '4'], [227, '200']],
  },
  10014: {
    id: 10014, name: '彤弓', icon: 'weapon_houyi', itemIconId: 15001, star: 4, Addition: 16000, SkillID: [74011, 74012], refitAttributeRows: 2, limitRoleStar: 8,
    limitLevel: 16, requireStarItemsID: [[15001, '5'], [227, '250']],
  },
  10015: {
    id: 10015, name: '彤弓', icon: 'weapon_houyi', itemIconId: 15001, star: 5, Addition: 17500, SkillID: [74011, 74012, 74013], refitAttributeRows: 2, limitRoleStar: 9,
    limitLevel: 20, requireStarItemsID: [],
  },
  10020: {
    id: 10020, name: '干戚', icon: 'weapon_xingtian', itemIconId: 15002, star: 0, Addition: 10000, SkillID: [0], refitAttributeRows: 0, limitRoleStar: 4,
    limitLevel: 0, requireStarItemsID: [[15002, '1'], [227, '50']],
  },
  10021: {
    id: 10021, name: '干戚', icon: 'weapon_xingtian', itemIconId: 15002, star: 1, Addition: 11500, SkillID: [74021], refitAttributeRows: 0,
    limitRoleStar: 5, limitLevel: 4, requireStarItemsID: [[15002, '2'], [227, '100']],
  },
  10022: {
    id: 10022, name: '干戚', icon: 'weapon_xingtian', itemIconId: 15002, star: 2, Addition: 13000, SkillID: [74021], refitAttributeRows: 1,
    limitRoleStar: 6, limitLevel: 8, requireStarItemsID: [[15002, '3'], [227, '150']],
  },
  10023: {
    id: 10023, name: '干戚', icon: 'weapon_xingtian', itemIconId: 15002, star: 3, Addition: 14500, SkillID: [74021, 74022], refitAttributeRows: 1,
    limitRoleStar: 7, limitLevel: 12, requireStarItemsID: [[15002, '4'], [227, '200']],
  },
  10024: {
    id: 10024, name: '干戚', icon: 'weapon_xingtian', itemIconId: 15002, star: 4, Addition: 16000, SkillID: [74021, 74022], refitAttributeRows: 2,
    limitRoleStar: 8, limitLevel: 16, requireStarItemsID: [[15002, '5'], [227, '250']],
  },
  10025: {
    id: 10025, name: '干戚', icon: 'weapon_xingtian', itemIconId: 15002, star: 5, Addition: 17500, SkillID: [74021, 74022, 74023], refitAttributeRows: 2,
    limitRoleStar: 9, limitLevel: 20, requireStarItemsID: [],
  },
  10050: {
    id: 10050, name: '月桂枝', icon: 'weapon_change', itemIconId: 15005, star: 0, Addition: 10000, SkillID: [0], refitAttributeRows: 0, limitRoleStar: 4,
    limitLevel: 0, requireStarItemsID: [[15005, '1'], [227, '50']],
  },
  10051: {
    id: 10051, name: '月桂枝', icon: 'weapon_change', itemIconId: 15005, star: 1, Addition: 11500, SkillID: [74051], refitAttributeRows: 0,
    limitRoleStar: 5, limitLevel: 4, requireStarItemsID: [[15005, '2'], [227, '100']],
  },
  10052: {
    id: 10052, name: '月桂枝', icon: 'weapon_change', itemIconId: 15005, star: 2, Addition: 13000, SkillID: [74051], refitAttributeRows: 1,
    limitRoleStar: 6, limitLevel: 8, requireStarItemsID: [[15005, '3'], [227, '150']],
  },
  10053: {
    id: 10053, name: '月桂枝', icon: 'weapon_change', itemIconId: 15005, star: 3, Addition: 14500, SkillID: [74051, 74052], refitAttributeRows: 1,
    limitRoleStar: 7, limitLevel: 12, requireStarItemsID: [[15005, '4'], [227, '200']],
  },
  10054: {
    id: 10054, name: '月桂枝', icon: 'weapon_change', itemIconId: 15005, star: 4, Addition: 16000, SkillID: [74051, 74052], refitAttributeRows: 2,
    limitRoleStar: 8, limitLevel: 16, requireStarItemsID: [[15005, '5'], [227, '250']],
  },
  10055: {
    id: 10055, name: '月桂枝', icon: 'weapon_change', itemIconId: 15005, star: 5, Addition: 17500, SkillID: [74051, 74052, 74053], refitAttributeRows: 2,
    limitRoleStar: 9, limitLevel: 20, requireStarItemsID: [],
  },
  10060: {
    id: 10060, name: '七星剑', icon: 'weapon_zhongkui', itemIconId: 15006, star: 0, Addition: 10000, SkillID: [0], refitAttributeRows: 0, limitRoleStar: 4,
    limitLevel: 0, requireStarItemsID: [[15006, '1'], [227, '50']],
  },
  10061: {
    id: 10061, name: '七星剑', icon: 'weapon_zhongkui', itemIconId: 15006, star: 1, Addition: 11500, SkillID: [74061], refitAttributeRows: 0,
    limitRoleStar: 5, limitLevel: 4, requireStarItemsID: [[15006, '2'], [227, '100']],
  },
  10062: {
    id: 10062, name: '七星剑', icon: 'weapon_zhongkui', itemIconId: 15006, star: 2, Addition: 13000, SkillID: [74061], refitAttributeRows: 1,
    limitRoleStar: 6, limitLevel: 8, requireStarItemsID: [[15006, '3'], [227, '150']],
  },
  10063: {
    id: 10063, name: '七星剑', icon: 'weapon_zhongkui', itemIconId: 15006, star: 3, Addition: 14500, SkillID: [74061, 74062], refitAttributeRows: 1,
    limitRoleStar: 7, limitLevel: 12, requireStarItemsID: [[15006, '4'], [227, '200']],
  },
  10064: {
    id: 10064, name: '七星剑', icon: 'weapon_zhongkui', itemIconId: 15006, star: 4, Addition: 16000, SkillID: [74061, 74062], refitAttributeRows: 2,
    limitRoleStar: 8, limitLevel: 16, requireStarItemsID: [[15006, '5'], [227, '250']],
  },
  10065: {
    id: 10065, name: '七星剑', icon: 'weapon_zhongkui', itemIconId: 15006, star: 5, Addition: 17500, SkillID: [74061, 74062, 74063], refitAttributeRows: 2,
    limitRoleStar: 9, limitLevel: 20, requireStarItemsID: [],
  },
}
