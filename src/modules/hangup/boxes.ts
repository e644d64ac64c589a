import { clone, marks, type Node, Skeleton, type TouchInfo } from '#engine'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { claimBox, isBoxClaimable, isBoxClaimed } from '#modules/mainpanel/chapterBoxes.ts'
import type { HangUp } from '#src/HangUp.ts'
import { addToMap, isPlace } from './chapterMap.ts'
import { type Checkpoint, chapterOf, checkpointOf } from './checkpoints.ts'

declare module '#types' {
  interface Events {
    /** The finger of the tasks asks for a box to point at. */
    TASKGUIDEHANGUPBOX: [guide: { getTargetHandler(target: Node): void }]
  }
}

const boxesOn = ({ map }: HangUp) => map.children.filter(node => marks(node).boxId)

/** The checkpoint whose box a map point shows: the next one that has a box. */
export function getRewardData(checkpointId: number): Checkpoint | undefined {
  return DBMgr.checkpointrewards.find(({ id }) => id >= checkpointId)
}

/** The first box that waits to be claimed; 0 for none. */
export function hasUnget(): number {
  return DBMgr.checkpointrewards.find(({ id }) => isBoxClaimable(id))?.id ?? 0
}

/** A box that waits in a chapter before this checkpoint's holds the player at the end of that chapter. */
export function checkBoxReward(strip: HangUp, checkpointId: number): void {
  const chapter = checkpointOf(hasUnget())?.chapterId
  if (!chapter || chapter >= chapterOf(checkpointId)) return
  SceneModel.newChapter = true
  strip._curCheckpointId = DBMgr.checkpoints[chapter]?.at(-1)?.id ?? checkpointId
  strip._chapterindex = chapter - 1
}

/** Puts the box of a map point on the map, where its row has a place for one. */
export function addBox(strip: HangUp, point: Checkpoint): void {
  const boxId = getRewardData(point.id)?.id
  if (!boxId || isBoxClaimed(boxId) || !isPlace(point.coordinates)) return
  const name = `box${DBMgr.checkpoints[point.chapterId]?.indexOf(point)}`
  const box = addToMap(strip, clone(strip.map.need('box')), name, point.coordinates)
  Object.assign(marks(box), { checkpoint: point, boxId })
  onRequestTap(box, strip.boxHandler)
}

export function updateBoxEffect(strip: HangUp): void {
  for (const box of boxesOn(strip)) {
    const { boxId = 0 } = marks(box)
    if (isBoxClaimed(boxId)) box.destroy()
    else box.need('', Skeleton).setAnimation(0, isBoxClaimable(boxId) ? 'guajibx2' : 'guajibx1', true)
  }
}

export function boxHandler(strip: HangUp, { currentTarget: box }: TouchInfo): void {
  const { boxId = 0 } = marks(box)
  if (isBoxClaimable(boxId)) {
    claimBox(boxId, strip.updateBoxEffect)
    return
  }
  TipMgr.BoxRewardTip({ tapTargetNode: box, rewardData: checkpointOf(boxId)?.boxReward ?? [] })
  // The way to the box leads over the fight button.
  strip.bottom.need('quanEffect', Skeleton).setAnimation(0, 'animation', false)
}

export function taskGuideBox(strip: HangUp, guide: { getTargetHandler(target: Node): void }): void {
  guide.getTargetHandler(boxesOn(strip)[0] ?? strip.map.children.at(-1) ?? strip.map)
}
