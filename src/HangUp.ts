/*
 * Gathers the operations of the idle strip in one object. The functions sit in modules by topic;
 * most take the strip as their first argument and are bound to this instance by `op`, while a few
 * are passed on unchanged. What they share lies on the strip itself, in the state inherited from
 * `StripState`. The constructor hands the strip to `startUp`, and the main screen then drives
 * `update`.
 */
import type { Node } from '#engine'
import * as boxes from '#modules/hangup/boxes.ts'
import * as buttons from '#modules/hangup/buttons.ts'
import * as chapterChange from '#modules/hangup/chapterChange.ts'
import * as chapterMap from '#modules/hangup/chapterMap.ts'
import * as clearanceEvent from '#modules/hangup/clearanceEvent.ts'
import * as effects from '#modules/hangup/effects.ts'
import * as fastRun from '#modules/hangup/fastRun.ts'
import * as fightButton from '#modules/hangup/fightButton.ts'
import * as march from '#modules/hangup/march.ts'
import * as progress from '#modules/hangup/progress.ts'
import { rewardEffect } from '#modules/hangup/rewardFlight.ts'
import { StripState } from '#modules/hangup/StripState.ts'
import * as spirit from '#modules/hangup/spirit.ts'
import { startUp } from '#modules/hangup/startUp.ts'
import * as view from '#modules/hangup/view.ts'

/**
 * The idle strip, the main screen's view beside the city: the team marches through fights that are only for show, under
 * the map of the chapter. It lives as long as the main screen.
 */
export class HangUp extends StripState {
  constructor(root: Node) {
    // The members below are filled in right after `super` returns and before the next line runs.
    // While the constructor of `StripState` runs they are still undefined, so it must not call or
    // register them.
    super(root)
    // Comes last, when all bound members exist and can be handed on.
    startUp(this)
  }

  /** An operation that is written in a file of its topic, as a member that can be handed on as a listener. */
  private op<A extends unknown[], R>(run: (strip: HangUp, ...values: A) => R): (...values: A) => R {
    // A call with `(a, b)` runs `run(strip, a, b)`. The closure is made once for each member, so
    // the same function can be given to `on` and later to `off`; calling `op` anew would give a
    // function that `off` does not recognise.
    return (...values) => run(this, ...values)
  }

  // The view
  readonly show = this.op(view.show)
  readonly hide = this.op(view.hide)
  readonly forceShow = this.op(view.forceShow)
  /**
   * The main screen calls this from its own `update` with the result of `tickGameTime`, not with
   * the raw frame time.
   */
  readonly update = this.op(view.update)
  readonly initPos = this.op(view.initPos)
  readonly initMain = this.op(view.initMain)
  readonly backMain = this.op(view.backMain)
  readonly taskGuide = this.op(view.taskGuide)

  // The march and its fights
  readonly startFight = this.op(march.startFight)
  /**
   * Not the `moveBg` of the main screen, which runs the function of the city module.
   */
  readonly moveBg = this.op(march.moveBg)
  readonly createEnemy = this.op(march.createEnemy)
  readonly startAtk = this.op(march.startAtk)
  readonly allAtk = this.op(march.allAtk)
  readonly enemyDieHandler = this.op(march.enemyDieHandler)
  readonly startNext = this.op(march.startNext)
  readonly clearall = this.op(march.clearall)
  readonly fastFight = this.op(fastRun.fastFight)
  readonly startFast = this.op(fastRun.startFast)
  readonly hitFly = this.op(fastRun.hitFly)
  readonly stopFast = this.op(fastRun.stopFast)
  readonly hitOn = this.op(effects.hitOn)
  readonly enemyReadyDie = this.op(effects.enemyReadyDie)
  readonly enemyReward = this.op(effects.enemyReward)
  /**
   * The bare name in the brackets is the imported function; the member of the same name is reached
   * only through `this`.
   */
  readonly rewardEffect = this.op(rewardEffect)

  // The spirit who gathers the idle income
  readonly rqstHangup = this.op(spirit.rqstHangup)
  readonly updateShouyi = this.op(spirit.updateShouyi)
  readonly showTalk = this.op(spirit.showTalk)
  readonly profitHandler = this.op(spirit.profitHandler)

  // The map
  readonly changeChapterBg = this.op(chapterMap.changeChapterBg)
  readonly updateCheckPointState = this.op(chapterMap.updateCheckPointState)
  readonly updatePro = this.op(chapterMap.updatePro)
  /**
   * Goes without `op`, so the caller's first argument arrives first. If it ever needs the strip,
   * it has to be wrapped, or that argument would land in the strip's place.
   */
  readonly nodeHandler = chapterMap.nodeHandler
  readonly createSubPlotsBtn = this.op(chapterMap.createSubPlotsBtn)
  readonly on_btnEvent_tap = chapterMap.on_btnEvent_tap
  readonly getRewardData = boxes.getRewardData
  readonly hasUnget = boxes.hasUnget
  readonly checkBoxReward = this.op(boxes.checkBoxReward)
  readonly addBox = this.op(boxes.addBox)
  readonly updateBoxEffect = this.op(boxes.updateBoxEffect)
  readonly boxHandler = this.op(boxes.boxHandler)
  readonly taskGuideBox = this.op(boxes.taskGuideBox)

  // The way along the main line
  readonly fightHandler = this.op(fightButton.fightHandler)
  readonly updateNext = this.op(fightButton.updateNext)
  readonly updateLv = this.op(fightButton.updateLv)
  readonly nextHandler = this.op(fightButton.nextHandler)
  readonly checkNext = this.op(progress.checkNext)
  /**
   * The main screen has an `endGame` too, from its views module; the two are separate functions.
   */
  readonly endGame = this.op(progress.endGame)
  readonly toNextPlot = this.op(progress.toNextPlot)
  readonly chapterState = this.op(chapterChange.chapterState)
  readonly newChapterEffect = this.op(chapterChange.newChapterEffect)
  readonly changeState = this.op(chapterChange.changeState)

  // The other buttons
  readonly mainHandler = buttons.mainHandler
  readonly pqHandler = buttons.pqHandler
  readonly fastHandler = buttons.fastHandler
  readonly zandorHandler = buttons.zandorHandler
  readonly onGuild = buttons.onGuild
  /**
   * Bound, unlike the handlers above it, because it takes the strip.
   */
  readonly testHandler = this.op(buttons.testHandler)
  readonly updateMainRspd = this.op(buttons.updateMainRspd)
  readonly showMainTalk = this.op(buttons.showMainTalk)
  readonly updateAtys = this.op(buttons.updateAtys)
  readonly on_zandorActivity_tap = clearanceEvent.on_zandorActivity_tap
  readonly updatabZandorActivity = this.op(clearanceEvent.updatabZandorActivity)
  readonly zandorActTipsShow = this.op(clearanceEvent.zandorActTipsShow)
}
