/*
 * Turns drawings of single legs into the four legs of a beast. A kind picks a hind and a fore
 * drawing, and each is used twice: as a near leg that blends into the trunk and as a darker far
 * leg set further along. Patterns of the coat can be passed in and lie under the details of the
 * drawing itself. The leg that stands alone at the end is a finished list and takes no part in
 * this.
 */
import type { Limbs } from '../outfits.ts'
import { scales } from '../patterns.ts'
import { folds, form, type Layer, patch, placed, ridges, stroke } from '../pen.ts'
import { locks } from './pelts.ts'

// Legs of the doll "beast". Near legs come out of the trunk without a line; the far ones are the same, a step
// further on.

const STEP = 16
/** Of the hind legs, whose limb begins further on. */
const HIND_STEP = 21

/**
 * One drawing serves both sides. The near leg uses all of its fields, the far one just d and over.
 */
interface LegDrawing {
  /**
   * Closed outline for the fill. Its top reaches up into the trunk, and the feet stand at about y
   * 192.6, so a new drawing should end there too.
   */
  readonly d: string
  /** The part of it that has a line. */
  readonly edge: string
  /**
   * Details in the coordinates of d, painted after any coat pattern so that claws and folds stay
   * visible.
   */
  readonly over: readonly Layer[]
  /** Where it comes out of the trunk. */
  readonly root?: readonly [top: number, bottom: number]
}

/** Pillars with scales that come out from under a shell. */
const shellHind: LegDrawing = {
  root: [120, 130],
  d: 'M66 136C74 130 98 130 104 136C108 148 102 160 99 172C102 178 108 182 108 188C108 191 107 192.6 105 192.6L74 192.6C70 191 71 184 74 178C75 162 66 150 66 136Z',
  edge: 'M66 136C66 150 75 162 74 178C71 184 70 191 74 192.6L105 192.6C107 192.6 108 191 108 188C108 182 102 178 99 172C102 160 108 148 104 136',
  over: [
    scales('coat', [60, 130, 50, 50], 8, 1, 0.55),
    folds('robe', 'M74 168Q86 174 98 170', 3),
    patch('#fbf2dc', 'M75 193L78.4 186L83 193ZM85 193L88.4 186L93 193ZM95 193L98.4 186L103 193Z'),
  ],
}
/**
 * Stands 80 further right than the hind pillar. Both set their own root, a band of 10 instead of
 * the usual 22.
 */
const shellFore: LegDrawing = {
  root: [120, 130],
  d: 'M146 136C154 130 174 130 180 136C183 148 177 160 174 172C177 178 184 182 184 188C184 191 183 192.6 181 192.6L152 192.6C148 191 149 184 152 178C153 162 146 150 146 136Z',
  edge: 'M146 136C146 150 153 162 152 178C149 184 148 191 152 192.6L181 192.6C183 192.6 184 191 184 188C184 182 177 178 174 172C177 160 183 148 180 136',
  over: [
    scales('coat', [140, 130, 50, 50], 8, 1, 0.55),
    folds('robe', 'M152 168Q164 174 174 170', 3),
    patch('#fbf2dc', 'M153 193L156.4 186L161 193ZM163 193L166.4 186L171 193ZM173 193L176.4 186L181 193Z'),
  ],
}

/**
 * Drawings without a root, the paws and hooves, get the band from y 114 to 136. Their edges begin
 * at about 136, where that band ends, so no line shows across the joint with the trunk.
 */
const near = ({ d, edge, over, root = [114, 136] }: LegDrawing, on: readonly Layer[]): readonly Layer[] => [
  form('robe', d, [...on, ...over], { edge, root, depth: 5 }),
]

/**
 * Leaves out edge and root, as this leg has no joint to blend. The dark patch comes last to dim
 * coat and details alike; its box, x 40 to 200 and y 100 to 200, spans each drawing here.
 * Offsetting happens around the finished form, so patterns and shade move along with the leg.
 */
const far = ({ d, over }: LegDrawing, on: readonly Layer[], step = STEP): readonly Layer[] => [
  placed(
    step,
    0,
    1,
    0,
    form('robeDeep', d, [...on, ...over, patch('#2b1a3d', 'M40 100H200V200H40Z', 0.22)], { depth: 5 }),
  ),
]

