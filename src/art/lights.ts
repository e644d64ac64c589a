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
  readonly size?: number
  /** How far its middle is above the place where it is put. */
  readonly lift?: number
  /** Width and height of where it strikes. */
  readonly area?: readonly [width: number, height: number]
}
