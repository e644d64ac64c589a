/*
 * Paints the heads of heroes and of beasts in one frame of 96 by 96 units that is scaled to the
 * wanted size. One number settles the looks: a hero's goes to the dress and the face, a beast's
 * starts the dice that pick its parts. Both heads are built from back to front, so a later layer
 * hides the cut edges of the one below it, and a colour from the caller wins over the picked one.
 * The helpers count on the scale and the round line ends that the two painters set before calling
 * them.
 */
import { type Dress, dressOf } from '../dress.ts'
import { gold, ink } from '../style.ts'
import { type Canvas, darker, dice, disc, lighter, line, mix, type Painter, sheer, wash } from './brush.ts'

/** Fills an outline of the 96 x 96 box of all heads. */
function fill(ctx: Canvas, path: string, color: string | CanvasGradient, edge = 0): void {
  // The line is laid before the fill, which then covers its inner half: an edge of 2 shows as 1
  // unit outside the shape, and 0 draws no line.
  const outline = new Path2D(path)
  if (edge) {
    ctx.lineWidth = edge
    ctx.strokeStyle = ink.deep
    ctx.stroke(outline)
  }
  ctx.fillStyle = color
  ctx.fill(outline)
}

function hairBehind(ctx: Canvas, { hair, style, woman }: Dress): void {
  const long = woman || style === 1 || style === 5
  fill(
    ctx,
    long
      ? 'M25 42Q20 12 48 12Q76 12 71 42Q70 66 79 88H17Q26 66 25 42Z'
      : 'M26 42Q23 14 48 13Q73 14 70 42Q70 54 66 62H30Q26 54 26 42Z',
    darker(hair, 0.22),
    2,
  )
}

function clothes(ctx: Canvas, { robe, trim, skin, style }: Dress): void {
  fill(
    ctx,
    'M5 97Q6 76 31 70L48 74L65 70Q90 76 91 97Z',
    wash(ctx, [lighter(robe, 0.18), darker(robe, 0.18)], 68, 97),
    2.5,
  )
  fill(ctx, 'M40 56H56V71L48 82L40 71Z', darker(skin, 0.1))
  line(ctx, 'M37 69L53 95M59 69L46 86', darker(trim, 0.35), 7)
  line(ctx, 'M37 69L53 95M59 69L46 86', trim, 4.6)
  if (style !== 6) return
  fill(ctx, 'M3 92Q6 74 24 72L30 92ZM93 92Q90 74 72 72L66 92Z', mix('#8d989e', robe, 0.2), 2)
}

function face(ctx: Canvas, { skin, hair, woman, style }: Dress, seed: number): void {
  fill(ctx, 'M27 42A4 5 0 1 0 27.1 50ZM69 42A4 5 0 1 1 68.9 50Z', darker(skin, 0.08))
  fill(ctx, 'M30 40Q30 22 48 22Q66 22 66 40Q67 53 57 61Q48 69 39 61Q29 53 30 40Z', skin, 1.4)
  disc(ctx, 36.5, 53, 4, sheer('#e0705a', woman ? 0.3 : 0.12))
  disc(ctx, 59.5, 53, 4, sheer('#e0705a', woman ? 0.3 : 0.12))
  // Seed 12 gives 12 % 5 = 2, the third colour; a seed such as -1 finds no entry and falls back to
  // ink.
  const iris = (['#2a211d', '#38281d', '#2c4d5a', '#57331c', '#54305f'] as const)[seed % 5] ?? ink.deep
  // Both eyes come from the same paths: at -1 the scale mirrors them, so corners, brows and shine
  // point outward on both sides of 48.
  for (const side of [-1, 1]) {
    const x = 48 + side * 9.2
    ctx.save()
    ctx.translate(x, 46.5)
    ctx.scale(side, 1)
    fill(ctx, 'M-5 1.2Q-1 -4.4 5.4 -2Q3 3.4 -5 1.2Z', '#fffaf2')
    disc(ctx, 0.6, -0.7, 2.5, iris)
    disc(ctx, 1.3, -1.6, 0.8, '#ffffff')
    line(ctx, 'M-5.2 1.2Q-1 -4.8 6.2 -2.8', ink.deep, woman ? 1.7 : 1.4)
    line(
      ctx,
      woman ? 'M-4 -6.5Q1 -9 6 -6.6' : 'M-5 -5.2Q1 -9.4 7 -7.4',
      style === 5 ? '#d8d2c6' : darker(hair, 0.2),
      woman ? 1.1 : 2,
    )
    ctx.restore()
  }
  line(ctx, 'M48.6 50.5Q50 54 47.4 54.6', darker(skin, 0.25), 1.1)
  line(
    ctx,
    woman ? 'M45 59Q48 61 51 59' : 'M43.8 59.4Q48 60.6 52.2 59.2',
    woman ? '#c2402f' : '#95564a',
    woman ? 2.2 : 1.5,
  )
  // The red mark is on all women and, for the others, on seeds that divide by 3. The bands of
  // styles 1 and 4 come later and cover its upper part.
  if (woman || seed % 3 === 0) fill(ctx, 'M48 29L50 33L48 37L46 33Z', '#c8402c')
}

