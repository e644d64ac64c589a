/*
 * Times a whole automatic fight with the real login, server link and tables, but no screen.
 * Loading the module enters the game, prepares a strong player and a long checkpoint, and plays
 * the warm-ups; the measured rounds then repeat the same fight. Everything moves by stepping
 * frames, with pauses to deliver messages and finish loading.
 */
import { assets, memoryStorage, platform, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { seeded } from '#server/chance.ts'
import { prepare } from '#server/prepare.ts'
import type { Bench } from '#src/dev/contract.ts'
import { orderFight } from '#src/dev/fights.ts'
import { layers } from '#src/dev/layers.ts'
import { forgetLogin, login, logout } from '#src/dev/login.ts'
import { passGuides } from '#src/dev/passGuides.ts'
import { showMainScreen } from '#src/dev/screens.ts'
import { useSources } from '#src/sources.ts'
import { Link } from '#test/game/Link.ts'
import { useTables } from '#test/tables.ts'
import { stepFrame, withFrameClock } from './wallClock.ts'

const WAVES = 3
const MONSTERS_IN_A_WAVE = 4
const HERO_LEVEL = 30
/** Strong enough for a long fight, in which all skills come up several times. */
const MONSTER_LEVEL = 90
/**
 * In seconds. It is both the time that the checkpoint allows and the limit at which stepping gives
 * up.
 */
const LONGEST_FIGHT = 300
/** Unmeasured fights, in which the code is compiled and the figures are made. */
const WARM_UPS = 15

ResMgr.init()
useSources()
useTables()
layers()
Object.assign(platform, { launchAddress: 'http://localhost/', storage: memoryStorage() })
const link = new Link()
const isBusy = () => link.isBusy || assets.loading > 0

/**
 * Delivers at least once, then gives the event loop a turn so that promises and callbacks can go
 * on, which may cause new messages or loading. Hence the check comes last.
 */
async function quiet(): Promise<void> {
  do {
    link.deliver()
    await new Promise(resolve => setImmediate(resolve))
  } while (isBusy())
}

/** Three heroes, and as their next checkpoint three full waves. */
async function enterGame(): Promise<void> {
  await login('bench', quiet)
  // The first login supplies the id of the player to edit; the second one starts the client from
  // the edited state.
  link.edit(UserModel.instance.uId, player => prepare(player, { grown: true, heroLevel: HERO_LEVEL }))
  await passGuides(undefined, quiet)
  logout()
  forgetLogin()
  await login('bench', quiet)
  await showMainScreen()

  const { MonsterWaveDB, ThreadCheckpointsDB } = DBMgr.data
  const waves = Object.values(MonsterWaveDB)
    .filter(wave => wave.monsterID.length === MONSTERS_IN_A_WAVE)
    .slice(0, WAVES)
  // Changes the rows of the loaded table themselves, so all later fights meet these levels.
  for (const wave of waves) wave.monsterLevel.fill(MONSTER_LEVEL)
  const checkpoint = ThreadCheckpointsDB[UserModel.instance.curCheckpointId]
  Object.assign(checkpoint ?? {}, { monsterWaveID: waves.map(wave => wave.id), time: LONGEST_FIGHT })
}

/** Steps frames and timers as fast as they go, and answers the seconds that a player would have spent. */
async function playUntil(isDone: () => boolean): Promise<number> {
  let frames = 0
  for (; !isDone(); frames++) {
    // At 60 frames a second this allows 18000 frames, so a fight that hangs ends in an error
    // instead of an endless loop.
    if (frames > LONGEST_FIGHT * stage.rate) throw new Error('The fight does not end')
    stepFrame()
    if (isBusy() || !SceneModel.running) await quiet()
  }
  return frames / stage.rate
}

async function fight() {
  const { random } = Math
  // The same seed before each fight gives each the same row of random numbers, which keeps the
  // rounds comparable.
  Math.random = seeded(1)
  const began = performance.now()
  orderFight({ auto: true })
  // The start and the fight proper are awaited separately, since a result can only be waited for
  // once the scene runs. Both count.
  const played = (await playUntil(() => SceneModel.running)) + (await playUntil(() => SceneModel.readyResult))
  const took = (performance.now() - began) / SECOND_MS
  // A lost fight is shorter and would pass for a fast one.
  if (SceneModel.round < WAVES) throw new Error(`The heroes fell in wave ${SceneModel.round}`)
  MsgMgr.emit('ENDGAME')
  const idleUntil = Date.now() + 2 * SECOND_MS
  await playUntil(() => Date.now() > idleUntil)
  Math.random = random
  return [
    { what: 'computed in', value: took, unit: 's' },
    { what: 'takes a player', value: played, unit: 's' },
  ]
}

await enterGame()
for (let played = 0; played < WARM_UPS; played++) await withFrameClock(fight)

export default {
  name: `a fight of ${WAVES} waves without a screen`,
  rounds: 9,
  run: () => withFrameClock(fight),
} satisfies Bench
