/*
 * Opens the draw result with ten rewards and with one, waiting longer for ten.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'ten',
    event: 'GUBAOCALLTIP',
    payload: [
      [1000103, 1],
      [1000101, 1, 20],
      [32104, 5],
      [20, 120],
      [1000201, 1],
      [1000301, 1],
      [32904, 5],
      [16, 6],
      [32110, 5],
      [1000117, 1],
    ],
    // Paths count from zero: content/1 is the entry [1000101, 1, 20], which should show its third
    // number.
    after: (_root, wait) => wait(2),
    reads: { 'content/1/num': '20', 'content/3/num': '120' },
  },
  { name: 'one', event: 'GUBAOCALLTIP', payload: [[1000105, 1]], after: (_root, wait) => wait(1) },
] satisfies Sample[]
