/*
 * Two samples of the sign-in screen: day 1 checks item names and amounts in five slots, day 8 just
 * opens it.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'first',
    player: { checkpoint: 107, day: 1 },
    reads: {
      'slots/item1/lab_num': '求仙令x2',
      'slots/item2/lab_num': '铜钱x30000',
      'slots/item5/lab_num': '精魄x60',
      'slots/item6/lab_num': '仙玉x200',
      'slots/item7/lab_num': '英雄碎片匣x10',
    },
  },
  { name: 'eighth', player: { grown: true, day: 8 } },
] satisfies Sample[]
