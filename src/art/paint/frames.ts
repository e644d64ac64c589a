/*
 * Paints the frames, cards, tags, seals and lettering that go around, behind or above other
 * pictures. Many of them lay down a dark shape and then a lighter one set in from it, so the dark
 * edge is just what is left uncovered; the order of the calls matters. Variant switches a painter
 * to another form, and text goes through letter, which centres it and shrinks it to a given width.
 */
import { cinnabar, fonts, gold, ink, paper } from '../style.ts'
import {
  box,
  type Canvas,
  darker,
  disc,
  glow,
  letter,
  lighter,
  mix,
  type Painter,
  rim,
  ring,
  shape,
  sheer,
  wash,
} from './brush.ts'

/** The square behind an item or a head. */
export const cell: Painter = (ctx, w, h, { color = paper.shade, variant = 0 }) => {
  box(ctx, 0, 0, w, h, 10, darker(color, 0.62))
  box(ctx, 1.5, 1.5, w - 3, h - 3, 8.5, wash(ctx, [lighter(color, 0.55), color, darker(color, 0.15)], 0, h))
  const inner = darker(mix(color, ink.base, 0.28), 0.1)
  // With variant, a dark veil through which the ground still shows takes the place of the inner
  // colour, and the light and the rim are left out.
  box(ctx, 5, 5, w - 10, h - 10, 6, variant ? sheer(ink.black, 0.55) : inner)
  if (variant) return
  box(
    ctx,
    5,
    5,
    w - 10,
    h - 10,
    6,
    glow(ctx, w / 2, h * 0.46, w * 0.62, [lighter(color, 0.42), sheer(color, 0.75), sheer(color, 0)]),
  )
  rim(ctx, 5, 5, w - 10, h - 10, 6, sheer('#fff8e6', 0.35), 1)
}

/** The round frame of a head; the middle stays open with `variant` 1. */
export const hoop: Painter = (ctx, w, h, { color = paper.shade, variant = 0 }) => {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2]
  if (!variant) disc(ctx, x, y, r - 2, glow(ctx, x, y, r, [lighter(color, 0.35), mix(color, ink.base, 0.45)]))
  // The dark ring covers r - 6 to r and the coloured one upon it r - 4.7 to r - 1.3, which leaves
  // a dark line of 1.3 on both sides.
  ring(ctx, x, y, r - 3, darker(color, 0.6), 6)
  ring(ctx, x, y, r - 3, wash(ctx, [lighter(color, 0.5), color, darker(color, 0.15)], 0, h), 3.4)
}

/** The eight-sided frame of a soul, with a gem at the side of its slot; `variant` 1 leaves the middle open. */
export const soul: Painter = (ctx, w, h, { color = paper.shade, variant }) => {
  const r = Math.min(w, h) / 2
  const side = (radius: number) =>
    Array.from({ length: 8 }, (_, i) => {
      // The half step puts the first corner at 22.5 degrees, so flat sides and not corners face
      // up, down, left and right.
      const turn = ((i + 0.5) * Math.PI) / 4
      return [w / 2 + Math.cos(turn) * radius, h / 2 + Math.sin(turn) * radius] as const
    })
  const fill = (radius: number, ink: string | CanvasGradient) => {
    shape(ctx, side(radius))
    ctx.fillStyle = ink
    ctx.fill()
  }
  fill(r, darker(color, 0.6))
  fill(r - 2, wash(ctx, [lighter(color, 0.45), color], 0, h))
  // With variant the next fill erases instead of painting, along with whatever the canvas already
  // had there. Its colour then doesn't matter, only that it is opaque. The mode must be set back
  // before the gem, or the gem would be cut out too.
  ctx.globalCompositeOperation = variant ? 'destination-out' : 'source-over'
  fill(r * 0.8, mix(color, ink.deep, 0.55))
  ctx.globalCompositeOperation = 'source-over'
  setGem(ctx, w / 2, h - r * 0.24, r * 0.18)
}

/** A cut gem in a golden mount. */
function setGem(ctx: Canvas, x: number, y: number, size: number): void {
  const lozenge = (reach: number, fill: string) => {
    shape(ctx, [
      [x - reach * 1.15, y],
      [x, y - reach],
      [x + reach * 1.15, y],
      [x, y + reach],
    ])
    ctx.fillStyle = fill
    ctx.fill()
  }
  lozenge(size * 1.3, ink.deep)
  lozenge(size * 1.08, gold.light)
  lozenge(size * 0.72, '#1d7f8c')
  shape(ctx, [
    [x - size * 0.83, y],
    [x, y - size * 0.72],
    [x + size * 0.2, y],
  ])
  ctx.fillStyle = '#a6f0ec'
  ctx.fill()
}

