/*
 * Holds what is worn or grown on the back, as lists of layers under a name; a list is painted from
 * first to last. Many shapes run to x 92 or 98, where the torso covers their ends, so a straight
 * cut there does not show. Repeated parts such as feathers, tails, leaves and links come from
 * small functions or from rows of numbers, worked out once when the module loads. Colours are
 * either fixed or names of dyes, and the latter change with the wearer.
 */
import { hem, scales, stitched } from './patterns.ts'
import { bead, folds, form, type Layer, patch, placed, ridges, shine, stroke } from './pen.ts'

// What hangs behind the shoulders, in the drawing of the doll "person".

/** A row of feathers that fan out from the shoulder. */
const wing = (dye: string, tip: string, under: string): readonly Layer[] => {
  // One feather, drawn pointing straight down from 0, 0 and then turned about the shoulder at 88,
  // 124. The path is 62 long and the scale is length / 60, so a length of 84 gives a scale of 1.4
  // and a feather of about 87. Its lines grow by the same factor.
  const quill = (angle: number, length: number, color: string, end: string) =>
    placed(
      88,
      124,
      length / 60,
      angle,
      form(
        `${color}>${end}`,
        'M0 0C-12 12 -13 44 -2 62C10 46 11 14 0 0Z',
        [
          stroke(
            '#2a1a2a',
            'M0 4Q0 34 -2 60M0 20L-7 30M0 20L7 28M0 32L-8 42M0 32L7 40M-1 44L-7 52M-1 44L5 50',
            0.8,
            'both',
            0.45,
          ),
        ],
        { line: 0.8, depth: 3 },
      ),
    )
  // Six long feathers first, then four short ones over their roots. The colours are handed on: the
  // long ones go from dye to tip, the short ones from under to dye, so that the short feathers end
  // in the colour in which the long ones begin. The zeros in the destructuring never come into
  // play, as each pair has both numbers.
  return [
    ...[
      [24, 84],
      [38, 86],
      [52, 82],
      [67, 79],
      [82, 75],
      [96, 70],
    ].map(([angle = 0, length = 0]) => quill(angle, length, dye, tip)),
    ...[
      [34, 54],
      [52, 56],
      [70, 54],
      [88, 48],
    ].map(([angle = 0, length = 0]) => quill(angle, length, under, dye)),
  ]
}

/**
 * The outline d and the tip share points, and the tip must keep to that border to look like the
 * end of the same tail. The strands serve twice, as dark lines and as ridges along them. As the
 * fur takes the dye named hair, the tails match the wearer's hair.
 */
const tail = (d: string, tip: string, strands: string): readonly Layer[] => [
  form('hair', d, [
    patch('tailTip', tip, 0.9),
    stroke('hairDark', strands, 1.6, 'both', 0.6),
    ridges('hair', strands, 1.4),
  ]),
]

/** A beast's skin around the shoulders. */
const furCollar: readonly Layer[] = [
  form(
    '#8a6a4a>#4a3426',
    'M98 106L86 104L78 110L68 110L66 118L57 120L60 128L52 134L60 138L58 146L67 146L70 153L76 147L84 150L88 141L98 140Z',
    [
      stroke('#2a1a14', 'M92 110Q78 116 68 130M94 118Q82 126 76 140M94 128Q90 134 88 142', 1.4, 'tail', 0.7),
      stroke('#c8a478', 'M86 108Q74 114 66 124M90 114Q78 122 72 134', 1, 'tail', 0.7),
    ],
  ),
]

/**
 * Order does the hiding here: arrows come before their quiver and leaves before their basket, so
 * the stems vanish inside, and the snake comes after the shell it lies on. The pelt writes out the
 * outline, folds and ridges of tornCape once more, adds flames and ends with the fur collar; a new
 * tear in one cape needs the same change in the other. On the shell, the inner ring of a scale is
 * its outline at 0.6, hence 0.54 for the height of 0.9.
 */
