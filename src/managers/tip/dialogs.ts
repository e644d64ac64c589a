import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Num } from '#types'
import { DBMgr } from '../DBMgr.ts'
import type { ItemCost, RankLock } from './events.ts'

/**
 * Asks a question; names in the text have to be escaped. `cb` hears true for OK and false for no, once. A later question
 * takes its place, unless it `isFinal`.
 */
export function alert(str: string, cb?: (ok: boolean) => void, isFinal?: true): void {
  UIMgr.dispatch(UIEnums.ALERT, 'TIPALERT', { str, cb, isFinal })
}

/** Leads who has too little gold to the shop where he can buy more. */
export function goldNotEnough(): void {
  alert(DBMgr.getLang(1093 /* 仙玉不足，是否前往充… */), ok => {
    if (ok) UIMgr.show(UIEnums.PAY)
  })
}

/** Asks before something that can't be undone; with `setTip` the player may wish not to be asked again. */
export function confirmTip(langId: number, cb?: () => void, setTip = true): void {
  UIMgr.dispatch(UIEnums.CONFIRMTIP, 'CONFIRMTIP', { langId, cb, setTip })
}

/** Whether the guild's boss is worth its price. */
export function comConfirmTip(cost: ItemCost): void {
  UIMgr.dispatch(UIEnums.COMCONFIRMTIP, 'COMCONFIRMTIP', cost)
}

/** Answers by the event "COMMONDETERMINETIPCONFIRM". */
export function commonDetermineTip(text: string): void {
  UIMgr.dispatch(UIEnums.COMMONDETERMINETIP, 'COMMONDETERMINETIP', text)
}

export function commonTxtDetermineTip(langId: number, cb?: () => void): void {
  UIMgr.dispatch(UIEnums.COMMONTXTDETERMINETIP, 'COMMONTXTDETERMINETIP', { langId, cb })
}

/** Warns that more of an item comes than the player can keep. */
export function itemLimitTip(id: Num, cb?: (ok: boolean) => void): void {
  UIMgr.dispatch(UIEnums.LIMITTIP, 'LIMITTIP', { id, cb })
}

/** Warns that the ranking is settled. */
export function rankLockTip(from: RankLock, cb?: () => void): void {
  UIMgr.dispatch(UIEnums.RANKLOCKTIP, 'RANKLOCKTIP', { from, cb })
}
