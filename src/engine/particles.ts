import { assets, holders } from './assets.ts'
import type { SpriteFrame } from './frame.ts'
import { copy } from './own.ts'
import { Shown } from './shown.ts'

/** The least and the most; each particle draws its own value between them. */
type Range = readonly [min: number, max: number]

/** What a particle file says: how its particles look, where they start and how they move. */
export interface ParticleData {
  readonly frame: SpriteFrame
  /** New particles in a second. */
  readonly rate: number
  /** In seconds. */
  readonly life: Range
  readonly speed: Range
  /** In degrees. */
  readonly direction: Range
  /** Pulls downwards, in design units per second squared. */
  readonly gravity?: number
  /** Width at the start; a particle shrinks and fades until its end. */
  readonly size: Range
  /** Width and height of the place where they start. */
  readonly area?: readonly [width: number, height: number]
  readonly additive?: boolean
}

export interface Particle {
  /** In world space, so that an emitter that moves leaves a trail. */
  x: number
  y: number
  readonly speedX: number
  speedY: number
  readonly size: number
  readonly life: number
  age: number
}

const between = ([min, max]: Range) => min + Math.random() * (max - min)

/** Sends out small pictures for as long as it is on the stage. */
export class Particles extends Shown {
  #data: ParticleData | undefined
  #src = ''
  #alive: Particle[] = []
  /** Particles that are due; the part of a whole one waits for the next frame. */
  #due = 0

  get data(): ParticleData | undefined {
    return this.#data
  }

  set data(data: ParticleData | undefined) {
    this.#data = data
    this.restart()
  }

  /** Path of its particle file: "effect/sparks". */
  get src(): string {
    return this.#src
  }

  set src(path: string) {
    const current = this.claim()
    this.#src = path
    if (!path) this.data = undefined
    else
      assets.load('particles', path, asset => {
        if (!asset || !current()) return
        holders.add(asset, this)
        this.data = asset.data
      })
  }

  get alive(): readonly Readonly<Particle>[] {
    return this.#alive
  }

  /** Drops all particles and begins anew. */
  restart(): void {
    this.#alive = []
    this.#due = 0
    this.redraw()
  }

  override onDisable(): void {
    this.restart()
  }

  override update(dt: number): void {
    const data = this.#data
    if (!data) return
    for (const particle of this.#alive) {
      particle.age += dt
      particle.speedY -= (data.gravity ?? 0) * dt
      particle.x += particle.speedX * dt
      particle.y += particle.speedY * dt
    }
    this.#alive = this.#alive.filter(({ age, life }) => age < life)
    for (this.#due += data.rate * dt; this.#due >= 1; this.#due--) this.#alive.push(this.#spawn(data))
    this.redraw()
  }

  #spawn({ area: [width, height] = [0, 0], ...data }: ParticleData): Particle {
    const { x, y } = this.node.toWorld(width * (Math.random() - 0.5), height * (Math.random() - 0.5))
    const speed = between(data.speed)
    const radians = (between(data.direction) * Math.PI) / 180
    const [speedX, speedY] = [speed * Math.cos(radians), speed * Math.sin(radians)]
    return { x, y, speedX, speedY, size: between(data.size), life: between(data.life), age: 0 }
  }

  override [copy](from: this): void {
    if (from.#src) this.src = from.#src
    else this.data = from.#data
  }
}
