/*
 * Paints small symbols such as a sword, a gourd or a lamp, for items and for entries of menus.
 * Each symbol is a list of SVG paths in a box of 64 x 64, where a path carries a role in place of
 * a colour. Both painters first lay a ground, then hand a name, a centre, a size and a colour to
 * one shared routine, which looks up the paths, turns roles into colours and draws from back to
 * front. Parsed paths stay in a map as long as the module lives, so nothing that depends on colour
 * or size may go into them.
 */
import { cinnabar, fonts, gold, ink, jade, paper } from '#art/style.ts'
import { box, type Canvas, darker, disc, glow, letter, lighter, mix, type Painter, ring, sheer, wash } from './brush.ts'

/** Colours by role: the thing's own, its lit and shaded side, metal, red, wood, paper. */
type Role = 'own' | 'lit' | 'dim' | 'gold' | 'red' | 'wood' | 'pale' | 'jade' | 'steel'

/** Things in a box of 64 x 64, from back to front; all of it gets one ink outline. */
const things: Readonly<Record<string, readonly (readonly [Role, string])[]>> = {
  sword: [
    ['steel', 'M48 6L58 6L58 16L30 44L20 34Z'],
    ['lit', 'M56 8L25 39L20 34L48 6Z'],
    ['gold', 'M13 32Q17 27 21 31L33 43Q37 47 32 51L27 46L18 37Z'],
    ['wood', 'M19 39L25 45L14 56L8 50Z'],
    ['red', 'M10 49Q4 50 5 58Q13 60 15 54Z'],
  ],
  blade: [
    ['steel', 'M57 5Q60 28 35 43L24 33Q42 22 45 8Z'],
    ['lit', 'M57 5Q56 24 31 39L24 33Q42 22 45 8Z'],
    ['gold', 'M16 33L21 28L36 43L31 48Z'],
    ['wood', 'M21 37L27 43L13 57L7 51Z'],
  ],
  spear: [
    ['wood', 'M37 23L41 27L10 58L6 54Z'],
    ['steel', 'M58 6L52 28L36 28L36 12Z'],
    ['lit', 'M58 6L36 28L36 12Z'],
    ['red', 'M34 24Q42 30 40 38Q34 34 30 38Q28 32 22 30Q30 28 34 24Z'],
  ],
  bow: [
    ['wood', 'M14 6Q60 4 58 50L52 50Q52 12 14 12Z'],
    ['gold', 'M46 13L52 19L46 23L41 18Z'],
    ['pale', 'M13 9L15 8L56 49L54 51Z'],
    ['steel', 'M10 56L14 42L24 52Z'],
    ['own', 'M17 46L42 21L45 24L20 49Z'],
  ],
  fan: [
    ['own', 'M32 52L5 28Q32 -4 59 28Z'],
    ['lit', 'M32 52L14 20Q32 4 50 20Z'],
    ['pale', 'M32 52L23 13Q32 10 41 13Z'],
    ['wood', 'M28 46L36 46L35 60L29 60Z'],
  ],
  staff: [
    ['wood', 'M40 20L44 24L12 58L7 53Z'],
    ['gold', 'M44 4Q62 8 58 24Q50 34 38 26Q32 12 44 4Z'],
    ['own', 'M47 10Q56 12 53 21Q47 26 42 21Q40 13 47 10Z'],
  ],
  armor: [
    ['own', 'M20 8L28 13H36L44 8L58 18L51 30L48 28V56Q32 62 16 56V28L13 30L6 18Z'],
    ['lit', 'M20 8L28 13L27 56Q20 57 16 56V28L13 30L6 18Z'],
    ['gold', 'M16 40H48V46H16Z'],
    ['red', 'M28 13H36L32 30Z'],
  ],
  crown: [
    ['own', 'M10 50Q6 24 32 16Q58 24 54 50Z'],
    ['gold', 'M6 22L19 32L32 6L45 32L58 22L54 50H10Z'],
    ['red', 'M32 26L38 34L32 42L26 34Z'],
    ['wood', 'M9 48H55V56H9Z'],
  ],
  boots: [
    ['own', 'M20 6H40V34Q58 38 58 50H12Q14 40 20 34Z'],
    ['lit', 'M20 6H28V36Q20 42 18 50H12Q14 40 20 34Z'],
    ['gold', 'M19 14H41V20H19Z'],
    ['wood', 'M10 50H59V57H10Z'],
  ],
  ring: [
    ['gold', 'M32 20A19 19 0 1 0 32.1 20ZM32 28A11 11 0 1 1 31.9 28Z'],
    ['own', 'M32 4L44 13L38 24H26L20 13Z'],
    ['lit', 'M32 4L34 24H26L20 13Z'],
  ],
  jade: [
    ['red', 'M30 2H34V14H30ZM29 52L24 62H40L35 52Z'],
    ['own', 'M32 11A21 21 0 1 0 32.1 11ZM32 25A7 7 0 1 1 31.9 25Z'],
    ['lit', 'M32 11A21 21 0 0 0 13 40L20 36A14 14 0 0 1 32 19Z'],
  ],
  pill: [
    ['gold', 'M8 40H56Q54 58 32 58Q10 58 8 40Z'],
    ['own', 'M32 8A18 18 0 1 0 32.1 8Z'],
    ['lit', 'M26 13A9 7 -30 1 0 26.1 13Z'],
    ['wood', 'M6 38H58V43H6Z'],
  ],
  gourd: [
    ['wood', 'M29 3H36L35 12H30Z'],
    ['own', 'M32 10Q44 12 42 24Q41 29 46 33Q54 42 46 54Q32 62 18 54Q10 42 18 33Q23 29 22 24Q20 12 32 10Z'],
    ['lit', 'M30 12Q22 14 25 24Q26 30 21 36Q15 44 21 53Q12 46 18 33Q23 29 22 24Q20 13 30 12Z'],
    ['red', 'M21 27Q32 33 43 27L46 33Q32 39 18 33Z'],
  ],
  bottle: [
    ['wood', 'M26 4H38V13H26Z'],
    ['own', 'M25 12H39V22Q54 30 50 46Q47 58 32 58Q17 58 14 46Q10 30 25 22Z'],
    ['lit', 'M25 12H30V24Q18 32 20 50Q13 44 14 36Q16 27 25 22Z'],
    ['pale', 'M24 34H42V50H24Z'],
  ],
  scroll: [
    ['pale', 'M12 14H52V50H12Z'],
    ['own', 'M18 18H46V46H18Z'],
    ['wood', 'M5 9H13V55H5ZM51 9H59V55H51Z'],
    ['gold', 'M6 5H12V10H6ZM6 54H12V59H6ZM52 5H58V10H52ZM52 54H58V59H52Z'],
  ],
  book: [
    ['pale', 'M16 10H54V58H16Z'],
    ['own', 'M10 6H48V54H10Z'],
    ['lit', 'M10 6H17V54H10Z'],
    ['pale', 'M25 12H38V42H25Z'],
  ],
  ticket: [
    ['own', 'M6 20L46 8L50 18A5 5 0 0 0 53 28L58 42L18 56L14 45A5 5 0 0 0 11 35Z'],
    ['pale', 'M16 25L42 17L49 38L23 46Z'],
    ['red', 'M28 26L37 23L40 33L31 36Z'],
  ],
  charm: [
    ['gold', 'M16 4H48V60H16Z'],
    [
      'red',
      'M20 8H44V13H20ZM30 16H34V52H30ZM22 20H42V24H22ZM24 30Q32 26 40 30Q42 38 32 40Q22 42 26 50H40V46H30Q34 42 40 40Q48 34 42 28Q32 22 22 28Z',
    ],
  ],
  coins: [
    ['gold', 'M22 26A17 17 0 1 0 22.1 26ZM17 38H27V48H17Z'],
    ['gold', 'M42 8A17 17 0 1 0 42.1 8ZM37 20H47V30H37Z'],
    ['pale', 'M42 11A14 14 0 0 0 28 25H31A11 11 0 0 1 42 14Z'],
  ],
  ingot: [
    ['gold', 'M4 24Q18 34 32 30Q46 34 60 24Q58 52 46 54H18Q6 52 4 24Z'],
    ['own', 'M32 10Q46 12 46 28Q46 36 32 36Q18 36 18 28Q18 12 32 10Z'],
    ['pale', 'M28 14Q20 18 22 28Q26 20 32 18Z'],
  ],
  gem: [
    ['own', 'M18 10H46L60 26L32 58L4 26Z'],
    ['lit', 'M18 10H32L22 26L32 58L4 26Z'],
    ['pale', 'M22 26L32 10L42 26Z'],
  ],
  crystal: [
    ['dim', 'M8 56L4 34L12 24L22 36L22 58Z'],
    ['own', 'M20 58L18 18L32 4L46 18L44 58Z'],
    ['lit', 'M20 58L18 18L32 4L30 58Z'],
    ['dim', 'M42 58L44 34L52 28L60 38L56 56Z'],
  ],
  shard: [
    ['own', 'M8 14L34 6L40 24L58 28L44 56L28 46L12 54L18 34Z'],
    ['lit', 'M8 14L34 6L28 28L18 34Z'],
    ['dim', 'M40 24L58 28L44 56L34 40Z'],
  ],
  herb: [
    ['wood', 'M29 34L34 34L36 60L29 60Z'],
    ['own', 'M32 38Q4 40 6 14Q28 14 32 38Z'],
    ['own', 'M32 38Q60 38 58 12Q36 14 32 38Z'],
    ['lit', 'M32 34Q18 18 32 3Q46 18 32 34Z'],
  ],
  flower: [
    ['jade', 'M30 40H35V60H30ZM34 54Q44 42 56 48Q48 60 34 58Z'],
    [
      'own',
      'M32 24Q18 2 32 2Q46 2 32 24Q54 10 58 22Q60 36 32 26Q50 46 38 50Q28 50 32 28Q28 50 18 48Q8 42 30 27Q2 32 4 20Q10 8 32 24Z',
    ],
    ['gold', 'M32 20A6 6 0 1 0 32.1 20Z'],
  ],
  fruit: [
    ['jade', 'M32 14Q44 0 58 8Q52 20 34 16Z'],
    ['own', 'M32 14Q44 8 54 20Q62 42 34 59Q6 46 9 24Q18 8 32 14Z'],
    ['lit', 'M18 20Q10 30 16 42Q18 28 28 17Q22 15 18 20Z'],
  ],
  feather: [
    ['own', 'M58 5Q20 6 13 42L20 48Q56 46 58 5Z'],
    ['lit', 'M58 5Q20 6 13 42L16 45Z'],
    ['pale', 'M56 7L20 43L8 59L6 57L17 41Z'],
  ],
  egg: [
    ['own', 'M32 4Q52 16 52 38Q50 58 32 59Q14 58 12 38Q12 16 32 4Z'],
    ['lit', 'M30 8Q18 22 18 40Q11 22 30 8Z'],
    ['pale', 'M14 32L22 38L30 30L38 38L46 30L51 34L51 41L46 38L38 46L30 38L22 46L13 40Z'],
  ],
  chest: [
    ['own', 'M6 28H58V56H6Z'],
    ['lit', 'M6 28Q6 10 20 10H44Q58 10 58 28Z'],
    ['gold', 'M4 26H60V32H4ZM12 10H18V56H12ZM46 10H52V56H46Z'],
    ['red', 'M26 24H38V40H26Z'],
  ],
  chestopen: [
    ['dim', 'M8 4H56L60 24H4Z'],
    ['pale', 'M8 24H56L58 34H6Z'],
    ['own', 'M6 32H58V58H6Z'],
    ['gold', 'M4 30H60V36H4ZM12 34H18V58H12ZM46 34H52V58H46ZM27 34H37V44H27Z'],
  ],
  bag: [
    ['own', 'M22 18H42Q60 38 52 52Q44 60 32 60Q20 60 12 52Q4 38 22 18Z'],
    ['lit', 'M22 20Q10 38 16 54Q6 46 12 34Z'],
    ['gold', 'M20 14H44V21H20Z'],
    ['dim', 'M18 4L26 8L32 4L38 8L46 4L42 15H22Z'],
  ],
  bell: [
    ['red', 'M28 2H36V10H28Z'],
    ['gold', 'M20 10H44L50 46Q56 48 56 52H8Q8 48 14 46Z'],
    ['own', 'M18 24H46L48 34H16Z'],
    ['wood', 'M27 51H37V60H27Z'],
  ],
  mirror: [
    ['wood', 'M28 44H36V62H28Z'],
    ['gold', 'M32 3A23 23 0 1 0 32.1 3Z'],
    ['own', 'M32 9A17 17 0 1 0 32.1 9Z'],
    ['pale', 'M20 20L30 11L22 33Z'],
  ],
  cauldron: [
    ['wood', 'M14 44L20 44L18 61H11ZM44 44H50L53 61H46ZM29 48H35V61H29Z'],
    ['gold', 'M12 4H18V18H12ZM46 4H52V18H46Z'],
    ['own', 'M6 16H58L52 46Q32 56 12 46Z'],
    ['gold', 'M4 14H60V21H4ZM10 32H54L53 37H11Z'],
  ],
  lamp: [
    ['wood', 'M29 2H35V10H29Z'],
    ['gold', 'M18 8H46V14H18ZM18 46H46V52H18Z'],
    ['own', 'M18 13H46Q60 30 46 47H18Q4 30 18 13Z'],
    ['pale', 'M29 14Q22 30 29 46H35Q42 30 35 14Z'],
    ['red', 'M30 52H34V62H30Z'],
  ],
  flame: [
    ['own', 'M34 2Q36 16 48 24Q60 38 50 52Q42 62 30 61Q12 58 10 42Q10 30 20 22Q22 30 27 30Q24 14 34 2Z'],
    ['gold', 'M33 26Q36 36 43 40Q46 54 32 58Q18 54 22 40Q26 44 28 42Q27 34 33 26Z'],
  ],
  drop: [
    ['own', 'M32 3Q54 30 52 42Q48 59 32 60Q16 59 12 42Q10 30 32 3Z'],
    ['lit', 'M30 14Q18 32 20 42Q22 50 28 54Q14 50 15 40Q16 30 30 14Z'],
  ],
  stone: [
    ['own', 'M10 46L14 20L32 8L50 18L58 42L44 56L20 57Z'],
    ['lit', 'M14 20L32 8L36 26L20 36Z'],
    ['dim', 'M36 26L50 18L58 42L44 56L38 42Z'],
  ],
  key: [
    ['gold', 'M20 6A15 15 0 1 0 20.1 6ZM20 15A6 6 0 1 1 19.9 15Z'],
    ['own', 'M28 28L34 23L58 49L57 57L49 57L47 50L41 50L41 43Z'],
  ],
  token: [
    ['red', 'M30 2H34V10H30Z'],
    ['own', 'M16 8H48L54 18V50L32 61L10 50V18Z'],
    ['gold', 'M21 14H43L48 21V46L32 54L16 46V21Z'],
    ['dim', 'M24 22H40V44L32 48L24 44Z'],
  ],
  drum: [
    ['wood', 'M6 18H58V46H6Z'],
    ['red', 'M8 20Q32 30 56 20V46Q32 60 8 46Z'],
    ['pale', 'M32 8Q58 9 58 19Q56 29 32 30Q8 29 6 19Q6 9 32 8Z'],
  ],
  cup: [
    ['own', 'M14 8H50Q50 36 36 38V50H46V57H18V50H28V38Q14 36 14 8Z'],
    ['lit', 'M14 8H22Q22 30 30 38Q14 36 14 8Z'],
    ['gold', 'M12 6H52V13H12Z'],
  ],
  silk: [
    ['own', 'M6 20Q20 8 34 18Q46 26 58 14V40Q44 52 30 42Q18 34 6 46Z'],
    ['lit', 'M6 20Q20 8 34 18V28Q20 18 6 30Z'],
    ['gold', 'M8 40Q20 32 30 40Q44 50 57 38V43Q44 54 30 46Q18 38 8 46Z'],
  ],
  bone: [
    [
      'pale',
      'M14 40L40 14Q36 4 46 5Q52 6 52 12Q60 12 59 19Q58 26 48 24L24 50Q28 60 18 59Q12 58 12 52Q4 52 5 45Q6 38 14 40Z',
    ],
  ],
  dish: [
    ['own', 'M12 30Q14 10 32 10Q50 10 52 30Z'],
    ['lit', 'M18 28Q20 14 32 12Q16 10 12 30Z'],
    ['pale', 'M3 30H61Q56 54 32 54Q8 54 3 30Z'],
    ['jade', 'M6 36H58L56 41H8Z'],
  ],
  orb: [
    ['own', 'M32 5A27 27 0 1 0 32.1 5Z'],
    ['lit', 'M24 11A12 9 -35 1 0 24.1 11Z'],
    ['dim', 'M54 32Q50 54 26 54Q46 60 56 44Z'],
  ],
  cloud: [
    ['own', 'M16 48Q2 48 5 36Q8 28 17 29Q18 14 32 14Q45 14 47 27Q60 26 60 38Q58 48 48 48Z'],
    ['lit', 'M12 40Q6 34 17 32Q20 18 32 18Q18 26 22 36Z'],
  ],
}

