import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'limited', event: 'BUYITEM', payload: { itemid: 0, shopid: 101, max: 10 } },
  { name: 'too dear', event: 'BUYITEM', payload: { itemid: 0, shopid: 199, max: 1 } },
] satisfies Sample[]
