import type { Row } from '#model/db.ts'

// What the windows and the server share about the bosses of a guild.

export const GuildCopyType = { ALWAYS: 1, OPENED: 2 } as const

type Tier = Row<'GuildCopyRewardDB'>

/** How many items a tier drops. */
export const dropsOf = ({ reward }: Tier): number => Number(reward[0]?.[1] ?? 0)

/** The tiers whose damage has been reached. */
export const reachedTiers = (tiers: readonly Tier[], damage: number): Tier[] =>
  tiers.filter(({ condition }) => condition <= damage)

export interface DamageProgress {
  /** How many tiers the damage has passed. */
  passed: number
  /** The damage at which the next one is passed; that of the last one once all are. */
  goal: number
  /** From 0 to 1, between the tier before and that goal. */
  share: number
}

/** A tier is passed only once the damage exceeds it. */
export function damageProgress(tiers: readonly Tier[], damage: number): DamageProgress {
  const open = tiers.findIndex(({ condition }) => condition >= damage)
  const passed = open < 0 ? tiers.length : open
  const current = Math.min(passed, tiers.length - 1)
  const [low, goal] = [tiers[current - 1]?.condition ?? 0, tiers[current]?.condition ?? 0]
  return { passed, goal, share: goal > low ? Math.min(1, (damage - low) / (goal - low)) : 1 }
}

/** The share of a guild's points that one member has won, in whole percent. */
export function pointsPercent(own = 0, all = 0): number {
  return all > 0 ? Math.floor((own * 100) / all) : 0
}
