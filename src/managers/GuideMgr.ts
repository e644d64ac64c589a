import type { SkillIcon } from '#common/SkillIcon.ts'
import type { GuideRow } from '#db/GuideDB.ts'
import { type Node, platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { int } from '#utils/num.ts'
import { DBMgr } from './DBMgr.ts'
import { FightGuideMgr } from './FightGuideMgr.ts'
import { actions, canAnyHeroLevelUp } from './guide/actions.ts'
import { getNode, isInCity } from './guide/getNode.ts'
import { FORCED_CHAIN, GuideAction, GuideSave, GuideTrigger } from './guide/kinds.ts'
import { checkParams, type TriggerValue } from './guide/matches.ts'
import type { GuideStep } from './guide/steps.ts'
import { isMainScreenClear, windowName } from './guide/windows.ts'
import { PlotMgr } from './PlotMgr.ts'
import { PlotTrigger } from './plot/kinds.ts'
import { RedMgr } from './RedMgr.ts'

declare module '#types' {
  interface Events {
    /** The last window over the main screen has closed. */
    BACKMAIN: []
  }
}

/** This step of the forced chain leads into the first checkpoint, where the story has its say. */
const FIRST_FIGHT_STEP = 5
const FIRST_CHECKPOINT = 101

const rows = () => Object.values(DBMgr.data.GuideDB)
const firstIdOfGroup = (group: number) => rows().find(row => row.group === group)?.id ?? 0
export const finishedGuidesKey = () => `VY1_unforce${UserModel.instance.uId}`
const soon = (run: () => void) => TimeMgr.setTimeout(run, 1)

/** The tutorial: one forced chain, which the server remembers, and side guides, which this device remembers. */
export class GuideMgr {
  /** The forced chain's current step; the chain is finished when no row has this id. */
  static guideid = 0
  /** The current step of every unfinished side guide. */
  static unforce: GuideRow[] = []
  /** Types of the finished side guides. */
  static unforcecmps: string[] = []
  /** A step is on show. */
  static guiding = false
  /** Game time and fights stand still for a step or for the story. */
  static pause = false
  /** The skill effect that a step shows off, and the skill that the camera follows meanwhile. */
  static skillview: (Node & { skillId?: number }) | undefined
  static guideskill = 0

  static getNode = getNode
  static checkParams = checkParams

  static init(): void {
    const user = UserModel.instance
    const { guideNum } = user.info.baseInfo
    this.guideid = guideNum > 0 ? firstIdOfGroup(guideNum + 1) : 1
    this.guideskill = 0
    this.skillview = undefined
    this.unforcecmps = platform.storage.get(finishedGuidesKey())?.split('-') ?? []
    this.unforce = rows().filter(
      ({ type }, index, all) =>
        index > 0 && type !== FORCED_CHAIN && type !== all[index - 1]?.type && !this.unforcecmps.includes(`${type}`),
    )
    this.trigger(GuideTrigger.AT_ONCE)
    this.trigger(GuideTrigger.AFTER_DELAY)
    this.trigger(GuideTrigger.BACK_ON_STRIP)
    this.trigger(GuideTrigger.AT_CHECKPOINT, user.curCheckpointId)
    this.trigger(GuideTrigger.CHAPTER_OPENED, user.threadCheckpoints?.chapterId)
    if (!this.forcedStep) return
    this.resume(this.forcedStep)
    MsgMgr.on('INITED', this.onWindowReady, this)
    MsgMgr.on('HIDE', this.onWindowClosed, this)
    MsgMgr.on('SKILLLINKED', this.skillLinked, this)
    MsgMgr.on('SPSKILLLINK', this.spSkillLink, this)
  }

  /** The part of the tutorial that every newcomer has to follow isn't over yet. */
  static get isLeading(): boolean {
    return this.forcedStep !== undefined
  }

  /** The player is left alone, until he comes to the hero list with the means for the lesson that waits there. */
  static get isWaiting(): boolean {
    const { HEROLIST } = UIEnums
    const comesToIt = UIMgr.isShow(HEROLIST) || UIMgr.loadingModule[HEROLIST]
    return this.forcedStep?.fun === GuideAction.HERO_TO_LEVEL_UP && !(comesToIt && canAnyHeroLevelUp())
  }

  private static get forcedStep(): GuideRow | undefined {
    const row = DBMgr.data.GuideDB[this.guideid]
    return row?.type === FORCED_CHAIN ? row : undefined
  }

  /** Leaves behind a group that leads into a fight which is won already: it could never be finished. */
  private static catchUp(): void {
    const group = this.forcedStep?.group
    if (!group) return
    const { maxCheckpointId } = UserModel.instance
    const isWon = ({ time, params }: GuideRow) =>
      time === GuideTrigger.FORMATION_OPENED && int(params[0]) <= maxCheckpointId
    if (!rows().some(row => row.group === group && isWon(row))) return
    this.guiding = false
    this.leaveGroup(group)
  }

  private static leaveGroup(group: number): void {
    Http.send(10401, { num: group })
    this.guideid = firstIdOfGroup(group + 1)
  }

  /** The moment that the saved step waits for may lie before this login. */
  private static resume({ time, params: [feature], funparams: [path] }: GuideRow): void {
    if (time === GuideTrigger.FEATURE_OPENED && SceneModel.funOpen(int(feature))) {
      soon(() => {
        if (isInCity(path)) MsgMgr.emit('GOMAINWAY', true)
        soon(() => this.trigger(GuideTrigger.FEATURE_OPENED, feature))
      })
    } else if (time === GuideTrigger.BACK_IN_CITY) {
      soon(() => {
        MsgMgr.emit('GOMAINWAY', true)
        this.trigger(GuideTrigger.BACK_IN_CITY)
      })
    }
  }

  /** Performs the step that waits for this moment, or with `checkOnly` only looks. True only for a forced step. */
  static trigger(kind: GuideTrigger, value?: TriggerValue, checkOnly = false): boolean {
    if (PlotMgr.isInPreface) return false
    this.catchUp()
    if (this.forcedStep?.time === kind && this.leadsToNobody(this.forcedStep)) this.guideid++
    const forced = this.forcedStep?.time === kind ? this.forcedStep : undefined
    const row = (forced ? [forced] : this.unforce).find(step => this.checkParams(step, kind, value))
    if (row && !checkOnly) {
      if (typeof value === 'object') this.skillview = value
      const breaksThrough =
        kind === GuideTrigger.HERO_OPENED && typeof value !== 'object' && RedMgr.heroCanOrderUp(value)
      this.exeGuide(row, breaksThrough ? 1 : 0)
    }
    return row !== undefined && row === forced
  }

  /** While nobody can gain a level, the player isn't led to the hero list. The lesson waits there for him. */
  private static leadsToNobody({ id }: GuideRow): boolean {
    return DBMgr.data.GuideDB[id + 1]?.fun === GuideAction.HERO_TO_LEVEL_UP && !canAnyHeroLevelUp()
  }

  static exeGuide(row: GuideRow, index = 0): void {
    this.guiding = true
    if (row.end === GuideSave.WHEN_BEGUN) Http.send(10401, { num: row.group })
    if (row.sound) MsgMgr.emit('PLOTSOUND', row.sound)
    actions[row.fun]?.(row, index)
  }

  /** The player has done what the step asked. */
  static pass(step?: Pick<GuideStep, 'data' | 'preface' | 'fightguide'>): void {
    if (!step) return
    GuideMgr.guiding = false
    if (step.preface) return
    const { id = 0, name } = step.data
    if (step.fightguide && DBMgr.data.FightguideDB[id] === step.data) {
      FightGuideMgr.tapped(step.data)
      return
    }
    Global.platform?.event('guide_flow', { guide_id: id, guide_name: name })
    const row = DBMgr.data.GuideDB[id]
    if (!row || row !== step.data) return
    if (row.type === FORCED_CHAIN) GuideMgr.passForced(row)
    else GuideMgr.passSide(row)
  }

  private static passForced(row: GuideRow): void {
    if (row.end === GuideSave.WHEN_PASSED) Http.send(10401, { num: row.group })
    this.guideid = row.id + 1
    const next = DBMgr.data.GuideDB[this.guideid]
    if (next && next.group !== row.group) PlotMgr.check(PlotTrigger.GUIDE_GROUP_ENDED, row.group)
    if (this.forcedStep) this.followOn(this.forcedStep)
    if (row.id === FIRST_FIGHT_STEP) PlotMgr.check(PlotTrigger.BEFORE_FIGHT, FIRST_CHECKPOINT)
  }

  private static passSide(row: GuideRow): void {
    if (row.end === GuideSave.WHEN_PASSED) {
      this.unforcecmps.push(`${row.type}`)
      platform.storage.set(finishedGuidesKey(), this.unforcecmps.join('-'))
    }
    const index = this.unforce.indexOf(row)
    if (index < 0) return
    const next = DBMgr.data.GuideDB[row.id + 1]
    if (next?.type !== row.type) return void this.unforce.splice(index, 1)
    this.unforce[index] = next
    this.followOn(next)
  }

  /** Steps that wait for nothing but time run by themselves. */
  private static followOn(row: GuideRow): void {
    if (row.time === GuideTrigger.AT_ONCE) soon(() => this.exeGuide(row))
    else if (row.time === GuideTrigger.AFTER_DELAY) TimeMgr.setTimeout(() => this.exeGuide(row), int(row.params[0]))
  }

  /** The player skips the rest of the step's group. */
  static passPhaseGuide({ data: { group } }: GuideStep): void {
    GuideMgr.guiding = false
    // side guides are in group 0, and saving that would begin the forced chain anew
    if (group) GuideMgr.leaveGroup(group)
  }

  /** The step can't go on, since what it pointed at is gone. It waits for its next chance. */
  static drop(): void {
    GuideMgr.guiding = false
  }

  /** Points at the fight button before the opening battle, where the tutorial proper has not begun yet. */
  static prefaceGuide(): void {
    const data = rows().find(row => row.fun === GuideAction.FORCE_PAUSED && row.funparams[0]?.includes('btn_battle'))
    const node = data && getNode(data.funparams)
    if (data && node) MsgMgr.emit('FORCE_GUIDE', { data, node, preface: true })
  }

  /** The conveyor has the run of cards that a step asked for. */
  static skillLinked(card: SkillIcon, second?: SkillIcon, third?: SkillIcon, asker?: unknown): void {
    const data = asker ? rows().find(row => row === asker) : this.forcedStep
    if (data?.fun !== GuideAction.POINT_AT_CARDS) return
    const pause = int(data.funparams[0]) === 1
    MsgMgr.emit('FIGHT_GUIDE', { data, fightguide: true, fun: pause ? 2 : 1, lb: data.lb, node: card, pause })
    for (const node of [second, third]) if (node) MsgMgr.emit('ADDGUIDETARGET', { node })
  }

  static spSkillLink(card: SkillIcon, asker?: unknown): void {
    this.skillLinked(card, undefined, undefined, asker)
  }

  private static onWindowReady(id: string): void {
    const name = windowName(id)
    this.trigger(GuideTrigger.WINDOW_READY, name)
    this.trigger(GuideTrigger.FEATURE_WINDOW_READY, name)
    const data = this.forcedStep
    if (data?.fun !== GuideAction.FORCE_UNTIL_WINDOW || data.funparams.at(-1) !== name) return
    MsgMgr.emit('FORCE_GUIDE_CLOSE')
    this.pass({ data })
  }

  private static onWindowClosed(id: string): void {
    this.trigger(GuideTrigger.WINDOW_CLOSED, windowName(id))
    if (!SceneModel.isInFight()) soon(() => isMainScreenClear() && MsgMgr.emit('BACKMAIN'))
  }
}

// The next main screen raises triggers before it calls `init`.
onReturnToLogin(() => {
  GuideMgr.guideid = 0
  GuideMgr.unforce = []
})