/** What the styles add over the forehead and the top of the head. */
const tops: readonly ((ctx: Canvas, dress: Dress) => void)[] = [
  (ctx, { hair, trim }) => {
    fill(ctx, 'M40 13Q38 2 48 2Q58 2 56 13Z', hair, 2)
    line(ctx, 'M34 10L63 7', darker(gold.base, 0.3), 3.4)
    line(ctx, 'M34 10L63 7', gold.light, 1.8)
    disc(ctx, 64, 7, 2.4, trim)
  },
  (ctx, { trim }) => {
    line(ctx, 'M30 33Q48 24 66 33', darker(trim, 0.4), 3)
    line(ctx, 'M30 33Q48 24 66 33', trim, 1.6)
  },
  ctx => {
    fill(ctx, 'M31 20L34 5L41 13L48 1L55 13L62 5L65 20Q48 13 31 20Z', gold.base, 2.4)
    disc(ctx, 48, 12, 2.8, '#c8402c')
  },
  (ctx, { hair, trim }) => {
    disc(ctx, 27, 16, 9.5, ink.deep)
    disc(ctx, 69, 16, 9.5, ink.deep)
    disc(ctx, 27, 16, 8.4, lighter(hair, 0.06))
    disc(ctx, 69, 16, 8.4, lighter(hair, 0.06))
    line(ctx, 'M33 22Q30 25 27 25M63 22Q66 25 69 25', trim, 3)
  },
  (ctx, { robe, trim }) => {
    line(ctx, 'M28 34Q48 25 68 34', darker(robe, 0.5), 7)
    line(ctx, 'M28 34Q48 25 68 34', robe, 5)
    disc(ctx, 48, 30, 2.6, trim)
  },
  (ctx, { hair }) => {
    fill(ctx, 'M41 13Q40 3 48 3Q56 3 55 13Z', hair, 2)
    fill(ctx, 'M33 55Q40 58 48 57Q56 58 63 55Q64 76 48 93Q32 76 33 55ZM44 60.5H52Q48 63.5 44 60.5Z', hair, 1.4)
  },
  (ctx, { trim }) => {
    fill(ctx, 'M25 46Q20 10 48 8Q76 10 71 46L65 45Q66 30 48 29Q30 30 31 45Z', '#84919a', 2.4)
    fill(ctx, 'M44 10Q46 -2 56 0Q52 4 53 11Z', '#c8402c', 1.6)
    line(ctx, 'M29 35Q48 22 67 35', trim, 2.4)
  },
  (ctx, { robe, trim }) => {
    // The outline goes round the outer side and comes back along the inner one, so the hood is an
    // arch and the face stays free.
    fill(ctx, 'M17 80Q14 8 48 6Q82 8 79 80L69 66Q74 26 48 24Q22 26 27 66Z', darker(robe, 0.2), 2.4)
    line(ctx, 'M27 66Q22 26 48 24Q74 26 69 66', trim, 1.8)
  },
]

/** A hero's head and shoulders; `variant` is the seed of the dress. */
export const portrait: Painter = (ctx, w, h, { variant = 0, color, accent }) => {
  const own = dressOf(variant)
  const dress: Dress = { ...own, robe: color ?? own.robe, trim: accent ?? own.trim }
  ctx.save()
  ctx.scale(w / 96, h / 96)
  ctx.lineCap = 'round'
  ctx.lineJoin = 'round'
  hairBehind(ctx, dress)
  clothes(ctx, dress)
  face(ctx, dress, variant)
  const fringe = dress.woman
    ? 'M28 46Q25 19 48 18Q71 19 68 46Q66 34 53 27Q45 37 28 46Z'
    : 'M28 44Q26 19 48 18Q70 19 68 44Q66 32 57 29Q49 33 43 28Q31 32 28 44Z'
  fill(ctx, fringe, wash(ctx, [lighter(dress.hair, 0.14), dress.hair], 16, 42))
  // The place in the list is the style's number, and a style beyond its end adds nothing. This has
  // to come last, since bands lie over the fringe and the beard of style 5 lies over the chin.
  tops[dress.style]?.(ctx, dress)
  ctx.restore()
}

