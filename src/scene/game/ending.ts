import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { allFighters } from './fighters.ts'

// From the moment that decides a fight to its result.

declare module '#types' {
  interface Events {
    /** The player leaves a fight that has to be reported, and so loses it. */
    PAUSEEXIETRESULT: []
  }
}

const CLOSING_MS = 2000

/** Shows the countdown; at 0 the fight is lost. */
export function updateTime(game: Game): void {
  game._gametime = Math.max(0, game._gametime)
  game.hud.clock.show(game._gametime)
  if (game._gametime > 0) return
  game._playeralldie = true
  game.readyResult()
}

/** Everybody stands still for a moment. Who has won is read afterwards: the last hero may still fall meanwhile. */
export function readyResult(game: Game): void {
  if (!SceneModel.running || SceneModel.testModel || SceneModel.readyResult) return
  SceneModel.readyResult = true
  SceneModel.timeModel = 0
  for (const fighter of allFighters(game)) fighter.list.length = 0
  for (const conveyor of game.conveyors) conveyor.stop = true
  game.hideUI()
  fightTimers.setTimeout(() => (game._playeralldie ? game.showResult() : game.checkWin()), CLOSING_MS)
}

/** The story may have something to say first. */
export function checkWin(game: Game): void {
  if (!SceneModel.running) return
  const showResult = game.attempt.guard(game.showResult)
  if (!PlotMgr.check(PlotTrigger.FIGHT_DECIDED, SceneModel.checkpoint, 0, showResult)) showResult()
}

/** A result that has gone out stands. */
export function pauseExitResult(game: Game): void {
  if (game._showresult) return
  game._playeralldie = true
  game.showResult()
}
