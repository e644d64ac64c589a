/*
 * Paints the game's logo and the round chat faces straight from code, without image files. Both
 * take what to show from the look's `text`, and measure from the size they are given, so they fit
 * any box.
 */
import { cinnabar, fonts, gold, ink } from '../style.ts'
import { box, darker, disc, glow, letter, lighter, type Painter, rim, sheer, wash } from './brush.ts'

/** The game's name: brush letters before a rising sun, with a seal beside them. */
export const logo: Painter = (ctx, w, h, { color = gold.base, text = '' }) => {
  const [x, y] = [w / 2, h * 0.48]
  disc(
    ctx,
    x,
    y,
    h * 0.46,
    glow(ctx, x, y, h * 0.46, [sheer(cinnabar.light, 0.85), sheer(cinnabar.base, 0.7), sheer(cinnabar.base, 0)]),
  )
  const letters = [...text]
  // The letters share 86% of the width after a margin of 5%, which leaves the right end to the
  // seal. With w = 1000 and four letters a step is 215, the first centre 157.5 and the last slot
  // ends at 910. Every second letter is smaller and sits lower.
  const step = (w * 0.86) / letters.length
  const fill = wash(ctx, ['#fffaf0', lighter(color, 0.35), color], h * 0.16, h * 0.86)
  letters.forEach((one, i) => {
    const size = Math.min(step * 1.02, h * 0.66) * (i % 2 ? 0.88 : 1)
    const at = w * 0.05 + step * (i + 0.5)
    letter(ctx, one, at, y + (i % 2 ? 1 : -1) * h * 0.05, {
      size,
      fill,
      rim: ink.black,
      rimWidth: size * 0.14,
      font: fonts.brush,
    })
  })
  const side = h * 0.17
  box(ctx, w - side - 4, h * 0.66, side, side * 1.5, 4, cinnabar.base)
  rim(ctx, w - side - 1, h * 0.66 + 3, side - 6, side * 1.5 - 6, 2, '#fff1df', 1)
  letter(ctx, '志', w - side / 2 - 4, h * 0.66 + side * 0.75, { size: side * 0.6, fill: '#fff4e2', font: fonts.brush })
}

const eyes = [
  'M14 20Q17 16 20 20M28 20Q31 16 34 20',
  'M14 18L20 21L14 24M34 18L28 21L34 24',
  'M14 21H20M28 21H34',
  'M17 18V23M31 18V23',
  'M14 18Q17 23 20 18M28 18Q31 23 34 18',
  'M14 16L20 19M34 16L28 19M17 21V23M31 21V23',
  'M17 18V22M28 20Q31 16 34 20',
] as const
const mouths = [
  'M16 30Q24 38 32 30',
  'M18 35Q24 29 30 35',
  'M19 33H29',
  'M20 31Q24 40 28 31Z',
  'M16 31Q20 35 24 31Q28 35 32 31',
  'M24 30A3.4 4 0 1 0 24.1 30Z',
] as const

/** A face for the chat, from 1 to 42. */
export const face: Painter = (ctx, w, h, { text = '1' }) => {
  // Counts through all eyes before the mouth changes: '10' gives 9, so eyes 2 and mouth 1. Seven
  // eyes times six mouths make 42, and 43 would look like 1 again. Adding eyes therefore changes
  // the faces of existing numbers.
  const number = Number(text) - 1
  ctx.save()
  ctx.scale(w / 48, h / 48)
  disc(ctx, 24, 24, 22, darker(gold.base, 0.4))
  disc(ctx, 24, 24, 20.6, wash(ctx, ['#ffe9a4', '#f5bf4f'], 4, 44))
  disc(ctx, 13, 28, 3.4, sheer(cinnabar.light, 0.7))
  disc(ctx, 35, 28, 3.4, sheer(cinnabar.light, 0.7))
  ctx.lineCap = 'round'
  ctx.lineJoin = 'round'
  ctx.strokeStyle = ink.deep
  ctx.lineWidth = 2.6
  ctx.stroke(new Path2D(eyes[number % eyes.length]))
  ctx.stroke(new Path2D(mouths[Math.floor(number / eyes.length) % mouths.length]))
  ctx.restore()
}
