import { smallIconOf } from '#common/costs.ts'
import { Component, Label, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { lockDuringRequest, onRequestTap } from '#koru/ui/locks.ts'
import { MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { int } from '#utils/num.ts'
import { edgeShift } from '#utils/screenEdges.ts'

const { GUIXUQUAN: TICKET, GUIXUBI: TOWER_COIN, GOLD } = ItemEnums
const TICKET_GOODS = 5
/** Goods that are sold without a limit are bought in such lots. */
const MAX_UNLIMITED_PURCHASE = 99

/** Tickets, tower coins and gold. It asks for the next ticket when that is due. */
export class TowerPurse extends Component {
  /** When the next ticket is due, in milliseconds. */
  private nextTicket = 0

  override onLoad(): void {
    this.node.x += edgeShift()
    for (const [place, item] of [TICKET, TOWER_COIN, GOLD].entries()) {
      this.need(`icon${place}`, Sprite).src = smallIconOf(item)
    }
    onRequestTap(this.need('add0'), () => this.add0Handler())
    this.need('add1').on('touchend', () => TipMgr.getItem(TOWER_COIN))
    this.need('add2').on('touchend', () => TipMgr.itemWay(GOLD))
    for (const event of ['UPDATEGOLD', 'UPDATEMINGSHI', 'UPDATEGUIXUQUAN'] as const) {
      MsgMgr.on(event, this.updateHuobi, this)
      this.atEnd(() => MsgMgr.off(event, this.updateHuobi, this))
    }
    this.updateHuobi()
    this.guixuquanSqts()
    this.schedule(() => this.restoreDueTickets(), 1)
  }

  updateHuobi(): void {
    const user = UserModel.instance
    this.need('lb_0', Label).text = user.getItemNumFormat(TICKET)
    this.need('lb_1', Label).text = user.getItemNumFormat(TOWER_COIN)
    this.need('lb_2', Label).text = user.getItemNum(GOLD)
  }

  /** Restores the tickets that are due, and learns when the next one is. */
  private guixuquanSqts(): void {
    // Where that is refused or lost, it asks again after a minute.
    this.nextTicket = UserModel.instance.servertime + MINUTE_MS
    const restored = ({ lastAdmissionRestoreTime }: Answer<10709>) => {
      if (!this.valid) return
      this.nextTicket = (lastAdmissionRestoreTime + int(DBMgr.setting('GUIXU_ADMISSION_RESTORE_TIME'))) * SECOND_MS
      this.updateHuobi()
    }
    lockDuringRequest(this, () => Http.insist(10709, {}, restored))
  }

  private restoreDueTickets(): void {
    const limit = int(DBMgr.setting('GUIXU_ADMISSION_RESTORE_LIMIT'))
    const { servertime } = UserModel.instance
    if (servertime > this.nextTicket && UserModel.instance.getItemNum(TICKET) < limit) this.guixuquanSqts()
  }

  private add0Handler(): void {
    const goods = DBMgr.row('ShopDB', TICKET_GOODS)
    const buy = (max: number) => TipMgr.buyItem(0, TICKET_GOODS, max, () => this.valid && this.updateHuobi())
    if (!goods) return
    if (!goods.limitType) buy(MAX_UNLIMITED_PURCHASE)
    else
      Http.send(11301, {}, ({ shopBuyNumMap }) => {
        buy(goods.limitQuantity - (shopBuyNumMap?.[TICKET_GOODS]?.buyNum ?? 0))
      })
  }
}
