/*
 * Lets the player fill, reorder and clear the three wish slots, on a draft that all cells of the
 * window share through `Model.tempWishMap`. The left panel shows the slots, the right one the list
 * of the chosen tab. Cells change the draft themselves and emit HEAVENLYGATESETWISH, which brings
 * both sides up to date. Confirming sends the draft, and only the server's reply makes it the
 * saved wishes.
 */
import { Label, type Node, RichText } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { numberOf } from '#modules/summon/looks.ts'
import { lineUps } from '#modules/summon/rules.ts'
import { ALL_RACES, RaceFilter, showTabs } from '#modules/summon/wish/controls.ts'
import { HeavenlyGateSummonModel as Model } from './HeavenlyGateSummonModel.ts'
import { showWish } from './looks.ts'
import { GATE_SLOTS } from './rules.ts'

/**
 * The ids are places in PAGES counted from 1, and are compared with the numbers of the tab
 * buttons. All three have to keep the same order.
 */
const Tab = { LINE_UPS: 1, HEROES: 2, ARTIFACTS: 3 } as const
const PAGES = [
  { caption: '推荐阵容', list: 'teamSv', entries: lineUps },
  { caption: '英雄', list: 'heroSv', entries: (race: number) => Model.getHeroWishListByRace(race) },
  { caption: '神兵', list: 'weaponSv', entries: (race: number) => Model.getWeaponWishListByRace(race) },
]

/** Edits a copy of the gate's three wishes, and saves it once all are made. */
export class HeavenlyGateWishList extends UIBase {
  private readonly lists = PAGES.map(({ list }) => this.need(list, UIScrollView))
  private readonly races = new RaceFilter(this.node, button => this.on_raceBtns_tap(button))
  private curMenuId: number = Tab.HEROES
  private curRaceId = ALL_RACES

  override init(): void {
    this.popup = Entrance.ZOOM
    // A fresh copy at each opening: edits that were not confirmed are dropped, and the saved map
    // is never changed by them.
    Model.tempWishMap = { ...Model.rspdData?.wishHeroMap }
    this.hear('HEAVENLYGATESETWISH', this.onSaveWishPos)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnChange1', () => this.on_btnChange_tap(1, 2))
    this.tap('btnChange2', () => this.on_btnChange_tap(2, 3))
    this.tapRequest('btnConfirm', this.on_btnConfirm_tap)
    for (const slot of GATE_SLOTS) this.tap(`slot${slot}`, () => this.clear(slot))
    for (const tab of this.need('menuBtns').children) this.tap(tab, () => this.on_menuBtns_tap(tab))
    this.need('desc', RichText).text = DBMgr.getLang(2339 /* 心愿达成时，主心愿占… */)
    this.need('tip', Label).text = DBMgr.getLang(2340 /* 点击选择，长按查看详… */)
    this.updatePanels()
  }

  private updatePanels(): void {
    this.updateLeftPanel()
    this.updateRightPanel()
  }

  private updateLeftPanel(): void {
    for (const slot of GATE_SLOTS) {
      const item = Model.tempWishMap[slot]
      showWish(this.need(`slot${slot}/view`), item)
      this.need(`slot${slot}/name`, Label).text =
        DBMgr.data.itemsDB[item ?? 0]?.name ?? DBMgr.getLang(2343 /* 虚位以待 */)
    }
  }

  private updateRightPanel(): void {
    const captions = PAGES.map(({ caption }) => caption)
    showTabs(this.need('menuBtns'), captions, this.curMenuId)
    this.races.mark(this.curRaceId)
    this.races.shown = this.curMenuId !== Tab.LINE_UPS
    for (const [index, list] of this.lists.entries()) {
      list.node.active = index + 1 === this.curMenuId
      if (!list.node.active) continue
      // Only the visible list is filled; the others get their data when their tab is chosen.
      list.setDataList(PAGES[index]?.entries(this.curRaceId))
      list.moveTo(0)
    }
  }

  private onSaveWishPos(): void {
    // The entries are the same and only their marks change, so the list is not sent back to its
    // top as in `updateRightPanel`.
    this.lists[this.curMenuId - 1]?.flush()
    this.updateLeftPanel()
  }

  private on_menuBtns_tap(tab: Node): void {
    const days = Model.remainingOpenWishWeaponDay()
    if (numberOf(tab) === this.curMenuId) return
    // While days remain the tab stays as it was, and the tip tells how many.
    if (numberOf(tab) === Tab.ARTIFACTS && days > 0) {
      TipMgr.langTip(2321 /* …天后可许愿神兵 */, days)
      return
    }
    this.curMenuId = numberOf(tab)
    // A race chosen on one tab does not carry over to the next.
    this.curRaceId = ALL_RACES
    this.updateRightPanel()
  }

  private on_raceBtns_tap(button: Node): void {
    if (numberOf(button) === this.curRaceId) return
    this.curRaceId = numberOf(button)
    this.updateRightPanel()
  }

  private clear(slot: number): void {
    if (!Model.tempWishMap[slot]) return
    // The key itself has to go, because `on_btnConfirm_tap` counts keys.
    delete Model.tempWishMap[slot]
    this.updatePanels()
  }

  private on_btnChange_tap(one: number, other: number): void {
    const wishes = Model.tempWishMap
    const swapped: ById<number> = { ...wishes, [one]: wishes[other] ?? 0, [other]: wishes[one] ?? 0 }
    // Drops the zeros that stand for empty slots. Swapping 1 and 2 in { 1: A, 3: C } gives { 1: 0,
    // 2: A, 3: C }, and then { 2: A, 3: C }.
    Model.tempWishMap = Object.fromEntries(Object.entries(swapped).filter(([, item]) => item))
    this.updatePanels()
  }

  private on_btnConfirm_tap(): void {
    // Copied, so that edits made before the reply can't alter what is stored as saved.
    const wishHeroMap = { ...Model.tempWishMap }
    if (Object.keys(wishHeroMap).length < Model.posCount) {
      TipMgr.langTip(2344 /* 请先选满三个心愿 */)
      return
    }
    // the screen below must learn of saved wishes even if this window was closed before the reply
    Http.send(14453, { wishHeroMap }, () => {
      // Stored before the event goes out, so its listeners already find the new wishes in the
      // model.
      if (Model.rspdData) Model.rspdData.wishHeroMap = wishHeroMap
      if (this.isShow) this.hide()
      MsgMgr.emit('HEAVENLYGATESAVETEAMWISH')
    })
  }
}
