import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { log, type SpineEvent, type SpineTrack } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ClearRecord } from '../fighter/orders.ts'
import { fightersIn, inFight, opposingLayer } from '../fighter/sides.ts'
import { playOneOf } from '../fighter/sounds.ts'
import { castNextInQueue } from '../fighter/transitions.ts'
import { EffectType, SkillType } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { announceUse } from '../skills/announce.ts'
import { ActionType, Cue } from '../skills/kinds.ts'
import { hasEffectOfType, visualOf } from '../skills/rows.ts'
import { actionOf } from './actions.ts'
import { announceClear, BorrowedCards } from './clears.ts'
import type { Motion } from './motions.ts'
import { State } from './State.ts'

/** He casts a skill. The events of his animation time its strikes; what a strike does is the controller's business. */
export class AtkState extends State<[skillId: number, order?: ClearRecord]> {
  /** The skill of the last attack that was not instant. */
  skill: SkillRow | undefined
  /** Seconds since that attack began. */
  passtime = 0
  /** The next cast may cut this one short. */
  canNext = false
  private _vfx: SkillVFXRow | undefined
  /** The look of the attack before, unless that came to its plain end. */
  private _prevfx: SkillVFXRow | undefined
  private _data: ClearRecord | undefined
  /** The skill that was asked for, where an effect put another in its place. */
  private _preskill = 0
  private _atked = false
  private _breakact = true
  /** Whom this attack has hit: its later strikes do them no more damage. */
  private _exclude: RoleBase[] = []
  #motion: Motion | undefined
  #arrived: (() => void) | undefined
  readonly #borrowedCards = new BorrowedCards()

  /** An instant skill slips in between, and leaves what he was doing as it is. */
  override endsPrevious(skillId: number): boolean {
    const skill = DBMgr.data.SkillDB[skillId]
    return skill !== undefined && skill.skillType !== SkillType.Instant
  }

  enter(skillId: number, order?: ClearRecord): void {
    const fighter = this._source
    if (inFight(fighter) && PlotMgr.check(PlotTrigger.ATTACK, SceneModel.checkpoint, SceneModel.round, this.#resume))
      return
    const skill = DBMgr.row('SkillDB', skillId)
    if (skill?.skillType === SkillType.Instant) this.#castInstantly(skill)
    else if (!skill || !this.#begin(skillId, order)) {
      fighter.idle()
      return
    }
    if (!inFight(fighter) || !SceneModel.mode.duel) return
    if (this._data) this.#borrowedCards.count(fighter, this._data)
    if (this.skill) GuideMgr.trigger(GuideTrigger.KUNLUN_CAST, this.skill.skillID)
  }

  /** After the piece of the story that took the attack's place. */
  readonly #resume = (): void => {
    if (this._source.isAtk) this._source.idle()
  }

  #castInstantly(skill: SkillRow): void {
    const fighter = this._source
    const visual = visualOf(skill, fighter)
    const free = fighter.animationName === ActEnums.IDLE || fighter.animationName === ActEnums.MOVE
    if (free) this._vfx = visual
    announceUse(visual, fighter)
    MsgMgr.emit('CREATESKILL', skill, fighter, fighter.target)
    this.#completeSoon()
  }

