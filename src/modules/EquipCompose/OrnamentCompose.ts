/*
 * Runs the ornament page of the forge, where spare ornaments are put into slots and melted for a
 * chance of a better one. The slots are the selection, and the quality, the odds, the price and
 * the preview are all derived from them in updateView. The grid is rebuilt from the player's data
 * on each redraw, and taps on cells and slots both go through toggle. After a synthesis the answer
 * updates the player's data first, then the slots are emptied and the page is drawn again.
 */
import { ItemView } from '#common/ItemView.ts'
import { Stepper } from '#common/Stepper.ts'
import { Button, Component, Label, type Node, RichText, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById, OrnamentRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GetOrnament, OrnamentComposeTip } from './ornamentBoxes.ts'
import {
  firstOrnament,
  milestone,
  ORNAMENTS_AT_ONCE,
  ornamentItem,
  ornamentQuality,
  spareOrnaments,
  synthesisTerms,
} from './rules.ts'

declare module '#types' {
  interface Messages {
    /** Melts these ornaments; on success `ornaments` is the new one, else `returnItemMap` comes back. */
    11802: {
      ask: { idList: number[] }
      answer: { itemNumMap: ById<number>; succeed: boolean; ornaments?: OrnamentRecord; returnItemMap?: ById<number> }
    }
  }
}

/**
 * Must agree with the columns that the grid is laid out in, since showGrid uses it to fill up the
 * last row.
 */
const COLUMNS = 4
const MIN_CELLS = 20
export const PROGRESS_WIDTH = 425

/** Melts two to five spare ornaments of one quality, with a chance of one of the next. */
export class OrnamentCompose extends Component {
  private readonly oneKeyCount = new Stepper(this.node)
  private readonly composeButton = this.need('btnCompose', Button)
  private readonly slotNodes = this.need('slots').children
  /**
   * Runs parallel to slotNodes, with undefined for an empty slot; the length stays the same, so an
   * index fits both.
   */
  private slots: (OrnamentRecord | undefined)[] = this.slotNodes.map(() => undefined)
  /**
   * Replaced by showGrid on each redraw. Cell handlers look here at the time of the tap, so they
   * find the ornament now shown.
   */
  private candidates: OrnamentRecord[] = []
  private readonly boundCells = new WeakSet<Node>()

  override onLoad(): void {
    this.oneKeyCount.min = ORNAMENTS_AT_ONCE.min
    this.oneKeyCount.reset(ORNAMENTS_AT_ONCE.max)
    // An ornament in a slot is already chosen, so toggle takes it out; an empty slot passes
    // undefined, which toggle ignores.
    for (const [index, slot] of this.slotNodes.entries()) slot.on('touchend', () => this.toggle(this.slots[index]))
    this.need('huobi/add').on('touchend', () => TipMgr.itemWay(ItemEnums.COIN))
    this.need('btnOneKey').on('touchend', this.selectAtOnce, this)
    this.need('btnMilestone').on('touchend', () => this.need('milestone', GetOrnament).show())
    this.need('preview').on('touchend', this.showPreview, this)
    onRequestTap(this.composeButton.node, () => this.compose())
    MsgMgr.on('ORNAMENTCOMPOSEUPDATE', this.updateView, this)
    // Takes the same method and target as the registration above, so that the manager doesn't keep
    // calling a page that has ended.
    this.atEnd(() => MsgMgr.off('ORNAMENTCOMPOSEUPDATE', this.updateView, this))
  }

  show(): void {
    this.node.active = true
    this.updateView()
  }

  hide(): void {
    this.node.active = false
  }

  private get chosen(): OrnamentRecord[] {
    return this.slots.filter(ornament => ornament !== undefined)
  }

  /** Of the chosen ones; 0 while there are none. */
  private get quality(): number {
    // Hundreds of the config id: 305 is of quality 3. Because fits admits one quality at a time,
    // the first ornament speaks for all of them.
    return ornamentQuality(this.chosen[0]?.configId ?? 0)
  }

  private slotOf({ id }: OrnamentRecord): number {
    // Compares ids, not objects, so an ornament is still found if its record has been replaced by
    // a new object.
    return this.slots.findIndex(ornament => ornament?.id === id)
  }

  private fits({ configId }: OrnamentRecord): boolean {
    // With nothing chosen the quality is 0 and anything fits; the first ornament then fixes the
    // quality for the rest.
    return !this.quality || ornamentQuality(configId) === this.quality
  }

