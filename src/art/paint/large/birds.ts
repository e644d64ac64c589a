/*
 * Builds the painted parts of a large bird as lists of layers, one list for each part. The parts
 * share one coordinate space, so a wing or a leg already lies where it meets the trunk, and moving
 * one alone would open a gap. Feathers come from a single shape, scaled and turned for wing, tail
 * and crest; the other parts are paths with patterns laid on them. Within a list, later layers lie
 * over earlier ones.
 */
import { eyeAt } from './faces.ts'
import { scales } from './patterns.ts'
import { folds, form, type Layer, patch, placed, ridges, stroke } from './pen.ts'
import { humanHead } from './people.ts'

// Shapes of the doll "bird", drawn for a large size under the names of the small ones.

/** A feather that grows out of a point, in a direction of its own. */
export const quill = (x: number, y: number, angle: number, length: number, dye: string): Layer =>
  placed(
    x,
    y,
    length / 60,
    angle,
    form(
      dye,
      'M-3 0C-12 -14 -12 -44 0 -62C11 -46 10 -14 3 0Z',
      [
        stroke(
          '#2a1a2a',
          'M0 -2Q1 -34 0 -60M0 -18L-7 -26M0 -18L7 -26M0 -30L-8 -39M0 -30L7 -38M0 -42L-7 -50M0 -42L6 -49',
          0.8,
          'both',
          0.45,
        ),
      ],
      { line: 0.8, depth: 3 },
    ),
  )

/**
 * Spreads two rows of feathers from almost flat (84) to steep (26): seven long ones, then five
 * short ones over their roots. Each root sits 4 higher than the last and a little to the side, so
 * they do not crowd one point. The long row peaks in the middle: 83, 86, 89, 92, 89, 86, 83. side
 * flips both drift and angle: with 110, 117 and side 1 the fourth feather starts at 105.2, 105
 * with angle -54.
 */
const fan = (x: number, y: number, side: 1 | -1, dye: string, tip: string): readonly Layer[] => [
  ...[84, 74, 64, 54, 45, 35, 26].map((angle, i) =>
    quill(x - side * i * 1.6, y - i * 4, -side * angle, 92 - Math.abs(i - 3) * 3, `${tip}>${dye}`),
  ),
  ...[86, 70, 55, 40, 26].map((angle, i) => quill(x - side * i * 1.4, y - i * 4, -side * angle, 58, `${dye}>${dye}`)),
]

/**
 * The wing hides its feather roots under a scaled form, while farWing leaves them bare around 118,
 * 118, inside the trunk outline. The tail roots and the tops of the legs lie inside that outline
 * too. skull and face start from the same neck point, 130 122. Keys are typed as plain strings, so
 * a misspelt part name passes the compiler.
 */
export const birds: Readonly<Record<string, readonly Layer[]>> = {
  wing: [
    ...fan(110, 117, 1, 'robe', 'trim'),
    form(
      'robe',
      'M114 126C96 126 84 113 88 99C92 87 104 81 116 89C123 99 123 119 114 126Z',
      [scales('coat', [84, 84, 44, 46], 7, 0.8, 0.6), ridges('lit', 'M94 100Q104 90 114 98', 3)],
      { line: 0.8, depth: 3 },
    ),
  ],
  farWing: fan(118, 118, -1, 'dim', 'dim'),
  tail: [
    quill(84, 142, -78, 76, 'robe>trim'),
    quill(84, 142, -92, 82, 'trim>robe'),
    quill(84, 144, -108, 84, 'robe>trim'),
    quill(84, 146, -124, 76, 'trim>robe'),
  ],
  trunk: [
    form('robe', 'M62 136C66 104 92 88 118 90C146 90 168 102 166 124C164 154 142 169 116 169C88 170 66 158 62 136Z', [
      patch('lit', 'M84 158Q128 158 166 126Q164 168 116 172Q94 172 84 158Z', 0.8),
      scales('coat', [58, 92, 112, 80], 9, 0.8, 0.45),
      ridges('lit', 'M96 98Q120 92 146 102', 4),
    ]),
  ],
  leg: [
    form(
      'gold',
      'M109 152H117V182L129 190L126 197L115 191L105 198L101 193L110 184Z',
      [stroke('#6a4312', 'M110 160H116M110 166H116M110 172H116M110 178H116', 1, 'even', 0.8)],
      { line: 0.8, depth: 2 },
    ),
    form('robe', 'M102 150C104 164 108 170 113 172C118 168 122 160 123 150Z', [], { line: 0.8, depth: 2 }),
  ],
  farLeg: [
    form(
      'gold',
      'M123 150H130V179L141 186L138 192L128 187L118 193L115 188L124 180Z',
      [stroke('#6a4312', 'M124 160H130M124 166H130M124 172H130', 1, 'even', 0.8)],
      { line: 0.8, depth: 2 },
    ),
  ],
  skull: [
    form(
      'robe',
      'M130 122C122 100 124 62 160 57C186 56 194 74 190 92C187 107 174 111 168 114C160 124 148 128 138 127Z',
      [
        scales('coat', [124, 88, 50, 44], 7, 0.8, 0.5),
        folds('robe', 'M140 118Q134 98 142 78', 4),
        patch('lit', 'M176 96Q188 94 190 90Q186 110 168 114Q168 102 176 96Z', 0.7),
        ridges('lit', 'M144 66Q156 58 172 62', 3),
      ],
    ),
    form(
      '#f6c04a>#b8741c',
      'M183 76C202 76 222 86 232 102C214 102 198 104 182 100C180 92 180 84 183 76Z',
      [stroke('#6a3a10', 'M183 90Q206 90 230 101', 1.1), patch('#6a3a10', 'M192 82L198 84L193 86Z')],
      { line: 0.8, depth: 3 },
    ),
    eyeAt('phoenix', '#e0902a', 170, 82, 1.05, 1.1),
    stroke('red', 'M160 90Q164 98 172 98', 2.4, 'tail', 0.8),
  ],
  face: [
    form('robe', 'M130 122C126 104 136 92 146 88L174 106C164 124 150 128 140 127Z', [
      scales('coat', [124, 84, 56, 46], 7, 0.8, 0.5),
    ]),
    humanHead(166, 80, 0.86),
  ],
  flame: [
    form(
      '#ffd25a>#d8382a',
      'M140 72C126 58 130 38 138 28C140 38 146 42 150 40C148 28 156 18 166 12C164 26 172 34 178 34C178 46 176 56 170 62C158 58 148 62 140 72Z',
      [stroke('#fff2b8', 'M146 62Q142 50 144 40M156 56Q154 42 160 28M166 56Q168 48 172 42', 2.4, 'tail', 0.8)],
      { line: 0.8, depth: 0 },
    ),
  ],
  crest: [
    quill(148, 66, -44, 34, 'trim>robe'),
    quill(152, 64, -22, 38, 'trim>robe'),
    quill(158, 62, 2, 34, 'trim>robe'),
  ],
}
