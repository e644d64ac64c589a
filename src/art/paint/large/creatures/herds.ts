/*
 * Builds the heads of cattle, deer, goats, hares and boars, and loose pieces such as horns,
 * antlers, a forelock and lightning to combine with them. Each face puts its ears before the skull
 * so that their roots vanish behind it, and the boar's tusks come before the snout for the same
 * reason. An ox face with an empty iris leaves out both eyes and brows, which makes room for the
 * single eye in the middle. In eyes, ears and most horns the right side is drawn narrower than the
 * left, which gives the half turn, so the halves are no mirror images and must be edited
 * separately.
 */
import { eyeAt } from '../faces.ts'
import { folds, form, type Layer, patch, ridges, shine, stroke } from '../pen.ts'
import { lock, pelt } from './pelts.ts'

// Heads of cattle, deer, goats and boars, half turned to the right.

const HORN = '#fff0c8>#b98a48'
/**
 * The path d is the closed outline, and rings holds the curves across it as one string with an M
 * for each ring. The rings are handed over as an inner layer of the form, so they belong to the
 * horn and are painted on its dye. Without a third argument the dye is HORN.
 */
const horn = (d: string, rings: string, dye = HORN): Layer =>
  form(dye, d, [stroke('#6a4420', rings, 1.2, 'both', 0.75)], { line: 0.9, depth: 3.4 })

/**
 * The right horn comes first and spans about 32 units in width, the left about 49, because the
 * left one is on the side turned towards the viewer. The left therefore carries four rings and the
 * right three. Both roots lie between y 42 and 60, at or below the crown of the ox skull at 38, so
 * a change to that skull's upper edge means moving them too.
 */
export const bullHorns: readonly Layer[] = [
  horn(
    'M222 42C236 40 246 30 247 12C257 28 254 54 234 60Z',
    'M236 39Q242 44 245 51M243 30Q249 34 253 40M246 20Q250 23 253 27',
  ),
  horn(
    'M182 58C156 60 140 44 141 16C152 34 170 40 190 42Z',
    'M168 57Q172 48 178 42M154 50Q160 42 164 38M145 38Q150 33 153 30M142 26Q146 24 147 22',
  ),
]

/** A second pair, which stands upright. */
export const innerHorns: readonly Layer[] = [
  horn(
    'M212 44C212 30 218 18 230 9C232 22 230 36 226 46Q218 51 212 44Z',
    'M213 36Q219 39 228 38M216 28Q222 30 230 28M221 20Q225 21 230 19',
  ),
  horn(
    'M186 48C180 32 182 18 192 8C196 20 200 34 202 46Q194 53 186 48Z',
    'M183 38Q190 41 199 36M183 28Q189 30 196 26M186 19Q190 20 194 17',
  ),
]

/**
 * The dye comes from oxFace, so the ears match the skull even where the head differs from the
 * body; just the inside has a fixed tone. At ear height the skull reaches from about x 160 to 243,
 * while the ears start at 168 and 239. That overlap of some 8 and 4 units is hidden by the skull,
 * and without it a gap could open when either shape is changed.
 */
const cattleEars = (dye: string): readonly Layer[] => [
  form(
    dye,
    'M239 62C244 53 252 52 255.4 57C253 67 245 72 239 73Z',
    [patch('#c98a80', 'M243 64Q248 57 254 58Q251 66 243 69Z', 0.7)],
    { depth: 2 },
  ),
  form(
    dye,
    'M166 62C152 50 138 52 133 62C140 76 156 80 168 76Z',
    [patch('#c98a80', 'M162 66Q148 58 139 63Q148 73 163 72Z', 0.7)],
    { depth: 3 },
  ),
]

