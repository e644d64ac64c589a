/*
 * Runs the ornament window, with one path of code for all tabs; the `OrnamentKind` of a tab
 * supplies its rows, requests, events and field names. `showTab` loads the player's records, and
 * `showList` sorts the rows and leaves both in static fields, where the cells find them. A tapped
 * cell writes its index there and emits the kind's event, on which the window flushes the list and
 * redraws the right panel. Closing tells the server which tabs were visited.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { Label, Skeleton } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'
import type { OwnedOrnament, OwnedOrnaments } from './messages.ts'
import { avatars, frames, models, type Ornament, type OrnamentKind, ornamentKinds, titles } from './ornamentKinds.ts'
import { Sheet } from './Sheet.ts'

const TAB_TEXT = { chosen: '#ffffff', other: '#524c39' }

/** The player tries on avatars, frames, titles and models, and wears those that he owns. */
export class MyOrnamentChange extends Sheet {
  // What the cells share with the window. Each kind of `ornamentKinds` names its three fields.
  static headsTbArr: Ornament[] = []
  static headsFramesTbArr: Ornament[] = []
  static headsTitleTbArr: Ornament[] = []
  static HeadsModelTbArr: Ornament[] = []
  /**
   * The four selections are positions in the sorted lists, not ids, so they mean something only
   * together with the list stored at that moment.
   */
  static headsSelectIdx = 0
  static headFrameSelectIdx = 0
  static titleSelectIdx = 0
  static modelSelectIdx = 0
  static rspdHeadsMap: OwnedOrnaments = {}
  static rspdHeadsFrameMap: OwnedOrnaments = {}
  static rspdHeadsTitleMap: OwnedOrnaments = {}
  static rspdHeadsModelMap: OwnedOrnaments = {}

  private curTabIndex = 0
  /**
   * Tabs visited since the window was made; `hide` turns them into the tags that it sends.
   */
  private readonly _openTab = new Set<number>()
  private readonly right = this.need('right')

  /** The selected row of a tab, and the player's record of it if he owns it. */
  static selection(kind: OrnamentKind): { row?: Ornament; record?: OwnedOrnament } {
    // An empty list or an index past its end gives no row, and then no record either, so callers
    // must be ready for both to be missing.
    const row = MyOrnamentChange[kind.list][MyOrnamentChange[kind.selected]]
    return { row, record: row && MyOrnamentChange[kind.owned][row.id] }
  }

  override init(): void {
    super.init()
    for (const [index, kind] of ornamentKinds.entries()) {
      // A tap on the current tab is ignored, since `showTab` would reset its selection and load
      // its list again.
      this.tap(`topTabs/btn${index}`, () => index === this.curTabIndex || this.showTab(index))
      this.hear(kind.selectEvent, this.refresh)
    }
    this.tapRequest('right/btnUse', this.on_btnUse_tap)
  }

  override start(): void {
    this.showTab(0)
  }

  override hide(): void {
    super.hide()
    MsgMgr.emit('CLOSEMYINFOCHANGE')
    const shown = ornamentKinds.filter((_, index) => this._openTab.has(index))
    // After visits to the tabs tagged `headTag` and `titleTag` the message is `{ headTag: 1,
    // titleTag: 1 }`; tabs that weren't opened are left out.
    Http.send(11411, Object.fromEntries(shown.map(({ tag }) => [tag, 1])))
  }

  private get kind(): OrnamentKind {
    return ornamentKinds[this.curTabIndex] ?? avatars
  }

  private listOf({ panel }: OrnamentKind): UIScrollView {
    return this.need(panel, UIScrollView)
  }

  private showTab(chosen: number): void {
    this.curTabIndex = chosen
    this._openTab.add(chosen)
    for (const [index, { panel, badge }] of ornamentKinds.entries()) {
      const tab = this.need(`topTabs/btn${index}`)
      this.need(panel).active = index === chosen
      tab.need('checkmark').active = index === chosen
      tab.need('lb').color = index === chosen ? TAB_TEXT.chosen : TAB_TEXT.other
      RedMgr.bindRed(badge, tab.need('red'), UIEnums.MYORNAMENTCHANGE)
    }
    // Until the reply it would tell of the tab that was left.
    this.right.active = false
    // The kind is held for the callback, because the player may have moved to another tab before
    // the reply comes.
    const { kind } = this
    // Sorting puts the worn ornament first, so position 0 selects it when one is worn and listed.
    MyOrnamentChange[kind.selected] = 0
    kind.load(this.whileOpen(owned => this.showList(kind, owned ?? {})))
  }

