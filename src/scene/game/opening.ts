import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { int } from '#utils/num.ts'
import { pickOne } from '#utils/pickOne.ts'
import { playSound } from '../fighter/sounds.ts'
import { modeRules } from '../modes/index.ts'
import { heroNode } from './fighters.ts'

// From the rise of the curtain to the first wave.

const HEROES_DELAY_MS = 500
const HUD_DELAY_MS = 3000
/** The checkpoint that teaches the treasure begins with energy for so many casts. */
const TAUGHT_CASTS = 3

export function realStart(game: Game): void {
  if (SceneModel.running) return
  game._scene.node.scaleX = 1
  SceneModel.starting = true
  SceneModel.running = true
  if (SceneModel.checkpoint === int(DBMgr.setting('USE_ANCIENT_TREASURE'))) {
    game._skill1energy = TAUGHT_CASTS * game._skillconsume
  }
  game.node.active = true
  game._scene.init()
  game._scene.lockChange = !game._worldbosssecond && !game.mode.bossEntrance?.endsGround
  for (const conveyor of game.conveyors) {
    conveyor.pauseauto = true
    conveyor.clear()
  }
  game.updateSkill(1)
  game.updateSkill(2)
  game.postEnter()
  const { bossWindow } = game.mode
  if (bossWindow && !bossWindow.comesWithHud) UIMgr.show(bossWindow.id)

  if (SceneModel.preface) UIMgr.dispatch(UIEnums.FUNDEC, 'FUNDEC', DBMgr.setting('TEACHING_DIAGRAM'))
  else if (SceneModel.testModel) startInPlace(game)
  else {
    fightTimers.setTimeout(game.starCreate, HEROES_DELAY_MS)
    // The second stage of the world boss brings the HUD in with the boss.
    if (!game._worldbosssecond) fightTimers.setTimeout(game.showUI, HUD_DELAY_MS)
  }
}

/** No walk-in: the heroes are there at once. */
export function startInPlace(game: Game): void {
  SceneModel.starting = false
  game.starCreate()
  game.showUI()
  game.faceToface()
}

/** Music, and the fighters that are there from the start. */
export function starCreate(game: Game): void {
  if (!SceneModel.running) return
  SceneModel.bgm = pickOne([modeRules().music()].flat()) ?? 0
  playSound(SceneModel.bgm)
  game.createPlayers(true)
  // A line-up of which no hero could be made has ended the fight.
  if (!SceneModel.running) return
  SceneModel.round = 0
  game._updatetime = 0
  game.updateTime()
  PlotMgr.check(PlotTrigger.WAVE, SceneModel.checkpoint, 0, game.attempt.guard(game.showStart))
  if (game.isPvp) game.createEnemyPlayers(true)
}

/** Whether the hero in front has walked far enough for the fight to begin. */
export function hasWalkedIn(x: number): boolean {
  return x >= stage.width / 2 || SceneModel.mode.duel !== undefined || SceneModel.isNewOperation
}

/** The walk-in is over. */
export function showStart(game: Game): void {
  SceneModel.starting = false
  if (SceneModel.testModel) {
    for (const id of game._battleList) heroNode(game, id)?.idle()
  } else if (!game.rivals && SceneModel.round === 0) {
    game.checkNext()
    SceneModel.enemycome = false
    GuideMgr.trigger(GuideTrigger.FIGHT_OPENS)
    game.worldBossStep()
  }
}
