/*
 * Runs the equipment page of the forge: the player picks a slot type and a recipe, then forges a
 * number of pieces or lets a plan use up what is held. The slot type and the recipe's index are
 * the state from which updateView redraws tabs, grid and costs, and a change of either ends in a
 * redraw. The amounts come from rules.ts, fed with counts from the bag. Both requests meet in
 * forged, which stores the counts from the answer before anything is drawn from them.
 */
import { ItemView } from '#common/ItemView.ts'
import { Stepper } from '#common/Stepper.ts'
import { Component, Label, type Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { gainsOf, maxPieces, partsOf, planOneKey } from './rules.ts'

declare module '#types' {
  interface Messages {
    /** Forges so many of an item. */
    10506: { ask: { itemId: number; num: number }; answer: { itemNumMap: ById<number> } }
    /** Forges all that can be of a slot type; `itemMap` is what the client expects to gain. */
    10507: { ask: { type: number; itemMap: ById<number> }; answer: { itemNumMap: ById<number> } }
  }
  interface Events {
    UPDATEEQUIPRED: []
  }
}

/** Of the six tabs. */
const SLOT_TYPES = [1, 2, 3, 4, 7, 8] as const

const countOf = (item: number) => UserModel.instance.getItemNum(item)
const recipesOf = (type: number): readonly Row<'EquipDB'>[] => DBMgr.equipCompose[type] ?? []
const isReady = ({ id }: Row<'EquipDB'>) => SceneModel.equipCanCompose(id)

/** Turns lower pieces of equipment and coins into pieces of the next tier. */
export class EquipCompose extends Component {
  private readonly stepper = new Stepper(this.node)
  private readonly planBox = this.need('oneKey')
  private type: number = SLOT_TYPES[0]
  /**
   * Index into recipesOf(this.type), so it means nothing without the type and goes back to 0 when
   * the type changes.
   */
  private selected = 0
  /**
   * Filled by showPlan and read by carryOutPlan, so that the request and the reward popup name the
   * gains the player was shown.
   */
  private plannedGains: [item: number, count: number][] = []
  private readonly boundCells = new WeakSet<Node>()

  override onLoad(): void {
    // Button names count from 1 while the types have a gap: btn5 chooses type 7 and btn6 type 8.
    for (const [index, type] of SLOT_TYPES.entries())
      this.need(`tabs/btn${index + 1}`).on('touchend', () => this.chooseType(type))
    this.need('huobi/add').on('touchend', () => TipMgr.itemWay(ItemEnums.COIN))
    onRequestTap(this.need('btnCompose'), () => this.forge())
    this.need('btnOneKey').on('touchend', this.showPlan, this)
    for (const name of ['pulic_btn_close', 'cancel']) this.planBox.need(name).on('touchend', this.hidePlan, this)
    this.planBox.need('ok').on('touchend', this.carryOutPlan, this)
  }

  show(): void {
    this.node.active = true
    this.stepper.onChange = count => this.showNeeds(count)
    this.updateView()
  }

  hide(): void {
    this.node.active = false
  }

  showUI(): void {
    this.show()
  }

  private get recipe(): Row<'EquipDB'> | undefined {
    return recipesOf(this.type)[this.selected]
  }

  private chooseType(type: number): void {
    if (type === this.type) return
    this.type = type
    this.selected = 0
    this.updateView()
  }

  private chooseRecipe(index: number): void {
    if (index === this.selected) return
    this.selected = index
    this.updateView()
  }

  /** With `keepsCount`, a count that the player has lowered stays. */
  updateView(keepsCount = false): void {
    this.need('huobi/lb', Label).text = UserModel.instance.getItemNumFormat(ItemEnums.COIN)
    for (const [index, type] of SLOT_TYPES.entries()) {
      this.need(`tabs/btn${index + 1}/marker`).active = type === this.type
      this.need(`tabs/btn${index + 1}/red`).active = recipesOf(type).some(isReady)
    }
    fillRows(this.need('scrollView/view/content'), recipesOf(this.type), (cell, recipe, index) => {
      const view = ItemView.in(cell.need('item'))
      view.id = partsOf(recipe).product
      view.showtip = false
      view.red = isReady(recipe)
      cell.need('name', Label).text = view.base?.name ?? ''
      cell.need('dk_common_xuanzhong').active = index === this.selected
      // A cell can come back on a later refresh; without the set, every refresh would give it one
      // more handler.
      if (!this.boundCells.has(cell)) cell.on('touchend', () => this.chooseRecipe(index))
      this.boundCells.add(cell)
    })
    const { recipe } = this
    // A type without recipes still gets its tabs and an empty grid; the rest needs a recipe to
    // describe.
    if (!recipe) return
    const parts = partsOf(recipe)
    for (const part of ['product', 'material', 'currency'] as const) ItemView.in(this.need(part)).id = parts[part]
    for (const button of ['btnCompose', 'btnOneKey']) this.need(`${button}/red`).active = isReady(recipe)
    // The scarcer input decides: 10 of the material at 3 a piece and 500 coins at 100 a piece
    // allow min(3, 5) = 3 pieces.
    const max = maxPieces(recipe, countOf)
    // Read before reset replaces both numbers. A count of 2 out of 5 stays 2 when the limit
    // becomes 4, while 5 out of 5 counts as untouched and follows the limit to 7.
    const keepsTypedCount = keepsCount && this.stepper.value < this.stepper.max
    this.stepper.reset(max, keepsTypedCount ? this.stepper.value : max)
  }

  private showNeeds(count: number): void {
    if (!this.recipe) return
    const { currency, price, material, needed } = partsOf(this.recipe)
    // Held against required. With 3 needed a piece, a count of 2 asks for 6, and a count of 0
    // still shows the 3 for one piece instead of 0.
    const text = (item: number, each: number) =>
      `${UserModel.instance.getItemNumFormat(item)}/${DBMgr.formatNum(each * (count || 1))}`
    this.need('materialNum', Label).text = text(material, needed)
    this.need('currencyNum', Label).text = text(currency, price)
  }

  private forge(): void {
    if (!this.recipe || !TipMgr.checkItems(this.recipe.composeItemsID)) return
    const itemId = partsOf(this.recipe).product
    // Fixed before the request, so the popup shows what was asked for even if the selection
    // changes while the answer is under way.
    const num = this.stepper.value
    Http.send(10506, { itemId, num }, ({ itemNumMap }) => this.forged(itemNumMap, [[itemId, num]]))
  }

  private showPlan(): void {
    const [lowest] = recipesOf(this.type)
    // Take two recipes, each needing 3 of the piece below, with 9 of the lowest material and ample
    // coins. The first yields 3 pieces, and the second melts those into 1. The middle tier nets
    // out at 0, so gainsOf leaves just the 1 top piece.
    const changes = planOneKey(recipesOf(this.type), countOf)
    this.plannedGains = gainsOf(changes)
    if (!lowest || !this.plannedGains.length) return void TipMgr.langTip(1171 /* 材料或铜钱不足，没有… */)
    this.planBox.active = true
    // Spending is negative in the map, hence the minus sign. The first recipe's currency is the
    // one looked up, so the figure is the whole cost as long as the recipes of a type share a
    // currency.
    this.planBox.need('cost/num', Label).text = Tool.formatNumFloor(-(changes.get(partsOf(lowest).currency) ?? 0), 1)
    GameTool.updateItems(this.planBox.need('gains'), this.plannedGains)
  }

  private hidePlan(): void {
    this.planBox.active = false
  }

  private carryOutPlan(): void {
    const gains = this.plannedGains
    this.hidePlan()
    Http.send(10507, { type: this.type, itemMap: Object.fromEntries(gains) }, ({ itemNumMap }) =>
      this.forged(itemNumMap, gains),
    )
  }

  private forged(counts: ById<number>, gains: Pair[]): void {
    // Comes first because the redraw and the red marks below depend on the new counts.
    UserModel.instance.updateItem(counts)
    TipMgr.showItems(gains)
    // The answer may arrive after the page is gone; the player's data, power and red marks are
    // brought up to date regardless.
    if (this.valid) this.updateView()
    AttMgr.updateFight()
    RedMgr.updateRed(RedMgr.EQUIPCP)
    MsgMgr.emit('UPDATEEQUIPRED')
  }
}
