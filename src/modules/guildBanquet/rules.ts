import type { Pair } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { costReduction, type GuildSkillStates } from '#modules/guild/rules.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'

// What the banquet's windows and the server share.

interface Person {
  userName: string
  userPic: number
  userLv: number
  userHeadsFrame: number
}

/** A table: its host's banquet, and the guests in the order in which they sat down. */
export interface BanquetTable {
  guildHoldBanquet: Person & { id: number; dish: number; openUid: number }
  guildApplyBanquetList: (Person & { applyUid: number })[]
}

export interface BanquetTables {
  guildBanquetResult: BanquetTable[]
}

interface BanquetReward {
  rewardItemMap: ById<number>
  shareResult?: GainResult
}

declare module '#types' {
  interface Messages {
    12530: { ask: object; answer: BanquetTables }
    /** Hosts a table with a row of `GuildBanquetDB`. */
    12531: { ask: { dish: number }; answer: BanquetReward }
    /** Sits down at a table, with a gift of `GuildGiftDB`. `state` says whether there is a reward to show. */
    12532: { ask: { banquetId: number; courtesy: number }; answer: BanquetReward & { state: boolean } }
  }
}

export const GUESTS = 3

export interface Seat {
  /** The player sits somewhere, as the host or as a guest. */
  isJion: boolean
  isToastmaster: boolean
  /** Of his table in the list. */
  index?: number
}

export function seatOf(tables: readonly BanquetTable[], uId: Num): Seat {
  for (const [index, { guildHoldBanquet, guildApplyBanquetList }] of tables.entries()) {
    const isToastmaster = sameId(guildHoldBanquet.openUid, uId)
    if (isToastmaster || guildApplyBanquetList.some(({ applyUid }) => sameId(applyUid, uId))) {
      return { isJion: true, isToastmaster, index }
    }
  }
  return { isJion: false, isToastmaster: false }
}

export const isFull = ({ guildApplyBanquetList }: BanquetTable): boolean => guildApplyBanquetList.length >= GUESTS

type Skills = ById<Pick<GuildSkillStates[string], 'activate'>> | undefined

/** A price after what the guild's skills take off its first pair, a fraction included. */
export function reducedCost([first, ...rest]: readonly Pair[], skills: Skills): [item: number, count: number][] {
  const others = rest.map(([item, count]): [number, number] => [int(item), int(count)])
  if (!first) return others
  const [item, count] = [int(first[0]), int(first[1])]
  return [[item, count - costReduction(skills, item, count)], ...others]
}
