/*
 * Lets the player divide a number of picks among a chest's choices and claims them in one request.
 * The OPENSELECTBOX event supplies the chest's id and the number of picks; `showChoices` makes a
 * row with a stepper for each choice. Any change runs `updateState`, which sets the limits of all
 * steppers together, as they draw on one common total. `claim` reads the same rows, and its reply
 * refreshes the bag and closes the window.
 */
import { ItemView } from '#common/ItemView.ts'
import { Stepper, TWIN_STEPPER } from '#common/Stepper.ts'
import { Label, RichText } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SummonModel } from '#modules/summon/SummonModel.ts'
import type { Events, Num } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import type { Item } from './items.ts'
import { showingDrops } from './requests.ts'

/** `key` is what the server knows the choice by. */
interface Choice {
  key: Num
  item: Num
  count: Num
}

/** Chests whose owner says what is in them: he spreads one pick for each over their choices. */
export class OpenSelectBox extends UIBase {
  protected override layer = Layer.TOP
  /**
   * Assigned by `showChoices`, which has to run before `updateState` or `claim` reads it.
   */
  private chests!: Events['OPENSELECTBOX'][0]
  /** Of every request for this window, also one that came while it was open: each waits for it to close. */
  private readonly closeCallbacks: ((() => void) | undefined)[] = []
  private rows: { key: Num; stepper: Stepper }[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('OPENSELECTBOX', ({ cb }) => this.closeCallbacks.push(cb))
    this.openOn('OPENSELECTBOX', this.showChoices)
    this.tap('blackBg', this.hide)
    this.tap('btnGray', () => TipMgr.langTip(1428 /* 请先选择奖励 */))
    this.tapRequest('btnGet', this.claim)
  }

  private showChoices(chests: Events['OPENSELECTBOX'][0]): boolean {
    const chest = DBMgr.row('itemsDB', chests.id)
    this.chests = chests
    if (!chest) return false
    fillRows(this.need('scrollView/view/content'), choicesOf(chest), (row, { key, item, count }) => {
      const view = ItemView.in(row.need('icon'))
      const stepper = new Stepper(row, TWIN_STEPPER)
      view.id = item
      view.num = count
      row.need('name', Label).text = view.base?.name ?? ''
      stepper.min = 0
      stepper.value = 0
      stepper.onChange = () => this.updateState()
      this.rows.push({ key, stepper })
    })
    this.updateState()
    return true
  }

  private updateState(): void {
    const total = this.rows.reduce((sum, { stepper }) => sum + stepper.value, 0)
    for (const { stepper } of this.rows) {
      // Each row may take its own picks plus those still free. With 5 picks, of which 2 and 1 are
      // spent, the limits are 4 and 3, and an untouched row gets 2, so the total cannot pass 5.
      stepper.max = stepper.value + this.chests.num - total
      stepper.redraw()
    }
    this.need('btnGet').active = total > 0
    this.need('btnGray').active = total === 0
    this.need('rt1', RichText).text = DBMgr.getLang(1426 /* 已选择：…… */, total, this.chests.num)
  }

  private claim(): void {
    const itemId = this.chests.id
    const picked = this.rows.filter(({ stepper }) => stepper.value > 0)
    // Choices left at zero are not sent.
    const picks = Object.fromEntries(picked.map(({ key, stepper }) => [key, stepper.value]))
    const close = this.whileOpen(this.hide)
    // The bag is told even if this window has been closed meanwhile; only `close` depends on it
    // being open.
    const claimed = showingDrops(() => {
      MsgMgr.emit('UPDATENEWBAG')
      close()
    })
    // The two requests key their picks differently: by card item id for hero chests, by position
    // for the rest, as `choicesOf` sets them.
    if (DBMgr.data.itemsDB[itemId]?.type === ItemTypeEnums.HERO_CHEST)
      Http.send(10309, { itemId, heroMap: picks }, claimed)
    else Http.send(10307, { itemId, positionMap: picks }, claimed)
  }

  override hide(): void {
    // The list is emptied before the first callback runs, so none is called twice, even if one of
    // them leads back here.
    for (const closed of this.closeCallbacks.splice(0)) closed?.()
    super.hide()
  }
}

function choicesOf({ type, param: [pool = 0], param2 = [] }: Item): Choice[] {
  // Positions count from 1: the second pair in `param2` gets key 2.
  if (type !== ItemTypeEnums.HERO_CHEST) return param2.map(([item, count], index) => ({ key: index + 1, item, count }))
  // Heroes without an item are dropped, and the set keeps a card that several heroes map to from
  // being listed twice.
  const cards = new Set(SummonModel.getHeroCallPool(pool).flatMap(hero => DBMgr.idToItemId(hero) ?? []))
  return [...cards].map(item => ({ key: item, item, count: 0 }))
}
