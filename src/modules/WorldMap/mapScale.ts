import { Component, type Node, type Point, stage, type TouchInfo, type WheelInfo } from '#engine'
import { cutScale, type Extent, keepCovered, panned } from './mapGeometry.ts'

/** A finger that stays this close to where it came down, on either axis, taps. */
const DEAD_ZONE = 10
/** Of the wheel's scrolling, for a scale of 1. Browsers report a notch as about 100 pixels, which count sixfold. */
const SCROLL_PER_SCALE = 10_000
const SCROLL_PER_PIXEL = 6

/** Lets a large map be dragged with one finger and zoomed with two or the wheel, and never shows what is beyond it. */
export class mapScale extends Component {
  defaultScale = 1
  /** The scale stays between these two and never reaches them. */
  maxScale = 1.5
  minScale = 0.5
  /** What moves, and the viewport: this node and its parent, unless they are set. */
  map: Node = this.node
  mapContainer: Node | undefined
  private moving = false
  private readonly touches = new Map<number, TouchInfo>()
  private tapped: ((at: Point) => void) | undefined
  /** The scale before its third decimal was cut off: slow fingers move it by less than a hundredth at a time. */
  private exactScale = 1

  override onLoad(): void {
    Object.assign(this.view, { width: stage.width, height: stage.height })
    this.resetScale()
    const { map } = this
    map.on('touchmove', this.onMove, this)
    map.on('touchend', this.onEnd, this)
    map.on('touchcancel', this.onCancel, this)
    map.on('wheel', this.onWheel, this)
  }

  /** The callback gets where the map was tapped, in its own coordinates. */
  setSinglTouchCb(callback: (at: Point) => void): void {
    this.tapped = callback
  }

  /** Turns the map to a point in world coordinates, at the default scale. */
  movePos(point: Point): void {
    const { map, view } = this
    const goal = map.toLocal(point)
    this.resetScale()
    const at = { x: -goal.x * map.scaleX, y: -goal.y * map.scaleY }
    const { x, y } = keepCovered(at, this.extentAt(map.scaleX), view)
    map.place(x, y)
  }

  private get view(): Node {
    return this.mapContainer ?? this.map.parent ?? this.map
  }

  private resetScale(): void {
    this.map.scale = this.exactScale = this.defaultScale
  }

  private extentAt(scale: number): Extent {
    return { width: this.map.width * scale, height: this.map.height * scale }
  }

  private onMove(touch: TouchInfo): void {
    const { map, touches } = this
    if (this.holds(touch)) touches.set(touch.id, touch)
    const [first, second] = touches.values()
    if (first && second) {
      this.moving = true
      touch.take(map)
      if (touch === first || touch === second) this.pinch(first, second, touch)
    } else if (first === touch) {
      const isNear = [touch.x - touch.startX, touch.y - touch.startY].some(way => Math.abs(way) <= DEAD_ZONE)
      if (!this.moving && isNear) return
      this.moving = true
      touch.take(map)
      const { x, y } = panned(map, { x: touch.dx, y: touch.dy }, this.extentAt(map.scaleX), this.view)
      map.place(x, y)
    }
  }

  /** Whether a touch came down inside the viewport. */
  private holds({ startX, startY }: TouchInfo): boolean {
    const { width, height } = this.view
    const start = this.view.toLocal({ x: startX, y: startY })
    return Math.abs(start.x) <= width / 2 && Math.abs(start.y) <= height / 2
  }

  private onEnd(touch: TouchInfo): void {
    if (this.touches.size < 2 && !this.moving) this.tapped?.(this.map.toLocal(touch))
    this.onCancel(touch)
  }

  private onCancel(touch: TouchInfo): void {
    if (this.touches.size < 2) this.moving = false
    this.touches.delete(touch.id)
  }

  /** Only one of the two fingers has moved in this event. */
  private pinch(first: TouchInfo, second: TouchInfo, moved: TouchInfo): void {
    const [a, b] = [this.map.toLocal(first), this.map.toLocal(second)]
    const span = { x: a.x - b.x, y: a.y - b.y }
    const sign = moved === first ? 1 : -1
    const [apart, grown] = Math.abs(span.x) > Math.abs(span.y) ? [span.x, moved.dx * sign] : [span.y, moved.dy * sign]
    this.zoom(((apart + grown) / apart) * this.exactScale, { x: b.x + span.x / 2, y: b.y + span.y / 2 })
  }

  private onWheel(wheel: WheelInfo): void {
    const scroll = -wheel.amount * SCROLL_PER_PIXEL
    this.zoom(this.exactScale + scroll / SCROLL_PER_SCALE, this.map.toLocal(wheel))
    wheel.stop()
  }

  /** Scales about a point of the map. A scale that isn't allowed changes nothing; nor does that of two fingers on one spot. */
  private zoom(wanted: number, pivot: Point): void {
    if (!Number.isFinite(wanted) || wanted >= this.maxScale || wanted <= this.minScale) return
    const { map } = this
    const scale = cutScale(wanted)
    const grown = scale - map.scaleX
    const at = { x: map.x - pivot.x * grown, y: map.y - pivot.y * grown }
    this.exactScale = wanted
    map.scale = scale
    const { x, y } = keepCovered(at, this.extentAt(scale), this.view)
    map.place(x, y)
  }
}
