/*
 * Makes a creature stroll between fixed spots, resting at each. Loading its skeleton places it on
 * a random spot and starts the walk; from then on the frame update moves it until it arrives, and
 * a timer sends it to another spot. The walking flag passes control between the two: while it is
 * off, the update does nothing.
 */
import { Component, type Point, Skeleton } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { WHOLE } from '#utils/num.ts'
import { pickOne } from '#utils/pickOne.ts'
import { kindOf } from './rules.ts'

const SPOTS = [
  { x: 15, y: -42 },
  { x: -170, y: -42 },
  { x: -345, y: -42 },
  { x: -435, y: -136 },
  { x: -141, y: -136 },
  { x: -176, y: -136 },
  { x: -411, y: -136 },
  { x: 300, y: -211 },
  { x: 116, y: -211 },
  { x: -251, y: -211 },
] as const
/** Units a second. */
const SPEED = 100
const REST_SECONDS = 2

/** A creature that wanders from spot to spot. */
export class CreaturMoving extends Component {
  private readonly skeleton = this.need('', Skeleton)
  private target: Point = SPOTS[0]
  private size = 1
  private isWalking = false
  private hasArrived = false

  initCreatur(creaturNo: number): void {
    const kind = kindOf({ creaturNo })
    if (!kind) return
    this.target = this.getRandomPosition()
    // The scale comes in parts of WHOLE; without one the creature keeps size 1.
    this.size = (kind.roleScale[0] ?? WHOLE) / WHOLE
    ResMgr.loadSpine(`role/${kind.actorID}`, this.skeleton, () => {
      this.node.active = true
      this.node.scale = this.size
      this.moveTo(this.target)
      this.isWalking = true
    })
  }

  getRandomPosition(spots: readonly Point[] = SPOTS): Point {
    return pickOne(spots) ?? SPOTS[0]
  }

  override update(dt: number): void {
    if (!this.isWalking) return
    const { node, target } = this
    const step = SPEED * dt
    const [dx, dy] = [target.x - node.x, target.y - node.y]
    const distance = Math.hypot(dx, dy)
    // Arrives once two steps or fewer remain: at 0.05 seconds a step is 5 units, so it snaps to
    // the spot from 10. This also keeps a distance of 0 from reaching the divisions below.
    if (distance - step <= step) return void this.arrive()
    this.moveTo({ x: node.x + (dx / distance) * step, y: node.y + (dy / distance) * step })
    // Movement straight up or down keeps the last facing; the factor keeps the creature's size
    // when it is mirrored.
    if (dx) node.scaleX = Math.sign(dx) * this.size
  }

  private moveTo({ x, y }: Point): void {
    this.node.place(x, y)
    // who is nearer is in front
    this.node.z = -Math.round(y)
  }

  private arrive(): void {
    this.moveTo(this.target)
    this.isWalking = false
    this.skeleton.setAnimation(0, ActEnums.IDLE, true)
    // The creature is first placed right on its target, so the first arrival comes at once and
    // skips the rest.
    this.scheduleOnce(() => this.setOut(), this.hasArrived ? REST_SECONDS : 0)
    this.hasArrived = true
  }

  private setOut(): void {
    // Compares by identity, which works because the target is itself an entry of SPOTS; the same
    // spot is never chosen twice running.
    this.target = this.getRandomPosition(SPOTS.filter(spot => spot !== this.target))
    this.isWalking = true
    this.skeleton.setAnimation(0, 'move', true)
  }
}
