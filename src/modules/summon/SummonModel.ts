import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'

export class SummonModel {
  static readonly instance = new SummonModel()

  /** The heroes of a pool, in the table's order. */
  getHeroCallPool(dropId: Num): number[] {
    const cards = DBMgr.data.dropDB[dropId]?.itemid ?? []
    return cards.flatMap(([card = 0]) => DBMgr.data.itemsDB[card]?.param[0] ?? [])
  }
}
