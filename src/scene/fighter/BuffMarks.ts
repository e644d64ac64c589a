import { SktBase } from '#common/SktBase.ts'
import { Layout, Node } from '#engine'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import type { RoleBase } from '../RoleBase.ts'
import { freeHeight } from './HealthDisplay.ts'

const MARK_WIDTH = 50
/** Pixels over the head. */
const MARK_LIFT = 35
/** Seconds of game time that the row waits for the health bars to find their places. */
const PLACE_DELAY = 0.2
const ON_WORLD_BOSS = [350, 100] as const

/** The row of small marks over a fighter's head, one for each effect that has one. */
export class BuffMarks {
  readonly #fighter: RoleBase
  readonly _buffs = new Node('buffs')
  private _updatebartime = 0

  constructor(fighter: RoleBase) {
    this.#fighter = fighter
    fighter.add(this._buffs).use(Layout, { kind: 'row', resize: true })
    fighter.timers.onEnd(() => TickerMgr.clearTimeout(this._updatebartime))
  }

  add(key: string, effect: string): void {
    if (this._buffs.find(key)) return
    const mark = SktBase.create(`effect/${effect}`, true, '', false)
    mark.name = key
    mark.width = MARK_WIDTH
    mark.y = this.#fighter.realHeight + MARK_LIFT
    this._buffs.add(mark)
  }

  remove(key: string): void {
    this._buffs.find(key)?.destroy()
  }

  clear(): void {
    this._buffs.clear()
  }

  placeSoon(): void {
    this._updatebartime ||= TickerMgr.setTimeout(PLACE_DELAY, () => this.#fighter.updateBuffPos())
  }

  /** Lifts the row over the health bars that are stacked above him. */
  place(): void {
    const { x, y, realHeight, grid, isWorldBoss, valid } = this.#fighter
    if (!valid) return
    if (isWorldBoss) {
      this._buffs.place(...ON_WORLD_BOSS)
      return
    }
    this._updatebartime = 0
    // The row is his child: his own height over the ground is in it already.
    if (grid) this._buffs.y = freeHeight(grid, x, y + realHeight) - realHeight - y
  }
}
