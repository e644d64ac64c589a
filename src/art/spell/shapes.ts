/*
 * Builds the outlines of skill effects and badges as SVG path strings and gathers them in one
 * table, `shapes`, under the names by which limbs ask for them. `hoop`, `polygon` and `star`
 * compute the round forms, and the rest are fixed paths in records by purpose. `drawn` turns each
 * record into table entries by pairing its paths with layer words such as "white" or "shade". It
 * all runs once, when the module loads, so the constants must stay below the helpers and records
 * that they use. The table is keyed by plain strings, so the compiler won't notice a misspelt name
 * in a lookup.
 */
import type { Shapes } from '../doll.ts'
import { oval } from '../doll.ts'

// The drawings of skills, in a square of 200 around (100, 100). They are white, and take the colour of their element.

/** A ring; its inner edge runs the other way round, which leaves the hole. */
const hoop = (rx: number, ry: number, width: number) =>
  `M${100 - rx} 100a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z` +
  `M${100 - rx + width} 100a${rx - width} ${ry - (width * ry) / rx} 0 1 1 ${2 * (rx - width)} 0` +
  `a${rx - width} ${ry - (width * ry) / rx} 0 1 1 ${-2 * (rx - width)} 0Z`

/** Points on a circle around the middle, at turns of a whole one. */
function polygon(corners: readonly (readonly [turn: number, radius: number])[]): string {
  // Cosine gives x and sine y, rounded to whole units. As y grows downwards, turns run clockwise
  // from the right: turn 0.25 at radius 62 becomes "100 162".
  const points = corners.map(([turn, radius]) =>
    [Math.cos, Math.sin].map(wave => Math.round(100 + wave(turn * Math.PI * 2) * radius)).join(' '),
  )
  return `M${points.join('L')}Z`
}
/**
 * Tips stand at even places and notches at odd ones. The tips go through `outer` in a circle, so
 * their count should be a multiple of its length: 12 tips with [66, 54] alternate evenly all the
 * way round.
 */
const star = (points: number, outer: readonly number[], inner: number) =>
  polygon(
    Array.from({ length: 2 * points }, (_, i) => [
      i / (2 * points),
      i % 2 ? inner : (outer[(i / 2) % outer.length] ?? 0),
    ]),
  )

/** The eight trigrams around a circle: each is three bars, whole or broken by the bits of its number. */
const trigrams = Array.from({ length: 24 }, (_, i) => {
  // Three bars follow each other for every trigram: i = 7 is number 2, row 1.
  const [number, row] = [Math.floor(i / 3), i % 3]
  // Rows lie at radii 62 to 66, 69 to 73 and 76 to 80, which keeps them between the inner hoops of
  // `seal`.
  const near = 62 + row * 7
  // The lowest bit belongs to the innermost row. Number 2 is binary 010, so only its middle bar is
  // whole.
  const spans =
    (number >> row) & 1
      ? [[-1, 1]]
      : [
          [-1, -0.2],
          [0.2, 1],
        ]
  // Spans are shares of half a bar's width; a broken bar leaves out the middle fifth on either
  // side.
  return spans
    .map(([from = 0, to = 0]) => {
      // Trigrams are an eighth of a turn apart and 0.068 wide, so neighbours don't touch. Number 0
      // starts at a negative turn, which sine and cosine take as well.
      const [a, b] = [number / 8 + from * 0.034, number / 8 + to * 0.034]
      // The corners go round the bar in order; swapping the last two would cross its sides.
      return polygon([
        [a, near],
        [b, near],
        [b, near + 4],
        [a, near + 4],
      ])
    })
    .join('')
}).join('')

/** What flies or falls; each points to the right. */
export const emblems = {
  crescent: 'M66 34Q156 52 156 100Q156 148 66 166Q122 134 122 100Q122 66 66 34Z',
  arrow: 'M26 86H50L62 96H132V84L176 100L132 116V104H62L50 114H26L38 100Z',
  boulder: 'M58 78L84 56L124 58L148 86L142 124L112 146L72 138L54 110Z',
  comet:
    'M126 66Q162 68 162 100Q162 132 126 134Q92 138 52 134Q70 126 78 118Q50 116 26 100Q56 100 72 90Q56 80 46 64Q86 72 126 66Z',
  icicle: 'M176 100L112 80L84 84L48 68L60 92L26 100L60 108L48 132L84 116L112 120Z',
  drop: 'M128 68Q160 70 160 100Q160 130 128 132Q84 132 30 100Q84 68 128 68Z',
  gust: 'M34 70Q110 40 150 70Q172 96 146 124Q116 150 52 138Q112 130 130 108Q140 90 122 82Q96 74 84 94Q96 90 106 98Q92 118 40 108Q70 100 66 88Q70 74 34 70Z',
  bolt: 'M24 84L84 96L78 70L132 94L128 76L178 108L112 104L116 128L62 104L66 120Z',
  wisp: 'M124 62Q162 64 162 100Q162 136 124 138Q96 140 70 146Q82 130 78 124Q52 126 28 112Q60 106 66 96Q48 86 44 66Q82 72 124 62Z',
  leaf: 'M172 100Q128 52 62 78L56 96L28 96V104L56 104L62 122Q128 148 172 100Z',
  sun: star(12, [66, 54], 38),
  heart: 'M100 152Q46 116 48 82Q52 56 78 56Q94 58 100 74Q106 58 122 56Q148 56 152 82Q154 116 100 152Z',
  burst: star(9, [76, 54, 68], 28),
  slash: 'M30 40Q128 52 172 160Q104 104 30 40ZM166 44Q130 130 40 158Q108 108 166 44Z',
  flame: 'M104 34Q108 62 128 76Q148 100 134 132Q122 156 98 156Q66 152 62 120Q62 94 82 78Q84 94 94 94Q86 60 104 34Z',
} as const
/**
 * Each of these is in `shapes` twice, plain and with `INSIDE` behind its name.
 */
