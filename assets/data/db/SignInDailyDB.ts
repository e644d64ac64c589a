import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair } from '#model/db.ts'
import { table } from '../table.ts'

/** A day of the daily sign-in; its id is its number. */
export interface SignInDailyRow {
  id: number
  /** Above 0 for a highlighted day. */
  label: number
  reward: Pair[]
}

export const links: Links<SignInDailyRow> = { reward: 'pairs' }

const { COIN, GOLD, CHOUKA, JINGPO } = ItemEnums
const [HERO_EXP, BREAK_PILL, HOURGLASS, HERO_INVITATION, FRAGMENT_CHEST] = [40001, 20500, 7023, 7024, 7030]
const DAYS = 30

/** The other days take turns with these. */
const usual: Pair[] = [
  [COIN, 20_000],
  [HERO_EXP, 5000],
  [BREAK_PILL, 20],
  [JINGPO, 10],
  [GOLD, 30],
  [HOURGLASS, 1],
]
const highlights: Record<number, Pair> = {
  2: [CHOUKA, 2],
  7: [CHOUKA, 5],
  14: [FRAGMENT_CHEST, 10],
  21: [CHOUKA, 10],
  30: [HERO_INVITATION, 1],
}

const rewardOf = (day: number): Pair => highlights[day] ?? usual[day % usual.length]!

export const rows = table<SignInDailyRow>(
  'SignInDailyDB',
  Array.from({ length: DAYS }, (_, index) => ({
    id: index + 1,
    label: highlights[index + 1] ? 1 : 0,
    reward: [rewardOf(index + 1)],
  })),
)
