/*
 * Builds the heads of serpents and dragons as lists of layers, in which later layers lie over
 * earlier ones. Both head builders take an iris colour and work from back to front: lower jaw,
 * mouth with its tongue and lower teeth, upper skull, upper teeth, then the eye from `slit`.
 * Frills and antlers are fixed lists that have to come before the skull, so that it covers their
 * roots; `dragonHead` takes such a list as a parameter, while a caller puts it in front of
 * `serpentHead` by itself. `nineHeads` reuses one serpent head at full size and as smaller copies
 * on necks, and returns them as limbs to be spread over a body.
 */
import type { Limbs } from '../outfits.ts'
import { scales } from '../patterns.ts'
import { folds, form, type Layer, patch, placed, ridges, shadow, shine, stroke } from '../pen.ts'
import { hide } from './coils.ts'
import { locks, mane } from './pelts.ts'

// Heads, bodies and wings by which serpents and dragons are told apart, in the drawing of the doll "snake".

const slit = (iris: string, x: number, y: number, size: number): Layer =>
  placed(
    x,
    y,
    size,
    -8,
    form('#2a1414', 'M-11 0C-8 -8 6 -9 11 -2C8 7 -6 7 -11 0Z', [], { line: 0.6, depth: 0 }),
    form(`#fff4b0>${iris}`, 'M-6.4 -0.6a6.6 6.4 0 1 0 13.2 0a6.6 6.4 0 1 0 -13.2 0Z', [], { line: 0.6, depth: 1 }),
    patch('#140a0a', 'M0.4 -6.4C2.4 -3 2.4 2.6 0.4 5.6C-1.6 2.6 -1.6 -3 0.4 -6.4Z'),
    patch('#ffffff', 'M-4 -3.6a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0Z', 0.95),
  )

/**
 * Gives only the outline of a tooth, not a layer, so that a row of teeth can be joined into one
 * string and painted as a single form. This works because each outline starts with an absolute M
 * and closes itself. The root is 6 wide whatever the length, and the tip lies 1.4 to the right of
 * its middle. A negative length turns the tooth upwards: `fang(166, 92, -9)` has its tip at 167.4,
 * 83, as the teeth of the lower jaw need it.
 */
const fang = (x: number, y: number, length: number): string =>
  `M${x - 3} ${y}Q${x - 1} ${y + length * 0.7} ${x + 1.4} ${y + length}Q${x + 2.4} ${y + length * 0.5} ${x + 3} ${y}Z`

/** A serpent that opens its jaws; plates of another colour lie over its brow. */
export const serpentHead = (iris: string): readonly Layer[] => [
  stroke('red', 'M178 84C190 84 196 88 198 98M190 86C197 84 201 86 203 90', 2.6, 'tail'),
  form(
    'robe',
    'M118 80C136 82 160 84 188 82C186 94 170 101 150 101C132 102 120 94 118 80Z',
    [patch('lit', 'M122 92Q150 100 186 88V106H122Z', 0.8)],
    { depth: 3 },
  ),
  form(
    '#5a141c',
    'M130 80C152 76 176 76 192 77C188 89 168 93 150 92C138 92 132 88 130 80Z',
    [patch('#d8584a', 'M146 94C150 84 170 82 184 85L176 94Z')],
    { line: 0.8, depth: 1.4 },
  ),
  form('#fffdf4', [fang(166, 92, -9), fang(178, 89, -8)].join(''), [], { line: 0.5, depth: 0.6 }),
  form(
    'robe',
    'M106 76C100 46 122 32 144 33C158 34 168 41 176 48C188 49 201 56 201 68C201 76 194 80 186 79C172 78 160 80 150 83C132 92 110 92 106 76Z',
    [
      shine('lit', 140, 44, 34, 0.9),
      scales('coat', [100, 30, 56, 60], 7, 0.9, 0.5),
      patch(
        'trim',
        'M140 34C152 36 164 44 174 50L164 50C154 44 146 42 136 44ZM128 36L136 46L126 50L119 42ZM114 48L124 54L116 62L108 58ZM108 66L118 68L114 78L107 76Z',
        0.85,
      ),
      folds('robe', 'M160 46Q174 54 188 58M124 82Q134 74 150 76', 3),
      stroke('coat', 'M146 77Q172 72 200 72', 1, 'both', 0.6),
    ],
    { depth: 4 },
  ),
  form('#fffdf4', [fang(172, 78, 14), fang(188, 78, 12), fang(160, 80, 7), fang(197, 74, 7)].join(''), [], {
    line: 0.6,
    depth: 0.8,
  }),
  patch('#1d1010', 'M188 58Q192 55 195 59Q191 62 188 58Z'),
  slit(iris, 155, 59, 1.05),
  stroke('hairDark', 'M170 56C160 45 150 44 138 48', 4.6, 'tail'),
]

