import type { Sample } from '#src/dev/sample.ts'

const none = { recordFightValueList: null }
const day = { player: { grown: true, day: 2 } } as const

export default [
  {
    name: 'ranked',
    event: 'ACTIVITYWORLDBOSSREWARD',
    payload: { subRank: { ...none, sortNum: 2 }, severRank: { ...none, sortNum: 24 } },
    ...day,
    reads: {
      'scrollView/view/content/0/rewards': '400 20 3',
      'scrollView/view/content/3/rankLbl': '4-10',
      'scrollView/view/content/4/rankLbl': '11-30',
      'scrollView/view/content/4/rewards': '130 6',
      'own/ranked/rank': '24',
      'own/ranked/rewards': '130 6',
    },
  },
  { name: 'unranked', event: 'ACTIVITYWORLDBOSSREWARD', payload: { subRank: none, severRank: none }, ...day },
] satisfies Sample[]
