import type { Component } from './component.ts'
import { type Matrix, multiply, type Point, type Rect, transform, untransform } from './geometry.ts'
import { activate, construct, deactivate, dismantle } from './lifecycle.ts'
import { Listeners, type ListenOptions } from './listeners.ts'
import { Change, change, layOutNow, type NodeState, own, type PropsOf, reshaped, type Type } from './own.ts'
import type { KeyInfo, TouchInfo, WheelInfo } from './touch.ts'
import { stopTweens } from './tween.ts'

/** What nodes tell their listeners. Controls and features add their own by declaration merging. */
export interface NodeEvents {
  touchstart: [touch: TouchInfo]
  touchmove: [touch: TouchInfo]
  touchend: [touch: TouchInfo]
  touchcancel: [touch: TouchInfo]
  wheel: [wheel: WheelInfo]
  keydown: [key: KeyInfo]
  position: []
  size: []
  anchor: []
  scale: []
  color: []
  children: []
}

export const Z_MAX = 99999
export const Z_MIN = -9999

const none: readonly Node[] = []

/**
 * A place in the scene: x to the right, y upwards, relative to the parent's anchor point; angles in degrees,
 * counter-clockwise. What it shows and does are its components.
 */
export class Node {
  name: string
  #parent: Node | undefined
  #children: Node[] = []
  /** Children by z, kept until the order changes; the list itself while all z are 0. */
  #ordered: readonly Node[] | undefined
  #components: Component[] = []
  #listeners: Listeners | undefined
  #valid = true
  #active = true
  #x = 0
  #y = 0
  #shift = 0
  #lift = 0
  #scaleX = 1
  #scaleY = 1
  #angle = 0
  #width = 0
  #height = 0
  #anchorX = 0.5
  #anchorY = 0.5
  #opacity = 255
  #color = '#ffffff'
  #z = 0
  readonly [own]: NodeState = {
    live: false,
    changes: 0,
    peer: undefined,
    pendingLayout: undefined,
    lets: undefined,
    arrange: undefined,
    pin: undefined,
    origin: undefined,
  }

  constructor(name = '') {
    this.name = name
  }

  // --- tree

  get parent(): Node | undefined {
    return this.#parent
  }

  get children(): readonly Node[] {
    return this.#children
  }

  /** The children from back to front. */
  get drawOrder(): readonly Node[] {
    if (!this.#ordered) {
      const byZ = this.#children.some(c => c.#z !== 0)
      this.#ordered = byZ ? [...this.#children].sort((a, b) => a.#z - b.#z) : this.#children
    }
    return this.#ordered
  }

  get components(): readonly Component[] {
    return this.#components
  }

  /** False once it is destroyed. */
  get valid(): boolean {
    return this.#valid
  }

  /** Whether it takes part, if its parents do. */
  get active(): boolean {
    return this.#active
  }

