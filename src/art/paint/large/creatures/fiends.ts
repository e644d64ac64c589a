/*
 * Paints a head that is almost all mouth, a set of spirals for a flank, and a faceless bag. Small
 * helpers make the repeated parts: eyes are drawn around the origin and then placed, teeth are
 * computed as path text and merged into one form. Within each list the order is the stacking
 * order, from the large shape up to the details on it. The head is drawn in its own coordinates
 * and moved and scaled as a whole at the end, so its parts must be adjusted to each other and not
 * to the finished picture.
 */
import { stitched } from '../patterns.ts'
import { folds, form, type Layer, patch, placed, ridges, shine, stroke } from '../pen.ts'

// What the fiends at the end of the world look like, and other beasts that resemble nothing else.

/** A bulging eye with a slit, as on old bronze vessels. */
const bronzeEye = (x: number, y: number, size: number): Layer =>
  placed(
    x,
    y,
    size,
    0,
    form('#3a1a14', 'M-15 0C-12 -11 8 -13 15 -2C12 10 -8 12 -15 0Z', [], { line: 0.8, depth: 0 }),
    form('#fff0a0>#e08a1c', 'M-9 -0.6a9 9 0 1 0 18 0a9 9 0 1 0 -18 0Z', [], { line: 0.8, depth: 2 }),
    patch('#1d0c0c', 'M0 -8.4C3 -4 3 3 0 7.4C-3 3 -3 -4 0 -8.4Z'),
    patch('#ffffff', 'M-5.6 -4.4a2 2 0 1 0 4 0a2 2 0 1 0 -4 0Z', 0.9),
    shine('#ffb43a', 0, 0, 17, 0.4),
  )

/**
 * Returns one closed tooth whose root is 10 wide and centred on x at height y, with the tip at x
 * plus lean and y plus length. A positive length points down from the upper jaw, a negative one up
 * from the lower. For 166, 84, 20, 2 the root runs from 161 to 171 and the tip lies at 168, 104;
 * for 170, 130, -20, 2 the tip lies at 172, 110. The lean moves the tip and the two curve points
 * but leaves the root where it is.
 */
const tooth = (x: number, y: number, length: number, lean = 0): string =>
  `M${x - 5} ${y}Q${x - 2 + lean} ${y + length * 0.6} ${x + lean} ${y + length}Q${x + 3 + lean * 0.5} ${y + length * 0.5} ${x + 5} ${y}Z`

/** They grow out of both edges of the mouth, which cuts off their roots. */
const teeth: Layer = form(
  '#fffdf2>#e0cfa0',
  [
    ...(
      [
        [166, 84, 20, 2],
        [177, 85, 25, 2],
        [188, 87, 19, 1],
        [199, 87, 19, 0],
        [210, 87, 19, 0],
        [221, 86, 19, 0],
        [232, 84, 25, -2],
        [243, 82, 19, -2],
      ] as const
    ).map(([x, y, length, lean]) => tooth(x, y, length, lean)),
    ...(
      [
        [170, 130, -20, 2],
        [182, 137, -22, 1],
        [195, 140, -18, 0],
        [208, 141, -18, 0],
        [221, 139, -19, 0],
        [233, 135, -23, -1],
        [243, 127, -19, -2],
      ] as const
    ).map(([x, y, length, lean]) => tooth(x, y, length, lean)),
  ].join(''),
  [],
  { line: 0.8, depth: 1.4 },
)

/**
 * Stacked from back to front: the head, the open mouth with tongue and teeth inside its form, the
 * lip's light edge, the eyes, the nose and last the brows. The brows use one path twice, 9 wide in
 * the dark tone and 6.6 wide in the lighter, which leaves a rim of 1.2 on either side, so both
 * copies must change together. The coordinates belong to this list alone: maw first shifts the
 * point 199, 85 to the origin, then scales by 0.96 and sets it down at 196, 86, so that 257, 80
 * ends near 251.7, 81.2.
 */
