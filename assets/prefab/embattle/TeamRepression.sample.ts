import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'earned', event: 'TEAMREPRESSION', payload: { teamheroList: [1005, 1004, 1001] } },
] satisfies Sample[]