/** The head of a bull; `dye` colours it where it differs from the body. Without `iris` it lacks eyes. */
export const oxFace = (dye: string, muzzle: string, iris = ''): readonly Layer[] => [
  ...cattleEars(dye),
  form(
    dye,
    'M160 66C162 46 182 38 204 38C226 38 241 47 243 64C245 76 248 88 248 98C247 114 234 123 218 123C202 123 190 114 184 101C172 94 161 82 160 66Z',
    [
      shine('lit', 198, 56, 34, 0.6),
      ...pelt([156, 42, 92, 52], 0.5, 0.4),
      folds(dye, 'M170 84Q180 96 190 100M200 92Q194 78 200 66M234 90Q236 78 230 66', 4),
      ridges(dye, 'M214 62Q218 76 219 88', 4),
    ],
    { depth: 5 },
  ),
  ...(iris
    ? [
        eyeAt('fierce', iris, 190, 77, 1.2, 1.25),
        eyeAt('fierce', iris, 231, 76, -0.92, 1.25),
        stroke('hair', 'M204 73Q192 64 178 65M223 72Q232 64 241 66', 4.4, 'tail'),
      ]
    : []),
  form(
    muzzle,
    'M188 101C188 90 203 86 220 86C236 86 250 91 250 102C250 116 237 124 220 124C202 124 188 116 188 101Z',
    [
      patch('#ffffff', 'M196 93Q218 86 240 93Q218 95 196 93Z', 0.35),
      stroke('#4a2420', 'M199 113Q218 120 240 111', 1.5),
      folds(muzzle, 'M190 106Q196 114 200 114', 2),
    ],
    { depth: 3.4 },
  ),
  patch(
    '#3a1a1c',
    'M201 101C202 95 210 94 212.6 99C212.6 104 206 106 203 105ZM230 99C232 94 240 95 241 100C240 105 234 106 231 104Z',
  ),
]

/** Curls that fall into the forehead. */
export const forelock: readonly Layer[] = [
  lock(186, 44, 196, 22, { bend: 0.5 }),
  lock(222, 44, 166, 22, { bend: -0.5 }),
  lock(194, 42, 190, 28, { bend: 0.4 }),
  lock(214, 42, 170, 28, { bend: -0.4 }),
  lock(204, 40, 180, 32, { bend: 0.2 }),
  form(
    'hair',
    'M172 50C176 34 234 32 238 48C228 42 216 50 204 46C192 52 182 44 172 50Z',
    [ridges('hairLight', 'M184 42Q204 34 226 41', 2.4)],
    { line: 0, depth: 0 },
  ),
]

/** The one eye of him who brings the plague. */
export const singleEye: readonly Layer[] = [
  shine('#b8e05a', 210, 70, 30, 0.5),
  stroke('#3a2a2a', 'M186 72Q208 50 234 70M190 80Q210 92 232 78', 3, 'both', 0.5),
  eyeAt('beast', '#9ac83a', 210, 71, 2.3, 2),
]

/** Thunder in a coat. */
export const lightning: readonly Layer[] = [
  shine('trim', 118, 104, 44, 0.35),
  stroke(
    'trim',
    'M74 92L90 100L84 106L108 116L102 122L122 130M112 84L126 94L120 100L142 108L136 114L152 124M152 84L160 94L155 98L166 110',
    3.4,
    'tail',
    0.95,
  ),
  stroke('#fffbe0', 'M75 92L90 100L85 106L107 116M113 84L126 94L121 100L141 108', 1.1, 'tail', 0.95),
]

/** The sign of thunder on a brow. */
export const boltMark: readonly Layer[] = [
  shine('#fff0a0', 210, 58, 18, 0.6),
  form('#fff6c0>#e8a82a', 'M213 42L200 62H209L204 80L221 57H211L219 42Z', [], { line: 0.8, depth: 1.4 }),
]

/**
 * One open path is stroked twice, 4.6 wide in dark and 3 wide in gold, which leaves a dark rim of
 * 0.8 on either side, so both copies have to stay equal. Its ends at 211, 104 and 231, 104 meet
 * the nostrils of the ox face, and the missing upper part makes the ring seem to pass through the
 * nose. The lowest point at y 129 hangs below the muzzle, which ends at 124.
 */
export const nosering: readonly Layer[] = [
  stroke('#7a4c14', 'M211 104C207 121 214 129 221 129C228 129 234 120 231 104', 4.6, 'even'),
  stroke('#f2c95a', 'M211 104C207 121 214 129 221 129C228 129 234 120 231 104', 3, 'even'),
]

/**
 * Strokes the whole path three times, from the dark rim through the body colour to a thin light.
 * The rim is 1 on either side whatever the width, while the light grows with it: width 6 gives
 * strokes of 8, 6 and 2.04. Beam and tines of one antler should go into the same d, because then
 * all rims lie beneath all body strokes; in separate calls the rim of a later tine would cut
 * across the beam.
 */
