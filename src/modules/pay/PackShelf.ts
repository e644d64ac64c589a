import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { buyPack, type PackReceipt } from './buyPack.ts'
import { isSoldOut, type Pack, PackPrice, type PackPurchase } from './packRules.ts'

/** The purchase counts behind a window that sells gift packs. */
export class PackShelf {
  /** The server's last word; none until `load` is answered. */
  rqstd: { buyNumMap: ById<PackPurchase> } | undefined

  load(loaded: () => void): void {
    Http.send(13801, {}, reply => {
      this.rqstd = { buyNumMap: reply.buyNumMap ?? {} }
      loaded()
    })
  }

  buyNum(id: number): number {
    return this.rqstd?.buyNumMap[id]?.buyNum ?? 0
  }

  isSoldOut(pack: Pack): boolean {
    return isSoldOut(pack, this.buyNum(pack.id))
  }

  /** The order on a shelf: by `sort`, with what is sold out at the end. */
  readonly compare = (a: Pack, b: Pack): number =>
    Number(this.isSoldOut(a)) - Number(this.isSoldOut(b)) || a.sort - b.sort

  /** Takes in the count of a purchase; false where the receipt has none. */
  record({ packageBuyNum }: PackReceipt): boolean {
    if (!packageBuyNum || !this.rqstd) return false
    this.rqstd.buyNumMap[packageBuyNum.id] = packageBuyNum
    return true
  }

  /**
   * A tap on a pack. A free one is taken at once and reported to `claimed`; any other goes through the confirmation
   * popup, which raises "PAYGIFTPACKREFRESH".
   */
  buy(pack: Pack, claimed: (receipt: PackReceipt) => void): void {
    if (!this.rqstd || this.isSoldOut(pack)) return
    const [item = 0, count = 0] = pack.nonPay[0] ?? []
    if (pack.priceType === PackPrice.ITEMS && !TipMgr.checkItem(item, count)) return
    const purchase = { id: pack.id, buyNum: this.buyNum(pack.id) }
    if (pack.priceType === PackPrice.FREE) buyPack(pack, claimed)
    else UIMgr.dispatch(UIEnums.PAYGIFTPACKCOMFIRMTIP, 'PAYGIFTPACKCOMFIRMTIP', purchase)
  }
}
