import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { serverDay } from './clock.ts'
import { entryOf } from './handlers.ts'
import type { Player } from './Player.ts'
import { ensure } from './refusal.ts'

/** This kind of condition takes two parameters, a server day and a weekday. Only the day is tested here. */
const WEEKDAY = 19

/** The hero in question, or else the player's best in this respect. */
function best({ info }: Player, hero: HeroRecord | undefined, field: 'lv' | 'starLv'): number {
  return hero?.[field] ?? Math.max(0, ...Object.values(info.heroMap).map(one => one[field]))
}

/** Whether what a condition wants is there, by its kind. Features add kinds under `conditions`; all others hold. */
const conditions: Readonly<Record<number, (player: Player, wanted: number, hero?: HeroRecord) => boolean>> = {
  1: ({ info }, wanted) => info.baseInfo.userLv >= wanted,
  2: ({ info }, wanted) => info.mainLineInfoResult.maxCheckpointId >= wanted,
  3: (player, wanted, hero) => best(player, hero, 'lv') >= wanted,
  4: (player, wanted, hero) => best(player, hero, 'starLv') >= wanted,
  5: ({ info }, wanted) => info.maxStorey >= wanted,
  6: ({ info }, wanted) => info.callTotalNum >= wanted,
  7: ({ info }, wanted) => info.globalMaxCheckpointId >= wanted,
  8: ({ info }, wanted) => (info.maxShId ?? 0) >= wanted,
  9: ({ info }, wanted) => info.unLockFunctionList?.includes(wanted) ?? false,
  10: ({ info }) => Object.values(info.heroMap).some(({ roleId, starLv }) => starLv >= DBMgr.getRoleStarMax(roleId)),
  11: ({ info }) => Object.keys(info.gubaoMap).length > 0,
  12: ({ info }, wanted) => info.gLv >= wanted,
  13: (player, wanted) => isUnlocked(player, wanted),
  14: (player, wanted) => serverDay(player) >= wanted,
  [WEEKDAY]: (player, wanted) => serverDay(player) >= wanted,
}

/** Whether a row of `FunctionUnlockDB` is open for the player, and for this hero where it belongs to heroes. */
export function isUnlocked(player: Player, feature: number, hero?: HeroRecord): boolean {
  const { condition = [], parameter = [] } = DBMgr.data.FunctionUnlockDB[feature] ?? {}
  let next = 0
  return condition.every(kind => {
    const wanted = parameter[next] ?? 0
    next += kind === WEEKDAY ? 2 : 1
    const reached = entryOf(player.turn, one => one.conditions?.[kind])
    return reached ? reached(player) >= wanted : (conditions[kind]?.(player, wanted, hero) ?? true)
  })
}

/** Refuses the request, in the table's own words, while a feature is locked. */
export function ensureUnlocked(player: Player, feature: number, hero?: HeroRecord): void {
  ensure(isUnlocked(player, feature, hero), DBMgr.data.FunctionUnlockDB[feature]?.clew || '功能尚未开启')
}
