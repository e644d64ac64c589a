/*
 * Builds pieces of armour as lists of layers, once, when the module loads; painting them happens
 * later, when a layer is called with a context and dyes. In a list the order is the stacking
 * order, the first lying lowest. Most layers are forms: a dye, an outline, the marks drawn on it
 * and options for line and depth. Their coordinates are already those of the doll, so pieces fit
 * together by number, while the beast's face is drawn around 0, 0 and moved to its place.
 */
import { oval } from '../../doll.ts'
import { hem, plates, scales } from './patterns.ts'
import { folds, form, type Layer, patch, ridges, stroke } from './pen.ts'

// Armour, limb by limb, in the drawing of the doll "person".

/** A beast's face in relief, about 20 across, as buckles and shoulder plates have it. */
export const beastFace = (x: number, y: number, scale = 1): Layer => {
  // Made once for each call of beastFace and kept by the layer it returns, so a repaint builds no
  // shapes anew.
  const draw = [
    form(
      'gold',
      'M-10 -6C-8 -11 -3 -9 0 -9C3 -9 8 -11 10 -6C11 0 8 3 7 6C4 10 -4 10 -7 6C-8 3 -11 0 -10 -6Z',
      [
        stroke('#4a2c10', 'M-8 -5Q-4 -7 -1.4 -2.6M8 -5Q4 -7 1.4 -2.6M-6 4Q0 7.4 6 4M-1.6 1Q0 2.6 1.6 1', 1.4),
        patch('#4a2c10', 'M-6.6 -2.4Q-4 -3.4 -2.4 0Q-5.6 1 -6.6 -2.4ZM6.6 -2.4Q4 -3.4 2.4 0Q5.6 1 6.6 -2.4Z'),
        patch('#fff6dc', 'M-4 4.6L-3 8L-2 5.2ZM4 4.6L3 8L2 5.2Z'),
      ],
      { line: 0.7, depth: 2 },
    ),
  ]
  // Moving comes before scaling, so x and y stay in the doll's units: at 107, 154 with a scale of
  // 0.74 the left edge of -10 lands at 99.6. The restore keeps both from reaching the next layers.
  return (ctx, dyes) => {
    ctx.save()
    ctx.translate(x, y)
    ctx.scale(scale, scale)
    for (const layer of draw) layer(ctx, dyes)
    ctx.restore()
  }
}

/**
 * The cloth at the neck lies lowest, then breastplate, mirror, belt and buckle. On the breastplate
 * a plain patch covers the upper part of the bands, and the first gold hem follows the lower
 * border of that patch, so the two curves must move together. The mirror's gold rim and its inner
 * disc share the centre 106.6, 127: 96.6 + 10 and 99.4 + 7.2.
 */
export const armourTorso: readonly Layer[] = [
  form(
    'sash',
    'M90 94L114 94L120 108L104 118L84 109Z',
    [folds('sash', 'M94 98Q104 108 114 98M90 104Q104 114 118 104', 2.4, 'both')],
    { line: 0.8, depth: 2 },
  ),
  form(
    'steel',
    'M76 115C83 107 91 106 97 108Q105 114 113 107C119 106.4 124 109 127 113.6C128.6 122 126.6 134 126.6 144L127 150C110 155 92 155 75 150L75.6 142C75 134 74 122 76 115Z',
    [
      ...plates([74, 124, 56, 30], 7),
      patch('steel', 'M72 104H130V122Q104 132 72 122Z', 0.9),
      ridges('steel', 'M82 112Q78 118 78 124M116 112Q122 116 122 122', 3),
      ...hem('gold', 'M75 121.6Q104 132 128 120.6', 3.2, '#fff0c0'),
      ...hem('gold', 'M80 111Q92 105 97 108Q105 114.6 113 107Q120 107 125 112', 3, '#fff0c0'),
    ],
  ),
  // the mirror over the heart
  form(
    'gold',
    'M96.6 127a10 10 0 1 0 20 0a10 10 0 1 0 -20 0Z',
    [
      patch('robe', 'M99.4 127a7.2 7.2 0 1 0 14.4 0a7.2 7.2 0 1 0 -14.4 0Z'),
      patch('#ffffff', 'M104 121.6Q110 120 112 125Q107 123 104 121.6Z', 0.6),
    ],
    { line: 0.8, depth: 2.4 },
  ),
  form(
    'leather',
    'M74.6 147Q100 153 127 146.6L127.6 158Q102 163.6 74.4 158Z',
    [stroke('gold', 'M75 149.6Q100 155.4 127 149.2M75 155.6Q100 161.4 127.4 155.4', 1, 'even')],
    { line: 0.8, depth: 2 },
  ),
  beastFace(107, 154, 0.74),
]

/**
 * A cloth sleeve with two steel plates over it. The lower plate comes first so that the upper one,
 * ending near y 125, overlaps its top like a roof tile. The sleeve's edge names just its two
 * sides: the plates hide the shoulder, and the elbow has to stay without a line.
 */
export const pauldron: readonly Layer[] = [
  form(
    'robe',
    'M73 121C72 109 79 104.6 87 105.6C95.6 107 99 114 98 124L97.4 145C94 153.4 79 153.4 74.4 146C71.6 138 72 129 73 121Z',
    [folds('robe', 'M97 139Q86 142 78 134M92 150Q84 148 77 143', 3.4)],
    { edge: 'M74.6 147C71.6 138 72 129 73 121M98 124L97.4 146' },
  ),
  form(
    'steel',
    'M70.4 134Q69 122 73 114H99Q102 122 100.6 133Q85 142 70.4 134Z',
    [scales('#1d1a22', [68, 112, 36, 26], 6.4), ...hem('gold', 'M70 132.6Q85 140 101 131.8', 3, '#fff0c0')],
    { line: 0.9, depth: 3 },
  ),
  form(
    'steel',
    'M69.4 121C68 108 77 104.2 87 104.8C97 106 103 111 101.4 121.6Q85 129 69.4 121Z',
    [ridges('steel', 'M75 112Q85 106 96 111', 3), ...hem('gold', 'M69 119.6Q85 127.6 102 120.2', 3, '#fff0c0')],
    { line: 0.9, depth: 3 },
  ),
  beastFace(87.4, 115.4, 0.66),
]

