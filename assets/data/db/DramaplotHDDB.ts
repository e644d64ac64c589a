import type { Rows } from '#model/db.ts'
import { activityStory } from '../story/activity.ts'
import { storyRows } from '../story/script.ts'
import type { DramaplotRow } from './DramaplotDB.ts'

/** A step of the story's activity line; its ids begin at 10001. */
export type DramaplotHDRow = DramaplotRow

export const rows: Rows<DramaplotHDRow> = storyRows(activityStory)
