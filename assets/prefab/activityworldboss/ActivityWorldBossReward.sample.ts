import type { Sample } from '#src/dev/sample.ts'

const none = { recordFightValueList: null }
const day = { player: { grown: true, day: 2 } } as const

export default [
  {
    name: 'ranked',
    event: 'ACTIVITYWORLDBOSSREWARD',
    payload: { subRank: { ...none, sortNum: 2 }, severRank: { ...none, sortNum: 24 } },
    ...day,
  },
  { name: 'unranked', event: 'ACTIVITYWORLDBOSSREWARD', payload: { subRank: none, severRank: none }, ...day },
] satisfies Sample[]
