/*
 * Builds heads as flat lists of layers that run from back to front, so what is spread later covers
 * what came before. Four of the five heads share their parts: `fiend` lays ears, face, eyes, brow
 * muscles and nose in that order, and `snarl` then opens the mouth on top. Eyes and brows are
 * drawn once around their own origin and set twice through `EYES`, where the negative width turns
 * the farther one the other way round. The skull is built separately from bone, holes, teeth and
 * glows.
 */
import { hairstyles as h } from './hair.ts'
import { form, type Layer, patch, placed, ridges, shine, stroke } from './pen.ts'

// Faces of demons and of the dead, turned to the right, in the drawing of the doll "person".

/** Where the nearer and the farther eye lie, and how wide they are. */
const EYES = [
  [102.8, 84, 1],
  [124.4, 83.6, -0.78],
] as const

/** The same on both sides of the face, drawn around the eye with its outer corner to the left. */
export const onBothSides = (...layers: readonly Layer[]): readonly Layer[] =>
  EYES.map(([x, y, width]) => placed(x, y, width, 0, ...layers))

/** Slit eyes that burn by themselves. */
export const glare = (dye: string): readonly Layer[] =>
  onBothSides(
    patch('#1b1012', 'M-9.6 -6.4Q0 -8 8.8 1.4Q6 6.8 -0.6 6.2Q-7.2 4.6 -9.6 -6.4Z'),
    form(`#fff2b8>${dye}`, 'M-7.6 -4.2Q0 -5.8 7 1.4Q4.6 5.2 -0.4 4.8Q-5.6 3.4 -7.6 -4.2Z', [], { line: 0, depth: 0 }),
    patch('#1b1012', 'M0.2 -5.4Q2.8 0 0.4 5.4Q-2 0 0.2 -5.4Z'),
    patch('#ffffff', 'M-3.4 -2.6Q-1.6 -3.6 -1 -2Q-2 -0.8 -3.4 -2.6Z'),
    stroke('lash', 'M-11 -7.8Q-0.4 -8.8 9.4 2', 3, 'both'),
    shine(dye, 0, 0, 13, 0.42),
  )

/** Muscles that draw down over the eyes. */
const scowl: readonly Layer[] = onBothSides(
  form(
    'skin',
    'M-12.6 -13C-6 -17 5 -12.4 11 -3.4C11.8 -0.4 9.4 1.4 7.2 -0.2C0 -7.4 -6 -8.8 -11.4 -7.6C-14 -9 -14 -12 -12.6 -13Z',
    [],
    { line: 0.8, depth: 2 },
  ),
  stroke('brow', 'M9.6 -3Q2 -12 -9 -13.4L-15 -17', 3.6, 'tail'),
)

/**
 * The ears must come before the face, which hides their roots: the nearer ear runs on to x 89,
 * while the edge of the face lies near x 83. The farther ear takes the `skinFar` dye and has no
 * inner shading.
 */
const ears: readonly Layer[] = [
  form('skinFar', 'M131 76C137 66 145 61 152 59C150 70 143 82 132 88Z', [], { line: 0.8, depth: 2 }),
  form(
    'skin',
    'M88 77C78 69 66 60 51 56C55 71 64 84 77 91.4C83 94 88 92 89 88Z',
    [
      patch('shadeSkin', 'M85 81C76 74 67 67 58 62C62 73 70 82 80 88Z', 0.7),
      stroke('lineSkin', 'M84 85Q72 78 62 66', 0.9, 'tail', 0.7),
    ],
    { line: 0.85, depth: 2.6 },
  ),
]

/**
 * A closed outline from the nearer temple down to the chin at y 114, up the farther cheek and over
 * the brow at y 49. Eyes and mouth have fixed coordinates of their own, so a change of this shape
 * doesn't move them along.
 */
const FACE =
  'M83 76C82 90 84 98 90 105C97 111.4 106 114.6 114 114C122 113 130 105.4 132.8 96C134.8 90 134.8 84 133.8 77C133 60 125 49 108 49C92 49 83 61 83 76Z'

/**
 * The mouth with tongue and tooth row is one form and the four fangs are a second one, because the
 * lower fangs rise to about y 94, above the mouth's upper edge at y 98 to 101.
 */
