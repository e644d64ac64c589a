/*
 * Supplies body parts and things carried, which figures spread into their limbs. The objects typed
 * `Limbs` are keyed by slot and replace what an earlier spread put there, while the layer lists
 * fill a slot or are added to one. Small motifs such as a blossom, a drum or a barnacle are drawn
 * around their own origin and set with `placed`, so one drawing serves many positions; large
 * pieces use the figure's coordinates directly. Within a list, later layers cover earlier ones.
 */
import { beastFace } from './armour.ts'
import { arms, farArms, farForearms, forearms } from './arms.ts'
import { backs } from './backs.ts'
import { farLegs, legs } from './legs.ts'
import type { Limbs } from './outfits.ts'
import { fur } from './patterns.ts'
import { bead, folds, form, type Layer, patch, placed, ridges, shine, stroke } from './pen.ts'
import { torsos } from './torsos.ts'

// Bodies, shields and tails of demons and giants, in the drawing of the doll "person".

export const barefoot: Limbs = { leg: legs.barefoot, farLeg: farLegs.barefoot }
/**
 * Sets the four arm slots and nothing else, so it has to be spread after a full outfit, whose
 * sleeves it then replaces while torso and legs stay. A figure that also holds something on the
 * far arm must set `farElbow` after this spread and repeat the forearm there, as the slot is
 * replaced whole and not merged.
 */
export const barearmed: Limbs = {
  arm: arms.bare,
  farArm: farArms.bare,
  elbow: forearms.bound,
  farElbow: farForearms.bound,
}
/**
 * The collar comes second so that it lies over the upper edge of the cape. Both are joined into
 * one list because a figure has a single `cape` slot, and setting that slot twice would keep only
 * the last.
 */
export const furCape: readonly Layer[] = [...backs.tornCape, ...backs.furCollar]

/** Cracks through which the fire within shows. */
const cracks = (d: string): readonly Layer[] => [
  stroke('#ff6a1c', d, 3.6, 'both', 0.9),
  stroke('#ffe27a', d, 1.3, 'both'),
]

/** A body of cooling lava. */
export const molten: Limbs = {
  torso: [...torsos.vest, ...cracks('M100 116L104 124L101 132L106 142M112 112L116 120L113 128M92 122L96 130L94 140')],
  arm: [...arms.bare, ...cracks('M80 112L86 118L83 126M92 134L88 141L91 147M78 138L83 143')],
  farArm: [...farArms.bare, ...cracks('M114 112L120 120L117 130L122 140')],
  elbow: [...forearms.bare, ...cracks('M82 140L87 148L83 156L88 166M92 146L90 154')],
  farElbow: [...farForearms.bare, ...cracks('M116 140L120 150L116 160')],
}

/**
 * Meant to follow the forearm in the same slot, so that it covers the arm that holds it. The gold
 * rim is a stroke about two units inside the outline, for example from 101,147 where the edge
 * starts at 99,146. It comes after the dark upright lines because they run past it at both ends,
 * and it covers the crossings. The beast's face lies over the board, and the tusks come last so
 * that they stand out from the face.
 */
export const tuskShield: readonly Layer[] = [
  form('#8a4a30>#4a2420', 'M99 146Q119 134 140 146L141 172Q132 185 120 187Q106 184 97 172Z', [
    stroke('#2a1512', 'M106 142V182M114 139V186M124 139V186M133 142V180', 0.9, 'even', 0.6),
    stroke('gold', 'M101 147Q119 136.6 138 147L139 171Q131 182 120 184.6Q107 182 99.4 171L101 147', 2.6, 'even'),
  ]),
  beastFace(119.4, 160, 1.24),
  form(
    '#fff6dc',
    'M108 168C104 176 106 182 112 185Q109 177 112 169ZM131 168C135 176 133 182 127 185Q130 177 127 169Z',
    [],
    {
      line: 0.8,
      depth: 1.4,
    },
  ),
]

