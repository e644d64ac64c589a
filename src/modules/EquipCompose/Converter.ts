/*
 * Lets the player pick cells of surplus stock, by tapping or by a batch dialog, and converts them
 * into one currency. The selection lives in the `selected` flag of the candidates, objects shared
 * between the window and its cells, so taps and batch choices change them in place and then
 * redraw. A conversion sends summed counts; the reply takes the converted cells out, plays an
 * effect and holds the reward back until that ends. Subclasses supply the stock, the events and
 * the request.
 */
import { smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Component, Label, Skeleton, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Item } from '#modules/newbag/items.ts'
import { playOnce } from '#utils/playOnce.ts'
import { type Surplus, unitYield, yieldItem } from './rules.ts'
import { Workshop } from './Workshop.ts'

/** One cell: so many of an item, which are converted together. */
export interface Candidate {
  item: Item
  count: number
  selected?: boolean
}

/** `itemNumMap` holds the gains. */
export interface Conversion {
  itemNumMap: ById<number>
  shareResult?: GainResult
}

declare module '#types' {
  interface Events {
    WORKSHOPHEROTEMHANDLE: [tapped: Candidate]
    WORKSHOPYIBAOITEMHANDLE: [tapped: Candidate]
  }
}

type CellEvent = 'WORKSHOPHEROTEMHANDLE' | 'WORKSHOPYIBAOITEMHANDLE'

/**
 * Remembers the candidate it was last given and emits that same object when tapped; before the
 * first `showItem` a tap does nothing. `geted` serves here as the mark of a selected cell.
 */
export abstract class CandidateCell extends Component implements ListCell<Candidate> {
  protected abstract readonly tapEvent: CellEvent
  private candidate: Candidate | undefined

  override onLoad(): void {
    this.node.on('touchend', () => this.candidate && MsgMgr.emit(this.tapEvent, this.candidate))
  }

  showItem(candidate: Candidate): void {
    const view = ItemView.in(this.node)
    this.candidate = candidate
    view.showtip = false
    view.id = candidate.item.id
    view.num = candidate.count
    view.geted = candidate.selected ?? false
  }
}

/** Base of the windows that turn surplus stock into a currency. */
export abstract class Converter extends Workshop {
  /**
   * A subclass's fields are assigned only after this class's initializers have run, so the
   * initializers here can't use these values; they are read from `init` on.
   */
  protected abstract readonly surplus: Surplus
  protected abstract readonly cellEvent: CellEvent
  /** Which options the batch dialog offers. */
  protected abstract readonly batchStyle: number
  /** The list changes only once the effect of a conversion has played. */
  protected readonly refreshesAfterEffect: boolean = false
  protected readonly effect = this.need('effect', Skeleton)
  private readonly list = this.need('scrollView', UIScrollView)
  private candidates: Candidate[] = []
  private batchOptions: number[] = []
  /** Shows the reward that waits for the effect to end. */
  private showReward: (() => void) | undefined

  protected abstract findCandidates(): Candidate[]
  protected abstract sayNothingSelected(): void
  protected abstract send(counts: ById<number>, converted: (reply: Conversion) => void): void
  /** What the effect does while nothing is converted. */
  protected abstract restEffect(): void

  /**
   * By default the options are item qualities. A subclass whose dialog offers something else
   * overrides this.
   */
  protected isInBatch({ item }: Candidate, options: readonly number[]): boolean {
    return options.includes(item.quality)
  }

  override init(): void {
    super.init()
    for (const icon of ['huobi/icon', 'yield/icon']) this.need(icon, Sprite).src = smallIconOf(yieldItem(this.surplus))
    this.tap('huobi/add', () => TipMgr.getItem(yieldItem(this.surplus)))
    this.tap('btnBatch', () => TipMgr.batchSelectTip(this.batchStyle, this.batchOptions))
    this.tapRequest('btnConvert', this.convert)
    this.hear(this.cellEvent, tapped => {
      // The event reaches every listener, so the candidate is checked by identity. This also
      // ignores a tap on a cell that still shows an item already converted.
      if (!this.candidates.includes(tapped)) return
      tapped.selected = !tapped.selected
      this.showSelection()
    })
    this.hear('BATCHSELECTTICONFIRM', options => {
      this.batchOptions = options
      // Sets each flag either way, so a batch choice replaces what was picked by hand.
      for (const candidate of this.candidates) candidate.selected = this.isInBatch(candidate, options)
      this.showSelection()
    })
    this.hear('COMMONITEMCHANGE', this.showPurse)
    this.restEffect()
    // A reward still waiting for its effect is shown when the window ends, rather than lost with
    // it.
    this.atEnd(() => this.showReward?.())
  }

  updateView(): void {
    // Items that would yield nothing are left out, so they can't be selected or sent.
    this.candidates = this.findCandidates().filter(({ item }) => unitYield(this.surplus, item) > 0)
    this.list.setDataList(this.candidates)
    this.need('empty').active = this.candidates.length === 0
    this.showPurse()
    this.showSelection()
  }

  private showPurse(): void {
    this.need('huobi/lb', Label).text = UserModel.instance.getItemNumFormat(yieldItem(this.surplus))
  }

  private get selection(): Candidate[] {
    return this.candidates.filter(({ selected }) => selected)
  }

  private showSelection(): void {
    // Ten items worth 3 each and five worth 4 each make 50.
    const total = this.selection.reduce((sum, { item, count }) => sum + count * unitYield(this.surplus, item), 0)
    this.list.flush()
    this.need('yield').active = this.selection.length > 0
    this.need('yield/num', Label).text = DBMgr.formatNum(total)
  }

  private convert(): void {
    const counts: ById<number> = {}
    const { selection } = this
    // Several cells can hold the same item: 3 and 2 of one id are sent as 5.
    for (const { item, count } of selection) counts[item.id] = (counts[item.id] ?? 0) + count
    // The getter builds a new array on each read. Reading it once keeps exactly the cells that
    // were sent, even if others are tapped before the reply comes.
    const play = this.whileOpen((reply: Conversion) => this.playConversion(selection, reply))
    if (selection.length) this.send(counts, play)
    else this.sayNothingSelected()
  }

  private playConversion(converted: readonly Candidate[], { itemNumMap, shareResult }: Conversion): void {
    // If an earlier reward still waits, it is shown now; the assignment below would otherwise
    // replace it unseen.
    this.showReward?.()
    this.showReward = () => {
      // Cleared before the tip opens, so that the effect's end, the next conversion and the
      // window's end can each call it without showing a reward twice.
      this.showReward = undefined
      TipMgr.modifyRewardDataTip(itemNumMap, shareResult)
    }
    // While the effect plays, the list may still show what is gone; it can't be chosen again.
    for (const candidate of converted) candidate.selected = false
    this.candidates = this.candidates.filter(candidate => !converted.includes(candidate))
    // With `refreshesAfterEffect` only the ticks and the total change now, and the stock is
    // searched again when the effect ends; otherwise the list is rebuilt at once.
    if (this.refreshesAfterEffect) this.showSelection()
    else this.updateView()
    playOnce(this.effect, 'animation2', () => {
      this.restEffect()
      this.showReward?.()
      if (this.refreshesAfterEffect) this.updateView()
    })
  }
}
