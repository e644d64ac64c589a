/*
 * Fires the RANKTOPFIVE event with two achievers, one with a long name, and then with an empty
 * list.
 */
import type { Sample } from '#src/dev/sample.ts'

const achiever = (uId: number, name: string) => ({ id: uId, uId, name, pic: 1, lv: 30, updateTime: 1_700_000_000_000 })

export default [
  {
    name: 'two',
    event: 'RANKTOPFIVE',
    payload: [achiever(19_001, '慕容扶摇'), achiever(19_002, '名字很长很长很长的道友')],
    player: {},
  },
  { name: 'nobody', event: 'RANKTOPFIVE', payload: [], player: {} },
] satisfies Sample[]
