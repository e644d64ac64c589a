import type { BranchLineRow } from '#db/BranchLineDB.ts'
import type { DramaplotRow } from '#db/DramaplotDB.ts'
import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ReturnTarget } from '#koru/ui/UIBase.ts'
import type { Rows } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import { DBMgr } from './DBMgr.ts'
import { GuideMgr } from './GuideMgr.ts'
import { GuideTrigger } from './guide/kinds.ts'
import { isMainScreenClear, windowName } from './guide/windows.ts'
import { directSteps } from './plot/directSteps.ts'
import { FIRST_ACTIVITY_STEP, PlotTrigger, PlotType } from './plot/kinds.ts'
import { catchUp, isActivityStep, plotStep, waitsFor } from './plot/lines.ts'
import { TipMgr } from './TipMgr.ts'

declare module '#types' {
  interface Events {
    /** The story player shows this step. */
    PLOT: [step: DramaplotRow]
    /** The step is over; the player may have chosen the next one. */
    PLOTNEXT: [next: DramaplotRow | undefined, ended: DramaplotRow]
  }
  interface Messages {
    /** Saves the last finished group of the story's main line. */
    10402: { ask: { num: number }; answer: object }
  }
}

/** Main-line step -> the `story_type` under which its start is reported. */
const REPORTED_STEPS: Record<number, number> = { 1: 1, 2: 2, 12: 4 }
/** The only way that a side story unlocks. */
const BY_CHECKPOINT = 1

/** Where the device keeps the activity line's last finished group. */
export const activityKey = () => `JQ${UserModel.instance.uId}`

/** Where a line goes on behind its last saved group. */
function resumeId(line: Rows<DramaplotRow>, savedGroup: number, firstId: number): number | undefined {
  return savedGroup > 0 ? Object.values(line).find(({ Plot }) => Plot === savedGroup + 1)?.ID : firstId
}

/** Decides when the story plays: a main line, which the server remembers, and an activity line, which this device does. */
export class PlotMgr {
  /** Current step of the main line and of the activity line; none once it is finished. */
  static id: number | undefined
  static id1: number | undefined
  /** The step after the opening battle. */
  static prefaceid = 0
  /** A step is being played. */
  static ploting = false
  /** The story player goes on by itself. */
  static auto = false
  /** A replay is playing, which changes no progress. */
  static isSkip = false
  private static endCallbacks: (() => void)[] = []
  /** The run waits for the player's name. */
  private static isNaming = false
  /** The step that the story player shows. */
  private static shownStep: DramaplotRow | undefined

  static init(): void {
    const { DramaplotDB, DramaplotHDDB } = DBMgr.data
    const user = UserModel.instance
    this.ploting = this.auto = this.isSkip = this.isNaming = false
    this.endCallbacks = []
    this.shownStep = undefined
    this.id = resumeId(DramaplotDB, user.info.baseInfo.guidePlotNum, 1)
    this.id1 = resumeId(DramaplotHDDB, int(platform.storage.get(activityKey())), FIRST_ACTIVITY_STEP)
    const openingBattle = Object.values(DramaplotDB).find(({ Types }) => Types === PlotType.OPENING_BATTLE)
    this.prefaceid = openingBattle ? openingBattle.ID + 1 : 0
    this.check(PlotTrigger.AT_ONCE)
    this.check(PlotTrigger.MAIN_SCREEN)
    this.check(PlotTrigger.AT_CHECKPOINT, user.curCheckpointId)
    MsgMgr.on('PLOTNEXT', this.checkNext, this)
    MsgMgr.on('LOAD_MODULE', this.onWindowLoads, this)
    MsgMgr.on('HIDE', this.onWindowClosed, this)
  }

  /** The opening battle is still to be fought; until then the tutorial is silent. */
  static get isInPreface(): boolean {
    return (plotStep(this.id)?.ID ?? Number.POSITIVE_INFINITY) <= this.prefaceid
  }

  /**
   * Plays the step that waits for this moment, if the story has come to it; `ended` is called when its run is over.
   * With `replay`, `kind` is the id of the main-line step to play again.
   */
  static check(kind: PlotTrigger, value?: Num, second?: Num, ended?: () => void): boolean
  static check(stepId: number, value: '', second: '', ended: '', replay: true): false
  static check(kind: number, value?: Num, second?: Num, ended?: (() => void) | '', replay = false): boolean {
    if (replay) {
      this.exePlot2(plotStep(kind))
      return false
    }
    if (this.isSkip) return false
    const mayCatchUp = kind === PlotTrigger.AT_CHECKPOINT && !this.ploting && !this.isInPreface
    if (mayCatchUp && this.id) this.id = catchUp(this.id, int(value))
    const step = [plotStep(this.id), plotStep(this.id1)].find(one => one && waitsFor(one, kind, value, second))
    if (!step) return false
    if (ended) this.endCallbacks.push(ended)
    this.exePlot(step)
    return true
  }