/** A tall card: a painted ground that darkens towards its foot. `variant` 1 is only the rim that lies above a picture. */
export const card: Painter = (ctx, w, h, { color = paper.shade, variant = 0 }) => {
  if (!variant) {
    box(ctx, 0, 0, w, h, 12, darker(color, 0.6))
    box(ctx, 3, 3, w - 6, h - 6, 9, wash(ctx, [lighter(color, 0.5), color, mix(color, ink.deep, 0.62)], 0, h))
    box(ctx, 3, 3, w - 6, h - 6, 9, glow(ctx, w / 2, h * 0.35, w * 0.7, [sheer('#fff8e4', 0.45), sheer('#fff8e4', 0)]))
  } else {
    box(ctx, 3, h * 0.72, w - 6, h * 0.28 - 3, 9, wash(ctx, [sheer(ink.black, 0), sheer(ink.black, 0.72)], h * 0.72, h))
  }
  // The dark rim is 5 wide; the light one covers 1.5 to 3.5 of it, so a dark line of 1.5 stays on
  // either side.
  rim(ctx, 0, 0, w, h, 12, darker(color, 0.55), 5)
  rim(ctx, 1.5, 1.5, w - 3, h - 3, 10.5, lighter(color, 0.35), 2)
}

function tagged(
  ctx: Canvas,
  text: string | undefined,
  x: number,
  y: number,
  size: number,
  within: number,
  edge: string,
): void {
  if (text) letter(ctx, text, x, y, { size, within, fill: '#fff8e8', rim: edge, rimWidth: size / 7, font: fonts.plain })
}

/** A tag: a flag on the left edge, a ribbon across the upper left corner with `variant` 1, a plain lozenge with 2. */
export const ribbon: Painter = (ctx, w, h, { color = cinnabar.base, variant = 0, text }) => {
  const [light, deep] = [lighter(color, 0.25), darker(color, 0.5)]
  if (variant === 1) {
    shape(ctx, [
      [0, h],
      [0, h * 0.42],
      [w * 0.42, 0],
      [w, 0],
    ])
    ctx.fillStyle = wash(ctx, [light, color], 0, h)
    ctx.fill()
    ctx.strokeStyle = deep
    ctx.lineWidth = 1
    ctx.stroke()
    if (!text) return
    ctx.save()
    // On a square tag the ribbon lies between the diagonals x + y = 0.42 and x + y = 1. Halfway is
    // 0.71, hence 0.355 along each side for the middle of the text.
    ctx.translate(w * 0.355, h * 0.355)
    ctx.rotate(-Math.PI / 4)
    tagged(ctx, text, 0, 0, h * 0.26, w * 0.8, deep)
    ctx.restore()
    return
  }
  if (variant === 2) {
    box(ctx, 0, 0, w, h, Math.min(h / 2, 9), deep)
    box(ctx, 1.2, 1.2, w - 2.4, h - 2.4, Math.min(h / 2, 8), wash(ctx, [light, color], 0, h))
    tagged(ctx, text, w / 2, h / 2, h * 0.62, w - 8, deep)
    return
  }
  shape(ctx, [
    [0, 0],
    [w, 0],
    [w - h * 0.3, h / 2],
    [w, h],
    [0, h],
  ])
  ctx.fillStyle = wash(ctx, [light, color, darker(color, 0.12)], 0, h)
  ctx.fill()
  ctx.strokeStyle = deep
  ctx.lineWidth = 1
  ctx.stroke()
  // Text keeps clear of the notch on the right: with w 100 and h 30 it is centred at 47 and at
  // most 79 wide, so it ends at 86.5, before the notch at 91.
  tagged(ctx, text, w / 2 - h * 0.1, h / 2, h * 0.62, w - h * 0.7, deep)
}

