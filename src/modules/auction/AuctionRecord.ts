/*
 * Shows past auction trades under tabs, one list at a time. Every switch hides both lists and the
 * empty sign, asks the server afresh, and fills the chosen list when the answer comes. The
 * selected tab's index ties this together: it picks the message and the list, and an answer
 * carries the index it was asked for so that it can be compared on arrival.
 */
import { showEdgeTab } from '#common/showChosen.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AuctionModel } from './AuctionModel.ts'

const OWN = 0
const LISTS = ['personSv', 'guildSv']

type Trades = Record<string, { auctionTime: number }> | null | undefined

/** What the player has bid for, and what his guild has sold. */
export class AuctionRecord extends UIBase {
  private curMenueIdx = OWN

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    for (const tab of this.need('menue').children) {
      this.tap(tab, () => {
        // The tab's number is the last character of its node's name, so `btn1` gives 1. It also
        // indexes `LISTS`, which makes the names part of the contract.
        const index = Number(tab.name.at(-1))
        if (index === this.curMenueIdx) return
        this.curMenueIdx = index
        this.updateView()
      })
    }
  }

  override start(): void {
    this.updateView()
  }

  updateView(): void {
    const index = this.curMenueIdx
    for (const tab of this.need('menue').children) showEdgeTab(tab, 'label', tab.name === `btn${index}`, 'checkmark')
    this.need('fenlan1').active = index === OWN
    this.need('fenlan2').active = index !== OWN
    for (const name of ['dk_common_juese', ...LISTS]) this.need(name).active = false
    const show = (trades: Trades) => this.showTrades(index, trades)
    if (index === OWN) this.request(14604, {}, ({ recordMap }) => show(recordMap))
    else this.request(14605, {}, ({ garMap }) => show(garMap))
  }

  /** A late answer for the other tab is passed over. */
  private showTrades(index: number, map: Trades): void {
    if (index !== this.curMenueIdx) return
    // A null or absent map counts as no trades, and then the empty sign shows instead of the list.
    const trades = Object.values(map ?? {}).sort(AuctionModel.auctionRecordSort)
    this.need('dk_common_juese').active = trades.length === 0
    const list = this.need(LISTS[index] ?? '', UIScrollView)
    list.node.active = trades.length > 0
    if (trades.length) list.setDataList(trades)
  }
}
