/*
 * Lets the player fill and clear wish slots, from recommended line-ups or from a list of heroes
 * filtered by race. `SUMMONWISH` opens it with the server's record, which is kept in `saved`,
 * while the edits go to `SummonModel._curCallWishMap`, shared with the cells. Taps on cells come
 * back as `SUMMONWISHSETING`. The difference between the two maps decides which confirm button
 * shows and what is sent.
 */
import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { numberOf } from './looks.ts'
import type { SummonData, WishSlot } from './messages.ts'
import { lineUps, WISH_SLOTS } from './rules.ts'
import { SummonModel } from './SummonModel.ts'
import { ALL_RACES, RaceFilter, showTabs } from './wish/controls.ts'
import type { WishEntry } from './wish/marks.ts'
import { showWishSlots } from './wishSlots.ts'

/**
 * The values equal the digits that end the names of the tab nodes, since `numberOf` reads the
 * tapped tab from there.
 */
const Tab = { LINE_UPS: 1, HEROES: 2 } as const
const TAB_CAPTIONS = ['推荐阵容', '传说英雄']

const editedSlots = () => Object.values(SummonModel._curCallWishMap)

/** Edits a copy of the hero summon's two wishes, and saves what has changed. */
export class SummonWish extends UIBase {
  private readonly teamSv = this.need('teamSv', UIScrollView)
  private readonly heroSv = this.need('heroSv', UIScrollView)
  private readonly races = new RaceFilter(this.node, button => this.btnHandler(button))
  /**
   * The wishes as the server last gave them; edits must not reach this map, or `wishChange` would
   * find no difference.
   */
  private saved: ById<WishSlot> = {}
  private curMenuId: number = Tab.LINE_UPS
  private _chooseType = ALL_RACES

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('SUMMONWISH', this.showHandler)
    this.hear('SUMMONLOADED', this.takeRecord)
    this.hear('SUMMONWISHSETING', this.setWishPos)
    for (const slot of WISH_SLOTS) this.tap(`item${slot}`, () => this.wishPosHandler(slot))
    for (const tab of this.need('menuBtns').children) this.tap(tab, () => this.on_menuBtns_tap(tab))
    this.tapRequest('btnConfirm', this.okHandler)
    this.tap('pulic_btn_zi', this.hide)
    this.tap('btnRecommend', this.onRecommend)
  }

  private showHandler({ callWishMap }: SummonData): void {
    this.saved = callWishMap ?? {}
    // A deep copy is needed because `change` writes into the slot objects themselves.
    SummonModel._curCallWishMap = structuredClone(this.saved)
    this.refresh()
    RedMgr.bindRed(RedMgr.RECOMMENDTEAM, this.need('btnRecommend/red'), UIEnums.SUMMONWISH)
  }

  /** A hero may have joined. */
  override flushData(): void {
    this.showList()
  }

  /** On a new day a fulfilled wish may be changed. What the player has chosen stays. */
  private takeRecord({ callWishMap }: SummonData): void {
    this.saved = callWishMap
    for (const [id, slot] of Object.entries(callWishMap)) {
      // A slot that the player has cleared holds 0, which `??` keeps; just a slot with no entry
      // yet takes the server's wish.
      const wishItem = SummonModel._curCallWishMap[id]?.wishItem ?? slot.wishItem
      // A fulfilled wish takes the server's slot whole, dropping a local choice. Other slots take
      // the server's fields but keep the edited hero. The spread makes a new object, so later
      // edits leave `saved` alone.
      SummonModel._curCallWishMap[id] = slot.reachTime > 0 ? { ...slot } : { ...slot, wishItem }
    }
    this.updateLeft()
    this.showList()
  }

  private refresh(): void {
    this.updateLeft()
    this.updateRight()
  }

  private updateLeft(): void {
    const hasChanges = this.wishChange() !== undefined
    showWishSlots(this.node, SummonModel._curCallWishMap)
    this.need('btnConfirm').active = hasChanges
    this.need('btnGray').active = !hasChanges
  }

  private updateRight(): void {
    const showsHeroes = this.curMenuId === Tab.HEROES
    showTabs(this.need('menuBtns'), TAB_CAPTIONS, this.curMenuId)
    this.races.mark(this._chooseType)
    this.races.shown = this.heroSv.node.active = showsHeroes
    this.teamSv.node.active = !showsHeroes
    // A change of tab, race or wish brings the list back to its start. `flushData` and
    // `takeRecord` call `showList` directly and ask for no such move.
    this.showList().moveTo(0)
  }

  private showList(): UIScrollView {
    const list = this.curMenuId === Tab.HEROES ? this.heroSv : this.teamSv
    list.setDataList(list === this.heroSv ? this.initRight() : lineUps())
    return list
  }

  private initRight(): WishEntry[] {
    return SummonModel.getHeroCallPool(DBMgr.setting('CALL_ORANGE'))
      .filter(hero => [ALL_RACES, DBMgr.data.RoleDB[hero]?.racialType].includes(this._chooseType))
      .map(hero => ({ itemId: DBMgr.idToItemId(hero) ?? 0, CallWish: SummonModel._curCallWishMap }))
  }

  /** The new wishes by slot; nothing where all are as they were. */
  private wishChange(): ById<number> | undefined {
    // Say slot 1 was saved with card 501 and slot 2 with 0. Moving the card to slot 2 yields `{ 1:
    // 0, 2: 501 }`, where 0 clears a slot. Fulfilled slots are left out.
    const changes = Object.entries(SummonModel._curCallWishMap)
      .filter(([id, { wishItem, reachTime }]) => wishItem !== this.saved[id]?.wishItem && !(reachTime > 0))
      .map(([id, { wishItem }]) => [id, wishItem])
    return changes.length ? Object.fromEntries(changes) : undefined
  }

  /** Takes a wish for this hero back, or makes one in the first empty slot. */
  private setWishPos(card: number): void {
    // The holder is looked for before an empty slot, so a second tap on a hero takes the wish
    // back. With slots 0 and 501, tapping 501 clears slot 2 and does not fill slot 1.
    const holding = editedSlots().findLast(({ wishItem }) => wishItem === card)
    const empty = editedSlots().find(({ wishItem }) => wishItem <= 0)
    if (holding) this.change(holding, 0)
    else if (empty) this.change(empty, card)
    else TipMgr.langTip(1538 /* 心愿已满，请先取下一… */)
  }

  private wishPosHandler(number: number): void {
    const slot = SummonModel._curCallWishMap[number]
    // A locked slot has no entry in the map, so a tap on it does nothing.
    if (slot) this.change(slot, 0)
  }

  private change(slot: WishSlot, wishItem: number): void {
    // Both ways of editing, by slot and by hero, pass through here, so neither can alter a
    // fulfilled wish.
    if (slot.reachTime > 0) {
      TipMgr.langTip(1537 /* 心愿已达成，明日方可… */)
      return
    }
    slot.wishItem = wishItem
    this.refresh()
  }

  private on_menuBtns_tap(tab: Node): void {
    if (numberOf(tab) === this.curMenuId) return
    this.curMenuId = numberOf(tab)
    // The race filter starts afresh with each change of tab.
    this._chooseType = ALL_RACES
    this.updateRight()
  }

  private btnHandler(button: Node): void {
    if (numberOf(button) === this._chooseType) return
    this._chooseType = numberOf(button)
    this.updateRight()
  }

  private okHandler(): void {
    const changeMap = this.wishChange()
    // Without changes there is nothing to send.
    if (!changeMap) return
    Http.send(10609, { changeMap }, reply => {
      TipMgr.langTip(1540 /* 心愿已保存 */)
      // The reply is passed on even if the window has closed meanwhile; just the closing depends
      // on `isShow`.
      MsgMgr.emit('SUMMONUPDATEWISH', reply)
      if (this.isShow) this.hide()
    })
  }

  private onRecommend(): void {
    UIMgr.dispatch(UIEnums.RECOMMENDTEAM, 'RECOMMENDTEAM', { isCanSetTeam: false })
  }
}
