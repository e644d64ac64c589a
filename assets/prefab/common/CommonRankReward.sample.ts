import type { RankBand } from '#managers/tip/events.ts'
import { CommonRankReward } from '#modules/tips/CommonRankReward.ts'
import type { Sample } from '#src/dev/sample.ts'

const bands: RankBand[] = [
  {
    ranking: [1, 1],
    Reward: [
      [4, 2000],
      [5, 30],
      [91001, 1],
      [11105, 1],
      [20, 500],
      [3, 5_000_000],
      [78, 300],
      [79, 20],
      [163, 900],
      [10, 5],
    ],
  },
  {
    ranking: [2, 2],
    Reward: [
      [4, 1500],
      [5, 20],
      [11104, 1],
      [3, 3_000_000],
    ],
  },
  {
    ranking: [3, 3],
    Reward: [
      [4, 1000],
      [5, 15],
      [3, 2_000_000],
    ],
  },
  {
    ranking: [4, 10],
    Reward: [
      [4, 800],
      [5, 10],
      [3, 1_000_000],
    ],
  },
  {
    ranking: [11, 100],
    Reward: [
      [4, 500],
      [3, 500_000],
    ],
  },
  { ranking: [101, 99_999], Reward: [[3, 100_000]] },
]

const payload = { protocolId: 13712, sendParam: {}, rewardTb: bands } as const

export default [
  { name: 'unranked', event: 'COMMONRANKREWARD', payload },
  {
    name: 'first',
    event: 'COMMONRANKREWARD',
    payload: { ...payload, endTime: 1 },
    after: root => root.need('', CommonRankReward).rank(1),
  },
  { name: 'empty', event: 'COMMONRANKREWARD', payload: { ...payload, rewardTb: [] } },
] satisfies Sample[]
