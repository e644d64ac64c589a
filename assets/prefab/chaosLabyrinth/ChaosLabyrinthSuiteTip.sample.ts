import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'edge', event: 'CHAOSLABYRINTHSUITETIP', payload: { targetPosX: -456, ids: [1, 2, 3, 4] } },
] satisfies Sample[]
