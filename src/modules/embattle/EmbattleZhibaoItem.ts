/*
 * Draws a supreme treasure from its id alone; without an entry in `gubaoMap` it gets one star.
 */
import type { ListCell } from '#koru/ui/cells.ts'
import { UserModel } from '#model/UserModel.ts'
import { TreasureCell } from './TreasureCell.ts'

export class EmbattleZhibaoItem extends TreasureCell implements ListCell<number> {
  showItem(id: number): void {
    this.draw({ id, star: UserModel.instance.gubaoMap[id]?.starLv ?? 1 })
  }
}
