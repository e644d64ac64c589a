/*
 * Runs breeding from the choice of two parents to the hatched creature. `start` fetches the state
 * from the server and rebuilds the window from it. Confirming the pair begins a countdown that
 * `update` keeps redrawing; at zero the egg appears, and taps lead it through its animations until
 * the last one sends the hatching request. `state` holds the latest known answer and decides what
 * is shown, while the two static fields are shared outside the instance.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { MainUI } from '#src/MainUI.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { art, fillBar, sexIcon } from '../cards.ts'
import { showIdleFigure } from '../figures.ts'
import { moveToLeftEdge } from '../longScreen.ts'
import { creatureLimit, incubationSeconds, kindOf } from '../rules.ts'
import { incubationLeft } from './incubation.ts'
import type { BreedingStateRecord, Parent } from './messages.ts'

const LAST_EGG_STAGE = 5
/** The figures of these races stand lower than the others. */
const LOW_RACES = [1, 3]
const FIGURE_Y = { low: -200, usual: -150 }

/** Pairs one of the player's creatures with a borrowed one, and hatches their egg. */
export class BreedingHouse extends UIBase {
  /** Which slot the selection window fills. */
  static selectState: 'self' | 'other' = 'self'
  /** The player's own creature, then its partner. */
  static HasSelectedArr: Parent[] = []

  private readonly egg = this.need('egg')
  private readonly eggSkeleton = this.need('egg/effect', Skeleton)
  private readonly timeBar = this.need('timeBar')
  private state: BreedingStateRecord = {}
  /**
   * The opening animation that was begun last, from 1 to `LAST_EGG_STAGE`. At the last stage
   * further taps are ignored.
   */
  private eggStage = 1
  private sinceLastStep = 0

  override init(): void {
    this.popup = Entrance.POP
  }

  override onLoad(): void {
    this.registerEvent()
    this.autoUI()
    this.updateRedView()
  }

  registerEvent(): void {
    this.hear('CRECTURSELECTED', this.start)
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnSelf', this.on_btnSelf_tap)
    this.tap('btnOther', this.on_btnOther_tap)
    this.tapRequest('btnDetermine', this.on_btnDetermine_tap)
    this.tap('btnApplyRecord', this.on_btnApplyRecord_tap)
    this.tap(this.egg, this.onEggEffectTap)
  }

  unRegisterEvent(): void {
    MsgMgr.off('CRECTURSELECTED', this.start, this)
  }

  autoUI(): void {
    moveToLeftEdge(this.need('title'))
  }

  updateRedView(): void {
    RedMgr.bindRed(RedMgr.CREATUREMPTYMYSELF, this.need('btnSelf/addImg/red'), this.uiname)
    RedMgr.bindRed(RedMgr.CREATURAPPLYRECORD, this.need('btnApplyRecord/red'), this.uiname)
  }

  override flushData(): void {
    this.start()
  }

  override start(): void {
    this.request(13464, { type: 1 }, state => {
      // the player may have begun to open it
      const isSameEgg = this.egg.active && state.creaturEggId === this.state.creaturEggId
      this.state = state
      BreedingHouse.HasSelectedArr = state.creaturList ?? []
      const [own, partner] = BreedingHouse.HasSelectedArr
      this.updateSelfCardShow()
      this.updateOtherCardShow()
      // The pair can be confirmed only with both parents present and no incubation under way.
      this.need('btnDetermine').active = !!own && !!partner && !state.incubateTime
      this.updateLimitView()
      // An egg that is already being opened keeps its stage and animation; resetting it would
      // throw away the player's taps.
      if (isSameEgg) return
      this.showWaiting(false)
      this.egg.active = false
      this.eggStage = 1
      // This comes after the reset, because `updateEggView` may find the time already up and show
      // the egg at once.
      if (state.incubateTime) this.updateEggView()
    })
  }

  private get breedingsLeft(): number {
    // A missing `bornNum` counts as none, and the result never drops below zero: a limit of 3 with
    // 4 born gives 0.
    return Math.max(0, CreaturModel.creaturDailyLimit - (this.state.bornNum ?? 0))
  }

