/*
 * Builds the weapons of soldiers, demons and giants as lists of layers that lie sideways along a
 * line near y = 176, with the head or blade to the right. A list goes from back to front: a glow
 * where there is one, then shaft and wraps, then the head, with fittings and tassels over it. The
 * two forged hammers share `hammerHead` and pass in their own markings, which lie over its light
 * and dark faces. `leaning` can be laid around a finished list; it turns the whole weapon by 15
 * degrees and shrinks it to 0.91 about the point 85, 176, which itself stays in place. No entry of
 * the table applies it, so that is up to the caller.
 */
import { beastFace } from './armour.ts'
import { bead, form, type Layer, patch, placed, ridges, shine, stroke } from './pen.ts'
import { shaft, tassel, wraps } from './shafts.ts'

// What soldiers, demons and giants hold, lying across the fist.

/** Leans a heavy head away from the face of its bearer. */
export const leaning = (layers: readonly Layer[]): readonly Layer[] => [
  placed(85, 176, 0.91, 15, placed(-85, -176, 1, 0, ...layers)),
]

/** A block on a shaft, whose face the light takes. */
const hammerHead = (dye: string, ...on: readonly Layer[]): Layer =>
  form(
    dye,
    'M146 152L156 142H194L204 152V200L194 210H156L146 200Z',
    [
      patch('#ffffff', 'M146 152L156 142H194L204 152L196 156H154Z', 0.34),
      patch('#1d1512', 'M146 200L154 196H196L204 200L194 210H156Z', 0.3),
      ...on,
    ],
    { line: 1, depth: 4 },
  )

/**
 * A steel blade whose second path marks the part that catches the light. The two paths have to
 * agree where they meet the outer edge: the lance uses the same upper curve in both, from 184, 172
 * to the point at 225, 176, but the second returns straight along y = 176. So the upper half is
 * brightened while the lower one keeps the plain steel, and the line between them reads as the
 * ridge of the blade. Whoever reshapes the outline must change that curve in both.
 */
const swordEdge = (d: string, edge: string): Layer =>
  form('#dfe6ec>#8f9aa8', d, [patch('#ffffff', edge, 0.7)], { line: 0.9, depth: 2.4 })

/**
 * Cracks in `lavaMaul` and ropes in `boulderClub` are one path stroked twice, wide and then
 * narrow, so both copies must change together; the ropes, 4.4 under 2.6, keep a dark rim of 0.9 on
 * either side. The beads of `sabre` climb with the blade: x of 132, 150 and 168 gives y of 171,
 * 168.84 and 166.68. The sparks of `forgeHammer` are given as x, y and size, and the size is
 * doubled for the shine, 2.4 becoming 4.8. Their defaults of 0 only satisfy the type checker, as
 * each row has three numbers.
 */
