/*
 * Draws a moon with a flowering branch, a ring with a ribbon, and a turtle shell, all as lists of
 * layers painted from back to front. Glow and ink come first, and the ink reuses the path
 * constants of the bodies so that the two line up. Repeated parts are drawn once around the point
 * 0, 0 and then spread by tables of positions or by `around`.
 */
import { bead, form, hairlines, type Layer, patch, placed, shine, stroke } from '../pen.ts'
import { around, rimmed } from './shapes.ts'

// Artifacts that their heroes don't hold in a fight, each in a box of 100 x 100.

const CRESCENT = 'M60 6C34 2 8 22 8 52C8 80 34 98 60 92C36 88 24 70 25 50C26 28 40 12 60 6Z'
/**
 * Three closed shapes, the main stem and two side twigs, filled instead of stroked so that they
 * can taper. The tables of leaves and blossoms hold points along them, such as the leaf at 47, 31
 * on the tip of the upper twig, and don't follow when the branch is changed.
 */
const BRANCH =
  'M15 93C30 82 38 68 47 56C58 42 70 30 88 14L92 17C78 32 66 45 56 59C46 73 36 88 20 98ZM46 58C52 50 50 40 46 30L49 29C55 38 56 48 52 56ZM60 46C70 48 80 46 90 40L91 43C82 51 70 53 58 51Z'
/**
 * The stalk is at 0, 0 and the tip points right, so a leaf turns around the spot where it is
 * attached. An angle of -90 makes it point roughly up.
 */
const LEAF = 'M0 0C5 -9 17 -11 27 -3C19 6 6 8 0 0Z'

/** Where leaves grow, how they are turned, and their size. */
const leaves: readonly (readonly [x: number, y: number, angle: number, size: number])[] = [
  [27, 84, -120, 0.8],
  [33, 79, 20, 0.9],
  [41, 67, -140, 0.85],
  [46, 31, -130, 0.9],
  [47, 31, -62, 0.95],
  [50, 44, -160, 0.75],
  [57, 56, 52, 0.95],
  [67, 37, -112, 1],
  [78, 49, 58, 0.85],
  [88, 42, -8, 0.5],
  [80, 23, -140, 0.85],
  [82, 23, 28, 0.7],
  [89, 16, -72, 0.55],
]

/**
 * Centres of the flowers. Four petals, a quarter turn apart, are drawn around each point before
 * the bead that covers where they meet.
 */
const blossoms: readonly (readonly [x: number, y: number])[] = [
  [38, 74],
  [48, 38],
  [56, 60],
  [62, 44],
  [72, 52],
  [74, 28],
  [84, 33],
]

/** A twig of the cassia that grows on the moon, in bloom. */
export const cassia: readonly Layer[] = [
  shine('#cfe0ff', 48, 50, 50, 0.75),
  rimmed(CRESCENT, BRANCH),
  form(
    '#fdf8e4>#c3d2f0',
    CRESCENT,
    [patch('#8fa6dc', 'M16 44a5 5 0 1 0 10 0a5 5 0 1 0 -10 0ZM20 70a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z', 0.3)],
    {
      line: 0.9,
      depth: 3,
    },
  ),
  form('#8a6040>#54321f', BRANCH, [], { line: 0.9, depth: 1.6 }),
  ...leaves.map(([x, y, angle, size]) =>
    placed(
      x,
      y,
      size,
      angle,
      form(
        '#5fae7c>#23664e',
        LEAF,
        [stroke('#d4f0c4', 'M2 0Q14 -4 25 -3M9 -2L13 -7M15 -3L19 -7M10 -1L15 4', 0.9, 'tail', 0.8)],
        {
          line: 0.9,
          depth: 2,
        },
      ),
    ),
  ),
  ...blossoms.flatMap(([x, y]) => [
    ...around(x, y, 4, () => [
      form('#ffe27a>#f0a030', 'M0 0C-5 -3 -4 -9 0 -9C4 -9 5 -3 0 0Z', [], { line: 0.8, depth: 1 }),
    ]),
    bead('#fff6cc', x, y, 1.7),
  ]),
]

/**
 * The outer circle (radius 41) and the inner one (radius 24) run in opposite directions, which
 * keeps the middle open when the path is filled. Trigrams and red beads sit at radius 32.5,
 * halfway between the two.
 */
const HOOP = 'M9 46a41 41 0 1 0 82 0a41 41 0 1 0 -82 0ZM26 46a24 24 0 1 1 48 0a24 24 0 1 1 -48 0Z'
/**
 * Two loose ends of ribbon, painted over the ring. The knot comes after them and hides where they
 * begin.
 */
const TAILS =
  'M25 72C18 76 10 76 4 84C10 82 12 86 18 86C16 92 20 96 18 99C28 94 33 85 33 77ZM27 73C34 82 46 84 54 80C54 86 62 88 68 94C68 84 62 74 50 73C42 72 36 72 33 69Z'

/** The eight trigrams, sunwise from heaven above; their lines are read from the inside. */
const trigrams = ['111', '011', '010', '001', '000', '100', '101', '110'] as const
/**
 * Turns '1' into a whole bar 10 wide and any other sign into two pieces of 4 with a gap of 2. Bars
 * go upwards from the first sign, at y 2, -0.5 and -3, and up means outwards once `around` has
 * turned the copy. So '011' has its broken bar nearest the centre of the ring.
 */
