/*
 * Gives a pay window its list of tabs and three currency slots. `init` calls `initSeting` first,
 * because the currencies, the highlighted tab and the red dots depend on the `moduleName` set
 * there, and leaves tabs and amounts to a scheduled callback. Choosing another tab raises
 * `_isCkickMenu` and passes `hide` to the jump as its callback. `hide` reads that flag to tell a
 * change of tab from a plain close.
 */
import { smallIconOf } from '#common/costs.ts'
import { Label, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, type WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'

/** What the pay windows share: the tabs that lead from one to the other, and the currency bar. Its prefab is `<PayFrame>`. */
export class PayUIBase extends UIBase {
  /** The window closes because another tab was chosen. */
  protected _isCkickMenu = false
  protected readonly huobiIds: number[] = [ItemEnums.COIN, ItemEnums.GOLD, ItemEnums.VOUCHER]
  protected moduleName: WindowId | undefined
  private readonly slots = [1, 2, 3].map(slot => this.need(`huobi/item${slot}`))
  private readonly menu = this.need('menueScrv/view/content')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.initSeting()
    // This has to stand between `initSeting` and the loop below, which fixes each slot's icon and
    // add button to the item it finds. The array belongs to the instance, so other windows keep
    // COIN in front.
    if (this.moduleName === UIEnums.PAYREWARD) this.huobiIds[0] = ItemEnums.RECHARGE_POINT
    this.hear('COMMONITEMCHANGE', this.updateHuoBi)
    for (const [index, slot] of this.slots.entries()) {
      const item = this.huobiIds[index] ?? 0
      slot.need('icon', Sprite).src = smallIconOf(item)
      this.tap(slot.need('add'), () => this.on_btnAdd_tap(item))
    }
    this.scheduleOnce(() => {
      this._initMenu()
      this.updateHuoBi()
    })
  }

  /** Each window sets its `moduleName` here. */
  protected initSeting(): void {}

  private _initMenu(): void {
    fillRows(this.menu, SceneModel.openPayUIList(), (tab, { moduleName, nameId, red }) => {
      const isCurrent = moduleName === this.moduleName
      const title = tab.need('nameLbl', Label)
      title.text = DBMgr.getLang(nameId)
      title.outlined = isCurrent
      title.node.color = isCurrent ? '#ffeccf' : '#a36a2f'
      tab.need('selected').active = isCurrent
      if (red) RedMgr.bindRed(red, tab.need('red'), this.moduleName)
      this.tap(tab, () => this._onMeniuBtn(moduleName))
    })
  }

  override jump(page: number): void {
    super.jump(page)
    this.popup = Entrance.NONE
    this.show()
  }

  private _onMeniuBtn(window: WindowId): void {
    // Without this, a tap on the current tab would raise the flag and hand this window's own
    // `hide` to the jump.
    if (window === this.moduleName) return
    this._isCkickMenu = true
    UIMgr.jumpPage(window, 0, this.whileOpen(this.hide))
  }

  updateHuoBi(): void {
    for (const [index, slot] of this.slots.entries()) {
      slot.need('label', Label).text = UserModel.instance.getItemNumFormat(this.huobiIds[index] ?? 0)
    }
  }

  private on_btnAdd_tap(item: number): void {
    TipMgr.itemWay(item)
  }

  override hide(): void {
    super.hide()
    // After a change of tab the saved value is kept; a plain close drops it. The flag is then
    // lowered, so that the next close counts as plain again.
    if (!this._isCkickMenu) SceneModel.jumpPreUISave = undefined
    this._isCkickMenu = false
  }
}