/** Frills that stand behind the jaws of those that live in water. */
export const frills: readonly Layer[] = [
  form(
    'trim',
    'M118 44C104 40 94 28 96 12C106 18 112 22 116 22C118 14 124 9 132 8C130 20 136 28 146 34Z',
    [stroke('coat', 'M124 42Q106 32 100 18M130 38Q120 24 120 20M138 36Q128 24 129 13', 1.1, 'both', 0.6)],
    { depth: 3 },
  ),
  form(
    'trim',
    'M114 52C98 50 86 56 84 68C92 68 96 70 98 74C92 80 92 90 98 98C104 92 112 90 122 92Z',
    [stroke('coat', 'M114 58Q98 56 88 64M112 70Q104 72 98 74M116 84Q106 86 99 94', 1.1, 'both', 0.6)],
    { depth: 3 },
  ),
]

/**
 * Paints one path three times, from wide to narrow, to give a round horn with an outline. A width
 * of 5.4 makes a dark stroke of 7.4, which leaves a rim of 1 on either side, then gold of 5.4,
 * then a gleam of about 1.8. The dark stroke must stay first or it would hide the gold. The path
 * may hold several M parts, and each branch then gets the same widths as the main beam.
 */
const dragonHorn = (d: string, width: number): readonly Layer[] => [
  stroke('#4a2c12', d, width + 2, 'tail'),
  stroke('#e0b868', d, width, 'tail'),
  stroke('#fff2cc', d, width * 0.34, 'tail', 0.9),
]

/**
 * The thinner horn comes first, so the thicker one lies in front of it. Both main beams start
 * inside the outline of the dragon's skull, at 146, 42 and 130, 44, and `dragonHead` paints the
 * skull after them, which hides the blunt roots. Each side branch starts on its beam, so moving a
 * beam means moving the starts of its branches too.
 */
export const dragonAntlers: readonly Layer[] = [
  ...dragonHorn('M146 42C148 32 156 26 160 9M153 28C161 26 167 21 169 13', 5.4),
  ...dragonHorn('M130 44C122 34 112 30 100 10M116 31C108 32 99 29 92 21M109 23C110 17 112 13 116 9', 6.4),
]

