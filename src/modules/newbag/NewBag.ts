/*
 * Shows one tab's entries in a grid with a detail panel beside it, and starts the actions that the
 * panel's buttons offer. The path is the same for each tab: `readEntries` fetches the entries, the
 * grid draws them, and `select` picks one and fills the matching panel. `entries`, `tabIndex` and
 * `selected` are shared by all of these, so the entries must be read before the grid or the
 * selection is updated. Eggs differ from other items in that a batch is hatched one request at a
 * time, with the remainder kept in `eggBatch`.
 */
import { playClick } from '#common/AudioBtn.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { creatureLimit } from '#modules/creatur/rules.ts'
import { type BagEntry, BagGrid } from './BagGrid.ts'
import { BagItemCompose } from './BagItemCompose.ts'
import { BagItemUse } from './BagItemUse.ts'
import { showEquipInfo, showItemInfo, showPillInfo, showSoulInfo } from './details.ts'
import { eggBatch } from './eggs.ts'
import { BagPage, type Item, isChoiceChest, MAX_AT_ONCE, ownedCount, piecesPerResult } from './items.ts'
import { composeItem, useItem } from './requests.ts'
import { BAG_TABS, entriesOf } from './tabs.ts'

const TAB_SOUND = 3002
const TABS = 'btns/view/content'

/** What the player owns, by kind, and what he can do with it. */
export class NewBag extends UIBase {
  static get openCount(): number {
    return eggBatch.openCount
  }

  private readonly grid = this.need('scrollView', BagGrid)
  private readonly usePanel = this.need('use', BagItemUse)
  private readonly composePanel = this.need('compose', BagItemCompose)
  private tabIndex = 0
  private entries: BagEntry[] = []
  private selected = 0

  override init(): void {
    this.popup = Entrance.POP
    this.hear('UPDATENEWBAG', this.updateView)
    this.hear('COMMONITEMCHANGE', this.updateCounts)
    // The hatch window's closing carries the id of the egg to go on with, which keeps a batch
    // running.
    this.hear('NEWCREATURTIPCLOSE', egg => {
      this.updateView()
      this.hatch(egg)
    })
    this.grid.onSelect = index => this.select(index)
    this.usePanel.onUse = (item, count) => this.use(item, count)
    this.tap('blackBg', this.hide)
    for (const index of BAG_TABS.keys()) this.tap(`${TABS}/btn${index + 1}`, () => this.chooseTab(index))
    this.bindDetails()
  }

  private bindDetails(): void {
    // The entry is looked up at the moment of the tap, so one binding serves whatever is selected
    // then; on an empty tab the tap does nothing.
    const withItem = (act: (item: Item) => void) => () => {
      const entry = this.entries[this.selected]
      if (entry) act(entry.item)
    }
    const ifUsable = (act: (item: Item) => void) => withItem(item => SceneModel.itemCheckIsCanUse(item.id) && act(item))
    const jump = ({ jump }: Item) => jump && UserModel.instance.itemWay(jump)
    const leaveFor = (window: UIEnums) => () => UIMgr.show(window, this.whileOpen(this.hide))
    // Both panels have these two buttons under the same names.
    for (const panel of ['iteminfo', 'alchemyInfo']) {
      this.tap(`${panel}/useBtn`, ifUsable(jump))
      this.tap(`${panel}/pulic_btn_path`, withItem(showSources))
    }
    this.tap(
      'iteminfo/pulic_btn_open',
      ifUsable(item => this.open(item)),
    )
    this.tapRequest(
      'iteminfo/pulic_btn_conflate',
      ifUsable(item => this.compose(item)),
    )
    this.tap('iteminfo/pulic_btn_weapon', leaveFor(UIEnums.WORKSHOPYIBAO))
    this.tap('equipinfo/btn_common_yellow', leaveFor(UIEnums.HEROEQUIP))
    this.tap('equipinfo/btn_common_red', () => UIMgr.show(UIEnums.WORKSHOPCOMPOSE))
    this.tap(
      'soulinfo/btn_common_yellow',
      withItem(({ id }) => TipMgr.itemWay(id)),
    )
    this.tap('soulinfo/btn_common_red', withItem(jump))
    this.tapRequest('soulinfo/suo', this.toggleLock)
    this.tap('dk_common_juese/way/pulic_btn_zi', showSoulSources)
  }

