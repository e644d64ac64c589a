/*
 * Draws legs with their footwear, each kind once for the near and once for the far side. `pair`
 * calls a builder with 0 and with 16, together with the names of the matching dyes, and `shift`
 * adds that number to the first of every two numbers parted by a space, so "M84 168" becomes "M100
 * 168". All of it happens at load; the dye names turn into colours only when the layers are drawn.
 */
import { hem } from './patterns.ts'
import { folds, form, type Layer, patch, stroke } from './pen.ts'

// Legs and shoes, in the drawing of the doll "person".

const shift = (d: string, by: number) =>
  d.replace(/(-?\d+\.?\d*) (-?\d+\.?\d*)/g, (_, x, y) => `${Number(x) + by} ${y}`)

/** Both legs look the same; the far one lies in the shade. */
const pair = (layers: (far: number, cloth: string, shoe: string) => readonly Layer[]) =>
  [layers(0, 'trousers', 'boot'), layers(16, 'trousersFar', 'bootFar')] as const

/**
 * The trouser leg reaches down to 216 and the shoe begins near 211, so the shoe, drawn second,
 * hides the end of the cloth.
 */
const shoes = pair((by, cloth, shoe) => [
  form(
    cloth,
    shift('M84 168L103 168L101.4 216L86 216Z', by),
    [folds(cloth, shift('M92 172Q90 196 93 214M99 176Q96 196 98 212', by), 3)],
    { line: 0.8, depth: 3 },
  ),
  form(
    shoe,
    shift(
      'M87 211C92 214 99 214 102.6 210.6C105 216 111 218 115 216C118.6 213.6 120 216 119 220C118 225 116 228 111 228.2L89 228.2C84.6 226.4 84.6 218 87 211Z',
      by,
    ),
    [
      stroke('trim', shift('M88 215.6Q96 219.6 103.6 215Q108 220 116 218', by), 1.3, 'even'),
      patch('#efe6d2', shift('M84 225.6Q100 227.4 120 224.4L118 230H84Z', by)),
    ],
    { line: 0.8, depth: 2.6 },
  ),
])

/**
 * Here the cloth ends at 200, behind the boot's top at about 193 to 198.
 */
const boots = pair((by, cloth, shoe) => [
  form(
    cloth,
    shift('M84 166L103 166L102.4 200L85 200Z', by),
    [folds(cloth, shift('M90 170Q88 184 92 196M98 172Q101 184 97 196', by), 3.4)],
    { line: 0.8, depth: 3 },
  ),
  form(
    shoe,
    shift(
      'M82.6 193Q93 198 104.4 192.6C102.6 200 101 206 102 210C106 213 115 214 118 220C119.4 224 118.6 228 117 228.2L85 228.2C82.4 224 85 214 84.6 208C84 202 82.8 198 82.6 193Z',
      by,
    ),
    [
      folds(shoe, shift('M102 208Q94 210 88 206M103 214Q95 217 87 214', by), 2.6),
      ...hem('gold', shift('M82.4 195.6Q93 200.6 104 195.2', by), 3, 'trim'),
    ],
    { line: 0.8, depth: 3 },
  ),
  patch('#1f1917', shift('M84 226.2H118L117 229H85Z', by)),
])

/**
 * Takes no shoe dye; since `pair` passes none for skin, `by` also tells which side is meant. The
 * cloth follows the leg, so its torn edge lies over the shin. `wheeled` reads both results while
 * loading, so this must stay above it.
 */
const barefoot = pair((by, cloth) => [
  form(
    by ? 'skinFar' : 'skin',
    shift('M86 180L101 180L100 212C104 216 112 218 115.6 222Q118 227 114 228.4L86.6 228.4Q83 222 86.4 210Z', by),
    [
      stroke(
        'lineSkin',
        shift('M111 224L110 227.6M107 223L106.4 227.6M114 225L113.4 227.6M92 184Q90 198 92 206', by),
        0.7,
        'both',
        0.8,
      ),
    ],
    { line: 0.8, depth: 2.6 },
  ),
  form(
    cloth,
    shift('M83.4 166L103.6 166L103 200L99 197.4L95 201L90 197.6L84.6 200.6Z', by),
    [folds(cloth, shift('M90 170Q88 184 91 198M98 172Q101 184 98 196', by), 3.4)],
    { line: 0.8, depth: 3 },
  ),
  ...hem('trim', shift('M88 209Q94 211.6 100.4 209', by), 2.4),
])

/** He rides on wheels of wind and fire. */
const wheeled = pair(by => [
  ...barefoot[by ? 1 : 0],
  form(
    '#ffd25a>#e8582a',
    shift(
      'M80 224C84 217 92 219 100 218.6C110 218 118 219 119.6 224C119 230 108 231.4 100 231.4C90 231.4 80 230 80 224Z',
      by,
    ),
    [
      stroke('#7a2a14', shift('M84 224.6C88 221 112 221 116 224.6C112 228.6 88 228.6 84 224.6', by), 1.4, 'even', 0.7),
      stroke('#fff2c0', shift('M86 222Q100 219.6 114 222', by), 1.4, 'both', 0.9),
    ],
    { line: 0.7, depth: 1.6 },
  ),
  stroke(
    '#ff9a3a',
    shift('M84 222C78 216 82 210 79 204M90 219C85 213 89 208 87 202M116 220C119 214 115 210 118 204', by),
    2.6,
    'tail',
    0.9,
  ),
])

/**
 * Near and far legs share their keys; an outfit that changes `leg` has to change `farLeg` as well.
 */
export const legs = { shoes: shoes[0], boots: boots[0], barefoot: barefoot[0], wheeled: wheeled[0] }
export const farLegs = { shoes: shoes[1], boots: boots[1], barefoot: barefoot[1], wheeled: wheeled[1] }
