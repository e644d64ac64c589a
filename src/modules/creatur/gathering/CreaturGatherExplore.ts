/*
 * Lists the homes of other players with their ores and, on a tap, emits the chosen home's id and
 * closes. The first request and the refresh both end in `showHomes`, which fills the rows and sets
 * the time before which another refresh is refused. That time decides which of two buttons is
 * visible.
 */
import { Countdown } from '#common/Countdown.ts'
import { Label, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { clockText, isMe, oreOf, showFace, showOre } from './looks.ts'
import type { NearbyHomeRecord, NearbyHomes } from './messages.ts'

/** The homes of other players that can be visited. */
export class CreaturGatherExplore extends UIBase {
  /** When the list may be refreshed, in milliseconds. */
  private refreshableAt = 0

  override init(): void {
    this.popup = Entrance.POP
    for (const path of ['dk_common_menhei80', 'btn_xianpu_guanbi']) this.tap(path, this.hide)
    // Both buttons lead to `refresh`, so a tap during the cooldown is answered with a tip instead
    // of a request.
    for (const path of ['btnRefresh', 'btnCooldown']) this.tapRequest(path, this.refresh)
  }

  override onLoad(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(13704, {}, reply => {
      this.showHomes(reply)
      // With a `dayCollectNum` of 10 and a `collectNum` of 3, the labels read 7 and `/10`.
      this.need('count/curLbl', Label).text = reply.dayCollectNum - reply.collectNum
      this.need('count/targetLbl', Label).text = `/${reply.dayCollectNum}`
    })
  }

  private refresh(): void {
    if (this.isCoolingDown) TipMgr.langTip(1198 /* 刷新冷却中，请稍后再… */)
    else this.request(13705, {}, this.showHomes)
  }

  private showHomes({ campUserOreResultList: homes, refreshTime }: NearbyHomes): void {
    fillRows(this.need('scrollView/view/content'), homes ?? [], (row, home) => this.showHome(row, home))
    this.need('empty').active = !homes?.length
    // `refreshTime` is a span, so it is added to the server's clock to get the moment of release.
    this.refreshableAt = UserModel.instance.servertime + refreshTime
    this.showCooldown()
  }

  private showHome(row: Node, home: NearbyHomeRecord): void {
    showFace(row, home)
    row.need('nameLbl', Label).text = home.userName
    const points = Object.values(home.oreMap ?? {}).filter(({ oreId }) => oreId)
    // Points with an unknown ore drop out here, but still count for the tag and the empty note
    // below.
    const ores = points.flatMap(({ oreId }) => oreOf(oreId) ?? [])
    fillRows(row.need('ores'), ores, (cell, ore) => showOre(cell, ore))
    row.need('tag').active = points.some(({ collectUId }) => isMe(collectUId))
    row.need('emptyLbl').active = !points.length
    // Without this, a row that is filled a second time would also act for its earlier home.
    row.off('touchend')
    this.tap(row, () => {
      MsgMgr.emit('CREATURGATHERSBMAP', home.uId)
      this.hide()
    })
  }

  private get isCoolingDown(): boolean {
    return UserModel.instance.servertime < this.refreshableAt
  }

  private showCooldown(): void {
    this.need('btnRefresh').active = !this.isCoolingDown
    this.need('btnCooldown').active = this.isCoolingDown
    // Runs this method again at the end of the countdown, which then swaps the buttons back.
    const ended = () => this.showCooldown()
    if (this.isCoolingDown) {
      Countdown.start(this.need('btnCooldown/lb'), this.refreshableAt, { format: clockText, ended })
    }
  }
}
