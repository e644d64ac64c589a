/*
 * Builds guardian heads from a common face plus a mouth, and offers manes, horns, a beard and
 * loads for the back as separate lists. Both guardians start with the same ears, skull, eyes and
 * brows, add an open or a closed mouth, and finish with the same nose, which thus covers the
 * mouth's upper middle. The half turn comes from uneven pairs: the right eye is mirrored by a
 * negative width and is narrower than the left, 0.98 against 1.3.
 */
import { eyeAt } from '../faces.ts'
import { bead, folds, form, type Layer, patch, placed, ridges, shine, stroke } from '../pen.ts'
import { lock, mane, pelt } from './pelts.ts'

// Heads of the lucky beasts that guard gates, with curls and a horn, half turned to the right.

/** A curl like a snail's shell. */
const snailLayers: readonly Layer[] = [
  form('hair', 'M-10 2C-11 -7 -4 -11 1 -10.6C8 -10 11 -4 10 2C9 8 4 11 -1 10.6C-6 10 -9.4 7 -10 2Z', [], {
    line: 1,
    depth: 2.4,
  }),
  stroke('hairDark', 'M-9 5C-4 11 8 9 7 0C6 -7 -5 -7 -5 0C-5 5 2 5 2 1C2 -2 -1 -2 -1.4 0', 1.9, 'tail', 0.8),
  stroke('hairLight', 'M-7 -3C-5 -8 2 -9 6 -5', 1.6, 'both', 0.8),
]

/**
 * The curl is drawn with a radius of about 10 around the origin, so dividing by 10 makes size
 * roughly the radius in the picture: size 9 scales by 0.9. All curls share the same layers and
 * differ just in place and scale.
 */
const snail = (x: number, y: number, size: number): Layer => placed(x, y, size / 10, 0, ...snailLayers)

/** A ring of curls around neck and cheeks. */
export const curlyMane: readonly Layer[] = [
  ...(
    [
      [214, 128, 9],
      [192, 130, 10],
      [172, 124, 10],
      [158, 110, 10],
      [150, 92, 10],
      [149, 72, 10],
      [156, 53, 10],
      [172, 40, 9],
      [244, 48, 8],
      [246, 118, 8],
      [232, 126, 8],
    ] as const
  ).map(([x, y, size]) => snail(x, y, size)),
  ...(
    [
      [180, 116, 9],
      [166, 98, 9],
      [162, 78, 9],
      [168, 59, 9],
      [200, 123, 8],
    ] as const
  ).map(([x, y, size]) => snail(x, y, size)),
]

/**
 * Two runs of locks leave the right side open, where the face looks out. Angles count clockwise
 * from straight up, so the first run's start at -140 equals 220 and the second run's end at 222
 * closes on it. The length reaches just the first run, where 34 becomes 31.28; the short locks
 * under the chin stay at 19.
 */
export const flowingMane = (length = 34): readonly Layer[] => [
  ...mane({ on: [198, 80, 30, 32], from: -140, to: 30, count: 15, length: length * 0.92 }, { width: 0.28 }),
  ...mane({ on: [196, 92, 30, 22], from: 140, to: 222, count: 8, length: 19 }, { width: 0.3 }),
]

/**
 * Both roots reach into the skull's outline, so face lists the ears before the skull, which then
 * hides where they begin.
 */
const ears: readonly Layer[] = [
  form(
    'robe',
    'M226 46C234 34 246 32 252 38C252 50 246 60 239 66Z',
    [patch('#d98a7c', 'M231 48Q238 38 247 41Q246 51 239 58Z', 0.8)],
    { depth: 2 },
  ),
  form(
    'robe',
    'M168 64C152 56 142 42 146 32C160 28 178 38 186 52Z',
    [patch('#d98a7c', 'M168 57Q154 48 152 38Q164 37 177 50Z', 0.8)],
    { depth: 3 },
  ),
]

/**
 * The base lies at y 50, below the crown at 37, so the horn seems to grow out of the brow. The
 * four rings move closer towards the tip, with gaps of 9, 8 and 7.
 */
export const singleHorn: readonly Layer[] = [
  form(
    '#fff0c8>#c8923c',
    'M200 50C194 34 198 18 212 7C214 20 220 34 218 50Q209 57 200 50Z',
    [
      stroke(
        '#7a4c1c',
        'M198 42Q208 47 219 42M198 33Q207 37 217 33M201 25Q208 28 215 25M205 18Q209 20 213 17',
        1.2,
        'both',
        0.8,
      ),
    ],
    { line: 0.9, depth: 3 },
  ),
]

/**
 * Runs from the left temple over the crown at y 37 and down to the chin at 126. Some light patches
 * inside the form reach past this line, as far as x 150, and rely on the form to cut them off at
 * it.
 */
const HEAD =
  'M160 72C162 48 182 37 206 37C230 37 246 49 248 70C250 84 250 98 244 108C236 121 222 126 209 126C192 126 176 119 168 106C161 94 159 84 160 72Z'

/**
 * Everything the two guardians have in common, without nose and mouth. The brow path appears
 * twice, 7.6 and then 5.6 wide, for a dark rim of 1 on either side; edit both copies alike.
 */
