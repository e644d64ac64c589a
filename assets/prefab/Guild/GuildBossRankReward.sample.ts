import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'ranked', event: 'GUILDBOSSRANKREWARD', payload: { rankNum: 4 } },
  { name: 'unranked', event: 'GUILDBOSSRANKREWARD', payload: {} },
] satisfies Sample[]
