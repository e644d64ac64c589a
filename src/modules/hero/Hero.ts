/*
 * Runs the level window: presses of the level button become level-up requests, the order button
 * asks for a breakthrough, and a one-key offer is recomputed once a second. Caps and costs are
 * tested here before a level-up is requested; the answer then passes a guard that compares the
 * hero who asked with the hero on show, and HeroDetails draws the result. The inherited hero and
 * role change as the player moves between heroes, so callbacks either capture an id or read them
 * afresh.
 */
import { Hold } from '#common/press.ts'
import { Label, tween } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { ownedHero } from '#managers/red/heroes.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import { HeroEffect, HeroSound, playEffect } from './effects.ts'
import { GrowthFrame } from './frame/GrowthFrame.ts'
import { requestBreakthrough, requestLevelUp } from './growth.ts'
import { HeroDetails } from './HeroDetails.ts'
import * as rules from './levelRules.ts'
import { SKILL_SLOTS } from './starRules.ts'
import { tellSkill } from './tellSkill.ts'

/** What the tutorial hears in place of a level while the main heroes differ. */
const UNEQUAL_LEVELS = 999
const GUIDE_DELAY_MS = 100
const ACHIEVEMENT_DELAY_MS = 2000
/** An offer of the one key lasts this long, and is renewed a little sooner for as long as it holds. */
const ONE_KEY = { seconds: 1.5, renewal: 1 }
const BREAKTHROUGH_LIGHT = { x: 0, y: -188, seconds: 10 }

/** The first growth window: a hero's details, and the buttons that raise his level and his order. */
export class Hero extends GrowthFrame {
  protected readonly tab = GrowthTab.LEVEL
  protected override readonly centringDelay = 0.2
  private readonly details = this.infos.need('', HeroDetails)
  private readonly levelButton = this.infos.need('btnup')
  private readonly orderButton = this.infos.need('btntp')
  private readonly oneKeyButton = this.infos.need('consume/btnone')
  private readonly hold = new Hold(this.levelButton, () => this.upgrade())
  /** A level-up is on its way. */
  #isBusy = false
  /** A hero has grown since the window was shown. */
  #hasChanged = false
  #oneKeyPlan: rules.OneKeyPlan | undefined
  /**
   * Hides the button when it fires. checkOne() clears it first, so a timer left from an earlier
   * offer cannot hide a renewed one.
   */
  #oneKeyTimer = 0

  override init(): void {
    super.init()
    this.autoDestroy = false
    this.hear('HEROONEUPFINISH', this.oneUpHandler)
    this.tapRequest(this.orderButton, this.tpHandler)
    this.tap(this.oneKeyButton, this.oneHandler)
    this.tap(this.infos.need('jb'), this.showCharacteristic)
    this.tap(this.infos.need('atts'), this.attsHandler)
    this.tap(this.infos.need('skills/skill3'), this.talentHandler)
    for (const slot of SKILL_SLOTS)
      this.tap(this.infos.need(`skills/skill${slot}`), () => tellSkill(this.role, slot, this.hero.starLv))
  }

