/*
 * Prices the steps between talent levels, keyed by the skill id of the level being left, as found
 * in `OccupationSkillsDB`.
 */
import type { Links, Pair, Rows } from '#model/db.ts'

/** What a talent pays to leave this level. */
export interface OccupationSkillsUpRow {
  id: number
  consume: Pair[]
}

export const links: Links<OccupationSkillsUpRow> = { consume: 'pairs' }

/**
 * Each talent has rows for its levels 1 and 2 but none for level 3, the last, which has nothing to
 * move on to; a lookup with an id such as 50113 finds no row. The second step costs twice the
 * first, so a whole talent takes 20 + 40 = 60 of item 39 and 5000 + 10000 = 15000 of item 3.
 */
export const rows: Rows<OccupationSkillsUpRow> = {
  50111: { id: 50111, consume: [[39, '20'], [3, '5000']] },
  50112: { id: 50112, consume: [[39, '40'], [3, '10000']] },
  50121: { id: 50121, consume: [[39, '20'], [3, '5000']] },
  50122: { id: 50122, consume: [[39, '40'], [3, '10000']] },
  50211: { id: 50211, consume: [[39, '20'], [3, '5000']] },
  50212: { id: 50212, consume: [[39, '40'], [3, '10000']] },
  50221: { id: 50221, consume: [[39, '20'], [3, '5000']] },
  50222: { id: 50222, consume: [[39, '40'], [3, '10000']] },
  50311: { id: 50311, consume: [[39, '20'], [3, '5000']] },
  50312: { id: 50312, consume: [[39, '40'], [3, '10000']] },
  50321: { id: 50321, consume: [[39, '20'], [3, '5000']] },
  50322: { id: 50322, consume: [[39, '40'], [3, '10000']] },
  50411: { id: 50411, consume: [[39, '20'], [3, '5000']] },
  50412: { id: 50412, consume: [[39, '40'], [3, '10000']] },
  50421: { id: 50421, consume: [[39, '20'], [3, '5000']] },
  50422: { id: 50422, consume: [[39, '40'], [3, '10000']] },
  50511: { id: 50511, consume: [[39, '20'], [3, '5000']] },
  50512: { id: 50512, consume: [[39, '40'], [3, '10000']] },
  50521: { id: 50521, consume: [[39, '20'], [3, '5000']] },
  50522: { id: 50522, consume: [[39, '40'], [3, '10000']] },
}