const snarl: readonly Layer[] = [
  form(
    '#4a1418',
    'M96.6 100.4C103 98.4 110 101.4 115.6 100.8C121 101.4 126 98.4 131 98C130 106.4 123 111.4 115.6 111.8C107 111.8 99.6 107.4 96.6 100.4Z',
    [
      patch('#b8404a', 'M105 112Q114 104.6 124 110.4L118 113H109Z'),
      patch(
        '#fffaf0',
        'M96 99L100 103.6L103.6 101.4L107.4 104.4L111.4 101.8L115.6 104.6L119.6 101.8L123 104L126.4 101L131 97.4L128 96H98Z',
      ),
    ],
    { line: 1, depth: 0 },
  ),
  form(
    '#fffaf0',
    'M101.4 100.6L104.8 109.4L108 101.8ZM122 101.6L125.2 108.4L127.6 99.8ZM97.6 103.6Q98 97 100 93.6Q102 98 101.8 105.4ZM127.6 104Q128 97.6 130 94.4Q131.4 99 130.4 102.4Z',
    [],
    { line: 0.7, depth: 1 },
  ),
]

/** A demon's face of the figure's skin. What lies `on` the skin has no line around it. */
const fiend = (eye: string, on: readonly Layer[] = []): readonly Layer[] => [
  ...ears,
  form('skin', FACE, [
    patch('shadeSkin', 'M80 48H137V68Q122 62 112 74Q100 66 90 80L88 96L80 96Z', 0.4),
    stroke(
      'lineSkin',
      'M89 91Q92 99 98 104M132 91Q132 97 130 101M111 60Q113 66 112 71M117 60Q116 66 117 71',
      1,
      'both',
      0.7,
    ),
    ridges('skin', 'M90 88Q94 93 100 94M127 92Q130 91 132 88', 3.4),
    ...on,
  ]),
  ...glare(eye),
  ...scowl,
  form(
    'skin',
    'M109 93.4C109.4 89.8 113 87 116 86.4C119.4 86.8 122.8 89.6 123.8 92.8C124.4 96 121.6 97.8 119 97.2Q116.4 98.8 113.4 97.4Q109.6 97.6 109 93.4Z',
    [patch('#2a1014', 'M110.6 95Q112.6 92.6 114.6 95.4ZM118.4 95.4Q120.6 92.6 122.4 94.8Z', 0.9)],
    { line: 0.8, depth: 1.8 },
  ),
]

/** Glowing cracks, as in cooling lava. */
const embers: readonly Layer[] = [
  stroke(
    '#ff7a1c',
    'M84 70L91 74L89 81L94 88L91 96M98 51L101 58L97 64M122 52L119 60L124 66M132 88L128 92L130 98M104 104L100 109M118 108L122 113',
    3,
    'both',
    0.85,
  ),
  stroke(
    '#ffe27a',
    'M84 70L91 74L89 81L94 88L91 96M98 51L101 58L97 64M122 52L119 60L124 66M132 88L128 92L130 98M104 104L100 109M118 108L122 113',
    1.1,
    'both',
  ),
]

/**
 * Both sockets are closed subpaths of one string, so a single patch fills them. The fires in
 * `bones` are centred inside them, at x 103 and x 125, and have to move with them.
 */
const SOCKETS =
  'M91.4 77.6C96 73.6 105 76 112.6 82.6C113.4 88.4 108.4 93 102 92.8C94.8 92.4 90.8 85 91.4 77.6ZM133.6 77C130 73.4 123.6 75.6 117.8 82C117 87.6 120.4 91.4 125 91.2C131 90.6 134.2 84.4 133.6 77Z'

/**
 * Joins a whole row into one form. `from` is the left edge of the first tooth and `width` the step
 * to the next, gap included, so six teeth from 101.6 at 4.2 each end at 126.3.
 */
