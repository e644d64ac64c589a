import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'

export type Checkpoint = Row<'ThreadCheckpointsDB'>

export const checkpointOf = (id: number): Checkpoint | undefined => DBMgr.data.ThreadCheckpointsDB[id]
export const chapterOf = (id: number): number => checkpointOf(id)?.chapterId ?? 1

/** The checkpoint to fight next; the last one when all are passed. */
export const currentCheckpoint = () => checkpointOf(UserModel.instance.curCheckpointId)

/** The one before it on the main line, whose ids have gaps. */
export function checkpointBefore(id: number): Checkpoint | undefined {
  const ids = DBMgr.checkpointIds
  return checkpointOf(ids[ids.indexOf(id) - 1] ?? 0)
}

/** The checkpoints that share its map point. The first of them names the point and places it. */
export const sectionOf = (row: Checkpoint | undefined): readonly Checkpoint[] =>
  (row && DBMgr.checkpointbyplot[row.plotPoint]) ?? []

export function isMainLinePassed(): boolean {
  const { maxCheckpointId, curCheckpointId } = UserModel.instance
  return maxCheckpointId >= curCheckpointId
}

/** "2-5", as the marker of its map point reads. */
export const pointNumber = ({ chapterId, plotIndex }: Checkpoint): string => `${chapterId}-${plotIndex}`
