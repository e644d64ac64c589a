/*
 * Opens the hero choice for one team, with few heroes and with all.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * A hero id of 0 leaves the third place empty, hence the count of 2.
 */
const team = { id: 1, heroId1: 1001, heroId2: 1002, heroId3: 0, dispatch: false, addition: 0 }

export default [
  { name: 'few', event: 'WORLDEXPLOREHERO', payload: team, reads: { 'scrollview/view/content/0/lb_2': '12%' } },
  {
    name: 'all',
    player: { grown: true },
    event: 'WORLDEXPLOREHERO',
    payload: team,
    reads: { lb_3: '2', lb_5: '42%', 'scrollview/view/content/0/lb_2': '21%' },
  },
] satisfies Sample[]
