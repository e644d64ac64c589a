/*
 * Asks for a number of refinings, limited by the herbs that lie ready, and sends them to the
 * server as one request. Price and limit are worked out from the recipe received by event and from
 * the places in AlchemyModel. The reply shows the gains and is passed on as a success or failure
 * event, on which AlchemyRoom counts its herbs again.
 */
import { smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Stepper } from '#common/Stepper.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { AlchemyModel } from './AlchemyModel.ts'
import { type Herbs, MAX_REFININGS, priceOf, productOf, type Recipe, SLOTS } from './rules.ts'

declare module '#types' {
  interface Events {
    REFINECOUNTSELECTTIP: [recipe: Recipe]
  }
}

const PRICE = { enough: '#464348', short: '#c24f4f' }
export const REFINING_STEPPER = { add: 'btn_common_jia', sub: 'btn_common_jian', box: 'count' }

/** Asks how often to refine with what lies ready, and has it done. */
export class RefineCountSelectTip extends UIBase {
  private readonly count = new Stepper(this.node, REFINING_STEPPER)
  private recipe: Recipe | undefined

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('REFINECOUNTSELECTTIP', this.showRecipe)
    this.count.onChange = this.showCount.bind(this)
    this.tap('btnMin', () => {
      this.count.value = 1
    })
    this.tap('btnMax', () => {
      // The limit comes from the herbs alone, so the highest count may cost more than the player
      // has.
      this.count.value = this.count.max
    })
    for (const name of ['dk_common_menhei80', 'btnCancel']) this.tap(name, this.hide)
    this.tap('btnConfirm', this.refine)
  }

  private showRecipe(recipe: Recipe): void {
    // Set before the reset at the end, since showCount gives up without a recipe.
    this.recipe = recipe
    const cell = ItemView.in(this.need('itemNode'))
    cell.id = productOf(recipe).item
    this.need('name', Label).text = cell.base?.name ?? ''
    const { item } = priceOf(recipe)
    this.need('consume/itemIcon', Sprite).src = smallIconOf(item)
    this.need('huobiLbl', Label).text = UserModel.instance.getItemNumFormat(item)
    this.count.reset(maxRefinings(), 1)
  }

  private showCount(count: number): void {
    if (!this.recipe) return
    const { item, count: price } = priceOf(this.recipe)
    const total = this.need('consume/valueLbl', Label)
    total.text = price * count
    // With a price of 200, three refinings cost 600: 500 held turns the number to the short
    // colour, exactly 600 does not. The confirm button isn't greyed for this; refine checks the
    // money.
    total.node.color = price * count > UserModel.instance.getItemNum(item) ? PRICE.short : PRICE.enough
    this.need('btnMax', Sprite).grey = count >= this.count.max
    this.need('btnMin', Sprite).grey = count <= 1
    this.need('btnConfirm', Sprite).grey = count === 0
  }

  private refine(): void {
    const { recipe } = this
    const { value: times } = this.count
    if (!recipe || times < 1) return
    const { item, count: price } = priceOf(recipe)
    // If the price can't be paid, nothing is sent and the window stays open.
    if (!TipMgr.checkItem(item, price * times)) return
    // Only the added herbs are sent, as herb and count for one refining, not multiplied by the
    // times; the recipe's own are covered by its id.
    const added = placedHerbs(recipe.material.length)
    Http.send(13551, { prescriptId: recipe.id, num: times, paramMap: Object.fromEntries(added) }, reply => {
      const { successNum, rewardItemMap } = reply
      if (successNum > 0) {
        const param = { from: 'alchemy', scuessCount: successNum, sumConut: times }
        TipMgr.showItems({ itemMap: rewardItemMap, param })
      }
      // One success is enough: 1 of 5 emits ALCHEMYSUCESS, and only 0 of 5 emits ALCHEMYFAIL.
      MsgMgr.emit(successNum > 0 ? 'ALCHEMYSUCESS' : 'ALCHEMYFAIL')
    })
    // Closes without waiting for the reply, whose callback needs nothing from the window.
    this.hide()
  }
}

function placedHerbs(from = 0): Herbs[] {
  // Cut before the empty places are dropped, so that from means a place and not a number of filled
  // ones.
  return Array.from({ length: SLOTS }, (_, slot) => AlchemyModel._materialMap[slot])
    .slice(from)
    .filter(herbs => herbs !== undefined)
}

function maxRefinings(): number {
  const { instance: user } = UserModel
  // The scarcest herb decides: 17 held at 5 each allow 3, 9 held at 2 each allow 4, so the limit
  // is 3 unless MAX_REFININGS is lower. A herb that has run out gives 0, which refine turns down.
  return Math.min(
    MAX_REFININGS,
    ...placedHerbs().map(([herb, count]) => Math.floor(user.getPanaceaNumById(herb) / count)),
  )
}
