/*
 * Holds the equipment table: six slots with one piece for each quality from 2 to 5. The pieces of
 * a slot form a forging chain, in which `nextEquipId` points up to the next quality and
 * `composeItemsID` names the piece below as material. Both refer to items, not to rows of this
 * table; an item's id is 11000 plus that of its row. A change to one piece's id therefore touches
 * its neighbours in the chain too.
 */
import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A piece of equipment. */
export interface EquipRow {
  /**
   * 100 times the slot plus the quality, so slot 7 at quality 3 is row 703. It has to match the
   * key that the row stands under.
   */
  id: number
  /**
   * Equal to `id` in each row, without the 11000 that the item ids add.
   */
  equipId: number
  name: string
  /** Slot: 1 to 4, 7, 8. */
  type: number
  /**
   * 2 to 5. It also decides the suit: 2 and 3 have none, 4 belongs to suit 1 and 5 to suit 2.
   */
  quality: number
  star: number
  /**
   * 100 times the quality plus the slot: quality 5 in slot 8 gives 508. A better quality thus
   * scores higher whatever the slot.
   */
  score: number
  /**
   * One attribute for each piece, with its amount as a string. Qualities 3, 4 and 5 have 2, 3.5
   * and 5.5 times the amount of quality 2, with halves rounded up: slot 7 starts at 9 and goes on
   * to 18, 32 (from 31.5) and 50 (from 49.5).
   */
  baseAttribute: Attr[]
  /** 0: belongs to no suit. */
  SuitId: number
  /** The item of the next better piece; 0 for none. */
  nextEquipId: number
  /** Money first, then materials; a single entry can't be forged. */
  composeItemsID: Pair[]
}

/**
 * `nextEquipId` leads to an item, so it can't be looked up in `rows` directly. It and `SuitId` may
 * be 0, which stands for no target.
 */
export const links: Links<EquipRow> = { composeItemsID: 'pairs', nextEquipId: 'itemsDB', SuitId: 'EquipSuitDB' }

/**
 * Above quality 2, each piece takes three of the one below, and the money rises from 1000 to 4000
 * to 16000. Forging 105 from the bottom thus uses 27 of 102 and 16000 + 3 × 4000 + 9 × 1000 =
 * 37000 of money.
 */
