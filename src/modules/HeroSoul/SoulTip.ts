import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { UserModel } from '#model/UserModel.ts'
import { showCardLock, showSoulCard } from './soulCard.ts'

/** Without its backdrop the card leaves the left half of the screen, with the list that opened it, free. */
const BESIDE_LIST = { x: 440, y: 300 }

/** Tells about one of the player's souls. */
export class SoulTip extends UIBase {
  protected override layer = Layer.MAIN
  #id = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.openOn('SOULTIP', ({ soul, bgEnable }) => {
      if (!soul) return false
      this.#id = soul.id
      const card = this.need('info')
      showSoulCard(card, soul)
      const { x, y } = bgEnable ? { x: 0, y: card.height / 2 } : BESIDE_LIST
      card.place(x, y)
      this.need('dk_common_menhei80').active = bgEnable
    })
  }

  override flushData(): void {
    const soul = UserModel.instance.soulMap[this.#id]
    if (soul) showCardLock(this.need('info'), soul)
    else this.hide()
  }
}
