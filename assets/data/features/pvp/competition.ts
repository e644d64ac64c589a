/*
 * Builds the tables of the team competition: bonuses by race, chests for weekly victories, rewards
 * by rank and the prizes on the cards. Most are short lists turned into rows whose ids come from
 * the place in the list.
 */
import type { ArenaMultiBuffRow } from '#db/ArenaMultiBuffDB.ts'
import type { ArenaMultiCaseRow } from '#db/ArenaMultiCaseDB.ts'
import type { ArenaMultiRankingRow } from '#db/ArenaMultiRankingDB.ts'
import type { ArenaMultiRewardRow } from '#db/ArenaMultiRewardDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { describe } from '../../skills/describe.ts'
import { rankBands } from './rankBands.ts'
import { bonusSkillId, raceBonuses, skills } from './skills.ts'

const { YUZHU, GOLD, COIN, CHOUKA, UPDAN, EXPDAN, QUNXIANLING, SHENQI_CORE, SOULSPAR } = ItemEnums
const FRAGMENT_CHEST = 7030

/**
 * Skills are matched to bonuses by position, so both lists must keep the same order. A bonus
 * without a skill gets an empty description but still a `skillId`.
 */
export const raceBonusRows: ArenaMultiBuffRow[] = raceBonuses.map(({ id, race, name }, index) => {
  const skill = skills[index]
  return { id, name, describe: skill ? (describe(skill)[0] ?? '') : '', skillId: bonusSkillId(id), racialType: race }
})

/** The five chests for the victories of a week. */
const chests: [victory: number, ...reward: Pair[]][] = [
  [2, [YUZHU, 60], [COIN, 20_000]],
  [5, [YUZHU, 100], [UPDAN, 20]],
  [9, [YUZHU, 140], [QUNXIANLING, 2]],
  [14, [YUZHU, 200], [GOLD, 100]],
  [20, [YUZHU, 300], [CHOUKA, 3]],
]
/**
 * Ids run from 1 in list order; keep the victories ascending and add harder chests at the end.
 */
export const chestRows: ArenaMultiCaseRow[] = chests.map(([victory, ...reward], index) => ({
  id: index + 1,
  victory,
  reward,
}))

/**
 * Seven limits make eight bands. Rank 1 has step 8 and gets 900 YUZHU and 320 GOLD; everyone from
 * rank 51 has step 1 and gets 200 and 40.
 */
export const competitionRankingRows: ArenaMultiRankingRow[] = rankBands([1, 2, 3, 10, 20, 30, 50], step => [
  [YUZHU, 100 + 100 * step],
  [GOLD, 40 * step],
]).map(({ reward, ...band }) => ({ ...band, Reward: reward }))

/** What the cards may show after a series, and how often. Never jade, since that is what a second card costs. */
const prizes: [prize: Pair, weight: number][] = [
  [[YUZHU, 20], 30],
  [[YUZHU, 40], 20],
  [[YUZHU, 80], 6],
  [[COIN, 10_000], 24],
  [[COIN, 25_000], 12],
  [[EXPDAN, 2000], 20],
  [[UPDAN, 8], 20],
  [[SHENQI_CORE, 1], 10],
  [[SOULSPAR, 100], 10],
  [[FRAGMENT_CHEST, 1], 8],
  [[CHOUKA, 1], 4],
]
/**
 * The weights add up to 164, so they are shares and not percentages: CHOUKA has 4 of 164, about
 * 2.4%.
 */
export const cardRows: ArenaMultiRewardRow[] = prizes.map(([prize, weight], index) => ({
  id: index + 1,
  reward: [prize],
  weight,
}))
