/*
 * Draws a bird's body in fixed coordinates and offers parts to swap into it. `birdBody` is the
 * complete set except for a head; the other exports replace or extend one of its limbs, such as a
 * trunk with rings or a tail with eyes. They fit because they are drawn to the same coordinates,
 * and the trunks share one outline. The layers are built once, at load, and then shared by the
 * birds that use them.
 */
import type { Limbs } from '../outfits.ts'
import { scales } from '../patterns.ts'
import { bead, form, type Layer, patch, ridges, shadow, shine, stroke } from '../pen.ts'
import { mane } from './pelts.ts'
import { quill } from './quill.ts'

// Bodies of the doll "bird".

const TRUNK = 'M62 136C66 104 92 88 118 90C146 90 168 102 166 124C164 154 142 169 116 169C88 170 66 158 62 136Z'
/**
 * One pair of colours for every talon, so near, far and third legs match.
 */
const LEGS = '#ffd266>#b8681c'

/**
 * Seven long feathers, then five of length 58 laid over their roots. Angles count from upright,
 * and `side` mirrors both the angle and the sideways step: 1 opens to the left, -1 to the right.
 * Length peaks in the middle: with `fan(110, 117, 1, …)` the first is 92 - 3 * 3 = 83 long at -84
 * degrees, the fourth 92 long at -54, rooted at (105.2, 105). The short row has `dye` at both
 * ends, so `tip` shows in the long row alone.
 */
const fan = (x: number, y: number, side: 1 | -1, dye: string, tip: string): readonly Layer[] => [
  ...[84, 74, 64, 54, 45, 35, 26].map((angle, i) =>
    quill(x - side * i * 1.6, y - i * 4, -side * angle, 92 - Math.abs(i - 3) * 3, `${tip}>${dye}`),
  ),
  ...[86, 70, 55, 40, 26].map((angle, i) => quill(x - side * i * 1.4, y - i * 4, -side * angle, 58, `${dye}>${dye}`)),
]

/**
 * `x` and `y` mark the top of the shank, and everything else is an offset from there. The claws
 * reach down to `y + 40`, so a talon at y 160 stands at 200. The four bars, at 8 to 23, stay
 * within the shank's 24.
 */
const talon = (x: number, y: number): readonly Layer[] => [
  form(
    LEGS,
    `M${x - 3} ${y}H${x + 4}L${x + 4} ${y + 24}L${x + 15} ${y + 31}L${x + 13} ${y + 36}L${x + 3} ${y + 32}L${x - 7} ${y + 38}L${x - 10} ${y + 33}L${x - 3} ${y + 25}Z`,
    [stroke('#6a3a10', [8, 13, 18, 23].map(at => `M${x - 3} ${y + at}H${x + 4}`).join(''), 1, 'even', 0.7)],
    { line: 0.8, depth: 2 },
  ),
  patch(
    '#2a1a1a',
    `M${x + 12} ${y + 31}L${x + 18} ${y + 37}L${x + 11} ${y + 36}ZM${x - 9} ${y + 33}L${x - 12} ${y + 40}L${x - 5} ${y + 37}Z`,
  ),
]

/**
 * The feathered thigh follows the leg and runs from y 149 to 175, so it hides the top of the shank
 * at 160.
 */
const talons: readonly Layer[] = [
  ...talon(111, 160),
  form(
    'robe',
    'M98 149C98 162 106 172 112 175C119 171 126 162 126 149Z',
    [stroke('coat', 'M104 154L108 166M112 154V170M120 154L117 166', 1.2, 'tail', 0.5)],
    { line: 0.8, depth: 2.4 },
  ),
]
/**
 * Stands 16 to the right of the near leg and 4 higher, without a thigh.
 */
const farTalons: readonly Layer[] = [...talon(127, 156)]
/**
 * Adds one leg behind the near one. The far leg is a limb of its own, so a bird that replaces just
 * `leg` with this has three.
 */
export const thirdTalons: readonly Layer[] = [...talon(105, 158), ...talons]

/**
 * Patterns go in after the pale belly but before scales, shine and shadow, so a pattern takes on
 * the same texture and shading as the plumage. Without arguments it gives the plain body.
 */
const trunkOf = (...patterns: readonly Layer[]): readonly Layer[] => [
  form('robe', TRUNK, [
    patch('lit', 'M84 158Q128 158 166 126Q164 168 116 172Q94 172 84 158Z', 0.8),
    ...patterns,
    scales('coat', [58, 92, 112, 80], 9, 0.8, 0.45),
    ridges('lit', 'M96 98Q120 92 146 102', 4),
    shine('lit', 108, 104, 40, 0.6),
    shadow(152, 140, 32, 0.34),
  ]),
]

