import type { Sample } from '#src/dev/sample.ts'

const board = { layerId: 3, circleId: 1, openIdList: [], totalRunNum: 30 }

export default [
  { name: 'third layer', event: 'ACTICITYTREASUREHUNTINGSHOP', payload: board, player: { grown: true } },
] satisfies Sample[]
