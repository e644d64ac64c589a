/*
 * Draws the head of a great cat and the coats that tell tiger from leopard. `catFace` stacks ears,
 * head, muzzle and eyes; the markings come in as an argument and are laid inside the head's form,
 * over the pale fur and under the folds. Body and leg patterns are exported apart from the face,
 * to be handed to whatever builds trunk and legs. They are drawn in fixed coordinates, so they
 * suit one body and one pose.
 */
import { eyeAt } from '../faces.ts'
import { folds, form, type Layer, patch, ridges, shine, stroke } from '../pen.ts'
import { pelt } from './pelts.ts'

// Heads and coats of tigers and leopards, half turned to the right.

const NEAR_EAR = 'M160 66C148 54 146 36 154 27C166 21 182 30 188 44Z'
/**
 * The ear's foot reaches down to y 60, well inside the head's outline, which covers it.
 */
const FAR_EAR = 'M216 42C220 28 230 20 239 24C248 32 247 48 240 60Z'

/**
 * Must come before the head, which hides the open lower ends. The far ear is drawn first and has
 * no tufts of pale hair, as the near one does.
 */
const ears: readonly Layer[] = [
  form('robe', FAR_EAR, [patch('#d98a7c', 'M224 42C227 33 233 28 237 30C242 36 241 46 237 54Z', 0.8)], { depth: 3 }),
  form(
    'robe',
    NEAR_EAR,
    [
      patch('#d98a7c', 'M162 58C154 48 154 38 158 34C166 31 176 38 180 46Z', 0.8),
      stroke('#fffaf0', 'M164 60Q160 48 161 40M172 56Q168 46 166 40M179 52Q176 46 172 42', 2.4, 'tail', 0.85),
    ],
    { depth: 3 },
  ),
]

/**
 * Curves make the skull and straight lines the cheek fur. With the head half turned, the near
 * cheek shows five points, from (177, 124) up to (148, 80), and the far one two, at (253, 91) and
 * (249, 103). Eyes, muzzle and marks have their own coordinates, so a change to this outline does
 * not move them.
 */
const HEAD =
  'M158 64C162 44 182 33 203 33C226 33 243 45 246 64C248 72 248 78 246 84L253 91L245 94L249 103L238 105C233 116 221 122 208 122C198 122 190 120 184 116L177 124L174 114L164 118L166 108L153 110L160 99L147 95L156 88L148 80L157 77C156 72 157 68 158 64Z'

/** The white of brows and cheeks. */
const paleFur: readonly Layer[] = [
  patch(
    '#fffaf2',
    'M178 64C182 56 192 54 198 60C194 64 186 66 178 64ZM220 60C224 54 234 54 238 62C232 65 225 64 220 60Z',
    0.9,
  ),
  patch('#fffaf2', 'M140 92L158 88L166 94C172 90 180 92 186 98L190 124L140 126ZM240 92L256 88V110L234 116Z', 0.85),
]

/** With nose, mouth and whiskers. */
const muzzle: readonly Layer[] = [
  patch('#3a1a1e', 'M198 106C206 104 224 104 233 104C232 114 225 119 215 119C206 119 200 114 198 106Z'),
  patch('#e0706a', 'M206 119C208 112 222 111 226 118Z'),
  form(
    '#fffaf2',
    'M186 98C188 88 200 85 215 87C229 85 240 89 240 97C240 106 230 109 222 108C219 108 217 106 216 104C213 108 208 110 202 110C192 110 186 106 186 98Z',
    [
      stroke(
        '#8a5a50',
        'M192 96L193 96.6M197 100L198 100.4M192 102L193 102.4M230 96L231 96.4M234 100L235 100.2',
        1.6,
        'even',
        0.6,
      ),
    ],
    { line: 0.6, depth: 2 },
  ),
  form(
    '#e8938a>#a04a4a',
    'M204 82C210 79 221 79 227 82C226 89 221 93 216 94C210 93 205 89 204 82Z',
    [patch('#ffffff', 'M208 82.4Q213 80.6 219 82Q213 84.4 208 82.4Z', 0.6)],
    { line: 0.8, depth: 1.4 },
  ),
  stroke('#3a1a1e', 'M216 94V104', 1.3, 'even'),
  form('#fffdf6', 'M201 108L205.4 121L209 109.4ZM224 108L226.6 120L230.4 107Z', [], { line: 0.7, depth: 1 }),
  stroke(
    '#fffaf2',
    'M190 98Q172 98 158 106M190 102Q174 106 164 114M236 96Q246 94 256 96M236 100Q246 102 254 106',
    0.9,
    'tail',
    0.9,
  ),
]

/** A great cat's face. `nose` runs along the bridge. */
export const catFace = (iris: string, marks: readonly Layer[]): readonly Layer[] => [
  ...ears,
  form(
    'robe',
    HEAD,
    [
      shine('lit', 196, 48, 34, 0.8),
      ...pelt([150, 36, 100, 46], 0.4, 0.35),
      ...paleFur,
      ...marks,
      folds('robe', 'M206 84Q202 74 204 62M226 83Q228 74 226 64', 3),
    ],
    { depth: 4 },
  ),
  ...muzzle,
  eyeAt('fierce', iris, 189, 75, 1.25, 1.3),
  eyeAt('fierce', iris, 231, 74, -0.95, 1.3),
  ridges('lit', 'M212 60Q213 70 214 80', 3),
]

