/*
 * Two samples of the stage popup, both opened by CHECKPOINTINFO. A new player should get no text
 * from btn2; with payload true at checkpoint 204 it is btn that reads empty.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'first',
    event: 'CHECKPOINTINFO',
    reads: {
      'scrollview/view/content': '20 300 1000 80',
      'layout/add1': '+46/分钟',
      'layout/add2': '+12/分钟',
      'layout/add3': '+2/分钟',
      'layout/add4': '+26/天',
      btn2: '',
    },
  },
  {
    name: 'crush',
    event: 'CHECKPOINTINFO',
    payload: true,
    player: { grown: true, checkpoint: 204 },
    reads: {
      'alone/name': '青丘迷踪 2-5',
      'layout/add1': '+130/分钟',
      'layout/add2': '+40/分钟',
      'layout/add4': '+54/天',
      btn: '',
    },
  },
] satisfies Sample[]
