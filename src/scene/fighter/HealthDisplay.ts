import { HpBar, HpBarKind } from '#common/HpBar.ts'
import type { Point } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import type { Grids } from '#koru/common/Grids.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RoleBase } from '../RoleBase.ts'

const BAR_Z = 200
/** How many taken cells a search for room climbs at most. */
const MAX_ROWS = 11

/** The first free height at or above `y`; in a crowd, the one above the last cell that was tried. */
export function freeHeight(grid: Grids, x: number, y: number): number {
  let rows = 0
  while (rows < MAX_ROWS && !grid.canMove(x, y + rows * grid.hei)) rows++
  return y + rows * grid.hei
}

/** The health bar over a fighter. It lies on the stage's hub, so that no other fighter covers it. */
export class HealthDisplay {
  readonly #fighter: RoleBase
  private _hpbar: HpBar | undefined
  /** The cell that the bar holds in the grid. The bar moves on with the fighter, so its own place does not tell. */
  #cell: Point | undefined

  constructor(fighter: RoleBase) {
    this.#fighter = fighter
    fighter.timers.onEnd(() => this.#drop())
  }

  get bar(): HpBar | undefined {
    return this._hpbar?.parent ? this._hpbar : undefined
  }

  update(animate: boolean): void {
    const fighter = this.#fighter
    if (!fighter.parent || !fighter.isLive) return
    if (fighter.isBoss && SceneModel.bossWave) {
      MsgMgr.emit('UPDATEBOSSHP', fighter, animate)
      return
    }
    if (SceneModel.mode.duel) return
    if (!this.bar && !fighter.isDie) this.#create()
    const { bar } = this
    if (!bar) return
    bar.progress1 = fighter.vo.curHp / fighter.vo.hp
    bar.active = !fighter.hidehpbar
    if (fighter.hidehpbar) flog.log('隐藏血条')
  }

  #create(): void {
    const hub = SceneModel.scene?.hub
    if (!hub?.valid) return
    const { isOwn, name } = this.#fighter
    const ownKind = name.startsWith('player') ? HpBarKind.Hero : HpBarKind.Ally
    this._hpbar = hub.add(new HpBar(isOwn ? ownKind : HpBarKind.Enemy))
    this._hpbar.z = BAR_Z
    this.follow()
    this.place()
  }

  hide(): void {
    if (this.bar) this.bar.active = false
  }

  follow(): void {
    if (!this._hpbar) return
    this._hpbar.x = this.#fighter.x
    this._hpbar.showLike(this.#fighter)
  }

  /** Puts the bar over his head. Bars of monsters that stand together stack upwards. */
  place(): void {
    const { bar } = this
    if (!bar) return
    const fighter = this.#fighter
    bar.y = fighter.y + (fighter.realHeight * (fighter.vo.baseData.roleScale[1] ?? 10_000)) / 10_000
    const { grid } = fighter
    if (!grid || fighter.objectType === CampEnums.PLAYER) return
    this.#freeCell()
    bar.y = freeHeight(grid, fighter.x, bar.y)
    if (!grid.check(fighter.x, bar.y)) this.#cell = { x: fighter.x, y: bar.y }
    fighter.visuals.marks.placeSoon()
  }

  showShield(ratio: number): void {
    if (this.bar) this.bar.progress2 = ratio
  }

  remove(): void {
    const { alias } = this.#fighter.vo.baseData
    flog.log('移除血条', alias)
    if (!this.bar) return
    this.#drop()
    flog.log('移除血条成功', alias)
  }

  #drop(): void {
    this.#freeCell()
    this._hpbar?.destroy()
    this._hpbar = undefined
  }

  #freeCell(): void {
    if (this.#cell) this.#fighter.grid?.remove(this.#cell.x, this.#cell.y)
    this.#cell = undefined
  }
}