  updateLimitView(): void {
    this.need('limit/lb', Label).text = DBMgr.getLang(2418 /* 今日剩余繁育次数：… */, this.breedingsLeft)
  }

  updateSelfCardShow(): void {
    showParent(this.need('btnSelf'), BreedingHouse.HasSelectedArr[0])
  }

  updateOtherCardShow(): void {
    const [own, partner] = BreedingHouse.HasSelectedArr
    showParent(this.need('btnOther'), partner)
    // The empty partner slot has a different picture until the player's own creature is chosen,
    // matching the tap, which does nothing before that.
    this.need('btnOther/addImg', Sprite).src = art(own ? 'btn_lingshou_tianjia' : 'btn_lingshou_tianjiazh')
  }

  on_btnSelf_tap(): void {
    if (this.breedingsLeft) openSelection('self')
    else TipMgr.langTip(2417 /* 今日的繁育次数已用完 */)
  }

  on_btnOther_tap(): void {
    const [own, partner] = BreedingHouse.HasSelectedArr
    // The order matters: a used-up daily limit is reported first, then an existing pair. The
    // selection opens only if just the own creature is there.
    if (!this.breedingsLeft) TipMgr.langTip(2417 /* 今日的繁育次数已用完 */)
    else if (own && partner) TipMgr.langTip(1636 /* 已经有繁育对象了 */)
    else if (own) openSelection('other')
  }

  on_btnApplyRecord_tap(): void {
    UIMgr.show(UIEnums.CREATURAPPLYRECORD)
  }

  on_btnDetermine_tap(): void {
    // The number of creatures is checked before the egg is begun, since hatching will add one.
    if (SceneModel.haveScreaturList().length >= creatureLimit()) return void TipMgr.langTip(1637 /* 灵兽数量已达上限 */)
    const showIncubation = this.whileOpen(() => {
      this.updateEggView()
      this.updateLimitView()
    })
    Http.send(13456, { applyId: this.state.applyId ?? 0 }, ({ incubateTime, creaturEggId, bornNum }) => {
      // The state must be updated first, because both `emitUpdateTime` and the redraw read the
      // incubation time from it. Only the redraw goes through `whileOpen`; the shared countdown is
      // updated apart from it.
      Object.assign(this.state, { incubateTime, creaturEggId, bornNum })
      this.emitUpdateTime()
      showIncubation()
    })
  }

  updateEggView(): void {
    this.need('btnDetermine').active = false
    this.showWaiting(true)
    // Drawn at once, so the bar does not show old values until the next step of `update`. If no
    // time is left, this leads straight on to the egg.
    this.updateTime()
  }

  private showWaiting(isWaiting: boolean): void {
    this.timeBar.active = isWaiting
    this.need('hint2').active = isWaiting
    this.need('hint1').active = !isWaiting
  }

  override update(dt: number): void {
    // The visible time bar doubles as the sign that a countdown is running.
    if (!this.timeBar.active) return
    this.sinceLastStep += dt
    if (this.sinceLastStep <= 1) return
    // The surplus is dropped rather than carried over. That does not add up to an error, since
    // `updateTime` asks for the remaining time afresh instead of subtracting steps.
    this.sinceLastStep = 0
    this.updateTime()
  }

  updateTime(): void {
    const left = incubationLeft(this.state.incubateTime ?? 0)
    // The gauge fills as time passes: with 900 of 3600 seconds left it stands at 0.75.
    fillBar(this.timeBar.need('gauge'), 1 - left / incubationSeconds())
    this.timeBar.need('gauge/timeLbl', Label).text = DateUtil.secondsFormat(left)
    if (left > 0) return
    // Hiding the time bar also stops `update` from coming back here. Otherwise the first egg
    // animation would start over about once a second.
    this.showWaiting(false)
    this.playOpenEffect()
  }

  playOpenEffect(): void {
    this.egg.active = true
    this.openEggEffet1()
  }

  onEggEffectTap(): void {
    if (this.eggStage >= LAST_EGG_STAGE) return
    const stages = [this.openEggEffet2, this.openEggEffet3, this.openEggEffet4, this.openEggEffet5]
    // The stage is read, then raised. At stage 1 the index is 0, which plays the second animation
    // and leaves the stage at 2; at stage 4 the fifth plays and the stage becomes 5.
    stages[this.eggStage++ - 1]?.call(this)
  }

