/*
 * Hosts the event's pages in a single layer, next to a menu of activities. The opening event names
 * the activity to begin with; a menu tap or a jump event changes it later. Each change marks the
 * entries anew, empties the layer and loads the prefab that actyMap gives for the activity. Pages
 * are separate UIBase windows that this one creates and initialises itself.
 */
import { Label, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { nameText } from '#utils/nameText.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

type Activity = Row<'activityDB'>

const CHOSEN_COLOR = '#ffeccf'
const BADGE_GROUP = 'NewHeroActy'

/** Shows the event's pages, one at a time, beside a menu of those that still run. */
export class NewHeroActySub extends UIBase {
  /** The prefab of each page, by its activity. */
  private readonly actyMap: Readonly<Partial<Record<number, WindowId>>> = {
    29001: UIEnums.ASCENDINGSTARACTY,
    35001: UIEnums.NEWHEROACTYPACKAGE,
    36001: UIEnums.NEWHEROACTYWEEKLYCARD,
    37001: UIEnums.NEWHEROACTYWEALFARE,
    38001: UIEnums.NEWHEROACTYSHOP,
  }
  /** The activities whose entries carry a badge. */
  private readonly redArr: readonly number[] = [29001, 32001, 36001, 37001, 38001]
  /**
   * Read once, when the window is built. Later refreshes only decide which of these entries are
   * visible.
   */
  private readonly openActyListArr = NewHeroActyModel.getNewHeroActyOpenPage()
  private readonly actyLayer = this.need('actyLayer')
  private readonly menu = new BoundRows<Activity>(this.need('menuGroup/scrollView/view/content'), (entry, activity) =>
    this.prepareEntry(entry, activity()),
  )
  private curActivityId = 0

  override init(): void {
    this.fullScreen = true
    this.openOn('NEWHEROACTYSUB', activity => {
      this.curActivityId = activity
    })
    this.hear('NEWHEROACTYSUBJUMP', activity => this.jump(activity))
    this.tap('title/btn_common_back', this.hide)
  }

  override onLoad(): void {
    placeTitle(this.need('title'))
    this.showMenu()
    this.showPage()
  }

  /** The event may have begun anew. */
  override flushData(): void {
    // Only the menu is filled again; the page on show stays, even if its own activity has ended.
    this.showMenu()
  }

  private prepareEntry(entry: Node, { id, name }: Activity): void {
    entry.need('nameLbl', Label).text = nameText(name)
    // Entries outside redArr get no badge binding, so their badge is switched off by hand.
    if (this.redArr.includes(id)) RedMgr.bindAtyRed(id, entry.need('red'), BADGE_GROUP)
    else entry.need('red').active = false
    // Goes through choose, so that a tap on the entry already chosen does not load its page again.
    this.tap(entry, () => this.choose(id))
  }

  private showMenu(): void {
    this.menu.fill(this.openActyListArr, (entry, { id }) => {
      entry.active = !NewHeroActyModel.isActyOver(id)
    })
    this.markEntries('#ffffff')
  }

  private markEntries(otherColor: string): void {
    for (const [entry, { id }] of this.menu.shown) this.markEntry(entry, id === this.curActivityId, otherColor)
  }

  private markEntry(entry: Node, isChosen: boolean, otherColor: string): void {
    entry.need('selected').active = entry.need('dianImg').active = isChosen
    const name = entry.need('nameLbl', Label)
    name.outlined = isChosen
    name.node.color = isChosen ? CHOSEN_COLOR : otherColor
  }

  private choose(activity: number): void {
    if (activity !== this.curActivityId) this.jump(activity)
  }

  /**
   * Unlike choose, this loads the page again even if the activity is already the current one.
   */
  override jump(activity: number): void {
    this.curActivityId = activity
    this.markEntries('#dfe2e5')
    this.showPage()
  }

  private showPage(): void {
    // Kept for the callback below to compare. If 38001 is chosen while 35001 is still loading, the
    // callback of 35001 finds 38001 as the current one and adds nothing.
    const activity = this.curActivityId
    const page = this.actyMap[activity]
    // Emptied before the load begins: an activity without a prefab then leaves no stale page
    // behind, and the callback can tell by the layer's children whether a page is already in
    // place.
    this.actyLayer.clear()
    if (!page) return
    ResMgr.loadPrefab(
      page,
      this.whileOpen(prefab => {
        // another page may have been chosen while this one was loading, or the same one twice
        if (activity !== this.curActivityId || this.actyLayer.children.length) return
        const node = ResMgr.instantiatePrefab(prefab)
        // Comes before the node joins the layer, so the page has its listeners by the time it is
        // part of the window.
        node.need('', UIBase).init()
        this.actyLayer.add(node)
      }),
    )
  }

  override hide(): void {
    super.hide()
    RedMgr.updateRed(RedMgr.NEWHEROACTYPACKAGE)
  }
}
