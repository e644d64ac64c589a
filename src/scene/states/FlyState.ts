/*
 * Carries a thrown fighter along his arc one frame at a time: `enter` sets the two speeds, and
 * `update` spends them until he is back on the ground and has stopped sliding.
 */
import { ActEnums } from '#enums/ActEnums.ts'
import { SkillModel } from '#model/SkillModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { GRAVITY, slowed } from '../fighter/Knockback.ts'
import { State } from './State.ts'

/** Above dying: who is killed in the air lands first. */
const AIRBORNE_LEVEL = 9

/** He was thrown into the air. Speeds are pixels a frame. */
export class FlyState extends State<[speeds: readonly Num[]]> {
  override level = AIRBORNE_LEVEL
  private _vx = 0
  private _vy = 0

  enter([backwards, upwards]: readonly Num[]): void {
    const fighter = this._source
    const away = fighter.isOwn ? -fighter.facing : 1
    this._vx = SkillModel.knockbackDis(int(backwards) * away, fighter)
    this._vy = SkillModel.knockbackDis(int(upwards), fighter)
    fighter.doAction(ActEnums.IDLE)
  }

  override update(): void {
    const fighter = this._source
    fighter.place(fighter.x + this._vx, Math.max(fighter.y + this._vy, fighter.minY))
    const grounded = fighter.y === fighter.minY
    this._vx = slowed(this._vx)
    this._vy = grounded ? 0 : this._vy - GRAVITY
    if (!grounded || this._vx !== 0) return
    // Dying has level 8 and standing 0, both below 9, so neither could replace this state as it
    // is; the level goes back up afterwards because the same object serves his next flight.
    this.level = 0
    if (fighter.isDie) fighter.die()
    else fighter.idle()
    this.level = AIRBORNE_LEVEL
  }

  override exit(): void {
    this._source.updateHpBar()
  }
}