/**
 * The edge repeats the curves of d from y 136 downwards; reshape both together, or the line leaves
 * the fill.
 */
const pawHind: LegDrawing = {
  d: 'M62 130C62 114 94 110 103 126C109 137 105 148 97 157C92 163 91 169 93 174C98 179 106 181 108 187C108.6 190 108 192 106 192.6L80 192.6C76 192 74.6 188 76 183C76.4 178 74 173 71 168C68.4 163 70 157 71.6 151C65 144 62 137 62 130Z',
  edge: 'M62.6 136C64 142 67 146 71.6 151C70 157 68.4 163 71 168C74 173 76.4 178 76 183C74.6 188 76 192 80 192.6L106 192.6C108 192 108.6 190 108 187C106 181 98 179 93 174C91 169 92 163 97 157C103 150 106 144 105.6 138',
  over: [
    folds('robe', 'M100 140Q94 152 85 156M77 168Q84 172 86 180', 4),
    ridges('robe', 'M72 130Q76 144 84 150M79 160Q81 168 84 174', 3),
    stroke(
      '#2a1a1a',
      'M86.6 185Q85.6 189 86.6 192.6M94 184.4Q93.6 189 94.4 192.6M101 185Q101.6 189 101.2 192.6',
      1.2,
      'both',
      0.8,
    ),
    patch(
      '#fbf2dc',
      'M80 193L82.4 189.4L85 193ZM88 193L90.4 189.4L93 193ZM95.6 193L98 189.4L100.4 193ZM102.6 193L104.6 189.6L107.6 193Z',
    ),
  ],
}
/**
 * Covers x 146 to 184, clear of the hind paw, which ends before 109. The claws stand on y 193,
 * just below the sole.
 */
const pawFore: LegDrawing = {
  d: 'M146 130C147 115 173 114 178 129C180 140 175 149 172.6 158C171 166 171.4 172 173 177C180 179.6 184.6 184 184 189C183.6 191.6 182 192.6 180 192.6L155 192.6C151.6 192 151 188 152.4 184C155 179 156.4 174 156 168C155.4 160 153 154 151.6 148C148 142 146 136 146 130Z',
  edge: 'M147 137C148 141 150 144 151.6 148C153 154 155.4 160 156 168C156.4 174 155 179 152.4 184C151 188 151.6 192 155 192.6L180 192.6C182 192.6 183.6 191.6 184 189C184.6 184 180 179.6 173 177C171.4 172 171 166 172.6 158C175 149 179 142 178.4 136',
  over: [
    folds('robe', 'M156 150Q162 164 160 178', 3.6),
    ridges('robe', 'M164 130Q168 148 166 172', 3.4),
    stroke(
      '#2a1a1a',
      'M162 185Q161 189 162 192.6M169.6 184.4Q169.2 189 170 192.6M177 185Q177.6 189 177.2 192.6',
      1.2,
      'both',
      0.8,
    ),
    patch(
      '#fbf2dc',
      'M156 193L158.4 189.4L161 193ZM163.6 193L166 189.4L168.6 193ZM171.4 193L174 189.4L176.4 193ZM178.4 193L180.6 189.6L183.6 193Z',
    ),
  ],
}
/**
 * Shared by both hoof drawings and by the single leg below, so a new colour shows on all of them.
 */
const HOOF = '#5b4436>#2a1c1c'
/**
 * The hoof is a form within over, so the far leg gets it too, under its shade. The zigzag of hair
 * comes last because it has to hide the upper rim of the hoof at y 182.
 */
const hoofHind: LegDrawing = {
  d: 'M62 130C62 114 94 110 103 126C109 137 104 148 95 156C90 160 89 166 90 172C91 176 93 178 94 180L99 192.6L78 192.6L78 181C79 176 76 171 73 166C70 161 71 156 72 151C65 144 62 137 62 130Z',
  edge: 'M62.6 136C64 142 67 146 72 151C71 156 70 161 73 166C76 171 79 176 78 181L78 192.6L99 192.6L94 180C93 178 91 176 90 172C89 166 90 160 95 156C102 150 106 144 105.6 138',
  over: [
    folds('robe', 'M100 140Q94 152 84 156', 4),
    ridges('robe', 'M72 130Q76 144 84 150M78 160Q82 168 83 176', 3),
    form(
      HOOF,
      'M76 182Q86 178 96 182L101 194H76Z',
      [stroke('#120c0c', 'M88 183L89 193', 1.4, 'even', 0.8), ridges('#8a6a58', 'M80 185V191', 2)],
      { line: 0.7, depth: 2 },
    ),
    stroke('lit', 'M77 181L80 186L83 180L86 185L90 180L92 185L96 181', 2.6, 'both', 0.9),
  ],
}
/**
 * The hoof is the hind one moved by 77. It is 2 wider than the foot on either side and reaches y
 * 194, so the leg does not show around it.
 */