/** The rope of reeds with which the keeper of the gate binds evil ghosts. */
export const reedRope: readonly Layer[] = [0, 5, 10].map(down =>
  placed(
    118,
    160 + down,
    1,
    -6,
    stroke('#4a3414', 'M-12 -4C-12 5 12 5 12 -4', 6, 'even'),
    stroke('#d8b468', 'M-12 -4C-12 5 12 5 12 -4', 4, 'even'),
    stroke('#7a5a24', 'M-9 -1L-6 4M-4 1L-1 5M2 1L4 5M7 -1L9 3', 1, 'even', 0.8),
  ),
)

/** A leopard's tail, as the queen of the west and her maids have it. */
export const leopardTail: readonly Layer[] = [
  form(
    '#f0c878>#d89a4a',
    'M98 156C76 178 48 188 30 172C14 156 16 128 34 118C46 112 56 122 50 132C46 138 40 136 40 130C30 134 28 150 38 160C52 170 74 160 92 140Z',
    [
      fur('#8a5424', [14, 112, 84, 74], 0.5),
      ...[
        [82, 160],
        [70, 168],
        [57, 173],
        [44, 172],
        [33, 163],
        [26, 151],
        [25, 138],
        [31, 127],
        [41, 121],
      ].map(([x = 0, y = 0]) =>
        stroke(
          '#3a2218',
          `M${x - 3} ${y}C${x - 3} ${y - 4} ${x + 3} ${y - 4} ${x + 3} ${y}C${x + 3} ${y + 4} ${x - 2} ${y + 4} ${x - 2} ${y + 1}`,
          1.9,
          'even',
        ),
      ),
    ],
    { line: 0.9, depth: 3 },
  ),
]

/** The tortoise that he has just caught hangs over his shoulder. */
export const caughtTortoise: readonly Layer[] = [
  form(
    '#7f9a6a',
    'M44 178C36 184 34 194 40 198C48 198 52 190 54 184ZM76 184C76 194 84 200 90 196C92 188 86 182 82 180ZM34 136C26 132 18 136 18 142C24 148 32 148 38 146Z',
    [],
    {
      line: 0.9,
      depth: 2,
    },
  ),
  form(
    '#7f9a6a',
    'M50 122C44 112 46 104 54 102C64 102 68 110 68 120Z',
    [
      patch('#1b1012', 'M53 108a1.8 2 0 1 0 3.6 0a1.8 2 0 1 0 -3.6 0Z'),
      stroke('#3a4a2a', 'M48 114Q54 116 59 114', 0.9),
    ],
    {
      line: 0.9,
      depth: 2,
    },
  ),
  form('#5f8f8a>#27485a', 'M94 136C84 116 56 114 40 130C26 146 28 172 44 184C60 194 84 190 94 172Z', [
    stroke(
      '#12303a',
      'M46 134L58 142L74 138L86 128M58 142L54 158L66 168L82 162L74 138M54 158L36 160M66 168L62 186M82 162L94 168',
      1.6,
      'even',
      0.8,
    ),
    ridges('#b8e0d0', 'M44 138Q58 122 78 124', 4),
  ]),
  stroke('#d8b468', 'M92 112Q70 140 62 188M96 126Q70 156 40 164', 3, 'even'),
]

/**
 * One petal, drawn from the origin to its tip at y -8.4, is turned five times by 72 degrees, and
 * the bead goes on last to hide the point where the petals meet. The whole flower is turned by
 * seven degrees for each unit of `x`, which varies the blossoms yet gives the same picture on
 * every run: x 26 turns by 182 degrees and x 40 by 280. Since the flower repeats every 72 degrees,
 * these look like turns of 38 and 64. Moving a blossom sideways therefore also turns it.
 */
const peachBlossom = (x: number, y: number, scale: number): Layer =>
  placed(
    x,
    y,
    scale,
    x * 7,
    ...[0, 72, 144, 216, 288].map(angle =>
      placed(
        0,
        0,
        1,
        angle,
        form('#ffe4ea>#f090ac', 'M0 0C-5 -2 -5 -8 0 -8.4C5 -8 5 -2 0 0Z', [], { line: 0.6, depth: 1 }),
      ),
    ),
    bead('#e8b84a', 0, 0, 1.5),
  )

