import type { Sample } from '#src/dev/sample.ts'

const many = [1, 2, 3, 4, 5, 11104, 11204, 11304].map((item, k) => [item, 10 ** k] as const)

export default [
  { name: 'few', event: 'REWARDPREVIEW', payload: { reward: { 3: 2000, 4: 50 }, lb: '活跃度达到100可领取' } },
  { name: 'many', event: 'REWARDPREVIEW', payload: { reward: many, lb: '' } },
] satisfies Sample[]
