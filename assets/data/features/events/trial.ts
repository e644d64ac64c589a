/*
 * Builds the seven trial days of the new-hero event, the bonuses that depend on the hero's stars,
 * and the gifts for reaching them. A day produces its row and its monster wave together, and the
 * two are then split into separate tables. For the bonuses, one set of formulas feeds both the
 * passive skills and their descriptions. The hero is imported here directly, so changing
 * `FEATURED` in newHero.ts does not change the gifts.
 */
import type { AscendingStarRow } from '#db/AscendingStarDB.ts'
import type { NewHeroActivityTrialAddRow } from '#db/newHeroActivityTrialAddDB.ts'
import type { NewHeroActivityTrialRow } from '#db/newHeroActivityTrialDB.ts'
import type { Pair } from '#model/db.ts'
import { SkillType } from '#scene/kinds.ts'
import { chiyou } from '../../heroes/chiyou.ts'
import { fragmentItem } from '../../heroes/rows.ts'
import * as Get from '../../mainLine/loot.ts'
import { always, Do } from '../../skills/kit.ts'
import type { Effect, Skill } from '../../skills/skill.ts'
import { BOSS_MUSIC, bossInfoOf, powerFor, upTo, waveOf } from '../bosses/stages.ts'
import { trialBosses } from './monsters.ts'
import { tallies, tickets } from './newHero.ts'

// The trial of the new-hero event, and the gifts for his stars.

const [STAR_UP, TRIAL] = [29001, 34001]
const TRIAL_DAYS = 7
const FIRST_LEVEL = 28
const FIGHT_SECONDS = 90
const FIRST_SKILL = 5_620_000

/** Damage of the first day, and what reaching it brings. Each day asks for a tenth more; no boss has less health. */
const MILESTONES: [damage: number, reward: Pair][] = [
  [20_000, tallies(20)],
  [60_000, Get.coins(20_000)],
  [120_000, tickets(1)],
  [250_000, tallies(40)],
  [500_000, tickets(2)],
]

/**
 * Bosses take turns and their level rises by 2 a day. Day 5 picks index (5 - 1) % 3 = 1, the
 * second boss, at level 28 + 8 = 36 with wave 56205 and row id 3400105. Its targets are 14 tenths
 * of the first day's, so 20000 becomes 28000. The growth is a tenth of the first day's amount, not
 * of the day before.
 */
const days = upTo(TRIAL_DAYS).map(day => {
  const boss = trialBosses[(day - 1) % trialBosses.length]!
  const level = FIRST_LEVEL + 2 * (day - 1)
  const wave = waveOf(56_200 + day, level, boss)
  const { bossTages, heroTages, heroId } = bossInfoOf(boss)
  const row: NewHeroActivityTrialRow = {
    id: 100 * TRIAL + day,
    mons: boss.key,
    name: `wz_${boss.key}`,
    bossTages,
    heroTages,
    heroId,
    target: MILESTONES.map(([damage]) => (damage * (9 + day)) / 10),
    reward: MILESTONES.map(([, reward]) => reward),
    MonsterinFormation: [[boss.id, level]],
    BattlePower: powerFor(level),
    monsterWaveID: [wave.id],
    time: FIGHT_SECONDS,
    sceneImage: 'leitai',
    sceneSoundID: BOSS_MUSIC,
  }
  // Kept together because the row refers to its wave by id.
  return { row, wave }
})

export const trialDays = days.map(({ row }) => row)
export const trialWaves = days.map(({ wave }) => wave)

// --- the hero's bonus grows with his stars

const LAST_STAR = 12
/**
 * Percentages for a star count. From 1 star to 12, attack goes from 12 to 56, health from 13 to 46
 * and the boss's weakening from 2 to 24.
 */
const attackOf = (star: number) => 8 + 4 * star
const healthOf = (star: number) => 10 + 3 * star
const weaknessOf = (star: number) => 2 * star

/**
 * Wraps effects into a passive skill that holds throughout the fight.
 */
const passive = (id: number, name: string, ...effects: Effect[]): Skill => ({
  id,
  type: SkillType.Passive,
  name,
  icon: 'skill_worldboss',
  power: [0],
  does: () => [always(...effects)],
})
/**
 * Ids of the team's bonus and of the boss's weakening. Three stars give 5621301 and 5625301. The
 * two series lie 4000 apart, so twelve stars at 100 each cannot make them meet.
 */
const skillsOf = (star: number) => [FIRST_SKILL + 1000 + 100 * star + 1, FIRST_SKILL + 5000 + 100 * star + 1] as const

/**
 * Two skills for each star count. The weakening is the same raise of attack with a negative
 * amount.
 */
export const trialSkills: Skill[] = upTo(LAST_STAR).flatMap(star => {
  const [increase, weakness] = skillsOf(star)
  return [
    passive(increase, '兵主之威', Do.raise('atk', attackOf(star)), Do.raise('hp', healthOf(star))),
    passive(weakness, '闻风丧胆', Do.raise('atk', -weaknessOf(star))),
  ]
})

/**
 * The texts use the same formulas as the skills, so the shown percentages cannot drift from the
 * effects.
 */
export const trialBonuses: NewHeroActivityTrialAddRow[] = upTo(LAST_STAR).map(star => {
  const [increase, weakness] = skillsOf(star)
  return {
    ID: 100 * TRIAL + star,
    star,
    describe: [`全队攻击提升${attackOf(star)}%`, `全队生命提升${healthOf(star)}%`, `首领攻击降低${weaknessOf(star)}%`],
    increase: [increase],
    reduceProfit: [weakness],
  }
})

// --- gifts for his stars

const STEP_TO_STARS = 6
const GREAT = 1
/**
 * Stars 9 and 11 have no gift. Ids follow the position in this list, so inserting a star in the
 * middle renumbers the later gifts.
 */
const gifts: [star: number, reward: Pair[], show?: number][] = [
  [4, [tickets(2), Get.essence(30)]],
  [5, [tallies(60), Get.coins(50_000)]],
  [6, [tickets(5), [fragmentItem(chiyou), 10], Get.jade(200)], GREAT],
  [7, [tallies(100), Get.essence(60)]],
  [8, [tickets(8), [fragmentItem(chiyou), 20], Get.jade(400)], GREAT],
  [10, [tallies(200), Get.marrow(3)]],
  [12, [tickets(20), Get.invitations(1), Get.jade(1000)], GREAT],
]

/**
 * A gift without a mark gets `show` 0. The one for 10 stars is sixth in the list and gets id
 * 2900106.
 */
export const starGifts: AscendingStarRow[] = gifts.map(([star, reward, show = 0], index) => ({
  rewardID: 100 * STAR_UP + index + 1,
  parameter: [chiyou.id, star],
  reward,
  show,
  skip: STEP_TO_STARS,
}))