export type Emblem = keyof typeof emblems

/** The small things that fly about. */
export const bits = {
  shard: 'M88 100L102 94L113 100L102 106Z',
  star: star(4, [13], 5),
  dot: oval(100, 100, 6),
  petal: 'M90 105Q91 91 110 91Q111 106 97 109Q91 109 90 105Z',
  cross: 'M97 90H103V97H110V103H103V110H97V103H90V97H97Z',
  ember: 'M101 84Q102 92 106 96L109 92Q114 110 100 112Q86 110 91 96L95 100Q94 90 101 84Z',
  up: 'M100 88L111 101H104V111H96V101H89Z',
  down: 'M100 112L111 99H104V89H96V99H89Z',
} as const
export type Bit = keyof typeof bits

/** What breaks out of the ground, standing on (100, 100): its outline, and its shaded side. */
const spikes = {
  rock: ['M66 100L74 46L94 2L116 34L124 30L136 100Z', 'M94 2L116 34L124 30L136 100H104L106 50Z'],
  crystal: ['M74 100L64 52L82 64L100 -8L116 58L136 44L126 100Z', 'M100 -8L116 58L136 44L126 100H102Z'],
  blaze: [
    'M70 100Q56 66 80 42Q82 58 90 58Q82 20 106 -6Q106 26 124 42Q144 70 130 100Z',
    'M106 -6Q106 26 124 42Q144 70 130 100H112Q126 68 108 48Q98 24 106 -6Z',
  ],
  surge: [
    'M64 100Q62 26 108 8Q136 4 138 30Q120 20 114 42Q112 74 136 100Z',
    'M108 8Q136 4 138 30Q120 20 114 42Q112 74 136 100H104Q86 44 108 8Z',
  ],
} as const
/**
 * Each spike is a pair of paths that end up as two layers under one name.
 */
export type Spike = keyof typeof spikes

/** Signs on the small badges over a fighter's head. */
export const signs = {
  speech: 'M62 70H138V116H108L92 134V116H62Z',
  sword: 'M140 60L134 84L102 114L112 126L104 132L94 122L74 142L60 128L80 108L68 96L76 88L88 100L116 66Z',
  anchor:
    'M93 58H107V72H124V84H107V126Q124 122 126 106H140Q138 140 100 144Q62 140 60 106H74Q76 122 93 126V84H76V72H93Z',
  hourglass: 'M70 60H130Q130 88 108 100Q130 112 130 140H70Q70 112 92 100Q70 88 70 60Z',
  skull: `M64 96Q64 60 100 60Q136 60 136 96Q136 112 122 118V138H78V118Q64 112 64 96Z${oval(85, 98, 10)}${oval(115, 98, 10)}`,
} as const
export type BadgeSign = keyof typeof signs

/**
 * `T` is whatever one record holds for a name: a single path for emblems, bits and signs, a pair
 * for spikes.
 */
function drawn<T>(outlines: Readonly<Record<string, T>>, suffix: string, draw: (outline: T) => Shapes) {
  return Object.fromEntries(Object.entries(outlines).map(([name, outline]) => [name + suffix, draw(outline)]))
}

/** An emblem's name with this behind it is its bright inside, without a rim. */
export const INSIDE = 'Inside'

/**
 * Later entries replace earlier ones of the same name, so names must differ across all the records
 * and the entries written out here. "glow", "floor", "tail" and the like are also limb names in
 * spell.ts, where `shapeOf` passes them on unchanged; rename both together. The limb boxes there
 * fit closely: "column" spans 42 to 158 across, in a box from 40 to 160, so a larger shape needs a
 * larger box.
 */
export const shapes: Readonly<Record<string, Shapes>> = {
  ...drawn({ ...emblems, ...bits }, '', path => [['white', path]]),
  ...drawn(emblems, INSIDE, path => [['shine', path]]),
  ...drawn(spikes, '', ([outline, side]) => [
    ['white', outline],
    ['shade', side],
  ]),
  ...drawn(signs, '', path => [
    ['mark', oval(100, 100, 70)],
    ['shine', hoop(70, 70, 9)],
    ['shine', path],
  ]),
  glow: [
    ['halo', '100 100 78 78'],
    ['halo', '100 100 56 56'],
  ],
  ring: [['shine', hoop(76, 76, 7)]],
  floor: [
    ['halo', '100 100 98 26'],
    ['shine', hoop(92, 22, 9)],
    ['shine', hoop(62, 14, 4)],
  ],
  column: [
    ['halo', '100 10 58 128'],
    ['halo', '100 30 44 100'],
  ],
  beam: [
    ['halo', '100 10 20 120'],
    ['halo', '100 20 9 110'],
  ],
  tail: [
    ['halo', '50 100 84 26'],
    ['halo', '70 100 60 16'],
  ],
  bubble: [
    ['sheen', oval(100, 100, 74)],
    ['shine', hoop(76, 76, 4)],
    ['shine', 'M52 66Q70 40 100 38Q68 52 58 82Z'],
  ],
  seal: [
    ['sheen', oval(100, 100, 94)],
    ['shine', hoop(96, 96, 3) + hoop(88, 88, 1.5) + hoop(54, 54, 2) + trigrams],
  ],
}