/** The body of a bird, and what it stands on. */
export const birdBody = {
  wing: [
    ...fan(110, 117, 1, 'robe', 'trim'),
    ...[88, 68, 48, 28].map((angle, i) => quill(111 - i * 0.6, 118 - i * 3, -angle, 34, 'lit>robe')),
    ...[78, 54, 30].map((angle, i) => quill(113, 119 - i * 3, -angle, 20, 'trim>robe')),
  ],
  farWing: fan(118, 118, -1, 'dim', 'dim'),
  tail: [
    quill(84, 142, -78, 76, 'robe>trim'),
    quill(84, 142, -92, 78, 'trim>robe'),
    quill(84, 144, -108, 80, 'robe>trim'),
    quill(84, 146, -124, 76, 'trim>robe'),
  ],
  trunk: trunkOf(),
  leg: talons,
  farLeg: farTalons,
} satisfies Limbs

/** With a wasp's rings. */
export const ringedTrunk = trunkOf(
  patch(
    'trim',
    'M82 98C74 122 76 146 88 166L74 160C64 140 66 116 74 102ZM110 88C102 114 104 144 114 172L98 170C90 142 90 112 98 90ZM138 92C132 114 134 142 142 164L128 170C120 142 120 114 126 90Z',
    0.9,
  ),
)

/**
 * Meant to follow the tail quills: the lowest of them, 76 long at -124 degrees from (84, 146),
 * ends near (21, 188), where the sting sits.
 */
export const sting: readonly Layer[] = [
  form(
    '#4a3a3a>#1a1214',
    'M24 176C14 184 6 194 3 203C14 199 26 192 34 184Z',
    [ridges('#c8b8b0', 'M26 180Q16 188 8 198', 1.8)],
    { depth: 2 },
  ),
]

/**
 * The fin comes first and the scaled stem covers its root. The stem runs on to x 91, well past the
 * trunk's left edge at 62, so no gap opens where they join.
 */
export const fishTail: readonly Layer[] = [
  form(
    'trim>robe',
    'M56 140C42 120 20 110 3 112C10 122 14 132 15 142C12 158 8 172 4 192C26 188 46 172 58 154Z',
    [
      stroke(
        'coat',
        'M50 142Q30 122 10 116M50 146Q30 140 18 142M50 150Q30 164 10 184M48 148Q28 150 14 160M50 143Q34 130 16 128',
        1.2,
        'both',
        0.5,
      ),
      shine('#ffffff', 18, 130, 20, 0.4),
    ],
    { depth: 3 },
  ),
  form(
    'robe',
    'M91 120C70 132 58 138 46 138V154C60 156 74 162 91 164Z',
    [scales('coat', [42, 116, 50, 50], 9, 0.9, 0.5)],
    { depth: 3 },
  ),
]

/** Scales the size of roof tiles, with light in each. */
export const scaledTrunk: readonly Layer[] = [
  form(
    'robe',
    TRUNK,
    [
      shine('lit', 112, 100, 44, 0.9),
      scales('coat', [56, 88, 116, 84], 14, 1.4, 0.6),
      scales('trim', [57, 89.6, 116, 84], 14, 0.9, 0.6),
      patch('#fffaf2', 'M80 160C104 150 148 150 168 128V172H84Z', 0.45),
      shadow(152, 140, 34, 0.3),
    ],
    { depth: 5 },
  ),
]

/** Long feathers with eyes in them, as phoenixes drag behind them. */
export const trainTail: readonly Layer[] = (
  [
    [-98, 82, 0.25],
    [-150, 52, -0.1],
    [-112, 86, 0.1],
    [-138, 66, -0.2],
    [-125, 84, -0.1],
  ] as const
).flatMap(([angle, length]) => {
  // Angles count from upright and negative ones lean left, hence sine for x and minus cosine for
  // y, which grows downwards. The eye sits at 82% of the feather: -98 degrees and length 82 put it
  // near (19.4, 149.4). The list runs from the outer feathers to the middle one, so the middle
  // lies on top.
  const turn = (angle * Math.PI) / 180
  const [x, y] = [86 + Math.sin(turn) * length * 0.82, 140 - Math.cos(turn) * length * 0.82]
  return [quill(86, 140, angle, length, 'trim>robe'), bead('trim', x, y, 4.2), bead('red', x, y, 2.2)]
})

/** The disc of the sun in its flames, behind the bird that lives in it. */
export const sunDisc: readonly Layer[] = [
  shine('#ffb43a', 116, 112, 100, 0.75),
  ...mane(
    { on: [116, 112, 66, 66], from: 0, to: 350, count: 36, length: 32 },
    { dye: '#ffc04a>#f0602a', dark: '#e05a1c', light: '#ffe9a0', width: 0.2, bend: 0.7 },
  ),
  form(
    '#fff6c8>#ffb03a',
    'M46 112a70 70 0 1 0 140 0a70 70 0 1 0 -140 0Z',
    [
      shine('#ffffff', 104, 92, 60, 0.7),
      stroke('#f0903a', 'M56 112a60 60 0 1 0 120 0a60 60 0 1 0 -120 0', 1.6, 'even', 0.7),
    ],
    { line: 0.9, depth: 5 },
  ),
]
