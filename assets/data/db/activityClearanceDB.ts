import type { Links, Pair, Rows } from '#model/db.ts'
import * as Get from '../mainLine/loot.ts'

/** A goal of the chapter-clearance activity. */
export interface ActivityClearanceRow {
  id: number
  name: string
  /** Checkpoint that it needs. */
  parameter: number
  reward: Pair[]
}

export const links: Links<ActivityClearanceRow> = { reward: 'pairs' }

/** Every fifth checkpoint is a goal. The end of a chapter brings more. */
const goals = [1, 2, 3, 4, 5, 6].flatMap(chapter => [
  { name: `通关${chapter}-5`, parameter: 100 * chapter + 5, reward: [Get.summons(2), Get.jade(100)] },
  {
    name: `通关${chapter}-10`,
    parameter: 100 * chapter + 10,
    reward: [Get.summons(5), Get.jade(100 + 50 * chapter), Get.fragmentChests(Math.ceil(chapter / 2))],
  },
])

export const rows: Rows<ActivityClearanceRow> = Object.fromEntries(
  goals.map((goal, index) => [index + 1, { id: index + 1, ...goal }]),
)
