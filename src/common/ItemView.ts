import { Label, Node, type TouchInfo } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { num, sameId } from '#utils/num.ts'
import { Layers } from './item/Layers.ts'
import { Picture } from './item/Picture.ts'
import { SktBase } from './SktBase.ts'

const SIZE = 86
/** Of the level, from the middle. */
const LEVEL_Y = { usual: 27.5, belowMark: 5 }
/** The use condition that a feature is open. */
const FEATURE = 4

/**
 * The cell that shows an item wherever there is one; a tap tells about the item. Set its `id` first: that brings the
 * picture and whatever belongs to the kind of item. All else stays as it is until the holder sets it anew.
 */
export class ItemView extends Node {
  /** A tap tells about the item. */
  showtip = true
  /** Rare items gleam; read when the id is set. */
  isShowQualityEff = true
  /** Hears the next tap, once. */
  cb: ((touch: TouchInfo) => void) | undefined

  readonly #layers = new Layers(this)
  readonly #picture = new Picture(this, this.#layers)
  #item: Row<'itemsDB'> | undefined
  #num: Num = 0
  #lv: Num = 0
  #realId: Num = 0
  #useHeroId: Num = 0
  #gifts: Num = 0

  constructor() {
    super('ItemView')
    this.resize(SIZE, SIZE)
    this.on('touchend', this.#tap, this)
  }

  static create(): ItemView {
    return ObjectPool.shift<ItemView>('ItemView') ?? new ItemView()
  }

  /** The cell of a holder that has one place for it; made at the first call. */
  static in(holder: Node): ItemView {
    const found = holder.find('ItemView')
    return found instanceof ItemView ? found : holder.add(ItemView.create())
  }

  #tap(touch: TouchInfo): void {
    const { cb } = this
    this.cb = undefined
    cb?.(touch)
    if (!this.showtip || !this.#item) return
    if (this.#isSoul && this.#realId) TipMgr.soulTIp(this.#realId)
    else TipMgr.itemTip(this.#item.id)
  }

  // --- the item

  get base(): Row<'itemsDB'> | undefined {
    return this.#item
  }

  get id(): number {
    return this.#item?.id ?? 0
  }

  set id(id: Num) {
    const item = DBMgr.data.itemsDB[id]
    if (!item) {
      console.warn(`找不到道具：${id}`)
      return
    }
    this.#item = item
    this.#picture.show(item, this.isShowQualityEff)
  }

  get #isSoul(): boolean {
    return this.#item?.type === ItemTypeEnums.SOUL
  }

  /** A count of 1 goes without saying. */
  get num(): Num {
    return this.#num
  }

  set num(count: Num) {
    this.#count(count, num(count) > 1)
  }

  /** The count, whatever it is. */
  set forceShowNum(count: Num) {
    const isNew = !this.#layers.has('num')
    const label = this.#count(count, true)
    if (!isNew || !label) return
    label.size = 18
    label.node.y = -45
  }

  #count(count: Num, shown: boolean): Label | undefined {
    this.#num = count
    const label = this.#layers.show('num', shown)?.need('', Label)
    // of the dearest currency every piece counts
    if (label) label.text = this.id === ItemEnums.GOLD ? count : DBMgr.formatNum(num(count))
    return label
  }

  set numLblScale(scale: number) {
    this.#layers.scale('num', scale)
  }

  set forceShowNumScaxle(scale: number) {
    this.#layers.scale('num', scale)
  }

  /** Keeps the texts readable after its holder has got another scale. */
  fitTexts(): void {
    this.#layers.fitTexts()
  }

  get lv(): Num {
    return this.#lv
  }

  set lv(lv: Num | undefined) {
    this.#lv = lv ?? 0
    const label = this.#layers.show('lv', num(lv) > 0)
    if (!label) return
    const isMarked = this.#isSoul && sameId(this.#item?.param[0] ?? 0, SceneModel.cornerSoulSlot)
    label.need('', Label).text = `+${lv}`
    label.y = isMarked ? LEVEL_Y.belowMark : LEVEL_Y.usual
  }

  // --- souls

  /** One of the player's souls, with its level, its wearer and its gifts. */
  get realId(): Num {
    return this.#realId
  }

  set realId(id: Num | undefined) {
    this.#realId = id ?? 0
    const wanted = this.#isSoul && !!id
    const soul = wanted ? UserModel.instance.soulMap[id] : undefined
    if (wanted && !soul) return
    this.lv = soul?.lv
    this.useHeroId = soul?.useHeroId
    this.soulInitAttrNum = soul?.initAttrNum
    this.lock = !!soul?.lock
  }

  /** The hero who wears the item. */
  get useHeroId(): Num {
    return this.#useHeroId
  }

  set useHeroId(hero: Num | undefined) {
    this.#useHeroId = hero ?? 0
    this.#picture.wear(this.#useHeroId, this.#item?.quality ?? 1)
  }

  /** Attributes that a soul was born with, up to 4. */
  get soulInitAttrNum(): Num {
    return this.#gifts
  }

  set soulInitAttrNum(count: Num | undefined) {
    this.#gifts = count ?? 0
    const bar = this.#layers.show('gifts', num(count) > 0)
    for (const [k, dot] of bar?.need('dots').children.entries() ?? []) dot.active = k < num(count)
  }

  // --- what the holder says

  get lock(): boolean {
    return this.#layers.shows('lock')
  }

  set lock(locked: boolean) {
    this.#layers.show('lock', locked)
  }

  get lock2(): boolean {
    return this.#layers.shows('lock2')
  }

  set lock2(locked: boolean) {
    this.#layers.show('lock2', locked)
  }

  get selected(): boolean {
    return this.#layers.shows('selected')
  }

  set selected(selected: boolean) {
    this.#layers.show('selected', selected)
  }

  get red(): boolean {
    return this.#layers.shows('red')
  }

  /** News; of an item whose use belongs to a feature, only once that is open. */
  set red(news: boolean) {
    const { condition, parameter = 0 } = this.#item ?? {}
    const dot = this.#layers.show('red', news && (condition !== FEATURE || SceneModel.funOpen(parameter)))
    if (dot) GameTool.setRedDotImgByType(GameEnum.RedDotTypeEnum.YELLOW, dot)
  }

  get canGetEffect(): boolean {
    return this.#layers.shows('canGetEffect')
  }

  /** It waits to be claimed. */
  set canGetEffect(waits: boolean) {
    this.#layers.show('canGetEffect', waits)
  }

  get geted(): boolean {
    return this.#layers.shows('geted')
  }

  set geted(ticked: boolean) {
    this.#layers.show('geted', ticked)
  }

  get unlock(): boolean {
    return this.#layers.shows('unlock')
  }

  /** Despite its name, it is still to be unlocked. */
  set unlock(locked: boolean) {
    this.#layers.show('unlock', locked)
  }

  get rewarded(): boolean {
    return this.#layers.shows('rewarded')
  }

  set rewarded(claimed: boolean) {
    this.#layers.show('rewarded', claimed)
  }

  /** It comes with the first victory. */
  set first(first: boolean) {
    this.#layers.show('first', first)
  }

  get isMarkup(): boolean {
    return this.#layers.shows('isMarkup')
  }

  /** A treasure has raised the reward. */
  set isMarkup(raised: boolean) {
    this.#layers.say('isMarkup', raised ? 1354 : 0)
  }

  /** A ribbon with a language text; 0 for none. */
  set showTag(langId: number) {
    this.#layers.say('showTag', langId)
  }

  /** It is there for a limited time. */
  set showSpecialTag(limited: boolean) {
    if (limited) this.#layers.say('showSpecialTag', 1277)
  }

  set changeGray(grey: boolean) {
    this.#picture.grey = grey
  }

  showName(color = '#5e524b'): void {
    const name = this.#layers.show('name')
    if (!name) return
    name.need('', Label).text = this.#item?.name ?? ''
    name.color = color
  }

  /** A bar of up to six stars below the picture; from the seventh on they change their colour. */
  setStars(show: boolean, starLv: number): void {
    const bar = this.#layers.show('stars', show)
    if (bar) GameTool.heroStar(bar.need('row'), starLv)
  }

  /** Plays an effect over the cell, for as many seconds at most; 10000 and more for ever. */
  showEffect(name: string, loop: boolean, animation: string, timeout?: number): SktBase {
    const effect = this.add(SktBase.create(`effect/${name}`, loop, animation))
    if (timeout) effect.timeout = timeout
    return effect
  }

  /** The card breaks into fragments. */
  transformDebrisEff(): void {
    this.showEffect('uiEft_suipian', false, 'uiEft_suipian')
  }
}