  set active(active: boolean) {
    if (active === this.#active) return
    this.#active = active
    change(this, Change.look)
    if (active && this.#parent?.[own].live) activate(this)
    else if (!active && this[own].live) deactivate(this)
    this.#parent?.[own].arrange?.('room')
  }

  /** On the stage and active with all of its parents. */
  get activeInTree(): boolean {
    return this[own].live
  }

  /** Takes a node in as the last child or at an index; one that has a parent moves over with all that it holds. */
  add<T extends Node>(child: T, index = Number.POSITIVE_INFINITY): T {
    if (!this.#valid || !child.#valid)
      throw new Error(`${child.#valid ? this : child} is destroyed and can't be joined`)
    for (let up: Node | undefined = this; up; up = up.#parent) {
      if (up === child) throw new Error(`${child} can't become its own child`)
    }
    const before = child.#parent
    if (before) before.#release(child)
    const at = Math.max(0, Math.min(index, this.#children.length))
    // lists are replaced, so that a walk over the children survives what it does to them
    this.#children = this.#children.toSpliced(at, 0, child)
    child.#parent = this
    this.#reordered()
    this[own].arrange?.('room')
    child[own].pin?.()
    if (before !== this) before?.emit('children')
    this.emit('children')
    if (child.#active && this[own].live) {
      if (!child[own].live) activate(child)
    } else if (child[own].live) deactivate(child)
    return child
  }

  /** Leaves the parent. With `clean`, its listeners and tweens and those of its children end too. */
  detach(clean = false): void {
    const parent = this.#parent
    if (parent) {
      parent.#release(this)
      this.#parent = undefined
      if (this[own].live) deactivate(this)
      parent.emit('children')
    }
    if (clean) this.#clean()
  }

  /** Ends the node and all that is in it. */
  destroy(): void {
    if (!this.#valid) return
    this.detach()
    this.#end()
  }

  /** Destroys all children. */
  clear(): void {
    for (const child of this.#children) child.destroy()
  }

  /** Place among the siblings; -1 without a parent. */
  get index(): number {
    return this.#parent ? this.#parent.#children.indexOf(this) : -1
  }

  set index(index: number) {
    if (this.#parent && index !== this.index) this.#parent.add(this, index)
  }

  /** Drawn over siblings of a lower z, and touched before them; equal ones keep their order. */
  get z(): number {
    return this.#z
  }

  set z(z: number) {
    if (z === this.#z) return
    this.#z = Math.max(Z_MIN, Math.min(Z_MAX, z))
    if (this.#parent) this.#parent.#reordered()
  }

  #release(child: Node): void {
    this.#children = this.#children.filter(c => c !== child)
    this.#reordered()
    this[own].arrange?.('room')
  }

  #reordered(): void {
    this.#ordered = undefined
    change(this, Change.children)
  }

  #clean(): void {
    stopTweens(this)
    this.#listeners?.clear()
    for (const child of this.#children) child.#clean()
  }

  #end(): void {
    for (const child of this.#children) child.#end()
    dismantle(this)
    stopTweens(this)
    this.#valid = false
    this.#listeners?.clear()
    this.#parent = undefined
    this.#children = []
    this.#ordered = undefined
    this[own].pendingLayout = undefined
    change(this, Change.gone)
  }

  // --- looking things up

  /** The node at a path of names, such as "info/name" ("" is this one), or its component. Fails where there is none. */
  need(path: string): Node
  need<T extends Component>(path: string, type: Type<T>): T
  need<T extends Component>(path: string, type?: Type<T>): Node | T {
    const node = this.#walk(path)
    if (!node) throw new Error(`${this} has no node "${path}"`)
    if (!type) return node
    const found = node.get(type)
    if (!found) throw new Error(`${node} has no ${type.name}`)
    return found
  }

  /** Like `need`, for what may be missing. */
  find(path: string): Node | undefined
  find<T extends Component>(path: string, type: Type<T>): T | undefined
  find<T extends Component>(path: string, type?: Type<T>): Node | T | undefined {
    const node = this.#walk(path)
    return type ? node?.get(type) : node
  }

  #walk(path: string): Node | undefined {
    if (path === '') return this
    let at: Node | undefined = this
    for (const name of path.split('/')) at = at?.children.find(c => c.name === name)
    return at
  }

  /** Its own component of this class or of one derived from it. */
  get<T extends Component>(type: abstract new () => T): T | undefined {
    return this.#components.find((c): c is T => c instanceof type)
  }

  /** Makes a component on this node. */
  use<T extends Component>(type: Type<T>, props?: PropsOf<T>): T {
    const made = construct(this, type, props)
    this.#components = [...this.#components, made]
    if (this[own].live) activate(this, made)
    return made
  }

  /** Where it stands, for messages: the prefab's id or the root's name, then the names down to it. */
  toString(): string {
    const { origin } = this[own]
    if (origin) return origin
    const above = this.#parent
    return above?.name || above?.parent ? `${above}/${this.name}` : this.name || 'a node'
  }

  // --- space

  get x(): number {
    return this.#x
  }

  set x(x: number) {
    if (x !== this.#x) this.place(x, this.#y)
  }

  get y(): number {
    return this.#y
  }

  set y(y: number) {
    if (y !== this.#y) this.place(this.#x, y)
  }

  place(x: number, y: number): void {
    if (x === this.#x && y === this.#y) return
    this.#x = x
    this.#y = y
    change(this, Change.place)
    this.#listeners?.emit('position', none)
  }

  /** It is drawn, and touched, so many pixels higher than it stands; `y` and the position's listeners know nothing of it. */
  get lift(): number {
    return this.#lift
  }

  set lift(lift: number) {
    this.#displace(this.#shift, lift)
  }

  /** Like `lift`, but so many pixels further to the right. */
  get shift(): number {
    return this.#shift
  }

  set shift(shift: number) {
    this.#displace(shift, this.#lift)
  }

  /** Is drawn as far from its own place as another node from its. */
  showLike(other: Node): void {
    this.#displace(other.#shift, other.#lift)
  }

  #displace(shift: number, lift: number): void {
    if (shift === this.#shift && lift === this.#lift) return
    this.#shift = shift
    this.#lift = lift
    change(this, Change.place)
  }

  get scaleX(): number {
    return this.#scaleX
  }

  set scaleX(scale: number) {
    this.#rescale(scale, this.#scaleY)
  }

  get scaleY(): number {
    return this.#scaleY
  }

  set scaleY(scale: number) {
    this.#rescale(this.#scaleX, scale)
  }

  /** Both scales at once; reads the horizontal one. */
  get scale(): number {
    return this.#scaleX
  }

  set scale(scale: number) {
    this.#rescale(scale, scale)
  }

  #rescale(x: number, y: number): void {
    if (x === this.#scaleX && y === this.#scaleY) return
    this.#scaleX = x
    this.#scaleY = y
    change(this, Change.place)
    this.#parent?.[own].arrange?.('scale')
    this.#listeners?.emit('scale', none)
  }

  get angle(): number {
    return this.#angle
  }

  set angle(angle: number) {
    if (angle === this.#angle) return
    this.#angle = angle
    change(this, Change.place)
  }

  get width(): number {
    layOutNow(this)
    return this.#width
  }

  set width(width: number) {
    this.resize(width, this.#height)
  }

  get height(): number {
    layOutNow(this)
    return this.#height
  }

  set height(height: number) {
    this.resize(this.#width, height)
  }

  resize(width: number, height: number): void {
    if (width === this.#width && height === this.#height) return
    this.#width = width
    this.#height = height
    change(this, Change.box)
    reshaped(this)
    this.#listeners?.emit('size', none)
  }

  get anchorX(): number {
    return this.#anchorX
  }

  set anchorX(anchor: number) {
    this.anchor(anchor, this.#anchorY)
  }

  get anchorY(): number {
    return this.#anchorY
  }

  set anchorY(anchor: number) {
    this.anchor(this.#anchorX, anchor)
  }

  /** Sets the point of its box that stands at its position, from 0 to 1. */
  anchor(x: number, y: number): void {
    if (x === this.#anchorX && y === this.#anchorY) return
    this.#anchorX = x
    this.#anchorY = y
    change(this, Change.box)
    reshaped(this)
    this.#listeners?.emit('anchor', none)
  }

  /** 0 to 255; children fade with it. */
  get opacity(): number {
    return this.#opacity
  }

  set opacity(opacity: number) {
    const kept = Math.max(0, Math.min(255, opacity))
    if (kept === this.#opacity) return
    this.#opacity = kept
    change(this, Change.look)
  }

  /** Tint "#rrggbb" of its own picture or text. */
  get color(): string {
    return this.#color
  }

  set color(color: string) {
    if (color === this.#color) return
    this.#color = color
    change(this, Change.look)
    this.#listeners?.emit('color', none)
  }

  /** Maps this node's space to its parent's. */
  get matrix(): Matrix {
    const turn = (this.#angle * Math.PI) / 180
    const cos = Math.cos(turn)
    const sin = Math.sin(turn)
    return {
      a: cos * this.#scaleX,
      b: sin * this.#scaleX,
      c: -sin * this.#scaleY,
      d: cos * this.#scaleY,
      tx: this.#x + this.#shift,
      ty: this.#y + this.#lift,
    }
  }

  /** Maps this node's space to the world's, whose origin is the screen's lower left corner. */
  get worldMatrix(): Matrix {
    return this.#parent ? multiply(this.#parent.worldMatrix, this.matrix) : this.matrix
  }

  toWorld(x = 0, y = 0): Point {
    return transform(this.worldMatrix, x, y)
  }

  /** A world point in this node's space; far away where a scale of 0 leaves no answer. */
  toLocal(point: Point): Point {
    return untransform(this.worldMatrix, point.x, point.y) ?? { x: Number.MAX_VALUE, y: Number.MAX_VALUE }
  }

  /** Its own box in its own space. */
  get box(): Rect {
    const { width, height } = this
    return { x: -this.#anchorX * width, y: -this.#anchorY * height, width, height }
  }

  /** The upright box around it in the parent's space. */
  get bounds(): Rect {
    return around(this.matrix, this.box)
  }

  /** The upright box around it in world space. */
  get worldBounds(): Rect {
    return around(this.worldMatrix, this.box)
  }

  // --- events

  on<K extends keyof NodeEvents>(
    type: K,
    run: (...values: NodeEvents[K]) => void,
    target?: object,
    options?: ListenOptions,
  ): void {
    this.#listeners ??= new Listeners()
    this.#listeners.add(type, run, target, options)
  }

  once<K extends keyof NodeEvents>(type: K, run: (...values: NodeEvents[K]) => void, target?: object): void {
    this.on(type, run, target, { once: true })
  }

  /** Without `run`: all of the target's listeners; without both: all of the type. */
  off<K extends keyof NodeEvents>(type: K, run?: (...values: NodeEvents[K]) => void, target?: object): void {
    this.#listeners?.drop(type, run, target)
  }

  emit<K extends keyof NodeEvents>(type: K, ...values: NodeEvents[K]): void {
    this.#listeners?.emit(type, values)
  }

  /** With `capture`: whether it hears touches on their way down to the touched node, or from there up again. */
  hears(type: keyof NodeEvents, capture?: boolean): boolean {
    return this.#listeners?.has(type, capture) ?? false
  }

  /** Brings a touch to the listeners of one leg of its way: down to the touched node, or there and up again. */
  deliver<K extends keyof NodeEvents>(type: K, values: NodeEvents[K], capture: boolean): void {
    this.#listeners?.emit(type, values, capture)
  }

  get listenerCount(): number {
    return this.#listeners?.size ?? 0
  }
}

function around(m: Matrix, box: Rect): Rect {
  const corners = [
    transform(m, box.x, box.y),
    transform(m, box.x + box.width, box.y),
    transform(m, box.x, box.y + box.height),
    transform(m, box.x + box.width, box.y + box.height),
  ]
  const xs = corners.map(p => p.x)
  const ys = corners.map(p => p.y)
  const x = Math.min(...xs)
  const y = Math.min(...ys)
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y }
}
