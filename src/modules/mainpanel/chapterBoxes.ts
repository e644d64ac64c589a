/*
 * Tells which checkpoint boxes are claimed or claimable, and claims them. Both claims show the
 * rewards, store the reply in the user model and only then call back, so that a redraw in the
 * callback sees the new state.
 */
import { Http } from '#koru/net/Http.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'

interface ClaimedBoxes {
  boxRewardMap: ById<number>
  /** All boxes that the player has claimed. */
  boxAwardIdList: number[]
  itemNumMap: ById<number>
}

declare module '#types' {
  interface Messages {
    /** Claims the box of a checkpoint; all boxes that wait. */
    10109: { ask: { id: number }; answer: ClaimedBoxes & { shareResult: GainResult } }
    10110: { ask: object; answer: ClaimedBoxes }
  }
}

export const isBoxClaimed = (id: number): boolean => UserModel.instance.boxAwardIdList.includes(id)
/**
 * With checkpoint 105 as the highest passed, box 105 can be claimed and box 106 cannot.
 */
export const isBoxClaimable = (id: number): boolean => id <= UserModel.instance.maxCheckpointId && !isBoxClaimed(id)

export function claimBox(id: number, done: () => void): void {
  Http.send(10109, { id }, reply => {
    TipMgr.modifyRewardDataTip(reply.boxRewardMap, reply.shareResult)
    store(reply)
    done()
  })
}

export function claimAllBoxes(done: () => void): void {
  Http.send(10110, {}, reply => {
    TipMgr.showItems(reply.boxRewardMap)
    store(reply)
    done()
  })
}

function store({ boxAwardIdList, itemNumMap }: ClaimedBoxes): void {
  // The reply holds the full list, so it replaces the old one instead of being added; a missing
  // list counts as empty.
  UserModel.instance.boxAwardIdList = boxAwardIdList ?? []
  UserModel.instance.updateItem(itemNumMap)
  RedMgr.updateRed(RedMgr.CHAPTERREWARD)
}
