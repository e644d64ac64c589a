/*
 * Builds the tables of the world boss event from one list of two stages: activities, a fight for
 * each day, waves, daily bonuses, damage rewards and tasks. The id from activityOf ties a stage's
 * fights, damage tiers and ranking rewards to its activity, and the stage's scale raises the
 * damage thresholds and some of the rewards. Ranking rewards are the one table made by a function,
 * because rank ranges, gold and shard come from its caller.
 */
import type { ActivityRow } from '#db/activityDB.ts'
import type { TaskRow } from '#db/TaskDB.ts'
import type { WorldBOSSRow } from '#db/WorldBOSSDB.ts'
import type { WorldBossBuffRow } from '#db/WorldBossBuffDB.ts'
import type { WorldBossDamageRewardsRow } from '#db/WorldBossDamageRewardsDB.ts'
import type { WorldBossDamageServerRewardsRow } from '#db/WorldBossDamageServerRewardsDB.ts'
import type { WorldBossRankingRewardsRow } from '#db/WorldBossRankingRewardsDB.ts'
import { Circulate } from '#enums/Circulate.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { DAY, HOUR } from '#koru/utils/time.ts'
import type { Pair } from '#model/db.ts'
import { achievements, daily, task } from '../../dailyTasks.ts'
import { worldBosses } from './monsters.ts'
import { BOSS_MUSIC, powerFor, rankRanges, upTo, waveOf } from './stages.ts'

// The world boss: a stage of three days, one of three more in which a second team joins, and a day of rest.

const { GOLD, CHOUKA, COIN, SOULSPAR } = ItemEnums
const [EPIC_SHARD, LEGEND_SHARD] = [166, 167]
/**
 * Ids built on this are distinct within a table, not across tables: 53,621 is both the first fight
 * of stage 2 and the first damage tier of stage 1.
 */
const FIRST_ID = 53_600
const TEMPLATE = 11
const FIGHT_SECONDS = 60
const FIGHT_DAYS = 3

/** A stage is decided at midnight, and its ranking stands until the next one begins at 5; the second is followed by a day of rest. */
const stages = [
  { number: 1, boss: worldBosses[0], level: 40, ground: 'shijieboss', days: 3, rest: 5 * HOUR, scale: 1 },
  { number: 2, boss: worldBosses[1], level: 46, ground: 'shijieboss2', days: 4, rest: DAY + 5 * HOUR, scale: 2 },
] as const

const activityOf = (stage: number) => 1000 * TEMPLATE + stage

/**
 * Taking the rest off the days leaves both stages the same 67 hours: 72 - 5 and 96 - 29. Together
 * the two last seven days, so a change to one shifts the weekly rhythm.
 */
export const worldBossActivities: ActivityRow[] = stages.map(({ number, days, rest }) => ({
  id: activityOf(number),
  activityId: TEMPLATE,
  activityType: 1,
  parameter1: 0,
  param: [],
  name: '世界首领',
  label: '',
  continuedTime: days * DAY,
  settlingTime: rest,
  unlockId: Feature.WORLD_BOSS_PREVIEW,
  parentAId: 0,
  nextActivity: 0,
  circulate: Circulate.WORLD_BOSS,
  redTipId: 0,
  sort: 50,
  stage: number,
  pricingId: 0,
}))

/** The boss helps those who come early: up to these levels their heroes are stronger. */
const HANDICAP = { levels: [25, 35, 45], skills: [5_360_101, 5_360_201, 5_360_301] }

/**
 * The three days of a stage differ in id and day only and share one wave: day 3 of stage 2 is row
 * 53,623 with wave 53,602.
 */
export const worldBossRows: WorldBOSSRow[] = stages.flatMap(({ number, boss, level, ground }) =>
  upTo(FIGHT_DAYS).map(day => ({
    id: FIRST_ID + 10 * number + day,
    act_id: activityOf(number),
    day,
    name: boss.name,
    actorID: `shijieboss_${boss.key}`,
    MonsterinFormation: [[boss.id, level]],
    BattlePower: powerFor(level),
    sceneImage: ground,
    sceneSoundID: BOSS_MUSIC,
    monsterWaveID: [FIRST_ID + number],
    powerVerity: 0,
    time: FIGHT_SECONDS,
    CompesitionLv: HANDICAP.levels,
    CompesitionBuff: HANDICAP.skills,
  })),
)

export const worldBossWaves = stages.map(({ number, boss, level }) => ({
  ...waveOf(FIRST_ID + number, level, boss),
  // his entrance alone moves the camera
  camera: [0],
}))

/**
 * The key picks the column the skill goes to: skillid for a bonus to the heroes, skillid1 for one
 * that weakens the boss. The skills are defined in worldBossSkills, and the percentages in these
 * texts must be kept equal to theirs.
 */
const buffs = [
  ['gong', '英雄攻击力提高20%', { skillid: 5_361_101 }],
  ['dun', '英雄受到的伤害减少15%', { skillid: 5_361_201 }],
  ['bao', '英雄暴击率提高15%', { skillid: 5_361_301 }],
  ['fa', '英雄法术伤害提高20%', { skillid: 5_361_401 }],
  ['xue', '英雄吸血提高10%', { skillid: 5_361_501 }],
  ['fu', '首领攻击力降低15%', { skillid1: 5_361_601 }],
] as const
const BUFFS_A_DAY = 3

