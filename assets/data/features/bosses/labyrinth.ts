/*
 * Generates the 48 labyrinth stages from the list of bosses, each with its waves, its drop and its
 * reward row. One pass over bosses and difficulties builds all three together, so that the row can
 * refer to the ids of the other two, and the exports then split them by table. A boss's position
 * in the list decides its part, so reordering the bosses moves them to other stages.
 */
import type { ChaosLabyrinthCopyRewardRow } from '#db/ChaosLabyrinthCopyRewardDB.ts'
import type { ChaosLabyrinthRankRewardRow } from '#db/ChaosLabyrinthRankRewardDB.ts'
import type { DropRow } from '#db/dropDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { soulItems } from '../../souls.ts'
import { labyrinthBosses, mazeGuard } from './monsters.ts'
import { BOSS_MUSIC, powerFor, rankRanges, upTo, waveOf } from './stages.ts'

// The labyrinth: four parts of twelve difficulties. Stage 203 is the third of part 2.

const DIFFICULTIES = 12
const FIGHT_SECONDS = 120
/**
 * Feeds both the star text shown to players and the fields beside it, which keeps them in step.
 */
const STAR = { heroes: 3, seconds: 60 }
/** From each fourth difficulty on, one guard more stands before the boss. */
const DIFFICULTIES_PER_GUARD = 4
const SUITES_PER_PART = 4
export const STAMINA_BOX = 53002
const [RINSING_DEW, EPIC_SHARD, LEGEND_SHARD] = [164, 166, 167]

/**
 * Part 1 has suites 1 to 4, part 2 has 5 to 8.
 */
export const suitesOf = (copy: number) => upTo(SUITES_PER_PART).map(suite => SUITES_PER_PART * (copy - 1) + suite)

/** By quality, how likely a soul of a difficulty is. */
function soulWeights(harder: number): Record<number, number> {
  // Each set of weights adds up to 100, but every soul gets the full weight of its quality. The
  // share of a quality thus also depends on how many such souls there are.
  if (harder <= 2) return { 3: 70, 4: 30 }
  if (harder <= 5) return { 3: 25, 4: 65, 5: 10 }
  return harder <= 9 ? { 4: 60, 5: 37, 6: 3 } : { 4: 25, 5: 60, 6: 15 }
}

const stages = labyrinthBosses.flatMap((boss, part) =>
  upTo(DIFFICULTIES).map(harder => {
    // Stage 203 has level 25 + 2 * 1 + 4 * 3 = 39.
    const [copy, level] = [part + 1, 25 + 2 * part + 4 * harder]
    const id = 100 * copy + harder
    // None up to difficulty 4, one from 5, two from 9.
    const guards = upTo(Math.floor((harder - 1) / DIFFICULTIES_PER_GUARD)).map(() => mazeGuard)
    // Without guards their wave is left out, so stage 204 has just wave 531204, while 205 has
    // 530205 and then 531205.
    const waves = [
      ...(guards.length ? [waveOf(530_000 + id, level, ...guards)] : []),
      waveOf(531_000 + id, level, boss),
    ]
    const weights = soulWeights(harder)
    const souls = soulItems.filter(({ quality, param }) => weights[quality] && suitesOf(copy).includes(param[1] ?? 0))
    const drop: DropRow = {
      id: 53_000 + id,
      droptype: 1,
      itemid: souls.map(soul => [soul.id, 1, weights[soul.quality] ?? 0]),
    }
    // Takes the last matching soul of each suite, which is the finest only while `soulItems` lists
    // them by rising quality. A suite without a match is skipped.
    const best = suitesOf(copy).flatMap(suite => souls.findLast(({ param }) => param[1] === suite) ?? [])
    // Epic shards grow from 4 to 12, then legendary ones start again from 4 and reach 10.
    const shards: Pair = harder <= 5 ? [EPIC_SHARD, 2 + 2 * harder] : [LEGEND_SHARD, harder - 2]
    const row: ChaosLabyrinthCopyRewardRow = {
      id,
      copy,
      harder,
      frontId: harder > 1 ? id - 1 : 0,
      firstReward: [[ItemEnums.GOLD, 40 + 10 * harder]],
      rewardPreview: [...best.map((soul): Pair => [soul.id, 1]), shards],
      drop: drop.id,
      reward: [[ItemEnums.SOULSPAR, 100 + 30 * harder], shards, [RINSING_DEW, Math.ceil(harder / 4)]],
      starDec: `击败首领|${STAR.heroes}名英雄全部存活|${STAR.seconds}秒内获胜`,
      starHeroes: STAR.heroes,
      starSeconds: STAR.seconds,
      bossInfo: [boss, ...guards].map(monster => [monster.id, level]),
      BattlePower: powerFor(level),
      sceneImage: `migong${copy}`,
      sceneSoundID: BOSS_MUSIC,
      bossHard: `bq_hdmk_nandu${Math.ceil(harder / DIFFICULTIES_PER_GUARD)}`,
      monsterWaveID: waves.map(one => one.id),
      powerVerity: 0,
      time: FIGHT_SECONDS,
    }
    return { row, waves, drop }
  }),
)

export const stageRows = stages.map(({ row }) => row)
export const labyrinthWaves = stages.flatMap(({ waves }) => waves)
export const labyrinthDrops = stages.map(({ drop }) => drop)

/** The same bands in each part; the first pays `jade`, and each further one a quarter less. */
export function rankRewardRows(lastRanks: number[], jade: number, shard: number): ChaosLabyrinthRankRewardRow[] {
  return upTo(labyrinthBosses.length).flatMap(copy =>
    rankRanges(...lastRanks).map((ranking, band) => {
      // With 200 jade the first three bands pay 200, 150 and 110, the last rounded from 112.5 to a
      // full ten. Boxes are rounded up, 5, 4 and 3, so that even a far band gets one.
      const share = 0.75 ** band
      const reward: Pair[] = [
        [ItemEnums.GOLD, 10 * Math.round((jade * share) / 10)],
        [shard, Math.round(40 * share)],
        [STAMINA_BOX, Math.ceil(5 * share)],
      ]
      return { id: 100 * copy + band + 1, copy, ranking, reward }
    }),
  )
}
