/*
 * Keeps a list of satellites for each effect key and moves them around the fighter as his
 * children. `lay` creates what is lacking and sets the angles, `update` turns them once a frame,
 * and both leave the position to `#place`.
 */
import { SktBase } from '#common/SktBase.ts'
import type { SkillEffectRow } from '#db/SkillEffectDB.ts'
import type { RoleBase } from '../RoleBase.ts'

/** Radians a frame. */
const TURN = Math.PI / 50
const ORBIT_Z = 999

interface Satellite {
  node: SktBase
  /** Its angle, in radians. */
  rd: number
}

/** Effects that circle a fighter, one for each stack. */
export class Orbits {
  readonly #fighter: RoleBase
  private readonly _surround = new Map<string, Satellite[]>()

  constructor(fighter: RoleBase) {
    this.#fighter = fighter
  }

  /** Spreads so many evenly; those that were there beyond them circle on. */
  lay(effect: SkillEffectRow, key: string, count: number): void {
    const satellites = this._surround.get(key) ?? []
    this._surround.set(key, satellites)
    for (let i = 0; i < count; i++) {
      const satellite = satellites[i] ?? { node: this.#create(effect), rd: 0 }
      satellites[i] = satellite
      // With 3 stacks the angles are 0, a third and two thirds of a circle; satellites already
      // circling jump to their new share.
      satellite.rd = (2 * Math.PI * i) / count
      this.#place(satellite)
    }
  }

  #create({ vfxBuff, vfxBuffScale = 0 }: SkillEffectRow): SktBase {
    const node = this.#fighter.add(SktBase.create(`effect/${vfxBuff}`, false, '', false))
    node.name = 'orbit'
    if (vfxBuffScale > 0) node.scale = vfxBuffScale
    return node
  }

  update(): void {
    if (!this._surround.size) return
    for (const satellites of this._surround.values()) {
      for (const satellite of satellites) {
        // A full circle takes 100 frames.
        satellite.rd -= TURN
        this.#place(satellite)
      }
    }
  }

  #place({ node, rd }: Satellite): void {
    const { halfWidth, realHeight } = this.#fighter
    const width = halfWidth * 2
    // A flat ellipse around his middle: a `halfWidth` of 30 gives 120 to each side, but 60 up and
    // down.
    node.place(Math.cos(rd) * width * 2, realHeight / 2 + Math.sin(rd) * width)
    // The upper half of the path lies behind and the lower half in front, which makes the ellipse
    // look like a circle in depth.
    node.z = node.y > realHeight / 2 ? -ORBIT_Z : ORBIT_Z
  }

  remove(key: string): void {
    for (const { node } of this._surround.get(key) ?? []) node.destroy()
    this._surround.delete(key)
  }

  clear(): void {
    for (const key of this._surround.keys()) this.remove(key)
  }
}
