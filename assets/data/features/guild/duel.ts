/*
 * Builds the tables of the guild duel: the guards with their teams, what each stronghold brings,
 * what the guild can auction for its stars, and the tasks. `guards` makes row and team together,
 * so that a guard's hero ids and power come from the same team; the two are then split into
 * separate exports. Strongholds and spoils get their ids from their place in a short list, so an
 * entry put in the middle renumbers those behind it.
 */
import type { GuildBattleAuctionRewardRow } from '#db/GuildBattleAuctionRewardDB.ts'
import type { GuildBattleRewardRow } from '#db/GuildBattleRewardDB.ts'
import type { GuildBattleRobotRow } from '#db/GuildBattleRobotDB.ts'
import type { TaskRow } from '#db/TaskDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import type { Pair } from '#model/db.ts'
import { activeTreasureRow } from '../../activeTreasures.ts'
import { achievements, task } from '../../dailyTasks.ts'
import { heroRow, lineUp, powerOf, treasureOf } from '../pvp/robots.ts'

// The duel of guilds: the guards of strongholds that no member holds, what an attack brings, and the duel's tasks.

const { GONGHUIBI, GOLD, COIN, UPDAN, CHOUKA, SOULSPAR, SHENQI_CORE } = ItemEnums

const BANNERS = ['玄铁', '青石', '赤焰', '寒江', '惊雷', '长风', '落霞']
const DUTIES = ['哨卫', '弓手', '力士', '术士', '校尉', '统领', '镇守', '护法', '天将']
/**
 * 7 * 9 = 63 guards, enough for each banner to meet each duty once.
 */
const GUARD_COUNT = BANNERS.length * DUTIES.length
const FIRST_LEVEL = 8
/** From this level on a guard carries a treasure. */
const TREASURE_LEVEL = 30

/** The higher a guard's id, the stronger he is. */
const guards = Array.from({ length: GUARD_COUNT }, (_, index) => {
  // Ids run from 1 to 63 and levels from 8 to 70. The guard with id 23 is the first on level 30,
  // and so the first to carry a treasure.
  const [id, level] = [index + 1, FIRST_LEVEL + index]
  const team = lineUp(3 * id + 1).map(hero => heroRow(hero, level))
  // The banner moves on by four each time; as 4 and 7 share no divisor, the seven guards of one
  // duty bear seven different banners. Index 8 gives banner 32 % 7 = 4 and duty 1, which makes
  // 惊雷弓手.
  const row: GuildBattleRobotRow = {
    id,
    name: `${BANNERS[(index * 4) % BANNERS.length]}${DUTIES[Math.floor(index / BANNERS.length)]}`,
    ranks: team.map(hero => hero.id),
    epicExploitId: level < TREASURE_LEVEL ? 0 : activeTreasureRow(treasureOf(id)).skill,
    twoStarsPower: powerOf(team),
  }
  return { row, team }
})

export const guardRows = guards.map(({ row }) => row)
/**
 * If teams share a hero row's id, the Map leaves a single row for it, the last one met.
 */
export const guardHeroRows = [...new Map(guards.flatMap(({ team }) => team).map(hero => [hero.id, hero])).values()]

/** Row 1 is the foremost stronghold; the further behind one lies, the less it brings. */
const ranks: [points: number, coins: number][] = [
  [100, 40],
  [80, 35],
  [60, 30],
  [40, 25],
]
/**
 * Row 1 gives 100, 200 or 300 points by stars and 50 for scavenging, row 4 gives 40, 80 or 120 and
 * 20. An odd number of points would make the half a fraction.
 */
export const duelRewardRows: GuildBattleRewardRow[] = ranks.map(([points, coins], index) => ({
  id: index + 1,
  oneStarPoint: points,
  tweStarPoint: 2 * points,
  threeStarPoint: 3 * points,
  scavengePoints: points / 2,
  searchReward: [
    [GONGHUIBI, coins],
    [COIN, 100 * coins],
  ],
  threeStarReward: [
    [GONGHUIBI, 2 * coins],
    [COIN, 250 * coins],
  ],
}))

const FRAGMENT_CHEST = 7030

/** The more stars a guild has taken, the more it has to sell. */
const spoils: [stars: number, prize: Pair, price: number][] = [
  [0, [UPDAN, 50], 40],
  [0, [SOULSPAR, 500], 60],
  [10, [FRAGMENT_CHEST, 1], 80],
  [20, [CHOUKA, 3], 100],
  [30, [SHENQI_CORE, 10], 100],
  [45, [FRAGMENT_CHEST, 3], 200],
  [60, [CHOUKA, 10], 300],
  [80, [SHENQI_CORE, 40], 360],
]
/**
 * Buying outright costs three times the first bid: the last prize starts at 360 and goes for 1080.
 */
export const duelSpoils: GuildBattleAuctionRewardRow[] = spoils.map(([stars, prize, priceInit], index) => ({
  id: index + 1,
  stars,
  reward: [prize],
  priceInit,
  priceTotal: 3 * priceInit,
}))

const Group = { OWN: 1, GUILD: 2 } as const

const duelTask = (
  id: number,
  largeGroup: number,
  goal: 'duel' | 'duelStars' | 'guildStars',
  target: number,
  name: string,
  ...reward: Pair[]
) => task(id, TaskKind.GUILD_DUEL, goal, target, name, reward, { largeGroup, getWayID: 0 })

/**
 * Ids are written out here, the player's own tasks from 55401 and the guild's from 55411. The last
 * achievement counts fights with guild bosses, not duels.
 */
export const duelTasks: TaskRow[] = [
  duelTask(55401, Group.OWN, 'duel', 1, '在对决中进攻{}次', [GONGHUIBI, 50]),
  duelTask(55402, Group.OWN, 'duel', 3, '在对决中进攻{}次', [GONGHUIBI, 80], [COIN, 10_000]),
  duelTask(55403, Group.OWN, 'duelStars', 3, '在对决中夺得{}颗星', [GONGHUIBI, 80], [UPDAN, 10]),
  duelTask(55404, Group.OWN, 'duelStars', 6, '在对决中夺得{}颗星', [GOLD, 50]),
  duelTask(55411, Group.GUILD, 'guildStars', 20, '仙盟在对决中夺得{}颗星', [GONGHUIBI, 50]),
  duelTask(55412, Group.GUILD, 'guildStars', 40, '仙盟在对决中夺得{}颗星', [GONGHUIBI, 100], [COIN, 20_000]),
  duelTask(55413, Group.GUILD, 'guildStars', 60, '仙盟在对决中夺得{}颗星', [CHOUKA, 1]),
  ...achievements(554, '对决先锋', 'duel', '累计在仙盟对决中进攻{}次', [3, 20, 80]),
  ...achievements(555, '共讨凶兽', 'guildBoss', '累计挑战仙盟首领{}次', [5, 30, 100]),
]
