import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { Grade } from '../treasures/list.ts'
import { STARS } from '../treasures/rows.ts'

/** A star of the treasures of one quality: row = 100 × quality + star. */
export interface GubaoStarUpRow {
  id: number
  quality: number
  star: number
  /** Own fragments for the next star. */
  debrisQuantity: number
  consumeItemsID: Pair[]
  /** Fragments of other treasures: their quality and count. */
  subordinateDebrisQuantity: Pair[]
}

export const links: Links<GubaoStarUpRow> = { consumeItemsID: 'pairs' }

/** From the first star on. From the sixth on, a treasure needs no fragments of its own, and may give them to others. */
const OWN_FRAGMENTS = [10, 15, 20, 25, 30]
const OTHER_FRAGMENTS = [0, 0, 0, 5, 10, 30, 40]
/** The last two steps take skyfire in place of jade essence, by quality. */
const SKYFIRE: Readonly<Record<number, readonly Pair[]>> = {
  2: [[16, 10], [17, 6]], 3: [[17, 6], [17, 10]], 4: [[17, 10], [18, 6]], 5: [[18, 6], [19, 4]], 6: [[19, 4], [19, 8]],
}

function starRow(quality: number, star: number): GubaoStarUpRow {
  const own = OWN_FRAGMENTS[star - 1] ?? 0
  const others = OTHER_FRAGMENTS[star - 1]
  const price: Pair | undefined = own ? [ItemEnums.YUJING, 10 * star * (quality - 1)] : SKYFIRE[quality]?.[star - 1 - OWN_FRAGMENTS.length]
  return {
    id: 100 * quality + star, quality, star, debrisQuantity: own, consumeItemsID: price ? [price] : [],
    subordinateDebrisQuantity: others ? [[quality, others]] : [],
  }
}

export const rows: Rows<GubaoStarUpRow> = byId(Object.values(Grade).flatMap(quality => STARS.map(star => starRow(quality, star))))
