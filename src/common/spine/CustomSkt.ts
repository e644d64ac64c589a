import { type Bone, log, Skeleton, type SpineData, type SpineEventListener, type SpineTrack } from '#engine'

/** A skeleton that tells the events of its animation by a clock of its own, and remembers where its bones were. */
export class CustomSkt extends Skeleton {
  /** Bones as they stood, by "bone-animation-number of the look-up since the animation began". */
  readonly bones: Record<string, Bone | undefined> = {}
  #listener: SpineEventListener | undefined
  #track: SpineTrack | undefined
  /** Seconds since the animation began, or began again. */
  #played = 0
  #lookUps = 0

  override setEventListener(listener?: SpineEventListener | null): void {
    this.#listener = listener ?? undefined
  }

  override setAnimation(track: number, name: string, loop = false): SpineTrack {
    this.#track = super.setAnimation(track, name, loop)
    this.#played = 0
    this.#lookUps = 0
    const { events } = this.#track.animation
    if (events[0] && events[0].time <= 0) log.warn('spine问题，事件没有时间参数', events)
    return this.#track
  }

  /** The animation that was asked for begins anew on the other figure. */
  setSkeletonData(data: SpineData): void {
    this.data = data
  }

  override update(dt: number): void {
    super.update(dt)
    const track = this.#track
    if (!track || !this.#listener) return
    const before = this.#played
    this.#played += dt * this.timeScale
    for (const event of track.animation.events) {
      if (event.time > before && event.time <= this.#played) this.#listener?.(track, event)
      if (track !== this.#track) return
    }
    if (this.#played >= track.animation.duration) this.#played = 0
  }

  override findBone(name: string): Bone | undefined {
    const key = `${name}-${this.animation}-${++this.#lookUps}`
    const known = this.bones[key]
    if (known) return known
    const bone = super.findBone(name)
    if (bone) {
      const { worldX, worldY, a, b, c, d } = bone
      this.bones[key] = { name, worldX, worldY, a, b, c, d }
    }
    return bone
  }
}