  /**
   * An index without a tab falls back to the first. The old selection is kept, and `select` clamps
   * it to the new tab's length.
   */
  override jump(tabIndex: number): void {
    this.tabIndex = BAG_TABS[tabIndex] ? tabIndex : 0
    if (this.isShow) this.updateView()
    this.show()
  }

  override start(): void {
    RedMgr.bindRed(RedMgr.CREATURBAG, this.need(`${TABS}/btn5/red`), UIEnums.NEWBAG)
    this.updateView()
  }

  private get tab(): (typeof BAG_TABS)[number] {
    return BAG_TABS[this.tabIndex] ?? BAG_TABS[0]
  }

  private chooseTab(index: number): void {
    MsgMgr.emit('SOUND', TAB_SOUND)
    // A tap on the open tab just moves the selection to the first entry, without rebuilding the
    // cells.
    if (index === this.tabIndex) return void this.select(0)
    this.tabIndex = index
    // Must come before `updateView`, which ends by selecting this index.
    this.selected = 0
    this.updateView()
  }

  updateView(): void {
    for (const index of BAG_TABS.keys()) {
      showEdgeTab(this.need(`${TABS}/btn${index + 1}`), `lb_${index + 1}`, index === this.tabIndex)
    }
    this.readEntries()
    // The callback comes after the last of the seven rows of pooled cells (42 cells, six to a
    // row), not on return from this call.
    this.grid.showEntries(this.entries, () => {
      this.need('mask').active = false
    })
    // Later rows are not built yet at this point; their cells take over the selection when the
    // grid draws them.
    this.select(this.selected)
  }

  override flushData(): void {
    this.updateCounts()
  }

  /** Items have changed by something else than the player's own tap here: he keeps his place and his selection. */
  private updateCounts(): void {
    // Taken before `readEntries` replaces the list, as the index alone may point at another entry
    // afterwards.
    const before = this.entries[this.selected]
    this.readEntries()
    this.grid.updateEntries(this.entries)
    // Souls of one kind share an item, so the soul's id decides between them; for plain items both
    // ids are undefined and match. If the entry is gone, its index is kept and clamped: with 9
    // entries left, index 9 becomes 8.
    const index = this.entries.findIndex(({ item, soul }) => item === before?.item && soul?.id === before.soul?.id)
    this.select(index < 0 ? this.selected : index)
  }

  private readEntries(): void {
    this.need(`${TABS}/btn1/red`).active = RedMgr.box()
    this.need('top/lb_1', Label).text = UserModel.instance.formatCoin
    this.need('top/lb_2', Label).text = UserModel.instance.gold
    this.entries = entriesOf(this.tab.page)
    this.need('dk_beibao_dibu').active = this.tab.page !== BagPage.SOULS || this.entries.length === 0
  }

  private select(index: number): void {
    // For an empty list the inner minimum is -1 and the result 0, so `entry` below is undefined
    // and the empty notice appears.
    this.selected = Math.max(0, Math.min(index, this.entries.length - 1))
    this.grid.select(this.selected)
    const entry = this.entries[this.selected]
    // Compared by panel name and not by tab index, so that tabs can share a panel.
    for (const { panel } of BAG_TABS) this.need(panel).active = entry !== undefined && panel === this.tab.panel
    this.need('dk_common_juese').active = !entry
    this.need('dk_common_juese/nothing', Label).text = this.tab.emptyText()
    this.need('dk_common_juese/way').active = this.tab.page === BagPage.SOULS
    const isLocked = entry && !SceneModel.checkItemUseCondition(entry.item.id)
    this.need('unlockLbl', Label).text = isLocked ? (entry.item.clew ?? '') : ''
    // Everything above also has to run for an empty tab, to hide the panels and clear the lock
    // text.
    if (!entry) return
    const panel = this.need(this.tab.panel)
    if (entry.soul) showSoulInfo(panel, entry.item, entry.soul)
    else if (this.tab.page === BagPage.EQUIPMENT) showEquipInfo(panel, entry.item)
    else if (this.tab.page === BagPage.PILLS) showPillInfo(panel, entry.item)
    else showItemInfo(panel, entry.item)
  }