  openEggEffet1(): void {
    this.playEgg('kaidan1', () => this.loopEgg('kaidan1-2'))
  }

  openEggEffet2(): void {
    this.playEgg('kaidan2', () => this.loopEgg('kaidan2-1'))
  }

  openEggEffet3(): void {
    this.playEgg('kaidan3', () => this.loopEgg('kaidan3-2'))
  }

  openEggEffet4(): void {
    this.playEgg('kaidan4', () => this.loopEgg('kaidan4-2'))
  }

  openEggEffet5(): void {
    this.playEgg('kaidan5', () => this.applyOpenEgg())
  }

  private playEgg(animation: string, then: () => void): void {
    this.eggSkeleton.setAnimation(0, animation)
    // The listener replaces the one from the animation before, so a tap during an unfinished
    // animation moves on without the old follow-up running.
    this.eggSkeleton.setCompleteListener(then)
  }

  private loopEgg(animation: string): void {
    // The listener goes first, because a looping animation completes on every pass and would call
    // it again and again.
    this.eggSkeleton.setCompleteListener()
    this.eggSkeleton.setAnimation(0, animation, true)
  }

  applyOpenEgg(): void {
    // Lets `offerAgain` tell a hatched egg from a failed request.
    let hasHatched = false
    const refresh = this.whileOpen(() => {
      this.egg.active = false
      this.start()
    })
    const hatch = () =>
      Http.send(13457, { creaturEggId: this.state.creaturEggId ?? 0 }, ({ creaturMap }) => {
        hasHatched = true
        Object.assign(UserModel.instance.creaturMap, creaturMap)
        // Whole-number keys come out in ascending order, so this is the new creature with the
        // highest id.
        const creaturData = Object.values(creaturMap ?? {}).at(-1)
        // With a creature to present, `refresh` is handed over along with the tip; without one it
        // runs right here.
        if (creaturData) UIMgr.dispatch(UIEnums.NEWCREATURTIP, 'NEWCREATURTIP', { creaturData }, refresh)
        else refresh()
        this.emitUpdateTime()
      })
    // After a refusal or a loss the next tap tries again.
    const offerAgain = this.whileOpen(() => {
      if (hasHatched) return
      // One stage back, so that the next tap plays the fifth animation again, and its end repeats
      // the request.
      this.eggStage = LAST_EGG_STAGE - 1
      this.loopEgg('kaidan4-2')
    })
    Http.track(hatch, offerAgain)
  }

  /** The main screen and the mountain follow the countdown while this window is closed. */
  emitUpdateTime(): void {
    SceneModel.creaturTime = this.state.incubateTime ?? 0
    // A time of 0 means that nothing is incubating. Both values are set before the event, so
    // listeners read the new ones.
    MainUI._isCreaturIncubate = SceneModel.creaturTime > 0
    MsgMgr.emit('CREAATURUPDATETIME')
  }

  override hide(): void {
    // The listener for the selection event is taken off before the window is hidden.
    this.unRegisterEvent()
    super.hide()
  }
}

function openSelection(slot: typeof BreedingHouse.selectState): void {
  // Set before the window is shown, since it says which slot the selection is for.
  BreedingHouse.selectState = slot
  UIMgr.show(UIEnums.CREATURSELECT)
}

function showParent(slot: Node, parent: Parent | undefined): void {
  slot.need('addImg').active = !parent
  for (const part of ['head', 'figure']) slot.need(part).active = !!parent
  // An empty slot shows only its add picture; the head and figure parts are hidden with their old
  // content.
  if (!parent) return
  slot.need('head/sexImg', Sprite).src = sexIcon(parent)
  slot.need('head/nameLbl', Label).text = `${parent.userName}${DBMgr.getLang(1621 /* 的 */)}${kindOf(parent)?.name}`
  slot.need('figure').y = LOW_RACES.includes(parent.creaturGroup) ? FIGURE_Y.low : FIGURE_Y.usual
  showIdleFigure(slot.need('figure/spine', Skeleton), DBMgr.creaturRaceMap[parent.creaturGroup]?.[0])
}
