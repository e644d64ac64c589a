import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'orange',
    event: 'HEROTIP',
    payload: { id: 1001, skillId: 41, isShowBottom: true },
    player: { items: { 31001: 30 } },
  },
  { name: 'blue', event: 'HEROTIP', payload: { id: 1009, isShowBottom: false } },
] satisfies Sample[]
