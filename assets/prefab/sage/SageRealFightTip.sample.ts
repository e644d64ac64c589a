import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'ranked', event: 'SAGEREALFIGHTTIP', payload: { parameter: 10, rankNum: 87 } },
  { name: 'unranked', event: 'SAGEREALFIGHTTIP', payload: { parameter: 120, rankNum: 0 } },
] satisfies Sample[]
