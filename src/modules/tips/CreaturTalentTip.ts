/*
 * Shows a talent's card next to the icon that was touched. The card is filled and laid out first,
 * because its place depends on its final height, then put beside the icon and kept on the screen.
 * An unknown talent shows nothing.
 */
import { Label, RichText, Sprite, stage } from '#engine'
import { Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { keepOnScreen } from './bubbles.ts'
import { layoutCard } from './cards.ts'
import { Dialog } from './Dialog.ts'

/** Way from the icon that was touched to the middle of the card. */
const CARD_OFFSET_X = -200
const ABOVE = 170

/** Tells about a talent of a creature, beside the talent's icon. */
export class CreaturTalentTip extends Dialog {
  protected override layer = Layer.POP
  private readonly card = this.need('info')

  override init(): void {
    this.hear('CREATURTALENTTIP', this.showTalent, true)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showTalent({ touchTarget, talentId }: Events['CREATURTALENTTIP'][0]): void {
    const talent = DBMgr.row('CreatursTalentDB', talentId)
    if (!talent) return
    const { card } = this
    card.need('head/img/icon', Sprite).src = `icon/${talent.talentIcon}`
    card.need('head/lv', Label).text = talent.quality
    card.need('head/name', Label).text = talent.talentName
    card.need('text', RichText).text = talent.talentDesc
    layoutCard(card, card.need('text'))
    const { x, y } = stage.canvas.toLocal(touchTarget.toWorld())
    // Half the height is added so that the gap below the card stays the same for long and short
    // texts: an icon at y 100 and a card 300 high give 100 + 170 + 150 = 420, with the lower edge
    // at 270.
    card.place(x + CARD_OFFSET_X, y + ABOVE + card.height / 2)
    keepOnScreen(card)
    this.show()
  }
}