export const backs = {
  cape: [
    form(
      'cape>robeDeep',
      'M80 109L98 107C100 140 98 180 92 208C80 214 74 206 66 211C56 216 48 208 36 210C46 176 58 140 80 109Z',
      [
        folds('cape', 'M84 112Q64 150 54 210M90 112Q80 160 74 208M95 112Q94 160 90 206', 7),
        ridges('cape', 'M84 124Q68 160 62 206', 3),
        ...hem('gold', 'M36 208Q48 206 56 211.6Q66 213 74 207Q84 211 92 206', 4),
      ],
    ),
  ],
  tornCape: [
    form(
      'cape>#2a1a1e',
      'M80 109L98 107C100 140 98 170 93 196L87 190L84 206L76 196L70 212L62 200L52 214L50 202L38 210C46 176 58 140 80 109Z',
      [
        folds('cape', 'M84 112Q64 150 50 206M90 112Q80 160 70 206M95 112Q94 160 86 198', 7),
        ridges('cape', 'M84 124Q68 160 58 200', 3),
      ],
    ),
  ],
  quiver: [
    ...[
      [62, 104, -26],
      [69, 102, -20],
      [76, 103, -14],
    ].map(([x = 0, y = 0, angle = 0]) =>
      placed(
        x,
        y,
        1,
        angle,
        stroke('#8a5a34', 'M0 30V2', 1.8, 'even'),
        form('red', 'M0 16L-4.4 10V1L0 5L4.4 1V10Z', [], { line: 0.6, depth: 1 }),
      ),
    ),
    form('leather', 'M56 128L78 120L104 168L86 178Z', [
      stroke('gold', 'M62 138L83 130M77 164L98 156', 2.4, 'even'),
      folds('leather', 'M70 128L92 172', 3),
      ...stitched('sun', 'gold', [80, 147, 0.6]),
    ]),
  ],
  blueWings: wing('#d6ecf6', '#2f7aa8', '#ffffff'),
  sunWings: wing('#fff2dc', '#e0763a', '#ffffff'),
  /** Thin cloth that floats around the arms. */
  scarf: [
    form(
      'scarf',
      'M94 112C70 104 44 116 38 138C34 154 46 164 42 182C40 194 30 202 18 204C30 214 50 206 56 190C62 172 50 158 54 142C58 126 78 120 96 124Z',
      [
        folds('scarf', 'M92 116Q56 112 46 138Q42 154 50 172Q50 192 32 204M92 120Q62 122 52 140', 2.6),
        ridges('scarf', 'M60 118Q44 130 44 146', 2),
      ],
      { line: 0.7, depth: 2.4 },
    ),
  ],
  redSash: [
    form(
      'red',
      'M94 110C60 96 26 108 22 130C18 152 50 152 48 170C46 184 28 188 14 180C18 202 50 204 60 184C70 162 38 152 42 136C46 122 72 118 94 126Z',
      [
        folds('red', 'M92 114Q50 104 32 130Q34 144 50 156Q58 176 40 190M90 122Q56 118 46 134', 3),
        ridges('red', 'M66 108Q34 112 28 132', 2.4),
        stroke('gold', 'M94 111.6C60 98 28 110 24 130C20 150 52 152 50 171C48 185 28 190 15 182', 1.2, 'even'),
      ],
    ),
  ],
  foxTails: [
    ...tail(
      'M92 130C70 124 40 124 24 108C14 124 28 146 50 148C66 150 82 146 92 142Z',
      'M24 108C14 124 26 142 40 146C36 134 32 120 24 108Z',
      'M86 134Q56 136 30 120M84 140Q60 144 38 134',
    ),
    ...tail(
      'M92 132C76 140 56 152 36 148C18 146 12 158 14 170C28 182 56 174 74 162C86 154 92 144 94 138Z',
      'M36 148C18 146 12 158 14 170C24 176 36 174 42 172C34 164 32 156 36 148Z',
      'M88 140Q62 162 24 160M84 150Q62 168 36 168',
    ),
    ...tail(
      'M94 134C88 156 80 176 60 186C46 192 40 204 46 214C66 216 86 200 94 180C100 164 100 148 98 138Z',
      'M60 186C46 192 40 204 46 214C56 216 64 212 70 208C60 202 58 194 60 186Z',
      'M92 146Q86 182 54 204M96 154Q90 188 64 206',
    ),
  ],
  shell: [
    form('#3f8a78>#1d4a4a', 'M98 112C60 100 22 124 20 160C20 192 54 212 98 206Z', [
      ...[
        [72, 152, 20],
        [42, 140, 14],
        [44, 174, 14],
        [74, 121, 13],
        [74, 185, 13],
      ].map(([x = 0, y = 0, r = 0]) =>
        form(
          '#6fc0a0>#2f7068',
          `M${x - r} ${y}L${x - r / 2} ${y - r * 0.9}L${x + r / 2} ${y - r * 0.9}L${x + r} ${y}L${x + r / 2} ${y + r * 0.9}L${x - r / 2} ${y + r * 0.9}Z`,
          [
            stroke(
              '#123a38',
              `M${x - r * 0.6} ${y}L${x - r * 0.3} ${y - r * 0.54}L${x + r * 0.3} ${y - r * 0.54}L${x + r * 0.6} ${y}L${x + r * 0.3} ${y + r * 0.54}L${x - r * 0.3} ${y + r * 0.54}L${x - r * 0.6} ${y}`,
              0.9,
              'even',
              0.6,
            ),
          ],
          { line: 0.9, depth: 3 },
        ),
      ),
      stroke('gold', 'M98 114C62 103 25 127 23 160C23 190 56 209 98 203', 3, 'even'),
    ]),
    // the snake that lives with the tortoise
    form(
      '#3a3f52>#6f86a0',
      'M94 122C76 106 42 108 34 128C28 121 17 122 13 130C12 135 18 137 24 136C30 139 40 138 43 131C50 118 74 116 88 130Z',
      [scales('#1d1f2a', [8, 104, 90, 40], 5), patch('#ffd25a', 'M22 127.6a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0 -3.6 0Z')],
      { line: 0.8, depth: 2 },
    ),
    stroke('#d8302a', 'M14 133C9 134 10 138 6 137M10 135Q8 140 11 142', 1, 'tail'),
  ],
  herbBasket: [
    ...[
      [56, 120, -30],
      [64, 114, -12],
      [72, 113, 6],
      [80, 116, 20],
      [50, 126, -50],
    ].map(([x = 0, y = 0, angle = 0]) =>
      placed(
        x,
        y,
        1,
        angle,
        form(
          '#6fa84a',
          'M0 10C-7 4 -6 -6 0 -12C6 -6 7 4 0 10Z',
          [stroke('#2f5a2a', 'M0 8V-10M0 2L-4 -2M0 2L4 -2', 0.7)],
          { line: 0.7, depth: 2 },
        ),
      ),
    ),
    bead('#d8483a', 68, 118, 3.4),
    bead('#e8a83a', 60, 120, 3),
    form('#c89a5a>#8a5f30', 'M42 126Q64 134 88 122L94 172Q74 184 50 176Z', [
      stroke(
        '#5a3a1a',
        'M44 138Q66 146 90 134M46 150Q68 158 92 146M48 162Q70 170 93 158M54 130L60 178M64 131L70 180M75 129L82 178',
        1.2,
        'even',
        0.7,
      ),
    ]),
    ...hem('#a8743a', 'M41 127Q64 135.6 89 123', 4, '#e8c88a'),
  ],
  strawCoat: [
    ...[
      [206, '#8a6a34'],
      [176, '#b08f4c'],
      [148, '#cfae66'],
    ].map(([bottom, dye], row) => {
      // The rows mix a number with a string, so both values are typed as either; Number and String
      // settle which is which. The longest tier comes first, and the shorter ones fall over it
      // like thatch.
      const low = Number(bottom)
      // The lower a tier hangs, the farther it spreads: a bottom of 206 gives 78 - 94 * 0.48 =
      // 32.9, one of 148 gives 60.7. The right side stays at 98.
      const left = 78 - (low - 112) * 0.48
      // The ragged lower border, as a piece of path that runs from left to right.
      const blades = Array.from({ length: 9 }, (_, i) => {
        // The border from left to 98 in nine equal parts; for the lowest tier one part is about
        // 7.2 wide.
        const [x, next] = [left + ((98 - left) * i) / 9, left + ((98 - left) * (i + 1)) / 9]
        // A tip, then the notch halfway to the next one. Odd tips end 7 higher, so with a low of
        // 206 they alternate between 206 and 199 while the notches stay at 197. The first blade
        // reads L32.9 206L36.5 197.
        return `L${x.toFixed(1)} ${low - (i % 2 ? 7 : 0)}L${((x + next) / 2).toFixed(1)} ${low - 9}`
      }).join('')
      // Twelve straws that start close together at the neck, x 84 to 98.3, and fan out over the
      // full width of the hem. The middle point lies halfway between 84 and the straw's end, moved
      // 4 to the right, which bends the straw. The first one of the lowest tier is M84 110Q62.4
      // 158 32.9 200. They stop 6 above the tips.
      const straws = Array.from(
        { length: 12 },
        (_, i) =>
          `M${84 + i * 1.3} 110Q${((84 + left + (i * (98 - left)) / 11) / 2 + 4).toFixed(1)} ${(low + 110) / 2} ${(left + (i * (98 - left)) / 11).toFixed(1)} ${low - 6}`,
      ).join('')
      // The blades are put between the shoulder point and the right side, so they have to start at
      // the left for the outline not to cross itself. The same straws are drawn twice, a broad
      // dark line and a thin light one on it. The top tier, row 2, gets more depth, as nothing
      // lies over it.
      return form(
        String(dye),
        `M80 108${blades}L99 ${low - 8}L99 107Z`,
        [stroke('#5a3f1a', straws, 1, 'both', 0.6), stroke('#f6e4ae', straws, 0.5, 'tail', 0.5)],
        { line: 0.8, depth: row === 2 ? 4 : 2 },
      )
    }),
  ],
  windBag: [
    form(
      '#e9dcc0>#a8b8b0',
      'M92 120C84 110 70 112 62 120C40 126 24 144 26 164C28 186 52 196 72 188C90 180 96 154 92 120Z',
      [
        folds('#e9dcc0', 'M86 118Q66 130 46 186M90 122Q80 150 66 188M80 116Q48 130 32 168', 4),
        ridges('#ffffff', 'M70 122Q46 136 38 158', 4),
        ...stitched('cloud', '#3f7f90', [56, 156, 1.2], [72, 172, 0.7], [44, 172, 0.7], [70, 138, 0.8]),
      ],
    ),
    stroke('robe', 'M94 122Q80 112 66 119', 4, 'even'),
    stroke('#e8f6f2', 'M30 146C14 140 12 126 24 124M34 176C18 182 14 196 28 198M24 160Q12 160 12 168', 2, 'tail', 0.8),
  ],
  mist: [
    shine('#7dff9a', 58, 160, 48, 0.3),
    form(
      'robe>#2a3a38',
      'M90 108C68 118 46 140 40 166C36 182 44 188 36 198C28 206 18 202 14 208C32 216 50 208 56 196C58 206 52 212 48 216C66 214 78 202 84 186C92 168 98 140 98 112Z',
      [
        folds('robe', 'M90 116Q58 150 48 196M94 122Q80 170 62 206', 5),
        stroke('#7fae7a', 'M84 126Q56 156 50 184Q46 200 30 208', 1.6, 'tail', 0.8),
      ],
      { line: 0.7, depth: 3 },
    ),
  ],
  /** With this the dead are led away. */
  chain: [
    ...Array.from({ length: 11 }, (_, i): Layer => {
      // Eleven links, so dividing by 10 makes share run from 0 to exactly 1.
      const share = i / 10
      // A slanting line from 90, 120 with a sine that makes it sway. The last link lands at about
      // 32.8, 190, which is the top of the iron ball: its centre is 30, 200 and its radius 10.
      // Moving one end means moving the ball and its spikes as well.
      const [x, y] = [90 - 60 * share - 10 * Math.sin(share * 6), 120 + 70 * share]
      // The turn follows the sway, and odd links get 70 degrees more, so that neighbours stand
      // crosswise and look hooked together: 60 for the first, about 153 for the second. The dark
      // stroke must come first; being 3.6 wide under one of 1.9, it leaves a rim of 0.85 on both
      // sides.
      return placed(
        x,
        y,
        1,
        60 + 40 * Math.sin(share * 6) + (i % 2 ? 70 : 0),
        stroke('#22222a', 'M-5 0C-5 -4.4 5 -4.4 5 0C5 4.4 -5 4.4 -5 0', 3.6, 'even'),
        stroke('#9aa4b0', 'M-5 0C-5 -4.4 5 -4.4 5 0C5 4.4 -5 4.4 -5 0', 1.9, 'even'),
      )
    }),
    ...[0, 45, 90, 135, 180, 225, 270, 315].map(angle =>
      placed(30, 200, 1, angle, form('#8a94a2', 'M-2.6 -8L0 -15L2.6 -8Z', [], { line: 0.7, depth: 0 })),
    ),
    form('#4a5262', 'M20 200a10 10 0 1 0 20 0a10 10 0 1 0 -20 0Z', [shine('#ffffff', 34, 195, 8, 0.5)], {
      line: 0.9,
      depth: 4,
    }),
  ],
  paintings: [
    placed(
      72,
      150,
      1,
      24,
      form('#8a5a34', 'M-26 -7H26V-3H-26Z', [], { line: 0.7, depth: 1 }),
      form(
        '#f4ead2',
        'M-22 -4H22V40H-22Z',
        [
          stroke(
            '#3a2a34',
            'M-12 30C-14 14 -4 4 4 8C12 12 8 26 14 32M-4 14Q0 12 3 15M-2 20Q1 22 4 20',
            1.2,
            'both',
            0.7,
          ),
          patch('#c8304a', 'M10 0H17V7H10Z'),
        ],
        { line: 0.7, depth: 2 },
      ),
      form('#8a5a34', 'M-26 40H26V45H-26Z', [], { line: 0.7, depth: 1 }),
    ),
  ],
  furCollar,
  /** A pelt over a torn cape. */
  pelt: [
    form(
      'cape>#2a1a1e',
      'M80 109L98 107C100 140 98 170 93 196L87 190L84 206L76 196L70 212L62 200L52 214L50 202L38 210C46 176 58 140 80 109Z',
      [
        folds('cape', 'M84 112Q64 150 50 206M90 112Q80 160 70 206M95 112Q94 160 86 198', 7),
        ridges('cape', 'M84 124Q68 160 58 200', 3),
        ...stitched('flame', '#e8862a', [66, 186, 1.1, 10], [80, 178, 0.7]),
      ],
    ),
    ...furCollar,
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
