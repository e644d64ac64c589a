/*
 * Paints a fox head and a snarling dog head, and fire and embers for a back. Both heads start with
 * the same pair of ears, given an inner colour and a tip colour, and put the skull over their
 * roots; eyes come late, so that fur and folds do not cover them. The flames are nine locks
 * computed from their index: x grows by 10.4, a sine lifts the middle one from y 96 to 88, and
 * lengths alternate between 40 and 30 after a first of 24. The embers stroke one path twice, 2.8
 * wide in orange and 1 wide in pale yellow, for a bright core.
 */
import { eyeAt } from '../faces.ts'
import { folds, form, type Layer, patch, ridges, shine, stroke } from '../pen.ts'
import { FIRE, type Lock, lock, pelt } from './pelts.ts'

// Heads of foxes and dogs, half turned to the right.

const ears = (inner: string, tip: string): readonly Layer[] => [
  form(
    'robe',
    'M214 46C216 28 228 14 243 9C251 24 251 46 243 64Z',
    [
      patch(inner, 'M222 46C224 34 232 24 240 19C245 32 244 46 239 57Z', 0.85),
      patch(tip, 'M226 4H256V22L246 26L240 20L234 26L226 20Z', 0.9),
    ],
    { depth: 3 },
  ),
  form(
    'robe',
    'M157 66C144 48 141 24 148 9C168 14 186 30 193 48Z',
    [
      patch(inner, 'M160 58C150 44 149 28 153 19C166 24 178 36 183 47Z', 0.85),
      patch(tip, 'M136 4H170V20L162 26L157 20L152 28L147 22L140 28Z', 0.9),
      stroke('#fffaf0', 'M163 58Q158 42 157 32M172 54Q168 42 163 34M180 51Q176 44 171 38', 2.4, 'tail', 0.85),
    ],
    { depth: 3 },
  ),
]

/**
 * The fox's outline; the dog brings its own. From the left brow it passes over the crown at y 37
 * to the right cheek at 256, 87 and the chin at 215, 119, then returns in pointed tufts along the
 * left cheek, with tips such as 166, 117 and 143, 100. The white patch in foxFace is drawn larger,
 * from x 138 to 258 and down to 122, so that it fills these tufts to their tips, and the form
 * trims it to this line. If a tuft is pulled beyond those bounds, its end keeps the colour of the
 * coat.
 */
const HEAD =
  'M156 64C162 46 182 37 202 37C224 37 241 48 245 64C247 73 250 80 256 87C248 89 243 92 240 97C234 107 224 118 215 119C205 119 192 110 184 105C178 106 172 110 166 117C164 111 160 108 152 111C155 105 152 100 143 100C150 95 151 90 145 84C152 85 155 82 156 78C155 73 155 68 156 64Z'

/** A fox with a mark on the brow; `dye` colours mark, lids and the tips of the ears. */
export const foxFace = (iris: string, dye: string, mark = true): readonly Layer[] => [
  ...ears('#e8988a', dye),
  form(
    'robe',
    HEAD,
    [
      shine('lit', 194, 52, 34, 0.8),
      ...pelt([150, 40, 100, 46], 0.4, 0.3),
      patch(
        '#fffdf8',
        'M138 86L152 90L160 86L168 94L178 90L188 98C198 92 204 98 210 96C220 90 228 96 234 92L242 84L258 82V122H138Z',
        0.95,
      ),
      folds('robe', 'M206 94Q204 80 206 66M226 92Q228 80 224 68', 2.6),
    ],
    { depth: 4 },
  ),
  patch(
    '#2a1a1e',
    'M208.4 103C212 100 222 100 225.4 103C224.6 107.6 220 110 217 110.4C213.4 110 209.4 107.6 208.4 103Z',
  ),
  patch('#ffffff', 'M212 103Q216 101.4 220 102.6Q216 104.4 212 103Z', 0.6),
  stroke('#3a1a1e', 'M217 110V113C213 117.4 206 116 202 112.6M217 113C220 116.4 226 115 229.6 111.4', 1.3),
  stroke('#fffdf8', 'M196 106Q178 106 166 112M196 109Q182 112 174 118M232 104Q244 103 254 106', 0.8, 'tail', 0.9),
  eyeAt('phoenix', iris, 189, 82, 1.25, 1.3),
  eyeAt('phoenix', iris, 230, 81, -0.95, 1.3),
  stroke(dye, 'M178 78Q170 74 164 76M240 77Q245 73 249 74', 2.6, 'tail', 0.95),
  stroke(dye, 'M182 66Q190 62 198 67M224 66Q231 61 237 65', 3, 'both', 0.85),
  ...(mark
    ? [
        patch(
          dye,
          'M214 46C219 52 218 60 214 66C210 60 209 52 214 46ZM206 52C210 55 211 60 210 64C206 62 204 57 206 52ZM222 52C218 55 217 60 218 64C222 62 224 57 222 52Z',
          0.95,
        ),
      ]
    : []),
]

