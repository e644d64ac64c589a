/*
 * Opens the infusion window at level 0 and at level 10, where the price should read empty.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * The space in '+1 ' is part of the expected text, and pro1 repeats the number of its slot.
 */
export default [
  {
    name: 'first',
    player: { grown: true },
    event: 'GUBAOZHULING',
    payload: { id: 105, lv: 0, starLv: 4 },
    reads: {
      lv2: '+1 ',
      'attContent/att1/now': '230',
      'attContent/att1/next': '246',
      'attContent/att2/next': '17',
      'price/itemq1/pro1': '4',
      'price/itemq2/pro2': '1000',
    },
  },
  {
    name: 'full',
    event: 'GUBAOZHULING',
    payload: { id: 112, lv: 10, starLv: 8 },
    reads: { 'attContent/att1/now': '268', 'attContent/att2/now': '27', price: '' },
  },
] satisfies Sample[]
