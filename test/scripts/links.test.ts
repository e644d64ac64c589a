/*
 * Gives `brokenLinks` a few invented tables and expects one message per dead link.
 */
import { expect, it } from 'vitest'
import { brokenLinks } from '../../scripts/tableLinks.ts'

it('names the ids and counts of a table that lead nowhere', () => {
  // Row 2 holds the three faults. Rows 1 and 3 show what passes: a count written as text, an empty
  // price, a lone '0'.
  const faults = brokenLinks({
    itemsDB: { rows: { 3: {} } },
    langDB: { rows: { 1000: {} } },
    GiftDB: {
      rows: {
        1: { title: 1000, price: [3, '5'], reward: [[3, 1]] },
        2: { title: [0, 1001], price: [3], reward: [[4, 1]] },
        3: { title: '', price: [], reward: [['0']] },
      },
      links: { title: 'langDB', price: 'pairs', reward: 'pairs' },
    },
  })
  expect(faults).toEqual([
    'GiftDB 2, title: langDB has no 1001',
    'GiftDB 2, price: undefined is no count',
    'GiftDB 2, reward: itemsDB has no 4',
  ])
})