const branch = (d: string, width: number): readonly Layer[] => [
  stroke('#5a3a18', d, width + 2, 'tail'),
  stroke('#d8b070', d, width, 'tail'),
  stroke('#fff0c8', d, width * 0.34, 'tail', 0.8),
]

/**
 * In each call the first curve is the beam, which climbs from y 46, and the others are tines that
 * start on or close to it. Whoever bends a beam has to move those starting points as well, or the
 * tines come loose. The right antler has two tines and width 6, the left three and width 7, in
 * keeping with the half turn.
 */
export const antlers: readonly Layer[] = [
  ...branch('M224 46C232 38 234 28 232 12M233 30C241 28 247 22 249 14M231 39C239 40 246 37 250 32', 6),
  ...branch(
    'M190 46C178 40 170 28 172 9M172 26C162 24 154 18 151 9M178 38C166 40 154 36 147 27M171 18C176 14 179 11 180 7',
    7,
  ),
]

/**
 * The pair deerFace uses when its caller gives no ears. They stand out sideways, the left about 38
 * units wide and the right about 19, and their roots at x 170 and 236 lie within the skull that is
 * painted over them.
 */
const sideEars: readonly Layer[] = [
  form(
    'robe',
    'M236 60C242 49 251 47 255.4 52C253 64 245 72 237 72Z',
    [patch('#e0a898', 'M240 63Q246 53 253 54Q250 65 240 68Z', 0.8)],
    { depth: 2 },
  ),
  form(
    'robe',
    'M170 62C154 46 139 46 133 56C141 72 158 78 171 76Z',
    [patch('#e0a898', 'M166 66Q149 54 139 58Q149 70 166 72Z', 0.8)],
    { depth: 3 },
  ),
]

/**
 * Made to be passed to deerFace as its ears, where they replace the default pair instead of
 * joining it. They rise to about y 7, far above the crown at 38, but their roots reach down to 52
 * and 60 and would show on the forehead if they were painted after the skull.
 */
export const hareEars: readonly Layer[] = [
  form(
    'robe',
    'M206 46C200 26 206 10 220 7C232 16 232 34 224 52Z',
    [patch('#e0a898', 'M211 44Q206 26 219 13Q227 24 220 48Z', 0.8)],
    { depth: 3 },
  ),
  form(
    'robe',
    'M170 60C146 48 134 24 140 8C162 8 182 28 192 48Z',
    [patch('#e0a898', 'M172 54Q148 38 146 15Q166 20 184 46Z', 0.8)],
    { depth: 3 },
  ),
]

/** The gentle face of deer, goats and hares. */
export const deerFace = (iris: string, ears = sideEars): readonly Layer[] => [
  ...ears,
  form(
    'robe',
    'M164 64C166 46 184 38 203 38C222 38 237 46 239 62C241 73 239 82 237 90C236 106 227 121 215 121C202 121 192 110 186 98C174 91 164 80 164 64Z',
    [
      shine('lit', 198, 54, 32, 0.8),
      ...pelt([160, 42, 84, 46], 0.5, 0.3),
      patch(
        '#fffdf8',
        'M196 104C198 94 208 92 215 92C224 92 232 96 234 104C234 118 226 124 214 124C202 124 194 116 196 104ZM178 94L190 96L198 112L186 108Z',
        0.85,
      ),
      folds('robe', 'M204 96Q198 82 202 68M228 94Q231 82 226 68', 3),
      ridges('lit', 'M214 58Q217 74 217 88', 3.4),
    ],
    { depth: 4 },
  ),
  form(
    '#6a4a44>#2a1a1c',
    'M207 100C211 97 221 97 225 100C225 106 219 109 216.4 109C212 109 207 106 207 100Z',
    [patch('#ffffff', 'M210 100.4Q215 98 220 99.6Q215 102 210 100.4Z', 0.6)],
    { line: 0.7, depth: 1 },
  ),
  stroke('#5a2a28', 'M216.4 109V112C212 116.6 206 115 203 112M216.4 112C220 115.6 225 114.6 228 111', 1.2),
  eyeAt('maid', iris, 189, 78, 1.25, 1.2),
  eyeAt('maid', iris, 230, 77, -0.95, 1.2),
]

