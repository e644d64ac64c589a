/*
 * Lists the skills of ornaments as a fixed table keyed by id. Three rows make up a type and share
 * its name and icon, while grade, score and the effect in the text rise from one to the next. The
 * columns follow from the id, so a new row has to keep them in step by hand.
 */
import type { Rows } from '#model/db.ts'

/** A skill that an ornament may carry. */
export interface OrnamentsSkillRow {
  /**
   * Ten times the type plus a step from 1 to 3, and equal to the key of the row.
   */
  id: number
  name: string
  icon: string
  /** Of one type only the highest grade counts. */
  type: number
  /**
   * The step plus 2, so it runs from 3 to 5.
   */
  Grade: number
  /**
   * 75000 plus the id.
   */
  skillId: number
  describe: string
  /**
   * 30 for each step.
   */
  skillScore: number
  /** Seconds. */
  coolingTime: number
}

/**
 * Row 23, for example, is type 2 at step 3: Grade 5, skillId 75023 and score 3 × 30 = 90.
 */
export const rows: Rows<OrnamentsSkillRow> = {
  11: { id: 11, name: '灵犀', icon: 'ornament_1', type: 1, Grade: 3, skillId: 75011, describe: '暴击率提高4%。', skillScore: 30, coolingTime: 0 },
  12: { id: 12, name: '灵犀', icon: 'ornament_1', type: 1, Grade: 4, skillId: 75012, describe: '暴击率提高8%。', skillScore: 60, coolingTime: 0 },
  13: { id: 13, name: '灵犀', icon: 'ornament_1', type: 1, Grade: 5, skillId: 75013, describe: '暴击率提高12%。', skillScore: 90, coolingTime: 0 },
  21: { id: 21, name: '避尘', icon: 'ornament_2', type: 2, Grade: 3, skillId: 75021, describe: '受到的伤害减少3%。', skillScore: 30, coolingTime: 0 },
  22: { id: 22, name: '避尘', icon: 'ornament_2', type: 2, Grade: 4, skillId: 75022, describe: '受到的伤害减少6%。', skillScore: 60, coolingTime: 0 },
  23: { id: 23, name: '避尘', icon: 'ornament_2', type: 2, Grade: 5, skillId: 75023, describe: '受到的伤害减少9%。', skillScore: 90, coolingTime: 0 },
  31: { id: 31, name: '破军', icon: 'ornament_3', type: 3, Grade: 3, skillId: 75031, describe: '攻击提高3%。', skillScore: 30, coolingTime: 0 },
  32: { id: 32, name: '破军', icon: 'ornament_3', type: 3, Grade: 4, skillId: 75032, describe: '攻击提高6%。', skillScore: 60, coolingTime: 0 },
  33: { id: 33, name: '破军', icon: 'ornament_3', type: 3, Grade: 5, skillId: 75033, describe: '攻击提高9%。', skillScore: 90, coolingTime: 0 },
  41: { id: 41, name: '长生', icon: 'ornament_4', type: 4, Grade: 3, skillId: 75041, describe: '生命上限提高4%。', skillScore: 30, coolingTime: 0 },
  42: { id: 42, name: '长生', icon: 'ornament_4', type: 4, Grade: 4, skillId: 75042, describe: '生命上限提高8%。', skillScore: 60, coolingTime: 0 },
  43: { id: 43, name: '长生', icon: 'ornament_4', type: 4, Grade: 5, skillId: 75043, describe: '生命上限提高12%。', skillScore: 90, coolingTime: 0 },
  51: { id: 51, name: '锋芒', icon: 'ornament_5', type: 5, Grade: 3, skillId: 75051, describe: '造成的伤害提高3%。', skillScore: 30, coolingTime: 0 },
  52: { id: 52, name: '锋芒', icon: 'ornament_5', type: 5, Grade: 4, skillId: 75052, describe: '造成的伤害提高5%。', skillScore: 60, coolingTime: 0 },
  53: { id: 53, name: '锋芒', icon: 'ornament_5', type: 5, Grade: 5, skillId: 75053, describe: '造成的伤害提高8%。', skillScore: 90, coolingTime: 0 },
}
