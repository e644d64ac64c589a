/*
 * Draws things held in the fist as lists of layers, most of them strung along the line y 176,
 * where `shaft` centres its rod. A typical list starts with the shaft, adds wraps, then the
 * working end, then what dangles, so that later pieces cover the joints of earlier ones. `orb`
 * does the same for round things, with the caller's layers between the inner shine and the
 * highlight. Pieces made with `hanging` or `tassel` look up the turn of the limb when they are
 * painted, not when the list is built, so they hang straight only while `drawTurned` is running.
 */
import { inscription } from './headgear.ts'
import { hem, stitched } from './patterns.ts'
import { bead, form, type Layer, patch, placed, ridges, shine, stroke } from './pen.ts'
import { hanging, shaft, tassel, wraps } from './shafts.ts'

// Fans, orbs, staffs, brushes and tools, lying across the fist.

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
 * The fans repeat one blade around a pivot: `flameFan` turns nine by 2 + i * 10, from 2 to 82
 * degrees, and odd and even blades differ in dye so that neighbours stand apart. The circle in
 * `orb` is two half arcs, since an arc that ends where it starts draws nothing. In `fiveStone`
 * seven facets meet at 120 166, and each corner of the outline occurs again in two facets and in
 * the white seams, so all of these move together. The defaults in `[x = 0, y = 0, angle = 0]`
 * satisfy the type checker; the rows are complete.
 */
export const tools = {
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
  ladleStaff: [
    ...shaft(13, 178, '#5a4a44', 6),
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
        [inscription('茶', 0, 34, 12, '#5a1a14')],
        { line: 0.8, depth: 3 },
      ),
      stroke('#a8302a', 'M-4 21H4', 1.8, 'even'),
    ),
  ],
  herbStaff: [
    ...shaft(13, 176, '#8a6238', 6.6),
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
  /** A short staff wound with white paper; its touch loosens the soul. */
  mourningStaff: [
    ...shaft(40, 196, '#3a3440', 6.4),
    ...wraps('#fbf8f0', 58, 100),
    ...Array.from({ length: 11 }, (_, i): Layer => {
      // Gives the paper strips uneven lengths that are the same on each run, which random numbers
      // would not be. The sine takes radians, and steps of 2.4 make neighbours differ widely:
      // strips 0 to 3 come out at about 30, 35.4, 22 and 36.3. The result stays between 22 and 38.
      // It has to stay well above 5, because the notch at the foot is cut at `length - 4` and the
      // crease inside ends at `length - 5`.
      const length = 30 + 8 * Math.sin(i * 2.4)
      // Strips start 7.6 apart, from x 112 to 188, and are 6.8 wide at the top, so a narrow gap is
      // left between them. Their path is in local coordinates with 0 0 at the staff, and `hanging`
      // keeps them upright when the arm is turned. For length 30 the sides bend by control points
      // at 12 and 18, the two corners of the foot lie at 30 and the notch between them at 26. The
      // white winding comes after the strips in the list, so it covers the ends where they are
      // fixed.
      return hanging(
        112 + i * 7.6,
        176,
        form(
          i % 2 ? '#ffffff' : '#e9e5dc',
          `M-3.4 0C-6 ${length * 0.4} -1 ${length * 0.6} -4 ${length}L0 ${length - 4}L4 ${length}C6 ${length * 0.6} 1 ${length * 0.4} 3.4 0Z`,
          [stroke('#8f8a9a', `M0 3Q-2 ${length * 0.5} 0 ${length - 5}`, 0.7)],
          { line: 0.7, depth: 1.4 },
        ),
      )
    }),
    form(
      '#fbf8f0',
      'M108 171.4Q150 168.6 192 171.4L196 176L192 180.6Q150 183.4 108 180.6Z',
      [
        stroke(
          '#8f8a9a',
          'M112 181L120 171M122 182L130 170.4M132 182L140 170M142 182L150 170M152 182L160 170M162 182L170 170.4M172 182L180 171M182 181L189 171.6',
          0.9,
          'even',
          0.8,
        ),
      ],
      { line: 0.8, depth: 1.6 },
    ),
    bead('#a8302a', 198, 176, 3.6),
  ],
  /** Twenty-one joints of wood, each with its charm. */
  godWhip: [
    shine('#ffe27a', 196, 176, 26, 0.45),
    ...shaft(42, 98, '#5a2f1c', 6.4),
    ...wraps('#e8b84a', 48, 62, 76),
    ...Array.from({ length: 21 }, (_, i): Layer => {
      // Joint i starts at x 100 + 5.4i and has half the height 7 - 0.17i, so the whip tapers from
      // 7 at x 100 to 3.6 at x 208. Each joint is drawn 5.6 wide, 0.2 more than the step, and the
      // small overlap keeps gaps from showing. The last one ends at 213.6, just under the gold tip
      // that begins at 212. Change the count or the step and the tip has to be moved by hand, as
      // it is not computed from them.
      const [x, half] = [100 + i * 5.4, 7 - i * 0.17]
      // The corners sit 1 inside `half` and the control points 1 outside it. A quadratic curve
      // passes midway between the two at its centre, so each joint bulges to exactly `half` and
      // narrows at both ends, which makes the notches between joints. For joint 0 the upper
      // corners are at y 170 and the control point at 168, so the top of the bulge is at 169,
      // which is 176 - 7; the lower side mirrors it at 183. The gold mark spans half the height,
      // here 172.5 to 179.5, and so shrinks along with the taper.
      return form(
        i % 2 ? '#b07c40' : '#8a5526',
        `M${x} ${176 - half + 1}Q${x + 2.8} ${176 - half - 1} ${x + 5.6} ${176 - half + 1}V${176 + half - 1}Q${x + 2.8} ${176 + half + 1} ${x} ${176 + half - 1}Z`,
        [stroke('#ffd75e', `M${x + 2.8} ${176 - half * 0.5}V${176 + half * 0.5}`, 1.3, 'even')],
        { line: 0.7, depth: 1.2 },
      )
    }),
    form('gold', 'M94 166Q101 169 101 176Q101 183 94 186Q97 176 94 166Z', [], { line: 0.8, depth: 1.6 }),
    form('gold', 'M212 170L220 176L212 182Z', [], { line: 0.7, depth: 1.4 }),
    hanging(
      48,
      178,
      stroke('#a8302a', 'M0 0V6', 1.2, 'even'),
      form(
        '#f2cf5a',
        'M-5.4 5H5.4V34H-5.4Z',
        [stroke('#b3261f', 'M-3 9H3M0 9V30M-3 15H3M-3 20L3 24M3 20L-3 24M-2 30H2', 1, 'even')],
        { line: 0.7, depth: 1.4 },
      ),
    ),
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
