/*
 * Opens the easy victory view with three, seven and ten rewards.
 */
import type { RewardRow } from '#model/scene/rewards.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The exponent wraps after six, so amounts run 1, 10, 100 up to 100000 and then start again at 1
 * for the seventh item.
 */
const all: RewardRow[] = [3, 4, 5, 20, 78, 79, 163, 11105, 11104, 31003].map((id, i) => [id, 10 ** (i % 6)])
const first = (count: number) => ({ rewardList: all.slice(0, count) })

export default [
  { name: 'few', event: 'EASYCRUSHING', payload: first(3) },
  { name: 'a page', event: 'EASYCRUSHING', payload: first(7) },
  { name: 'many', event: 'EASYCRUSHING', payload: first(10) },
] satisfies Sample[]
