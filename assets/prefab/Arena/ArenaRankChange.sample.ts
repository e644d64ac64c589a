import type { Sample } from '#src/dev/sample.ts'

const ranks = { oldCurrRank: 122, currRank: 97, oldMaxHighRank: 122, maxHighRank: 97 }

export default [
  { name: 'risen', event: 'ARENARANKCHANGE', payload: { ...ranks, reward: { 4: 25 } } },
  { name: 'fallen', event: 'ARENARANKCHANGE', payload: { ...ranks, currRank: 125 } },
] satisfies Sample[]