const teeth = (top: number, bottom: number, from: number, count: number, width: number): Layer =>
  form(
    '#fff8e4',
    Array.from({ length: count }, (_, i) => {
      // With `from` 103.4 and `width` 4 the five left edges are 103.4, 107.4, 111.4, 115.4 and
      // 119.4.
      const x = from + i * width
      // Each tooth is half a unit narrower than its step, which leaves the gap. The sides stop one
      // unit short of `bottom` and the curve rounds off the rest: for 104 they end at 103, and the
      // control point at 104.8 pulls the tip down to 103.9.
      return `M${x} ${top}H${x + width - 0.5}V${bottom - 1}Q${x + width / 2} ${bottom + 0.8} ${x} ${bottom - 1}Z`
    }).join(''),
    [],
    { line: 0.6, depth: 0.8 },
  )

/**
 * `satisfies` checks the layers yet keeps the exact keys, so a misspelt head fails to compile.
 * `lava` brings neither skull nor hair, and whoever uses it adds what belongs around the head. In
 * `chisels` the long teeth follow `snarl`, so they hang over lip and chin. In `bones` the sockets
 * must follow the cranium, and the fires the sockets; each fire is a wide glow of 3.6 times the
 * radius, 14.4 for 4, under a small bright core.
 */
export const demonHeads = {
  demon: [...h.skull, ...fiend('#ffb02a'), ...snarl, ...h.wild],
  greenEyed: [...h.skull, ...fiend('#5ae06a'), ...snarl, ...h.wild],
  lava: [...fiend('#ff8a1c', embers), ...snarl],
  /** His two front teeth are three feet long. */
  chisels: [
    ...h.skull,
    ...fiend('#ffb02a'),
    ...snarl,
    form(
      '#fff6dc>#d9bf8c',
      'M103 101.4L104.6 141Q109.4 145.4 113 140L114.4 101.4Z',
      [stroke('#8a6a3c', 'M106 106L107 138M110.4 106L110.6 138', 0.8, 'both', 0.6)],
      { line: 0.9, depth: 2.4 },
    ),
    form(
      '#fff6dc>#d9bf8c',
      'M118 101.4L119.4 138.6Q123.4 142.4 126.6 137L127.8 99.6Z',
      [stroke('#8a6a3c', 'M121 106L122 135', 0.8, 'both', 0.6)],
      { line: 0.9, depth: 2.2 },
    ),
    ...h.wild,
  ],
  /** A skull in whose sockets a ghost's fire burns. */
  bones: [
    patch('#1f1417', 'M97 94H130L126 110H102Z'),
    form(
      '#efe2c2>#c2ac82',
      'M94.4 95L98 112Q112 121 126 111.4L131.4 93.6L128 93L124 105Q112 111 102.4 106.6L98 94Z',
      [stroke('#6a5434', 'M112 114Q113 116 112.4 118', 0.8)],
      { line: 0.9, depth: 2.4 },
    ),
    teeth(103.4, 108.4, 103.4, 5, 4),
    form(
      '#f8efd6>#d6c298',
      'M77 78C75 54 88 40.4 108 40.4C128 40.4 139.6 55 138.6 76C138.4 84 135.6 88.6 133 91.4C132.8 95.4 131 98 128 98.6L126 100.6H101L98.4 98.6C92 98.4 88 96 86 92.4C80 90.4 77.4 85.4 77 78Z',
      [
        patch('#7a6040', 'M77 76Q84 90 98 94L99 100H84L72 84ZM136 78Q134 90 127 94L129 100L140 88Z', 0.35),
        stroke('#6a5434', 'M95 44L99 52L95 57L99 64M99 52L104 54M131 54L127 60L130 65', 1, 'tail', 0.8),
        ridges('#ffffff', 'M86 62Q92 48 106 46', 4),
        stroke('#7a6040', 'M88 74Q100 68 113 78M116.6 77Q124 69 136 73', 2, 'both', 0.5),
      ],
    ),
    patch('#1f1417', SOCKETS),
    patch('#1f1417', 'M115.4 87L120 95.6Q115.6 98.6 111.6 95Z'),
    teeth(98, 104, 101.6, 6, 4.2),
    ...[
      [103, 84.6, 4],
      [125, 83.8, 3.4],
    ].flatMap(([x = 0, y = 0, radius = 0]) => [
      shine('#5affc0', x, y, radius * 3.6, 0.75),
      shine('#eafff4', x, y, radius, 1),
    ]),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