const face = (iris: string): readonly Layer[] => [
  ...ears,
  form(
    'robe',
    HEAD,
    [
      shine('lit', 198, 54, 34, 0.8),
      ...pelt([156, 42, 92, 40], 0.4, 0.3),
      patch('lit', 'M164 92C178 92 190 100 192 112L186 126H150ZM238 96L252 92V116H234Z', 0.6),
    ],
    { depth: 5 },
  ),
  eyeAt('beast', iris, 188, 78, 1.3, 1.25),
  eyeAt('beast', iris, 233, 77, -0.98, 1.25),
  // brows that end in curls
  stroke(
    'hairDark',
    'M206 70C198 60 182 58 174 66C170 71 176 76 180 72M221 69C227 60 238 58 243 64C246 69 241 73 238 70',
    7.6,
    'tail',
  ),
  stroke(
    'hair',
    'M206 70C198 60 182 58 174 66C170 71 176 76 180 72M221 69C227 60 238 58 243 64C246 69 241 73 238 70',
    5.6,
    'tail',
  ),
  stroke('hairLight', 'M200 64Q188 58 178 64M226 63Q234 59 240 63', 1.6, 'both', 0.8),
]

/**
 * Shared by both guardians and kept out of face, because it has to come after the mouth.
 */
const nose: Layer = form(
  'robe',
  'M198 93C196 85 204 82 208 84C211 79 221 79 224 84C229 82 235 85 233 93C228 98 203 98 198 93Z',
  [
    patch('#4a1c1c', 'M203 92Q206 88 210 92Q206 95 203 92ZM221 92Q225 88 229 91Q226 95 221 92Z'),
    ridges('lit', 'M209 86Q215 81 222 86', 2.6),
  ],
  { line: 0.9, depth: 2 },
)

/** Roars: four fangs, a tongue, and rows of teeth. */
export const roaringGuardian = (iris: string): readonly Layer[] => [
  ...face(iris),
  form(
    '#5a1418',
    'M184 101C196 95 204 99 215 97C228 99 236 95 243 100C243 116 230 124 213 124C196 124 184 115 184 101Z',
    [
      patch('#e8705e', 'M198 126C198 112 208 108 215 111C222 108 232 112 231 124Z'),
      stroke('#a83a34', 'M215 112V124', 1.4),
      patch(
        '#fffdf4',
        'M182 96L188 103L193 100L198 105L203 100L208 104L214 100L220 104L225 100L230 104L235 100L239 103L246 96L214 92Z',
      ),
    ],
    { line: 1.2, depth: 0 },
  ),
  form(
    '#fffdf4',
    'M189 100L193.6 113L198 101ZM231 101L235 112L239 99.4ZM196 122L199 112L203 123ZM226 123L229 113L232 120.6Z',
    [],
    { line: 0.7, depth: 1 },
  ),
  nose,
]

/** Keeps its mouth shut, and knows everything. */
export const calmGuardian = (iris: string): readonly Layer[] => [
  ...face(iris),
  folds('robe', 'M184 100Q190 94 198 94M243 98Q238 93 232 93', 3),
  stroke('#4a1c1c', 'M215 96V103C208 111 194 111 188 104M215 103C222 110 234 109 240 102', 1.6),
  nose,
]

/**
 * The rings are one string of open curves, drawn in a single stroke inside the horn's form; each M
 * starts another ring.
 */
const horn = (d: string, rings: string): Layer =>
  form('#fff0c8>#c8923c', d, [stroke('#7a4c1c', rings, 1, 'both', 0.75)], { line: 0.8, depth: 3 })

/**
 * The angles fan out around 180, which points straight down, from 204 on the left to 158 on the
 * right. The outer locks come first and the longest, in the middle, last, so that it lies on top.
 */
export const chinBeard: readonly Layer[] = [
  lock(198, 118, 204, 18, { bend: 0.3, width: 0.3 }),
  lock(230, 116, 158, 18, { bend: -0.3, width: 0.3 }),
  lock(222, 119, 168, 21, { bend: -0.2, width: 0.3 }),
  lock(206, 119, 192, 21, { bend: 0.2, width: 0.3 }),
  lock(214, 119, 180, 22, { bend: 0.1, width: 0.3 }),
]

/** Horns that grow out of a back: who rides this beast lives two thousand years. */
export const backHorns: readonly Layer[] = [
  horn('M96 82C88 66 90 54 100 48C100 58 108 68 112 80Z', 'M94 74Q102 76 109 72M92 66Q99 68 104 64M93 58Q98 59 101 56'),
  horn(
    'M128 80C122 64 126 52 136 47C136 58 144 66 146 77Z',
    'M127 72Q135 74 143 70M126 64Q132 66 138 62M128 56Q132 57 136 54',
  ),
]

/**
 * The scroll is drawn around the origin, then tilted by 8 degrees and set at 118, 82. The bead
 * stands outside that group in picture coordinates, so it does not follow when the scroll is
 * moved.
 */
export const carriedScroll: readonly Layer[] = [
  placed(
    118,
    82,
    1,
    -8,
    form(
      '#f4ead2',
      'M-22 -10H22V8H-22Z',
      [stroke('#3a2a34', 'M-14 -6V4M-8 -6V4M-2 -6V4M4 -6V4M10 -6V4', 1.4, 'even', 0.6)],
      { line: 0.8, depth: 2 },
    ),
    form('#8a5a34', 'M-27 -12H-21V10H-27ZM21 -12H27V10H21Z', [], { line: 0.8, depth: 1 }),
    stroke('red', 'M0 -10V8', 2.4, 'even'),
  ),
  bead('gold', 118, 74, 2.4),
]
