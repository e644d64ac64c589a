import type { Rows } from '#model/db.ts'

export type Attribute =
  | 'hp'
  | 'atk'
  | 'physicsDef'
  | 'magicDef'
  | 'physicsDefPen'
  | 'magicDefPen'
  | 'atkSpeed'
  | 'moveSpeed'
  | 'damageReliefCoefficient'
  | 'Recharge'
  | 'hpPer'
  | 'atkPer'
  | 'defPer'
  | 'physicsDefPer'
  | 'magicDefPer'
  | 'physicsDefPenPer'
  | 'magicDefPenPer'
  | 'hit'
  | 'dodge'
  | 'crit'
  | 'resCrit'
  | 'critValuePer'
  | 'rescritValuePer'
  | 'block'
  | 'resblock'
  | 'vampireValuePer'
  | 'reboundValuePer'
  | 'atkSpeedPer'
  | 'moveSpeedPer'
  | 'IgnoDef'
  | 'atkPer_SUM'
  | 'hpPer_SUM'
  | 'physicsDefPer_SUM'
  | 'magicDefPer_SUM'
  | 'physicsDefPenPer_SUM'
  | 'magicDefPenPer_SUM'
  | 'damagePer'
  | 'redPer'
  | 'salvageEffect'
  | 'recoveryEffect'
  | 'damagePer_Physics'
  | 'redPer_Physics'
  | 'damagePer_Magic'
  | 'redPer_Magic'
  | 'damagePer_PVP'
  | 'redPer_PVP'
  | 'damagePer_Racial1'
  | 'damagePer_Racial2'
  | 'damagePer_Racial3'
  | 'damagePer_Racial4'
  | 'damagePer_Racial5'
  | 'damagePer_Racial6'
  | 'redPer_Racial1'
  | 'redPer_Racial2'
  | 'redPer_Racial3'
  | 'redPer_Racial4'
  | 'redPer_Racial5'
  | 'redPer_Racial6'
  | 'damagePer_Occup1'
  | 'damagePer_Occup2'
  | 'damagePer_Occup3'
  | 'damagePer_Occup4'
  | 'damagePer_Occup5'
  | 'redPer_Occup1'
  | 'redPer_Occup2'
  | 'redPer_Occup3'
  | 'redPer_Occup4'
  | 'redPer_Occup5'
  | 'damagePer_Giant'
  | 'redPer_Giant'
  | 'knockbackResistance'

/**
 * Base values of a hero or monster by attribute key, and their growth by level under the key and `_grow`. The first
 * row names every key.
 */
export interface AttritubeRow extends Partial<Record<Attribute | `${Attribute}_grow`, number>> {
  id: number
}

