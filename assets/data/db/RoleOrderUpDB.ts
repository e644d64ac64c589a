/*
 * Describes the six orders, 0 to 5, that a hero passes through, in five variants that differ only
 * in how hit points and attack grow. A hero's `roleOrderUpID` in `RoleDB` picks the variant, and
 * adding his order gives the row. That row tells both what he has at this order (level limit,
 * bonus, opened slot) and what he pays to leave it, so the cost of a step is read from the row
 * before the step and its gains from the row after.
 */
import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A hero's order (realm): row = the hero's `roleOrderUpID` + order. */
export interface RoleOrderUpRow {
  /**
   * The variant's base, a multiple of 100, plus `order`. With a `roleOrderUpID` of 300, a hero of
   * order 2 is at row 302. The sum only works while the ids within a variant stay consecutive and
   * agree with `order`.
   */
  id: number
  order: number
  /** Highest level at this order. */
  gradeUpperLimit: number
  /** What the step to the next order costs. */
  levelCapItemsID: Pair[]
  /**
   * The whole bonus at this order, not what the last step added: row 102 has 1040 hit points where
   * row 101 has 520. Adding up the rows passed on the way would count the earlier steps again.
   * Order 0 lists the same four attributes with '0', so every row has the same shape.
   */
  AdvancedGrowthRate: Attr[]
  /** The skill slot that opens here, 2 and up for the passive skills; 0 for none. */
  skillUnlock: number
}

/**
 * Only the cost refers to items. `AdvancedGrowthRate` looks alike, a list of two-part entries, but
 * its keys are attribute names, not item ids.
 */
export const links: Links<RoleOrderUpRow> = { levelCapItemsID: 'pairs' }

/**
 * Limits, costs and slots are the same in all five variants, so a change to one of them has to be
 * made five times. The limit is 10 × (order + 1). The step costs 5 + 10 × order of item 20500 and
 * 2000 × (order + 1)² of item 3: at order 2 that is 25 and 18000. Order 5 is the last, and its
 * empty cost goes with there being no row after it.
 */