/** A dog that bares its teeth. */
export const houndFace = (iris: string, dye = 'robe'): readonly Layer[] => [
  ...ears('#8a4a44', 'robeDeep'),
  form(
    dye,
    'M155 66C160 46 182 36 203 36C226 36 242 48 246 66C248 76 249 84 246 92L252 100L243 101C238 116 226 124 212 124C198 124 188 118 182 110L174 120L171 110L161 116L163 105L151 108L157 97L146 94L154 87L147 79L156 77Z',
    [
      shine('lit', 196, 50, 34, 0.8),
      ...pelt([150, 40, 100, 46], 0.4, 0.35),
      folds(dye, 'M202 86Q198 74 204 60M230 84Q231 74 226 62', 4),
      ridges('lit', 'M214 56Q216 68 217 78', 3),
    ],
    { depth: 4 },
  ),
  // the snarl
  patch('#3a1216', 'M192 102C204 98 232 98 241 100C240 114 228 121 214 121C204 121 194 114 192 102Z'),
  patch('#d8584a', 'M204 120C206 112 226 111 229 118C222 122 210 122 204 120Z'),
  form('#fffdf6', 'M198 112L201 104L205 113ZM230 112L233 104L236 110Z', [], { line: 0.6, depth: 1 }),
  form(
    dye,
    'M186 96C188 84 202 80 217 80C232 80 245 85 245 94C245 102 236 104 228 103C222 102 219 100 217 99C213 102 206 105 198 105C190 105 185 102 186 96Z',
    [
      shine('lit', 208, 88, 16, 0.7),
      stroke('#2a1a1a', 'M194 96L195 96.4M200 99L201 99.2M234 94L235 94.2', 1.8, 'even', 0.7),
      folds(dye, 'M190 92Q196 86 202 86M242 90Q236 85 230 85', 2),
    ],
    { line: 0.7, depth: 2 },
  ),
  form(
    '#fffdf6',
    'M199 104L203 117L207 103ZM229 103L231.6 115L236 102ZM210 102L212 107L214 101ZM220 101L222 106L225 102.4Z',
    [],
    { line: 0.7, depth: 1 },
  ),
  form(
    '#4a3438>#160e10',
    'M206 80C211 76 224 76 229 80C229 88 222 92 217.6 92C212 92 206 88 206 80Z',
    [patch('#ffffff', 'M210 80Q216 77.4 221 79.4Q216 82 210 80Z', 0.6)],
    { line: 0.7, depth: 1 },
  ),
  eyeAt('fierce', iris, 189, 74, 1.25, 1.3),
  eyeAt('fierce', iris, 232, 73, -0.95, 1.3),
]

/** Burning tongues along a back. */
export const burningBack = (look: Pick<Lock, 'dye' | 'dark' | 'light'> = FIRE): readonly Layer[] =>
  Array.from({ length: 9 }, (_, i) =>
    lock(72 + i * 10.4, 96 - Math.sin((i / 8) * Math.PI) * 8, -26 + i * 2.4, i === 0 ? 24 : i % 2 ? 30 : 40, {
      ...look,
      bend: -0.4,
      width: 0.34,
    }),
  )

/** Embers that glow through a black coat. */
export const embers: readonly Layer[] = [
  shine('#ff6a1c', 84, 108, 30, 0.45),
  shine('#ff6a1c', 132, 104, 34, 0.45),
  ...['#ff6a1c', '#ffe08a'].map((dye, i) =>
    stroke(
      dye,
      'M64 112L74 106L80 112L92 104L98 110L108 102M80 112L84 122L94 126M92 104L90 94L98 88M108 102L116 108L128 100L134 106L148 98M116 108L118 118L128 122M128 100L126 90L134 86M148 98L156 104L154 114',
      i ? 1 : 2.8,
      'both',
      i ? 0.95 : 0.8,
    ),
  ),
]