export const demonArms = {
  lance: [
    ...shaft(14, 186, '#5a2f24', 5.6),
    ...wraps('#d8a848', 46, 112),
    form(
      'red',
      'M186 176C178 160 166 158 154 162C162 166 162 171 152 172C146 174 146 178 152 180C162 181 162 186 154 190C166 194 178 192 186 176Z',
      [stroke('#2a1512', 'M182 174Q172 166 158 164M182 178Q172 186 158 188M180 176H154', 0.9, 'tail', 0.6)],
      { line: 0.8, depth: 2 },
    ),
    swordEdge('M184 172C192 160 206 166 225 176C206 186 192 192 184 180Z', 'M184 172C192 160 206 166 225 176H184Z'),
    form('gold', 'M178 169H187V183H178Z', [], { line: 0.8, depth: 1.6 }),
  ],
  sabre: [
    form(
      '#3a2426',
      'M58 171.4H98V180.6H58Z',
      [stroke('gold', 'M64 171L70 181M72 171L78 181M80 171L86 181', 1.3, 'even')],
      {
        line: 0.8,
        depth: 1.4,
      },
    ),
    tassel(58, 177),
    form(
      '#dfe6ec>#7f8a98',
      'M104 168C136 170 160 164 186 148C196 142 206 140 214 142C212 172 190 194 158 196C138 196 120 190 104 186Z',
      [
        patch('#ffffff', 'M110 187Q180 200 213 144Q212 190 160 194Z', 0.75),
        stroke('#3a4048', 'M108 174Q150 178 200 150', 1.4, 'both', 0.6),
      ],
      { line: 1, depth: 3 },
    ),
    ...[132, 150, 168].map(x => bead('gold', x, 171 - (x - 132) * 0.12, 2.4)),
    form('gold', 'M96 160L106 164L109 176L106 190L96 194L101 177Z', [], { line: 0.8, depth: 2 }),
  ],
  ironHammer: [
    ...shaft(30, 150, '#5a3a2a', 7),
    ...wraps('#a8302a', 48, 58, 106),
    hammerHead(
      '#aab4bc>#6a7480',
      stroke('gold', 'M146 158H204M146 194H204', 4.4, 'even'),
      stroke('#5a3a10', 'M146 160.6H204M146 196.6H204', 0.9, 'even', 0.7),
    ),
    beastFace(175, 176, 1.25),
    tassel(56, 178),
  ],
  /** What it strikes glows; it has struck for a thousand years. */
  forgeHammer: [
    shine('#ff8a2a', 186, 176, 52, 0.4),
    ...shaft(30, 150, '#3a2c2e', 7.4),
    ...wraps('#c89048', 50, 60, 108),
    hammerHead(
      '#6a6064>#3a3034',
      patch('#ff8a2a', 'M188 140H206V212H188Q194 176 188 140Z', 0.9),
      patch('#ffe27a', 'M196 146H206V206H196Q200 176 196 146Z', 0.95),
      stroke('#ffb04a', 'M150 160L160 166L156 176L166 184L160 198', 1.6, 'both', 0.9),
    ),
    form('#c89048', 'M142 164H152V188H142Z', [], { line: 0.9, depth: 2 }),
    ...[
      [212, 152, 2.4],
      [218, 170, 1.8],
      [213, 190, 2.2],
      [206, 136, 1.6],
    ].map(([x = 0, y = 0, size = 0]) => shine('#ffd24a', x, y, size * 2, 1)),
  ],
  /** A boulder from the depths, still half molten. */
  lavaMaul: [
    shine('#ff6a1c', 176, 176, 56, 0.45),
    ...shaft(30, 152, '#3a2622', 8),
    ...wraps('#7a4a34', 48, 58, 106),
    form(
      '#5a3a36>#2c1c1e',
      'M144 160L154 144L172 138L192 142L206 156L208 178L200 198L184 210L164 208L150 196Z',
      [
        stroke(
          '#ff6a1c',
          'M150 150L164 160L160 174L174 184L170 206M164 160L180 152L190 142M174 184L192 180L206 186M160 174L148 182',
          5,
          'both',
          0.9,
        ),
        stroke(
          '#ffe27a',
          'M150 150L164 160L160 174L174 184L170 206M164 160L180 152L190 142M174 184L192 180L206 186M160 174L148 182',
          1.8,
          'both',
        ),
        ridges('#c89a8a', 'M156 148Q172 140 188 146', 3),
      ],
      { line: 1, depth: 4 },
    ),
  ],
  /** A rock that is tied to a trunk. */
  boulderClub: [
    ...shaft(30, 154, '#7a5030', 9),
    ...wraps('#4a2e1c', 50, 62, 104),
    form(
      '#b0a894>#746c5e',
      'M146 158L158 142L180 138L200 148L208 170L202 196L182 210L160 206L148 192Z',
      [
        patch('#ffffff', 'M146 158L158 142L180 138L176 154L158 164Z', 0.28),
        patch('#1d1512', 'M202 196L182 210L160 206L178 192L208 172Z', 0.26),
        stroke('#3a342c', 'M158 164L176 154L200 150M176 154L182 174L178 192M182 174L207 170', 1, 'both', 0.7),
        patch('#7a9a4a', 'M158 142L180 138L190 143Q174 148 162 146ZM148 190Q156 194 158 204L150 196Z', 0.7),
      ],
      { line: 1, depth: 5 },
    ),
    stroke(
      '#4a2e1c',
      'M160 138Q152 176 162 208M194 142Q202 176 190 208M148 166Q176 174 206 164M148 186Q176 180 204 190',
      4.4,
      'even',
    ),
    stroke(
      '#c89a5a',
      'M160 138Q152 176 162 208M194 142Q202 176 190 208M148 166Q176 174 206 164M148 186Q176 180 204 190',
      2.6,
      'even',
    ),
  ],
  /** The axe of him to whom the dead bow. */
  soulAxe: [
    shine('#5affc0', 178, 172, 54, 0.35),
    ...shaft(26, 196, '#2e2a38', 7),
    ...wraps('#8fe0c0', 52, 104),
    form(
      '#8a98a8>#3a4256',
      'M146 168C134 152 136 134 146 126L156 134C176 122 200 130 212 154C200 152 190 160 184 172L184 181C192 192 202 198 214 196C204 218 178 226 156 214L146 222C136 214 136 196 147 184Z',
      [
        stroke('#d8fff0', 'M156 135Q192 126 208 152M210 198Q188 222 158 212', 3, 'both', 0.85),
        stroke('#5affc0', 'M156 148Q174 144 186 156M156 202Q176 206 190 194', 1.6, 'both', 0.9),
      ],
      { line: 1, depth: 4 },
    ),
    form(
      '#f4ead2',
      'M152 166Q152 154 166 154Q180 154 180 168Q180 178 174 180V188H159V180Q152 176 152 166Z',
      [
        patch(
          '#1f1417',
          'M155.6 168Q160 164 164.4 168Q164 174 159.4 173.6Q156 172 155.6 168ZM176.6 168Q172 164 168 168Q168.6 174 173 173.6Q176 172 176.6 168ZM166 174L168.4 179H163.6Z',
        ),
        stroke('#1f1417', 'M162.4 182V188M166.4 182V188M170.4 182V188', 0.8, 'even'),
      ],
      { line: 0.9, depth: 2 },
    ),
    tassel(56, 178, '#8fe0c0'),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
