/*
 * Shows the reveal of a newly won artifact and waits 1.5 seconds before it is read.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'plain',
    event: 'ACTIVEGUBAOGETIP',
    payload: { id: 6, isShowFight: true },
    player: { items: { 23006: 1 } },
    after: (_root, wait) => wait(1.5),
    reads: { 'atts/att1': '5%' },
  },
] satisfies Sample[]
