/*
 * Draws whole bodies covered in fur, bark or stone, as limbs that can stand in for an outfit.
 * `grown` holds the outlines and asks a `cover` function for the surface of each limb, handing it
 * a box that encloses the outline; `tufts`, `grain` and `hewn` are such functions and know nothing
 * of the limb they fill. The result has no head, cape or weapon, so these must come from whoever
 * uses the body.
 */
import { ARM, ARM_EDGE, FAR_ARM, FAR_EDGE, fist, restingHand } from './arms.ts'
import type { Limbs } from './outfits.ts'
import { fur } from './patterns.ts'
import { form, type Layer, patch, ridges, stroke } from './pen.ts'

// Bodies that wear nothing but what they grew: fur, bark or stone, in the drawing of the doll "person".

type Box = readonly [x: number, y: number, width: number, height: number]

/**
 * Spans about 73 to 129 across and 101 to 161 down, just inside the box [70, 100, 62, 62] that
 * `grown` passes for it. If an outline here grows, its box must grow too, or part of it stays
 * without cover.
 */
const TORSO =
  'M76 115C82 107 90 104 96 101.4L111 101.4C117 104.6 123.6 107 127 113.6C129 122 127.6 134 127.4 144L128 158.6C110 162.4 92 162.4 74.4 158.6L75 144C74 134 73 122 76 115Z'
const FOREARM = 'M75 145C75 137 80 133.6 86 133.6C92.6 133.6 97 138 97 145L95.6 172L91 170L87 176L82.6 171L77 174Z'
/**
 * Leaves out the curve over the elbow, so that no line is drawn where the forearm meets the upper
 * arm.
 */
const FOREARM_EDGE = 'M96.8 143L95.6 172L91 170L87 176L82.6 171L77 174L75.2 144'
const FAR_FOREARM =
  'M108 145C108 138 113 135 118.6 135C125 135 129 139 129 145L127 170L122.6 168L118.6 173L114 168L110 171Z'
const FAR_FOREARM_EDGE = 'M128.8 143L127 170L122.6 168L118.6 173L114 168L110 171L108.2 144'
const HIPS =
  'M75 145C71 155 69 166 75 176Q86 181 93 175Q101 180 110 175Q118 181 129 175C133 166 131 155 127 145C110 151 92 151 75 145Z'
/**
 * The two sides only; the waist and the lower rim stay open, so the hips run into torso and legs.
 */
const HIPS_EDGE = 'M75 145C71 155 69 166 75 176M129 175C133 166 131 155 127 145'

/**
 * `by` moves every x and leaves the heights alone: the far shin, at 16, runs from 99 to 120
 * instead of 83 to 104. The foot comes first, so that the ragged end of the shin hangs over the
 * ankle.
 */
const leg = (dye: string, foot: string, by: number, cover: readonly Layer[]): readonly Layer[] => [
  form(
    foot,
    `M${86 + by} 204H${101 + by}C${104 + by} 212 ${112 + by} 217 ${116 + by} 221.6Q${119 + by} 227 ${115 + by} 228.4H${86 + by}Q${82 + by} 218 ${86 + by} 204Z`,
    [
      stroke(
        '#2a1512',
        `M${112 + by} 223L${110 + by} 228M${107.6 + by} 222L${106.4 + by} 228M${115.6 + by} 224.4L${114.6 + by} 228`,
        0.8,
        'both',
        0.7,
      ),
    ],
    { line: 0.8, depth: 2.6 },
  ),
  form(
    dye,
    `M${83 + by} 166H${104 + by}L${103.4 + by} 208L${99 + by} 205L${95.6 + by} 212L${91 + by} 206L${85 + by} 210Z`,
    cover,
    { line: 0.8, depth: 3 },
  ),
]

/** A body from neck to feet; `cover` draws what grows on it into a box. */
const grown = (dye: string, far: string, foot: string, cover: (box: Box) => readonly Layer[]): Limbs => ({
  farLeg: leg(far, foot, 16, cover([98, 166, 24, 46])),
  leg: leg(dye, foot, 0, cover([82, 166, 24, 46])),
  farArm: [form(far, FAR_ARM, cover([104, 106, 30, 46]), { edge: FAR_EDGE })],
  farElbow: [restingHand, form(far, FAR_FOREARM, cover([106, 134, 26, 40]), { edge: FAR_FOREARM_EDGE, depth: 0 })],
  skirt: [form(dye, HIPS, cover([68, 144, 66, 36]), { edge: HIPS_EDGE, depth: 0 })],
  torso: [form(dye, TORSO, cover([70, 100, 62, 62]))],
  arm: [form(dye, ARM, cover([70, 104, 32, 50]), { edge: ARM_EDGE })],
  elbow: [fist, form(dye, FOREARM, cover([72, 132, 28, 46]), { edge: FOREARM_EDGE, depth: 0 })],
})