  protected override showHandler(): void {
    this.#hasChanged = false
    super.showHandler()
    if (!this.hasHero) return
    // The renewal comes at 1 s and the offer would hide at 1.5 s, so a check replaces the timer
    // with half a second to spare and the button does not flicker.
    this.schedule(this.#renewOneKey, ONE_KEY.renewal)
    const tellGuide = () => GuideMgr.trigger(GuideTrigger.HERO_OPENED, this.role.id)
    TimeMgr.setTimeout(this.whileOpen(tellGuide), GUIDE_DELAY_MS)
  }

  override hide(): void {
    // An answer still outstanding must not keep the level button dead when the window is shown
    // again.
    this.#isBusy = false
    this.upgdHandler()
    this.unschedule()
    super.hide()
    // Tested before the flag is cleared below. One message covers the whole visit, however many
    // levels were gained, and it is not tied to the window being open, because it goes out after
    // closing.
    if (this.#hasChanged) TimeMgr.setTimeout(() => Http.send(11901, {}), ACHIEVEMENT_DELAY_MS)
    this.#hasChanged = false
  }

  // Drawing

  protected override updateView(): void {
    this.details.stopRises()
    super.updateView()
  }

  protected updateInfo(): void {
    this.details.show(this.role, this.hero)
    this.checkOne()
  }

  protected override updateHoubi(): void {
    super.updateHoubi()
    this.details.showCost(this.hero)
  }

  protected override updateRed(): void {
    super.updateRed()
    this.levelButton.need('red').active = RedMgr.heroUpbtn(this.role.id)
    this.orderButton.need('red').active = RedMgr.heroCanOrderUp(this.role.id)
  }

  /**
   * Redraws what a level or an order changes, without stopping the rises as updateView() does.
   * After a level-up this runs at about 0.3 s, while the rises slide for 0.5 s and may finish.
   */
  #showGrowth(): void {
    this.updateFight()
    this.updateInfo()
    this.updateHoubi()
    this.updateRed()
  }

  private showUpEffect(): void {
    const level = this.infos.need('lv', Label)
    // Has to come before #showGrowth(): that stores the new attribute totals in the rows, and the
    // rises would then come out as +0.
    this.details.showRises(this.role.id)
    tween(level.node)
      .to(0.1, { scale: 3 })
      .call(() => {
        level.text = this.hero.lv
      })
      .to(0.2, { scale: 1 })
      .call(() => this.#showGrowth())
      .start()
  }

  /** Wraps what answers a request for the hero on show: by then it may be another one, or none. */
  #whileOnShow(draw: () => void): () => void {
    const { id } = this.role
    return () => {
      if (!this.hasHero) return
      this.#hasChanged = true
      // The effects belong to the hero who grew. For another one a plain redraw is enough, since
      // his costs and red marks may have changed too.
      if (this.role.id === id) draw()
      else this.#showGrowth()
    }
  }

  // Levels and orders

  /** The level button goes down, and up again. */
  upguHandler(): void {
    this.hold.press()
  }

  upgdHandler(): void {
    this.hold.release()
  }

  /**
   * A busy or finished hero is passed over in silence. The star cap is tested next and leads to
   * the star window; missing items end the press; at the level cap the press becomes a
   * breakthrough. Only a hero who passes all of these is levelled.
   */
  private upgrade(): void {
    const { hero } = this
    if (this.#isBusy || rules.isFullyLevelled(hero)) return
    playEffect(HeroEffect.BUTTON, this.infos, this.levelButton)
    if (hero.lv >= rules.starCap(hero)) {
      TipMgr.alert(DBMgr.getLang(1476 /* 等级已达当前星级的上… */), this.whileOpen(this.needStarCb))
      return
    }
    if (!TipMgr.checkItems(rules.levelUpCost(hero))) return
    if (hero.lv >= rules.levelCap(hero)) {
      this.lockDuring(this.orderButton, () => this.tpHandler())
      return
    }
    MsgMgr.emit('SOUND', HeroSound.LEVEL_UP)
    const draw = this.#whileOnShow(() => {
      this.showUpEffect()
      this.hold.repeat()
    })
    // a level opens its features and guides even if the player has gone on meanwhile
    const answered = () => {
      draw()
      // The level is looked up by the id that was asked for, because this.hero may be someone else
      // by now.
      MsgMgr.emit('CHECKFUNOPEN', UnlockReason.HERO_LEVEL, ownedHero(hero.roleId)?.lv)
      this.checkHeroGuide()
    }
    // Set before the request starts: were the closing callback to run at once, setting it
    // afterwards would leave the button blocked.
    this.#isBusy = true
    Http.track(
      () => requestLevelUp(hero.roleId, answered),
      () => {
        this.#isBusy = false
      },
    )
  }

  private needStarCb(wantsStar: boolean): void {
    if (wantsStar) this.goToTab(GrowthTab.STARS)
  }