/** The tiger's mark of a king, 王, and the stripes of brows and cheeks. */
export const tigerMarks: readonly Layer[] = [
  stroke('hair', 'M198 40Q211 36 224 40M200 48Q211 45 222 48M202 57Q212 54 221 57M211 37V57', 3, 'both', 0.95),
  stroke(
    'hair',
    'M178 42Q184 50 182 58M186 38Q192 46 191 53M238 44Q232 50 232 57M160 70Q170 72 176 80M157 82Q168 84 174 90M162 98Q170 96 178 100M168 110Q174 104 182 108M246 76Q241 78 240 84M248 90Q242 90 240 94',
    4,
    'tail',
    0.92,
  ),
]

/**
 * Spots made of very short strokes: the one from (184, 46) to (186, 49) is about 3.6 long, the
 * same as its width, so it reads as a dot and not as a line. They go in the same place in
 * `catFace` as the tiger's marks.
 */
export const leopardMarks: readonly Layer[] = [
  stroke(
    'hair',
    'M184 46L186 49M194 42L196 45M204 40L206 43M216 40L217 43M228 44L229 47M190 52L192 54M202 50L204 52M214 50L215 52M224 53L225 55M168 74L170 77M164 84L166 87M170 92L172 95M166 100L168 103M176 102L178 105',
    3.6,
    'even',
    0.85,
  ),
]

/**
 * Broad stripes first, then fine ones in the gaps. From x 84 on the broad ones start 16 apart, and
 * the fine ones at 92, 108, 124 and 140, halfway between. Their upper ends rise from y 84 to about
 * 75 towards the head, along the line of the back; a body with another back line needs other
 * numbers.
 */
export const tigerStripes: readonly Layer[] = [
  stroke(
    'hair',
    'M72 84C78 96 76 108 66 120M84 79C92 92 92 106 84 122M100 79C110 94 110 108 103 124M116 79C126 92 126 106 119 121M132 77C142 90 142 106 136 122M148 75C158 88 158 104 152 120M164 76C172 88 172 100 168 112',
    6.4,
    'tail',
    0.92,
  ),
  stroke(
    'hair',
    'M92 80C98 90 99 98 96 106M108 80C116 90 117 98 114 106M124 78C132 88 133 96 130 104M140 76C148 86 149 94 147 102',
    2.6,
    'tail',
    0.85,
  ),
]
/**
 * Four bands for a hind leg and four for a foreleg, shorter further down as the leg narrows: the
 * hind ones start at x 60 and then 64, 68 and 72, while they end near 88.
 */
export const tigerLegs = {
  hind: [
    stroke(
      'hair',
      'M60 138Q76 136 88 144M64 148Q78 146 88 152M68 160Q78 158 86 163M72 171Q80 169 88 173',
      4,
      'tail',
      0.9,
    ),
  ],
  fore: [
    stroke(
      'hair',
      'M146 142Q158 138 170 144M150 152Q160 149 170 153M153 163Q162 160 170 164M154 173Q162 170 170 174',
      3.8,
      'tail',
      0.9,
    ),
  ],
}

/** Rings with a warm middle, as leopards have them. */
const rosettes = (...places: readonly (readonly [x: number, y: number, size: number])[]): readonly Layer[] =>
  places.flatMap(([x, y, size]) => {
    // Turns an offset in the rosette's own units into a point of the drawing, written as path
    // text. Scaling about the centre keeps the shape the same at every size: for [86, 90, 1.1],
    // `at(-3, 0)` gives 82.7 90.
    const at = (across: number, down: number) => `${x + across * size} ${y + down * size}`
    // The faint middle comes first, then the ring in three separate arcs, whose gaps keep it from
    // closing. The line's width scales too, or small rosettes would clog: at size 0.5 it is 1.3.
    return [
      patch(
        'hair',
        `M${at(-3, 0)}C${at(-3, -4)} ${at(3, -4)} ${at(3, 0)}C${at(3, 4)} ${at(-3, 4)} ${at(-3, 0)}Z`,
        0.28,
      ),
      stroke(
        'hair',
        `M${at(-4, 2)}C${at(-6, -3)} ${at(-2, -5)} ${at(0, -4.4)}M${at(2, -4)}C${at(5, -3)} ${at(5, 1)} ${at(4, 2)}M${at(2.4, 3.6)}C${at(0, 5)} ${at(-2, 4.6)} ${at(-3, 3.6)}`,
        2.6 * size,
        'even',
        0.9,
      ),
    ]
  })

/**
 * Three rows, each shifted sideways against the one above so that the spots do not line up in
 * columns. The rows rise towards the head, and the lowest is a little smaller, at 0.9.
 */
export const leopardSpots = rosettes(
  [72, 98, 1],
  [86, 90, 1.1],
  [102, 90, 1],
  [118, 89, 1.1],
  [134, 86, 1],
  [150, 86, 1.1],
  [79, 113, 1.1],
  [95, 106, 1.1],
  [111, 104, 1],
  [127, 102, 1.1],
  [143, 101, 1],
  [158, 102, 1],
  [90, 123, 0.9],
  [106, 119, 0.9],
  [122, 117, 0.9],
  [139, 116, 0.9],
)
/**
 * Sizes shrink down the leg, from 0.9 to 0.5 behind and from 0.8 to 0.6 in front, so the rings
 * still fit where it is thin. The keys are the same as in `tigerLegs`, so either set can be passed
 * for the other.
 */
export const leopardLegs = {
  hind: rosettes([76, 136, 0.9], [90, 140, 0.9], [82, 150, 0.7], [80, 162, 0.6], [86, 170, 0.5]),
  fore: rosettes([158, 138, 0.8], [168, 146, 0.7], [160, 154, 0.6], [165, 164, 0.6]),
}