export const rows: Rows<RoleOrderUpRow> = {
  100: {
    id: 100, order: 0, gradeUpperLimit: 10, levelCapItemsID: [[20500, '5'], [3, '2000']],
    AdvancedGrowthRate: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], skillUnlock: 0,
  },
  101: {
    id: 101, order: 1, gradeUpperLimit: 20, levelCapItemsID: [[20500, '15'], [3, '8000']],
    AdvancedGrowthRate: [['hp', '520'], ['atk', '52'], ['physicsDef', '12'], ['magicDef', '12']], skillUnlock: 2,
  },
  102: {
    id: 102, order: 2, gradeUpperLimit: 30, levelCapItemsID: [[20500, '25'], [3, '18000']],
    AdvancedGrowthRate: [['hp', '1040'], ['atk', '104'], ['physicsDef', '24'], ['magicDef', '24']], skillUnlock: 0,
  },
  103: {
    id: 103, order: 3, gradeUpperLimit: 40, levelCapItemsID: [[20500, '35'], [3, '32000']],
    AdvancedGrowthRate: [['hp', '1560'], ['atk', '156'], ['physicsDef', '36'], ['magicDef', '36']], skillUnlock: 3,
  },
  104: {
    id: 104, order: 4, gradeUpperLimit: 50, levelCapItemsID: [[20500, '45'], [3, '50000']],
    AdvancedGrowthRate: [['hp', '2080'], ['atk', '208'], ['physicsDef', '48'], ['magicDef', '48']], skillUnlock: 0,
  },
  105: {
    id: 105, order: 5, gradeUpperLimit: 60, levelCapItemsID: [],
    AdvancedGrowthRate: [['hp', '2600'], ['atk', '260'], ['physicsDef', '60'], ['magicDef', '60']], skillUnlock: 0,
  },
  200: {
    id: 200, order: 0, gradeUpperLimit: 10, levelCapItemsID: [[20500, '5'], [3, '2000']],
    AdvancedGrowthRate: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], skillUnlock: 0,
  },
  201: {
    id: 201, order: 1, gradeUpperLimit: 20, levelCapItemsID: [[20500, '15'], [3, '8000']],
    AdvancedGrowthRate: [['hp', '680'], ['atk', '38'], ['physicsDef', '12'], ['magicDef', '12']], skillUnlock: 2,
  },
  202: {
    id: 202, order: 2, gradeUpperLimit: 30, levelCapItemsID: [[20500, '25'], [3, '18000']],
    AdvancedGrowthRate: [['hp', '1360'], ['atk', '76'], ['physicsDef', '24'], ['magicDef', '24']], skillUnlock: 0,
  },
  203: {
    id: 203, order: 3, gradeUpperLimit: 40, levelCapItemsID: [[20500, '35'], [3, '32000']],
    AdvancedGrowthRate: [['hp', '2040'], ['atk', '114'], ['physicsDef', '36'], ['magicDef', '36']], skillUnlock: 3,
  },
  204: {
    id: 204, order: 4, gradeUpperLimit: 50, levelCapItemsID: [[20500, '45'], [3, '50000']],
    AdvancedGrowthRate: [['hp', '2720'], ['atk', '152'], ['physicsDef', '48'], ['magicDef', '48']], skillUnlock: 0,
  },
  205: {
    id: 205, order: 5, gradeUpperLimit: 60, levelCapItemsID: [],
    AdvancedGrowthRate: [['hp', '3400'], ['atk', '190'], ['physicsDef', '60'], ['magicDef', '60']], skillUnlock: 0,
  },
  300: {
    id: 300, order: 0, gradeUpperLimit: 10, levelCapItemsID: [[20500, '5'], [3, '2000']],
    AdvancedGrowthRate: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], skillUnlock: 0,
  },
  301: {
    id: 301, order: 1, gradeUpperLimit: 20, levelCapItemsID: [[20500, '15'], [3, '8000']],
    AdvancedGrowthRate: [['hp', '420'], ['atk', '44'], ['physicsDef', '12'], ['magicDef', '12']], skillUnlock: 2,
  },
  302: {
    id: 302, order: 2, gradeUpperLimit: 30, levelCapItemsID: [[20500, '25'], [3, '18000']],
    AdvancedGrowthRate: [['hp', '840'], ['atk', '88'], ['physicsDef', '24'], ['magicDef', '24']], skillUnlock: 0,
  },
  303: {
    id: 303, order: 3, gradeUpperLimit: 40, levelCapItemsID: [[20500, '35'], [3, '32000']],
    AdvancedGrowthRate: [['hp', '1260'], ['atk', '132'], ['physicsDef', '36'], ['magicDef', '36']], skillUnlock: 3,
  },
  304: {
    id: 304, order: 4, gradeUpperLimit: 50, levelCapItemsID: [[20500, '45'], [3, '50000']],
    AdvancedGrowthRate: [['hp', '1680'], ['atk', '176'], ['physicsDef', '48'], ['magicDef', '48']], skillUnlock: 0,
  },
  305: {
    id: 305, order: 5, gradeUpperLimit: 60, levelCapItemsID: [],
    AdvancedGrowthRate: [['hp', '2100'], ['atk', '220'], ['physicsDef', '60'], ['magicDef', '60']], skillUnlock: 0,
  },
  400: {
    id: 400, order: 0, gradeUpperLimit: 10, levelCapItemsID: [[20500, '5'], [3, '2000']],
    AdvancedGrowthRate: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], skillUnlock: 0,
  },
  401: {
    id: 401, order: 1, gradeUpperLimit: 20, levelCapItemsID: [[20500, '15'], [3, '8000']],
    AdvancedGrowthRate: [['hp', '380'], ['atk', '60'], ['physicsDef', '12'], ['magicDef', '12']], skillUnlock: 2,
  },
  402: {
    id: 402, order: 2, gradeUpperLimit: 30, levelCapItemsID: [[20500, '25'], [3, '18000']],
    AdvancedGrowthRate: [['hp', '760'], ['atk', '120'], ['physicsDef', '24'], ['magicDef', '24']], skillUnlock: 0,
  },
  403: {
    id: 403, order: 3, gradeUpperLimit: 40, levelCapItemsID: [[20500, '35'], [3, '32000']],
    AdvancedGrowthRate: [['hp', '1140'], ['atk', '180'], ['physicsDef', '36'], ['magicDef', '36']], skillUnlock: 3,
  },
  404: {
    id: 404, order: 4, gradeUpperLimit: 50, levelCapItemsID: [[20500, '45'], [3, '50000']],
    AdvancedGrowthRate: [['hp', '1520'], ['atk', '240'], ['physicsDef', '48'], ['magicDef', '48']], skillUnlock: 0,
  },
  405: {
    id: 405, order: 5, gradeUpperLimit: 60, levelCapItemsID: [],
    AdvancedGrowthRate: [['hp', '1900'], ['atk', '300'], ['physicsDef', '60'], ['magicDef', '60']], skillUnlock: 0,
  },
  500: {
    id: 500, order: 0, gradeUpperLimit: 10, levelCapItemsID: [[20500, '5'], [3, '2000']],
    AdvancedGrowthRate: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], skillUnlock: 0,
  },
  501: {
    id: 501, order: 1, gradeUpperLimit: 20, levelCapItemsID: [[20500, '15'], [3, '8000']],
    AdvancedGrowthRate: [['hp', '392'], ['atk', '58'], ['physicsDef', '12'], ['magicDef', '12']], skillUnlock: 2,
  },
  502: {
    id: 502, order: 2, gradeUpperLimit: 30, levelCapItemsID: [[20500, '25'], [3, '18000']],
    AdvancedGrowthRate: [['hp', '784'], ['atk', '116'], ['physicsDef', '24'], ['magicDef', '24']], skillUnlock: 0,
  },
  503: {
    id: 503, order: 3, gradeUpperLimit: 40, levelCapItemsID: [[20500, '35'], [3, '32000']],
    AdvancedGrowthRate: [['hp', '1176'], ['atk', '174'], ['physicsDef', '36'], ['magicDef', '36']], skillUnlock: 3,
  },
  504: {
    id: 504, order: 4, gradeUpperLimit: 50, levelCapItemsID: [[20500, '45'], [3, '50000']],
    AdvancedGrowthRate: [['hp', '1568'], ['atk', '232'], ['physicsDef', '48'], ['magicDef', '48']], skillUnlock: 0,
  },
  505: {
    id: 505, order: 5, gradeUpperLimit: 60, levelCapItemsID: [],
    AdvancedGrowthRate: [['hp', '1960'], ['atk', '290'], ['physicsDef', '60'], ['magicDef', '60']], skillUnlock: 0,
  },
}
