/*
 * Shows the record popup without set-up and for a grown player, whose later robbery comes first.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty' },
  {
    name: 'robberies',
    player: { grown: true },
    reads: {
      'scrollView/view/content/0/timeLbl': '2027-1-13 10:30:00',
      'scrollView/view/content/1/timeLbl': '2027-1-13 10:10:00',
    },
  },
] satisfies Sample[]
