/*
 * Runs the main screen of the gate: it shows the saved wishes and counters and carries a draw from
 * the tap to the result window. `start` asks for the state, stores it in the shared model and has
 * `updateView` draw it. A draw sets `isCooldown`, sends its request, lets the gate approach,
 * presents new heroes and artifacts, and then opens the result. Meanwhile refreshes only store
 * their data, because `updateView` would undo the animation and lift the lock. The `reset`
 * callback of `approach` ends the cycle by redrawing and asking the server again.
 */
import { Label, Skeleton, tween } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { askOrFail } from '#koru/net/askOrFail.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { RewardTipData } from '#model/scene/rewards.ts'
import { bigFigurePlace, bigFigureScale, playVoice, type Role, showBigFigure } from '#modules/hero/heroLooks.ts'
import { numberOf, spreadToEdges } from '#modules/summon/looks.ts'
import { heroOfItem } from '#modules/summon/rules.ts'
import { SummonMenu } from '#modules/summon/SummonMenu.ts'
import { playOnce } from '#utils/playOnce.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { HeavenlyGateSummonModel as Model } from './HeavenlyGateSummonModel.ts'
import { drawResponseThen, GATE_BUTTONS, showGateCurrency, showWish } from './looks.ts'
import { GATE_SLOTS, type GateKind, gateGuarantee, gatePrice } from './rules.ts'

/** Her figure is drawn facing the other way. */
const MIRRORED_HERO = 1024
/**
 * The gate grows for a full second while the controls are gone after 0.28 s, so most of the
 * approach is seen without them.
 */
const APPROACH = { fadeSeconds: 0.28, seconds: 1, backgroundScale: 1.2, gateScale: 1.5865 }

/** The heavenly gate: one draw or ten, for three wishes of the player's choice. */
export class HeavenlyGateSummon extends UIBase {
  private readonly controls = this.need('controls')
  /** All that depends on the server's answer. */
  private readonly info = this.need('controls/info')
  /**
   * Initializers run from top to bottom, so `info` has to be declared above both panels.
   */
  private readonly wishPanel = this.info.need('wishPanel')
  private readonly noWishPanel = this.info.need('noWishPanel')
  private readonly gate = this.need('effect', Skeleton)
  /**
   * The hero behind the wish in slot 1; for an artifact, the hero it belongs to. It is renewed
   * only by `updateView`, so until then it tells what was wished before.
   */
  private mainHero: Role | undefined
  /** From a draw's request until the screen is drawn anew below its result. */
  private isCooldown = false

  override get isUndisturbed(): boolean {
    return this.isCooldown
  }

  override init(): void {
    this.hear('HEAVENLYGATEREFRESH', this.updateUnlessDrawing)
    // Refreshes the counters alone; a full `updateView` would also reset the gate and end the
    // cooldown.
    this.hear('HEAVENLYGATESUMMONCALLOK', this.updateContentView)
    this.hear('HEAVENLYGATESAVETEAMWISH', this.setWishCb)
    this.hear('HEAVENLYGATEREFRESHMAIN', this.start)
    this.hear('UPDATEGIFTBAG', this.start)
    this.hear('COMMONITEMCHANGE', () => showGateCurrency(this.info))
    const rule = this.controls.need('title/btn_common_xq')
    this.tap('controls/title/btn_common_back', this.hide)
    this.tap(rule, () => TipMgr.commonRuleTip(DBMgr.getLang(2227 /* 许下三个心愿后即可祈… */), rule))
    this.tap(this.info.need('btnDetails'), () => UIMgr.show(UIEnums.HEAVENLYGATEDETAILS))
    this.tap(this.info.need('huobiItem/add'), () => TipMgr.itemWay(ItemEnums.QIYUANLINGFU))
    this.tap(this.info.need('figure'), () => this.mainHero && playVoice(this.mainHero))
    this.tap(this.noWishPanel.need('btnAdd'), this.openWishList)
    this.tap(this.wishPanel.need('btnInfo'), () => this.mainHero && TipMgr.heroTip(this.mainHero.id))
    this.tap(this.wishPanel.need('btnGift'), () => UIMgr.show(UIEnums.HEAVENLYGATEGIFT))
    for (const slot of GATE_SLOTS) this.tap(this.wishPanel.need(`slot${slot}`), this.openWishList)
    for (const [kind, button] of GATE_BUTTONS) this.tap(this.info.need(button), () => this.on_btnSummon_tap(kind))
  }

  override onLoad(): void {
    const showcase = Tool.str2Array(DBMgr.setting('HEAVENLYGATESUMMON_SHOWITENS'))
    for (const [index, node] of this.controls.need('showcase').children.entries()) {
      this.tap(node, () => TipMgr.itemTip(showcase[numberOf(node)]?.[0] ?? 0))
      // Each node starts one second after the one before it, so they float out of step.
      this.scheduleOnce(() => Model.itemMoveEffect(node), index)
    }
    placeTitle(this.controls.need('title'))
    spreadToEdges(this.controls, ['menuScrv'], [])
    spreadToEdges(this.info, ['btnDetails'], ['huobiItem', 'wishPanel', 'noWishPanel', 'openTip', 'btnOne', 'btnTen'])
    RedMgr.bindRed(RedMgr.HEAVENLYGATESUMMON, this.noWishPanel.need('btnAdd/red'), UIEnums.HEAVENLYGATESUMMON)
    this.controls.need('menuScrv', SummonMenu).open(UIEnums.HEAVENLYGATESUMMON, this.whileOpen(this.hide))
  }

  override start(): void {
    this.request(14450, {}, reply => {
      // The reply is kept even during a draw; just the redrawing is put off.
      Model.rspdData = reply
      this.updateUnlessDrawing()
    })
  }

