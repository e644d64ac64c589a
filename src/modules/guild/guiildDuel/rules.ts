import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { addDays } from '#model/scene/days.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import type { DuelSides } from './messages.ts'

// What the windows and the server share about the duel of guilds.

/** `status` of the day's duel. */
export const Phase = { NONE: 0, MATCHING: 1, PREPARING: 3, FIGHTING: 4, SETTLING: 5 } as const
/** `gStatus`: how a guild takes part. */
export const Part = { MATCHED: 0, ABSENT: 1, BYE: 2 } as const

export const MAX_STARS = 3
export const STRONGHOLDS = 30
const ALL_STARS = MAX_STARS * STRONGHOLDS

/** Hour and minute at which the guilds are paired. */
export function matchTime(): number[] {
  return DBMgr.setting('GUILDBATTLECHALLENGESTARTTIME')
    .split('|')
    .map(part => int(part))
}

/** The first time after this one at which guilds are paired. */
export function nextMatchTime(time: number): number {
  const [hour = 0, minute = 0] = matchTime()
  const today = new Date(time).setHours(hour, minute, 0, 0)
  return today > time ? today : addDays(today, 1)
}

/** From this time on the teams of the defence can't be changed. */
export function teamLockTime(battleTime: number): number {
  return battleTime - 1000 * int(DBMgr.setting('GUILDBATTLECHALLENLOCKINGTIME'))
}

const STAR_SETTINGS = { 1: 'GUILDBATTLEONESTARATTRIBUTE', 3: 'GUILDBATTLETHREESTARATTRIBUTE' } as const

/** Attribute -> ten-thousandths that the attackers gain or lose where so many stars are fought for; nothing for two. */
export function ratesAt(stars: Num): ById<number> {
  const setting = STAR_SETTINGS[stars as keyof typeof STAR_SETTINGS]
  const pairs = setting ? Tool.splitArrs(DBMgr.setting(setting)) : []
  return Object.fromEntries(pairs.map(([name = '', rate = 0]) => [name, Number(rate)]))
}

const BAR = { even: 240, lead: 80 }

/** How long the bars of the star race are: at an even score both are equal, and who leads gets some more. */
export function starBars({ selfStarNum, rivalStarNum }: Pick<DuelSides, 'selfStarNum' | 'rivalStarNum'>) {
  const lead = selfStarNum - (rivalStarNum ?? 0)
  const length = (ahead: number) => BAR.even + (ahead * BAR.even) / ALL_STARS + (ahead > 0 ? BAR.lead : 0)
  return { own: length(lead), rival: length(-lead) }
}

/** Equal stars are no victory. */
export const hasWon = ({ selfStarNum, rivalStarNum }: DuelSides): boolean => selfStarNum > (rivalStarNum ?? 0)
