/*
 * Builds a table of held things, each a list of layers drawn lying flat and pointing right, with
 * most handles running along the line y = 176. Shaft and wraps make the pole and its bindings
 * around that line, while bow, blade and orb supply bodies that several entries dress with their
 * own colours and details. List order is stacking order, so a part that must cover a joint, such
 * as a ferrule over the root of an axe head, comes after what it covers. Tassels, the gourd and
 * the banner go through hanging, which turns them against the tilt of the thing when it is held.
 * Some heads are drawn at a larger size and brought to the pole by placed.
 */
import { inscription } from './headgear.ts'
import { hem, stitched } from './patterns.ts'
import { bead, form, type Layer, patch, placed, ridges, shine, stroke } from './pen.ts'

// What a figure holds, lying across the fist, in the drawing of the small figure.

const shaft = (from: number, to: number, dye = '#7b4a2c', width = 6): readonly Layer[] => [
  form(
    dye,
    `M${from} ${176 - width / 2}H${to}V${176 + width / 2}H${from}Z`,
    [
      stroke('#2a1512', `M${from + 6} 177.4H${to - 8}M${from + 30} 175H${to - 40}`, 0.7, 'both', 0.5),
      stroke('#ffffff', `M${from + 4} 174.6H${to - 4}`, 0.8, 'both', 0.35),
    ],
    { line: 0.8, depth: 1.4 },
  ),
]
/**
 * Makes one binding for each x given, 7 units wide, with two thread lines at x + 2.3 and x + 4.7.
 * Places 10 apart, such as 52 and 62, leave a gap of 3; closer than 7 they would overlap. The
 * height is fixed from 172.4 to 179.6 and does not follow the shaft's width: on a shaft 5.4 wide
 * the binding stands out by 0.9 on either side, while on the club's shaft, 9 wide, the wood shows
 * beyond it by the same amount. It has to follow shaft in the list, or the pole would hide it.
 */
const wraps = (dye: string, ...places: readonly number[]): readonly Layer[] =>
  places.map(x =>
    form(
      dye,
      `M${x} 172.4H${x + 7}V179.6H${x}Z`,
      [stroke('#2a1512', `M${x + 2.3} 172V180M${x + 4.7} 172V180`, 0.6, 'even', 0.6)],
      { line: 0.6, depth: 1 },
    ),
  )

/** What hangs down from a held thing: at rest that points up and ahead. */
const hanging = (x: number, y: number, ...layers: readonly Layer[]): Layer => placed(x, y, 1, 60, ...layers)

/**
 * Here x, y is the point of attachment, and the rest is drawn downwards from there in its own
 * coordinates: cord from 0 to 8, bead around 8, tuft from 10 to a ragged end at 32. The bead hides
 * the end of the cord, and the tuft starts just inside the bead's lower rim so that no gap shows.
 * Hanging turns all this by 60 degrees, so on the flat drawing the tassel slants back towards the
 * grip end; once the thing is tilted up by the same angle, it points straight down. The dye
 * colours cord and tuft, while the bead stays green.
 */
const tassel = (x: number, y: number, dye = 'red'): Layer =>
  hanging(
    x,
    y,
    stroke(dye, 'M0 0V8', 1.2, 'even'),
    bead('#7fc4a4', 0, 8, 2.4),
    form(
      dye,
      'M-1.4 10H1.4L5 30L2 27L0 32L-2 27L-5 30Z',
      [stroke('#2a1512', 'M0 12V28M-1 14L-3 27M1 14L3 27', 0.6, 'both', 0.5)],
      { line: 0.6, depth: 1.4 },
    ),
  )

/**
 * Everything mirrors around x = 85: the string runs from 22 to 148, the grip from 72 to 98, and
 * the four ties stand at 46, 56, 114 and 124. Keep such pairs adding up to 170 when moving a part.
 * The string comes first so that the limbs cover its ends. The tip shapes repeat the end curves of
 * the wood, so a change to those ends has to be made in both paths. The test x < 80 only tells
 * left from right: the tie at 46 slants out to 41, the one at 124 to 129. The tip dye also colours
 * the ties.
 */