/** A dragon: a long snout, a beard, a mane that burns in the wind. */
export const dragonHead = (iris: string, antlers: readonly Layer[] = []): readonly Layer[] => [
  ...mane({ on: [130, 66, 16, 18], from: -136, to: -10, count: 9, length: 30 }, { width: 0.3, bend: 0.4 }),
  ...antlers,
  ...locks({ width: 0.34 }, [142, 89, 206, 10], [161, 89, 186, 10], [151, 89, 196, 10]),
  // the lower jaw
  form(
    'robe',
    'M122 80C140 84 164 82 190 80C190 91 174 98 154 99C136 100 124 93 122 80Z',
    [patch('lit', 'M124 91Q154 99 188 86V104H124Z', 0.8)],
    { depth: 3 },
  ),
  form(
    '#5a141c',
    'M134 80C156 75 178 75 193 76C190 88 170 92 153 91C142 91 136 88 134 80Z',
    [patch('#e0604e', 'M148 93C152 83 172 81 188 83L178 93Z')],
    { line: 0.8, depth: 1.4 },
  ),
  form('#fffdf4', [fang(164, 90, -7), fang(174, 89, -7), fang(184, 86, -8)].join(''), [], { line: 0.5, depth: 0.6 }),
  form(
    'robe',
    'M108 74C104 48 124 37 142 38C150 38 156 42 162 48C168 44 176 45 181 49C190 46 202 52 202 63C203 73 196 78 188 77C174 76 162 78 152 82C134 92 112 90 108 74Z',
    [
      shine('lit', 136, 50, 30, 0.9),
      scales('coat', [102, 36, 46, 54], 7, 0.9, 0.5),
      patch('lit', 'M150 84C168 74 188 76 204 66V80H150Z', 0.6),
      folds('robe', 'M160 50Q168 58 182 58M126 82Q136 76 150 76', 3),
    ],
    { depth: 4 },
  ),
  form('#fffdf4', [fang(168, 77, 8), fang(178, 76, 12), fang(194, 75, 10), fang(158, 79, 6)].join(''), [], {
    line: 0.6,
    depth: 0.8,
  }),
  // nose and brow
  form(
    'robe',
    'M180 59C180 49 188 45 194 48C201 49 204 56 202 61C196 65 186 66 180 59Z',
    [patch('#2a1010', 'M189 58Q194 53 198 58Q194 61 189 58Z'), ridges('lit', 'M184 52Q190 46 196 50', 2)],
    { line: 0.5, depth: 2 },
  ),
  slit(iris, 151, 59, 1),
  stroke('hairDark', 'M168 56C158 44 146 42 134 46C128 48 128 56 133 55', 6.4, 'tail'),
  stroke('hair', 'M168 56C158 44 146 42 134 46C128 48 128 56 133 55', 4.6, 'tail'),
  stroke(
    'gold',
    'M196 64C204 72 202 86 192 92C184 96 184 104 192 105M182 64C174 72 164 68 160 78C156 88 166 96 160 104',
    2.6,
    'tail',
  ),
]

/** One of many heads, on a neck that rises from the coils. */
const otherHead = (head: readonly Layer[], x: number, y: number, root: number): readonly Layer[] => [
  form(
    'robe',
    `M${root - 12} 166C${x - 20} ${y + 70} ${x - 22} ${y + 40} ${x - 11} ${y}L${x + 8} ${y + 4}C${x - 2} ${y + 40} ${x + 4} ${y + 66} ${root + 12} 162Z`,
    [...hide([Math.min(x, root) - 24, y, Math.abs(x - root) + 50, 170 - y], 7), shadow(root, 170, 50, 0.5)],
    { depth: 4 },
  ),
  placed(x - 140 * 0.44, y - 62 * 0.44, 0.44, 0, ...head),
]

/** One head in front of eight others; `frill` stands behind the first. */
export const nineHeads = (iris: string, frill: readonly Layer[] = []): Limbs => {
  // The head is built once and its layers are shared by the front head and by the small ones, so
  // all of them have the same eyes. `otherHead` shrinks it to 0.44 and moves it until its point
  // 140, 62 lands on the given place: for 66, 50 the shift is 66 - 61.6 = 4.4 and 50 - 27.28 =
  // 22.72. The frill joins the front head alone. The result holds just `head`, `crowd` and
  // `farCrowd`, so it must be combined with a body.
  const head = serpentHead(iris)
  return {
    head: [...frill, ...head],
    crowd: [...otherHead(head, 66, 50, 100), ...otherHead(head, 38, 84, 92), ...otherHead(head, 30, 122, 90)],
    farCrowd: [...otherHead(head, 110, 32, 112), ...otherHead(head, 152, 56, 126), ...otherHead(head, 172, 100, 140)],
  }
}
