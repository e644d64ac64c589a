import type { Rows } from '#model/db.ts'
import type { Num } from '#types'
import { releaseDrops } from '../creatures.ts'
import type { Hero } from '../heroes/hero.ts'
import { heroes } from '../heroes/index.ts'
import { cardItem, weaponItem } from '../heroes/rows.ts'
import { anySoul } from '../souls.ts'
import { type RowList, table } from '../table.ts'
import { rows as trends } from './CallTrendsRoleDB.ts'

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

const trendCards = Object.values(trends).flatMap(({ newRole }) => newRole.map(([card]) => card))
/** The same without the heroes who join the summon later. */
const summonTier = (quality: Hero['quality']) => anyHero(quality).filter(([card]) => !trendCards.includes(card))

const own: Rows<DropRow> = {
  701: { id: 701, droptype: 5, itemid: [[3, 5000]] },
  702: { id: 702, droptype: 5, itemid: [[3, 20000], [40001, 5000], [5, 2], [20500, 20]] },
  703: { id: 703, droptype: 0, itemid: anyHero('orange') },
  704: { id: 704, droptype: 0, itemid: anyHero('purple') },
  705: { id: 705, droptype: 0, itemid: anyHero('blue') },
  2601: { id: 2601, droptype: 2, itemid: anySoul({ 1: 15, 2: 35, 3: 40, 4: 10 }) },
  2602: { id: 2602, droptype: 0, itemid: anySoul({ 4: 85, 5: 15 }) },
  2603: { id: 2603, droptype: 0, itemid: anySoul({ 5: 85, 6: 15 }) },
  // The tiers of the hero summon and of the artifact summon
  5201: { id: 5201, droptype: 0, itemid: summonTier('blue') },
  5202: { id: 5202, droptype: 0, itemid: summonTier('purple') },
  5203: { id: 5203, droptype: 0, itemid: summonTier('orange') },
  5301: { id: 5301, droptype: 0, itemid: heroes.filter(({ weapon }) => weapon).map(hero => [weaponItem(hero), 1, 100]) },
  5302: { id: 5302, droptype: 0, itemid: [[78, 20, 100], [20500, 15, 100], [7015, 1, 100], [7023, 1, 100]] },
  5303: { id: 5303, droptype: 0, itemid: [[20, 20, 100], [20, 40, 100], [39, 10, 100], [40001, 2000, 100], [3, 8000, 100]] },
  // The heavenly gate: the great prize with its own chance behind it, seven fine prizes, and the plain ones
  5401: {
    id: 5401, droptype: 0,
    itemid: [
      [4, 1888, 0, 100],
      [5, 2, 40], [223, 2, 40], [78, 40, 40], [79, 40, 40], [20500, 30, 40], [7015, 1, 40], [7023, 1, 40],
      [20, 50, 140], [39, 20, 140], [40001, 5000, 140], [3, 20000, 140],
    ],
  },
  901: { id: 901, droptype: 1, itemid: [[11102, 1, 40], [11202, 1, 40], [11302, 1, 40], [11402, 1, 40], [11103, 1, 10], [11203, 1, 10]] },
}

const ofFeatures = import.meta.glob<RowList<DropRow>>('../features/*/dropDB.ts', { eager: true, import: 'rows' })

export const rows = table<DropRow>('dropDB', releaseDrops, own, ...Object.values(ofFeatures))
