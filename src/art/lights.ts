/** The stand-in of an effect until its drawn one exists: a picture, lights in one colour, and how they move. */
export interface Light {
  readonly color: string
  /** What is in the middle: a shape of the doll "effect". */
  readonly core?: string
  readonly spark?: 'star' | 'dot' | 'petal' | 'cross' | 'shard'
  /** Movements of the doll, played once and looped. */
  readonly once: string
  readonly loop: string
  /** Movements of single animations, by their names. */
  readonly named?: Readonly<Record<string, string>>
  /** A further event that it reports with its "chufa". */
  readonly cue?: string
  readonly size?: number
  /** How far its middle is above the place where it is put. */
  readonly lift?: number
  /** Width and height of where it strikes. */
  readonly area?: readonly [width: number, height: number]
}

const SUNLIGHT = '#ffe08a'

const lights = {
  /** Bursts once; looped, rays turn behind something. */
  glow: { color: SUNLIGHT, spark: 'star', once: 'shine', loop: 'glow' },
  /** Grows, then stays: behind headings and prizes. */
  halo: { color: SUNLIGHT, spark: 'star', once: 'appear', loop: 'glow', size: 2 },
  /** Runs around an item's square. */
  rim: { color: '#ffe2a0', core: 'frame', spark: 'star', once: 'rim', loop: 'rim', size: 0.64 },
  /** A pillar of light: a level gained. */
  pillar: { color: '#ffd98a', spark: 'star', once: 'rise', loop: 'beam', lift: 80 },
  burst: { color: '#ffe2a0', core: 'flash', spark: 'star', once: 'hit', loop: 'hit', size: 0.8 },
  /** A ring that widens around what may be tapped. */
  ripple: { color: SUNLIGHT, once: 'beckon', loop: 'beckon' },
  finger: { color: SUNLIGHT, core: 'hand', once: 'tap', loop: 'tap', size: 0.7 },
  fire: { color: '#ff9a4a', core: 'fire', spark: 'dot', once: 'flicker', loop: 'flicker' },
  orb: { color: '#a8f0e0', core: 'orb', spark: 'dot', once: 'shine', loop: 'glow', size: 0.6 },
  /** Stars that circle. */
  orbit: { color: SUNLIGHT, spark: 'star', once: 'orbit', loop: 'orbit', size: 0.8 },
  /** The sign of yin and yang, turning. */
  wheel: { color: '#ffd98a', core: 'sign', spark: 'star', once: 'spin', loop: 'glow' },
  victory: { color: '#ffd98a', core: 'sun', spark: 'star', once: 'appear', loop: 'glow' },
  defeat: { color: '#9fb4c4', core: 'cloud', spark: 'dot', once: 'appear', loop: 'glow' },
} as const satisfies Record<string, Light>

export type LightKind = keyof typeof lights
export const lightKinds = Object.keys(lights) as LightKind[]

/** One of the usual effects, with what is different about it. */
export const light = (kind: LightKind, changes: Partial<Light> = {}): Light => ({ ...lights[kind], ...changes })
