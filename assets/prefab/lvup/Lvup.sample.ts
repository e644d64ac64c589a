import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'several', event: 'LVUP', payload: { lv: 8, lv1: 11 }, after: (_, wait) => wait(0.6) },
] satisfies Sample[]
