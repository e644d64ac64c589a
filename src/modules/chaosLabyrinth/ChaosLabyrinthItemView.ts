import { Component, type Node, type Point, type TouchInfo } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { LabyrinthStage } from './rules.ts'

const STEP_RADIANS = Math.PI / 6
const SNAP_SECONDS = 0.2
const PIXELS_PER_RADIAN = 300
/** Twelve items fill the circle; so many of them lie before the selected one. */
const SHOWN = { all: 12, before: 3 }

/** The angles of the first item between which the wheel snaps, and how long it has been at it. */
interface Snap {
  from: number
  to: number
  seconds: number
}

/** The wheel of a part's difficulties: the selected one rests at its right, the lower ones above. */
export class ChaosLabyrinthItemView extends Component {
  readonly radius = 251
  /** The items, and the stages that they stand for. */
  target: Node[] = []
  dtArr: readonly LabyrinthStage[] = []
  /** The difficulty that is nearest to the selection point. */
  index = 0
  /** The items that show. */
  indexArr: number[] = []
  /** It is snapping to a difficulty. */
  isAction = false
  preIndex: number | null = null
  startTouchPosition: Point | null = null

  private readonly angles = new Map<Node, number>()
  private snap: Snap | undefined

  override onLoad(): void {
    this.node.on('touchstart', this.beginDrag, this)
    this.node.on('touchmove', this.drag, this)
    this.node.on('touchend', this.endDrag, this)
    this.node.on('touchcancel', this.endDrag, this)
  }

  /** Puts items on the wheel, the first one at the selection point. */
  setItems(items: Node[], stages: readonly LabyrinthStage[]): void {
    this.target = items
    this.dtArr = stages
    this.preIndex = null
    for (const [index, item] of items.entries()) this.place(item, -STEP_RADIANS * index)
  }

  moveToIndex(index: number): void {
    this.isAction = true
    this.snap = { from: this.turned, to: STEP_RADIANS * index, seconds: 0 }
  }

  private stepSnap(snap: Snap, dt: number): void {
    snap.seconds = Math.min(SNAP_SECONDS, snap.seconds + dt)
    const angle = snap.from + ((snap.to - snap.from) * snap.seconds) / SNAP_SECONDS
    for (const [index, item] of this.target.entries()) this.place(item, angle - STEP_RADIANS * index)
    this.isAction = snap.seconds < SNAP_SECONDS
  }

  updateCircleMotion(radians: number, item: Node): void {
    this.place(item, (this.angles.get(item) ?? 0) + radians)
  }

  override update(dt: number): void {
    if (this.snap && this.isAction) this.stepSnap(this.snap, dt)
    this.index = Math.round(this.turned / STEP_RADIANS)
    if (this.index === this.preIndex) return
    this.preIndex = this.index
    const first = Math.max(0, this.index - SHOWN.before)
    const end = this.index + SHOWN.all - SHOWN.before
    this.indexArr = [...this.target.keys()].filter(index => index >= first && index < end)
    for (const [index, item] of this.target.entries()) item.active = this.indexArr.includes(index)
  }

  /** The angle of the first item. */
  private get turned(): number {
    return (this.target[0] && this.angles.get(this.target[0])) ?? 0
  }

  private place(item: Node, radians: number): void {
    this.angles.set(item, radians)
    item.place(this.radius * Math.cos(radians), this.radius * Math.sin(radians))
  }

  private beginDrag({ x, y }: TouchInfo): void {
    this.startTouchPosition = { x, y }
  }

  private drag({ x, y }: TouchInfo): void {
    const from = this.startTouchPosition
    this.startTouchPosition = { x, y }
    if (!from || this.isAction || this.index > this.dtArr.length) return
    for (const item of this.target) this.updateCircleMotion((y - from.y) / PIXELS_PER_RADIAN, item)
  }

  private endDrag(): void {
    this.startTouchPosition = null
    if (!this.isAction)
      MsgMgr.emit('CHAOSLABYRINTHSCROLLENDED', Math.max(0, Math.min(this.index, this.dtArr.length - 1)))
  }
}
