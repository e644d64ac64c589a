import { Label, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { Global } from '#src/Global.ts'
import { int } from '#utils/num.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'
import { StorePage } from './StorePage.ts'
import { StoreToggleMgr } from './StoreToggleMgr.ts'

const PAGES = ['task', 'redeem', 'shop', 'rank', 'preview']
const MENU_SHIFT = 4
/** Their layers lie above that of the window that tells of the next event. */
const CONFIRMATIONS = [UIEnums.STOREACTIVITYREDEEMTIP, UIEnums.ACTIVITYSHOPBUYTIP, UIEnums.PAYGIFTPACKCOMFIRMTIP]

/** The window of the store rotation: the side menu, and a page for each of its items. */
export class StoreActivity extends UIBase {
  /** The page that shows, from 1 on. */
  private _tab = 1
  private readonly _toggleMgr = new StoreToggleMgr(this.need('menuGroup'), item => this.onToggleHandler(item))

  override init(): void {
    this.popup = Entrance.POP
    StoreActivityModel.instance.refreshCurActivityId()
    this.tap('title/btn_common_back', this.hide)
    this.hear('STOREACTIVITYCHAGE', this.activityChangHandler)
    if (Global.isLong) {
      placeTitle(this.need('title'))
      this.need('menuGroup').x = this.need('title').x - MENU_SHIFT
    }
  }

  override onLoad(): void {
    RedMgr.bindRed(RedMgr.STOREACTTASk, this._toggleMgr.content.need('item1/red'), UIEnums.STOREACTIVITY)
  }

  override start(): void {
    this.refreshActName()
    this.refreshView()
  }

  /** Another event may have begun. */
  override flushData(): void {
    this.refreshActName()
    for (const component of this.need(PAGES[this._tab - 1] ?? '').components) {
      if (component instanceof StorePage) component.load()
    }
  }

  private onToggleHandler(item: Node): void {
    this._tab = int(item.name.slice('item'.length))
    if (!StoreActivityModel.instance.checkActivityValid()) this.refreshActName()
    this.refreshView()
  }

  private refreshActName(): void {
    this._toggleMgr.content.need('item1/nameLbl', Label).text = StoreActivityModel.instance.activityName
  }

  private refreshView(): void {
    for (const [index, page] of PAGES.entries()) this.need(page).active = index + 1 === this._tab
  }

  /** The server says so when it refuses what was asked of an event that is over. */
  private activityChangHandler(): void {
    for (const confirmation of CONFIRMATIONS) UIMgr.hide(confirmation)
    UIMgr.show(UIEnums.STOREACTIVITYCHANGETIP)
  }

  override hide(): void {
    RedMgr.updateRed(RedMgr.STOREACT)
    super.hide()
  }
}