/** Lighter hair on breast and belly. */
const belly = (dye: string): Layer =>
  patch(dye, 'M90 117C94 107 112 107 116 117C121 130 119 146 112 151C105 155 96 154 92 150C86 140 86 127 90 117Z', 0.34)

/** Dark hairs, with light ones between them. */
const tufts = (box: Box): readonly Layer[] => {
  // The three coats are shifted against each other, or their hairs would coincide.
  const [x, y, width, height] = box
  return [
    fur('#2a1a14', box, 0.48),
    fur('#2a1a14', [x - 3, y - 4, width + 5, height + 4], 0.32),
    fur('#fff4dc', [x + 2, y + 3, width, height], 0.42),
  ]
}

export const furred = (foot = 'skin'): Limbs => {
  const body = grown('robe', 'robeFar', foot, tufts)
  // The belly goes last, on top of the fur.
  return { ...body, torso: [...(body.torso ?? []), belly('#fff0d0')] }
}

/** Grain and knots over a box. */
const grain = ([x, y, w, h]: Box): readonly Layer[] => {
  const lines = Array.from({ length: 5 }, (_, i) => {
    // Five lines, each a little right of the middle of its fifth: for x 82 and width 24 they start
    // at 84.88, 89.68 and so on to 104.08.
    const at = x + (w * (i + 0.6)) / 5
    return `M${at} ${y}Q${at + 5} ${y + h * 0.3} ${at - 1} ${y + h * 0.55}Q${at - 5} ${y + h * 0.8} ${at + 2} ${y + h}`
  }).join('')
  // Centre of the knot, whose size stays the same in any box.
  const [midX, midY] = [x + w * 0.55, y + h * 0.5]
  return [
    stroke('#2a1810', lines, 1.6, 'both', 0.7),
    ridges('#d0a070', `M${x + w * 0.3} ${y + 4}Q${x + w * 0.4} ${y + h / 2} ${x + w * 0.28} ${y + h - 4}`, 2.4),
    stroke(
      '#2a1810',
      `M${midX - 4} ${midY}C${midX - 4} ${midY - 6} ${midX + 4} ${midY - 6} ${midX + 4} ${midY}C${midX + 4} ${midY + 6} ${midX - 4} ${midY + 6} ${midX - 4} ${midY}`,
      1.2,
      'even',
      0.7,
    ),
  ]
}
export const barked = grown('#8a6444>#5a3c28', '#5f4330', '#5a3c28', grain)

/** Planes and cracks of hewn stone over a box. */
const hewn = ([x, y, w, h]: Box): readonly Layer[] => [
  patch('#ffffff', `M${x} ${y}H${x + w * 0.7}L${x + w * 0.4} ${y + h * 0.4}L${x} ${y + h * 0.5}Z`, 0.16),
  patch('#14181c', `M${x + w} ${y + h * 0.5}L${x + w * 0.55} ${y + h * 0.7}L${x + w * 0.6} ${y + h}H${x + w}Z`, 0.2),
  stroke(
    '#23282c',
    `M${x + w * 0.7} ${y}L${x + w * 0.4} ${y + h * 0.4}L${x} ${y + h * 0.5}M${x + w * 0.4} ${y + h * 0.4}L${x + w * 0.55} ${y + h * 0.7}L${x + w} ${y + h * 0.5}M${x + w * 0.55} ${y + h * 0.7}L${x + w * 0.6} ${y + h}`,
    1.1,
    'both',
    0.75,
  ),
  patch('#7a9a5a', `M${x} ${y + h * 0.8}Q${x + w * 0.3} ${y + h * 0.74} ${x + w * 0.4} ${y + h}H${x}Z`, 0.5),
]
/**
 * The cracks in `hewn` reuse the corners of its planes, so both must change together.
 */
export const stony = grown('#9aa4a0>#646e6e', '#5f6a6a', '#5a6462', hewn)
