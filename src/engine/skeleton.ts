import { assets, holders } from './assets.ts'
import type { Node } from './node.ts'
import { copy, own } from './own.ts'
import { Shown } from './shown.ts'
import { type SpineAnimation, type SpineData, type SpineEvent, still } from './spinedata.ts'
import { type Bone, Pose, type SlotPose } from './spinepose.ts'
import { carry, seat } from './spineriders.ts'

/** One playing of an animation. */
export interface SpineTrack {
  readonly animation: SpineAnimation
  readonly loop: boolean
}

export type SpineEventListener = (track: SpineTrack, event: SpineEvent) => void
export type SpineCompleteListener = (track: SpineTrack) => void

const nothing: readonly SlotPose[] = []

/**
 * A jointed figure that plays one animation at a time. Any name may be asked for: what the figure does not have still
 * takes its time and ends, so that nobody waits in vain.
 */
export class Skeleton extends Shown {
  #pose: Pose | undefined
  #skin = ''
  /** The name that was asked for: another figure may have an animation of its own for it. */
  #asked: string | undefined
  #track: SpineTrack | undefined
  #time = 0
  /** The next event of this cycle. */
  #next = 0
  #ended = false
  /** The pose is behind the time. */
  #stale = true
  #event: SpineEventListener | undefined
  #complete: SpineCompleteListener | undefined
  /** Speed; 0 stops. */
  timeScale = 1

  // --- the figure

  get data(): SpineData | undefined {
    return this.#pose?.data
  }

  /** Another figure goes on with the same animation, from its start; without one, it ends. */
  set data(data: SpineData | undefined) {
    this.claim()
    this.#put(data)
  }

  /** "role/..." or "effect/...": loads the figure at that path. */
  get src(): string {
    return this.data?.name ?? ''
  }

  set src(path: string) {
    const current = this.claim()
    if (!path) this.#put(undefined)
    else
      assets.load('spine', path, asset => {
        if (!asset || !current()) return
        holders.add(asset, this)
        this.#put(asset.data)
      })
  }

  #put(data: SpineData | undefined): void {
    if (data === this.data) return
    this.#pose = data && new Pose(data)
    this.#pose?.wear(this.#skin)
    if (!data) this.#track = undefined
    else if (this.#asked !== undefined) this.setAnimation(0, this.#asked, this.loop)
    this.#moved()
  }

  get skin(): string {
    return this.#skin
  }

  /** A skin that the figure does not have changes nothing. */
  set skin(name: string) {
    this.#skin = name
    this.#pose?.wear(name)
    this.#moved()
  }

  // --- playing

  /** The animation that plays or played last; `undefined` before the first. To set "" asks for the figure's first one. */
  get animation(): string | undefined {
    return this.#track?.animation.name
  }

  set animation(name: string) {
    this.setAnimation(0, name, this.loop)
  }

  get loop(): boolean {
    return this.#track?.loop ?? false
  }

  set loop(loop: boolean) {
    this.setAnimation(0, this.#asked ?? '', loop)
  }

  /** Starts an animation; the one that plays ends at once and reports nothing more. Figures have a single track. */
  setAnimation(_track: number, name: string, loop = false): SpineTrack {
    const track = { animation: this.#find(name, loop), loop }
    this.#asked = name
    this.#track = track
    this.#time = 0
    this.#next = 0
    this.#ended = false
    this.#moved()
    return track
  }

  /** Hears the events of the animations; one listener at a time. */
  setEventListener(listener?: SpineEventListener | null): void {
    this.#event = listener ?? undefined
  }

  /** Hears the end of an animation, of a looped one at each cycle; one listener at a time. */
  setCompleteListener(listener?: SpineCompleteListener | null): void {
    this.#complete = listener ?? undefined
  }

  /** What plays under a name: its length and its events. */
  findAnimation(name: string): SpineAnimation {
    return this.#find(name, false)
  }

  #find(name: string, loop: boolean): SpineAnimation {
    const { data } = this
    const known = name ? data?.animations.find(a => a.name === name) : data?.animations[0]
    return known ?? data?.missing?.(name, loop) ?? still(name)
  }

  /** Stands as at the end of the current animation, which reports nothing more. */
  showLastFrame(): void {
    if (!this.#track) return
    this.#time = this.#track.animation.duration
    this.#ended = true
    this.#moved()
  }

  /** Reports all events and ends that lie in the step, in order, each with the bones where they are at that moment. */
  override update(dt: number): void {
    const track = this.#track
    const step = dt * this.timeScale
    if (track && !this.#ended && step > 0) this.#advance(track, this.#time + step)
    if (this.#pose && this.node.children.length) carry(this.node, this.#now(this.#pose))
  }

  #advance(track: SpineTrack, until: number): void {
    const { duration, events } = track.animation
    let left = until
    for (;;) {
      for (let event = events[this.#next]; event && event.time <= left; event = events[this.#next]) {
        this.#next++
        this.#reach(event.time)
        this.#event?.(track, event)
        if (!this.#goesOn(track)) return
      }
      if (left < duration) break
      left -= duration
      this.#next = 0
      this.#ended = !track.loop
      this.#reach(track.loop ? 0 : duration)
      this.#complete?.(track)
      if (this.#ended || !this.#goesOn(track)) return
    }
    this.#reach(left)
  }

  #reach(time: number): void {
    this.#time = time
    this.#moved()
  }

  /** A listener may have started another animation, stopped the time or taken the figure away. */
  #goesOn(track: SpineTrack): boolean {
    return track === this.#track && this.timeScale > 0 && this[own].on
  }

  // --- the stand of the moment

  /**
   * The pictures from back to front. The list is another one only after the figure or the order changed: who sorts
   * by it looks at its identity.
   */
  get slots(): readonly SlotPose[] {
    return this.#pose ? this.#now(this.#pose).slots : nothing
  }

  /** Where a bone is now, in the space of this node; `undefined` where the figure has none of that name. */
  findBone(name: string): Bone | undefined {
    return this.#pose && this.#now(this.#pose).bone(name)
  }

  /** Lets a node ride on a bone. */
  attach(bone: string, node: Node): void {
    seat(this.node, bone).add(node)
    this.#moved()
  }

  #now(pose: Pose): Pose {
    if (this.#stale) pose.take(this.#track?.animation, this.#time)
    this.#stale = false
    return pose
  }

  #moved(): void {
    this.#stale = true
    this.redraw()
  }

  override [copy](from: this): void {
    this.skin = from.#skin
    this.timeScale = from.timeScale
    this.#asked = from.#asked
    if (from.data) this.data = from.data
    if (from.#asked !== undefined) this.setAnimation(0, from.#asked, from.loop)
  }
}