  override flushData(): void {
    this.start()
  }

  /** A draw that is under way redraws the screen at its end. */
  private updateUnlessDrawing(): void {
    if (!this.isCooldown) this.updateView()
  }

  private updateView(): void {
    // With artifacts opening on day 8 and the server on day 5 this gives 3, and the tip shows.
    // From day 8 on it is 0 or less, and the tip is hidden.
    const days = Model.remainingOpenWishWeaponDay()
    // These lines take back what `approach` left behind: controls at opacity 0, the background at
    // 1.2 and the gate at 1.5865.
    this.controls.opacity = 255
    this.need('bg').scale = this.gate.node.scale = 1
    this.gate.setAnimation(0, 'idle', true)
    // The draw's lock ends here, so anything that may fire during a draw has to come through
    // `updateUnlessDrawing`.
    this.need('shield').active = this.isCooldown = false
    this.info.active = true
    this.wishPanel.active = Model.wishes.length > 0
    this.noWishPanel.active = !this.wishPanel.active
    this.wishPanel.need('btnGift').active = (Model.rspdData?.giftID ?? 0) > 0
    this.info.need('openTip').active = days > 0
    this.info.need('openTip/lb', Label).text = DBMgr.getLang(2321 /* …天后可许愿神兵 */, days)
    // Must be set before `updateHasSelectedView`, which reads it to choose the figure.
    this.mainHero = heroOfItem(Model.rspdData?.wishHeroMap?.[GATE_SLOTS[0]])
    this.updateContentView()
    this.updateWishPosView()
    this.updateHasSelectedView()
  }

  private updateContentView(): void {
    // Before the first answer both count as 0. A draw's reply renews only `guaranteeNum`; `tenNum`
    // changes with the next answer to `start`.
    const { tenNum = 0, guaranteeNum = 0 } = Model.rspdData ?? {}
    showGateCurrency(this.info)
    this.wishPanel.need('firstTen').active = tenNum < 1
    this.wishPanel.need('guarantee').active = tenNum >= 1
    // Counts down: with a guarantee of 60 and 12 draws made, it shows 48.
    this.wishPanel.need('guarantee/num', Label).text =
      `${gateGuarantee() - guaranteeNum}${DBMgr.getLang(1147 /* 次 */)}`
  }

  private updateWishPosView(): void {
    for (const slot of GATE_SLOTS)
      showWish(this.wishPanel.need(`slot${slot}/view`), Model.rspdData?.wishHeroMap?.[slot])
  }

  private updateHasSelectedView(): void {
    const hero = this.mainHero
    const figure = this.info.need('figure/hero', Skeleton)
    this.info.need('figure').active = !!hero
    if (!hero) return
    const scale = bigFigureScale(hero)
    // The scales come after the place, so they win over any it might hold. A negative `scaleX`
    // flips the figure without changing its size.
    Object.assign(figure.node, bigFigurePlace(hero), {
      scaleX: hero.id === MIRRORED_HERO ? -scale : scale,
      scaleY: scale,
    })
    showBigFigure(figure, hero)
  }

  private openWishList(): void {
    UIMgr.show(UIEnums.HEAVENLYGATEWISHLIST)
  }

  /** The first wishes bring the offer of the gift pack. */
  private setWishCb(): void {
    // `mainHero` is still that of the last drawn view, although the model already has the new
    // wishes. Testing it after the refresh would no longer tell whether these are the first.
    if (!this.mainHero) UIMgr.show(UIEnums.HEAVENLYGATEGIFT)
    this.start()
  }

  private on_btnSummon_tap(kind: GateKind): void {
    // Without wishes a tap leads to the wish list, before any price is checked.
    if (this.noWishPanel.active) this.openWishList()
    else if (!this.isCooldown && TipMgr.checkItem(...gatePrice(kind))) this.draw(kind)
  }

  private draw(kind: GateKind): void {
    const show = this.whileOpen((rewards: RewardTipData) => {
      this.updateContentView()
      this.approach(kind, rewards)
    })
    // Enough for a failed request: the approach has not begun, so there is nothing on the screen
    // to restore.
    const unlock = () => {
      this.isCooldown = false
    }
    // Set before the request goes out, so that a second tap can't pay for another draw while the
    // reply is awaited.
    this.isCooldown = true
    askOrFail(answered => Model.draw(kind, answered), show, unlock)
  }

  /** The gate opens and comes near. The faded controls are shielded from taps meanwhile. */
  private approach(callState: GateKind, rewardData: RewardTipData): void {
    const { fadeSeconds, seconds, backgroundScale, gateScale } = APPROACH
    // `updateView` lifts the cooldown at once from the stored state, which lets the reply to
    // `start` be drawn when it arrives.
    const reset = this.whileOpen(() => {
      this.updateView()
      this.start()
    })
    const showResult = () => {
      UIMgr.dispatch(UIEnums.HEAVENLYGATERESULT, 'HEAVENLYGATERESULT', { callState, rewardData }, reset)
      // If the result window can't load, `reset` still runs; otherwise the controls would stay
      // faded and shielded.
      UIMgr.ifLoadFails(UIEnums.HEAVENLYGATERESULT, reset)
    }
    this.need('shield').active = true
    playOnce(this.gate, callState === 'one' ? '1' : '10')
    tween(this.controls).to(fadeSeconds, { opacity: 0 }).start()
    tween(this.need('bg')).to(seconds, { scale: backgroundScale }).start()
    // Only this tween carries the next step, since it lasts as long as the background's and longer
    // than the fade.
    tween(this.gate.node)
      .to(seconds, { scale: gateScale })
      .call(() => this.drawResponseThen(rewardData, showResult))
      .start()
  }

  private readonly drawResponseThen = drawResponseThen
}
