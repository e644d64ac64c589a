import type { SkillIcon } from '#common/SkillIcon.ts'
import type { FightguideRow } from '#db/FightguideDB.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { DBMgr } from './DBMgr.ts'
import { GuideMgr } from './GuideMgr.ts'
import type { StepRow } from './guide/steps.ts'
import { windowName } from './guide/windows.ts'
import { LessonAction, LessonCards, LessonTrigger } from './lesson/kinds.ts'

/** A step at the cards with this first parameter waits for a tap on them; any other only points. */
const WAITS_FOR_TAP = 1

/** The tutorial inside a teaching fight: it plays the lesson's steps, and tells the conveyor what to deal and to allow. */
export class FightGuideMgr {
  static inited = false
  /** A lesson's fight is armed. */
  static inFightGuidePoint = false
  static list: FightguideRow[] = []
  static index = 0
  /** The heroes of the first cards. */
  static guideIcons: string[] = []
  /** Cards that the player has cleared in this wave. */
  static clearnum = 0
  /** A step has run. */
  static guiding = false

  /** The first step also says how cards are dealt. */
  static get first(): FightguideRow | undefined {
    return this.list[0]
  }

  static get cur(): FightguideRow | undefined {
    return this.list[this.index]
  }

  static init(): void {
    if (this.inited) return
    this.inited = true
    MsgMgr.on('SKILLLINKED', this.skillLinked, this)
    MsgMgr.on('SPSKILLLINK', this.spSkillLink, this)
    MsgMgr.on('FACETOFACE', this.onSidesMeet, this)
    MsgMgr.on('INITED', this.onWindowReady, this)
    MsgMgr.on('HIDE', this.onWindowClosed, this)
  }

  /** Arms the tutorial of a lesson. One without steps is fought without it. */
  static start(lesson: number): void {
    this.list = DBMgr.fightguides[lesson] ?? []
    this.index = 0
    this.inFightGuidePoint = this.first !== undefined
    const { SCRIPTED, ORDERED, WEIGHTED_AND_ORDERED } = LessonCards
    const script = this.dealsCards(SCRIPTED, ORDERED, WEIGHTED_AND_ORDERED) ? (this.first?.iconparams ?? []) : []
    // where cards are weighted too, the first pair names the favourite
    const ordered = script.slice(this.dealsCards(WEIGHTED_AND_ORDERED) ? 1 : 0)
    this.guideIcons = ordered.flatMap(([hero, count]) => Array<string>(Math.max(1, int(count))).fill(`${hero}`))
    MsgMgr.on('ENDGAME', this.endGame, this)
  }

  static endGame(): void {
    MsgMgr.off('ENDGAME', this.endGame, this)
    if (this.inFightGuidePoint) GuideMgr.pause = false
    this.inFightGuidePoint = false
  }

  /** Whether a lesson runs that deals its cards in one of these ways. */
  static dealsCards(...ways: number[]): boolean {
    return this.inFightGuidePoint && ways.includes(int(this.first?.type))
  }

  /** A lesson may allow only so many cards in each wave. */
  static get canClear(): boolean {
    const limits = this.inFightGuidePoint ? this.first?.number : undefined
    const limit = int(limits?.[SceneModel.round % limits.length])
    return limit <= 0 || this.clearnum < limit
  }

  /** Runs the current step, if it waits for this moment. */
  static trigger(kind: LessonTrigger, value?: Num): boolean {
    const step = this.inFightGuidePoint ? this.cur : undefined
    if (step?.time !== kind) return false
    const [wanted] = step.params
    const matches =
      kind === LessonTrigger.SIDES_MEET
        ? value === int(wanted)
        : kind === LessonTrigger.ENEMIES_NEAR || value === wanted
    if (matches) this.exeGuide(step)
    return matches
  }

  static exeGuide(step: FightguideRow): void {
    const [first = '', shape, hero] = step.funparams
    this.guiding = true
    // Cards that are still to come would never come in a frozen fight: such a step freezes it when they are there.
    if (step.fun === LessonAction.POINT_AT_CARDS) {
      freeze(false)
      MsgMgr.emit('GETSKILLICON', int(shape), int(hero))
      return
    }
    freeze(step.pause === 1)
    if (step.fun === LessonAction.SHOW_PAGES) UIMgr.dispatch(UIEnums.FUNDEC, 'FUNDEC', first)
    else if (step.fun === LessonAction.POINT_AT_NODE) {
      const node = GuideMgr.getNode(step.funparams)
      if (node) MsgMgr.emit('FORCE_GUIDE', { fightguide: true, data: step, node })
      // with nothing to tap, nothing would end the freeze
      else freeze(false)
    }
  }

  static pass(step: StepRow): void {
    const passed = this.cur
    if (!this.inFightGuidePoint || step !== passed) return
    this.index++
    GuideMgr.pause = false
    MsgMgr.emit('GAMERESUME')
    const next = this.cur
    if (next?.time !== LessonTrigger.AT_ONCE && next?.time !== LessonTrigger.AFTER_DELAY) return
    const ownDelay = next.time === LessonTrigger.AFTER_DELAY ? int(next.params[0]) : 0
    const run = () => this.inFightGuidePoint && this.cur === next && this.exeGuide(next)
    TimeMgr.setTimeout(run, passed.delay > 0 ? passed.delay : ownDelay)
  }

  /** The player has tapped what a step pointed at. The tap reaches a card afterwards, and needs the step to be current. */
  static tapped(step: StepRow): void {
    if (step.fun === LessonAction.POINT_AT_CARDS) TimeMgr.setTimeout(() => this.pass(step), 0)
    else this.pass(step)
  }

  /** A description page has opened, which passes a step that asked for it. */
  static checkPassFun(): void {
    if (this.cur?.fun === LessonAction.SHOW_PAGES) this.pass(this.cur)
  }

  private static skillLinked(card: SkillIcon, second?: SkillIcon, third?: SkillIcon): void {
    const data = this.inFightGuidePoint ? this.cur : undefined
    if (!data) return
    const waitsForTap = int(data.funparams[0]) === WAITS_FOR_TAP
    if (waitsForTap) freeze(data.pause === 1)
    MsgMgr.emit('FIGHT_GUIDE', { data, fightguide: true, fun: waitsForTap ? 2 : 1, lb: data.lb, node: card })
    for (const node of [second, third]) if (node) MsgMgr.emit('ADDGUIDETARGET', { node })
    // a finger that leaves by itself reports nothing
    if (!waitsForTap) this.pass(data)
  }

  private static spSkillLink(card: SkillIcon): void {
    this.skillLinked(card)
  }

  private static onSidesMeet(): void {
    this.clearnum = 0
    this.trigger(LessonTrigger.SIDES_MEET, SceneModel.round)
  }

  private static onWindowReady(id: string): void {
    this.trigger(LessonTrigger.WINDOW_READY, windowName(id))
  }

  private static onWindowClosed(id: string): void {
    this.trigger(LessonTrigger.WINDOW_CLOSED, windowName(id))
  }
}

function freeze(wanted: boolean): void {
  if (GuideMgr.pause === wanted) return
  GuideMgr.pause = wanted
  MsgMgr.emit(wanted ? 'GAMEPAUSE' : 'GAMERESUME')
}

// The return to the login screen empties the event bus.
onReturnToLogin(() => {
  FightGuideMgr.inited = FightGuideMgr.inFightGuidePoint = false
})
