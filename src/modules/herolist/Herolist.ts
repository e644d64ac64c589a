/*
 * Runs the roster window, in which heroes are looked at, composed from fragments and made main
 * heroes. The list holds what the player owns or has fragments of, less the main heroes, who stand
 * in the slots. Cards and slots report by events: a long press starts a drag, a lifted finger
 * either ends it or counts as a tap. A drop on a slot and the choice window both lead to
 * setMainHero, which asks the server and then redraws slots and list. The window outlives its
 * closing, so show resets what an earlier visit has left.
 */
import { playClick } from '#common/AudioBtn.ts'
import { marks, type Node, ScrollView, type TouchInfo } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { heroCompose, isMainHero, ownedHero } from '#managers/red/heroes.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Role } from '#modules/hero/heroLooks.ts'
import { MAIN_HERO_COUNT } from '#modules/hero/levelRules.ts'
import { requestMainHero } from '#modules/hero/mainHeroes.ts'
import type { Num } from '#types'
import { isRecent } from '#utils/isRecent.ts'
import { int, sameId } from '#utils/num.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { HeroDrag } from './HeroDrag.ts'
import { HerolistItem } from './HerolistItem.ts'
import { ALL_OCCUPATIONS, HallTab, HallTabs, leaveHall, OccupationFilter } from './hall.ts'
import { MainHeroSlots } from './MainHeroSlots.ts'

declare module '#types' {
  interface Events {
    /** Opens the roster. With the Guixu tower's id, closing leads back there. */
    HEROLIST: [from: number | WindowId | { type: number }]
    /** The roster has closed. */
    HEROSELECETD: []
    /** The task guide looks for something to point at. */
    TASKGUIDEHEROLSIT: [kind: number, guide: { getTargetHandler(target: Node): void }]
  }
}

/** Seconds after the opening until the list is filled, and until guides may point at it. */
const FILL_DELAY = 0.3
/**
 * Later than FILL_DELAY, so that the list has its cards when the window reports itself ready.
 */
const READY_DELAY = 0.4
/** It does not close so soon after it has opened. */
const HIDE_GUARD_MS = 500
/** The cards take the new shared level one after the other; in seconds. */
const CARD_CHAIN = { delay: 0.2, interval: 0.05 }
const STAR_UP_GUIDE = { kind: 5, seconds: 0.1 }
/** The roster's page in the help. */
const HELP_PAGE = 1

/** The roster: the three main heroes, and the cards of all others that the player has or has fragments of. */
export class Herolist extends UIBase {
  private readonly list = this.need('herolist/list', UIScrollView<Role>)
  private readonly slots = this.need('herolist', MainHeroSlots)
  private readonly tabs = new HallTabs(this, this.need('rankTab'), HallTab.ROSTER)
  private readonly filter = new OccupationFilter(this.need('fenlan'), () => this.showList())
  private readonly drag = new HeroDrag(this.node, this.list.need('', ScrollView), (role, at) => this.drop(role, at))
  /**
   * When the window was last shown, in milliseconds; 0 after it has closed. Only hide reads it.
   */
  #shownAt = 0

  override init(): void {
    // the name by which the tutorial knows it
    this.node.name = 'HeroList'
    this.autoDestroy = false
    // show calls inited itself, after READY_DELAY.
    this.autoinited = false
    this.fullScreen = true
    placeTitle(this.need('title'))
    this.need('btnRecommend').x = this.need('rankTab').x
    this.hear('HEROLIST', this.open)
    this.hear('HEROLISTBACK', this.open)
    this.hear('HEROITEMSTART', node => this.drag.begin(node))
    this.hear('HEROITEM', this.heroItemHandler)
    this.hear('SETMAINHEROS', this.setMainHero)
    this.hear('TASKGUIDEHEROLSIT', this.pointAtStarUp)
    this.tap('title/btn_common_back', this.closeHandler)
    this.tap('btnRecommend', () => UIMgr.dispatch(UIEnums.RECOMMENDTEAM, 'RECOMMENDTEAM', { isCanSetTeam: false }))
    this.tap('btnwh', () => UIMgr.dispatch(UIEnums.FUNDEC, 'FUNDEC', HELP_PAGE))
    this.slots.onAdd = () =>
      UIMgr.dispatch(UIEnums.SETMAINHERO, 'SETMAINHERO', (hero: number) => this.setMainHero(hero))
  }

  private open(from: unknown): void {
    // Only set here, never taken back, so whoever leads the player back has to clear it.
    if (from === UIEnums.GUIXU) SceneModel.backGuixu = true
    this.show()
  }

  override show(): void {
    super.show()
    // Starts the guard in hide, which turns down a closing within the next half second.
    this.#shownAt = Date.now()
    this.filter.choose(ALL_OCCUPATIONS)
    this.tabs.open()
    this.slots.show()
    this.need('btnRecommend').active = SceneModel.funOpen(Feature.RECOMMENDED_TEAMS)
    RedMgr.bindRed(RedMgr.RECOMMENDTEAM, this.need('btnRecommend/red'), this.uiname)
    this.scheduleOnce(() => this.showList(), FILL_DELAY)
    this.scheduleOnce(() => this.inited(), READY_DELAY)
  }