export const rows: Rows<EquipRow> = {
  102: {
    id: 102, equipId: 102, name: '青铜剑', type: 1, quality: 2, star: 1, score: 201, baseAttribute: [['atk', '14']], SuitId: 0, nextEquipId: 11103,
    composeItemsID: [[3, '500']],
  },
  103: {
    id: 103, equipId: 103, name: '玄铁剑', type: 1, quality: 3, star: 1, score: 301, baseAttribute: [['atk', '28']], SuitId: 0, nextEquipId: 11104,
    composeItemsID: [[3, '1000'], [11102, '3']],
  },
  104: {
    id: 104, equipId: 104, name: '昆吾剑', type: 1, quality: 4, star: 1, score: 401, baseAttribute: [['atk', '49']], SuitId: 1, nextEquipId: 11105,
    composeItemsID: [[3, '4000'], [11103, '3']],
  },
  105: {
    id: 105, equipId: 105, name: '玄天剑', type: 1, quality: 5, star: 1, score: 501, baseAttribute: [['atk', '77']], SuitId: 2, nextEquipId: 0,
    composeItemsID: [[3, '16000'], [11104, '3']],
  },
  202: {
    id: 202, equipId: 202, name: '青铜冠', type: 2, quality: 2, star: 1, score: 202, baseAttribute: [['physicsDef', '6']], SuitId: 0, nextEquipId: 11203,
    composeItemsID: [[3, '500']],
  },
  203: {
    id: 203, equipId: 203, name: '玄铁冠', type: 2, quality: 3, star: 1, score: 302, baseAttribute: [['physicsDef', '12']], SuitId: 0, nextEquipId: 11204,
    composeItemsID: [[3, '1000'], [11202, '3']],
  },
  204: {
    id: 204, equipId: 204, name: '昆吾冠', type: 2, quality: 4, star: 1, score: 402, baseAttribute: [['physicsDef', '21']], SuitId: 1, nextEquipId: 11205,
    composeItemsID: [[3, '4000'], [11203, '3']],
  },
  205: {
    id: 205, equipId: 205, name: '玄天冠', type: 2, quality: 5, star: 1, score: 502, baseAttribute: [['physicsDef', '33']], SuitId: 2, nextEquipId: 0,
    composeItemsID: [[3, '16000'], [11204, '3']],
  },
  302: {
    id: 302, equipId: 302, name: '粗麻袍', type: 3, quality: 2, star: 1, score: 203, baseAttribute: [['hp', '150']], SuitId: 0, nextEquipId: 11303,
    composeItemsID: [[3, '500']],
  },
  303: {
    id: 303, equipId: 303, name: '织锦袍', type: 3, quality: 3, star: 1, score: 303, baseAttribute: [['hp', '300']], SuitId: 0, nextEquipId: 11304,
    composeItemsID: [[3, '1000'], [11302, '3']],
  },
  304: {
    id: 304, equipId: 304, name: '昆吾袍', type: 3, quality: 4, star: 1, score: 403, baseAttribute: [['hp', '525']], SuitId: 1, nextEquipId: 11305,
    composeItemsID: [[3, '4000'], [11303, '3']],
  },
  305: {
    id: 305, equipId: 305, name: '玄天袍', type: 3, quality: 5, star: 1, score: 503, baseAttribute: [['hp', '825']], SuitId: 2, nextEquipId: 0,
    composeItemsID: [[3, '16000'], [11304, '3']],
  },
  402: {
    id: 402, equipId: 402, name: '草编履', type: 4, quality: 2, star: 1, score: 204, baseAttribute: [['magicDef', '6']], SuitId: 0, nextEquipId: 11403,
    composeItemsID: [[3, '500']],
  },
  403: {
    id: 403, equipId: 403, name: '牛皮履', type: 4, quality: 3, star: 1, score: 304, baseAttribute: [['magicDef', '12']], SuitId: 0, nextEquipId: 11404,
    composeItemsID: [[3, '1000'], [11402, '3']],
  },
  404: {
    id: 404, equipId: 404, name: '昆吾履', type: 4, quality: 4, star: 1, score: 404, baseAttribute: [['magicDef', '21']], SuitId: 1, nextEquipId: 11405,
    composeItemsID: [[3, '4000'], [11403, '3']],
  },
  405: {
    id: 405, equipId: 405, name: '玄天履', type: 4, quality: 5, star: 1, score: 504, baseAttribute: [['magicDef', '33']], SuitId: 2, nextEquipId: 0,
    composeItemsID: [[3, '16000'], [11404, '3']],
  },
  702: {
    id: 702, equipId: 702, name: '桃木符', type: 7, quality: 2, star: 1, score: 207, baseAttribute: [['atk', '9']], SuitId: 0, nextEquipId: 11703,
    composeItemsID: [[3, '500']],
  },
  703: {
    id: 703, equipId: 703, name: '朱砂符', type: 7, quality: 3, star: 1, score: 307, baseAttribute: [['atk', '18']], SuitId: 0, nextEquipId: 11704,
    composeItemsID: [[3, '1000'], [11702, '3']],
  },
  704: {
    id: 704, equipId: 704, name: '昆吾符', type: 7, quality: 4, star: 1, score: 407, baseAttribute: [['atk', '32']], SuitId: 1, nextEquipId: 11705,
    composeItemsID: [[3, '4000'], [11703, '3']],
  },
  705: {
    id: 705, equipId: 705, name: '玄天符', type: 7, quality: 5, star: 1, score: 507, baseAttribute: [['atk', '50']], SuitId: 2, nextEquipId: 0,
    composeItemsID: [[3, '16000'], [11704, '3']],
  },
  802: {
    id: 802, equipId: 802, name: '白玉佩', type: 8, quality: 2, star: 1, score: 208, baseAttribute: [['hp', '100']], SuitId: 0, nextEquipId: 11803,
    composeItemsID: [[3, '500']],
  },
  803: {
    id: 803, equipId: 803, name: '青玉佩', type: 8, quality: 3, star: 1, score: 308, baseAttribute: [['hp', '200']], SuitId: 0, nextEquipId: 11804,
    composeItemsID: [[3, '1000'], [11802, '3']],
  },
  804: {
    id: 804, equipId: 804, name: '昆吾佩', type: 8, quality: 4, star: 1, score: 408, baseAttribute: [['hp', '350']], SuitId: 1, nextEquipId: 11805,
    composeItemsID: [[3, '4000'], [11803, '3']],
  },
  805: {
    id: 805, equipId: 805, name: '玄天佩', type: 8, quality: 5, star: 1, score: 508, baseAttribute: [['hp', '550']], SuitId: 2, nextEquipId: 0,
    composeItemsID: [[3, '16000'], [11804, '3']],
  },
}
