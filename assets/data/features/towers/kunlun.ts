/*
 * Builds the ascent from one list: `tollgates` works out stage, place, level and opponent for
 * steps 0 to 99, and the waves, lone heroes and rows are read from it. A tollgate has either a
 * guard, reached through a wave id, or a hero, whose id is the tollgate's own. The rows start with
 * an extra one for the foot of the mountain, which leads to tollgate 101.
 */
import type { KunLunDengXianRewardRow } from '#db/KunLunDengXianRewardDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Loot } from '../../mainLine/chapter.ts'
import * as Get from '../../mainLine/loot.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { waveRow } from '../../mainLine/rows.ts'
import { FIGHT_SECONDS, heroPowerAt, inTurn, lineUp, robotHero } from './enemies.ts'
import { gateGuards } from './monsters.ts'

// The ascent of Kunlun: five stages of twenty tollgates, where heroes fight alone. Every tenth has one of the gates' guards.

const STAGES = 5
const TOLLGATES = 20
/** Three heroes have to last for several duels. */
const WEAKER_LEVELS = 2
const BOSS_EVERY = 10
const PRIZE_EVERY = 5
const [FIRST_LEVEL, LEVELS_PER_TOLLGATE] = [14, 0.55]
const FIRST_WAVE_ID = 52_400
const GROUNDS = ['dengxian', 'tianmen'] as const
/** The figures on the path, in ten-thousandths. */
const SIZES = { hero: 10_000, guard: 11_000 }
const { CHANGSHENGYU, COIN, EXPDAN, GOLD } = ItemEnums

/**
 * One for each fifth place of a stage, in order: 5, 10, 15 and 20.
 */
const PRIZES: ((stage: number) => Loot)[] = [
  stage => Get.summons(1 + stage),
  stage => Get.essence(30 * stage),
  stage => Get.fragmentChests(1 + stage),
  stage => Get.summons(5 + 3 * stage),
]

/**
 * Step 20 opens stage 2 as id 201 at level 25; step 99 is id 520 at level 68.
 */
const tollgates = Array.from({ length: STAGES * TOLLGATES }, (_, step) => {
  const stage = Math.floor(step / TOLLGATES) + 1
  const place = (step % TOLLGATES) + 1
  const id = 100 * stage + place
  const level = Math.round(FIRST_LEVEL + step * LEVELS_PER_TOLLGATE)
  const isBoss = place % BOSS_EVERY === 0
  // Counts the tens: 0 to 9, two for each stage. As only the tenth place of each has a guard, it
  // numbers the waves without a clash, from 52,400 to 52,409.
  const turn = Math.floor(step / BOSS_EVERY)
  // The stage's own guard keeps its last gate; half way stands one whom the player has yet to meet there, or knows.
  const guard = inTurn(gateGuards, turn % 2 ? stage - 1 : stage + 1)
  // `guard` and `hero` are both chosen for every tollgate, and `isBoss` decides later which one
  // counts. Taking `step` as the turn makes front line, attacker and healer follow one another.
  return { id, stage, place, step, level, isBoss, guard, wave: FIRST_WAVE_ID + turn, hero: inTurn(lineUp(id), step) }
})

export const kunlunWaves = tollgates
  .filter(({ isBoss }) => isBoss)
  .map(({ wave, guard, level }) => waveRow(wave, { monsters: [guard] }, level))

/**
 * The floor of 1 keeps a hero's level valid should the first levels be lowered; at present the
 * lowest is 14 - 2 = 12.
 */
export const kunlunRobots = tollgates
  .filter(({ isBoss }) => !isBoss)
  .map(({ id, hero, level }) => robotHero(id, hero, Math.max(1, level - WEAKER_LEVELS)))

const nothing = { normalReward: [], firstReward: [], resetReward: [], bigReward: 0, monsterWaveID: [], RobotID: [] }

/** Where everybody sets out: nobody guards it. */
const foot: KunLunDengXianRewardRow = {
  ...nothing,
  ...{ id: 100, copy: 0, postpositionId: 101, BattlePower: 0, time: 0, sceneImage: GROUNDS[0] },
  ...{ actorID: '', proportion: SIZES.hero, guardName: '', artisticCharacters: '' },
}

/**
 * The foot moves every row down by one, so the next tollgate is looked up in `tollgates`, where
 * `step` is the index, and not here. After the last it is 0.
 */
export const tollgateRows: KunLunDengXianRewardRow[] = [
  foot,
  ...tollgates.map(({ id, stage, place, step, level, isBoss, guard, wave, hero }): KunLunDengXianRewardRow => {
    const hasPrize = place % PRIZE_EVERY === 0
    // Only a function when `hasPrize` holds: at other places the index is a fraction and nothing
    // is found, so `prize` must not be called there. Place 20 of stage 2 gives `summons(11)`, with
    // 80 GOLD and 100 CHANGSHENGYU beside it.
    const prize = inTurn(PRIZES, place / PRIZE_EVERY - 1)
    // `BattlePower` is that of one hero at the tollgate's full level, so it is reckoned two levels
    // above the hero who stands there.
    return {
      id,
      copy: stage,
      postpositionId: tollgates[step + 1]?.id ?? 0,
      BattlePower: heroPowerAt(level),
      time: FIGHT_SECONDS,
      sceneImage: inTurn(GROUNDS, stage - 1),
      normalReward: pairs([
        [CHANGSHENGYU, 20 + 2 * Math.floor(step / 2)],
        [COIN, 800 + 60 * step],
        [EXPDAN, 100 + 10 * step],
      ]),
      firstReward: hasPrize ? pairs([prize(stage), [GOLD, 40 + 20 * stage], [CHANGSHENGYU, 50 * stage]]) : [],
      resetReward: pairs([[CHANGSHENGYU, 6 + 4 * stage]]),
      bigReward: isBoss ? 1 : 0,
      monsterWaveID: isBoss ? [wave] : [],
      RobotID: isBoss ? [] : [id],
      actorID: isBoss ? guard.key : hero.key,
      proportion: isBoss ? SIZES.guard : SIZES.hero,
      guardName: isBoss ? guard.name : hero.name,
      artisticCharacters: isBoss ? `kldx_${guard.key}_` : '',
    }
  }),
]
