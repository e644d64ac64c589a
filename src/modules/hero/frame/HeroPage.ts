import type { Node, TouchInfo } from '#engine'
import type { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import type { RedDotKey } from '#managers/RedDotKeys.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { HeroSound } from '../effects.ts'
import { growthEntrance } from '../HeroCultureMgr.ts'
import { HeroModel } from '../HeroModel.ts'
import type { Role } from '../heroLooks.ts'
import { allGrowthTabs, growthTabs } from './tabs.ts'

declare module '#types' {
  interface Events {
    /** Back to the roster, from a window that it has opened. */
    HEROLISTBACK: [tab: number]
  }
}

/** A finger has to go further than this to bring another hero. */
const SWIPE_DISTANCE = 50

/**
 * What all six growth windows have: one hero on show, the strip and the swipe that change him, the tabs with their
 * badges, and the way back. Its prefab is a `<HeroPageFrame>`.
 */
export abstract class HeroPage extends UIBase {
  protected abstract readonly tab: GrowthTab
  /** Seconds after the opening at which the strip centres the hero; 0 is the next frame. */
  protected readonly centringDelay: number = 0
  protected readonly strip = this.need('heroViewList', UIScrollView<Role>)
  protected heroList: readonly Role[] = []
  protected index = 0
  protected isJump = false
  /** The next hero to be shown speaks. */
  protected isVoiceDue = true

  /** Draws the window's own panel for the hero on show. */
  protected abstract updateInfo(): void

  /** The hero on show. Nothing is drawn or tapped while the list is empty. */
  protected get role(): Role {
    return this.heroList[this.index]!
  }

  protected get hero(): HeroRecord {
    return UserModel.instance.heroMap[this.role.id]!
  }

  protected get hasHero(): boolean {
    return this.isShow && this.index < this.heroList.length
  }

  override init(): void {
    this.hear('HOROVIEWLIST', this._refreshHeroList)
    this.hear('UPDATERED', () => this.hasHero && this.scheduleOnce(this.#bindBadges))
    this.tap('dk_common_back/close', this.closeHandler)
    for (const tab of allGrowthTabs) this.tap(this.tabButton(tab), () => this.rightBtnHandler(tab))
    this.autoUI()
  }

  /** A swipe over this node changes the hero. */
  protected swipeOn(area: Node): void {
    area.on('touchend', this.heroEndHandler, this)
    area.on('touchcancel', this.heroEndHandler, this)
  }

  protected autoUI(): void {
    this.need('rightpanel').x += edgeShift()
    this.strip.node.x -= edgeShift()
    placeTitle(this.need('dk_common_back'))
  }

  // Opening and closing

  override jump(): void {
    this.isJump = true
    this.show()
  }

  override show(): void {
    if (!this.isShow) {
      this.isVoiceDue = !this.isJump
      this.popup = growthEntrance(this.isJump)
      super.show()
    }
    const { gated, window } = growthTabs[this.tab]
    if (gated) HeroModel.heroViewListUsePage = window
    this.showHandler()
  }

  override hide(): void {
    this.isJump = false
    this.isVoiceDue = true
    if (HeroModel.heroViewListUsePage === this.uiname) HeroModel.heroViewListUsePage = undefined
    super.hide()
  }

  override flushData(): void {
    if (!this.hasHero) return
    this.updateInfo()
    this.registerRed()
  }

  protected showHandler(): void {
    this.listHeroes()
    const asked = this.heroList.findIndex(({ id }) => id === SceneModel.panelheroid)
    this.need('empty').active = !this.heroList.length
    for (const part of this.partsWithHero()) part.active = this.heroList.length > 0
    if (!this.heroList.length) return
    this.select(asked < 0 ? this.index : asked)
    this.scheduleOnce(() => this.strip.moveTo(this.index), this.centringDelay)
    this.updateView()
    this.isVoiceDue = true
  }

  /** What is hidden when the player has no hero for this window. */
  protected partsWithHero(): Node[] {
    return [this.need('rightpanel'), this.strip.node]
  }

  protected closeHandler(): void {
    Global.platform?.stopHeroSound()
    UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLISTBACK', 1, this.whileOpen(this.hide))
  }

  // The hero on show

  protected listHeroes(): void {
    const [without, order] = growthTabs[this.tab].list ?? []
    // the model's list is shared by all windows
    this.heroList = [...SceneModel.updateHaveHeroList(without, order)]
    this.strip.setDataList(this.heroList)
  }

  protected select(index: number): void {
    this.index = Math.min(index, this.heroList.length - 1)
    SceneModel.panelheroid = this.role.id
  }

  protected updateView(): void {
    this.updateInfo()
    this.updateMenuBtn()
    this.registerRed()
  }

  /** Another hero is on show. He comes from the left for a direction above 0, else from the right. */
  protected heroChange(_direction: number): void {
    this.updateView()
  }

  protected _refreshHeroList(index: number): void {
    if (!this.hasHero || index === this.index) return
    const direction = this.index - index
    this.select(index)
    this.heroChange(direction)
  }

  /** Answers whether the touch was a swipe. */
  protected heroEndHandler({ x, startX }: TouchInfo): boolean {
    const way = x - startX
    const next = Math.abs(way) > SWIPE_DISTANCE && this.hasHero ? this.neighbour(-Math.sign(way)) : this.index
    if (next === this.index) return false
    this.select(next)
    this.heroChange(way)
    this.strip.moveTo(this.index)
    return true
  }

  /** The next hero in that direction, around the ends, for whom this window is open; the one on show if there is none. */
  private neighbour(step: number): number {
    const { length } = this.heroList
    const others = this.heroList.map((_, way) => (this.index + step * way + length) % length).slice(1)
    return others.find(index => HeroModel.isAdmitted(this.heroList[index]?.id ?? 0)) ?? this.index
  }

  // Tabs

  protected tabButton(tab: GrowthTab): Node {
    return this.need(`rightpanel/btns/btn${tab}`)
  }

  protected updateMenuBtn(): void {
    for (const tab of allGrowthTabs) {
      this.tabButton(tab).active = tab === this.tab || (growthTabs[tab].shows?.(this.role) ?? true)
    }
  }

  protected rightBtnHandler(tab: GrowthTab): void {
    MsgMgr.emit('SOUND', HeroSound.TAB)
    if (tab !== this.tab) this.goToTab(tab)
  }

  protected goToTab(tab: GrowthTab): void {
    const { window, opens } = growthTabs[tab]
    if (opens?.(this.hero) ?? true) UIMgr.jumpPage(window, tab, this.whileOpen(this.hide))
  }

  // Badges

  /** The badges that are about the hero on show, each with its node. A window adds its own. */
  protected badges(): [key: RedDotKey, node: Node][] {
    return allGrowthTabs.map(tab => [growthTabs[tab].badge, this.tabButton(tab).need('red')])
  }

  /** Also after every refresh of a badge, which may have been about another hero or about none. */
  readonly #bindBadges = (): void => {
    for (const [key, node] of this.badges()) RedMgr.bindRed(key, node, this.uiname, this.role.id)
  }

  protected registerRed(): void {
    this.#bindBadges()
    this.updateRed()
  }

  /** Sets the badges that are not bound, those in the strip among them. */
  protected updateRed(): void {
    this.strip.flush()
  }
}