  /** What is worn comes first, then what the player has, then the rest. */
  private showList(kind: OrnamentKind, owned: OwnedOrnaments): void {
    const rankOf = (row: Ornament) => {
      if (kind.isWorn(row)) return 0
      // The records decide only for a kind that has no `isWithinReach`. Where that test exists,
      // its false stands and ranks the row last, even if there is a record.
      return (kind.isWithinReach?.(row) ?? owned[row.id]) ? 1 : 2
    }
    // `filter` makes a new array, so the sort leaves the one from `kind.rows()` as it was. The
    // sort is stable: rows of equal rank keep their order.
    const rows = this.getlist(kind.rows(), owned).sort((one, other) => rankOf(one) - rankOf(other))
    // Both shared fields must be filled before the list gets its data, because the cells look up
    // their records and marks through them while drawing.
    MyOrnamentChange[kind.owned] = owned
    MyOrnamentChange[kind.list] = rows
    this.listOf(kind).setDataList(rows)
    this.listOf(kind).moveTo(0)
    // A late reply still fills the list of its own kind, but must not redraw the panel, which now
    // belongs to another tab.
    if (kind === this.kind) this.updateRightPanel()
  }

  /**
   * A row with `show` set is listed only for a player who has a record of it; the others are
   * listed for everyone.
   */
  getlist(rows: readonly Ornament[], owned: OwnedOrnaments): Ornament[] {
    return rows.filter(({ id, show }) => !show || owned[id])
  }

  override flushData(): void {
    this.refresh()
  }

  private refresh(): void {
    this.listOf(this.kind).flush()
    this.updateRightPanel()
  }

  updateRightPanel(): void {
    const { kind, right } = this
    const { row, record } = MyOrnamentChange.selection(kind)
    right.active = !!row
    if (!row) return
    // Exactly one of the three nodes below is on. Being worn comes first, so a worn row without a
    // record still shows as in use.
    const isWorn = kind.isWorn(row)
    right.need('imgUsing').active = isWorn
    right.need('btnUse').active = !isWorn && !!record
    right.need('btnUnget').active = !isWorn && !record
    right.need('conditionLbl', Label).text = kind.howToObtain(row)
    right.need('timeLbl', Label).text = validity(row, record)
    right.need('state1').active = kind !== models
    right.need('state2').active = kind === models
    if (kind === models) this.previewModel(row.id)
    else this.previewAvatar(row.id, record)
  }

  private previewAvatar(id: number, record: OwnedOrnament | undefined): void {
    const { kind } = this
    const user = UserModel.instance
    const head = kind === avatars ? id : user.userPicId
    const title = kind === titles ? id : user.headTitle
    // Only the part being tried on comes from the selected row; the rest is what the player wears.
    // The serial goes with the frame, so a frame that isn't owned is shown without one and doesn't
    // borrow that of the worn frame.
    const [frame, serial] = kind === frames ? [id, record?.ext ?? ''] : [user.userPicFrame, user.userHeadsFrameExt]
    this.right.need('state1/PlayerAvatar', PlayerAvatar).updateView(user.uId, head, 0, frame, title, true, serial)
    this.right.need('state1/noTitle').active = !num(title ?? 0)
  }

  private previewModel(id: number): void {
    const figure = this.right.need('state2/roleSkt', Skeleton)
    const play = this.whileOpen(() => figure.setAnimation(0, ActEnums.IDLE, true))
    ResMgr.loadSpine(UserModel.instance.heroSetQForm(id), figure, play)
  }

  on_btnUse_tap(): void {
    const { row, record } = MyOrnamentChange.selection(this.kind)
    // Wearing needs a record, the same condition under which the button is shown; without one
    // nothing is sent.
    if (row && record) this.kind.wear(row.id, record, this.whileOpen(this.refresh))
  }
}

/**
 * A row without `time` is permanent. Otherwise a record with an end gives the days counted to it,
 * and in other cases the row's own `time` is shown: an unowned ornament with `time` 7 reads 7 and
 * the unit for days.
 */
function validity({ time }: Ornament, record: OwnedOrnament | undefined): string {
  if (!time) return DBMgr.getLang(1919 /* 永久 */)
  return `${record?.endTime ? DateUtil.distanceDay(record.endTime) : time}${DBMgr.getLang(1096 /* 天 */)}`
}
