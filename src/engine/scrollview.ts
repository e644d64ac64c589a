import { Component } from './component.ts'
import { easings } from './easing.ts'
import type { Point } from './geometry.ts'
import { Node } from './node.ts'
import { copy, copyFields } from './own.ts'
import type { TouchInfo, WheelInfo } from './touch.ts'

declare module './node.ts' {
  interface NodeEvents {
    /** The scroll view moved its content: by finger, wheel, inertia or code. */
    scrolling: [scroll: ScrollView]
    /** The content has come to rest. */
    scrollend: [scroll: ScrollView]
  }
}

/** An end of the content, a node in it that comes to the middle, or an offset. */
export type ScrollGoal = 'top' | 'bottom' | 'left' | 'right' | Node | Partial<Point>

type Axis = 'x' | 'y'
const axes: readonly Axis[] = ['x', 'y']

/** Way of a finger that is still a tap. */
const MAX_TAP_DISTANCE = 8
/** Units a second below which the content rests. */
const SLOW = 15
/** A list that runs faster than this is caught by a finger: nothing in it is tapped. */
const FAST = 150

interface Motion {
  readonly from: Point
  readonly to: Point
  readonly seconds: number
  passed: number
}

/**
 * Moves the node at "view/content" within "view" (or what `content` names within its parent). Offsets count from the
 * content's top left corner. What the content's anchor hangs from stays in place when it grows.
 */
