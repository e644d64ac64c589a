import type { Sample } from '#src/dev/sample.ts'

const NEWCOMER = { checkpoint: 507, level: 32, heroLevel: 40 }

export default [
  { name: 'grown', player: { grown: true } },
  { name: 'new', player: NEWCOMER },
  // the second term, in which the players stand around the beast
  { name: 'shared', player: { grown: true, day: 8 } },
] satisfies Sample[]
