/*
 * Shows the soul slots of a hero and, once a slot is tapped, slides in a list of souls for it. The
 * chosen slot steers the rest: it sets the list's filter, the mark on the sheet and whether the
 * hero's figure or the list is drawn. Taps open popups or send requests, and the results come back
 * as events or callbacks that redraw the slots, the list, the red dots and the fight value. The id
 * of the chosen soul is kept in SoulModel, where the list cells look it up when they draw
 * themselves.
 */
import { Label, type Node } from '#engine'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { playEffect } from '#modules/hero/effects.ts'
import { GrowthFrame } from '#modules/hero/frame/GrowthFrame.ts'
import type { Events } from '#types'
import type { OneFirmUpData } from './events.ts'
import { SLOT_NAMES, SOUL_SLOTS, SoulChange, SUMMED_ATTRIBUTES } from './kinds.ts'
import { type FilterEvent, goToSoulSource, openFilter } from './listControls.ts'
import { soulShareText } from './looks.ts'
import { ownedSoul, wornSoul, wornSouls } from './owned.ts'
import { requestTakeOff, requestWear } from './requests.ts'
import { nextStep, slotOf } from './rules.ts'
import { SoulListPanel } from './SoulListPanel.ts'
import { SoulModel } from './SoulModel.ts'
import { SuiteBlock } from './SuiteBlock.ts'

/** The middle of the first four slots, on the sheet. */
export const SLOT_RING = { x: -71.062, y: 142 }

const FILTER_BUTTONS: readonly [name: string, event: FilterEvent][] = [
  ['btn_sort', 'HEROSOULSORT'],
  ['btn_base', 'HEROSOULBASEFILTER'],
  ['btn_attr', 'HEROSOULATTRFILTER'],
]

/** The souls that a hero wears, and the list from which he gets them. */
export class HeroSoul extends GrowthFrame {
  protected readonly tab = GrowthTab.SOULS
  protected override readonly currencies = [ItemEnums.SOULSPAR, ItemEnums.COIN]
  private readonly panel = this.need('soulList', SoulListPanel)
  private readonly suites = this.infos.need('suites', SuiteBlock)
  /** The slot whose souls are listed; at 0 the hero shows in person. */
  #slot = 0

