import type { Sample } from '#src/dev/sample.ts'

const ranking = (userRank: number) => ({ rankList: [], userRank, points: 0 })

export default [
  { name: 'ranked', event: 'STOREACTIVITYRANKREWARD', payload: ranking(7), player: { checkpoint: 305 } },
  { name: 'unranked', event: 'STOREACTIVITYRANKREWARD', payload: ranking(0), player: { checkpoint: 305 } },
] satisfies Sample[]