/** Each day offers three of them; a new day always brings two others. */
export const worldBossBuffs: WorldBossBuffRow[] = stages.flatMap(({ number }) =>
  upTo(FIGHT_DAYS).flatMap(day =>
    upTo(BUFFS_A_DAY).map(option => {
      // Each day starts two places further and each stage one, wrapping round at the end. Stage 1
      // offers the places 0 1 2, then 2 3 4, then 4 5 0; day 3 of stage 2 starts at 4 + 0 + 1 = 5
      // and offers 5 0 1. Below, the spread must come last, so that the skill replaces one of the
      // two zeros.
      const [icon, desc, skills] = buffs[(2 * (day - 1) + option - 1 + number - 1) % buffs.length]!
      return {
        id: FIRST_ID + 100 * number + 10 * day + option,
        stage: number,
        day,
        icon: `shijieboss_${icon}`,
        desc,
        skillid: 0,
        skillid1: 0,
        ...skills,
      }
    }),
  ),
)

const tiers = [
  ['破鳞', 30_000, [GOLD, 30]],
  ['断尾', 60_000, [CHOUKA, 1]],
  ['裂爪', 100_000, [EPIC_SHARD, 20]],
  ['碎骨', 180_000, [CHOUKA, 3]],
  ['斩首', 300_000, [LEGEND_SHARD, 10]],
  ['屠魔', 500_000, [CHOUKA, 10]],
] as const satisfies [string, number, Pair][]

/** The main screen calls this tier out until its reward is claimed. */
const CALLED_OUT_TIER = 2

const scaled = (damage: number, { scale }: (typeof stages)[number]) => damage * scale

/**
 * Threshold and reward both grow with the scale: the fifth tier asks 300,000 damage for 10 shards
 * in stage 1, and 600,000 for 20 in stage 2.
 */
export const worldBossTiers: WorldBossDamageRewardsRow[] = stages.flatMap(stage =>
  tiers.map(([name, damage, reward], index) => ({
    id: FIRST_ID + 20 * stage.number + index + 1,
    act_id: activityOf(stage.number),
    stage: stage.number,
    damage: scaled(damage, stage),
    Reward: [[reward[0], reward[1] * stage.scale]],
    icon: `wz_yslx_dengji${index + 1}`,
    name,
    bubble: index + 1 === CALLED_OUT_TIER ? 1 : 0,
    word: '挑战首领可得{0}',
  })),
)

const serverTiers = [
  [100_000, [COIN, 20_000]],
  [200_000, [GOLD, 50]],
  [300_000, [SOULSPAR, 300]],
  [400_000, [CHOUKA, 2]],
] as const satisfies [number, Pair][]

/**
 * Only the threshold is scaled here; the reward is the same in both stages. The ids 53,681 to
 * 53,684 and 53,691 to 53,694 leave room for ten tiers a stage.
 */
export const worldBossServerTiers: WorldBossDamageServerRewardsRow[] = stages.flatMap(stage =>
  serverTiers.map(([damage, reward], index) => ({
    id: FIRST_ID + 80 + 10 * (stage.number - 1) + index + 1,
    act_id: activityOf(stage.number),
    damage: scaled(damage, stage),
    Reward: [[...reward]],
  })),
)

/** The best get `gold`, and each further range a quarter less. */
export function worldBossRankRewards(lastRanks: number[], gold: number, shard: number): WorldBossRankingRewardsRow[] {
  // The ids do not depend on the arguments, so two calls return the same ones and their results
  // cannot share a table keyed by id.
  return stages.flatMap(({ number, scale }) =>
    rankRanges(...lastRanks).map((ranking, range) => {
      // With 300 gold, the third range of stage 2 has a share of 2 * 0.5625 = 1.125. That gives
      // 340 GOLD (337.5 rounded to tens), 23 shards (22.5 rounded) and 4 CHOUKA. Rounding up keeps
      // at least one CHOUKA in even the lowest range.
      const share = scale * 0.75 ** range
      const Reward: Pair[] = [
        [GOLD, 10 * Math.round((gold * share) / 10)],
        [shard, Math.round(20 * share)],
        [CHOUKA, Math.ceil(3 * share)],
      ]
      // Here stage holds the activity's id, such as 11,001, and not the stage's number.
      return { id: 100 * number + range + 1, stage: activityOf(number), ranking, Reward }
    }),
  )
}

const eventTask = (id: number, goal: 'worldBoss' | 'worldBossDamage', target: number, name: string, reward: Pair) =>
  task(FIRST_ID + id, TaskKind.WORLD_BOSS, goal, target, name, [reward])

/**
 * The damage in a text is written by hand, so it must follow the target: 5万 is 50,000.
 */
export const worldBossTasks: TaskRow[] = [
  eventTask(1, 'worldBoss', 1, '今日挑战世界首领{}次', [GOLD, 20]),
  eventTask(2, 'worldBoss', 3, '今日挑战世界首领{}次', [CHOUKA, 1]),
  eventTask(3, 'worldBossDamage', 50_000, '今日单次伤害达到5万', [COIN, 20_000]),
  eventTask(4, 'worldBossDamage', 150_000, '今日单次伤害达到15万', [GOLD, 50]),
  daily(FIRST_ID + 11, 'worldBossDay', 1, '挑战世界首领{}次', [GOLD, 30], 503),
  ...achievements(536, '屠魔卫道', 'worldBoss', '累计挑战世界首领{}次', [3, 20, 80]),
]