  /** Answers false when the attack can't take place. */
  #begin(askedId: number, order: ClearRecord | undefined): boolean {
    const fighter = this._source
    const skill = this.#takeSkill(askedId, order)
    if (!skill || (skill.skillType === SkillType.Normal && !fighter.vo.effect106())) return false
    fighter.setAtkDormantDuration(skill.skillType)
    this._vfx = visualOf(skill, fighter)
    if (!this._vfx) return false
    this.#perform(skill, this._vfx)
    if (fighter.isOwn && !fighter.isHangUp) {
      SceneModel.canclear = true
      fighter.vo.addmovespeed = 0
      MsgMgr.emit('TRANFORMEND')
    }
    return true
  }

  #takeSkill(askedId: number, order: ClearRecord | undefined): SkillRow | undefined {
    const replacement = this._source.vo.changeSkill[askedId]
    this._preskill = replacement ? askedId : 0
    if (order && replacement) order.skillid = replacement
    this._data = order
    this._exclude = []
    this._atked = false
    this.canNext = false
    this.passtime = 0
    this.#motion = undefined
    this.skill = DBMgr.row('SkillDB', replacement || askedId)
    return this.skill
  }

  #perform(skill: SkillRow, visual: SkillVFXRow): void {
    const fighter = this._source
    const [delay = 0, ms, strength] = visual.screenShake1 ?? []
    if (ms !== undefined && !fighter.isHangUp) TickerMgr.setTimeout(delay / 1000, shake, ms / 1000, strength)
    playOneOf(visual.actionSoundID)
    announceUse(visual, fighter)
    if (!visual.action) {
      MsgMgr.emit('CREATESKILL', skill, fighter, fighter.target)
      this.#completeSoon()
      return
    }
    fighter.doAction(visual.action, false, true)
    // One dash that follows another goes straight into its loop.
    if (visual.actionType === ActionType.DashLoop && this._prevfx?.actionType === ActionType.DashLoop) {
      this.#completeSoon()
    }
    fighter.skt.setEventListener(this.listenHandler)
    fighter.skt.setCompleteListener(this.completeHandler)
  }

  #completeSoon(): void {
    this._source.timers.after(1, () => {
      if (this._source.isAtk) this.completeHandler()
    })
  }

  readonly completeHandler = (): void => {
    if (this._vfx) actionOf(this._vfx).completed(this, this._source, this._vfx)
    else this.finish()
  }

  /** The plain end of an attack. */
  finish(): void {
    this._breakact = false
    this._source.idle()
  }

  readonly listenHandler = (_track: SpineTrack, event: SpineEvent): void => {
    const fighter = this._source
    const { skill, _vfx: visual } = this
    if (!skill || !visual) return
    switch (event.data.name) {
      case Cue.Strike:
        this.#firstStrike()
        if (inFight(fighter)) this.strike(skill.skillID)
        else strikeOnIdleStrip(fighter, skill)
        break
      case Cue.CreateObject:
        this.#firstStrike()
        MsgMgr.emit('CREATESKILL', skill, fighter, fighter.target)
        break
      case Cue.SecondStrike:
        this.strike(skill.effectID2)
        break
      case Cue.ThirdStrike:
        this.strike(skill.effectID3)
        break
      case Cue.GroundEffect:
        MsgMgr.emit(
          'FLOOREFFECT',
          fighter.x + (this.#motion?.speed ?? 0) * fighter.facing,
          visual,
          fighter.scaleX,
          fighter,
        )
        break
      case Cue.FollowUp:
        this.canNext = true
        if (fighter.list.length) castNextInQueue(fighter)
    }
  }

  strike(skillId: number | undefined): void {
    MsgMgr.emit('EXESKILL', skillId, this._source, undefined, this._exclude)
  }

  #firstStrike(): void {
    if (this._atked) return
    this.actionAnimation()
    this._atked = true
    this.exeRound()
  }

  /** Starts the dash of the attacks that have one. */
  actionAnimation(): void {
    const fighter = this._source
    const start = this._vfx && actionOf(this._vfx).firstStrike
    if (!this._vfx || !start) return
    if (opposingLayer(fighter.camp) && !fighter.isHangUp) start(this, fighter, this._vfx)
    else fighter.idle()
  }

  exeRound(): void {
    if (this._data) announceClear(this._source, this._data)
  }

  /** Sets him on a way; `arrived` runs at its end, unless the attack is over by then. */
  travel(motion: Motion, arrived?: () => void): void {
    this.#motion = motion
    this.#arrived = arrived
  }

  get travelling(): boolean {
    return this.#motion !== undefined
  }

  override update(dt: number): void {
    this.passtime += dt
    const motion = this.#motion
    // A strike on the way may have begun another attack.
    if (!motion || motion.advance(dt) || motion !== this.#motion) return
    this.#motion = undefined
    this.#arrived?.()
  }

  override exit(): void {
    const { skill, _source: fighter } = this
    if (!skill) return
    this.#motion = undefined
    fighter.skt.setEventListener(undefined)
    fighter.skt.setCompleteListener(undefined)
    this._prevfx = this._breakact ? this._vfx : undefined
    this._breakact = true
    fighter.y = fighter.minY
    try {
      if (this.isClearAbsorbend()) fighter.vo.absorbend()
      if (this._preskill > 0) fighter.vo.exeChangeSkill(this._preskill)
      fighter.vo.skillLife(skill.skillID)
    } catch (cause) {
      log.error(`${fighter} failed to end skill ${skill.skillID}`, cause)
    }
    fighter.restoreTimeScale()
  }

  /** Whether the skill releases absorbed damage, and so ends the absorbing. */
  isClearAbsorbend(): boolean {
    return this.skill !== undefined && hasEffectOfType(this.skill, EffectType.ReleaseAbsorbed)
  }
}

function shake(seconds: number, strength: number | undefined): void {
  MsgMgr.emit('SHAKE', seconds, strength)
}

/** Outside a fight a strike reaches all enemies, and only counts as a hit. */
export function strikeOnIdleStrip(fighter: RoleBase, skill: SkillRow): void {
  for (const other of fightersIn(fighter.parent)) {
    if (other.camp !== fighter.camp && !other.isDie) other.vo.hangUpHurt(skill)
  }
}
