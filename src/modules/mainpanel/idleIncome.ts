import { ItemView } from '#common/ItemView.ts'
import type { Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { HangUpData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'

export interface Level {
  userLv: number
  userExp: number
}

/** The gains' item 1 is the experience. */
export type QuickBattleReply = Level & Pick<HangUpData, 'fastNum' | 'freeFastNum' | 'earningeItemMap'>

declare module '#types' {
  interface Events {
    /** The idle income was claimed, or the strip's pace has changed. */
    UPDATEHANGUP: []
    /** A quick battle was fought; then, after the strip's fast run, its rewards are shown. */
    FASTFIGHT: [skipsRun: boolean, reply: QuickBattleReply]
    FASTREWARD: [reply: QuickBattleReply]
  }
  interface Messages {
    /** The idle income as it stands; its claim; a quick battle. */
    10111: { ask: object; answer: HangUpData }
    10112: {
      ask: object
      answer: Level &
        Pick<HangUpData, 'startTime' | 'lastCalculateTime' | 'earningeItemMap'> & { itemNumMap: ById<number> }
    }
    10113: { ask: object; answer: QuickBattleReply }
  }
}

/** The level from which a quick battle began: when its rewards are shown, the reply's patch has long changed it. */
export const levelsBefore = new WeakMap<QuickBattleReply, Level>()

export function levelNow(): Level {
  const { userLv, userExp } = UserModel.instance
  return { userLv, userExp }
}

export function storeLevel({ userLv, userExp }: Level): void {
  UserModel.instance.userExp = userExp
  UserModel.instance.userLv = userLv
}

export function askIdleState(then: (idle: HangUpData) => void): void {
  Http.send(10111, {}, idle => {
    idle.earningeItemMap ??= {}
    SceneModel.hangupdata = idle
    then(idle)
  })
}

export function idleSeconds({ startTime }: HangUpData): number {
  return Math.max(0, Math.floor(UserModel.instance.servertime / SECOND_MS) - startTime)
}

/** Asks the player first where so many more clues would pass the limit. */
export function confirmClues(gain: number, limit: number, answer: (go: boolean) => void): void {
  const isTooMany = gain > 0 && UserModel.instance.getItemNum(ItemEnums.CLUE) + gain > limit
  if (isTooMany) TipMgr.itemLimitTip(ItemEnums.CLUE, answer)
  else answer(true)
}

/** Fills a list with income; what a treasure raises gets a ribbon. */
export function listIncome(list: Node, ids: readonly number[], income: ById<number>): void {
  const raised = UserModel.instance.gubaoMarkup(SceneModel.gubaoMarkupType.MAIN_ON_HOOK)
  list.clear()
  for (const id of ids) Object.assign(list.add(ItemView.create()), { id, num: income[id], isMarkup: id in raised })
}

/** Income flies into the bag; over the popup of the new level, if it has brought one. */
export function celebrateIncome(income: ById<number>, levelBefore: number, list: Node): void {
  const { userLv } = UserModel.instance
  if (userLv > levelBefore)
    UIMgr.dispatch(UIEnums.LVUP, 'LVUP', { lv: levelBefore, lv1: userLv, isGuaJi: { data: income } })
  else MsgMgr.emit('REWARDEFFECT', income, list)
}
