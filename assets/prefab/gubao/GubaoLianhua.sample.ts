/*
 * Opens the refining window for a treasure that can still rise and for one at full stars.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * The space after '0/5 ' belongs to the expected text.
 */
export default [
  {
    name: 'extra',
    player: { grown: true },
    event: 'GUBAOLIANHUA',
    payload: { id: 105, lv: 0, starLv: 4 },
    reads: {
      'attContent/att1/next': '272',
      'price/item1/pro': '160',
      'price/item2/pro': '25',
      'price/item3/pro': '0/5 ',
    },
  },
  {
    name: 'full',
    player: { grown: true },
    event: 'GUBAOLIANHUA',
    payload: { id: 109, lv: 0, starLv: 8 },
    reads: { 'attContent/att1/now': '275' },
  },
] satisfies Sample[]
