import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { serverDay } from './clock.ts'
import { entryOf } from './handlers.ts'
import type { Player } from './Player.ts'
import { ensure } from './refusal.ts'

/** The kinds of conditions in `FunctionUnlockDB`. */
export const Condition = {
  LEVEL: 1,
  CHECKPOINT: 2,
  HERO_LEVEL: 3,
  HERO_STARS: 4,
  GUIXU_FLOOR: 5,
  SUMMONS: 6,
  SERVER_CHECKPOINT: 7,
  STRONGHOLD: 8,
  OPENED_ON_WORLD_MAP: 9,
  HERO_WITH_ALL_STARS: 10,
  ANY_TREASURE: 11,
  GUILD_LEVEL: 12,
  OTHER_FEATURE: 13,
  SERVER_DAY: 14,
  /** Takes two parameters, a server day and a weekday. Only the day is tested here. */
  WEEKDAY: 19,
} as const

/** The hero in question, or else the player's best in this respect. */
function best({ info }: Player, hero: HeroRecord | undefined, field: 'lv' | 'starLv'): number {
  return hero?.[field] ?? Math.max(0, ...Object.values(info.heroMap).map(one => one[field]))
}

/** Whether what a condition wants is there, by its kind. Features add kinds under `conditions`; all others hold. */
const conditions: Readonly<Record<number, (player: Player, wanted: number, hero?: HeroRecord) => boolean>> = {
  [Condition.LEVEL]: ({ info }, wanted) => info.baseInfo.userLv >= wanted,
  [Condition.CHECKPOINT]: ({ info }, wanted) => info.mainLineInfoResult.maxCheckpointId >= wanted,
  [Condition.HERO_LEVEL]: (player, wanted, hero) => best(player, hero, 'lv') >= wanted,
  [Condition.HERO_STARS]: (player, wanted, hero) => best(player, hero, 'starLv') >= wanted,
  [Condition.GUIXU_FLOOR]: ({ info }, wanted) => info.maxStorey >= wanted,
  [Condition.SUMMONS]: ({ info }, wanted) => info.callTotalNum >= wanted,
  [Condition.SERVER_CHECKPOINT]: ({ info }, wanted) => info.globalMaxCheckpointId >= wanted,
  [Condition.STRONGHOLD]: ({ info }, wanted) => (info.maxShId ?? 1) > wanted,
  [Condition.OPENED_ON_WORLD_MAP]: ({ info }, wanted) => info.unLockFunctionList?.includes(wanted) ?? false,
  [Condition.HERO_WITH_ALL_STARS]: ({ info }) =>
    Object.values(info.heroMap).some(({ roleId, starLv }) => starLv >= DBMgr.getRoleStarMax(roleId)),
  [Condition.ANY_TREASURE]: ({ info }) => Object.keys(info.gubaoMap).length > 0,
  [Condition.GUILD_LEVEL]: ({ info }, wanted) => info.gLv >= wanted,
  [Condition.OTHER_FEATURE]: (player, wanted) => isUnlocked(player, wanted),
  [Condition.SERVER_DAY]: (player, wanted) => serverDay(player) >= wanted,
  [Condition.WEEKDAY]: (player, wanted) => serverDay(player) >= wanted,
}

/** Whether a row of `FunctionUnlockDB` is open for the player, and for this hero where it belongs to heroes. */
export function isUnlocked(player: Player, feature: number, hero?: HeroRecord): boolean {
  const { condition = [], parameter = [] } = DBMgr.data.FunctionUnlockDB[feature] ?? {}
  let next = 0
  return condition.every(kind => {
    const wanted = parameter[next] ?? 0
    next += kind === Condition.WEEKDAY ? 2 : 1
    const reached = entryOf(player.turn, one => one.conditions?.[kind])
    return reached ? reached(player) >= wanted : (conditions[kind]?.(player, wanted, hero) ?? true)
  })
}

/** Refuses the request, in the table's own words, while a feature is locked. */
export function ensureUnlocked(player: Player, feature: number, hero?: HeroRecord): void {
  ensure(isUnlocked(player, feature, hero), DBMgr.data.FunctionUnlockDB[feature]?.clew || '功能尚未开启')
}
