/*
 * Takes the game from whatever was on the stage to a fight that is waiting for its assets. The old
 * fight is ended or its remains cleared, the shared state in SceneModel and the game is reset, the
 * mode plans teams, waves and time, and then the loading starts. The order matters: the plan fills
 * what the reset has emptied, and the loading needs the planned waves.
 */
import { SktBase } from '#common/SktBase.ts'
import { log } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { OFF_SCREEN_Y } from '#modules/xunxian/AscentWindow.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { WHOLE } from '#utils/num.ts'
import type { BattleMode } from '../modes/BattleMode.ts'
import { currentMode, modeRules } from '../modes/index.ts'
import { mainLine, mainLineTraits } from '../modes/mainLine.ts'
import { resetStatistics } from './statistics.ts'
import { setUpRivals, setUpTeam } from './teams.ts'
import { clearStage, sweepAssets } from './tearDown.ts'
import { isCounted } from './waves.ts'

/** Seconds; the world boss's entrance stays for the whole fight. */
const FOR_EVER = 9_999_999

/** Prepares the fight that the mode fields describe. Data that doesn't fit ends the attempt at once. */
export function realstartGame(game: Game): void {
  const unattended = SceneModel.istrusteeship()
  if (game.node.parent) game.node.parent.y = unattended ? OFF_SCREEN_Y : 0
  if (SceneModel.running) game.endGame()
  // A set-up that never came to its start may have left its background and creatures.
  else clearStage(game)
  // Must come before loadFight, which ties its callbacks to this attempt through guard.
  game.attempt.begin()
  if (!unattended) {
    Global.platform?.stopBGM()
    MsgMgr.emit('PLOTSOUND', 'guanqiabiaoti')
  }
  // Catches only what is thrown during the set-up itself; the request in loadFight gets enterErr
  // for its own failure.
  try {
    const mode = currentMode()
    // Without a mode the main line is fought: its traits stand in here, and its plan in planFight.
    SceneModel.mode = mode ?? mainLineTraits()
    resetFight(game)
    const candidates = planFight(game, mode)
    loadFight(game, candidates)
  } catch (cause) {
    log.error('The fight could not be set up', cause)
    game.enterErr()
  }
}

function resetFight(game: Game): void {
  SceneModel.inGame = true
  SceneModel.readyResult = false
  SceneModel.ending = false
  SceneModel.tranform = false
  SceneModel.faceToBoss = false
  SceneModel.enemycome = false
  SceneModel.backHangUp = false
  SceneModel.killModel = 0
  SceneModel.killnum = 0
  SceneModel.left = 0
  SceneModel.right = 0
  SceneModel.fenShenData = {}
  SceneModel.enterdata = undefined
  FightGuideMgr.clearnum = 0
  for (const team of [game._allplayer, game._allplayer2, game._eallplayer]) {
    team.vo.clearBuffs()
    team.vo.initPassive()
    team._updatetime = team.vo._fightcheck = team.vo._hurttime = 0
  }
  game.hud.reset()
  sweepAssets()
  resetStatistics()
}

/** Teams, enemies and time by the mode. Answers the waves that may come. */
function planFight(game: Game, mode: BattleMode | undefined): readonly Num[] {
  setUpTeam(game, modeRules().team(game))
  if (mode) SceneModel.checkpoint = 0
  if (game.mode.lentTeam) game._skillcell.heroMap = game.mode.lentTeam.heroMap
  const { waves = [], time, supress, rivals, backHangUp = false } = (mode ?? mainLine).plan(game)
  game._gametime = time
  game._alltime = time
  game._supress = supress
  SceneModel.backHangUp = backHangUp
  // Set on each set-up from the plan alone, which is why resetFight leaves it out.
  SceneModel.isPvp = rivals !== undefined
  if (rivals) setUpRivals(game, rivals)

  if (game.mode.bossEntrance?.opensSky) {
    const entrance = game._worldbosssecond ? 'Mons_xl1_erduanruchang_2' : 'Mons_xl1_ruchang'
    game._worldbossef = SktBase.create(`effect/${entrance}`, false, '', false)
    game._worldbossef.timeout = FOR_EVER
  }
  for (const conveyor of game.conveyors) conveyor.initPros()
  rollWaves(game, waves)
  game.hud.prepare()
  // Answers the candidates and not the rolled _waves, so monsters are also preloaded for waves
  // that the dice left out.
  return waves
}

function rollWaves(game: Game, candidates: readonly Num[]): void {
  for (const id of candidates) {
    const wave = DBMgr.row('MonsterWaveDB', id)
    // An appearChance of WHOLE is kept every time, as Math.random() stays below 1; half of WHOLE
    // is kept when it falls below 0.5, and 0 never.
    if (!wave || Math.random() * WHOLE >= wave.appearChance) continue
    // Skipped waves leave no gap: if the first of three fails its roll, round 1 fights the second.
    game._waves.push(wave.id)
    if (isCounted(wave)) game._wavemax++
  }
}

/** Asks for everything that the start waits for. */
function loadFight(game: Game, candidates: readonly Num[]): void {
  const { scene, request, waits = false } = modeRules().entrance(game)
  const { attempt } = game
  game._sceneImage = scene
  // resetFight has set this to undefined. Where the entrance doesn't wait, an empty object takes
  // its place before the request goes out.
  if (!waits) SceneModel.enterdata = {}
  request?.(attempt.guard(game.enterCb), attempt.guard(game.enterErr))
  // Guarded before prevloadMonster runs, since that gives up the attempt when a monster has no
  // row, and the skills would otherwise be guarded after that.
  const preloadSkills = attempt.guard(game.prevloadSkill)
  ResMgr.loadPrefab(`prefab/bgs/${scene}`, attempt.guard(game.bgCmp))
  preloadSkills(game.prevloadMonster(candidates))
}
