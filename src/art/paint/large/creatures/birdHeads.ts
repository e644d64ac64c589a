/*
 * Turns an iris colour into the layers of a bird's head. Most heads are stacked alike: plumes or
 * flames at the back, then the collar, the head's outline over their roots, the beak, the eye, and
 * strokes for brow or lid on top. They share fixed coordinates, so a head fits the bird's body
 * without being moved. `manyHeaded` takes a finished head as well and puts it last, in front of
 * eight small ones. Each of those is drawn at full size, shifted by (-166, -82) so that this point
 * becomes the origin, and then shrunk to 0.36 and set at its own place.
 */
import { eyeAt } from '../faces.ts'
import { scales } from '../patterns.ts'
import { bead, folds, form, type Layer, patch, placed, ridges, shadow, shine, stroke } from '../pen.ts'
import { FIRE, locks } from './pelts.ts'
import { quill, quills } from './quill.ts'

// Heads, tails and other marks by which birds are told apart, in the drawing of the doll "bird".

const BEAK = '#ffd266>#b8681c'
/**
 * For the crane's bill; the other beaks here, those of the small heads included, use `BEAK`.
 */
const PALE_BEAK = '#fffaf0>#c8b08a'

/**
 * Gives raptor, phoenix and raven the same light, scales and shade. The scales fill a box 60 wide
 * and 44 high from (116, 92), which covers the neck and leaves the face smooth, so an outline
 * passed in has to have its neck there. The crane's neck starts far higher, which is why it calls
 * `form` with a box of its own. What a caller passes as `on` comes last and lies over the shading;
 * left out, the head has just the common marks.
 */
const plumage = (d: string, on: readonly Layer[] = []): Layer =>
  form(
    'robe',
    d,
    [shine('lit', 168, 62, 24, 0.8), scales('coat', [116, 92, 60, 44], 8, 0.9, 0.5), shadow(130, 124, 26, 0.3), ...on],
    { depth: 4 },
  )

/** Neck feathers that fall over the shoulders. */
const collar = (dye: string, tip = dye): readonly Layer[] =>
  [210, 150, 196, 164, 180].map(angle =>
    quill(146 + (180 - angle) * 0.3, 100 - Math.abs(180 - angle) * 0.2, angle, 38, `${dye}>${tip}`),
  )

/** An eagle's: a hook of a beak under angry brows. */
export const raptor = (iris: string): readonly Layer[] => [
  ...quills('trim>robe', [132, 92, -112, 30], [130, 80, -94, 32], [134, 68, -74, 32], [142, 60, -54, 30]),
  ...collar('robe', 'trim'),
  plumage('M128 118C118 94 126 58 160 54C186 53 198 68 196 86C194 102 182 110 172 114C160 126 136 130 128 118Z', [
    folds('robe', 'M136 112Q130 92 140 76', 4),
  ]),
  form(
    BEAK,
    'M186 68C206 62 226 76 226 104C220 95 212 94 204 99C196 102 188 100 183 94C181 84 181 74 186 68Z',
    [
      stroke('#6a3a10', 'M184 92Q198 92 208 97', 1.2),
      patch('#6a3a10', 'M194 75L201 78L195 80Z'),
      ridges('#fff2c0', 'M190 72Q208 70 218 84', 3),
    ],
    { depth: 3.4 },
  ),
  eyeAt('fierce', iris, 172, 80, 1.2, 1.25),
  stroke('hairDark', 'M188 78C180 68 168 66 154 70', 5.6, 'tail'),
  stroke('trim', 'M186 74C178 66 168 64 158 67', 2, 'tail'),
]

/** Plumes with a bead each. */
const crest = (
  ...plumes: readonly (readonly [x: number, y: number, angle: number, length: number])[]
): readonly Layer[] =>
  plumes.flatMap(([x, y, angle, length]) => {
    // The plume's angle is in degrees from upright, negative to the left, while `Math.sin` and
    // `Math.cos` expect radians. The bead has to use the same angle and root as the quill, or it
    // would drift off the feather.
    const turn = (angle * Math.PI) / 180
    // Four fifths of the way up, so the tip of the feather still shows beyond the bead. For the
    // plume [171, 48, -10, 40] this is 32, which puts the bead near (165.4, 16.5): sine moves it
    // left by 5.6, cosine up by 31.5. Longer plumes carry their beads farther out in proportion.
    const reach = length * 0.8
    return [
      quill(x, y, angle, length, 'trim>robe'),
      bead('red', x + Math.sin(turn) * reach, y - Math.cos(turn) * reach, 2.4),
    ]
  })

