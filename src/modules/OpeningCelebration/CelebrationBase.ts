/*
 * Keeps the menu of the opening celebration for the pages that extend it. The menu lists the
 * entries of the celebration group, and the one whose id equals the subclass's `curActivityId` is
 * drawn as current. A tap on another entry opens its window and hands it the callback that hides
 * this page. A subclass that overrides `init` or `flushData` has to call the base method, or the
 * menu is not filled there.
 */
import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, type WindowId } from '#koru/ui/window.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ActivityGroup } from '#model/scene/activities.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { edgeShift, screenEdge } from '#utils/screenEdges.ts'
import { writeLabel } from './writeLabel.ts'

type Entry = ReturnType<typeof SceneModel.activityOPenList>[number]

/** The windows that take the frame over from each other. Any other one is shown in the usual way. */
const PAGES: readonly WindowId[] = [UIEnums.CELEBRATIONCHALLENGE]

/** A page of the opening celebration, with the menu that leads to the others. */
export abstract class CelebrationBase extends UIBase {
  protected abstract readonly curActivityId: number
  /** The page's own place in the menu. */
  protected menuIndex = -1
  /**
   * The handler calls `entry()` at the tap, not while the row is being bound. A subclass's fields
   * are set only after this one, so `curActivityId` cannot be read here yet.
   */
  private readonly menu = new BoundRows<Entry>(this.need('menu/view/content'), (row, entry) => {
    this.tap(row, () => this._onMenu(entry()))
  })

  override init(): void {
    this.popup = Entrance.POP
    this.tap('tiitle/btn_kaifuqindian', this.hide)
    this.scheduleOnce(() => this._onInit())
  }

  override jump(_page: number): void {
    this.popup = Entrance.NONE
    this.show()
  }

  override flushData(): void {
    this._initMenu()
  }

  protected _onInit(): void {
    this._initMenu()
    this._autoUI()
  }

  private _initMenu(): void {
    const entries = SceneModel.activityOPenList(ActivityGroup.CELEBRATION)
    // This is -1 while the page's own activity is not among the entries.
    this.menuIndex = entries.findIndex(({ id }) => id === this.curActivityId)
    this.menu.fill(entries, (row, entry) => this.drawEntry(row, entry))
  }

  private drawEntry(row: Node, { id, activityId, label, name }: Entry): void {
    const isCurrent = id === this.curActivityId
    // The two pictures count the opposite way: the current entry takes ground 1 but flag 2.
    row.need('', Sprite).src = `ui/CelebrationPublic#btn_kaifuqindian_fenlan${isCurrent ? 1 : 2}`
    row.need('flag', Sprite).src = `ui/CelebrationPublic#${label}${isCurrent ? 2 : 1}`
    writeLabel(row.need('lab_1', Label), name, { color: isCurrent ? '#8e501e' : '#ffe3c3' })
    const window = SceneModel.activityUIMap[activityId]
    if (id) RedMgr.bindAtyRed(id, row.need('red'), window)
    else RedMgr.bindRed(RedMgr.EIGHTDAY, row.need('red'), window)
  }

  /**
   * The page's own entry and entries without a window do nothing.
   */
  private _onMenu({ id, activityId }: Entry): void {
    const window = SceneModel.activityUIMap[activityId]
    if (id === this.curActivityId || !window) return
    const leave = this.whileOpen(this.hide)
    if (PAGES.includes(window)) UIMgr.jumpPage(window, 0, leave)
    else UIMgr.show(window, leave)
  }

  private _autoUI(): void {
    // This shift is relative, so a second run would move the title again; the menu's x is set
    // outright.
    this.need('tiitle').x -= edgeShift()
    const menu = this.need('menu')
    menu.x = menu.width / 2 - screenEdge()
  }
}