/** Which thing shows where the look names none that is known. */
const plain = ['stone', 'gem', 'jade', 'orb'] as const

/** Each thing's outlines, read once. */
const paths = new Map<string, readonly (readonly [Role, Path2D])[]>()

/**
 * Answers the layers of a thing with their paths parsed. The first call for a name builds them
 * from `things`, later calls get the same array out of `paths`, whatever size or colour they draw
 * it in.
 */
function thing(name: string): readonly (readonly [Role, Path2D])[] {
  let found = paths.get(name)
  if (!found) {
    // A name that `things` lacks gets the layers of the stone. The order of the table is kept,
    // because `drawThing` relies on it to know what lies in front.
    found = (things[name] ?? things.stone ?? []).map(([role, path]) => [role, new Path2D(path)])
    // Stored under the name that was asked for, so an unknown name is resolved only once too.
    paths.set(name, found)
  }
  return found
}

/**
 * Paints a thing with its centre at `x`, `y` in a square of `size`. Two passes go over the same
 * layers: first a broad stroke around each path, then fill and fine line for each. The first pass
 * must be complete before any fill is laid, or the broad ink of one part would cut across its
 * neighbours.
 */
function drawThing(ctx: Canvas, name: string, x: number, y: number, size: number, color: string): void {
  // Only `own`, `lit`, `dim` and `steel` follow `color`, steel by a quarter; the other roles look
  // the same on each thing. The `Record` type demands an entry here for each new role.
  const colors: Record<Role, string> = {
    own: color,
    lit: lighter(color, 0.42),
    dim: darker(color, 0.3),
    gold: '#e0ad4e',
    red: cinnabar.base,
    wood: '#7b5236',
    pale: paper.light,
    jade: jade.base,
    steel: mix('#b9c6cd', color, 0.25),
  }
  const layers = thing(name)
  ctx.save()
  // Moves the origin to the upper left corner of the square, then makes 64 units fill it. With
  // centre 50 and size 32 the corner is at 34 and the scale 0.5, so the middle of the box, 32,
  // lands on 34 + 16 = 50 again. The move has to come first, or the scale would shrink the offset
  // as well.
  ctx.translate(x - size / 2, y - size / 2)
  ctx.scale(size / 64, size / 64)
  // Round joins keep the broad line close to sharp tips like that of the spear; the default mitre
  // would let it run out far beyond them.
  ctx.lineJoin = 'round'
  // A stroke is centred on its path, so 2.5 of the 5 units show outside the shape and the fill
  // covers the inner half. The width is scaled with the thing: at size 32 the rim that shows is
  // 1.25 wide.
  ctx.lineWidth = 5
  ctx.strokeStyle = ink.deep
  for (const [, path] of layers) ctx.stroke(path)
  // From here on each layer is filled and then traced with a fine, partly clear line. Both happen
  // in the same turn of the loop, so a layer further to the front covers the lines of those behind
  // it.
  ctx.lineWidth = 1
  ctx.strokeStyle = sheer(ink.deep, 0.55)
  for (const [role, path] of layers) {
    // The colours run from 0 to 64, the height of the box and not of the single part, so a small
    // part low in the box shows only the darker end.
    ctx.fillStyle = wash(ctx, [lighter(colors[role], 0.16), darker(colors[role], 0.1)], 0, 64)
    ctx.fill(path)
    ctx.stroke(path)
  }
  // Takes back scale, origin and line settings, since the painters go on in their own units: the
  // seal of an item is drawn after this.
  ctx.restore()
}

