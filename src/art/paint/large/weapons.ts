/*
 * Builds the weapons as plain lists of layers, in one set of coordinates where the fist sits near
 * 85, 177. Small builders turn colours or outlines into layers, and finished weapons are put
 * together by spreading those lists into one another and adding ornaments on top. The bows are
 * drawn level at first and then go through `held`, while the others are drawn straight where they
 * lie. Everything is built once, when the module loads, so weapons that share a part share the
 * same layers.
 */
import { inscription } from './headgear.ts'
import { stitched } from './patterns.ts'
import { bead, form, type Layer, patch, placed, shine, stroke } from './pen.ts'
import { shaft, tassel, wraps } from './shafts.ts'

// Weapons that cut, strike and shoot, lying across the fist.

/** Puts a bow into the fist by its grip, turned so that its upper end keeps away from the face. */
const held = (...layers: readonly Layer[]): readonly Layer[] => [
  placed(85, 177, 0.94, 16, placed(-85, -191, 1, 0, ...layers)),
]

/**
 * Every part is mirrored about x = 85: the string runs from 22 to 148, the grip from 72 to 98, and
 * the bindings at 46 and 56 answer those at 124 and 114. The test `x < 80` makes the bindings lean
 * outwards, so 46 goes down to 41 and 114 to 119. The middle of the grip is at 85, 191, the point
 * that `held` first shifts to the origin, so that turning and scaling leave it in the fist. Move
 * the grip and those two numbers in `held` must follow.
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
 * Steel of one colour with a bright part, so that blades made here match. `edge` is a closed
 * outline of its own and isn't derived from `d`; whoever reshapes a blade has to change both. For
 * the sword it is the upper half: it shares the points 104, 170 and 190, 170.6 and the tip at 204,
 * 176 with the blade, then returns along the middle line.
 */
const blade = (d: string, edge: string): Layer =>
  form('#c3ccd6', d, [patch('#ffffff', edge, 0.65)], { line: 0.9, depth: 2.4 })

/**
 * The plain sword that the demon and star swords start from; the maiden's has a hilt and blade of
 * its own. The grip spans x 68 to 98, around the fist, and the blade begins at 104, which leaves a
 * gap of 6. The guard reaches from 97 to 108 and comes last, so that it bridges the gap and covers
 * both ends. Ornaments of the other swords are set along the middle line at y = 176 and have to
 * move with the blade.
 */
const sword: readonly Layer[] = [
  tassel(66, 177),
  form(
    '#5a2a24',
    'M68 172H98V180H68Z',
    [stroke('gold', 'M72 172L76 180M78 172L82 180M84 172L88 180M90 172L94 180', 1, 'even')],
    { line: 0.8, depth: 1.4 },
  ),
  blade('M104 170L190 170.6L204 176L190 181.4L104 182Z', 'M104 170L190 170.6L204 176H104Z'),
  form('gold', 'M97 162C104 164 108 170 108 176C108 182 104 188 97 190C100 182 100 170 97 162Z', [], {
    line: 0.8,
    depth: 2,
  }),
]

/**
 * The wraps at 52 and 62 and at 104 and 114 lie on either side of the fist, which would hide them
 * nearer to 85. The head follows the shaft in the list to lie over its far end, and the collar
 * from 146 to 180 comes last to cover the joint. The great axe spreads this same list and adds a
 * tassel, so a change here shows in both axes.
 */
const plainAxe: readonly Layer[] = [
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
]

/**
 * `satisfies` checks that each entry is a list of layers yet keeps the exact keys, so a misspelt
 * weapon name is a type error. Heads of the club and the hammer are drawn larger and then scaled
 * by 0.82 and shifted: the hammer's left edge at 140 lands at 140 × 0.82 + 34 = 148.8, short of
 * the shaft's end at 166, so no gap shows. The star sword lists its seven points twice, in the
 * line and in the beads, and both must change together. The defaults in the `map` callbacks would
 * only count for an incomplete row.
 */
export const weapons = {
  sunBow: held(
    ...bow('#b33a28', '#e8b84a', '#3a2426'),
    ...stitched('sun', '#ffe09a', [60, 192, 0.36], [110, 192, 0.36]),
  ),
  ghostBow: held(shine('#7dff9a', 86, 184, 60, 0.3), ...bow('#3a4a44', '#9adf9a', '#241f30')),
  featherBow: held(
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
  ),
  plainAxe,
  greatAxe: [...plainAxe, tassel(40, 178)],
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
      placed(171, 175, 1, 90, inscription('山', 0, 0, 24, '#a8261c')),
    ),
  ],
  demonSword: [...sword, ...stitched('trigram', '#a8302a', [122, 176, 0.5], [140, 176, 0.5], [158, 176, 0.5])],
  /** With the seven stars of the Dipper in its blade. */
  starSword: [
    ...sword,
    stroke('#a8302a', 'M116 178L128 175L140 176L152 178L158 173L176 173.6L172 179L152 178', 0.8, 'even'),
    ...[
      [116, 178],
      [128, 175],
      [140, 176],
      [152, 178],
      [158, 173],
      [176, 173.6],
      [172, 179],
    ].map(([x = 0, y = 0]) => bead('#f6c84a', x, y, 1.9)),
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
} satisfies Readonly<Record<string, readonly Layer[]>>