/** A phoenix's: slender, with a long lid and a crown of plumes. */
export const phoenix = (iris: string): readonly Layer[] => [
  ...crest([158, 58, -80, 42], [159, 54, -58, 52], [164, 50, -34, 50], [171, 48, -10, 40]),
  ...collar('trim', 'robe'),
  plumage(
    'M126 120C124 102 140 96 145 82C142 62 154 48 171 48C188 48 197 60 195 75C193 88 184 94 176 99C168 106 168 114 164 122C152 132 134 132 126 120Z',
    [shine('lit', 186, 90, 20, 0.6), folds('robe', 'M136 118Q136 104 150 92', 4)],
  ),
  form(
    BEAK,
    'M190 60C203 58 215 68 218 84C213 80 208 79 203 82C198 85 192 83 189 78Z',
    [stroke('#6a3a10', 'M190 77Q200 77 206 81', 1.1), ridges('#fff2c0', 'M194 63Q206 64 212 74', 2.4)],
    { line: 0.8, depth: 2.4 },
  ),
  eyeAt('phoenix', iris, 175, 71, 1.15, 1.2),
  stroke('red', 'M164 70Q154 70 146 62M166 76Q158 80 150 78', 2.6, 'tail'),
  stroke('gold', 'M164 61Q172 56 182 60', 2.4, 'both'),
]

/** A crane's: a long neck, a red crown and a long bill. */
export const crane = (iris: string): readonly Layer[] => [
  ...locks(
    { dye: 'trim', dark: '#7a1c14', light: '#ffc0a0', width: 0.2 },
    [160, 30, -84, 26],
    [162, 27, -62, 30],
    [166, 24, -40, 26],
  ),
  ...collar('robe', 'trim'),
  form(
    'robe',
    'M126 122C124 100 148 92 152 68C152 52 152 34 168 25C184 19 198 28 198 42C198 54 188 60 180 62C176 80 178 106 164 122C152 132 134 132 126 122Z',
    [
      shine('lit', 174, 40, 20, 0.8),
      scales('coat', [120, 60, 66, 72], 8, 0.9, 0.45),
      patch(
        '#fffaf2',
        'M186 40C190 50 184 58 176 62C170 74 172 90 168 104C164 90 162 72 166 60C170 50 178 42 186 40Z',
        0.7,
      ),
      patch('trim', 'M158 34C164 22 184 18 194 30C184 28 176 34 166 34Z', 0.95),
      folds('robe', 'M136 118Q142 100 156 86', 4),
    ],
    { depth: 4 },
  ),
  form(
    PALE_BEAK,
    'M194 38C208 38 222 44 232 54C216 52 204 52 193 50Z',
    [stroke('#6a5a4a', 'M194 46Q212 46 230 53', 1)],
    { line: 0.8, depth: 2 },
  ),
  eyeAt('phoenix', iris, 181, 41, 0.95, 1),
  stroke('trim', 'M172 44Q166 50 168 58', 3, 'tail', 0.9),
]

/** A raven's, with the fire of the sun on its crown. */
export const raven = (iris: string): readonly Layer[] => [
  shine('#ffb43a', 158, 40, 42, 0.55),
  ...locks(
    { ...FIRE, width: 0.3, bend: 0.3 },
    [148, 62, -52, 36],
    [170, 58, 24, 34],
    [152, 60, -26, 46],
    [166, 57, 4, 46],
    [159, 58, -10, 56],
  ),
  ...collar('robe', 'trim'),
  plumage('M128 120C118 96 126 60 160 56C186 55 197 70 194 88C192 104 180 110 170 115C160 126 136 131 128 120Z', [
    folds('robe', 'M136 112Q130 92 140 76', 4),
    stroke('trim', 'M148 104Q156 112 168 108M140 96Q144 108 152 116', 1.6, 'tail', 0.8),
  ]),
  form(
    BEAK,
    'M186 72C204 70 222 80 230 98C214 98 200 102 186 99C180 92 181 80 186 72Z',
    [
      stroke('#6a3a10', 'M184 90Q206 88 228 97', 1.2),
      patch('#6a3a10', 'M194 79L201 81L195 84Z'),
      ridges('#fff2c0', 'M190 76Q206 76 218 86', 3),
    ],
    { depth: 3 },
  ),
  eyeAt('fierce', iris, 171, 82, 1.2, 1.25),
  stroke('trim', 'M188 78C180 69 168 67 156 70', 3, 'tail'),
]