/** An item: `text` names the thing and the character on a small seal that tells it apart. */
export const item: Painter = (ctx, w, h, { color = gold.base, text = '', variant = 0 }) => {
  // The text is cut at its spaces: the first word is the name, the second the character, and
  // further words are ignored. A leading space leaves the name empty but keeps the character.
  const [name = '', character = ''] = text.split(' ')
  // The shorter side rules, so the picture stays centred and undistorted in an area that isn't
  // square.
  const size = Math.min(w, h)
  // The glow fades out exactly at the rim of its disc, both half of `size` from the centre, so the
  // disc shows no edge.
  disc(ctx, w / 2, h / 2, size * 0.5, glow(ctx, w / 2, h / 2, size * 0.5, [sheer('#fff6de', 0.5), sheer('#fff6de', 0)]))
  // Without a name, `variant` picks from `plain`: 6 % 4 is 2, the jade. It has to be a whole
  // number from 0 up, or the index misses the list. The factor 0.86 leaves a margin for the
  // outline: at size 64 that is 4.48 on each side, of which the ink takes 2.15.
  drawThing(ctx, name || plain[variant % plain.length]!, w / 2, h / 2, size * 0.86, color)
  // A seal gets too small to read below this: at 48 it is 14.88 wide and its letter about 11.6.
  if (!character || size < 48) return
  const side = size * 0.31
  // The seal lies over the thing, hence it comes after it. Its letter is centred at 1 + side / 2,
  // so the inset of 1 has to change in both calls.
  box(ctx, 1, 1, side, side, 4, sheer(cinnabar.base, 0.94))
  letter(ctx, character, 1 + side / 2, 1 + side / 2, { size: side * 0.78, fill: '#fff4e2', font: fonts.brush })
}

/** A thing on a round ground, for entries of menus. */
export const medallion: Painter = (ctx, w, h, { color = jade.deep, text = '' }) => {
  const r = Math.min(w, h) / 2
  // The next disc covers this one up to a rim of 2 units. Rim and gold line have fixed widths, so
  // they look heavier on a small medallion than on a large one.
  disc(ctx, w / 2, h / 2, r, darker(color, 0.55))
  disc(ctx, w / 2, h / 2, r - 2, wash(ctx, [lighter(color, 0.32), color, darker(color, 0.3)], 0, h))
  ring(ctx, w / 2, h / 2, r - 3.5, gold.light, 1.5)
  // The whole text is the name here, so one with a second word isn't found and shows the stone.
  // `color` tints only the ground. At r = 40 the box of the thing is 51.2 wide and its corners lie
  // about 36.2 from the centre, just within the ring at 36.5.
  drawThing(ctx, text, w / 2, h / 2, r * 1.28, gold.base)
}