  private open(item: Item): void {
    if (isChoiceChest(item)) TipMgr.openSelectBox(item.id, Math.min(ownedCount(item), MAX_AT_ONCE))
    else this.usePanel.show(item)
  }

  private use(item: Item, count: number): void {
    // Only eggs go on to `hatch`; other items are used up in a single request for the whole count.
    if (item.bagType !== BagPage.CREATURES) return void useItem(item, count, this.whileOpen(this.updateView))
    eggBatch.openCount = count
    this.hatch(item.id)
  }

  private hatch(dropId: number): void {
    // Checked before each egg, so a batch stops as soon as the creatures reach the limit, and its
    // remainder is dropped.
    if (SceneModel.haveScreaturList().length >= creatureLimit()) {
      TipMgr.langTip(1637 /* 灵兽数量已达上限 */)
      eggBatch.openCount = 0
      return
    }
    // The rest waits again only once this egg has hatched: a refusal, a lost request or a closed bag ends the batch.
    const rest = eggBatch.openCount - 1
    // A batch of 3 thus reads 0 while the first request is under way and 2 after its reply.
    eggBatch.openCount = 0
    const goOn = this.whileOpen(() => {
      eggBatch.openCount = rest
      this.updateView()
    })
    // `goOn` restores the remainder before the hatch window is opened, so that window finds the
    // count already up to date. The red dot and the window do not depend on the bag still being
    // open.
    Http.send(13471, { dropId }, ({ creatur }) => {
      RedMgr.updateRed(RedMgr.BAG)
      goOn()
      const fromData = { state: 'bag', dropId }
      UIMgr.dispatch(UIEnums.NEWCREATURTIP, 'NEWCREATURTIP', { creaturData: creatur, fromData })
    })
  }

  private compose(item: Item): void {
    // At 10 pieces per result, 9 pieces give a message, 10 to 19 are combined at once, and from 20
    // on the panel asks how often.
    const possible = Math.floor(ownedCount(item) / piecesPerResult(item))
    if (possible === 0) TipMgr.langTip(1427 /* 所需道具不足 */)
    else if (possible === 1) composeItem(item, 1, this.whileOpen(this.updateView))
    else this.composePanel.show(item, ownedCount(item))
  }

  private toggleLock(): void {
    const soul = this.entries[this.selected]?.soul
    if (!soul) return
    // The soul's present lock state picks the request: 10515 if it is locked, 10514 if not.
    this.request(soul.lock ? 10515 : 10514, { id: soul.id }, () => {
      // The index is searched for again, since the list may have been reread while the request
      // ran. If the soul is no longer listed, -1 matches no cell and `refresh` does nothing.
      this.grid.refresh(this.entries.findIndex(entry => entry.soul?.id === soul.id))
      this.select(this.selected)
    })
  }
}

function showSources({ id }: Item): void {
  playClick()
  TipMgr.itemWay(id)
}

/** A player without souls is shown where the plainest one is to be had. */
function showSoulSources(): void {
  // Whole-number keys are walked in ascending order, so this finds the soul item with the lowest
  // key.
  const soul = Object.values(DBMgr.data.itemsDB).find(({ bagType }) => bagType === BagPage.SOULS)
  if (soul) TipMgr.itemWay(soul.id)
}