/**
 * Belongs to boarFace, which paints its skull over the roots. The left ear is nearly twice as wide
 * as the right and is the one with tufts of hair inside. Both inner patches keep a margin to the
 * outline, so that a border of coat remains visible around them.
 */
const leafEars: readonly Layer[] = [
  form(
    'robe',
    'M224 44C230 28 242 20 251 22C254 38 248 54 240 62Z',
    [patch('#b8685c', 'M230 44Q236 32 247 29Q247 42 239 54Z', 0.7)],
    { depth: 3 },
  ),
  form(
    'robe',
    'M164 66C146 56 134 38 138 20C158 20 180 34 190 50Z',
    [
      patch('#b8685c', 'M164 58Q148 46 145 29Q162 32 178 48Z', 0.7),
      stroke('hair', 'M168 60Q156 48 152 38M176 56Q166 44 158 38', 2.2, 'tail', 0.8),
    ],
    { depth: 3 },
  ),
]

/** A boar with a snout that digs, and tusks for whoever stands before it. */
export const boarFace = (iris: string, tusks: 'short' | 'long' = 'short'): readonly Layer[] => [
  ...leafEars,
  form(
    'robe',
    'M154 72C158 48 180 36 202 36C226 36 242 48 246 66C248 78 250 92 246 104C238 120 222 126 206 125L198 134L193 124L184 131L181 121L171 126L171 115L161 117L164 106L154 104L160 95L152 88L159 82Z',
    [
      shine('lit', 194, 52, 34, 0.6),
      ...pelt([150, 40, 100, 80], 0.6, 0.5),
      folds('robe', 'M180 92Q188 104 198 108M196 84Q190 74 194 62', 4.4),
    ],
    { depth: 5 },
  ),
  eyeAt('fierce', iris, 187, 72, 1.1, 1.15),
  eyeAt('fierce', iris, 228, 69, -0.84, 1.1),
  stroke('hair', 'M200 68Q188 58 172 60M219 66Q229 57 240 60', 5.6, 'tail'),
  stroke('hair', 'M190 60Q184 52 176 50M196 62Q192 54 186 50M228 59Q232 52 238 51', 2.6, 'tail'),
  // tusks and snout
  form(
    '#fffdf2>#d8c090',
    tusks === 'long'
      ? 'M214 124C194 120 184 100 190 78C196 92 204 102 222 108ZM236 118C250 112 257 96 253 74C245 86 238 96 228 104Z'
      : 'M214 122C196 118 186 106 188 92C194 101 204 106 220 110ZM238 118C250 112 256 100 254 84C246 92 238 98 230 106Z',
    [],
    { line: 0.8, depth: 2.4 },
  ),
  patch('#4a1c1c', 'M198 116Q216 122 236 118Q226 127 212 126Q202 124 198 116Z'),
  form(
    'robe',
    'M194 96C194 82 208 75 222 76C238 76 252 82 254 95C255 108 246 116 232 117C214 119 196 112 194 96Z',
    [folds('robe', 'M202 84Q208 90 206 98M212 78Q217 84 216 90', 2.6), ridges('lit', 'M208 80Q220 74 232 78', 3)],
    { depth: 3.4 },
  ),
  form(
    '#f0b8a4>#b86a5c',
    'M217 97C217 86 226 81 236 81C247 81 255 87 255 97C255 108 247 114 236 114C226 114 217 108 217 97Z',
    [patch('#ffffff', 'M222 89Q234 81 248 87Q234 88 222 89Z', 0.45)],
    { line: 0.8, depth: 2.4 },
  ),
  patch(
    '#4a1c1c',
    'M226 98C226 92 232 92 233 97C233 103 227 104 226 98ZM240 97C241 92 247 92 247 97C246 103 240 103 240 97Z',
  ),
]

/** Bristles along a back; they stand behind the trunk's edge. */
export const bristles: readonly Layer[] = Array.from({ length: 15 }, (_, i) =>
  lock(70 + i * 7.2, 92 - Math.sin((i / 14) * Math.PI) * 10, -30 + i * 2.2, (i < 2 ? 20 : 29) + (i % 2) * 8, {
    width: 0.2,
    bend: -0.2,
  }),
)
