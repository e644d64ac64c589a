declare module '#types' {
  interface Messages {
    /** A command of a game master: a row of `GMDB`, and its parameters as they were typed. */
    10004: { ask: { gmId: number; param1?: string; param2?: string; param3?: string }; answer: object }
  }
}

/** Rows of `GMDB`. Features number their own commands from 101 on. */
export const GmCommand = {
  ITEM: 1,
  LEVEL: 2,
  CHECKPOINT: 3,
  HERO: 4,
  HERO_LEVEL: 5,
  GROW: 6,
  CLOCK: 7,
  SERVER_DAY: 8,
  MAIL: 9,
  /** Its first parameter is a `PlayerSetup` as JSON. */
  PREPARE: 10,
  MONUMENTS: 181,
} as const

/** A player as a test or a sample case needs him. What is given beside `grown` has the last word. */
export interface PlayerSetup {
  /** Far along in everything: level, main line, most heroes, a full bag, and each feature's own share. */
  grown?: boolean
  /** What is still ahead of him: "all" of story, tutorial and side guides, as for a new account, or the "side" guides and stories. */
  guides?: 'all' | 'side'
  /** The day of his game server, from 1 on. */
  day?: number
  level?: number
  /** The last one that he has passed. */
  checkpoint?: number
  /** The highest storey of the Guixu tower that he has cleared. */
  storey?: number
  /** Heroes who join him, beside the first three. */
  heroes?: readonly number[]
  /** His three main heroes, and the team of every mode. */
  team?: readonly number[]
  /** Of all his heroes; the order follows. */
  heroLevel?: number
  /** By hero. */
  stars?: Readonly<Record<number, number>>
  /** What he has of these items, exactly. Cards, souls and whatever else is not counted are granted so many times. */
  items?: Readonly<Record<number, number>>
}
