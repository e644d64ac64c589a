/*
 * Asks the server for the purchase record of the event's packs, stores it on the shared model and
 * fills the list with the packs of type NEW_HERO. A purchase starts as an event and hands load to
 * buyPack as its callback.
 */
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { buyPack } from '#modules/pay/buyPack.ts'
import { type Pack, PackType } from '#modules/pay/packRules.ts'
import { EventPage } from './EventPage.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

declare module '#types' {
  interface Events {
    /** Buys a pack of the event's page. */
    NEWHEROACTYPACKAGEBUY: [pack: Pack]
  }
}

/** The event's gift packs. */
export class NewHeroActyPackage extends EventPage {
  protected readonly activityId = NewHeroActyModel.getPackageActyId()
  private readonly list = this.need('scrollView', UIScrollView)

  override init(): void {
    super.init()
    this.hear('NEWHEROACTYPACKAGEBUY', pack => buyPack(pack, this.whileOpen(this.load), { window: this }))
  }

  protected load(): void {
    this.request(13801, {}, reply => {
      // Stored before the list is filled, because the cells read their bought counts from the
      // model.
      NewHeroActyModel.packageRspdData = reply
      this.list.setDataList(DBMgr.payGiftPackTypeMap[PackType.NEW_HERO] ?? [])
    })
  }
}
