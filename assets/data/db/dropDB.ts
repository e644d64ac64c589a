import type { Rows } from '#model/db.ts'
import type { Num } from '#types'
import type { Hero } from '../heroes/hero.ts'
import { heroes } from '../heroes/index.ts'
import { cardItem } from '../heroes/rows.ts'
import { anySoul } from '../souls.ts'

/** What a draw can give. */
export interface DropRow {
  id: number
  /** 6: each entry by its own chance; 5: all of them; any other d: d + 1 entries by weight. */
  droptype: number
  /** Item, count, and a weight or a chance in ten-thousandths. */
  itemid: Num[][]
}

/** The card of one hero of a quality, each with the same weight. */
const anyHero = (quality: Hero['quality']) => heroes.filter(hero => hero.quality === quality).map(hero => [cardItem(hero), 1, 100])

export const rows: Rows<DropRow> = {
  701: { id: 701, droptype: 5, itemid: [[3, 5000]] },
  702: { id: 702, droptype: 5, itemid: [[3, 20000], [40001, 5000], [5, 2], [20500, 20]] },
  703: { id: 703, droptype: 0, itemid: anyHero('orange') },
  704: { id: 704, droptype: 0, itemid: anyHero('purple') },
  705: { id: 705, droptype: 0, itemid: anyHero('blue') },
  2601: { id: 2601, droptype: 2, itemid: anySoul({ 1: 15, 2: 35, 3: 40, 4: 10 }) },
  2602: { id: 2602, droptype: 0, itemid: anySoul({ 4: 85, 5: 15 }) },
  2603: { id: 2603, droptype: 0, itemid: anySoul({ 5: 85, 6: 15 }) },
  801: { id: 801, droptype: 6, itemid: [[5001, 5, 10000], [5003, 1, 2000]] },
  802: { id: 802, droptype: 6, itemid: [[5001, 10, 10000], [5003, 2, 4000]] },
  803: { id: 803, droptype: 6, itemid: [[5001, 20, 10000], [5003, 5, 10000]] },
  901: { id: 901, droptype: 1, itemid: [[11102, 1, 40], [11202, 1, 40], [11302, 1, 40], [11402, 1, 40], [11103, 1, 10], [11203, 1, 10]] },
}
