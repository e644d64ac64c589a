import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { GubaoRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { checkCultivation } from './checks.ts'
import { GubaoModel } from './GubaoModel.ts'
import type { ChosenFragments } from './messages.ts'
import { PRICE_COLORS, PriceSlots, paintSlot } from './prices.ts'
import { raiseStar } from './requests.ts'
import { type StarPrice, starPrice, sumOf } from './rules.ts'

/** One of the player's treasures on its way to the next star: the price in a `<PriceRow>`, the choice, the request. */
export class StarUp {
  chosen: ChosenFragments = {}
  #treasure: Row<'GubaoDB'> | undefined
  readonly #slots: PriceSlots
  readonly #extraSlot: Node

  constructor(priceRow: Node) {
    this.#slots = new PriceSlots([priceRow.need('item1'), priceRow.need('item2')])
    this.#extraSlot = priceRow.need('item3')
    this.#extraSlot.on('touchend', () => this.openChoice())
  }

  begin(treasure: Row<'GubaoDB'>): void {
    this.#treasure = treasure
    this.chosen = {}
  }

  get treasure(): Row<'GubaoDB'> {
    if (!this.#treasure) throw new Error('No treasure was given yet')
    return this.#treasure
  }

  get record(): GubaoRecord {
    const { id } = this.treasure
    return UserModel.instance.gubaoMap[id] ?? { id, lv: 0, starLv: 1 }
  }

  /** Nothing at the last star. */
  get price(): StarPrice | undefined {
    return starPrice(this.treasure, this.record.starLv)
  }

  /** Whether the extra fragments are chosen, as far as any are needed. */
  get isChosen(): boolean {
    return sumOf(this.chosen) >= (this.price?.extra?.count ?? 0)
  }

  /** The extra slot shows the needed count, unless `caption` words it otherwise. */
  showPrice(caption = (_chosen: number, needed: number) => DBMgr.formatNum(needed), colors = PRICE_COLORS): void {
    const { price } = this
    this.#slots.show([price?.items[0], price?.own])
    this.#extraSlot.active = price?.extra !== undefined
    if (!price?.extra) return
    const { quality, count } = price.extra
    const sum = sumOf(this.chosen)
    const universal = DBMgr.data.itemsDB[GubaoModel.gubaoCurrencyFragment(quality) ?? 0]
    const icon = sum > 0 && universal ? `icon/${universal.icon}` : 'ui/GuBao#dk_gubao_jia'
    paintSlot(this.#extraSlot, quality, icon, caption(sum, count), this.isChosen ? colors.enough : colors.short)
  }

  openChoice(): void {
    UIMgr.dispatch(UIEnums.GUBAODEBRISCHOOSE, 'GUBAODEBRISCHOOSE', this.record)
  }

  /** Whether the items and the own fragments are there. If not, their sources open. */
  checkHoldings(): boolean {
    const { price } = this
    return price !== undefined && TipMgr.checkItems(price.items) && TipMgr.checkItem(...price.own)
  }

  /** Whether all is ready for `send`. If not, the player is led to what is missing. */
  check(): boolean {
    if (!checkCultivation() || !this.checkHoldings()) return false
    if (!this.isChosen) this.openChoice()
    return this.isChosen
  }

  send(done: () => void): void {
    const [item = 0, count = 0] = this.price?.own ?? []
    if (count > 0) this.chosen = { ...this.chosen, [item]: count }
    raiseStar(this.treasure.id, this.chosen, () => {
      this.chosen = {}
      done()
    })
  }
}