/** A bird of many heads: the others look over its shoulders. */
export const manyHeaded = (head: readonly Layer[], iris: string): readonly Layer[] => [
  ...(
    [
      [102, 46, 128],
      [114, 22, 134],
      [140, 20, 142],
      [168, 20, 150],
      [194, 22, 156],
      [208, 48, 160],
      [128, 46, 138],
      [184, 50, 156],
    ] as const
  ).flatMap(([x, y, root]) => [
    form(
      'robeDeep',
      `M${root - 9} 122C${x - 14} ${y + 60} ${x - 14} ${y + 30} ${x - 8} ${y + 4}L${x + 7} ${y + 6}C${x + 2} ${y + 34} ${x + 8} ${y + 60} ${root + 8} 118Z`,
      [scales('coat', [Math.min(x, root) - 20, y, Math.abs(x - root) + 44, 124 - y], 6, 0.7, 0.5)],
      { depth: 3 },
    ),
    placed(
      x,
      y,
      0.36,
      0,
      placed(
        -166,
        -82,
        1,
        0,
        form(
          'robe',
          'M134 104C126 74 140 56 164 55C186 55 197 70 194 88C188 108 150 120 134 104Z',
          [shine('lit', 160, 70, 24, 0.8)],
          { line: 2, depth: 5 },
        ),
        quill(148, 60, -60, 40, 'trim>robe'),
        quill(158, 56, -24, 42, 'trim>robe'),
        form(BEAK, 'M186 68C206 62 226 76 226 104C218 94 200 102 183 94Z', [], { line: 2, depth: 4 }),
        eyeAt('fierce', iris, 171, 80, 1.6, 1.7),
      ),
    ),
  ]),
  ...head,
]

/**
 * Joins all the dots into one path, so they make a single patch with one dye and one opacity. Each
 * place is the left edge of a dot, not its middle: [176, 86] gives a circle of radius 2.2 around
 * (178.2, 86). A circle takes two half arcs, 4.4 across and back, because an SVG arc that ends
 * where it starts draws nothing. An empty list gives an empty path.
 */
const spread = (places: readonly (readonly [x: number, y: number])[]) =>
  places.map(([x, y]) => `M${x} ${y}a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0 -4.4 0Z`).join('')

/** A fish that has left the sea on wings. */
export const fishFace = (iris: string): readonly Layer[] => [
  form(
    'trim',
    'M128 104C118 78 130 52 158 42C156 56 164 62 174 62C174 74 182 82 194 88C170 80 146 88 128 104Z',
    [
      stroke('coat', 'M134 96Q136 70 154 48M144 90Q150 72 168 64M156 86Q164 78 178 76', 1.1, 'both', 0.6),
      ridges('lit', 'M130 84Q134 62 152 50', 2),
    ],
    { depth: 3 },
  ),
  form(
    'robe',
    'M126 104C148 74 190 76 214 106C220 113 217 120 209 122C214 127 213 133 208 137C188 158 154 164 134 156C118 140 117 118 126 104Z',
    [
      shine('lit', 172, 92, 36, 0.8),
      scales('coat', [116, 88, 40, 74], 10, 1, 0.5),
      patch('#fffaf2', 'M140 160C150 140 186 142 210 121L218 124V140L180 164Z', 0.7),
      stroke('coat', 'M156 152Q176 148 196 136M150 146Q172 142 200 128', 1.1, 'both', 0.5),
      folds('robe', 'M152 94C168 112 166 138 148 154M160 96C174 112 172 134 158 150', 4, 'both'),
      patch(
        'trim',
        spread([
          [176, 86],
          [188, 92],
          [166, 84],
          [198, 100],
        ]),
        0.8,
      ),
    ],
    { depth: 5 },
  ),
  stroke('#3a1a1e', 'M210 121.6C200 124 190 124 182 118', 1.6),
  eyeAt('beast', iris, 185, 108, 1.25, 1.25),
  stroke('trim', 'M204 128C210 140 204 152 194 156M208 126C220 134 222 146 216 154', 2.4, 'tail'),
]