  static exePlot(step: DramaplotRow): void {
    this.ploting = true
    this.isNaming = false
    const story_type = REPORTED_STEPS[step.ID]
    if (story_type) {
      Global.platform?.event('story_play', { story_type, story_id: step.ID, story_name: step.Name2, is_pass: false })
    }
    this.pointAt(step, step.nextID[0])
    const perform = directSteps[step.Types]
    if (perform || (step.Types === PlotType.RENAME && UserModel.instance.userName)) {
      perform?.(step)
      this.checkNext(plotStep(step.nextID[0]), step)
      return
    }
    GuideMgr.pause = true
    this.isNaming = step.Types === PlotType.RENAME
    this.showStep(step)
  }

  /** The story can't go on without its window, so the player is asked to try again until it has come. */
  private static showStep(step: DramaplotRow): void {
    this.shownStep = step
    if (this.isNaming) UIMgr.show(UIEnums.RENAME)
    else UIMgr.dispatch(UIEnums.PLOT, 'PLOT', step)
    UIMgr.ifLoadFails(this.isNaming ? UIEnums.RENAME : UIEnums.PLOT, () =>
      TipMgr.alert('剧情加载失败，请检查网络后点击重试', () => this.showStep(step)),
    )
  }

  /** Plays a step of a replay, which only shows: steps that would act in the game are passed over. */
  static exePlot2(step: DramaplotRow | undefined): void {
    if (!step) return
    this.isSkip = true
    if (step.Types in directSteps || step.Types === PlotType.RENAME) this.checkNext(plotStep(step.nextID[0]), step)
    else this.showStep(step)
  }

  static checkNext(next: DramaplotRow | undefined, ended: DramaplotRow): void {
    const playsOn = next?.time === PlotTrigger.AT_ONCE
    if (this.isSkip) {
      if (playsOn) this.exePlot2(next)
      else this.endCurPlot()
      return
    }
    const leavesGroup = next !== undefined && next.Plot !== ended.Plot
    if (leavesGroup) GuideMgr.trigger(GuideTrigger.STORY_ENDED, ended.Plot)
    if (leavesGroup || ended.End === 1) this.save(ended)
    this.ploting = false
    if (playsOn) {
      this.exePlot(next)
      return
    }
    this.pointAt(ended, next && next !== ended ? next.ID : ended.nextID[0])
    this.endCurPlot()
  }

  static endCurPlot(): void {
    const callbacks = this.isSkip ? [] : this.endCallbacks.splice(0)
    this.isSkip = this.isNaming = this.ploting = false
    this.shownStep = undefined
    GuideMgr.pause = false
    UIMgr.hide(UIEnums.PLOT)
    MsgMgr.emit('SOUND', SceneModel.bgm)
    for (const ended of callbacks) ended()
  }

  /** Entry rows of the side stories that are unlocked and not claimed yet. */
  static unlockSubPlots(): BranchLineRow[] {
    const { maxCheckpointId, subPlotRewardList } = UserModel.instance
    return Object.values(DBMgr.data.BranchLineDB).filter(
      ({ ID, time, parameters, feederRewards }) =>
        feederRewards?.[0] !== undefined &&
        time === BY_CHECKPOINT &&
        maxCheckpointId >= int(parameters) &&
        !subPlotRewardList.some(claimed => sameId(claimed, ID)),
    )
  }

  static hasUngetSubReward(): boolean {
    return this.unlockSubPlots().some(({ parameters }) => UserModel.instance.curCheckpointId >= int(parameters))
  }

  /** Moves the line that the step belongs to. */
  private static pointAt(step: DramaplotRow, id: number | undefined): void {
    if (isActivityStep(step)) this.id1 = id
    else this.id = id
  }

  private static save(step: DramaplotRow): void {
    if (isActivityStep(step)) platform.storage.set(activityKey(), `${step.Plot}`)
    else Http.send(10402, { num: step.Plot })
  }

  private static onWindowLoads(id: string): void {
    this.check(PlotTrigger.WINDOW_LOADS, windowName(id))
  }

  private static onWindowClosed(id: string, returnTarget: ReturnTarget | undefined): void {
    this.check(PlotTrigger.WINDOW_CLOSED, windowName(id))
    if (isMainScreenClear() && !returnTarget) this.check(PlotTrigger.MAIN_SCREEN)
    // no step followed the naming, so nothing else would end the run
    if (this.isNaming && id === UIEnums.RENAME) this.endCurPlot()
    // Whatever has closed all windows, the loss of the guild for instance, doesn't end the story, for which fights wait.
    else if (id === UIEnums.PLOT && this.shownStep && !this.isNaming) {
      if (this.isSkip) this.endCurPlot()
      else this.showStep(this.shownStep)
    }
  }
}
