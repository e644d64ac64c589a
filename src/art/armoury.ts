/*
 * Describes the things a doll can hold as short lists of coloured outlines, looked up by key in
 * one record. An entry pairs a stuff, either a named one or a plain colour, with SVG path data;
 * leaf and oval deliver such path strings, spread delivers whole entries, and a halo takes four
 * numbers instead of a path. The order within a list matters, because highlights and fittings
 * follow the part they lie on. The helpers are constants which the record uses while the module
 * loads, so they have to stand above it. Straight shafts are centred on y = 176, as the staff's
 * 173 to 179.
 */
import { leaf, oval, type Shapes, type Stuff, spread } from './doll.ts'

/**
 * The outlines mirror each other around x = 85: the tips start at 20 and 150, and the grip runs
 * from 76 to 94. A change to one arm therefore needs its counterpart at 170 - x. The string comes
 * first, so that the wood and the tips cover its ends. In the middle the wood lies between y = 186
 * and 194, and the grip, from 184 to 197, sticks out a little on both sides. Without a third stuff
 * the grip takes that of the tips: bow('wood', 'gold') has a gold grip, while bow('red', 'gold',
 * 'ink') has a dark one.
 */
const bow = (wood: Stuff, tips: Stuff, grip: Stuff = tips): Shapes => [
  ['white', 'M22 171H148V172.6H22Z'],
  [wood, 'M20 168Q40 188 70 190Q85 182 100 190Q130 188 150 168L153 172Q134 198 100 198Q85 190 70 198Q36 198 17 172Z'],
  [tips, 'M20 167L32 178L27 186L15 172ZM150 167L138 178L143 186L155 172Z'],
  [grip, 'M76 184H94V197H76Z'],
]

/** A folding fan. */
const fan = (edge: Stuff, inside: Stuff, mark: Stuff, ribs: Stuff): Shapes => [
  [edge, 'M88 178.7L141.3 179.3Q136.7 222.6 94.1 231.6Z'],
  [inside, 'M88 178.7L128.5 179.1Q123.6 210.8 92.6 218.9Z'],
  [mark, 'M111.2 188.8L111.8 200.1L100.5 200.7L99.9 189.4Z'],
  [ribs, 'M79.8 168.6L143.5 179.2L143.1 182L89.2 179.7L97.1 233.1L94.3 233.9L77.1 171.6Z'],
]

/**
 * Only the handle and the dipped point vary; the white hair and the gold band are the same for
 * each brush. The point is laid over the hair and ends with it at 190, 176, but starts at x = 170
 * and a little further in, so that a white edge stays around the colour. The band comes last
 * because it hides the seam: handle and hair meet at x = 150, and it covers 144 to 152 at the full
 * height of the hair there, 170 to 182. Moving that seam means moving the band too.
 */
const brush = (handle: Stuff, tip: Stuff): Shapes => [
  [handle, 'M50 173.5H150V178.5H50Z'],
  ['white', 'M150 170Q166 166 190 176Q166 186 150 182Z'],
  [tip, 'M170 171Q180 173 190 176Q180 179 170 181Z'],
  ['gold', 'M144 170H152V182H144Z'],
]

/** A walking stick with a curl at its upper end. */
const crook: Shapes = [
  [
    'wood',
    'M26 173H174Q180 156 198 158Q216 164 210 182Q202 196 188 188L191 181Q200 184 202 176Q200 164 189 166Q180 170 178 179H26Z',
  ],
]