/** The print of a seal, a little askew. */
export const stamp: Painter = (ctx, w, h, { color = cinnabar.base, text = '' }) => {
  ctx.save()
  ctx.translate(w / 2, h / 2)
  ctx.rotate(-0.16)
  const [sw, sh] = [w * 0.88, Math.min(h * 0.72, w * 0.42)]
  box(ctx, -sw / 2, -sh / 2, sw, sh, 5, sheer(paper.light, 0.88))
  rim(ctx, -sw / 2, -sh / 2, sw, sh, 5, color, 3)
  rim(ctx, -sw / 2 + 5, -sh / 2 + 5, sw - 10, sh - 10, 2, sheer(color, 0.6), 1)
  // The limit keeps the letters inside the thin rim: with w 100, sw is 88, that rim 78 wide and
  // the text at most 72.
  letter(ctx, text, 0, 0, { size: sh * 0.56, fill: color, font: fonts.brush, within: sw - 16 })
  ctx.restore()
}

/** A medal on a ribbon for the first three; later places are a plain disc with their number. */
export const medal: Painter = (ctx, w, h, { color = gold.base, text = '' }) => {
  const r = Math.min(w * 0.42, h * 0.36)
  const [x, y] = [w / 2, h - r - 2]
  shape(ctx, [
    [x - r * 0.85, 1],
    [x - r * 0.2, 1],
    [x + r * 0.35, y - r * 0.4],
    [x - r * 0.35, y - r * 0.4],
  ])
  ctx.fillStyle = cinnabar.base
  ctx.fill()
  shape(ctx, [
    [x + r * 0.85, 1],
    [x + r * 0.2, 1],
    [x - r * 0.35, y - r * 0.4],
    [x + r * 0.35, y - r * 0.4],
  ])
  ctx.fillStyle = cinnabar.deep
  ctx.fill()
  // Comes after both straps, whose lower ends lie within its radius and are hidden by it.
  disc(ctx, x, y, r, darker(color, 0.55))
  disc(ctx, x, y, r - 1.5, wash(ctx, [lighter(color, 0.6), color], y - r, y + r))
  ring(ctx, x, y, r * 0.76, darker(color, 0.25), 1.2)
  letter(ctx, text, x, y, { size: r * 1.05, fill: darker(color, 0.6), font: fonts.brush })
}

/** A small round seal with one character: races, occupations, elements, attributes. */
export const seal: Painter = (ctx, w, h, { color = paper.rim, text = '', variant = 0 }) => {
  const r = Math.min(w, h) / 2
  const [x, y] = [w / 2, h / 2]
  if (variant) {
    box(ctx, x - r, y - r, r * 2, r * 2, r * 0.3, darker(color, 0.5))
    box(ctx, x - r + 1.5, y - r + 1.5, r * 2 - 3, r * 2 - 3, r * 0.26, wash(ctx, [lighter(color, 0.22), color], 0, h))
  } else {
    disc(ctx, x, y, r, darker(color, 0.5))
    disc(ctx, x, y, r * 0.92, wash(ctx, [lighter(color, 0.25), color], y - r, y + r))
    ring(ctx, x, y, r * 0.8, sheer('#fff6df', 0.45), Math.max(0.8, r * 0.05))
  }
  // two characters on a small seal can't be read
  const shown = r < 18 ? text.slice(0, 1) : text
  letter(ctx, shown, x, y, { size: r * 1.12, fill: '#fff7e6', font: fonts.brush, within: r * 1.5 })
}

/** Letters as a picture: titles, damage numbers, stamps of the fight. */
export const word: Painter = (ctx, w, h, { color = gold.base, text = '', variant = 0 }) => {
  // Spreading splits by code point, so a character made of two UTF-16 units stays whole.
  const letters = [...text]
  const down = variant === 1 && letters.length > 1
  const style = {
    fill: wash(ctx, [lighter(color, 0.78), lighter(color, 0.2), color], h * 0.15, h * 0.85),
    rim: darker(color, 0.72),
    font: fonts.brush,
  }
  if (!down) {
    const size = h * 0.8
    // When letter shrinks the letters to fit, it keeps the rimWidth it was given, so room for the
    // full rim is taken off beforehand. With w 200 and h 50 the rim is 6.8 wide and the letters
    // get 192.
    letter(ctx, text, w / 2, h / 2, { ...style, size, rimWidth: size * 0.17, within: w - size * 0.2 })
    return
  }
  // Each letter gets an equal share of the height: four of them in 40 by 200 have a step of 50, a
  // size of 32 and centres at 25, 75, 125 and 175.
  const step = h / letters.length
  const size = Math.min(step * 0.86, w * 0.8)
  letters.forEach((one, i) => {
    // One plain colour replaces the wash, which spans the whole picture and would give every
    // letter a different slice of it.
    letter(ctx, one, w / 2, step * (i + 0.5), { ...style, fill: lighter(color, 0.5), size, rimWidth: size * 0.17 })
  })
}
