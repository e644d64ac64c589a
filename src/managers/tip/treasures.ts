/*
 * Opens the windows about treasures, creatures and medicinal materials by handing `UIMgr` a
 * window, an event name and a payload; nothing is kept here. The two windows for new treasures
 * also take a callback, through which a chain of popups goes on to its next step.
 */
import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Row } from '#model/db.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { DBMgr } from '../DBMgr.ts'

export function gubaoTip(id: Num, lv: Num = 0, starLv: Num = 1, isShowBth = false, isCompendium = false): void {
  // An item without a first parameter comes here from `itemTip` as id 0; an id without a row opens
  // nothing.
  if (DBMgr.data.GubaoDB[id]) {
    UIMgr.dispatch(UIEnums.GUBAOTIP, 'GUBAOTIP', { id, lv, starLv, isShowBth, isCompendium })
  }
}

export function gubaoDebrisTip(itemId: Num, gubaoId: Num, lv: Num = 0, starLv: Num = 1): void {
  UIMgr.dispatch(UIEnums.GUBAODEBRISTIP, 'GUBAODEBRISTIP', { itemId, gubaoId, lv, starLv })
}

/** A treasure that the player has for the first time. */
export function getGubaoTip(id: Num, isShowFight = true, cb?: () => void): void {
  UIMgr.dispatch(UIEnums.GETGUBAOTIP, 'GETGUBAOTIP', { id, isShowFight, cb })
  // If the window can't load, nobody could close it, so the chain is moved on from here; otherwise
  // the rewards after it would never show.
  UIMgr.ifLoadFails(UIEnums.GETGUBAOTIP, cb ?? (() => MsgMgr.emit('CallSHowNextGubao')))
}

export function getActiveGubaoTip(id: Num, isShowFight = true, cb?: () => void): void {
  UIMgr.dispatch(UIEnums.ACTIVEGUBAOGETTIP, 'ACTIVEGUBAOGETIP', { id, isShowFight, cb })
  // Without a callback a failed load is passed over, and no event is sent in its place.
  if (cb) UIMgr.ifLoadFails(UIEnums.ACTIVEGUBAOGETTIP, cb)
}

/** `state` says which of a creature's skills: 1 active, 2 halo, 3 passive. */
export function showCreaturSkillTip(
  curCreaturStarupTb: Row<'CreaturStarupDB'>,
  state: number,
  creaturData?: Partial<CreaturRecord>,
): void {
  UIMgr.dispatch(UIEnums.CREATURSKILLTIP, 'CREATURSKILLTIP', { curCreaturStarupTb, state, creaturData })
}

export function showCreaturTalentTip(touchTarget: Node, talentId: Num): void {
  UIMgr.dispatch(UIEnums.CREATURTALENTTIP, 'CREATURTALENTTIP', { touchTarget, talentId })
}

export function medicinalMaterialTip(item: Num): void {
  // The payload is the bare item id, not an object as for the other windows here.
  UIMgr.dispatch(UIEnums.MEADICINALMATERIALTIP, 'MEADICINALMATERIALTIP', item)
}