/**
 * The far side makes do with one plate and no beast's face, in the dyes that end in Far. The
 * sleeve's outline repeats FAR_ARM of the plain arms point for point, so a change to one belongs
 * in the other too.
 */
export const farPauldron: readonly Layer[] = [
  form(
    'robeFar',
    'M107 121C107 110 112 106.6 119.6 107.4C128 109 130.6 114 130 124L129.4 145C126 152 112 152 108.4 146C105.6 138 106 129 107 121Z',
    [],
    { edge: 'M108.4 146C105.6 138 106 129 107 121M130 124L129.4 146' },
  ),
  form(
    'steelFar',
    'M105 128C103.6 112 110 106.8 119.6 107.2C130 108.6 134 114 133 128Q119 136 105 128Z',
    [scales('#1d1a22', [102, 118, 36, 16], 6.4), ...hem('gold', 'M104.6 126.6Q119 134.4 133.4 126.6', 3, '#fff0c0')],
    { line: 0.9, depth: 3 },
  ),
]

/**
 * The skirt under the plates. Its waist corners, 75.4 146 and 126.4 146, are also where the two
 * steel plates begin, so moving them here alone would open a gap.
 */
const SHAPE =
  'M75.4 146C71 160 64 174 60 185C68 190 76 190 84 188.6L92 196Q100 199 108 196.4L116 189Q128 190 139.6 184C134 170 129 158 126.4 146C110 151 92 151 75.4 146Z'

/**
 * At the waist the steel plates leave free x 96.4 to 108, and the sash, from 97.6 to 107.4, hangs
 * in that space. Towards the hem the plates draw apart to about 91 and 113, so robe shows on both
 * sides of the sash. The sash comes last and, with its point at 206, hangs lower than the robe.
 */
export const tassets: readonly Layer[] = [
  form('robe>robeDeep', SHAPE, [folds('robe', 'M98 152Q96 180 94 198M106 152Q108 180 108 198', 5)]),
  form(
    'steel',
    'M75.4 146C71 160 64 172 61 182Q76 188 91 184.6L96.4 150Q86 149.6 75.4 146Z',
    [
      ...plates([58, 152, 42, 34], 7),
      ridges('steel', 'M80 152Q74 168 70 182', 3),
      ...hem('gold', 'M60.6 180.6Q76 186.6 91.4 183.4L96.6 150', 3.2, '#fff0c0'),
    ],
    { line: 0.9, depth: 3 },
  ),
  form(
    'steel',
    'M126.4 146C129 156 134 170 138.4 181.4Q125 187 112.6 184.4L108 150Q118 149.6 126.4 146Z',
    [
      ...plates([106, 152, 34, 34], 7),
      ridges('steel', 'M122 152Q128 168 132 180', 3),
      ...hem('gold', 'M139 180Q125 185.6 112.4 183.2L107.8 150', 3.2, '#fff0c0'),
    ],
    { line: 0.9, depth: 3 },
  ),
  form(
    'sash',
    'M97.6 150L95 200L102 206L109.6 200L107.4 150Z',
    [
      folds('sash', 'M101 152Q100 180 100.4 202M104.6 152Q105 180 105 202', 2.4),
      ...hem('trim', 'M94.6 198L102 204L110 198', 2.6),
    ],
    { line: 0.8, depth: 2.4 },
  ),
]

/** A round plate over the elbow. */
const couter = (dye: string, x: number): Layer =>
  form(
    dye,
    oval(x, 143, 9.4, 9),
    [stroke('gold', oval(x, 143, 7.6, 7.2), 1.6, 'even'), form('gold', oval(x, 143, 2.8), [], { line: 0.6, depth: 1 })],
    { line: 0.9, depth: 2.6 },
  )

/** Adds the plates over a forearm of cloth. */
export const vambrace: readonly Layer[] = [
  couter('steel', 86),
  form(
    'steel',
    'M74.6 148Q86 154 97 147.6L94.4 173Q86 177.4 77.4 173Z',
    [
      scales('#1d1a22', [72, 152, 28, 16], 6),
      ridges('steel', 'M90 152L89 172', 3),
      ...hem('gold', 'M74.6 149.4Q86 155.4 97 149', 2.8, '#fff0c0'),
      ...hem('gold', 'M77 171.4Q86 175.8 94.8 171.2', 2.8, '#fff0c0'),
    ],
    { line: 0.9, depth: 3 },
  ),
]
/**
 * The elbow plate goes first: it is centred on y 143 and reaches down to 152, and the forearm
 * plate, whose corners start at 148, covers its lower rim. There is neither sleeve nor hand here,
 * so these layers have to be painted over a forearm.
 */
export const farVambrace: readonly Layer[] = [
  couter('steelFar', 118.6),
  form(
    'steelFar',
    'M107.8 148Q118 154 129 147.6L126 171Q118 175 110.8 171Z',
    [
      scales('#1d1a22', [104, 152, 28, 16], 6),
      ...hem('gold', 'M107.6 149.4Q118 155.4 129 149', 2.8, '#fff0c0'),
      ...hem('gold', 'M110.6 169.4Q118 173.4 126.4 169.2', 2.8, '#fff0c0'),
    ],
    { line: 0.9, depth: 3 },
  ),
]