  override init(): void {
    super.init()
    this.panel.widenOnLongScreens()
    // The choice lives in SoulModel and not in this window, so it has to be reset here or a cell
    // drawn later would still be marked.
    this.atEnd(() => Object.assign(SoulModel, { heroSoulChooseId: 0 }))
    this.#bindSheet()
    this.#bindPanel()
    for (const ground of [this.need('bg'), this.heroContent]) this.tap(ground, this.#closeTip)
    const rules = this.need('dk_common_back/btn_common_xq')
    this.#action(rules, () => TipMgr.commonRuleTip(DBMgr.getLang(1968 /* 1. 每位英雄可装配… */), rules))

    this.hear('SOULCHOOSE', this.#chooseSoul)
    // Both events also carry a slot, but the hero is enough, since #dressed redraws all of his
    // slots.
    for (const event of ['HEROSOULWEAR', 'HEROSOULDISBOARD'] as const)
      this.hear(event, ({ heroId }) => this.#dressed(heroId))
    this.hear('SOULLISTUPDATE', this.#soulsChanged)
    this.hear('HEROSOULONEFIRMUPREFRESH', this.#showOneKeyResult)
    for (const event of ['UPDATECOIN', 'UPDATESOULSPAR'] as const) this.hear(event, this.updateHoubi)
  }

  #bindSheet(): void {
    const { infos } = this
    for (const slot of SOUL_SLOTS) this.#action(infos.need(`pos${slot}`), () => this.#tapSlot(slot))
    for (const badge of this.suites.badges) this.#action(badge, () => this.#explainSuite(badge))
    const buttons: Record<string, (hero: number) => void> = {
      btn_atts: id => UIMgr.dispatch(UIEnums.HEROSOULATTS, 'HEROSOULATTS', { id }),
      btn_preview: hero => UIMgr.dispatch(UIEnums.SOULSUITEPREVIEW, 'SOULSUITEPREVIEW', hero),
      btn_wear: hero => this.lockDuring(infos.need('btn_wear'), () => this.#wearBest(hero)),
      btn_enhance: hero => this.#enhanceAll(hero),
      btn_takeoff: hero => this.#takeOffAll(hero),
    }
    // The hero's id is read at the tap and not at binding, so the buttons keep working after a
    // change of hero.
    for (const [name, run] of Object.entries(buttons)) this.#action(infos.need(name), () => run(this.role.id))
  }

  #bindPanel(): void {
    const { panel } = this
    // The filter popups change panel.record in place, so this callback needs no argument:
    // #rebuildList passes just the hero's id.
    const rebuild = this.whileOpen(this.#rebuildList)
    for (const [name, event] of FILTER_BUTTONS) {
      const button = panel.need(`btns/${name}`)
      this.#action(button, () => openFilter(event, button, panel.record, rebuild))
    }
    // Slot 0 means that none is chosen, which slides the list away and brings the hero back.
    this.#action(panel.need('btn_back'), () => this.#chooseSlot(0))
    this.#action(panel.need('btn_fenjie'), () => UIMgr.show(UIEnums.SOULTRANSMUTATION))
    this.#action(panel.need('btn_zhuhun'), () => UIMgr.show(UIEnums.SOULCAST))
    this.#action(panel.need('empty/btn_go'), goToSoulSource)
  }

  /** While a soul's popup is open, a tap on any button only closes that. */
  #action(button: Node, run: () => void): void {
    this.tap(button, () => this.#closeTip() || run())
  }

  /** Answers whether it was open. */
  #closeTip(): boolean {
    // Has to be asked before hiding, or the answer would no longer tell whether the popup was
    // open.
    const wasOpen = UIMgr.isShow(UIEnums.HEROSOULTIP)
    UIMgr.hide(UIEnums.HEROSOULTIP)
    return wasOpen
  }

  override hide(): void {
    this.#closeTip()
    super.hide()
  }

  /** The soul that the player has chosen stays marked. */
  override flushData(): void {
    // Read before the base class runs and written back after it, so that the choice is the same
    // whatever happens to it in between.
    const { heroSoulChooseId } = SoulModel
    super.flushData()
    SoulModel.heroSoulChooseId = heroSoulChooseId
  }

  // The hero

  protected override heroChange(direction: number): void {
    // The popup compares souls for the hero on show, so it has to go before another takes his
    // place.
    this.#closeTip()
    super.heroChange(direction)
  }

  protected override changeMainHeroHandler(): void {
    // A tap that closes the popup is used up by that and does not reach the base class.
    if (!this.#closeTip()) super.changeMainHeroHandler()
  }

  protected override updateImg(): void {
    // With a slot chosen, the hero's figure and the function buttons give way to the list, and the
    // fight value is refreshed without showing a rise.
    for (const name of ['lefthero', 'FuncBtns']) this.need(name).active = !this.#slot
    if (this.#slot) this.updateFight(false)
    else super.updateImg()
  }

  protected override updateFight(showRise = true): void {
    super.updateFight(showRise)
    // The list panel has its own label for the fight value, filled after the base class has done
    // its update.
    this.panel.need('lb_fight', Label).text = this.fight
  }

  protected updateInfo(): void {
    this.#showSouls(false)
    this.#rebuildList()
  }

  protected override updateRed(): void {
    super.updateRed()
    const { infos, role } = this
    for (const slot of SOUL_SLOTS) infos.need(`pos${slot}/red`).active = RedMgr.heroSoulTypeWearRed(role.id, slot)
    infos.need('btn_wear/red').active = RedMgr.heroSoulRed(RedMgr.HEROSOUL, role.id)
  }

  // His souls

  #showSouls(animate: boolean): void {
    const { infos, role } = this
    for (const slot of SOUL_SLOTS) {
      const [place, soul] = [infos.need(`pos${slot}`), wornSoul(role.id, slot)]
      // An empty slot shows "add" in place of the soul, and refreshSoul is called only when there
      // is a soul to draw.
      place.need('add').active = !soul
      place.need('soul').active = soul !== undefined
      if (soul) SoulModel.refreshSoul(place.need('soul'), soul.id)
    }
    for (const key of SUMMED_ATTRIBUTES) infos.need(`atts/${key}/value`, Label).text = soulShareText(role.id, key)
    this.refreshSuite(animate)
  }

  private refreshSuite(animate: boolean): void {
    this.suites.showSuites(this.role.id, animate)
  }

  /**
   * For a change to the souls of the hero on show: the suites are animated and the fight value
   * shows its rise.
   */
  private heroSulChangeHandler(): void {
    this.#showSouls(true)
    this.updateFight()
  }

  /** A hero has put souls on or taken them off. They may have come from the one on show. */
  #dressed(hero: number): void {
    // The list and the red dots are refreshed whichever hero it was. If hero 1 is on show and hero
    // 2 takes a soul from him, the event names hero 2, so the last branch redraws the slots of
    // hero 1 without animation.
    this.#rebuildList()
    this.updateRed()
    if (hero === this.role.id) this.heroSulChangeHandler()
    else this.#showSouls(false)
  }

  #soulsChanged({ type, soulId = 0 }: Events['SOULLISTUPDATE'][0]): void {
    // A soul gained or lost changes which souls there are to list, so the list is rebuilt and the
    // id is not looked up. Any other change concerns one existing soul: it redraws the sheet if
    // the hero on show wears it, and otherwise the cells in place.
    if (type === SoulChange.REMOVED || type === SoulChange.ADDED) {
      this.#rebuildList()
      this.updateRed()
      RedMgr.updateRed(RedMgr.HEROSOUL, this.role.id)
    } else if (ownedSoul(soulId).useHeroId === this.role.id) this.heroSulChangeHandler()
    else this.panel.refreshCells()
  }

  #explainSuite(badge: Node): void {
    const suite = this.suites.suiteAt(badge)
    // The point takes its x from the sheet and its y from the badge, so it has the same x for
    // every badge. A badge without a suite opens nothing.
    const wpos = { x: this.infos.toWorld().x, y: badge.toWorld(0, badge.height / 2).y }
    if (suite) UIMgr.dispatch(UIEnums.SOULSUITETIP, 'SOULSUITETIP', { ...suite, wpos })
  }

  // The list

  #tapSlot(slot: number): void {
    // The slot is chosen whether or not it holds a soul. Tapping the slot that is already listed
    // leaves the list alone, because #chooseSlot returns early, but still opens the popup of a
    // worn soul.
    if (wornSoul(this.role.id, slot)) this.#openTip(slot)
    this.#chooseSlot(slot)
  }

  #chooseSlot(slot: number): void {
    const { panel } = this
    if (slot === this.#slot) return
    // Set before updateImg, which reads it. Going from slot 0 to slot 3 slides the panel in, sets
    // soulType to [3] and takes the title from SLOT_NAMES[2]. The main attribute filter is dropped
    // at each change, since the attributes on offer depend on the slot.
    this.#slot = slot
    panel.slide(slot > 0)
    panel.record.mainAttr = null
    if (slot) {
      panel.record.soulType = [slot]
      panel.need('title', Label).text = SLOT_NAMES[slot - 1] ?? ''
    }
    for (const one of SOUL_SLOTS) this.infos.need(`pos${one}/choosed`).active = one === slot
    this.updateImg()
    this.#rebuildList()
  }

  #rebuildList(): void {
    this.panel.rebuild(this.role.id)
  }

