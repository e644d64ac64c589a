import { stage } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { cameraX, NO_FRONT } from './fighter/sides.ts'
import { RoleBase } from './RoleBase.ts'
import type { FighterData } from './vos/FighterData.ts'

const FOLLOW_SPEED = 600
/** How near it comes to the screen's edge. */
const SCREEN_MARGIN = 50

/** The creature that walks behind a team. It casts only when it is told to. */
export class Pet extends RoleBase {
  /** Pixels that it keeps behind its team's front line. */
  private _dis = 0
  /** The creature that it stands for in a fight. */
  record: CreaturRecord | undefined

  constructor() {
    super('Pet')
  }

  override get isPet(): boolean {
    return true
  }

  override init(data: FighterData): boolean {
    if (!super.init(data)) return false
    const { distance, roleScale } = this.vo.baseData
    this._dis = distance
    this.doAction(ActEnums.IDLE)
    this.scale = (roleScale[1] ?? 10_000) / 10_000
    if (!this.isOwn) this.scaleX = -this.scaleY
    return true
  }

  override update(dt: number): void {
    if (SceneModel.front2 === -NO_FRONT || this.locked) return
    if (this.animationName === ActEnums.IDLE || this.animationName === ActEnums.MOVE) {
      this.#follow(FOLLOW_SPEED * dt)
      this.#stayOnScreen()
    }
    super.update(dt)
  }

  #follow(step: number): void {
    const forwards = this.isOwn ? this.facing : -1
    const line = this.#teamFront(forwards)
    const gap = (line - this.x) * forwards
    // A team that has fallen has no front line to keep to.
    const content = Math.abs(line) === NO_FRONT || (gap <= this._dis && gap >= this._dis / 2)
    this.doAction(content ? ActEnums.IDLE : ActEnums.MOVE)
    if (content) return
    const way = line - this._dis * forwards - this.x
    this.x += Math.min(Math.max(way, -step), step)
  }

  #teamFront(forwards: number): number {
    if (!this.isOwn) return SceneModel.front1
    return forwards > 0 ? SceneModel.front2 : SceneModel.front3
  }

  #stayOnScreen(): void {
    if (SceneModel.starting || (this.isOwn && SceneModel.isNewOperation)) return
    const middle = cameraX(this.parent)
    const room = stage.width / 2 - SCREEN_MARGIN
    this.x = Math.min(Math.max(this.x, middle - room), middle + room)
  }
}
