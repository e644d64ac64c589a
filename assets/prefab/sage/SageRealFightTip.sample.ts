/*
 * Shows the notice with a rank of 87 and with a rank of 0, which stands for a player who is not
 * ranked.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'ranked',
    event: 'SAGEREALFIGHTTIP',
    payload: { parameter: 10, rankNum: 87 },
    reads: { richtext: '斗法台排名达到10方可挑战，当前排名87' },
  },
  {
    name: 'unranked',
    event: 'SAGEREALFIGHTTIP',
    payload: { parameter: 120, rankNum: 0 },
    reads: { richtext: '斗法台排名达到120方可挑战，当前排名未上榜' },
  },
] satisfies Sample[]
