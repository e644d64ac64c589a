/*
 * Measures a fighter's two boxes anew on each read, from his present place and, for strikes, from
 * the pose of a bone. Each getter refills one rect that the fighter keeps, so a caller who needs a
 * box beyond the next read must copy it.
 */
import type { Rect } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import type { RoleBase } from '../RoleBase.ts'

/** The bone whose place and stretch give the box that a strike reaches. */
export const STRIKE_BONE = 'colliderAtk'
const PET_WIDTH = 50

export function emptyRect(): Rect {
  return { x: 0, y: 0, width: 0, height: 0 }
}

export function setRect(rect: Rect, x: number, y: number, width: number, height: number): Rect {
  rect.x = x
  rect.y = y
  rect.width = width
  rect.height = height
  return rect
}

/** Where a fighter can be hit and what he hits, in the space of his layer. */
export class Reach {
  readonly #fighter: RoleBase
  private readonly _hitrect = emptyRect()
  private readonly _atkrect = emptyRect()

  constructor(fighter: RoleBase) {
    this.#fighter = fighter
  }

  get hitrect(): Rect {
    const fighter = this.#fighter
    const width = fighter.isPet ? PET_WIDTH : fighter.halfWidth * 2
    return setRect(this._hitrect, fighter.x - width / 2, fighter.y, width, fighter.realHeight)
  }

  get atkrect(): Rect {
    const fighter = this.#fighter
    // Nothing is measured for a pet: his box stays as `emptyRect` made it, without size.
    if (fighter.isPet) return this._atkrect
    const { x, y, scaleX, skt } = fighter
    const bone = skt.findBone(STRIKE_BONE)
    if (!bone) {
      const { width } = skt.node
      return setRect(this._atkrect, x + (fighter.facing * width) / 2, y, width, fighter.realHeight)
    }
    if (SceneModel.atkRect) fighter.showRect(bone.worldX, bone.worldY, bone.a, bone.d)
    // `scaleX` can be negative, and a width must not be. At x 400 with `scaleX` -1, a bone at 100
    // with a stretch of 80 gives a middle of 300 and a box from 260 to 340.
    const width = Math.abs(bone.a * scaleX)
    const height = Math.abs(bone.d * scaleX)
    return setRect(this._atkrect, x + bone.worldX * scaleX - width / 2, y + bone.worldY - height / 2, width, height)
  }
}
