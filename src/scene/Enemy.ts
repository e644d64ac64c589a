/*
 * Runs a monster's energy cycle on top of the common fighter. Updates add energy in ticks; once it
 * is full and the fighter is not silenced, the next active skill off cooldown is offered. The
 * energy is spent only when an attack with a card skill begins, which also moves the turn on.
 */
import { Grids } from '#koru/common/Grids.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SkillCDMgr } from '#managers/SkillCDMgr.ts'
import { num } from '#utils/num.ts'
import { SkillType } from './kinds.ts'
import { FULL_ENERGY, RoleBase } from './RoleBase.ts'
import type { FighterData } from './vos/FighterData.ts'

/** Seconds between two gains of energy. */
const ENERGY_TICK = 0.1

/** A monster. It gains energy with time and spends it on its active skills in turn. */
export class Enemy extends RoleBase {
  private _energyadd = 0
  private _energytime = 0
  private _skillindex = 0

  constructor() {
    super('Enemy')
  }

  static create(): Enemy {
    // Pooled enemies come back with their old fields, so `init` has to reset the timer and the
    // turn.
    return ObjectPool.shift<Enemy>('Enemy') ?? new Enemy()
  }

  override get grid(): Grids | undefined {
    return Grids.get('ENEMY')
  }

  override init(data: FighterData): boolean {
    if (!super.init(data)) return false
    this.scaleX = -1
    this._energytime = 0
    this._skillindex = 0
    // Recharge counts per second: 20 gives 2 a tick, before `energypro` scales it.
    this._energyadd = ENERGY_TICK * num(DBMgr.row('AttritubeDB', this.vo.baseData.attritubeID)?.Recharge)
    this.idleState.time = 0
    return true
  }

  override update(dt: number): void {
    super.update(dt)
    this._energytime += dt
    if (this._energytime < ENERGY_TICK) return
    // One call gives at most one gain, however long `dt` is.
    this._energytime = 0
    if (!this.vo.prohibitenergy) this.addEnergy(this._energyadd)
  }

  override addEnergy(amount: number): void {
    this.energy += amount * this.vo.energypro
    this.#reportEnergy()
  }

  override canUseSkillid(): number {
    const charged = this.energy >= FULL_ENERGY && !this.vo.silent
    // A 0 from the search falls through to the base class's choice.
    return (charged && this.#nextReadySkill()) || super.canUseSkillid()
  }

  /** Passes over the skills that still cool down; 0 when all do. */
  #nextReadySkill(): number {
    const skills = this.vo.baseData.activeSkillLvGroupId
    if (!skills[0]) return 0
    for (let tries = 0; tries < skills.length; tries++) {
      // The index grows without wrapping; with three skills, 4 means the second. A ready skill
      // leaves it alone, so repeated calls offer the same one until it is cast.
      const skill = skills[this._skillindex % skills.length] ?? 0
      if (SkillCDMgr.isReady(SkillCDMgr.lineKey(this.vo.tempid, skill, 0))) return skill
      this._skillindex++
    }
    return 0
  }

  override stateChanged(): void {
    if (!this.isAtk || this.atkState.skill?.skillType !== SkillType.Card) return
    this.energy = 0
    this._skillindex++
    this.vo.checkPassive96()
    this.#reportEnergy()
  }

  #reportEnergy(): void {
    if (this.isBoss) MsgMgr.emit('UPDATEBOSSENERGY', this)
  }
}