  override hide(): void {
    // A call 200 ms after the opening does nothing at all, so callers can't take it for granted
    // that the window has closed.
    if (isRecent(this.#shownAt, HIDE_GUARD_MS)) return
    this.#shownAt = 0
    // Drops a filling of the list or a card chain that is still waiting, which would otherwise run
    // in a closed window.
    this.unschedule()
    super.hide()
    // A copy that is still under the finger goes, and the list can scroll again.
    this.drag.end()
    MsgMgr.emit('HEROSELECETD')
  }

  private closeHandler(touch: TouchInfo): void {
    this.hide()
    // hide may have refused because of its guard. The hall is left only if the window has really
    // closed.
    if (!this.isShow) leaveHall(marks(touch).guide ?? false)
  }

  private showList(): void {
    const user = UserModel.instance
    // An owned id without a row in the table is skipped, since flatMap drops the empty array.
    const owned = Object.keys(user.heroMap).flatMap(id => DBMgr.data.RoleDB[id] ?? [])
    // One fragment is enough to be listed. Owned heroes are left out here, or they would appear
    // twice.
    const inPieces = DBMgr.herolist.filter(role => !ownedHero(role.id) && user.getItemNum(role.debrisItemsID) > 0)
    const roles = [...owned, ...inPieces].filter(role => this.filter.admits(role) && !isMainHero(role.id))
    this.list.setDataList(roles.sort(SceneModel.heroSort))
    this.need('herolist/empty').active = !roles.length
  }

  private get cards(): HerolistItem[] {
    // Cells that aren't in use are inactive and don't count. The order of the children need not be
    // that of the list, hence the sorting by position.
    const cards = this.list.content.children.filter(card => card.active).flatMap(card => card.get(HerolistItem) ?? [])
    return cards.sort((one, other) => one.position - other.position)
  }

  private heroItemHandler(hero: HeroRecord | undefined, role: Role): void {
    // A finger that lifts on its card after a long press ends the drag, and this must not open the
    // hero as well.
    if (this.drag.end()) return
    playClick()
    if (hero) {
      SceneModel.panelheroid = role.id
      UIMgr.show(UIEnums.HERO, this.whileOpen(this.hide))
    } else if (heroCompose(role.id)) this.lockDuring(this.list.node, () => this.compose(role))
  }

  private compose({ id }: Role): void {
    // The user's data is updated before the red dots and the list, because both are worked out
    // from it.
    Http.send(10214, { heroId: id }, ({ itemNumMap, addHeroResult }) => {
      UserModel.instance.updateItem(itemNumMap)
      UserModel.instance.updateHero([addHeroResult])
      for (const key of [RedMgr.HEROPAGE, RedMgr.MIJICARD]) RedMgr.updateRed(key)
      if (this.valid) this.showList()
      TipMgr.newheroTip(id)
    })
  }

  private drop(role: Role, at: Node): void {
    // Measured at the copy's own origin, not at the finger. Beside the slots there is no place,
    // and nothing changes.
    const place = this.slots.placeAt(at.toWorld(0, 0))
    // An empty slot has no entry in mainHeroList, so no old hero is named and the new one takes a
    // free place.
    if (place !== undefined) this.setMainHero(role.id, UserModel.instance.mainHeroList[place])
  }

  /** A hero takes the place of a main hero, or a free one. */
  setMainHero(hero: Num, oldHero?: Num, done?: () => void): void {
    // Putting a hero in his own place sends no request, and done isn't called either.
    if (sameId(hero, oldHero)) return
    requestMainHero(int(hero), int(oldHero), () => {
      AttMgr.updateFight()
      RedMgr.updateRed(RedMgr.HEROUP, hero)
      RedMgr.updateRed(RedMgr.HEROPAGE, hero)
      // The fight value and the red dots concern the whole game and are updated regardless. If the
      // window is gone, done isn't called.
      if (!this.valid) return
      this.slots.show(int(hero))
      this.showList()
      if (this.isShow) this.scheduleOnce(() => this.playCardChain(), CARD_CHAIN.delay)
      done?.()
    })
  }

  private playCardChain(): void {
    // The chain plays only when all main places are taken.
    if (UserModel.instance.mainHeroList.length < MAIN_HERO_COUNT) return
    for (const [n, card] of this.cards.entries()) {
      // The first card starts at once, the fourth after 0.15 seconds. A card may have been
      // destroyed by then.
      this.scheduleOnce(() => card.valid && card.lvup(), n * CARD_CHAIN.interval)
    }
  }

  private pointAtStarUp(kind: number, guide: { getTargetHandler(target: Node): void }): void {
    if (kind !== STAR_UP_GUIDE.kind || !this.isShow) return
    this.scheduleOnce(() => {
      // Looks through the data and not the cards, since a hero further down may have no card yet.
      // Without a list the result is -1, as when none is found.
      const position = this.list.dataList?.findIndex(({ id }) => RedMgr.heroStarUp(RedMgr.HEROSTARUP, id)) ?? -1
      if (position < 0) return
      // Has to come before the search among the cards, which only finds those now in use.
      this.list.moveTo(position)
      const card = this.cards.find(one => one.position === position)
      if (card) guide.getTargetHandler(card.node)
    }, STAR_UP_GUIDE.seconds)
  }
}
