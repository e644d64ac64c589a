import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Reply } from '#koru/net/protocol.ts'
import { Ret } from '#koru/net/Ret.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { EnterData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Game } from '#src/Game.ts'
import type { Answer, Ask, MessageId } from '#types'
import { int } from '#utils/num.ts'
import type { Attempt } from '../game/Attempt.ts'
import { giveUp } from '../game/start.ts'
import type { Entrance } from './BattleMode.ts'

// What the modes share in talking to the server and in handing over to their windows.

declare module '#types' {
  interface Events {
    /** Opens the result window; all else that it shows is on `SceneModel`. */
    NEWRESULT: [win: boolean]
  }
}

export type ItemMap = ById<number>

/** What a result brings the player; the counts of items are his new totals. */
export interface Gains {
  itemNumMap?: ItemMap | null
  userLv?: number
  userExp?: number
}

type EnterId = { [K in MessageId]: EnterData extends Answer<K> ? K : never }[MessageId]

export function enterRequest<K extends EnterId>(id: K, ask: Ask<K>): Entrance['request'] {
  return (entered, refused) => Http.send(id, ask, entered, 0, refused)
}

/** The player's level as the request went out: by the time of the callback, the reply's patch has changed it. */
interface Level {
  lv: number
  exp: number
}

interface ReplyHandlers<Reply> {
  /** Stores what the player has gained, even if he has left the fight meanwhile. */
  keep?(reply: Reply, before: Level): void
  /** Hands over to the result's window. */
  show(reply: Reply): void
}

/** Sends a fight's result. The HUD is gone by now, so after a failure the player may send it again or leave. */
export function sendResult<K extends MessageId>(game: Game, id: K, ask: Ask<K>, on: ReplyHandlers<Answer<K>>): void {
  const before = { lv: UserModel.instance.userLv, exp: UserModel.instance.userExp }
  const show = game.attempt.guard(on.show)
  const answered = (reply: Answer<K>) => {
    on.keep?.(reply, before)
    show(reply)
  }
  sendInsistently(game.attempt, id, ask, answered, () => giveUp(game))
}

/** The fight is void: the server would refuse its result again. */
const VOID_FIGHT: readonly number[] = [Ret.BAD_FIGHT, Ret.FIGHT_OVER]

/** Sends something that must not get lost. After each failure the player may send it again, or else `abandon` it. */
export function sendInsistently<K extends MessageId>(
  attempt: Attempt,
  id: K,
  ask: Ask<K>,
  answered: (reply: Answer<K>) => void,
  abandon: () => void,
): void {
  const offerRetry = attempt.guard((again: () => void) =>
    attempt.ask(DBMgr.getLang(3601 /* 战斗结果提交失败，是… */), ok => (ok ? again() : abandon())),
  )
  const leave = attempt.guard(abandon)
  const refused = (reply: Reply) => {
    if (VOID_FIGHT.includes(reply.data.ret)) leave()
    else offerRetry(() => sendInsistently(attempt, id, ask, answered, abandon))
  }
  Http.insist(id, ask, answered, refused, offerRetry)
}

export function keepItems({ itemNumMap }: Gains): void {
  if (itemNumMap) UserModel.instance.updateItem(itemNumMap)
}

/** The result window runs its bar from the level and experience before. */
export function keepLevel({ userLv, userExp }: Gains, before: Level): void {
  const user = UserModel.instance
  SceneModel.plv = before.lv
  SceneModel.pexp = before.exp
  user.userExp = userExp ?? user.userExp
  user.userLv = userLv ?? user.userLv
}

export function keepGains(gains: Gains, before: Level): void {
  keepItems(gains)
  keepLevel(gains, before)
}

export const pairsToMap = (pairs: readonly Pair[]): ItemMap =>
  Object.fromEntries(pairs.map(([item, count]) => [item, int(count)]))

/** Opens the result window; `shown` is what it reads beside the mode's own record. */
export function openResult(win: boolean, shown: EnterData = {}): void {
  SceneModel.enterdata = { ...SceneModel.enterdata, ...shown }
  UIMgr.dispatch(UIEnums.NEWRESULT, 'NEWRESULT', win)
  UIMgr.ifLoadFails(UIEnums.NEWRESULT, () => MsgMgr.emit('SKIPRESULT', win))
}

/** Reports the outcome, then opens the result window. */
export function conclude(game: Game, win: boolean, shown?: EnterData): void {
  game.sendPointData(win)
  openResult(win, shown)
}

/** Both ways out of a mode that only opens its window again. */
export function returnsTo(window: WindowId) {
  return { back: (_win: boolean, close: () => void) => UIMgr.show(window, close), leave: () => UIMgr.show(window) }
}