const trigram = (lines: string): string =>
  [...lines]
    .map((line, i) =>
      line === '1' ? `M-5 ${2 - i * 2.5}h10v1.5h-10Z` : `M-5 ${2 - i * 2.5}h4v1.5h-4ZM1 ${2 - i * 2.5}h4v1.5h-4Z`,
    )
    .join('')

/** The ring that comes back to the hand: the eight trigrams around it, and a ribbon of red silk. */
export const hoop: readonly Layer[] = [
  shine('#ffb45a', 50, 46, 50, 0.55),
  rimmed(HOOP, TAILS),
  form(
    '#ffe493>#b8741c',
    HOOP,
    [
      hairlines(
        '#8a4f14',
        'M13 46a37 37 0 1 0 74 0a37 37 0 1 0 -74 0ZM22 46a28 28 0 1 0 56 0a28 28 0 1 0 -56 0Z',
        1.2,
        0.7,
      ),
      ...around(50, 46, 8, index => [placed(0, -32.5, 1, 0, patch('#7a3f10', trigram(trigrams[index] ?? ''), 0.85))]),
      stroke('#ffffff', 'M17 34C22 20 34 10 50 9.4', 2.4, 'both', 0.85),
    ],
    { line: 1.2, depth: 4 },
  ),
  ...around(50, 46, 4, () => [placed(0, 0, 1, 22.5, bead('#e2402c', 0, -32.5, 3.4))]),
  form(
    '#f0604c>#9c2418',
    TAILS,
    [stroke('#ffd0b8', 'M28 76C22 82 14 82 8 83M36 74C46 78 56 78 64 88', 1.4, 'tail', 0.8)],
    {
      line: 1,
      depth: 2,
    },
  ),
  form('#d8402c>#8f2418', 'M18 66C22 60 30 60 36 66C39 71 36 78 30 79C22 79 16 73 18 66Z', [
    stroke('#ffb09a', 'M21 69Q27 64 33 68M23 74Q28 70 34 73', 1.2, 'both', 0.8),
  ]),
]

/**
 * Symmetrical around x 50, which the rivets rely on: those listed for the left are repeated at 100
 * - x.
 */
const SHELL = 'M50 4C72 4 89 17 92 39C95 62 78 87 50 97C22 87 5 62 8 39C11 17 28 4 50 4Z'
/**
 * Lies 8 units inside SHELL at the top and sides and 9 at the bottom. The band left free is where
 * the rivets sit.
 */
const FIELD = 'M50 12C67 12 81 23 84 41C86 60 72 80 50 88C28 80 14 60 16 41C19 23 33 12 50 12Z'
/**
 * Sizes are chosen so that the plates almost touch: the top one ends at y 26 + 0.88 * 12 = 36.56,
 * and the middle one starts at 49 - 0.88 * 14 = 36.68.
 */
const plates: readonly (readonly [x: number, y: number, size: number])[] = [
  [50, 26, 12],
  [50, 49, 14],
  [50, 73, 11],
  [27, 37, 11],
  [73, 37, 11],
  [28, 60, 10.5],
  [72, 60, 10.5],
]
/**
 * `size` runs from the centre to the left and right corners. Size 10 gives corners at x -10 and 10
 * and flat edges at y -8.8 and 8.8. It is called again with 0.66 of the size for the line inside a
 * plate.
 */
const hexagon = (size: number) =>
  `M${-size} 0L${-size / 2} ${-size * 0.88}L${size / 2} ${-size * 0.88}L${size} 0L${size / 2} ${size * 0.88}L${-size / 2} ${size * 0.88}Z`

/** The Dipper, from its handle to its bowl. */
const dipper: readonly (readonly [x: number, y: number])[] = [
  [25, 31],
  [37, 35],
  [46, 43],
  [54, 52],
  [52, 66],
  [69, 70],
  [74, 56],
]

/** On the left half of its rim. */
const rivets = [
  [31, 11.5],
  [17, 23.5],
  [12, 41],
  [14.5, 60],
  [25, 76.5],
  [38.5, 88.5],
] as const

/** Ten thousand years of a turtle, with the stars of the north in its plates. */
export const shell: readonly Layer[] = [
  shine('#6fe0d0', 50, 50, 50, 0.7),
  rimmed(SHELL),
  form('#f0cf7e>#8a5a1e', SHELL, [], { line: 1.3, depth: 3 }),
  ...rivets.flatMap(([x, y], i) => [x, 100 - x].map(at => bead(i % 2 ? '#8fe0c8' : '#fff2c4', at, y, 1.9))),
  form(
    '#1f5a5c>#0d2a36',
    FIELD,
    plates.map(([x, y, size]) =>
      placed(
        x,
        y,
        1,
        0,
        form(
          '#5fb8a4>#1f6468',
          hexagon(size),
          [hairlines('#0d2a36', hexagon(size * 0.66), 0.9, 0.6), shine('#d4fff0', -3, -5, size * 0.8, 0.4)],
          {
            line: 0.9,
            depth: 2.4,
          },
        ),
      ),
    ),
    { line: 1, depth: 3 },
  ),
  stroke('#fff2c4', `M${dipper.map(([x, y]) => `${x} ${y}`).join('L')}L54 52`, 1.4, 'even', 0.9),
  ...dipper.flatMap(([x, y]) => [shine('#fff6cc', x, y, 8, 0.9), bead('#ffd85a', x, y, 2.8)]),
]