const hoofFore: LegDrawing = {
  d: 'M146 130C147 115 173 114 178 129C180 141 174 150 171 158C169 165 169.4 172 171 180L176 192.6L155 192.6L156 180C157 173 156 166 155 160C153.6 154 152 150 150 146C147 141 146 136 146 130Z',
  edge: 'M147 137C148 141 149 143 150 146C152 150 153.6 154 155 160C156 166 157 173 156 180L155 192.6L176 192.6L171 180C169.4 172 169 165 171 158C174 150 179 142 178.4 136',
  over: [
    folds('robe', 'M155 150Q161 162 160 176', 3.6),
    ridges('robe', 'M164 130Q168 146 164 174', 3),
    form(
      HOOF,
      'M153 182Q163 178 173 182L178 194H153Z',
      [stroke('#120c0c', 'M165 183L166 193', 1.4, 'even', 0.8), ridges('#8a6a58', 'M157 185V191', 2)],
      { line: 0.7, depth: 2 },
    ),
    stroke('lit', 'M154 181L157 186L160 180L163 185L167 180L169 185L173 181', 2.6, 'both', 0.9),
  ],
}

/**
 * Hind first, then fore: legsOf reads the pairs by position. A key added here becomes a valid kind
 * at once, through keyof.
 */
const drawings = { paws: [pawHind, pawFore], hooves: [hoofHind, hoofFore], pillars: [shellHind, shellFore] } as const

/**
 * Give patterns in the coordinates of the near leg; the far leg shifts them itself.
 */
interface Coat {
  /** Patterns on the hind and the fore legs. */
  readonly hind?: readonly Layer[]
  /**
   * Has to lie around x 146 to 184, where the fore legs are drawn.
   */
  readonly fore?: readonly Layer[]
}

/**
 * Both the coat and its two lists may be left out and then count as empty. The same patterns go on
 * the near and the far leg of a pair.
 */
export function legsOf(kind: keyof typeof drawings, { hind = [], fore = [] }: Coat = {}): Limbs {
  // Swapping these two names would put the hind coat on the fore drawing.
  const [back, front] = drawings[kind]
  // The far hind leg moves by 21 and lands at about x 83 to 130, in the gap before the near fore
  // leg at 146. The far fore leg takes the default of 16 and lands at 162 to 200.
  return {
    hind: near(back, hind),
    farHind: far(back, hind, HIND_STEP),
    fore: near(front, fore),
    farFore: far(front, fore),
  }
}

/** One leg that carries a whole bull; thunder runs down along it. */
export const soleLeg: readonly Layer[] = [
  form(
    'robe',
    'M92 116C92 112 146 112 148 120C150 138 140 150 134 160C130 168 132 176 136 181L143 193H97L104 181C107 174 106 166 102 158C95 146 91 132 92 116Z',
    [
      folds('robe', 'M104 140Q112 154 110 176M138 138Q128 150 126 162', 5),
      ridges('lit', 'M116 128Q122 150 118 176', 5),
      stroke('trim', 'M126 130L119 144L126 146L118 164', 2.6, 'tail', 0.9),
    ],
    { depth: 6 },
  ),
  form(
    HOOF,
    'M103 183Q120 176 137 183L145 193.4H95Z',
    [stroke('#120c0c', 'M121 181L122 193', 1.8, 'even', 0.8), ridges('#a08068', 'M107 186L103 192', 2.4)],
    { line: 0.8, depth: 3 },
  ),
  ...locks(
    { width: 0.34, bend: 0.2 },
    [105, 180, 196, 13],
    [135, 180, 164, 13],
    [112, 178, 188, 15],
    [128, 178, 172, 15],
    [120, 177, 180, 15],
  ),
]