  updateView(): void {
    const { chosen, quality } = this
    // Three ornaments of quality 3 read the row of ornament 301, third entry of its odds and of
    // its prices.
    const { chance, coins } = synthesisTerms(quality, chosen.length)
    const isEnough = chosen.length >= ORNAMENTS_AT_ONCE.min
    this.showGrid()
    for (const [index, slot] of this.slotNodes.entries()) showOrnament(slot, this.slots[index]?.configId)
    showOrnament(this.need('preview'), quality ? firstOrnament(quality + 1) : undefined)
    this.need('caption', Label).text = chosen.length
      ? DBMgr.getLang(1308 /* 放入越多，成功率越高 */)
      : DBMgr.getLang(1307 /* 请放入两件以上同品质… */)
    // The chance is in ten-thousandths, so 2500 is shown as 25%.
    this.need('rate', RichText).text = `${DBMgr.getLang(1309 /* 成功率 */)}：<color=#63dc4f>${chance / 100}%</color>`
    this.composeButton.interactable = isEnough
    this.need('btnCompose/lb').color = isEnough ? '#805017' : '#8C8781'
    this.need('btnCompose/icon', Sprite).grey = !isEnough
    this.need('btnCompose/num', Label).text = isEnough ? coins : ''
    const { item, threshold } = milestone()
    const held = UserModel.instance.getItemNum(item)
    this.need('progress/lb', Label).text = `${DBMgr.formatNum(held)}/${threshold}`
    // Capped at 1, since the held amount can exceed the threshold; 30 of 40 gives a width of
    // 318.75.
    this.need('progress/bar').width = PROGRESS_WIDTH * Math.min(1, held / threshold)
    this.need('huobi/lb', Label).text = UserModel.instance.getItemNumFormat(ItemEnums.COIN)
  }

  private showGrid(): void {
    this.candidates = spareOrnaments(UserModel.instance.info)
    // Fills whole rows and at least 20 cells: 23 ornaments take 6 rows, so 24 cells, while 9 would
    // take 12 and get 20. The cells beyond the ornaments hold undefined and are drawn empty.
    const length = Math.max(MIN_CELLS, COLUMNS * Math.ceil(this.candidates.length / COLUMNS))
    const cells = Array.from({ length }, (_, index) => this.candidates[index])
    fillRows(this.need('scrollView/view/content'), cells, (cell, ornament, index) => {
      const isChosen = ornament !== undefined && this.slotOf(ornament) >= 0
      showOrnament(cell, ornament?.configId)
      cell.need('tick').active = isChosen
      // Shades what a tap can't add: ornaments already in a slot and those of another quality.
      cell.need('shade').active = ornament !== undefined && (isChosen || !this.fits(ornament))
      if (!this.boundCells.has(cell)) cell.on('touchend', () => this.toggle(this.candidates[index]))
      this.boundCells.add(cell)
    })
  }

  private toggle(ornament: OrnamentRecord | undefined): void {
    if (!ornament) return
    // Gives -1 when the slots are full, in which case a further ornament is ignored, though a
    // chosen one can still be taken out.
    const free = this.slots.indexOf(undefined)
    if (this.slotOf(ornament) >= 0) this.slots[this.slotOf(ornament)] = undefined
    else if (this.fits(ornament) && free >= 0) this.slots[free] = ornament
    this.updateView()
  }

  /** Takes so many of the first kind of which there are enough. */
  private selectAtOnce(): void {
    const wanted = this.oneKeyCount.value
    const sameAs = ({ configId }: OrnamentRecord) => this.candidates.filter(other => other.configId === configId)
    // Candidates are sorted by config id, so the plainest kind with enough copies wins. For 3
    // wanted from 101, 101, 201, 201, 201, kind 101 has just 2 and 201 is taken.
    const kind = this.candidates.map(sameAs).find(all => all.length >= wanted)
    // Replaces the whole selection; slots past the wanted number are emptied. If no kind suffices,
    // the old selection stays.
    if (kind) this.slots = this.slots.map((_, index) => (index < wanted ? kind[index] : undefined))
    else TipMgr.langTip(1310 /* 没有足够数量的同种饰… */)
    this.updateView()
  }

  private showPreview(): void {
    if (this.quality) UIMgr.dispatch(UIEnums.ORNAMENTPREVIEWTIP, 'ORNAMENTPREVIEWTIP', firstOrnament(this.quality + 1))
  }

  private compose(): void {
    const idList = this.chosen.map(({ id }) => id)
    if (idList.length < ORNAMENTS_AT_ONCE.min) return void TipMgr.langTip(1311 /* 至少放入两件饰品 */)
    if (!TipMgr.checkItems([[ItemEnums.COIN, synthesisTerms(this.quality, idList.length).coins]])) return
    Http.send(11802, { idList }, reply => {
      const user = UserModel.instance
      // The ornaments are used up whether or not the synthesis succeeded. The ids sent are used
      // here, not the slots, which may have changed since.
      for (const id of idList) delete user.ornamentMap[id]
      user.updateItem(reply.itemNumMap)
      if (reply.succeed && reply.ornaments) user.updateOrnament(reply.ornaments)
      RedMgr.updateRed(RedMgr.ORNAMENTCP)
      if (!this.valid) return
      this.need('result', OrnamentComposeTip).show(reply)
      // The slots still point at melted ornaments, so they are emptied before the redraw derives
      // quality and price from them.
      this.slots.fill(undefined)
      this.updateView()
    })
  }
}

function showOrnament(cell: Node, configId: number | undefined): void {
  const view = ItemView.in(cell.need('item'))
  view.active = configId !== undefined
  view.showtip = false
  // Item ids lie 12000 above config ids, so ornament 301 is shown as item 12301.
  if (configId) view.id = ornamentItem(configId)
}
