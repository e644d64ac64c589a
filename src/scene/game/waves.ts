import { SktBase } from '#common/SktBase.ts'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { resumeFight } from './deaths.ts'
import { enemyFighters } from './fighters.ts'
import { dealGuideCards } from './prologue.ts'

// One wave after the other.

type Wave = Row<'MonsterWaveDB'>

const WaveType = { uncounted: 2, boss: 3 } as const
/** Seconds after which a wave that found the stage too full tries again. */
const RETRY_WAVE = 1
const HIDDEN_NOTICE_MS = 2500
const HIDDEN_WAVE_MS = 3500
/** A boss that waits at a fixed place joins the fight at this distance. */
const BOSS_SIGHT = 640

export const isCounted = (wave: Wave): boolean => wave.type !== WaveType.uncounted
export const showsBossBar = (wave: Wave): boolean => wave.type === WaveType.uncounted || wave.type === WaveType.boss

/** Brings the next wave; after the last one the fight closes. */
export function checkNext(game: Game): void {
  if (SceneModel.testModel) return
  const { monsterLimit = Infinity } = game.mode
  if (enemyFighters(game).filter(one => !one.isDie).length >= monsterLimit) {
    SceneModel.timeModel = RETRY_WAVE
    return
  }
  SceneModel.round++
  if (SceneModel.round <= game._waves.length) {
    game.exeNext()
    PlotMgr.check(PlotTrigger.WAVE, SceneModel.checkpoint, SceneModel.round)
    return
  }
  if (game._gameendtime === -1) game._gameendtime = game._gametime
  const hidden = game._hidepass ? undefined : game.mode.hiddenWave?.()
  if (hidden) openHiddenStage(game, hidden)
  else game.readyResult()
}

function openHiddenStage(game: Game, wave: Wave): void {
  game._hidepass = wave
  game._gametime = wave.specialtype?.[1] ?? game._gametime
  fightTimers.setTimeout(game.showHidePass, HIDDEN_NOTICE_MS)
  fightTimers.setTimeout(game.exeNext, HIDDEN_WAVE_MS)
}

export function showHidePass(game: Game): void {
  game.node.add(SktBase.create('effect/uiEft_ycgq'))
}

/** Starts the wave whose number `round` holds. */
export function exeNext(game: Game): void {
  if (SceneModel.readyResult) return
  SceneModel.tranforming = true
  if (SceneModel.round > 1) SceneModel.tranform = true
  game.createEnemys()
  game.scheduleOnce(game.attempt.guard(game.updateWavePro))
  if (SceneModel.preface) dealGuideCards(game)
  if (game._hidepass) resumeFight(game)
}

/** How far the heroes have come towards a boss that waits at a fixed place. */
export function updateBossPro(game: Game): void {
  const way = (game.mode.bossAt ?? 0) - BOSS_SIGHT
  game.hud.progress.updateBossPro(Math.min(1, Math.max(0, SceneModel.front2) / way))
}

export function updateKill(game: Game): void {
  const { killModel, killnum } = SceneModel
  game.hud.progress.showKills(Math.max(0, killModel - killnum), killModel)
  if (killnum >= killModel) game.readyResult()
}

/** The place for a check of the player's power; the client leaves that to the server. */
export function checkSafe(): void {}
