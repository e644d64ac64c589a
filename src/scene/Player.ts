import { Grids } from '#koru/common/Grids.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Global } from '#src/Global.ts'
import { cameraX } from './fighter/sides.ts'
import { playSound } from './fighter/sounds.ts'
import { FULL_ENERGY, RoleBase } from './RoleBase.ts'
import type { FighterData } from './vos/FighterData.ts'

/** Pixels between two places of the line-up. */
const PLACE_GAP = 120
/** A hero who is further behind his place than this hurries after it. */
const MAX_LAG = 100
const CATCH_UP_SPEED = 1200

/** A hero, of either side. */
export class Player extends RoleBase {
  /** His place in the line-up, from 0 on; -1 for none. */
  pos = -1

  constructor() {
    super('Player')
    this.z = 1
    this.scale = Global.allscale
  }

  static create(): Player {
    return ObjectPool.shift<Player>('Player') ?? new Player()
  }

  override get isPlayer(): boolean {
    return true
  }

  override get grid(): Grids | undefined {
    return Grids.get('PLAYER')
  }

  override init(data: FighterData): boolean {
    if (!super.init(data)) return false
    if (!this.isAll && !this.isHangUp) this.updateEnergy()
    return true
  }

  /** Each animation has a voice line, if the sound table knows one for it. */
  override doAction(name: string, loop = true, force = false): boolean {
    const started = super.doAction(name, loop, force)
    if (started && SceneModel.running) playSound(`${this.vo.baseData.actorID}_${name}`)
    return started
  }

  override updateEnergy(): void {
    if (this.vo.isImage) return
    if (this.vo.talent && this.energy >= FULL_ENERGY) {
      MsgMgr.emit('CREATETALENTICON', this)
      this.energy -= FULL_ENERGY
    }
    MsgMgr.emit('UPDATEPLAYERENERGY', this)
  }

  override updateHp(animate = true): void {
    if (this.vo.isImage) return
    super.updateHp(animate)
    MsgMgr.emit('UPDATEPLAYERHP', this)
  }

  override update(dt: number): void {
    super.update(dt)
    if (this.pos < 0 || SceneModel.round <= 1 || SceneModel.starting) return
    const place = cameraX(this.parent) - PLACE_GAP * this.pos
    this.vo.addmovespeed = place - this.x > MAX_LAG ? CATCH_UP_SPEED : 0
  }
}