  #chooseSoul(id: number): void {
    const soul = ownedSoul(id)
    // Stored before the cells are refreshed, as each compares its own id with this one. The popup
    // is then opened anew for the slot that the soul fits, so a tap on a cell replaces an open
    // popup instead of only closing it.
    SoulModel.heroSoulChooseId = id
    this.panel.refreshCells()
    this.#closeTip()
    this.#openTip(slotOf(soul), soul)
  }

  #openTip(slot: number, otherSoul?: SoulRecord): void {
    const { id } = this.role
    // A hero without a record of slots gets an empty one. For an empty slot curSoul is undefined,
    // and the popup then shows the candidate alone.
    const heroSoul = UserModel.instance.getHeroSoul(id) ?? {}
    UIMgr.dispatch(UIEnums.HEROSOULTIP, 'HEROSOULTIP', { curSoul: wornSoul(id, slot), otherSoul, heroSoul })
  }

  // All slots at once

  #wearBest(hero: number): void {
    const best = SoulModel.getOneWear(hero)
    // The empty list has to be tested first: every() is true for it and would give the message
    // that the best souls are already worn.
    if (!best.length) TipMgr.langTip(2014 /* 没有可以装配的神魂 */)
    else if (best.every(id => ownedSoul(id).useHeroId === hero)) TipMgr.langTip(2243 /* 已经是最佳装配了 */)
    else
      requestWear(
        hero,
        best,
        this.whileOpen(() => this.#dressed(hero)),
      )
  }

  #takeOffAll(heroId: number): void {
    if (!wornSouls(heroId).length) return
    // Bound to the hero of the tap. If another is on show when the answer comes, #dressed redraws
    // without animation.
    const redraw = this.whileOpen(() => this.#dressed(heroId))
    const takeOff = () => requestTakeOff({ heroId }, redraw)
    if (SceneModel.heroSoulOneDisboardTip) TipMgr.confirmTip(2009, takeOff)
    else takeOff()
  }

  #enhanceAll(roleId: number): void {
    if (SoulModel.roleSoulFining(roleId)) return
    // Souls without a next step drop out. Of the rest, the step with the lowest id counts as the
    // cheapest: from 7, 5 and 9 it is 5. The window opens if the items for that one step are
    // there, even if the other steps cost more.
    const steps = wornSouls(roleId).flatMap(soul => nextStep(soul) ?? [])
    const [cheapest] = steps.sort((one, other) => one.id - other.id)
    if (!cheapest) TipMgr.langTip(1961 /* 没有可以强化的神魂 */)
    else if (TipMgr.checkItems(cheapest.consume)) {
      UIMgr.dispatch(UIEnums.HEROSOULONEFIRMUP, 'HEROSOULONEFIRMUP', { roleId, fight: this.fight })
    }
  }

  #showOneKeyResult(data: OneFirmUpData): void {
    this.panel.refreshCells()
    // The cells are refreshed for any hero, but the effect belongs to the one enhanced. His slots
    // are redrawn at once, while the details wait until the effect has ended.
    if (data.roleId !== this.role.id) return
    playEffect('effect/uiEft_shenhun', this.infos, SLOT_RING, 'yijianjihuo1').completedCallBack = () =>
      UIMgr.dispatch(UIEnums.HEROSOULONEFIRMUPDETAILS, 'HEROSOULONEFIRMUPDETAILS', data)
    this.heroSulChangeHandler()
  }
}
