/*
 * Shows one of three pages, picked by `mainMnueIdx`: two halls of lots, each split into groups by
 * `subMenueIdx`, and the dividends. `updateView` requests both halls together, stores the answer
 * in `AuctionModel` and then draws menu and content from there, so switching groups needs no
 * request. The cells hold no link to this window; they emit events that lead back to `updateView`,
 * `choose` or `updateBonusView`. Each drawing of the lots also sets the time of the next refresh.
 */
import { smallIconOf } from '#common/costs.ts'
import { Label, platform, ScrollView, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { Global } from '#src/Global.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { AuctionModel } from './AuctionModel.ts'
import { AuctionMenu } from './menu.ts'
import type { AuctionListing } from './rules.ts'

/**
 * These are places in the main menu. The first two are also places in `HALLS` and in
 * `subMenueStrArr`; `DIVIDENDS` has no entry in either, which is how `updateContentView`
 * recognises it.
 */
const [GUILD, WORLD, DIVIDENDS] = [0, 1, 2]
const GUILD_SOURCES = 1
/** Of a guild or of the world: where its lots come from, and the picture of its closed gate. */
const HALLS = [
  { from: 'guild', closed: 'unopenImg1' },
  { from: 'world', closed: 'unopenImg2' },
] as const

/** The auction house: the guild's lots, the world's, and the player's share in what his guild has sold. */
export class Auction extends UIBase {
  /**
   * A tap on a group comes back through this callback, while taps on the main entries are bound in
   * `initMenuView`.
   */
  private readonly menu = new AuctionMenu(this.need('menu'), index => this.chooseGroup(index))
  private readonly lots = this.need('panel/scrollView', UIScrollView)
  private readonly dividends = this.need('bonus/scrollView', UIScrollView)
  private mainMnueIdx = GUILD
  private subMenueIdx = 0
  private mainMenueStrArr: string[] = []
  /**
   * Undefined until the first answer has been drawn. `UPDATEAUCTIONVIEW` checks this and forces a
   * rebuild of the menu as long as there are no groups.
   */
  private subMenueStrArr: string[][] | undefined

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    this.mainMenueStrArr = DBMgr.getLang(2244 /* 仙盟拍卖|世界拍卖|拍… */).split('|')
    this.need('coin/icon', Sprite).src = smallIconOf(ItemEnums.GOLD)
    if (Global.isLong) {
      placeTitle(this.need('title'))
      this.need('btnRule').x = this.need('title').x + 100
    }
    this.hear('UPDATEAUCTIONVIEW', rebuild => this.updateView(rebuild || !this.subMenueStrArr))
    this.hear('UPDATEGOLD', this.showGold)
    this.hear('AUCTIONGO', () => this.choose(GUILD))
    this.hear('UPDATEAUCTIONBONUS', this.updateBonusView)
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnRule', () =>
      TipMgr.commonRuleTip(DBMgr.getLang(2246 /* 每日仙盟对决结束后，先… */), this.need('btnRule')),
    )
    this.tap('panel/btnMine', () => UIMgr.show(UIEnums.AUCTIONMINE))
    this.tap('panel/btnRecord', () => UIMgr.show(UIEnums.AUCTIONRECORD))
    this.tap('coin/btnAdd2', () => TipMgr.itemWay(ItemEnums.GOLD))
    this.noteVisit()
  }

  /** The first visit ever ends the badge that invites to it. */
  private noteVisit(): void {
    // The key holds the player's id, so each account on a device has a first visit of its own. The
    // mark is stored before the badge is updated.
    const key = `AuctionEnter${UserModel.instance.uId}`
    if (platform.storage.get(key) === '1') return
    platform.storage.set(key, '1')
    RedMgr.updateRed(RedMgr.GUILDAUCTION)
  }

  override start(): void {
    this.initMenuView()
    this.showGold()
    this.updateView()
    // The end of the duel is known only after this answer, so the next refresh is worked out once
    // more when it arrives.
    GuildDuelModel.sendActiveInfo().then(this.whileOpen(this.awaitNextLots))
  }

  override flushData(): void {
    this.updateView()
  }

  /** Lots are put up when the day's duel ends, and go away when their hours are over. */
  private awaitNextLots(): void {
    const { auctionGuildMap, auctionWorldMap } = AuctionModel.rspdData ?? {}
    const lots = [auctionGuildMap, auctionWorldMap].flatMap(map => Object.values(map ?? {}))
    // Starts and ends count alike, and unknown times become 0, which the filter below drops as
    // past. With a server time of 1000 and the moments 0, 900, 1200 and 1500, the next one is
    // 1200.
    const moments = [GuildDuelModel.activeInfo?.endTime ?? 0, ...lots.flatMap(lot => [lot.startTime, lot.endTime])]
    const next = Math.min(...moments.filter(moment => moment > UserModel.instance.servertime))
    // With nothing ahead, `Math.min` of no values is Infinity, and no refresh is set.
    if (Number.isFinite(next)) this.flushAt(next)
  }

  override jump(main: number): void {
    // An open window has to redraw for the new page. A closed one just keeps the index, because
    // `start` draws the menu and requests the lots.
    if (this.isShow) this.choose(main)
    else this.mainMnueIdx = main
    this.show()
  }

  private showGold(): void {
    this.need('coin/num', Label).text = UserModel.instance.getItemNum(ItemEnums.GOLD)
  }

  initMenuView(): void {
    // The index of a child is taken as the index of the page, so the entries must stand in the
    // order guild, world, dividends.
    for (const [index, entry] of this.need('menu').children.entries()) {
      this.tap(entry.need('mainGroup'), () => this.on_mainMenue_Tap(index))
    }
    RedMgr.bindRed(RedMgr.GUILDAUCTION, this.need(`menu/entry${DIVIDENDS}/mainGroup/red`), UIEnums.AUCTION)
    this.updateMenueView()
  }

  /** Reads anew which groups there are. */
  initSubMenueView(): void {
    this.subMenueStrArr = AuctionModel.getBaseSubMenueStrArr()
    this.updateMenueView()
  }

  updateMenueView(): void {
    this.menu.show(this.mainMenueStrArr, this.subMenueStrArr ?? [], this.mainMnueIdx, this.subMenueIdx)
  }

  /**
   * `rebuild` set to false keeps the group titles unless they differ from those now in the model.
   * Cells pass false after a bid or when a countdown ends, as such changes seldom touch the menu.
   */
  updateView(rebuild = true): void {
    const draw = this.whileOpen(() => {
      // the end of a hall's last lot takes its groups away
      const hasOtherGroups = String(AuctionModel.getBaseSubMenueStrArr()) !== String(this.subMenueStrArr)
      if (rebuild || hasOtherGroups) this.initSubMenueView()
      this.updateContentView()
      this.awaitNextLots()
    })
    Http.mergeSend([14601, 14611], [{}, {}], ({ 4601: guild, 4611: world }) => {
      // The model has to be filled before `draw`, which reads the groups and lots from it. Both
      // halls are replaced together, so the listings held by older cells are no longer those of
      // the model.
      AuctionModel.rspdData = { auctionGuildMap: guild.auctionGuildMap, auctionWorldMap: world.auctionWorldMap }
      draw()
    })
  }

  updateContentView(): void {
    const main = this.mainMnueIdx
    this.lots.need('', ScrollView).stop()
    // Everything optional is hidden first, so that each case below has to switch on just what it
    // needs and nothing stays from the page before.
    for (const { closed } of HALLS) this.need(closed).active = false
    for (const name of ['dk_common_juese', 'panel/fenlan']) this.need(name).active = false
    this.need('panel').active = main !== DIVIDENDS
    this.need('bonus').active = main === DIVIDENDS
    const hall = HALLS[main]
    if (!hall) {
      this.updateBonusView()
      return
    }
    // A hall without groups is closed and shows its gate. An open hall may still have an empty
    // group, and then the placeholder stands in for the list.
    const isOpen = Boolean(this.subMenueStrArr?.[main]?.length)
    const lots = isOpen ? this.chosenLots() : []
    this.need(hall.closed).active = !isOpen
    this.need('panel/fenlan').active = isOpen
    this.need('dk_common_juese').active = isOpen && !lots.length
    this.lots.node.active = lots.length > 0
    // Cells read `from` to choose between guild and world messages and to decide which event
    // reports a change.
    for (const lot of lots) lot.from = hall.from
    if (lots.length) this.lots.setDataList([...lots].sort(AuctionModel.sortAuctionList))
  }

  private chosenLots(): AuctionListing[] {
    // When the guild's lots are all over, the outer list is empty and its first element undefined,
    // which ends as an empty list below.
    const groups = this.mainMnueIdx === GUILD ? AuctionModel.getGuildDataList()[0] : AuctionModel.getWorldDataList()
    return groups?.[this.subMenueIdx] ?? []
  }

  updateBonusView(): void {
    const draw = this.whileOpen(() => this.dividends.setDataList(DBMgr.auctionMap[GUILD_SOURCES] ?? []))
    Http.send(14620, {}, reply => {
      // Stored before drawing, because the cells take share and claim state from the model and not
      // from their row.
      AuctionModel.rspdBonusMap = reply
      draw()
    })
  }

  on_mainMenue_Tap(index: number): void {
    if (index !== this.mainMnueIdx) this.choose(index)
  }

  private choose(main: number): void {
    this.mainMnueIdx = main
    // The world opens on its first group with lots: if only the third has some, the index is 2. If
    // none has, `findIndex` gives -1, which is raised to 0.
    const firstWithLots = AuctionModel.getWorldDataList().findIndex(lots => lots.length > 0)
    this.subMenueIdx = main === WORLD ? Math.max(0, firstWithLots) : 0
    // at once: the answer may come late, or to a question that leaves the menu as it is
    this.updateMenueView()
    this.updateView()
  }

  /**
   * The lots of all groups are already in the model, so this redraws without a request.
   */
  private chooseGroup(index: number): void {
    if (index === this.subMenueIdx) return
    this.subMenueIdx = index
    this.updateMenueView()
    this.updateContentView()
  }
}
