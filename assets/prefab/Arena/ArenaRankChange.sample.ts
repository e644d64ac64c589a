/*
 * Fires the rank change event with made-up payloads; the difference is old minus new, so 122 to 97
 * gives 25 and 122 to 125 gives -3.
 */
import type { Sample } from '#src/dev/sample.ts'

const ranks = { oldCurrRank: 122, currRank: 97, oldMaxHighRank: 122, maxHighRank: 97 }

export default [
  {
    name: 'risen',
    event: 'ARENARANKCHANGE',
    payload: { ...ranks, reward: { 4: 25 } },
    reads: { 'rank2/tiao1': '122 97（ 25）', 'rank2/rewards': '25' },
  },
  {
    name: 'fallen',
    event: 'ARENARANKCHANGE',
    payload: { ...ranks, currRank: 125 },
    reads: { 'rank1/tiao1': '122 125（ -3）' },
  },
] satisfies Sample[]
