/*
 * Lists the ancient and special treasures under three tabs, each with its own test of what belongs
 * there. One set of entry objects is made with the page; a change of tab filters, retags and sorts
 * them, then hands them to the scroll view. Events from activating and upgrading either redraw the
 * cells in place or rebuild the list when its length changes. The page also asks for a refresh at
 * the moment when the next limited treasure runs out.
 */
import { Label, Sprite } from '#engine'
import { TreasureKind } from '#enums/TreasureKind.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { outwardShift } from '#utils/screenEdges.ts'
import { ListTab, type TreasureEntry } from './GubaoItem.ts'
import { GubaoModel } from './GubaoModel.ts'
import { Page, TreasurePage } from './TreasurePage.ts'

const belongsTo: Readonly<Record<ListTab, (id: number) => boolean>> = {
  // A treasure that the player lacks but can activate is listed here too, and sort() puts it
  // first.
  [ListTab.OWNED]: id => UserModel.instance.gubaoMap[id] !== undefined || RedMgr.gubaoActiveRed(id),
  [ListTab.COMPENDIUM]: () => true,
  [ListTab.CAN_STAR_UP]: id => RedMgr.gubaoLianhuaRed(id),
}

/** The player's ancient and special treasures, and all that there are. */
export class Gubao extends TreasurePage {
  protected _pageIndex: Page = Page.TREASURES
  private readonly list = this.need('gubao/scrollView', UIScrollView<TreasureEntry>)
  private _tag: ListTab = ListTab.OWNED
  /**
   * The order here, ancient before special, is the last tie-break in sort().
   */
  private readonly _page2GubaoList = [TreasureKind.ANCIENT, TreasureKind.SPECIAL]
    .flatMap(kind => DBMgr.gubaoTypeMap[kind] ?? [])
    .map(({ id }): TreasureEntry => ({ id, tag: ListTab.OWNED }))
  private _curGubaoTagList: TreasureEntry[] = []

  override init(): void {
    // An activated treasure no longer waits, so its place in the order can change.
    this.hear('GUBAOACTIVITYFINISH', () => {
      this.sort(this._curGubaoTagList)
      this.list.flush()
    })
    this.hear('GUBAOZHULINGFINISH', () => this.list.flush())
    this.hear('GUBAOUPGRADEFINISH', this.showStarUp)
    for (const tab of Object.values(ListTab)) this.tap(`gubao/tag/btn${tab}`, () => this.chooseTab(tab))
  }

  override start(): void {
    super.start()
    this.need('gubao/tag').x += outwardShift()
    this.refreshList()
    this.awaitExpiry()
    GubaoModel.gubaoRedShowNum += 1
    RedMgr.bindRed(RedMgr.GUBAOLH, this.need('gubao/tag/btn3/red'), UIEnums.GUBAO)
  }

  private chooseTab(tab: ListTab): void {
    // A tap on the current tab keeps the scroll position and the count below.
    if (tab === this._tag) return
    this._tag = tab
    this.refreshList()
    GubaoModel.gubaoLianPageredNum += 1
  }

  /**
   * The default is worked out at the call, so _tag must be set before.
   */
  private refreshList(entries = this.entriesOfTab()): void {
    for (const tab of Object.values(ListTab)) {
      const frame = tab === this._tag ? 'dk_gubao_xiaoxuanzhong' : 'dk_gubao_xiaoweixuanzhong'
      this.need(`gubao/tag/btn${tab}`, Sprite).src = `ui/GuBao#${frame}`
    }
    this._curGubaoTagList = entries
    this.list.setDataList(entries)
    this.list.moveTo(0)
    this.need('gubao/tip_not').active = !entries.length
    this.need('gubao/tip_not/lb', Label).text = DBMgr.getLang(this._tag === ListTab.OWNED ? 1587 : 1588)
  }

  private entriesOfTab(): TreasureEntry[] {
    const entries = this._page2GubaoList.filter(({ id }) => belongsTo[this._tag](id))
    // The entries are shared between the tabs, so the tag has to be set anew at each change.
    for (const entry of entries) entry.tag = this._tag
    return this.sort(entries)
  }

  private sort(entries: TreasureEntry[]): TreasureEntry[] {
    const waits = ({ id }: TreasureEntry) => Number(this._tag === ListTab.OWNED && RedMgr.gubaoActiveRed(id))
    const quality = ({ id }: TreasureEntry) => DBMgr.data.GubaoDB[id]?.quality ?? 0
    const place = (entry: TreasureEntry) => this._page2GubaoList.indexOf(entry)
    // Each later key counts only when the earlier ones give 0. Two entries of quality 5 at places
    // 3 and 7 give 0, then 3 - 7 = -4, so the one at place 3 comes first.
    return entries.sort((a, b) => waits(b) - waits(a) || quality(b) - quality(a) || place(a) - place(b))
  }

  override flushData(): void {
    this._curGubaoTagList = this.entriesOfTab()
    this.list.setDataList(this._curGubaoTagList)
    this.awaitExpiry()
  }

  /** Some treasures are the player's only for a time. */
  private awaitExpiry(): void {
    const { gubaoMap, servertime } = UserModel.instance
    // With the server time at 100, ends of 90, 130 and 200 leave 130 and 200, and the refresh is
    // set for 130. flushData() then calls this again for 200. Without an end there is no refresh
    // to set, as the minimum of nothing is Infinity.
    const ends = Object.values(gubaoMap).flatMap(({ expireTime = 0 }) => (expireTime > servertime ? expireTime : []))
    if (ends.length) this.flushAt(Math.min(...ends))
  }

  private showStarUp(): void {
    if (this._tag === ListTab.COMPENDIUM) return
    const entries = this._tag === ListTab.CAN_STAR_UP ? this.entriesOfTab() : this._curGubaoTagList
    if (entries.length !== this._curGubaoTagList.length) this.refreshList(entries)
    else {
      // The array is changed in place and the list is not moved to its top. On the owned tab both
      // names mean the same array; its entries are spread before the splice removes them, so none
      // is lost.
      this._curGubaoTagList.splice(0, entries.length, ...entries)
      this.list.flush()
    }
  }
}
