/*
 * Opens the hero details once with the bottom part and once without it. Holding 30 of item 31001
 * gives the count 30/80, and the weapon skills name the stars that unlock them.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'orange',
    event: 'HEROTIP',
    payload: { id: 1001, skillId: 41, isShowBottom: true },
    player: { items: { 31001: 30 } },
    reads: {
      'suipian/lb_1': '30/80',
      'shenbin/skill1/lb': '1星解锁',
      'shenbin/skill2/lb': '3星解锁',
      'shenbin/skill3/lb': '5星解锁',
    },
  },
  { name: 'blue', event: 'HEROTIP', payload: { id: 1009, isShowBottom: false }, reads: { suipian: '' } },
] satisfies Sample[]
