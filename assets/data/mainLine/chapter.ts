import type { Monster } from './monster.ts'

export type Loot = [item: number, count: number]

export interface Wave {
  /** In the order in which they walk in. */
  monsters: Monster[]
  /** They fall from the sky. */
  drops?: boolean
}

export interface Checkpoint {
  name: string
  story: string
  waves: Wave[]
  /** What its first victory gives beside experience, money and what the heroes need for the next fight (rewards.ts). */
  prize?: Loot
  /** A chest on the map that opens with it. */
  chest?: Loot[]
}

export interface Chapter {
  name: string
  /** Of its first and last checkpoint: the level that the heroes should have. The monsters' follows from it. */
  levels: [first: number, last: number]
  checkpoints: Checkpoint[]
}

export const wave = (...monsters: Monster[]): Wave => ({ monsters })
export const drop = (...monsters: Monster[]): Wave => ({ monsters, drops: true })

export const at = (
  name: string,
  story: string,
  waves: Wave[],
  loot: Pick<Checkpoint, 'prize' | 'chest'> = {},
): Checkpoint => ({ name, story, waves, ...loot })
