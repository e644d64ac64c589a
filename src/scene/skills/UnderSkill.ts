/*
 * Sends an object in a straight line to a point fixed at the cast and strikes once, on arrival.
 * `init` chooses the goal, and `update` covers the distance frame by frame, then emits the strike
 * and destroys the object.
 */
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import type { Point, Rect } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { num } from '#utils/num.ts'
import { setRect } from '../fighter/Reach.ts'
import type { RoleBase } from '../RoleBase.ts'
import { LEAST_REACH, SkillBase } from './SkillBase.ts'

/** It has arrived when it is this near. */
const ARRIVAL_GAP = 20
const WAY_WITHOUT_TARGET = 200
const LEAST_HEIGHT = 50

/** Runs in a straight line to where its target stood at the cast, and strikes there. */
export class UnderSkill extends SkillBase {
  #goal: Point = { x: 0, y: 0 }

  static create(): UnderSkill {
    return ObjectPool.shift<UnderSkill>('UnderSkill') ?? new UnderSkill()
  }

  override init(skill: SkillRow, visual: SkillVFXRow, caster: RoleBase): void {
    super.init(skill, visual, caster)
    this.target ??= caster.target
    const { target } = this
    // Copies the coordinates, so a target that walks on doesn't move the goal.
    this.#goal = target ? { x: target.x, y: target.y } : { x: this.x + WAY_WITHOUT_TARGET, y: 0 }
    this.angle = Tool.getTwoPointAngle(this.#goal, this)
    // Without this, cues in the animation would strike on the way.
    this.skt.setEventListener(undefined)
  }

  override get atkrect(): Rect {
    const width = Math.max(this.width, LEAST_REACH)
    return setRect(this._atkrect, this.x - width / 2, this.y, width, Math.max(this.height, LEAST_HEIGHT))
  }

  override update(dt: number): void {
    if (!this.valid) return
    super.update(dt)
    const { x, y } = this.#goal
    const left = Tool.getDis(this.x, this.y, x, y)
    const step = num(this.param(0)) * dt
    // With 100 left and a step of 60, 40 remain, so it moves on; next frame 40 - 60 is below the
    // gap and it arrives. Moving thus implies `left` above 20, which rules out a division by zero
    // below.
    if (left - step > ARRIVAL_GAP) {
      this.place(this.x + ((x - this.x) * step) / left, this.y + ((y - this.y) * step) / left)
      return
    }
    this.place(x, y)
    MsgMgr.emit('EXESKILL', this.data.skillID, this.source, this, undefined, false)
    this.destroy()
  }
}
