import type { Sample } from '#src/dev/sample.ts'

const board = { layerId: 4, circleId: 1, openIdList: [], totalRunNum: 40 }

export default [
  { name: 'fourth layer', event: 'ACTICITYTREASUREHUNTINGLAYERREWARD', payload: board, player: { grown: true } },
] satisfies Sample[]
