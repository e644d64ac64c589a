/*
 * Offers the treasures of `activeGubaoMap` for a team. While it is in use, its affix card is
 * shared through `SceneModel.buffTip`, where the rows find it; disabling the window withdraws the
 * card again.
 */
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Picker } from './Picker.ts'
import type { OwnedTreasure } from './treasureRow.ts'

/** Picks the treasure that is a team's ultimate. */
export class EmbattleActiveGuBao extends Picker<OwnedTreasure> {
  protected readonly companion = 'gubaoId'
  private readonly affixCard = this.need('buffTip')

  override init(): void {
    super.init()
    SceneModel.buffTip = this.affixCard
    // Scrolling closes the affix card, since the row it was opened for moves away.
    this.list.node.on('scrolling', () => {
      this.affixCard.active = false
    })
  }

  override onDisable(): void {
    SceneModel.buffTip = undefined
  }

  protected entries(): OwnedTreasure[] {
    return Object.values(UserModel.instance.activeGubaoMap)
  }
}
