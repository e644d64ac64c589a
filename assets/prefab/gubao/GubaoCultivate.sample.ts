/*
 * Opens the cultivation window on its refining page for a treasure with a three-part price, for
 * one with two parts, and for one already at its top.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * The id goes without the item prefix: item 1000101 is treasure 101. At the top there is no next
 * step to pay for, so the price row is expected to read empty.
 */
export default [
  {
    name: 'extra',
    player: { grown: true },
    event: 'GUBAOCULTIVATE',
    payload: { id: 105, page: 2 },
    reads: {
      'attContent/att1/now': '230',
      'attContent/att1/next': '272',
      'attContent/att2/now': '16',
      'attContent/att2/next': '19',
      'upStar/price/item1/pro': '160',
      'upStar/price/item2/pro': '25',
      'upStar/price/item3/pro': '5',
    },
  },
  {
    name: 'short',
    player: { checkpoint: 305, items: { 1000101: 1 } },
    event: 'GUBAOCULTIVATE',
    payload: { id: 101, page: 1 },
    reads: {
      'attContent/att1/now': '72',
      'attContent/att1/next': '101',
      'upStar/price/item1/pro': '30',
      'upStar/price/item2/pro': '10',
    },
  },
  {
    name: 'full',
    player: { grown: true },
    event: 'GUBAOCULTIVATE',
    payload: { id: 109, page: 2 },
    reads: { 'attContent/att1/now': '275', 'upStar/price': '' },
  },
] satisfies Sample[]
