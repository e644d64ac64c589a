import { Label, type Node, Sprite, type TouchInfo } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { MenuEntry } from '#koru/ui/DynamicMenu.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { nameText } from '#utils/nameText.ts'

/** An open activity of a group, with its template. */
export type TabEntry = MenuEntry & { readonly activityId: number }

/** A page of a group that has no window of its own: each page carries the group's tabs. Its prefab is `<WelfareFrame>`. */
export abstract class TabGroupPage extends UIBase {
  /** The row of `activityDB` that the page shows, or all that it may show. A field or an accessor pair. */
  abstract curActivityId: number | readonly number[] | undefined
  /** `parameter1` of the group's activities. */
  protected abstract readonly group: number
  protected readonly _title = this.need('title')
  /** The page closes because another tab was chosen. */
  protected _isCkickMenu = false
  private readonly tabs = new BoundRows<TabEntry>(this.need('menuGroup/scrollView/view/content'), tab =>
    this.tap(tab, this._onMenu),
  )

  protected abstract bindBadge(entry: TabEntry, badge: Node): void
  protected abstract openPage(entry: TabEntry): void

  override init(): void {
    this.popup = Entrance.POP
    this._title.active = false
    this.tap('title/btn_common_back', this.onClose)
    // by the next frame a jump has said which activity is meant
    this.scheduleOnce(() => this._onInit())
  }

  override jump(_page: number): void {
    this.popup = Entrance.NONE
    this.show()
  }

  private _onInit(): void {
    this._initMenu()
    this._autoUI()
  }

  protected _initMenu(): void {
    this.tabs.fill(SceneModel.activityOPenList(this.group), (tab, entry) => {
      const { name, label } = entry
      const isCurrent = this.isCurrent(entry)
      const title = tab.need('nameLbl', Label)
      title.text = nameText(name)
      title.outlined = isCurrent
      title.node.color = isCurrent ? '#ffeccf' : '#ffffff'
      tab.need('selected').active = isCurrent
      tab.need('dianImg').active = isCurrent
      tab.need('flag').active = label !== ''
      if (label) tab.need('flag', Sprite).src = `ui/public2#${label}`
      this.bindBadge(entry, tab.need('red'))
    })
  }

  /** The group may have gained and lost activities. */
  override flushData(): void {
    this._initMenu()
    this.start?.()
  }

  private isCurrent({ id }: TabEntry): boolean {
    return [this.curActivityId].flat().includes(id)
  }

  private _onMenu({ currentTarget }: TouchInfo): void {
    const entry = this.tabs.shown.find(([tab]) => tab === currentTarget)?.[1]
    // two quick taps would open two pages, one above the other
    if (!entry || this.isCurrent(entry) || UIMgr.isLoading) return
    this._isCkickMenu = true
    this.openPage(entry)
  }

  private _autoUI(): void {
    this._title.active = true
  }

  override hide(): void {
    if (!this._isCkickMenu) SceneModel.jumpPreUISave = undefined
    this._isCkickMenu = false
    super.hide()
  }

  /** The back button returns to the window that sent the player here, unless that is locked by now. */
  protected onClose(): void {
    const back = SceneModel.jumpPreUISave
    if (back && back !== this.uiname && SceneModel.checkFunction(back, false))
      UIMgr.show(back, this.whileOpen(this.hide))
    else this.hide()
  }
}
