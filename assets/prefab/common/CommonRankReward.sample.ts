/*
 * Opens the ranking rewards without a rank, with first place, and with no bands at all. The reads
 * check how amounts are shortened and how a band's range is written.
 */
import type { RankBand } from '#managers/tip/events.ts'
import { CommonRankReward } from '#modules/tips/CommonRankReward.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * A ranking is an inclusive range and a reward is an item id with its amount. The bands follow one
 * another without gaps, and their order is the order of the rows. The last one reads as 101+
 * rather than showing its upper end, and 5,000,000 reads as 500万.
 */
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
  {
    name: 'unranked',
    event: 'COMMONRANKREWARD',
    payload,
    reads: {
      'scrollView/view/content/0/content/0/num': '2000',
      'scrollView/view/content/0/content/5/num': '500万',
      'scrollView/view/content/3/lab_rank': '4-10',
      'scrollView/view/content/4/lab_rank': '11-100',
      'scrollView/view/content/5/lab_rank': '101+',
    },
  },
  {
    name: 'first',
    event: 'COMMONRANKREWARD',
    payload: { ...payload, endTime: 1 },
    // Hands the rank over directly, after which the player's own row shows the first band,
    // starting with its 2000.
    after: root => root.need('', CommonRankReward).rank(1),
    reads: { 'my/rank/lab_rank': '1', 'my/rank/content/0/num': '2000' },
  },
  { name: 'empty', event: 'COMMONRANKREWARD', payload: { ...payload, rewardTb: [] } },
] satisfies Sample[]
