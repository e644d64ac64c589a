/*
 * A small fixed table of affixes, each giving one attribute bonus.
 */
import type { Attr, Rows } from '#model/db.ts'

/** An affix of a piece for a soul vessel. */
export interface SoulAffixRow {
  /**
   * Tens digit `type`, units digit `quality`: 23 is type 2 at quality 3.
   */
  id: number
  /** 1 attack, 2 defence, 3 life. */
  type: number
  quality: number
  /**
   * Read the attribute here, not from `type`: type 2 covers both physicsDef and magicDef.
   */
  refitAttribute: Attr[]
}

export const rows: Rows<SoulAffixRow> = {
  11: { id: 11, type: 1, quality: 1, refitAttribute: [['atk', 10]] },
  13: { id: 13, type: 1, quality: 3, refitAttribute: [['atk', 30]] },
  22: { id: 22, type: 2, quality: 2, refitAttribute: [['physicsDef', 12]] },
  23: { id: 23, type: 2, quality: 3, refitAttribute: [['magicDef', 18]] },
  32: { id: 32, type: 3, quality: 2, refitAttribute: [['hp', 200]] },
  34: { id: 34, type: 3, quality: 4, refitAttribute: [['hp', 400]] },
}