const hides = ['#5f8f63', '#8f5a45', '#4f7391', '#8a6aa5', '#b5683c', '#7c7a72', '#a8434a', '#c9a24e'] as const
const horns = [
  'M28 28Q8 18 16 2Q22 14 38 20ZM68 28Q88 18 80 2Q74 14 58 20Z',
  'M34 22Q30 8 36 -2Q42 8 42 20ZM62 22Q66 8 60 -2Q54 8 54 20Z',
  'M44 18Q44 4 48 -4Q52 4 52 18Z',
  'M26 30Q6 34 4 14Q14 24 32 20ZM70 30Q90 34 92 14Q82 24 64 20Z',
] as const
const ears = [
  'M20 40Q4 30 6 46Q12 56 24 54ZM76 40Q92 30 90 46Q84 56 72 54Z',
  'M24 34L12 8L40 22ZM72 34L84 8L56 22Z',
  '',
] as const

/** The head of a beast or demon; `variant` picks hide, horns and ears, and 1 in `size` makes it a tame creature. */
export const beast: Painter = (ctx, w, h, { variant = 0, color, size = 0 }) => {
  const roll = dice(variant + 7)
  // A roll of 0.6 on four horns gives floor(2.4) = 2. The rolls must stay below 1, or the index
  // runs past the end.
  const from = <T>(list: readonly T[]): T => list[Math.floor(roll() * list.length)]!
  // A given colour saves one roll, so the same variant then picks mane, horns and ears from other
  // rolls than it does without it.
  const hide = color ?? from(hides)
  const tame = size === 1
  ctx.save()
  ctx.scale(w / 96, h / 96)
  // The tallest horn reaches up to -4, which this shift brings to the upper edge; the mane's 92
  // lands on 96.
  ctx.translate(0, 4)
  ctx.lineCap = 'round'
  ctx.lineJoin = 'round'
  const mane = from(['#3a2d29', '#7e3526', '#d8c9a6', '#2f4450'])
  fill(
    ctx,
    'M10 92L14 70L4 66L14 52L6 40L20 36L22 20L38 18L48 8L58 18L74 20L76 36L90 40L82 52L92 66L82 70L86 92Z',
    mane,
    2.5,
  )
  fill(ctx, from(horns), wash(ctx, ['#f4e6c4', '#a5875a'], 0, 30), 2.5)
  fill(ctx, from(ears) || 'M0 0Z', darker(hide, 0.15), 2)
  fill(
    ctx,
    'M20 42Q22 20 48 20Q74 20 76 42Q78 58 66 70Q60 86 48 86Q36 86 30 70Q18 58 20 42Z',
    wash(ctx, [lighter(hide, 0.25), darker(hide, 0.12)], 20, 86),
    2.5,
  )
  fill(ctx, 'M34 62Q48 52 62 62Q64 82 48 82Q32 82 34 62Z', lighter(hide, 0.5))
  fill(ctx, 'M41 59Q48 55 55 59Q52 66 48 66Q44 66 41 59Z', ink.deep)
  for (const side of [-1, 1]) {
    ctx.save()
    ctx.translate(48 + side * 14, 46)
    ctx.scale(side, 1)
    if (tame) {
      disc(ctx, 0, 1, 6.6, ink.deep)
      disc(ctx, 2, -1.4, 2.2, '#ffffff')
    } else {
      fill(ctx, 'M-8 4Q-2 -6 9 -5Q7 5 -8 4Z', variant % 2 ? '#ffd75e' : '#ff9a63', 2)
      disc(ctx, 0.5, -0.6, 2.4, ink.deep)
      // The brow is lowest next to the nose on both sides, as the mirrored scale turns it, which
      // gives the angry look.
      line(ctx, 'M-9 -1Q0 -11 11 -9', darker(hide, 0.55), 4)
    }
    ctx.restore()
  }
  if (tame) line(ctx, 'M42 71Q45 74 48 71Q51 74 54 71', ink.deep, 1.8)
  else {
    line(ctx, 'M37 72Q48 78 59 72', ink.deep, 2.2)
    fill(ctx, 'M39 73L42.5 81L45 74.5ZM57 73L53.5 81L51 74.5Z', '#fffaf0', 1)
  }
  ctx.restore()
}
