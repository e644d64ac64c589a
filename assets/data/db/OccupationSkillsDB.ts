/*
 * Lists two talents for each of five occupations, with the skills that form their levels and the
 * heroes tied to them. `OccupationSkillsUpDB` is keyed by the same skill ids and holds what it
 * costs to leave a level.
 */
import type { Rows } from '#model/db.ts'

/** The talents of an occupation. */
export interface OccupationSkillsRow {
  id: number
  name: string
  occupation: number
  /** 4 belongs to single heroes and is never listed. */
  type: number
  /** The first level. */
  skillID: number[]
  /** The levels from the second on. */
  levelupskillID: number[]
  unlockHero: number[]
}

/**
 * The numbers follow a pattern: an id is occupation × 10 + type, and a skill is 50000 + id × 10 +
 * level. Row 42 is thus occupation 4, type 2, with skill 50421 at level 1 and 50422 and 50423
 * after it. Level 2 sits at index 0 of `levelupskillID`. No hero appears in two rows.
 */
export const rows: Rows<OccupationSkillsRow> = {
  11: { id: 11, name: '破阵', occupation: 1, type: 1, skillID: [50111], levelupskillID: [50112, 50113], unlockHero: [1004] },
  12: { id: 12, name: '斗志', occupation: 1, type: 2, skillID: [50121], levelupskillID: [50122, 50123], unlockHero: [1006, 1012] },
  21: { id: 21, name: '铁壁', occupation: 2, type: 1, skillID: [50211], levelupskillID: [50212, 50213], unlockHero: [1009] },
  22: { id: 22, name: '震慑', occupation: 2, type: 2, skillID: [50221], levelupskillID: [50222, 50223], unlockHero: [1002] },
  31: { id: 31, name: '回春', occupation: 3, type: 1, skillID: [50311], levelupskillID: [50312, 50313], unlockHero: [1003] },
  32: { id: 32, name: '清心', occupation: 3, type: 2, skillID: [50321], levelupskillID: [50322, 50323], unlockHero: [1008] },
  41: { id: 41, name: '穿云', occupation: 4, type: 1, skillID: [50411], levelupskillID: [50412, 50413], unlockHero: [1010] },
  42: { id: 42, name: '连珠', occupation: 4, type: 2, skillID: [50421], levelupskillID: [50422, 50423], unlockHero: [1001] },
  51: { id: 51, name: '天雷', occupation: 5, type: 1, skillID: [50511], levelupskillID: [50512, 50513], unlockHero: [1007] },
  52: { id: 52, name: '禁言', occupation: 5, type: 2, skillID: [50521], levelupskillID: [50522, 50523], unlockHero: [1005, 1011] },
}
