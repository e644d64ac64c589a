/*
 * Pays the daily rewards of the pagodas, one by one or all waiting ones together. Opening the
 * window loads the tower record first, and the list is built from the reply. A tap on a row
 * arrives as `guixutaRaward` and the big button collects all that wait; both end in one request,
 * whose reply updates the claimed ids and the bag and redraws the list.
 */
import { Button } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { GuixuModel } from './GuixuModel.ts'
import type { PagodaEntry } from './GuixuRewardItem.ts'
import { dailyReward, storeyOf } from './rules.ts'

/** What each pagoda pays today, for where the player stood when the last game day ended. */
export class GuixuReward extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<PagodaEntry>)
  /**
   * Empty until the first reply, which is how `updateTa` knows that it has to scroll.
   */
  private entries: PagodaEntry[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btn_pata_close', this.hide)
    this.tapRequest('btn', this.btnHandler)
    this.hear('guixutaRaward', ({ id }) => this.taHandler(id))
  }

  /** An item source may lead here on another day than the player's last visit to the tower. */
  override start(): void {
    this.request(10701, {}, reply => {
      GuixuModel.instance.data = reply
      this.updateTa()
    })
  }

  override flushData(): void {
    this.start()
  }

  private get curPagodaId(): number {
    // Falls back to pagoda 1 when no storey was cleared by yesterday, so callers must check
    // `yesterdayMaxStorey` themselves before paying out.
    return storeyOf(GuixuModel.instance.yesterdayMaxStorey)?.pagodaId ?? 1
  }

  private updateTa(): void {
    const { awardTowerIdList, yesterdayMaxStorey: max } = GuixuModel.instance
    const { curPagodaId } = this
    const isFirst = !this.entries.length
    // Compares counts: standing in pagoda 3 with two claimed leaves one waiting, with three
    // claimed none. The second condition covers the fallback to pagoda 1.
    this.need('btn', Button).interactable = curPagodaId > awardTowerIdList.length && max > 0
    this.entries = Object.values(DBMgr.data.GuixuPagodaDB).map(({ id }) => ({
      id,
      curPagodaId,
      max,
      isGet: awardTowerIdList.includes(id),
    }))
    this.list.setDataList(this.entries)
    // Pagoda ids count from 1 and list positions from 0. Only the first fill scrolls, so a claim
    // doesn't move the list under the player's finger.
    if (isFirst) this.scheduleOnce(() => this.list.moveTo(curPagodaId - 1))
  }

  /** The pagodas whose reward waits. */
  private isCanGetList(): number[] {
    const { awardTowerIdList, yesterdayMaxStorey } = GuixuModel.instance
    if (!yesterdayMaxStorey) return []
    // An empty array vanishes in `flatMap`, so this filters and maps in one go. In pagoda 3 with 1
    // claimed, the result is 2 and 3.
    return this.entries.flatMap(({ id }) => (id <= this.curPagodaId && !awardTowerIdList.includes(id) ? id : []))
  }

  private taHandler(id: number): void {
    // A row may be tapped whatever its state, so the id is checked here before it is sent.
    if (this.isCanGetList().includes(id)) this.callNetblack([id])
  }

  private btnHandler(): void {
    const pagodas = this.isCanGetList()
    if (pagodas.length) this.callNetblack(pagodas)
  }

  private callNetblack(towerIdList: number[]): void {
    const model = GuixuModel.instance
    // Worked out before sending, from the same day's progress that the request is based on; a
    // record loaded in the meantime can't change what the tip shows.
    const rewards = sumOf(towerIdList, model.yesterdayMaxStorey)
    Http.send(10710, { towerIdList }, ({ awardTowerIdList, itemNumMap }) => {
      model.awardTowerIdList = awardTowerIdList ?? []
      UserModel.instance.updateItem(itemNumMap)
      TipMgr.showItems(rewards)
      if (this.valid) this.updateTa()
    })
  }
}

/**
 * Adds up equal items across pagodas, so that each appears once in the tip: 10 and 20 of the same
 * item become 30.
 */
function sumOf(pagodas: readonly number[], yesterday: number): ById<number> {
  const sum: ById<number> = {}
  for (const [item, count] of pagodas.flatMap(id => dailyReward(id, yesterday))) {
    sum[item] = (sum[item] ?? 0) + int(count)
  }
  return sum
}