export const rows: Rows<AttritubeRow> = {
  1: {
    id: 1, hp: 1000, atk: 100, physicsDef: 0, magicDef: 0, physicsDefPen: 0, magicDefPen: 0, atkSpeed: 10000, moveSpeed: 260, damageReliefCoefficient: 400,
    Recharge: 0, hpPer: 0, atkPer: 0, defPer: 0, physicsDefPer: 0, magicDefPer: 0, physicsDefPenPer: 0, magicDefPenPer: 0, hit: 9500, dodge: 300, crit: 600,
    resCrit: 200, critValuePer: 5000, rescritValuePer: 0, block: 300, resblock: 0, vampireValuePer: 0, reboundValuePer: 0, atkSpeedPer: 0, moveSpeedPer: 0,
    IgnoDef: 0, atkPer_SUM: 0, hpPer_SUM: 0, physicsDefPer_SUM: 0, magicDefPer_SUM: 0, physicsDefPenPer_SUM: 0, magicDefPenPer_SUM: 0, damagePer: 0,
    redPer: 0, salvageEffect: 0, recoveryEffect: 0, damagePer_Physics: 0, redPer_Physics: 0, damagePer_Magic: 0, redPer_Magic: 0, damagePer_PVP: 0,
    redPer_PVP: 0, damagePer_Racial1: 0, damagePer_Racial2: 0, damagePer_Racial3: 0, damagePer_Racial4: 0, damagePer_Racial5: 0, damagePer_Racial6: 0,
    redPer_Racial1: 0, redPer_Racial2: 0, redPer_Racial3: 0, redPer_Racial4: 0, redPer_Racial5: 0, redPer_Racial6: 0, damagePer_Occup1: 0,
    damagePer_Occup2: 0, damagePer_Occup3: 0, damagePer_Occup4: 0, damagePer_Occup5: 0, redPer_Occup1: 0, redPer_Occup2: 0, redPer_Occup3: 0,
    redPer_Occup4: 0, redPer_Occup5: 0, damagePer_Giant: 0, redPer_Giant: 0, knockbackResistance: 0,
  },
  1001: {
    id: 1001, hp: 1188, hp_grow: 10692, atk: 188, atk_grow: 1692, physicsDef: 38, physicsDef_grow: 342, magicDef: 38, magicDef_grow: 342,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1002: {
    id: 1002, hp: 2125, hp_grow: 19125, atk: 119, atk_grow: 1071, physicsDef: 75, physicsDef_grow: 675, magicDef: 69, magicDef_grow: 621,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1003: {
    id: 1003, hp: 1176, hp_grow: 10584, atk: 123, atk_grow: 1107, physicsDef: 39, physicsDef_grow: 351, magicDef: 45, magicDef_grow: 405,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1004: {
    id: 1004, hp: 1456, hp_grow: 13104, atk: 146, atk_grow: 1314, physicsDef: 50, physicsDef_grow: 450, magicDef: 39, magicDef_grow: 351,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1005: {
    id: 1005, hp: 1225, hp_grow: 11025, atk: 181, atk_grow: 1629, physicsDef: 35, physicsDef_grow: 315, magicDef: 53, magicDef_grow: 477,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1006: {
    id: 1006, hp: 1625, hp_grow: 14625, atk: 163, atk_grow: 1467, physicsDef: 56, physicsDef_grow: 504, magicDef: 44, magicDef_grow: 396,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1007: {
    id: 1007, hp: 1098, hp_grow: 9882, atk: 162, atk_grow: 1458, physicsDef: 31, physicsDef_grow: 279, magicDef: 47, magicDef_grow: 423,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1008: {
    id: 1008, hp: 1050, hp_grow: 9450, atk: 110, atk_grow: 990, physicsDef: 35, physicsDef_grow: 315, magicDef: 40, magicDef_grow: 360,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1009: {
    id: 1009, hp: 1700, hp_grow: 15300, atk: 95, atk_grow: 855, physicsDef: 60, physicsDef_grow: 540, magicDef: 55, magicDef_grow: 495,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1010: {
    id: 1010, hp: 1064, hp_grow: 9576, atk: 168, atk_grow: 1512, physicsDef: 34, physicsDef_grow: 306, magicDef: 34, magicDef_grow: 306,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1011: {
    id: 1011, hp: 980, hp_grow: 8820, atk: 145, atk_grow: 1305, physicsDef: 28, physicsDef_grow: 252, magicDef: 42, magicDef_grow: 378,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  1012: {
    id: 1012, hp: 1300, hp_grow: 11700, atk: 130, atk_grow: 1170, physicsDef: 45, physicsDef_grow: 405, magicDef: 35, magicDef_grow: 315,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 260, hit: 9500, dodge: 300, crit: 600, resCrit: 200,
    critValuePer: 5000, block: 300,
  },
  2001: {
    id: 2001, hp: 430, hp_grow: 4300, atk: 46, atk_grow: 460, physicsDef: 25, physicsDef_grow: 250, magicDef: 25, magicDef_grow: 250,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 200, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 8,
  },
  2002: {
    id: 2002, hp: 430, hp_grow: 4300, atk: 46, atk_grow: 460, physicsDef: 25, physicsDef_grow: 250, magicDef: 25, magicDef_grow: 250,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 200, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 8,
  },
  2003: {
    id: 2003, hp: 1150, hp_grow: 11500, atk: 68, atk_grow: 680, physicsDef: 40, physicsDef_grow: 400, magicDef: 40, magicDef_grow: 400,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 200, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 8,
  },
  2004: {
    id: 2004, hp: 430, hp_grow: 4300, atk: 46, atk_grow: 460, physicsDef: 25, physicsDef_grow: 250, magicDef: 25, magicDef_grow: 250,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 200, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 8,
  },
  2005: {
    id: 2005, hp: 430, hp_grow: 4300, atk: 46, atk_grow: 460, physicsDef: 25, physicsDef_grow: 250, magicDef: 25, magicDef_grow: 250,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 200, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 8,
  },
  2006: {
    id: 2006, hp: 1150, hp_grow: 11500, atk: 68, atk_grow: 680, physicsDef: 40, physicsDef_grow: 400, magicDef: 40, magicDef_grow: 400,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 200, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 8,
  },
  2007: {
    id: 2007, hp: 430, hp_grow: 4300, atk: 46, atk_grow: 460, physicsDef: 25, physicsDef_grow: 250, magicDef: 25, magicDef_grow: 250,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 200, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 8,
  },
  2008: {
    id: 2008, hp: 430, hp_grow: 4300, atk: 46, atk_grow: 460, physicsDef: 25, physicsDef_grow: 250, magicDef: 25, magicDef_grow: 250,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 200, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 8,
  },
  3001: {
    id: 3001, hp: 2860, hp_grow: 28600, atk: 51, atk_grow: 510, physicsDef: 55, physicsDef_grow: 550, magicDef: 55, magicDef_grow: 550,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 160, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 12,
  },
  3002: {
    id: 3002, hp: 4160, hp_grow: 41600, atk: 74, atk_grow: 740, physicsDef: 55, physicsDef_grow: 550, magicDef: 55, magicDef_grow: 550,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 160, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 12,
  },
  3003: {
    id: 3003, hp: 4940, hp_grow: 49400, atk: 87, atk_grow: 870, physicsDef: 55, physicsDef_grow: 550, magicDef: 55, magicDef_grow: 550,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 160, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 12,
  },
  3004: {
    id: 3004, hp: 5200, hp_grow: 52000, atk: 92, atk_grow: 920, physicsDef: 55, physicsDef_grow: 550, magicDef: 55, magicDef_grow: 550,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 160, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 12,
  },
  3005: {
    id: 3005, hp: 5720, hp_grow: 57200, atk: 101, atk_grow: 1010, physicsDef: 55, physicsDef_grow: 550, magicDef: 55, magicDef_grow: 550,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 160, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 12,
  },
  3006: {
    id: 3006, hp: 6500, hp_grow: 65000, atk: 115, atk_grow: 1150, physicsDef: 55, physicsDef_grow: 550, magicDef: 55, magicDef_grow: 550,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 4000, atkSpeed: 10000, moveSpeed: 160, hit: 9500, dodge: 300, crit: 300, resCrit: 200,
    critValuePer: 5000, block: 300, Recharge: 12,
  },
}
