import type { Rows } from '#model/db.ts'
import { communityTasks } from '../features/welfare/community.ts'

/** Something to do outside the game, behind a link. */
export interface ActivityLaxinRow {
  ID: number
  activity: number
  /** Its picture in "ui/laXinActy". */
  icon: string
  name: string
  describe: string
  /** 1: follow something, then claim the reward. Else add a contact. */
  type: number
}

export const rows: Rows<ActivityLaxinRow> = Object.fromEntries(communityTasks.map(task => [task.ID, task]))