  /**
   * Reached from the order button and from upgrade() at the level cap, so the test of the main
   * heroes stands here, where both pass.
   */
  private tpHandler(): void {
    const { hero } = this
    if (!UserModel.instance.checkMainHeroMeetUpRealmLv(hero.realmLv)) return
    requestBreakthrough(
      hero,
      this.#whileOnShow(() => this.tupoHandler()),
    )
  }

  private tupoHandler(): void {
    playEffect(HeroEffect.BREAKTHROUGH, this.heroContent, BREAKTHROUGH_LIGHT).timeout = BREAKTHROUGH_LIGHT.seconds
    UIMgr.dispatch(UIEnums.HEROTUPOTIP, 'HEROTUPOTIP', this.hero)
    MsgMgr.emit('CHECKFUNOPEN', UnlockReason.HERO_LEVEL, this.hero.lv)
    this.details.stopRises()
    this.#showGrowth()
  }

  /**
   * Tells the tutorial one number for the main heroes. If all are at level 20 it hears 20; if one
   * of them is at 19 it hears 999. With too few main heroes it hears nothing.
   */
  private checkHeroGuide(): void {
    const { mainHeroList, heroMap } = UserModel.instance
    if (mainHeroList.length < rules.MAIN_HERO_COUNT) return
    const [first, ...others] = mainHeroList.slice(0, rules.MAIN_HERO_COUNT).map(id => heroMap[id]?.lv)
    GuideMgr.trigger(GuideTrigger.MAIN_HEROES_LEVEL, others.every(lv => lv === first) ? first : UNEQUAL_LEVELS)
  }

  // One key

  readonly #renewOneKey = () => this.checkOne()

  /** Offers the one key if it would take the hero through a breakthrough. */
  private checkOne(): void {
    const { hero } = this
    const plan = rules.planOneKey(hero, UserModel.instance)
    TickerMgr.clearTimeout(this.#oneKeyTimer)
    // A plan that only adds levels within the present order is no offer: at order 3, a plan ending
    // at 3 hides the button and one ending at 4 shows it.
    this.#oneKeyPlan = plan.realmLv > hero.realmLv ? plan : undefined
    this.oneKeyButton.active = this.#oneKeyPlan !== undefined
    if (!this.#oneKeyPlan) return
    this.oneKeyButton.need('label', Label).text = DBMgr.getLang(1585 /* 可一键升至…级 */, plan.lv)
    this.#oneKeyTimer = TickerMgr.setTimeout(ONE_KEY.seconds, () => this.hideOneup())
  }

  private hideOneup(): void {
    if (this.valid) this.oneKeyButton.active = false
  }

  private oneHandler(): void {
    this.checkOne()
    const plan = this.#oneKeyPlan
    if (plan)
      UIMgr.dispatch(UIEnums.HEROONEUP, 'HEROONEUP', { id: this.role.id, oneconsume: plan.cost, onelv: plan.lv })
  }

  private oneUpHandler(): void {
    if (!this.hasHero) return
    this.showUpEffect()
    this.checkHeroGuide()
  }

  // Skills and information

  private updateOccSkill(): void {
    this.details.showOccupationSkill(this.role, this.hero)
  }

  private talentHandler(): void {
    const { roleId, lv, spSkillId } = this.hero
    // With true the player is told that the skill is still locked; the drawing code asks the same
    // question with false.
    if (!SceneModel.funOpen(Feature.OCCUPATION_SKILLS, true, lv)) return
    if (spSkillId) TipMgr.occupationTip(roleId, spSkillId, UserModel.instance.occupSkillMap[spSkillId]?.lv ?? 1, true)
    else TipMgr.occupationFitoutTip(roleId)
  }

  protected override changeOccSkillHandler(): void {
    if (!this.hasHero) return
    this.updateOccSkill()
    this.updateFight()
    this.updateRed()
  }

  private showCharacteristic(): void {
    UIMgr.dispatch(UIEnums.HEROCHARACTERISTIC, 'HEROCHARACTERISTIC', { roleId: this.role.id })
  }

  private attsHandler(): void {
    UIMgr.dispatch(UIEnums.HEROATTS, 'HEROATTS', this.hero)
  }
}
