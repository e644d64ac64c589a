import type { Pair } from '#model/db.ts'

const NO_LAST_RANK = 99_999

/** Rows of rank rewards from the last rank of each band but the open one; `step` counts up from 1 for that one. */
export function rankBands(lastRanks: readonly number[], rewardOf: (step: number) => Pair[]) {
  return [...lastRanks, NO_LAST_RANK].map((last, index) => ({
    id: index + 1,
    ranking: [(lastRanks[index - 1] ?? 0) + 1, last],
    reward: rewardOf(lastRanks.length + 1 - index),
  }))
}
