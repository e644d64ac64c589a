/*
 * Draws one entry of the wish list: the hero's face, a battle symbol and the player's stars of
 * him. The whole card serves as the button for the wish.
 */
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { showHeroFace } from './looks.ts'
import { heroOfItem } from './rules.ts'
import { bindWish, type WishEntry } from './wish/marks.ts'

/** A hero who can be wished for, as a card. */
export class SummonWishSettingItem extends Component implements ListCell<WishEntry> {
  showItem(entry: WishEntry): void {
    const role = heroOfItem(entry.itemId)
    // An item that leads to no hero ends the drawing here, before anything is bound.
    if (!role) return
    showHeroFace(this.need('face'), role)
    // Of several symbols the first is shown; a hero with none is looked up as 0, and a missing
    // word becomes empty text.
    this.need('symbol', Label).text = SceneModel.battleSymbol(role.battleSymbol[0] ?? 0) ?? ''
    // A hero whom the player does not own shows 0 stars.
    GameTool.heroStar(this.need('stars'), UserModel.instance.heroMap[role.id]?.starLv ?? 0)
    bindWish(this.node, this.node, entry, this)
  }
}
