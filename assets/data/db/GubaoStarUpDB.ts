import type { Links, Pair, Rows } from '#model/db.ts'

/** A star of the treasures of one quality: row = 100 × quality + star. */
export interface GubaoStarUpRow {
  id: number
  quality: number
  star: number
  /** Own fragments for the next star. */
  debrisQuantity: number
  consumeItemsID: Pair[]
  /** Fragments of other treasures: lowest quality and count. */
  subordinateDebrisQuantity: Pair[]
}

export const links: Links<GubaoStarUpRow> = { consumeItemsID: 'pairs', subordinateDebrisQuantity: 'pairs' }

export const rows: Rows<GubaoStarUpRow> = {
  201: { id: 201, quality: 2, star: 1, debrisQuantity: 10, consumeItemsID: [[3, '3000']], subordinateDebrisQuantity: [] },
  202: { id: 202, quality: 2, star: 2, debrisQuantity: 20, consumeItemsID: [[3, '6000']], subordinateDebrisQuantity: [] },
  203: { id: 203, quality: 2, star: 3, debrisQuantity: 30, consumeItemsID: [[3, '9000']], subordinateDebrisQuantity: [[2, '15']] },
  204: { id: 204, quality: 2, star: 4, debrisQuantity: 40, consumeItemsID: [[3, '12000']], subordinateDebrisQuantity: [[2, '20']] },
  205: { id: 205, quality: 2, star: 5, debrisQuantity: 0, consumeItemsID: [], subordinateDebrisQuantity: [] },
  301: { id: 301, quality: 3, star: 1, debrisQuantity: 10, consumeItemsID: [[3, '6000']], subordinateDebrisQuantity: [] },
  302: { id: 302, quality: 3, star: 2, debrisQuantity: 20, consumeItemsID: [[3, '12000']], subordinateDebrisQuantity: [] },
  303: { id: 303, quality: 3, star: 3, debrisQuantity: 30, consumeItemsID: [[3, '18000']], subordinateDebrisQuantity: [[3, '15']] },
  304: { id: 304, quality: 3, star: 4, debrisQuantity: 40, consumeItemsID: [[3, '24000']], subordinateDebrisQuantity: [[3, '20']] },
  305: { id: 305, quality: 3, star: 5, debrisQuantity: 0, consumeItemsID: [], subordinateDebrisQuantity: [] },
  401: { id: 401, quality: 4, star: 1, debrisQuantity: 10, consumeItemsID: [[3, '9000']], subordinateDebrisQuantity: [] },
  402: { id: 402, quality: 4, star: 2, debrisQuantity: 20, consumeItemsID: [[3, '18000']], subordinateDebrisQuantity: [] },
  403: { id: 403, quality: 4, star: 3, debrisQuantity: 30, consumeItemsID: [[3, '27000']], subordinateDebrisQuantity: [[4, '15']] },
  404: { id: 404, quality: 4, star: 4, debrisQuantity: 40, consumeItemsID: [[3, '36000']], subordinateDebrisQuantity: [[4, '20']] },
  405: { id: 405, quality: 4, star: 5, debrisQuantity: 0, consumeItemsID: [], subordinateDebrisQuantity: [] },
  501: { id: 501, quality: 5, star: 1, debrisQuantity: 10, consumeItemsID: [[3, '12000']], subordinateDebrisQuantity: [] },
  502: { id: 502, quality: 5, star: 2, debrisQuantity: 20, consumeItemsID: [[3, '24000']], subordinateDebrisQuantity: [] },
  503: { id: 503, quality: 5, star: 3, debrisQuantity: 30, consumeItemsID: [[3, '36000']], subordinateDebrisQuantity: [[5, '15']] },
  504: { id: 504, quality: 5, star: 4, debrisQuantity: 40, consumeItemsID: [[3, '48000']], subordinateDebrisQuantity: [[5, '20']] },
  505: { id: 505, quality: 5, star: 5, debrisQuantity: 0, consumeItemsID: [], subordinateDebrisQuantity: [] },
}