/** A branch of the tree under which all ghosts pass. */
export const peachBranch: readonly Layer[] = [
  placed(
    0,
    7,
    1,
    0,
    stroke(
      '#5a3424',
      'M96 150C76 142 60 132 50 118C44 110 34 106 24 108M60 131C46 134 36 144 22 142M76 141C66 128 66 118 60 108M42 110C40 106 38 104 34 103',
      6,
      'tail',
    ),
    ...[
      [26, 109, 1.1],
      [40, 113, 0.8],
      [23, 142, 1.1],
      [36, 138, 0.8],
      [60, 109, 1],
      [48, 122, 0.9],
      [66, 122, 0.7],
      [50, 137, 0.7],
    ].map(([x = 0, y = 0, scale = 1]) => peachBlossom(x, y, scale)),
  ),
]

/** A drum of the thunder god, which floats behind his shoulders with others. */
const drum = (x: number, y: number): Layer =>
  placed(
    x,
    y,
    1,
    0,
    form(
      '#f4e6c0>#d8b880',
      'M-10 0a10 10 0 1 0 20 0a10 10 0 1 0 -20 0Z',
      [
        stroke('#8a3a2a', 'M-7 0C-7 -9 7 -9 7 0C7 9 -7 9 -7 0', 1, 'even', 0.7),
        stroke('#2a5a9a', 'M-3 -3C1 -5 4 -1 1 1C-1 2 -2 0 0 -0.6', 1.3, 'even'),
      ],
      { line: 1.2, depth: 2.4 },
    ),
    stroke('#b8342c', 'M-10 0C-10 -13 10 -13 10 0C10 13 -10 13 -10 0', 2.2, 'even'),
  )

/**
 * The glow lies at the back, then the cord, then the drums, which hide the cord where it passes
 * behind them. The cord is a fixed curve and doesn't follow the drums, so moving a drum means
 * redrawing it. Neighbouring centres are about 30 units apart, as from 26,146 to 27,176, which
 * leaves a gap of some ten units between drums of radius 10. The list takes up the `cape` slot, so
 * a figure that should wear a cloak as well has to join the two lists.
 */
export const thunderDrums: readonly Layer[] = [
  shine('#ffe86a', 52, 150, 46, 0.35),
  stroke('#e8b84a', 'M92 112C62 104 26 126 24 160C24 184 40 204 60 208', 2.4, 'even'),
  drum(74, 114),
  drum(45, 122),
  drum(26, 146),
  drum(27, 176),
  drum(46, 199),
]

/** Barnacles on a drowned coat. */
export const barnacles = (...places: readonly (readonly [number, number, number])[]): readonly Layer[] =>
  places.map(([x, y, scale]) =>
    placed(
      x,
      y,
      scale,
      0,
      form(
        '#d8d8c8>#8fa098',
        'M-5 3C-4 -1 -2.4 -4 0 -4C2.4 -4 4 -1 5 3Q0 5 -5 3Z',
        [
          patch('#2a3a3a', 'M-1.8 -2.4Q0 -4 1.8 -2.4Q0 -1 -1.8 -2.4Z'),
          stroke('#4a5a5a', 'M-1 0L-2.4 3.4M1 0L2.4 3.4', 0.7),
        ],
        { line: 0.7, depth: 1.2 },
      ),
    ),
  )

/** Below the belt a ghost is only mist. */
export const mistySkirt: readonly Layer[] = [
  shine('#bff0e0', 92, 186, 46, 0.35),
  form(
    'robe>#8fb4b0',
    'M75 145C70 160 78 176 74 188C70 200 60 206 52 209C70 214 90 212 104 204C104 208 100 212 97 215C116 212 132 196 132 176C132 164 130 154 127 145C110 151 92 151 75 145Z',
    [
      folds('robe', 'M84 150Q86 180 66 206M98 152Q100 184 84 208M112 152Q118 180 104 206M122 150Q128 174 116 198', 5),
      ridges('robe', 'M92 154Q94 182 76 206M118 154Q124 178 112 200', 3),
    ],
    { line: 0.7, depth: 4 },
  ),
  stroke('#e8fff8', 'M60 200C50 202 46 196 42 198M108 214Q120 214 126 206M80 214Q70 218 60 215', 2.4, 'tail', 0.7),
]
