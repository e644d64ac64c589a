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
  },
] satisfies Sample[]