export class ScrollView extends Component {
  /** It runs on when the finger has gone. */
  inertia = true
  /** How soon it then stops: 0 never, 1 at once. */
  brake = 0.75
  /** It can be pulled beyond its ends. */
  elastic = true
  /** Seconds in which it comes back from there. */
  bounce = 0.23
  #horizontal: boolean | undefined
  #vertical: boolean | undefined
  #content: Node | undefined
  #touch: TouchInfo | undefined
  #dragging = false
  /** Where the finger came down and where it was last, in the view's space. */
  #began: Point = { x: 0, y: 0 }
  #last: Point = { x: 0, y: 0 }
  /** Offset of the last frame, for the finger's speed. */
  #before: Point = { x: 0, y: 0 }
  #speed: Point = { x: 0, y: 0 }
  #motion: Motion | undefined
  /** It has moved since it last rested. */
  #moved = false
  /** Place of the content, offset and greatest offset when they were last right. */
  #known = {
    place: { x: 0, y: 0 },
    offset: { x: 0, y: 0 },
    max: { x: 0, y: 0 },
  }

  constructor() {
    super()
    const content = this.#find()
    if (content) this.content = content
  }

  /** Where nothing is said, a list scrolls vertically. */
  get vertical(): boolean {
    return this.#vertical ?? !this.#horizontal
  }

  set vertical(vertical: boolean) {
    this.#vertical = vertical
  }

  get horizontal(): boolean {
    return this.#horizontal ?? false
  }

  set horizontal(horizontal: boolean) {
    this.#horizontal = horizontal
  }

  get content(): Node {
    if (!this.#content) throw new Error(`${this.node} has nothing to scroll`)
    return this.#content
  }

  /** Wherever it stands, it begins at its start, unless code moves it first. */
  set content(content: Node) {
    this.#content = content
    const none = { x: 0, y: 0 }
    this.#known = { place: { x: content.x, y: content.y }, offset: none, max: none }
  }

  #find(): Node | undefined {
    const view = this.find('view') ?? this.node
    return view.find('content') ?? view.children[0]
  }

  get #view(): Node {
    return this.content.parent ?? this.node
  }

  /** How far the content is scrolled to the left and upwards. */
  get offset(): Point {
    const inner = this.content.bounds
    const outer = this.#view.box
    return { x: outer.x - inner.x, y: inner.y + inner.height - outer.y - outer.height }
  }

  /** The offset at its right and lower end; 0 where it fits. */
  get maxOffset(): Point {
    const inner = this.content.bounds
    const outer = this.#view.box
    return { x: Math.max(0, inner.width - outer.width), y: Math.max(0, inner.height - outer.height) }
  }

  #scrolls(axis: Axis): boolean {
    return axis === 'x' ? this.horizontal : this.vertical
  }

  /** Moves the content so that it has this offset, on the axes that scroll. */
  #put(goal: Point): void {
    const { offset, content } = this
    const x = this.horizontal ? offset.x - goal.x : 0
    const y = this.vertical ? goal.y - offset.y : 0
    const moves = Math.abs(x) > 1e-6 || Math.abs(y) > 1e-6
    if (moves) content.place(content.x + x, content.y + y)
    this.#remember()
    if (!moves) return
    this.#moved = true
    this.node.emit('scrolling', this)
  }

  #within(goal: Point): Point {
    const max = this.maxOffset
    return { x: Math.max(0, Math.min(max.x, goal.x)), y: Math.max(0, Math.min(max.y, goal.y)) }
  }

  #remember(): void {
    const { content, offset, maxOffset: max } = this
    this.#known = { place: { x: content.x, y: content.y }, offset, max }
  }

  /** Follows a content or a view that has got another size. */
  #adapt(): void {
    const { content, offset, maxOffset: max } = this
    const known = this.#known
    const still = content.x === known.place.x && content.y === known.place.y
    const resized = axes.some(axis => max[axis] !== known.max[axis] || (still && offset[axis] !== known.offset[axis]))
    if (still && !resized) return
    this.#remember()
    if (!resized) return
    const goal = { ...offset }
    if (still) {
      goal.x = content.anchorX === 1 ? max.x - known.max.x + known.offset.x : known.offset.x
      goal.y = content.anchorY === 0 ? max.y - known.max.y + known.offset.y : known.offset.y
    }
    const moved = this.#moved
    this.#put(this.#dragging || this.#motion ? goal : this.#within(goal))
    this.#moved = moved
  }

  // --- by code

  /** Scrolls to a place, at once or in so many seconds. */
  scrollTo(goal: ScrollGoal, seconds = 0): void {
    const { offset, maxOffset: max } = this
    const to = { ...offset }
    if (goal === 'top') to.y = 0
    else if (goal === 'bottom') to.y = max.y
    else if (goal === 'left') to.x = 0
    else if (goal === 'right') to.x = max.x
    else if (goal instanceof Node) {
      const { x, y, width, height } = goal.box
      const at = this.#view.toLocal(goal.toWorld(x + width / 2, y + height / 2))
      const view = this.#view.box
      to.x += at.x - view.x - view.width / 2
      to.y -= at.y - view.y - view.height / 2
    } else Object.assign(to, goal)
    this.#start(this.#within(to), seconds)
  }

  /** Scrolls to a share of the way: x from 0 at the left to 1 at the right, y from 1 at the top to 0 at the bottom. */
  scrollToShare(share: Partial<Point>, seconds = 0): void {
    const { offset, maxOffset: max } = this
    const x = share.x === undefined ? offset.x : share.x * max.x
    const y = share.y === undefined ? offset.y : (1 - share.y) * max.y
    this.#start(this.#within({ x, y }), seconds)
  }

  /** Ends every movement, where it is. */
  stop(): void {
    this.#halt()
    if (this.#moved) this.#put(this.#within(this.offset))
  }

  #halt(): void {
    this.#motion = undefined
    this.#speed = { x: 0, y: 0 }
  }

  #start(to: Point, seconds: number): void {
    this.#halt()
    if (seconds > 0 && this.enabled) this.#motion = { from: this.offset, to, seconds, passed: 0 }
    else this.#put(to)
  }

  // --- by hand

  override onEnable(): void {
    const { node } = this
    node.on('touchstart', this.#begin, this, { capture: true })
    node.on('touchmove', this.#follow, this, { capture: true })
    node.on('touchend', this.#lift, this, { capture: true })
    node.on('touchcancel', this.#release, this, { capture: true })
    node.on('wheel', this.#wheel, this)
    this.#adapt()
  }

  override onDisable(): void {
    const { node } = this
    node.off('touchstart', this.#begin, this)
    node.off('touchmove', this.#follow, this)
    node.off('touchend', this.#lift, this)
    node.off('touchcancel', this.#release, this)
    node.off('wheel', this.#wheel, this)
    this.#touch = undefined
    this.#dragging = false
    this.stop()
  }

  #begin(touch: TouchInfo): void {
    if (this.#dragging) return
    const runs = Math.hypot(this.#speed.x, this.#speed.y) > FAST
    this.#halt()
    this.#touch = touch
    this.#began = this.#last = this.#view.toLocal(touch)
    this.#before = this.offset
    if (!runs) return
    this.#dragging = true
    touch.target = this.node
    touch.stop()
  }

  #follow(touch: TouchInfo): void {
    if (touch !== this.#touch) return
    const at = this.#view.toLocal(touch)
    if (!this.#dragging) {
      if (!this.#wants(at) || this.#innerWants(touch)) return
      this.#dragging = true
      touch.take(this.node)
      touch.stop()
    }
    const way = { x: this.#last.x - at.x, y: at.y - this.#last.y }
    this.#last = at
    this.#pull(way)
  }

  /** Whether a finger that has come to this point means to scroll this one. */
  #wants(at: Point): boolean {
    const { maxOffset: max } = this
    const x = Math.abs(at.x - this.#began.x)
    const y = Math.abs(at.y - this.#began.y)
    const sideways = this.horizontal && max.x > 0
    const upright = this.vertical && max.y > 0
    if (sideways && upright) return Math.max(x, y) > MAX_TAP_DISTANCE
    return (sideways && x > MAX_TAP_DISTANCE && x >= y) || (upright && y > MAX_TAP_DISTANCE && y >= x)
  }

  /** A scroll view between the touched node and this one comes first. */
  #innerWants(touch: TouchInfo): boolean {
    for (let at: Node | undefined = touch.target; at && at !== this.node; at = at.parent) {
      const inner = at.get(ScrollView)
      if (!inner || inner.#touch !== touch) continue
      if (inner.#dragging || inner.#wants(inner.#view.toLocal(touch))) return true
    }
    return false
  }

  #pull(way: Point): void {
    const { offset, maxOffset: max } = this
    const inside = this.#within(offset)
    const goal = { ...offset }
    for (const axis of axes) {
      // beyond its ends it gives way only half as far
      if (max[axis] > 0) goal[axis] += way[axis] * (offset[axis] === inside[axis] ? 1 : 0.5)
    }
    this.#put(this.elastic ? goal : this.#within(goal))
  }

  /** What was scrolled is not tapped: who heard the touch begin hears a cancel. */
  #lift(touch: TouchInfo): void {
    if (touch !== this.#touch) return
    if (this.#dragging) {
      touch.send('touchcancel')
      touch.stop()
    } else this.#release(touch)
  }

  #release(touch: TouchInfo): void {
    if (touch !== this.#touch) return
    this.#touch = undefined
    this.#dragging = false
    if (!this.inertia) this.#halt()
  }

  #wheel(wheel: WheelInfo): void {
    const { offset, maxOffset: max } = this
    const axis = this.vertical && max.y > 0 ? 'y' : 'x'
    const goal = this.#within({ ...offset, [axis]: offset[axis] + wheel.amount })
    // at its end the one around it may go on
    if (!this.#scrolls(axis) || goal[axis] === offset[axis]) return
    wheel.stop()
    this.#start(goal, 0)
  }

  // --- each frame

  override update(dt: number): void {
    this.#adapt()
    if (dt <= 0) return
    if (this.#dragging) this.#measure(dt)
    else if (this.#motion) this.#advance(this.#motion, dt)
    else this.#glide(dt)
  }

  #measure(dt: number): void {
    const { offset } = this
    for (const axis of axes) {
      this.#speed[axis] = 0.4 * this.#speed[axis] + (0.6 * (offset[axis] - this.#before[axis])) / dt
    }
    this.#before = offset
  }

  #advance(motion: Motion, dt: number): void {
    motion.passed += dt
    const share = Math.min(1, motion.passed / motion.seconds)
    const part = easings.cubicOut(share)
    const { from, to } = motion
    if (share === 1) this.#motion = undefined
    this.#put({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part })
  }

  #glide(dt: number): void {
    if (!this.#moved) return
    const { offset } = this
    const speed = this.#speed
    const goal = { ...offset }
    const inside = this.#within(offset)
    for (const axis of axes) {
      const out = offset[axis] !== inside[axis]
      // beyond its ends it loses two fifths with each frame
      speed[axis] *= (1 - this.brake) ** (1.5 * dt) * (out ? 0.6 ** (60 * dt) : 1)
      if (Math.abs(speed[axis]) < (out ? 20 * SLOW : SLOW)) speed[axis] = 0
      goal[axis] += speed[axis] * dt
    }
    if (speed.x || speed.y) this.#put(this.elastic ? goal : this.#within(goal))
    else if (axes.some(axis => this.#scrolls(axis) && offset[axis] !== inside[axis])) this.#start(inside, this.bounce)
    else {
      this.#moved = false
      this.node.emit('scrollend', this)
    }
  }

  override [copy](from: this): void {
    copyFields<ScrollView>(this, from, ['horizontal', 'vertical', 'inertia', 'brake', 'elastic', 'bounce'])
  }
}