const mawLayers: readonly Layer[] = [
  form(
    'robe',
    'M141 82C141 46 166 28 200 28C234 28 256 46 257 80C258 102 256 116 248 126C234 138 216 141 196 140C166 138 143 118 141 82Z',
    [
      shine('lit', 190, 44, 46, 0.8),
      patch(
        'trim',
        'M206 30C212 38 212 52 206 62C200 52 200 38 206 30ZM194 34C196 42 196 52 193 58C187 50 188 40 194 34ZM218 33C224 40 225 50 219 58C216 50 216 42 218 33Z',
        0.75,
      ),
      ...stitched('coil', 'trim', [154, 74, 0.9, 20], [158, 116, 0.9, -20], [164, 48, 0.7, 40], [247, 50, 0.6, -30]),
      folds('robe', 'M148 92Q150 78 166 82M252 90Q252 78 242 80M150 108Q158 128 176 134', 4),
    ],
    { depth: 6 },
  ),
  form(
    '#3a0c12',
    'M152 96C162 82 182 88 206 88C230 88 246 80 254 92C256 114 248 134 206 135C166 134 148 116 152 96Z',
    [
      shine('#ff7a3a', 206, 112, 30, 0.5),
      patch('#d8483e', 'M176 140C176 116 192 108 206 113C222 106 240 116 240 136Z'),
      patch('#f08a70', 'M186 134C188 120 198 116 206 120C216 116 228 122 230 132Z', 0.6),
      stroke('#8a1c1c', 'M207 114Q209 124 208 134', 2),
      teeth,
    ],
    { line: 1.6, depth: 3 },
  ),
  stroke('lit', 'M154 92C164 80 184 86 206 85C230 86 244 78 253 88', 3, 'both', 0.7),
  bronzeEye(180, 66, 1.05),
  bronzeEye(230, 64, 0.88),
  // the nose lies on the upper lip
  form(
    'robe',
    'M194 84C192 76 199 73 203 75C206 70 213 70 216 75C221 73 226 77 224 84C218 89 200 89 194 84Z',
    [patch('#2a1010', 'M199 83Q202 79 206 83Q202 86 199 83ZM214 83Q218 79 221 82Q218 86 214 83Z')],
    { depth: 2 },
  ),
  stroke(
    'hairDark',
    'M200 64C192 50 174 46 158 54C150 60 156 68 162 63M215 63C223 49 238 45 249 52C254 58 249 65 244 60',
    9,
    'tail',
  ),
  stroke(
    'hair',
    'M200 64C192 50 174 46 158 54C150 60 156 68 162 63M215 63C223 49 238 45 249 52C254 58 249 65 244 60',
    6.6,
    'tail',
  ),
  stroke('trim', 'M192 56Q180 48 166 52M222 55Q232 48 242 51', 1.8, 'both', 0.9),
]

/** Nothing but a mouth: horns, eyes and brows only surround it. */
export const maw: readonly Layer[] = [placed(196, 86, 0.96, 0, placed(-199, -85, 1, 0, ...mawLayers))]

/** Bronze spirals on a flank. */
export const bronze: readonly Layer[] = [
  ...stitched(
    'coil',
    'trim',
    [84, 96, 1.1, -10],
    [106, 94, 1.1, 0],
    [128, 92, 1.1, 6],
    [96, 114, 0.8, 0],
    [118, 113, 0.8, 0],
  ),
]

/**
 * The bag's outline, closed and widest at y 108, from x 49 to 198. Its upper edge at y 54 is where
 * three of the folds begin and where the tied neck, painted afterwards, covers the seam; whoever
 * moves that edge must move both along.
 */
const SACK = 'M49 108C50 72 82 54 122 54C164 54 197 72 198 108C198 140 170 154.4 124 154.4C78 154.4 49 140 49 108Z'

/** A yellow bag without a face, in which everything still whirls about. */
export const sack: readonly Layer[] = [
  form(
    'robe',
    SACK,
    [
      shine('lit', 104, 74, 60, 0.95),
      shine('trim', 156, 100, 40, 0.45),
      folds(
        'robe',
        'M122 54Q96 66 84 94M124 54Q112 70 108 92M130 54Q152 62 172 76M66 142Q90 132 108 140M118 150Q140 140 160 147',
        5,
      ),
      ...stitched(
        'cloud',
        'trim',
        [78, 92, 1.5, -20],
        [112, 112, 1.6],
        [72, 124, 1.3, 10],
        [116, 82, 1.2, 10],
        [128, 138, 1.2],
        [186, 132, 1.1, -30],
        [186, 78, 1, 40],
      ),
      stroke(
        'trim',
        'M186 98C184 74 150 72 144 96C141 114 160 124 171 113C180 103 168 92 160 99C156 104 162 109 166 105',
        8,
        'tail',
        0.95,
      ),
      stroke('#fff6d8', 'M182 92C176 78 154 78 149 94C147 108 158 116 167 110', 2.6, 'both', 0.85),
      ridges('lit', 'M70 88Q84 64 114 58', 6),
    ],
    { depth: 8 },
  ),
  form(
    'trim',
    'M110 56C102 50 108 47 122 47.6C136 47 142 50 136 57Q122 63 110 56Z',
    [folds('trim', 'M116 56L117 49M124 58V49M131 56L131 49', 2)],
    { depth: 2 },
  ),
]
