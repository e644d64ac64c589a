import { cast } from './cast.ts'

/** How a hero is dressed. Heads and figures of one hero take it from the same name, so that they match. */
export interface Dress {
  readonly robe: string
  readonly trim: string
  readonly hair: string
  readonly skin: string
  /** Of armour and blades; without one it goes with the robe. */
  readonly steel?: string
  readonly woman: boolean
  /** Of the hair: 0 knot with a pin, 1 long and open, 2 crown, 3 two buns, 4 band, 5 white beard, 6 helmet, 7 hood. */
  readonly style: number
}

/** A number that is the same for the same text. */
export function seedOf(text: string): number {
  let seed = 2166136261
  for (const char of text) seed = Math.imul(seed ^ (char.codePointAt(0) ?? 0), 16777619) >>> 0
  return seed
}

const robes: readonly (readonly [robe: string, trim: string])[] = [
  ['#b9422f', '#f0d48a'],
  ['#3d8572', '#f3e9d2'],
  ['#3f6d96', '#e9d9ae'],
  ['#80589f', '#f2d38a'],
  ['#d3a03f', '#7a2f22'],
  ['#e9e0cd', '#9a3526'],
  ['#3b3f55', '#c9a25a'],
  ['#c46a7c', '#f7e6cf'],
  ['#6f8f4a', '#f0e3ba'],
  ['#4d8ea0', '#fbf1da'],
]
const hairs = ['#231d1c', '#231d1c', '#2e2a38', '#4a2d20', '#e3ddd2', '#6b2c22', '#37506b'] as const
const skins = ['#f7dcc0', '#f3d2b1', '#f9e4cd', '#e9bf98'] as const
const womanStyles = [0, 1, 3, 3, 1, 2] as const
const manStyles = [0, 1, 2, 4, 5, 6, 7, 0] as const

const pick = <T>(list: readonly T[], seed: number, at: number): T => list[(seed >>> at) % list.length]!

/** Dresses that were chosen for somebody. */
const chosen = new Map(Object.entries(cast).map(([name, role]) => [seedOf(name), role.dress]))

/** The dress that belongs to a seed. */
export function dressOf(seed: number): Dress {
  const [robe, trim] = pick(robes, seed, 3)
  const woman = seed % 5 < 2
  const style = woman ? pick(womanStyles, seed, 7) : pick(manStyles, seed, 7)
  const hair = style === 5 ? '#ece7dd' : pick(hairs, seed, 11)
  return { robe, trim, hair, skin: pick(skins, seed, 15), woman, style, ...chosen.get(seed) }
}

/** The part of a picture's name that tells who it is: "Hero_fuyou_1" and "HeroCard_fuyou" are both "fuyou". */
export function heroOf(name: string): string {
  return name
    .replace(/^(hero(card)?|monster|mons|boss|creatur(card)?|pet|head|role|tx|q)_/i, '')
    .replace(/(_\d+|_xiao|_big)+$/, '')
    .toLowerCase()
}