/** What people hold: it lies across the fist, in the drawing of the doll "person". */
export const armoury: Readonly<Record<string, Shapes>> = {
  sword: [
    ['red', 'M72 176Q60 182 62 198Q72 194 76 180Z'],
    ['wood', 'M70 172.5H100V179.5H70Z'],
    ['steel', 'M102 170L186 170.6L200 176L186 181.4L102 182Z'],
    ['white', 'M102 170L186 170.6L200 176H102Z'],
    ['gold', 'M97 164Q104 168 104 176Q104 184 97 188Q99 176 97 164Z'],
  ],
  blade: [
    ['wood', 'M64 172.5H98V179.5H64Z'],
    ['steel', 'M102 168Q150 166 194 150Q190 178 150 186L102 186Z'],
    ['white', 'M102 168Q150 166 194 150Q180 172 146 176L102 176Z'],
    ['gold', 'M96 162H103V190H96Z'],
    ['red', 'M64 172L50 178L46 192L60 188L68 180Z'],
  ],
  /** Broad and notched. */
  warBlade: [
    ['wood', 'M58 172H98V180H58Z'],
    ['steel', 'M102 170L126 165L128 171L150 163L153 169Q186 160 208 138Q214 184 162 199Q132 205 102 194Z'],
    ['white', 'M208 138Q214 184 162 199Q132 205 102 194L102 189Q134 197 160 191Q200 177 208 138Z'],
    ['red', 'M150 180Q162 172 174 174Q164 188 150 187Z'],
    ['gold', 'M94 162H103V196H94Z'],
  ],
  spear: [
    ['wood', 'M16 173.6H190V178.4H16Z'],
    ['red', 'M178 176Q170 162 160 164Q168 172 158 176Q168 180 160 190Q172 188 178 176Z'],
    ['steel', 'M182 168Q204 170 224 176Q204 182 182 184Q188 176 182 168Z'],
  ],
  fireSpear: [
    ['red', 'M16 173H176V179H16Z'],
    ...spread('#f59a32', [174, 176], [-52, 52], 4, 32, 9),
    ['red', 'M160 176L172 164L184 176L172 188Z'],
    ['steel', 'M182 168Q204 170 224 176Q204 182 182 184Q188 176 182 168Z'],
  ],
  trident: [
    ['wood', 'M16 173.6H180V178.4H16Z'],
    [
      'steel',
      'M174 176Q174 152 214 154L196 161Q184 162 184 172H206L224 176L206 180H184Q184 190 196 191L214 198Q174 200 174 176Z',
    ],
  ],
  spade: [
    ['wood', 'M24 173H170V179H24Z'],
    ['steel', 'M166 160H200Q220 176 200 192H166Z'],
    ['gold', 'M162 166H172V186H162Z'],
  ],
  staff: [
    ['wood', 'M26 173H176V179H26Z'],
    [
      'gold',
      'M174 176Q174 156 194 156Q214 158 214 176Q214 194 194 196Q174 196 174 176ZM183 176Q184 187 194 187Q205 186 205 176Q205 166 194 165Q184 165 183 176Z',
    ],
    ['trim', 'M186 176a8 8 0 1 0 16 0a8 8 0 1 0 -16 0Z'],
  ],
  herbStaff: [
    ...crook,
    ['#86b84e', [leaf(170, 172, -70, 20, 9), leaf(190, 158, -60, 20, 9), leaf(208, 180, 40, 18, 8)].join('')],
    ['red', oval(192, 176, 4.5)],
  ],
  /** With the gourd that holds the broth of oblivion. */
  ladleStaff: [
    ...crook,
    ['#d8963f', `${oval(152, 189, 7)}${oval(142, 196, 11)}`],
    ['red', 'M156 180L161 183L152 193L147 190Z'],
  ],
  /** Wound with white paper. */
  streamers: [
    ['wood', 'M44 173H196V179H44Z'],
    ...[118, 132, 146, 160, 174, 188].map((x, i): Shapes[number] => ['white', leaf(x, 176, 150, i % 2 ? 40 : 34, 9)]),
    ['white', 'M110 171H190V181H110Z'],
  ],
  /** A rod of many joints, each with its charm. */
  godWhip: [
    ['wood', 'M52 171H204L210 176L204 181H52Z'],
    ['gold', 'M96 168H102V184H96ZM116 169H120V183H116ZM136 169H140V183H136ZM156 169H160V183H156ZM176 169H180V183H176Z'],
    ['#f2cf5a', 'M58 176L66 178L56 204L46 200Z'],
  ],
  fan: fan('trim', 'white', 'red', 'wood'),
  flameFan: [...spread('#f9d3dc', [84, 174], [2, 84], 8, 64, 10), ['#d9647f', 'M84 174L118 176Q116 200 88 208Z']],
  featherFan: [
    ...spread('white', [86, 176], [-4, 70], 6, 62, 12),
    ['robe', 'M82 170Q100 166 108 180Q106 194 92 194Q82 188 82 170Z'],
  ],
  /** Of one large leaf. */
  palmFan: [
    ['wood', 'M62 173H120V179H62Z'],
    ['#83b565', leaf(108, 176, 14, 86, 50)],
    ['#4f8a4f', leaf(108, 176, 14, 80, 4)],
  ],
  bow: bow('wood', 'gold'),
  sunBow: bow('red', 'gold', 'ink'),
  ghostBow: bow('ink', 'trim'),
  featherBow: bow('gold', '#5aa8d8', 'trim'),
  hammer: [
    ['wood', 'M40 172H160V180H40Z'],
    ['steel', 'M150 148H196V204H150Z'],
    ['gold', 'M150 154H196V161H150ZM150 191H196V198H150Z'],
  ],
  /** With the character for "mountain". */
  stoneHammer: [
    ['wood', 'M40 172H160V180H40Z'],
    ['steel', 'M150 150L190 146L204 158V196L190 206L150 202L142 190V162Z'],
    ['red', 'M158 160H178V165H164V173H186V179H164V187H178V192H158Z'],
  ],
  /** The staff that became a forest of peach trees. */
  peachClub: [
    ['wood', 'M40 171H160V181H40Z'],
    ['#9c6434', 'M144 162Q150 146 178 146Q204 148 206 176Q204 204 178 206Q150 206 144 190Z'],
    ['steel', 'M158 149L165 147V205L158 203ZM188 148L195 151V201L188 204Z'],
    ['#86b84e', leaf(180, 150, -60, 22, 9)],
    ['#f4a9ba', `${oval(172, 146, 6)}${oval(204, 166, 5)}`],
  ],
  axe: [
    ['wood', 'M40 172.6H186V179.4H40Z'],
    [
      'steel',
      'M150 172Q142 150 150 130Q182 126 194 150Q180 156 176 172ZM150 180Q146 194 152 208Q176 212 186 196Q176 190 176 180Z',
    ],
    ['gold', 'M148 168H178V184H148Z'],
  ],
  orb: [
    ['halo', '120 176 34 34'],
    ['trim', 'M103 176a17 17 0 1 0 34 0a17 17 0 1 0 -34 0Z'],
    ['shine', 'M112 169a5 4 0 1 0 10 0a5 4 0 1 0 -10 0Z'],
  ],
  moon: [
    ['halo', '120 174 36 36'],
    ['#d3dffa', oval(120, 174, 19)],
    ['#a9bcea', `${oval(114, 178, 5)}${oval(127, 181, 4)}`],
    ['shine', oval(125, 165, 5, 4)],
  ],
  /** The stone with which the sky was mended. */
  fiveStone: [
    ['halo', '120 172 38 38'],
    ['#4f9f86', 'M102 166L112 152L120 168L108 188Z'],
    ['#d8654f', 'M112 152L130 150L120 168Z'],
    ['#e8b84a', 'M130 150L141 164L120 168Z'],
    ['white', 'M141 164L138 182L120 168Z'],
    ['#5a74a8', 'M138 182L124 193L108 188L120 168Z'],
  ],
  brush: brush('wood', 'ink'),
  blushBrush: brush('#5a2a4c', '#d0385a'),
  umbrella: [
    ['wood', 'M56 174H206V178H56Z'],
    [
      'trim',
      'M166 130Q204 146 200 176Q204 206 166 222Q174 208 166 198Q174 186 166 176Q174 166 166 154Q174 144 166 130Z',
    ],
    ['robe', 'M190 150Q203 162 200 176Q203 190 190 202Q184 176 190 150Z'],
  ],
}
