import type { Rows } from '#model/db.ts'

/** A skill that an ornament may carry. */
export interface OrnamentsSkillRow {
  id: number
  name: string
  icon: string
  /** Of one type only the highest grade counts. */
  type: number
  Grade: number
  skillId: number
  describe: string
  skillScore: number
  /** Seconds. */
  coolingTime: number
}

export const rows: Rows<OrnamentsSkillRow> = {
  11: { id: 11, name: '灵犀', icon: 'ornament_1', type: 1, Grade: 3, skillId: 75011, describe: '暴击率提高4%。', skillScore: 30, coolingTime: 0 },
  12: { id: 12, name: '灵犀', icon: 'ornament_1', type: 1, Grade: 4, skillId: 75012, describe: '暴击率提高8%。', skillScore: 60, coolingTime: 0 },
  13: { id: 13, name: '灵犀', icon: 'ornament_1', type: 1, Grade: 5, skillId: 75013, describe: '暴击率提高12%。', skillScore: 90, coolingTime: 0 },
  21: { id: 21, name: '避尘', icon: 'ornament_2', type: 2, Grade: 3, skillId: 75021, describe: '受到的伤害减少3%。', skillScore: 30, coolingTime: 0 },
  22: { id: 22, name: '避尘', icon: 'ornament_2', type: 2, Grade: 4, skillId: 75022, describe: '受到的伤害减少6%。', skillScore: 60, coolingTime: 0 },
  23: { id: 23, name: '避尘', icon: 'ornament_2', type: 2, Grade: 5, skillId: 75023, describe: '受到的伤害减少9%。', skillScore: 90, coolingTime: 0 },
}