const bow = (wood: string, tip: string, mid: string): readonly Layer[] => [
  stroke('#fffaf0', 'M22 172H148', 1, 'even'),
  form(
    wood,
    'M16 170C24 164 30 172 38 179C50 188 62 190 72 188C80 184 90 184 98 188C110 190 122 187 132 179C140 172 146 164 154 170C158 174 152 177 148 176C140 182 128 196 104 197C94 193 78 193 68 197C44 196 30 183 22 176C18 177 12 174 16 170Z',
    [
      stroke('#ffffff', 'M28 172Q48 190 72 189M142 172Q122 190 98 189', 1.4, 'both', 0.4),
      stroke('#2a1512', 'M26 176Q46 195 70 194M144 176Q124 195 100 194', 1, 'both', 0.5),
    ],
    { line: 0.9, depth: 3 },
  ),
  form(
    tip,
    'M16 170C22 165 27 169 32 174L27 180L22 176C18 177 12 174 16 170ZM154 170C148 165 143 169 138 174L143 180L148 176C152 177 158 174 154 170Z',
    [],
    { line: 0.7, depth: 2 },
  ),
  form(mid, 'M72 184H98V198H72Z', [stroke('#2a1512', 'M76 184L82 198M82 184L88 198M88 184L94 198', 0.9, 'even', 0.6)], {
    line: 0.8,
    depth: 2,
  }),
  ...[46, 56, 114, 124].map(x => stroke(tip, x < 80 ? `M${x} 183L${x - 5} 194` : `M${x} 183L${x + 5} 194`, 2, 'even')),
]

/**
 * Takes two outlines in the same coordinates: d for the whole blade and edge for the part that
 * catches the light. The edge has to share its outer corners with d, or the white would miss the
 * rim. In the two straight swords it is the upper half, closed along y = 176, which leaves the
 * lower half in plain steel and makes a ridge appear between them. The curved waterBlade lights
 * its lower rim instead. The steel colour is fixed, so warBlade, which needs a dye pair and extra
 * strokes, calls form directly.
 */
const blade = (d: string, edge: string): Layer =>
  form('#c3ccd6', d, [patch('#ffffff', edge, 0.65)], { line: 0.9, depth: 2.4 })

/**
 * The ball is centred at 120, 172 with radius 19, so it reaches from x = 101 to 139 and from y =
 * 153 to 191. Its outline is two half circles because a path arc that ends where it starts draws
 * nothing. The wide glow comes first, behind the ball, and shares its centre. Layers passed as
 * inside use the same coordinates, not ones relative to the ball, and should keep within those
 * limits. They go above the soft light but below the last white patch, so the gloss lies over the
 * moon's spots and over the flame alike.
 */
const orb = (dye: string, ...inside: readonly Layer[]): readonly Layer[] => [
  shine(dye, 120, 172, 40, 0.6),
  form(
    dye,
    'M101 172a19 19 0 1 0 38 0a19 19 0 1 0 -38 0Z',
    [
      shine('#ffffff', 127, 164, 16, 0.7),
      ...inside,
      patch('#ffffff', 'M122 159Q132 160 134 168Q128 164 122 159Z', 0.85),
    ],
    { line: 0.8, depth: 6 },
  ),
]

/**
 * Fans turn one shape around a pivot near the grip: featherFan has seven feathers from -8 to 64
 * degrees in steps of 12, flameFan nine ribs at 2 + i * 10, ending at 82. Odd and even ones differ
 * in dye so that neighbours stay distinct. Club and hammer heads are drawn large and scaled by
 * 0.82, so their numbers are not those of the shaft: x = 140 in the hammer's head lands at 34 +
 * 0.82 * 140 = 148.8, before the shaft's end at 166. In fiveStone, the facets all meet at 120,
 * 166; moving that point means editing every facet and the line drawing.
 */
