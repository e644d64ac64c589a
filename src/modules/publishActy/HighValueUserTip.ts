import { Layer } from '#koru/ui/window.ts'
import { Global } from '#src/Global.ts'
import { tellIfNoSdk } from '../myinfo/channelPages.ts'
import { Sheet } from '../myinfo/Sheet.ts'

declare module '#types' {
  interface Messages {
    /** The link to the customer service for players who have paid much. */
    12811: { ask: object; answer: { hightValueWX: string } }
  }
}

/** Invites the player to add a customer-service contact of his own. */
export class HighValueUserTip extends Sheet {
  protected override layer = Layer.POP
  private link = ''

  override init(): void {
    super.init()
    Global.platform?.event('vipadd_trigger')
    this.tap('btnAdd', this.addContact)
  }

  override start(): void {
    this.request(12811, {}, ({ hightValueWX }) => {
      this.link = hightValueWX
    })
  }

  private addContact(): void {
    Global.platform?.event('vipadd_click')
    if (this.link) Global.platform?.callSDK('openUrl', this.link)
    tellIfNoSdk()
  }
}
