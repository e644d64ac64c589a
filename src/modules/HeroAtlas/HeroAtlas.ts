/*
 * Shows the heroes of one race at a time, with the number collected, a button that raises all
 * pages at once and a panel of the totals. `init` sorts the heroes into races; the reply to
 * message 13101 then brings the records, on which the count, the red marks and the buttons rest.
 * `updateView` redraws the chosen race and schedules a scroll, unless `keepsScroll` holds it back
 * for that redraw. A single page is raised in another window, and comes back here as the event
 * HEROATLASUPGRADECB, which refreshes the cells without scrolling.
 */
import { Label, type Node, Sprite, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { HeroSound } from '#modules/hero/effects.ts'
import type { Role } from '#modules/hero/heroLooks.ts'
import { HallTab, HallTabs, leaveHall } from '#modules/herolist/hall.ts'
import { Global } from '#src/Global.ts'
import { sortedEntries } from '#utils/record.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { type AtlasMap, hasOneKey, oneKeyUnlock } from './atlasRules.ts'
import { atlasTotals, canRaise, openPage, recordOf, referenceAttributes, storeRaised } from './pages.ts'

/**
 * Has to stay what `findIndex` answers when nothing matches, since `isCanOperation` passes that
 * answer on as it is.
 */
const NONE = -1
const FIRST_RACE = 1
/** Seconds after a redraw at which the list goes to the first hero who can be raised. */
const SCROLL_DELAY = 0.205
/** From the side tabs to the left edge of the list. */
export const LIST_INSET = 133

/** The book of all heroes, race by race. Every page that the player has filled makes all his heroes stronger. */
export class HeroAtlas extends UIBase {
  private readonly list = this.need('scrollview', UIScrollView<Role>)
  private readonly tabs = new HallTabs(this, this.need('cebian'), HallTab.ATLAS)
  private readonly bonusPanel = this.need('tujianjiacheng')
  /**
   * Filled once in `init`. A hero's index in his race's list is also the place to which the list
   * scrolls.
   */
  private readonly heroesByRace = new Map<number, Role[]>()
  private race = FIRST_RACE
  /** Right after all pages were raised, the list stays where it is. */
  private keepsScroll = false

  override init(): void {
    // Ids without a row in RoleDB drop out here. Sorting comes before grouping, so each race's
    // list inherits the order.
    for (const role of DBMgr.atlasHeros.flatMap(id => DBMgr.data.RoleDB[id] ?? []).sort(this.sortFun)) {
      this.heroesByRace.set(role.racialType, [...this.heroesOf(role.racialType), role])
    }
    // Judged by the records that are at hand before the server replies; the reply in `start`
    // doesn't choose the race anew.
    const raceWithWork = this.getCanOperationType()
    if (raceWithWork !== NONE) this.race = raceWithWork
    this.layOut()
    this.hear('HEROATLASJUMP', this.jumpHandler)
    this.hear('HEROATLASUPGRADECB', this.HEROATLASUPGRADECB)
    // a refresh of the races' badge knows of no race, and would switch all five off
    this.hear('UPDATERED', () => this.scheduleOnce(this.updateRedView))
    this.tap('titel/btn_common_back', this.closeHandler)
    for (const race of SceneModel.heroRaceTypeArr) this.tap(this.raceButton(race), () => this.zhongzuHandler(race))
    for (const path of ['btnAddition/btn', 'tujianjiacheng/bg']) this.tap(path, this.jiacengHandler)
    this.tapRequest('btnOneKey', this.on_btnOneKey_tap)
    this.tap('btnOneKeyGray', this.on_btnOneKeyGray_tap)
  }

  override start(): void {
    this.tabs.open()
    this.updateRedView()
    this.request(13101, {}, ({ atlasMap }) => {
      // The answer may hold null, and the default `atlas = {}` in `isActionable` and `hasOneKey`
      // only stands in for undefined.
      SceneModel.atlas = atlasMap ?? {}
      this.updateView()
      this.updateRedView()
    })
  }

  private layOut(): void {
    const tabsX = this.need('cebian').x
    const { node } = this.list
    placeTitle(this.need('titel'))
    this.need('dk_tujian_zuocemh').x += tabsX
    if (!Global.isLong) return
    // Worked out before the loop, because the loop moves `node` too. With the tabs at 20 and the
    // list at 100 the shift is 20 + 133 - 100 = 53: the list lands at 153, and the other parts
    // keep their distance from it.
    const shift = tabsX + LIST_INSET - node.x
    for (const part of [node, this.need('btnAddition'), this.need('shuaixuan'), this.need('lb_1')]) part.x += shift
    // Comes after the move, as the width is measured from the list's new left edge: on a stage
    // 1600 wide with the list at -600 it is 800 + 600 = 1400.
    for (const part of [node, node.need('view')]) part.width = stage.width / 2 - node.x
  }

  // The list

  private heroesOf(race: number): Role[] {
    return this.heroesByRace.get(race) ?? []
  }

  private raceButton(race: number): Node {
    return this.need(`shuaixuan/race${race}`)
  }

  /**
   * Higher quality goes first, and the higher id within the same quality. Quality 5 with id 10
   * against quality 4 with id 99 gives 4 - 5 = -1, so the first one leads; the ids count only when
   * that difference is 0. It is handed to `sort` bare, so it must not use `this`.
   */
  private sortFun(one: Role, other: Role): number {
    return other.quality - one.quality || other.id - one.id
  }

  /** The first race with a hero who can be raised. */
  private getCanOperationType(): number {
    return SceneModel.heroRaceTypeArr.find(race => this.isCanOperation(race) !== NONE) ?? NONE
  }

  /** The place of that hero in his race's list. */
  private isCanOperation(race: number): number {
    // `canRaise` holds for an owned hero who isn't collected yet as well as for a page below his
    // stars, so both count as work.
    return this.heroesOf(race).findIndex(canRaise)
  }

  /**
   * The flag lasts for a single redraw, so it is set right before `updateView`, which clears it.
   */
  override flushData(): void {
    this.keepsScroll = true
    this.updateView()
  }

  private updateView(): void {
    const { x, y } = this.raceButton(this.race)
    this.need('shuaixuan/selected').place(x, y)
    this.list.setDataList(this.heroesOf(this.race))
    this.showCount()
    if (!this.keepsScroll) this.scheduleOnce(this.scrollToWork, SCROLL_DELAY)
    this.keepsScroll = false
    this.updateBtnOneKeyView()
  }

  /**
   * Reads the race when it runs, so after a quick change of race it looks for work in the race
   * then shown. Without any work, NONE becomes 0 and the list goes to its start.
   */
  private readonly scrollToWork = (): void => this.list.moveTo(Math.max(0, this.isCanOperation(this.race)))

  private showCount(): void {
    const heroes = this.heroesOf(this.race)
    // A hero counts as collected once he has a record, whatever its level: 3 records among 12
    // heroes read 3/12.
    this.need('lb_1', Label).text =
      `${DBMgr.getLang(1432 /* 已收集 */)}：${heroes.filter(recordOf).length}/${heroes.length}`
  }

  private flushList(): void {
    this.list.flush()
  }

  private readonly updateRedView = (): void => {
    for (const race of SceneModel.heroRaceTypeArr) {
      RedMgr.bindRed(RedMgr.ATLASZHONGZU, this.raceButton(race).need('red'), this.uiname, race)
    }
  }

  private zhongzuHandler(race: number): void {
    // A second tap on the race that is already shown must not redraw, or the list would scroll
    // away from where the player left it.
    if (race === this.race) return
    this.race = race
    this.updateView()
  }

  // Raising pages

  private jumpHandler(hero: number): void {
    openPage(DBMgr.row('RoleDB', hero))
  }

  private HEROATLASUPGRADECB(raised?: AtlasMap | null): void {
    // The sender has stored the new records before the event, so flushing the cells is enough.
    // Going through `updateView` would also scroll.
    this.flushList()
    AttMgr.updateFight()
    RedMgr.updateRed(RedMgr.HEROATLAS)
    RedMgr.updateRed(RedMgr.HERO)
    this.updateRedView()
    if (!raised) return
    this.showCount()
    this.updateBtnOneKeyView()
  }

  private updateBtnOneKeyView(): void {
    const isOpen = hasOneKey(SceneModel.atlas)
    this.need('btnOneKey').active = isOpen
    // Looks at all races, so the mark can be lit while the race on show has nothing to raise.
    this.need('btnOneKey/red').active = this.getCanOperationType() !== NONE
    this.need('btnOneKeyGray').active = !isOpen
  }

  private on_btnOneKey_tap(): void {
    if (this.getCanOperationType() === NONE) {
      TipMgr.langTip(2073 /* 暂时没有可升级的图鉴 */)
      return
    }
    // Has to be taken before the reply, since `storeRaised` replaces the records from which the
    // totals are worked out.
    const before = atlasTotals()
    Http.send(13103, {}, ({ upLvAtlasMap }) => {
      storeRaised(upLvAtlasMap)
      // If the window has closed meanwhile, the records and the power are still brought up to
      // date, but sound, popup and redraw are left out. If it is open, the popup of the totals
      // updates the power when it hides.
      if (!this.isShow) return AttMgr.updateFight(false)
      MsgMgr.emit('SOUND', HeroSound.NEW_VALUE)
      UIMgr.dispatch(UIEnums.HEROATLASATTCHANGE, 'HEROATLASATTCHANGE', before)
      this.keepsScroll = true
      this.updateView()
      this.updateRedView()
    })
  }

  private on_btnOneKeyGray_tap(): void {
    TipMgr.showTip(oneKeyUnlock()?.clew ?? '')
  }

  /** Opens or closes the panel of the totals. */
  private jiacengHandler(): void {
    const panel = this.bonusPanel
    const totals = sortedEntries(atlasTotals())
    panel.active = !panel.active
    for (const [index, reference] of referenceAttributes().entries()) {
      // Totals are matched to the reference attributes by position. Where there are fewer totals,
      // the pair is undefined: the name label stays empty, and the value label shows the
      // reference's name with +0. The nodes' numbers are offset, so `icon1` belongs to `lb_2` and
      // `value2`.
      const [attribute, total] = totals[index] ?? []
      AttMgr.setAttIcon(reference, panel.need(`icon${index + 1}`, Sprite))
      panel.need(`lb_${index + 2}`, Label).text = attribute ? `${AttMgr.attName[attribute]}` : ''
      panel.need(`value${index + 2}`, Label).text = attribute ? `+${total}` : `${AttMgr.attName[reference]}+0`
    }
  }

  // Leaving

  tabHandler(tab: HallTab): void {
    this.tabs.choose(tab)
  }

  private closeHandler(): void {
    this.hide()
    leaveHall(GuideMgr.guiding)
  }
}
