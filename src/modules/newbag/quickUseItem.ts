/*
 * Works through a list of item ids as a chain of prompts. QUICKUSEITEM fills the queue, showNext
 * takes the first item the player still owns, and showPrompt draws it and starts a timer that
 * leads back to showNext. Using an item stops that timer and hands showNext to the window that
 * opens, so the chain goes on from there. When nothing is left, the prompt hides.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { screenEdge } from '#utils/screenEdges.ts'
import { type Item, isChoiceChest, isUsedByCount, MAX_AT_ONCE, ownedCount } from './items.ts'

/** The prompt at the screen's edge that offers to use new items at once, one after the other. */
export class quickUseItem extends UIBase {
  private waiting: number[] = []
  private item: Item | undefined

  override init(): void {
    this.need('main').x = screenEdge()
    this.hear('QUICKUSEITEM', this.queueItems)
    this.tap('main/btn', this.use)
    this.tap('main/closeBtn', this.showNext)
  }

  private queueItems(items: number[]): void {
    // A new event replaces what was still waiting; nothing is appended.
    this.waiting = [...items]
    this.show()
    this.showNext()
  }

  /** What was used up meanwhile is passed over. */
  private readonly showNext = (): void => {
    // The close button and callbacks lead here too, so a timer still pending must go, or it would
    // cut the next prompt short.
    this.unschedule(this.showNext)
    const items = this.waiting.flatMap(id => DBMgr.row('itemsDB', id) ?? [])
    // With 5, 6 and 7 waiting and no 5 left, 6 is prompted and 7 keeps waiting.
    const [item, ...later] = items.filter(one => ownedCount(one) > 0)
    this.item = item
    this.waiting = later.map(({ id }) => id)
    if (item) this.showPrompt(item)
    else this.hide()
  }

  private showPrompt(item: Item): void {
    const view = ItemView.in(this.need('main/reward'))
    view.id = item.id
    view.num = ownedCount(item)
    this.need('main/name', Label).text = item.name
    this.scheduleOnce(this.showNext, DBMgr.useImmediatelyTime)
  }

  private use(): void {
    const { item } = this
    if (!item) return
    const { id, jump } = item
    const num = ownedCount(item)
    const cb = this.whileOpen(this.showNext)
    // The prompt must not move on by itself while the player picks a count in the other window.
    this.unschedule(this.showNext)
    if (!jump && isChoiceChest(item)) TipMgr.openSelectBox(id, Math.min(num, MAX_AT_ONCE), cb)
    else if (!jump && (isUsedByCount(item) || item.type === ItemTypeEnums.PIECES))
      UIMgr.dispatch(UIEnums.QUICKTIP, 'QUICKTIP', { id, num, cb })
    else {
      // The calls below take no callback, so the chain moves on here. This replaces this.item,
      // which is why id and jump were read before.
      this.showNext()
      if (jump) UserModel.instance.itemWay(jump)
      else TipMgr.itemTip(id)
    }
  }
}
