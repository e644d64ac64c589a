/*
 * Shows a chest with three rewards as pairs of id and count; a count of 1 adds no figure, hence
 * '100 2'.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'box',
    event: 'WORLDSTRONGHOLDBOX',
    payload: [
      [4, 100],
      [5, 2],
      [7030, 1],
    ],
    reads: { items: '100 2' },
  },
] satisfies Sample[]
