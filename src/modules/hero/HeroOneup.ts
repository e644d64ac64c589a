import { showCosts } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ownedHero } from '#managers/red/heroes.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { requestOneKey } from './growth.ts'
import { levelText } from './heroLooks.ts'
import type { GrowthReply } from './messages.ts'

interface OneKeyOffer {
  id: number
  /** The whole cost, by item. */
  oneconsume: ById<number>
  onelv: number
}

declare module '#types' {
  interface Events {
    HEROONEUP: [offer: OneKeyOffer]
    HEROONEUPFINISH: [reply: GrowthReply]
  }
}

const CARD_PLACE = { x: 7, y: 20 }

/** Asks before one key spends the items for many levels. */
export class HeroOneup extends UIBase {
  protected override layer: string = Layer.TOP
  #offer: OneKeyOffer | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROONEUP', this.showHandler)
    this.tap('bg', this.hide)
    this.tap('btncan', this.hide)
  }

  /** What it asks about may be done by now. */
  override flushData(): void {
    const { id, onelv } = this.#offer ?? { id: 0, onelv: 0 }
    if ((ownedHero(id)?.lv ?? 1) >= onelv) this.hide()
  }

  private showHandler(offer: OneKeyOffer): void {
    const { id, oneconsume, onelv } = offer
    this.#offer = offer
    const card = ItemView.in(this.node)
    card.place(CARD_PLACE.x, CARD_PLACE.y)
    // a hero's card is the item with a 9 before his id
    card.id = `9${id}`
    this.need('name', Label).text = DBMgr.row('RoleDB', id)?.name ?? ''
    this.need('lv1', Label).text = levelText(ownedHero(id)?.lv ?? 1)
    this.need('lv2', Label).text = levelText(onelv)
    showCosts(this.need('layoutNd'), Object.entries(oneconsume))
    this.tapRequest('btnup', () => this.upHandler(offer))
  }

  private upHandler({ id, onelv }: OneKeyOffer): void {
    requestOneKey(id, onelv, reply => {
      // the level window has to hear of it even if this one was closed meanwhile
      MsgMgr.emit('HEROONEUPFINISH', reply)
      if (this.valid) this.hide()
    })
  }
}