export const held = {
  sunBow: [...bow('#b33a28', '#e8b84a', '#3a2426'), ...stitched('sun', '#ffe09a', [60, 192, 0.36], [110, 192, 0.36])],
  ghostBow: [shine('#7dff9a', 86, 184, 60, 0.3), ...bow('#3a4a44', '#9adf9a', '#241f30')],
  featherBow: [
    ...bow('#d8a860', '#5aa8d8', '#e8763a'),
    ...[
      [30, 182, 200],
      [142, 182, 160],
    ].map(([x = 0, y = 0, angle = 0]) =>
      placed(
        x,
        y,
        0.8,
        angle,
        form('#fff2dc>#e0763a', 'M0 0C-6 -6 -6 -18 0 -26C6 -18 6 -6 0 0Z', [], { line: 0.7, depth: 2 }),
      ),
    ),
  ],
  greatAxe: [
    ...shaft(26, 196, '#6a4028', 7),
    ...wraps('#a8302a', 52, 62, 104, 114),
    form(
      '#aeb9c2',
      'M146 170C140 152 144 138 152 128C178 124 198 136 206 154C194 156 186 164 182 172L182 181C186 190 194 196 204 199C196 214 178 220 158 214C148 208 144 196 147 182Z',
      [
        stroke('#ffffff', 'M154 130Q188 128 203 152M201 200Q184 217 160 212', 3, 'both', 0.8),
        stroke('#3a4048', 'M154 142Q176 142 186 156M156 202Q174 204 186 192', 1.2, 'both', 0.7),
        ...stitched('coil', '#6a4312', [166, 154, 0.8], [168, 196, 0.8]),
      ],
      { line: 1, depth: 4 },
    ),
    form('gold', 'M146 167H180V185H146Z', [stroke('#6a4312', 'M150 171L158 181L166 171L174 181', 1.2)], {
      line: 0.8,
      depth: 2,
    }),
    tassel(40, 178),
  ],
  featherFan: [
    ...[-8, 4, 16, 28, 40, 52, 64].map((angle, i) =>
      placed(
        88,
        177,
        1,
        angle,
        form(
          i % 2 ? '#ffffff>#9cc8dc' : '#f2f8fa>#6aa8c8',
          'M6 -3C20 -9 44 -8 58 0C44 8 20 8 6 3Z',
          [stroke('#3a5a6a', 'M8 0H56M22 0L30 -5M22 0L30 5M34 0L42 -5M34 0L42 5', 0.7, 'both', 0.6)],
          { line: 0.7, depth: 2 },
        ),
      ),
    ),
    form(
      '#3f87b6',
      'M84 170C96 168 108 178 106 192C98 196 88 192 84 184Z',
      [...stitched('wave', '#fff6dc', [96, 181, 0.7])],
      { line: 0.8, depth: 2 },
    ),
    ...shaft(62, 92, '#8a5a34', 5),
    tassel(64, 178),
  ],
  flameFan: [
    shine('#ff8ab0', 116, 200, 52, 0.35),
    ...Array.from({ length: 9 }, (_, i) =>
      placed(
        86,
        176,
        1,
        2 + i * 10,
        form(
          i % 2 ? '#f7d6de>#d9587a' : '#fbe6ea>#e07a94',
          'M8 -1.6L58 -6L60 0L58 6L8 1.6Z',
          [stroke('#8a2a44', 'M8 0H58', 0.7, 'even', 0.6)],
          { line: 0.6, depth: 1.4 },
        ),
      ),
    ),
    ...stitched('flower', '#fff6e8', [124, 190, 0.9], [112, 210, 0.8], [134, 208, 0.6]),
    form('#6a2a3a', 'M76 170L92 172L94 182L84 186Z', [], { line: 0.7, depth: 1.4 }),
    tassel(78, 178, '#d9485e'),
  ],
  palmFan: [
    ...shaft(58, 118, '#8a5f34', 5.4),
    ...wraps('#3f7f90', 62, 72),
    placed(
      112,
      181,
      0.76,
      16,
      form('#9cc47a>#4f8a5a', 'M0 0C4 -26 32 -38 68 -30C86 -24 100 -10 104 0C100 12 86 26 66 32C32 38 6 26 0 0Z', [
        stroke(
          '#2f5a3a',
          'M2 0H102M4 0Q30 -20 62 -28M4 0Q40 -12 86 -20M4 0Q30 20 62 30M4 0Q40 12 86 20',
          1.2,
          'both',
          0.8,
        ),
        stroke('#e6f2c0', 'M8 -4Q34 -24 64 -29M8 -4H96M8 4Q36 24 64 29', 1.2, 'both', 0.7),
        ...hem('#e8d08a', 'M0 0C4 -26 32 -38 68 -30C86 -24 100 -10 104 0C100 12 86 26 66 32C32 38 6 26 0 0', 3),
      ]),
    ),
  ],
  peachClub: [
    ...shaft(34, 160, '#8a5a34', 9),
    ...wraps('#5b3a22', 50, 60, 104),
    placed(
      26,
      36,
      0.82,
      0,
      form(
        '#a8703c>#6a4022',
        'M140 164C144 146 160 140 178 144C196 140 208 152 206 166C214 178 208 196 194 202C178 212 156 208 148 196C140 190 136 176 140 164Z',
        [
          stroke(
            '#3a2010',
            'M146 160Q172 150 202 162M144 176Q174 168 206 178M150 192Q174 184 202 192M168 174a7 5 0 1 0 14 0a7 5 0 1 0 -14 0',
            1.3,
            'both',
            0.7,
          ),
          stroke('#e0b070', 'M152 154Q172 146 194 152', 3, 'both', 0.6),
        ],
        { line: 1, depth: 5 },
      ),
      form(
        '#5a6470',
        'M156 142L164 141L168 208L160 208ZM190 145L197 148L199 199L192 202Z',
        [stroke('#d8e0e6', 'M160 148V202M194 152V196', 1, 'both', 0.7)],
        { line: 0.8, depth: 1.6 },
      ),
      ...[
        [176, 142, 20],
        [186, 138, 50],
        [206, 160, 90],
      ].map(([x = 0, y = 0, angle = 0]) =>
        placed(
          x,
          y,
          0.8,
          angle,
          form('#7aa84a', 'M0 2C-6 -3 -5 -12 0 -17C5 -12 6 -3 0 2Z', [], { line: 0.7, depth: 1.6 }),
        ),
      ),
      ...stitched('flower', '#f8b8c4', [172, 140, 0.7], [204, 158, 0.6]),
    ),
  ],
  stoneHammer: [
    ...shaft(34, 166, '#5a4a3c', 8),
    ...wraps('#a8302a', 50, 60, 106),
    placed(
      34,
      38,
      0.82,
      0,
      form(
        '#a8b2ac>#6a7672',
        'M146 144L192 140L204 152L202 202L190 210L148 206L140 194L142 154Z',
        [
          patch('#ffffff', 'M146 144L192 140L186 152L152 156Z', 0.28),
          stroke(
            '#2a3234',
            'M152 156L186 152L190 196L154 196ZM152 156L146 144M186 152L192 140M190 196L190 210M154 196L148 206M160 160L166 170L162 176',
            1,
            'both',
            0.6,
          ),
        ],
        { line: 1, depth: 4 },
      ),
      placed(171, 175, 1, 90, inscription('镇', 0, 0, 24, '#a8261c')),
    ),
  ],
  moon: [
    ...orb(
      '#cfdcf8',
      patch('#8fa6dc', 'M108 166Q116 160 122 168Q118 178 110 178ZM124 180Q132 176 134 182Q128 190 122 188Z', 0.35),
    ),
    stroke('#ffffff', 'M92 184C104 206 140 204 148 176M96 160C108 142 136 142 146 162', 1.8, 'both', 0.8),
  ],
  /** The stone of five colours with which she mended the sky. */
  fiveStone: [
    shine('#ffe9b0', 120, 170, 42, 0.6),
    form('#f4ecd8', 'M102 164L112 150L130 149L141 162L138 180L124 192L108 186Z', [
      patch('#4f9f86', 'M102 164L112 150L120 166Z', 0.85),
      patch('#d8654f', 'M112 150L130 149L120 166Z', 0.8),
      patch('#e8b84a', 'M130 149L141 162L120 166Z', 0.85),
      patch('#fbf5e6', 'M141 162L138 180L120 166Z', 0.9),
      patch('#4a5f8a', 'M138 180L124 192L120 166Z', 0.75),
      patch('#4f9f86', 'M124 192L108 186L120 166Z', 0.5),
      patch('#d8654f', 'M108 186L102 164L120 166Z', 0.55),
      stroke(
        '#fffaf0',
        'M102 164L120 166L112 150M130 149L120 166L141 162M138 180L120 166L124 192M108 186L120 166',
        1,
        'even',
        0.85,
      ),
      shine('#ffffff', 126, 158, 15, 0.7),
    ]),
    stroke('#fff6d8', 'M94 178C98 196 118 204 136 196M148 160C150 152 146 146 140 142', 1.6, 'both', 0.8),
  ],
  fireOrb: [
    ...orb(
      '#ff9a3a',
      patch(
        '#ffe27a',
        'M120 189C106 186 108 172 114 167C114 172 118 174 120 172C119 164 124 160 128 158C126 165 134 170 132 179C130 185 126 189 120 189Z',
        0.9,
      ),
    ),
    stroke(
      '#ffb43a',
      'M98 176C92 196 110 208 128 202M143 166C152 180 146 198 134 204M104 160C98 164 96 170 98 176',
      3,
      'tail',
    ),
    stroke('#ffe27a', 'M102 186C108 198 120 200 128 196M144 174C146 184 142 192 136 196', 1.6, 'tail'),
  ],
  demonSword: [
    tassel(66, 177),
    form(
      '#5a2a24',
      'M68 172H98V180H68Z',
      [stroke('gold', 'M72 172L76 180M78 172L82 180M84 172L88 180M90 172L94 180', 1, 'even')],
      { line: 0.8, depth: 1.4 },
    ),
    blade('M104 170L190 170.6L204 176L190 181.4L104 182Z', 'M104 170L190 170.6L204 176H104Z'),
    ...stitched('trigram', '#a8302a', [122, 176, 0.5], [140, 176, 0.5], [158, 176, 0.5]),
    form('gold', 'M97 162C104 164 108 170 108 176C108 182 104 188 97 190C100 182 100 170 97 162Z', [], {
      line: 0.8,
      depth: 2,
    }),
  ],
  maidenSword: [
    tassel(66, 177, '#3d8572'),
    form('#3d6a5a', 'M68 172H98V180H68Z', [stroke('gold', 'M72 172L76 180M80 172L84 180M88 172L92 180', 1, 'even')], {
      line: 0.8,
      depth: 1.4,
    }),
    blade('M104 171L194 171.6L208 176L194 180.4L104 181Z', 'M104 171L194 171.6L208 176H104Z'),
    stroke('#5a6a78', 'M108 176.4H190', 0.8, 'both', 0.7),
    form('gold', 'M96 166Q104 166 106 172L110 176L106 180Q104 186 96 186Q100 176 96 166Z', [], { line: 0.8, depth: 2 }),
  ],
  ladleStaff: [
    ...shaft(24, 178, '#5a4a44', 6),
    ...wraps('#8fb0b0', 56, 112),
    stroke('#5a4a44', 'M176 176C190 160 206 168 202 182C198 190 190 186 192 180', 5.4, 'even'),
    stroke('#b09a88', 'M178 174C190 162 203 169 200 181', 1.2, 'both', 0.7),
    // the gourd with the broth of oblivion
    hanging(
      164,
      179,
      stroke('#a8302a', 'M0 0V14', 1.3, 'even'),
      form(
        '#d8a04a>#9a5f24',
        'M0 12C5 12 6 18 3.4 21C13 24 15 37 8 43C3 47 -3 47 -8 43C-15 37 -13 24 -3.4 21C-6 18 -5 12 0 12Z',
        [inscription('忘', 0, 34, 12, '#5a1a14')],
        { line: 0.8, depth: 3 },
      ),
      stroke('#a8302a', 'M-4 21H4', 1.8, 'even'),
    ),
  ],
  herbStaff: [
    ...shaft(24, 176, '#8a6238', 6.6),
    ...wraps('#c9a25a', 56, 112),
    stroke('#6a4422', 'M172 176C186 158 212 164 210 182C206 196 188 194 190 182', 6, 'even'),
    stroke('#d0a468', 'M176 172C188 160 208 165 207 180', 1.4, 'both', 0.7),
    ...[
      [176, 168, -20],
      [190, 160, 10],
      [206, 166, 50],
      [212, 184, 110],
      [160, 172, -30],
    ].map(([x = 0, y = 0, angle = 0]) =>
      placed(
        x,
        y,
        0.72,
        angle,
        form('#7fb84a', 'M0 2C-7 -3 -7 -14 0 -20C7 -14 7 -3 0 2Z', [stroke('#2f5a2a', 'M0 0V-17', 0.8)], {
          line: 0.8,
          depth: 2,
        }),
      ),
    ),
    bead('#d8483a', 196, 180, 4.4),
    bead('#e8b83a', 184, 160, 3),
  ],
  fireSpear: [
    ...shaft(14, 186, '#a8302a', 5.4),
    ...wraps('#e8b84a', 40, 110, 124),
    form(
      'red',
      'M184 176C176 158 162 158 152 164C162 166 164 170 156 172C148 174 146 178 156 180C164 182 162 188 152 190C164 194 178 192 184 176Z',
      [stroke('#ffd98a', 'M180 174Q170 166 160 165M180 178Q170 186 160 188', 1.2, 'tail')],
      { line: 0.8, depth: 2 },
    ),
    blade(
      'M184 170C190 160 198 168 206 170L227 176L206 182C198 184 190 192 184 182Z',
      'M184 170C190 160 198 168 206 170L227 176H184Z',
    ),
    form(
      '#ffb43a>#e8482a',
      'M188 168C186 156 196 150 204 148C202 156 210 158 216 158C212 164 208 168 204 170ZM188 184C188 194 196 200 204 202C202 194 210 194 214 192C212 186 208 184 204 182Z',
      [],
      { line: 0.6, depth: 0 },
    ),
  ],
  spade: [
    ...shaft(24, 172, '#8a5f34', 7),
    ...wraps('#d8c9a6', 54, 112),
    form('#8a5f34', 'M18 166H26V186H18Z', [], { line: 0.8, depth: 1.4 }),
    form(
      '#9aa6ae',
      'M168 158L200 156C214 160 222 170 224 176C222 184 214 192 200 196L168 194Z',
      [
        stroke('#ffffff', 'M200 158Q220 166 222 176', 3, 'both', 0.8),
        stroke('#3a4048', 'M172 176H214M174 164H198M174 188H198', 1, 'both', 0.6),
      ],
      { line: 1, depth: 4 },
    ),
    form('gold', 'M162 164H174V188H162Z', [stroke('#6a4312', 'M165 168V184M170 168V184', 1)], { line: 0.8, depth: 2 }),
  ],
  waterBlade: [
    form(
      '#24404a',
      'M62 172H98V180H62Z',
      [stroke('#6fc0a8', 'M68 172L72 180M76 172L80 180M84 172L88 180', 1, 'even')],
      { line: 0.8, depth: 1.4 },
    ),
    tassel(62, 177, '#3f8a78'),
    blade(
      'M104 168C140 168 176 164 204 144C204 172 182 188 150 189L104 186Z',
      'M110 186Q176 190 203 148Q200 176 150 187Z',
    ),
    ...stitched('wave', '#2c5a60', [126, 177, 0.6], [146, 176, 0.6], [166, 172, 0.6]),
    form('gold', 'M96 162H105L108 176L105 191H96Z', [], { line: 0.8, depth: 2 }),
  ],
  warBlade: [
    form(
      '#3a2426',
      'M56 171.4H98V180.6H56Z',
      [stroke('#c8402c', 'M60 171L66 181M68 171L74 181M76 171L82 181M84 171L90 181', 1.4, 'even')],
      { line: 0.8, depth: 1.4 },
    ),
    tassel(56, 177),
    form(
      '#8a94a0>#4a4f5c',
      'M104 168C128 172 142 166 150 165L154 170L160 164L170 165L175 170L181 163C196 160 208 150 216 138C227 166 212 197 178 205C150 209 126 201 104 196Z',
      [
        patch('#ffffff', 'M112 196Q204 208 217 146Q222 194 176 203Z', 0.6),
        stroke('#c8402c', 'M110 180Q150 186 198 166', 2.4, 'both', 0.9),
        ...stitched('flame', '#c8402c', [182, 182, 0.8]),
      ],
      { line: 1, depth: 3 },
    ),
    form('gold', 'M94 158L108 162L110 176L108 194L94 196L100 176Z', [], { line: 0.8, depth: 2 }),
  ],
  trident: [
    ...shaft(14, 178, '#3a3040', 6),
    ...wraps('#a8302a', 50, 112),
    form(
      '#98a2b0',
      'M172 170C174 152 196 148 220 150L206 160C196 159 188 162 188 170L212 171L228 176L212 181L188 182C188 190 196 193 206 192L220 202C196 204 174 200 172 182Z',
      [stroke('#ffffff', 'M178 166Q186 154 210 152M190 174H222', 1.8, 'both', 0.8)],
      { line: 0.9, depth: 2.4 },
    ),
    form('gold', 'M164 168H176V184H164Z', [], { line: 0.8, depth: 2 }),
    tassel(168, 184),
  ],
  /** Calls wandering souls; it hangs from the end of its pole. */
  soulBanner: [
    ...shaft(30, 194, '#3a3440', 5.4),
    ...wraps('#fbf8f0', 54, 112),
    hanging(
      188,
      178,
      stroke('#2b2730', 'M-15 2L0 -4L15 2', 1, 'even'),
      ...[-15, 15].map(x =>
        form(
          '#f3efe6',
          `M${x - 3} 4H${x + 3}L${x + 2.4} 44L${x} 39L${x - 2.4} 45Z`,
          [stroke('#8f8a9a', `M${x} 8V36`, 0.7)],
          { line: 0.6, depth: 1 },
        ),
      ),
      form(
        '#fbf8f0',
        'M-10 3H10V60L5 55L0 62L-5 55L-10 60Z',
        [
          inscription('引魂', 0, 18, 14, '#26222c'),
          ...hem('#2b2730', 'M-10 5.4H10', 4, '#e8e4da'),
          stroke('#b3261f', 'M-8 10V54M8 10V54', 0.8, 'even'),
        ],
        { line: 0.8, depth: 2 },
      ),
      form('#2b2730', 'M-18 0H18V4H-18Z', [], { line: 0.6, depth: 1 }),
    ),
    bead('#a8302a', 196, 176, 4.4),
  ],
  goldBrush: [
    ...shaft(44, 150, '#6a3a24', 6.4),
    ...wraps('#e8b84a', 60, 110),
    form('gold', 'M146 169H156V183H146Z', [], { line: 0.8, depth: 2 }),
    form(
      '#fbf5e6',
      'M155 168C172 162 186 170 202 176C186 182 172 190 155 184Z',
      [
        patch('#1d1820', 'M176 166Q192 172 202 176Q190 182 176 186Q182 176 176 166Z'),
        stroke('#6a5f58', 'M158 172Q172 169 186 173M158 180Q172 183 186 179', 0.8, 'both', 0.6),
      ],
      { line: 0.8, depth: 2.4 },
    ),
    shine('#ffe9a0', 192, 176, 20, 0.4),
    tassel(46, 177),
  ],
  blushBrush: [
    ...shaft(44, 150, '#4a2040', 6),
    ...wraps('#e8788a', 60, 110),
    form('gold', 'M146 169H156V183H146Z', [], { line: 0.8, depth: 2 }),
    form(
      '#fbe6ea',
      'M155 168C172 162 186 170 202 176C186 182 172 190 155 184Z',
      [
        patch('#c8304a', 'M174 165Q192 172 202 176Q190 182 174 187Q180 176 174 165Z'),
        stroke('#8a4a5a', 'M158 172Q172 169 186 173M158 180Q172 183 186 179', 0.8, 'both', 0.6),
      ],
      { line: 0.8, depth: 2.4 },
    ),
    stroke('#c8304a', 'M204 178C214 188 206 200 196 198M208 170Q220 168 222 158', 2.2, 'tail', 0.85),
    tassel(46, 177, '#c8304a'),
  ],
  umbrella: [
    ...shaft(50, 206, '#6a4a34', 5),
    stroke('#6a4a34', 'M52 176C42 176 40 186 48 188', 4, 'even'),
    placed(
      28,
      36,
      0.84,
      0,
      form(
        '#f2f6fb>#5a8fd8',
        'M160 128C190 134 212 152 216 176C212 200 190 218 160 226C168 214 166 206 160 200C168 192 168 184 162 176C168 168 168 160 160 152C166 146 168 138 160 128Z',
        [
          stroke(
            '#2a4a7a',
            'M214 176Q190 150 160 128M214 176Q190 162 160 152M214 176H162M214 176Q190 190 160 200M214 176Q190 202 160 226',
            1,
            'both',
            0.8,
          ),
          ...stitched('wave', '#ffffff', [188, 160, 0.8], [188, 190, 0.8], [176, 176, 0.7]),
          ridges('#ffffff', 'M180 140Q202 154 208 172', 3),
        ],
        { line: 0.9, depth: 3 },
      ),
      bead('gold', 214, 176, 3.4),
      ...[
        [156, 136],
        [152, 160],
        [154, 186],
        [156, 212],
      ].map(([x = 0, y = 0]) => patch('#9cc8f4', `M${x} ${y}C${x - 8} ${y - 3} ${x - 8} ${y + 5} ${x} ${y}Z`, 0.9)),
    ),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
