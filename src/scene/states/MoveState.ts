import { ActEnums } from '#enums/ActEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { NO_FRONT, opposingFront } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import { State } from './State.ts'

/** Seconds between two searches for a target. */
const SEARCH_GAP = 0.2
/** Milliseconds for which a decision to step back, or not to, holds. */
const STEP_BACK_GAP = 3000
/** How far he steps back, as shares of his range. */
const STEP_BACK = [0.2, 0.4] as const
/** What is left of the speed of a catch-up after a frame. */
const HASTE_KEPT = 0.9

/** He walks up to his target; one who fights from afar steps back from an enemy that is too near. */
export class MoveState extends State<[ordered: boolean]> {
  private _time = 0
  /** He was told to walk, and goes on without a living target. */
  private _isMove = false
  private _back = false
  /** Pixels of the step back that are left. */
  private _tx = 0
  private _backtime = 0

  enter(ordered: boolean): void {
    const fighter = this._source
    this._time = 0
    this._isMove = ordered
    if (fighter.isMelee) this._back = false
    else if (!SceneModel.starting && Date.now() - this._backtime > STEP_BACK_GAP) this.#decideStepBack()
    // Between two plain attacks he is sent here again and again; he must not tread on the spot meanwhile.
    const waits = !this._back && fighter.AtkDormantDuration > 0 && this.#reaches(fighter.target)
    fighter.doAction(waits ? ActEnums.IDLE : ActEnums.MOVE)
  }

  #decideStepBack(): void {
    const { target, front, atkRange } = this._source
    if (!target?.valid) return
    this._backtime = Date.now()
    this._back = !SceneModel.preface && Math.abs(front - target.front) < atkRange / 2
    this._tx = atkRange * Tool.getRandomNumber(...STEP_BACK)
  }

  override update(dt: number): void {
    const fighter = this._source
    this._time += dt
    if (fighter.locked) return
    if (this._time > SEARCH_GAP) {
      this._time = 0
      SkillModel.findTarget(fighter)
    }
    const { target } = fighter
    if (!this._isMove && (!target || target.isDie)) this.#walkToFrontLine(dt)
    else if (!target?.valid) fighter.idle()
    else if (this._back && fighter.vo.stopmove === 0) this.#stepBack(target, dt)
    else if (this.#reaches(target)) this.#engage()
    else this.#walkTowards(target.x, dt)
  }

  #reaches(target: RoleBase | undefined): boolean {
    const { x, atkRange, halfWidth } = this._source
    return target !== undefined && Math.abs(x - target.x) <= atkRange + halfWidth + target.halfWidth
  }

  #walkToFrontLine(dt: number): void {
    const line = opposingFront(this._source)
    const far = Math.abs(this._source.front - line) > this._source.atkRange
    if (far && Math.abs(line) !== NO_FRONT) this.#walkTowards(line, dt)
    else this._source.idle()
  }

  #stepBack(target: RoleBase, dt: number): void {
    const fighter = this._source
    const step = fighter.vo.moveSpeed * dt
    fighter.x += fighter.x >= target.x ? step : -step
    fighter.doAction(ActEnums.MOVE)
    this._tx -= Math.abs(step)
    // Without speed he would never get there, and never strike again.
    if (this._tx > 0 && fighter.vo.moveSpeed > 0) return
    this._back = false
    fighter.idle()
  }

  #walkTowards(x: number, dt: number): void {
    const fighter = this._source
    const { vo } = fighter
    if (vo.stopmove > 0) {
      fighter.doAction(ActEnums.IDLE)
      return
    }
    if (vo.addmovespeed > 0) vo.addmovespeed *= HASTE_KEPT
    fighter.x += (fighter.x >= x ? -dt : dt) * vo.moveSpeed
    fighter.doAction(ActEnums.MOVE)
  }

  #engage(): void {
    const fighter = this._source
    SceneModel.tranforming = false
    this._isMove = false
    const skill = fighter.canUseSkillid()
    const order = skill ? fighter.list.shift() : undefined
    if (skill) fighter.atk(order?.skillid ?? skill, order)
    else fighter.idle()
    if (SceneModel.faceToface) return
    SceneModel.faceToface = true
    MsgMgr.emit('FACETOFACE')
  }
}
