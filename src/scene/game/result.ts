import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import { modeRules } from '../modes/index.ts'
import { BATTLE_TYPE } from '../modes/reports.ts'

declare module '#types' {
  interface Events {
    /** The list of a fighter's buffs closes. */
    CLOSEBUFFSHOW: []
  }
}

/** Hands the outcome to the mode, once in a fight. */
export function showResult(game: Game): void {
  if (!SceneModel.running || game._showresult) return
  if (SceneModel.preface) {
    game.prefaceEnd()
    return
  }
  MsgMgr.emit('CLOSEBUFFSHOW')
  game._showresult = true
  if (!game.mode.mayBeFollowed) Global.platform?.reductionVolume()
  modeRules().result(game, !game._playeralldie)
}

/** Tells the channel that a fight begins. */
export function postEnter(): void {
  const { type, id } = modeRules().dungeon()
  SceneModel.postEnter(type, BATTLE_TYPE, id, SceneModel.enterName)
}

/** Tells the channel how it ended. */
export function sendPointData(game: Game, win: boolean): void {
  modeRules().report(game, win)
}
