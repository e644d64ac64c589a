/*
 * Turns the current round's wave into fighters on the stage. createEnemys first lets announceWave
 * settle what the wave shares (its row, the spawn point, the list of attack ranges), because
 * createEnemy reads these from the game at each place of the list. A second pass then adds the
 * mode's passives and sums up the health. Bosses also pass through receiveBoss for their life bar,
 * music and entrance.
 */
import { log, stage } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { DownInMgr } from '#managers/DownInMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { Enemy } from '../Enemy.ts'
import { BOSS_THEME, playSound } from '../fighter/sounds.ts'
import { hasScriptedEntrance } from './entrances.ts'
import { addPassives, freeCamera, SLOT_GAP, scaleForBattle, setHealthShare } from './fighters.ts'
import { BEFORE_BOSS, stepAside } from './spacing.ts'
import { isCounted, showsBossBar } from './waves.ts'

// Putting the monsters of a wave on the stage.

type Wave = Row<'MonsterWaveDB'>

/** How far right of the screen's middle a wave appears. */
const Distance = { inSight: 200, firstWave: 2000, laterWave: 1600, stagedBoss: 200 } as const
const MONSTER_GAP = 150
/** Monsters of the same range would stand on one spot. */
const RANGE_STEP = 30
const ZOOM_DELAY_MS = 100

const isBoss = (id: number) => DBMgr.data.RoleDB[id]?.objectType === CampEnums.BOSS
const dropsIn = (wave: Wave) => wave.debut === 1

export function createEnemys(game: Game): void {
  freeCamera()
  game.hud.progress.showBossPro(game.bossProPass)
  // _hidepass goes before the round's own wave. Rounds count from 1 here: round 1 takes _waves[0],
  // and past the end id 0 is looked up.
  const wave = game._hidepass ?? DBMgr.row('MonsterWaveDB', game._waves[SceneModel.round - 1] ?? 0)
  if (wave) announceWave(game, wave)
  const monsters = wave?.monsterID.flatMap((_, index) => game.createEnemy(index) ?? []) ?? []
  for (const monster of monsters) {
    // First the mode's, since most of them act as the monster is placed.
    addPassives(monster, game.mode.monsterPassives?.())
    monster.vo.checkPassive30()
    // Summed after the passives, so that health which they change counts at its new value.
    game._allenemyhp += monster.vo.hp
    if (game.mode.bossEntrance && !SceneModel.isNewOperation) monster.active = false
  }
  if (wave && dropsIn(wave)) DownInMgr.init(monsters, game._scene)
  if (SceneModel.isNewOperation) MsgMgr.emit('ENDBLACK')
}

function announceWave(game: Game, wave: Wave): void {
  game._monsterwave = wave
  if (game._hidepass) game._prevbossnum = wave.monsterLifebar[0] ?? 1
  const [timed, delay = 0] = wave.appearType
  if (timed === 1) SceneModel.timeModel = delay / 1000
  game.checkIsMBoss()
  game._lookboss = wave.camera[0] === 1
  game._lookoffx = wave.camera[1] ?? 0
  if (isCounted(wave)) {
    game._wavepro++
    game.hud.progress.showWave(game.mode.isEndless ? `${game._wavepro}` : `${game._wavepro}/${game._wavemax}`)
  }
  const walked = game.mode.continues ? game._moveDis : 0
  // Measured from the camera: with cameraX at 500 and nothing walked, a usual wave of round 2
  // starts at 500 + 1600 = 2100.
  game._monstervx = game._scene.cameraX + spawnDistance(game, wave) + walked
  SceneModel.bossWave = false
  game._ranges = []
}

/**
 * Dropping in and _worldbosssecond go before the round: 200 even in round 1. Otherwise a
 * bossEntrance adds 200, which makes 2200 in round 1 and 1800 later.
 */
function spawnDistance(game: Game, wave: Wave): number {
  if (dropsIn(wave) || game._worldbosssecond) return Distance.inSight
  const usual = SceneModel.round === 1 ? Distance.firstWave : Distance.laterWave
  return game.mode.bossEntrance ? usual + Distance.stagedBoss : usual
}

/**
 * Counts bosses over all of _waves together, so one boss in each of two waves is enough.
 */
export function checkIsMBoss(game: Game): void {
  const monsters = game._waves.flatMap(id => DBMgr.data.MonsterWaveDB[id]?.monsterID ?? [])
  game._isMBoss = monsters.filter(isBoss).length >= 2
}

/** Makes the monster at this place of the current wave's list. */
export function createEnemy(game: Game, index: number): Enemy | undefined {
  const wave = game._monsterwave
  if (!wave) return undefined
  // Compares the whole lists, so a single missing level keeps every monster of the wave out.
  if (wave.monsterID.length !== wave.monsterLevel.length) {
    log.error('A wave lists more monsters than levels, or fewer:', wave.id)
    return undefined
  }
  const role = DBMgr.row('RoleDB', wave.monsterID[index] ?? 0)
  if (!role) return undefined

  const monster = game._scene.right.add(Enemy.create())
  monster.barnum = wave.monsterLifebar[index] || 1
  monster.init({
    roleId: role.id,
    lv: wave.monsterLevel[index] ?? 1,
    camp: CampEnums.ENEMYCAMP,
    supress: game._supress,
  })
  monster.name = `enemy${monster.vo.tempid}`
  placeMonster(game, monster)
  scaleForBattle(monster, role)
  // Two monsters of range 100 end up at 100 and 130. This comes before stepAside, which is handed
  // the changed range.
  if (game._ranges.includes(monster.atkRange)) monster.atkRange += RANGE_STEP
  game._ranges.push(monster.atkRange)

  // Beside a boss the others all step aside by BEFORE_BOSS; without one, their place in the list
  // decides.
  if (monster.isBoss) receiveBoss(game, monster, wave)
  else stepAside(monster, wave.monsterID.some(isBoss) ? BEFORE_BOSS : index, monster.atkRange)
  if (game.mode.bossEntrance?.holdsBoss) monster.locked = true
  // announceWave has lowered this flag, so each wave has to raise it anew.
  if (game.mode.bossWindow || game._isMBoss) SceneModel.bossWave = true
  game._enemyalldie = false
  setHealthShare(monster, game.mode.monsterHealth?.(role.id), false)
  return monster
}

function placeMonster(game: Game, monster: Enemy): void {
  if (game.mode.bossAt !== undefined) monster.x = game.mode.bossAt
  else if (game.mode.duel) monster.x = stage.width + SLOT_GAP
  else if (SceneModel.isNewOperation) {
    monster.x = stage.width / 2
    fightTimers.setTimeout(game.centerScale, ZOOM_DELAY_MS)
  } else monster.x = game._monstervx
  // Moves on wherever the monster was put, though only the last branch above reads it: 2100, then
  // 2250.
  game._monstervx += MONSTER_GAP
}

function receiveBoss(game: Game, boss: Enemy, wave: Wave): void {
  game.firstBoss ??= boss
  if (game._lookboss) game._curboss = boss
  if (showsBossBar(wave)) {
    SceneModel.bossWave = true
    game.changeBossHp()
    game.showBossHp(boss)
    if (!game.mode.keepsMusic) playSound(BOSS_THEME)
    if (hasScriptedEntrance()) game.bossShow(boss)
  }
  // These precede the mode's general monster passives, which createEnemys adds once the whole wave
  // is made.
  addPassives(boss, game.mode.bossPassives?.())
}
