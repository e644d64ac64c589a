/*
 * Paints a skill's icon in layers: a glowing ground, brush strokes, the character, and the rim
 * last. The variant is no style here but the seed of the strokes, so skills of one colour can
 * still differ. The second painter runs the first with the same look and lays a motif over it.
 */
import { fonts } from '../style.ts'
import { box, type Canvas, darker, dice, disc, glow, letter, lighter, type Painter, rim, ring, sheer } from './brush.ts'
import { drawMotif } from './emblems.ts'

/** Strokes that sweep round the middle, as a wet brush leaves them. */
function strokes(ctx: Canvas, x: number, y: number, r: number, color: string, seed: number): void {
  const roll = dice(seed + 1)
  ctx.lineCap = 'round'
  for (let i = 0; i < 5; i++) {
    const [reach, from, turn] = [r * (0.45 + roll() * 0.45), roll() * 6.3, 1 + roll() * 2.6]
    ctx.beginPath()
    ctx.arc(x, y, reach, from, from + turn)
    ctx.strokeStyle = sheer(lighter(color, 0.25 + roll() * 0.5), 0.35 + roll() * 0.4)
    ctx.lineWidth = r * (0.04 + roll() * 0.13)
    ctx.stroke()
  }
}

/** A skill, round, or square with `size` 1; the character in the middle tells which. */
export const skill: Painter = (ctx, w, h, { color = '#456f93', text = '', variant = 0, size = 0 }) => {
  const r = Math.min(w, h) / 2
  const [x, y] = [w / 2, h / 2]
  // The glow is wider than the disc, so the darkest colour is not reached at a round edge. With r
  // = 40 it ends at 50, while a square's corners lie at about 57.
  const ground = glow(ctx, x, y, r * 1.25, [lighter(color, 0.3), darker(color, 0.2), darker(color, 0.68)])
  if (size) box(ctx, 0, 0, w, h, r * 0.2, ground)
  else disc(ctx, x, y, r, ground)
  strokes(ctx, x, y, r, color, variant)
  letter(ctx, text, x, y, {
    size: r * 1.02,
    fill: '#fff8e6',
    rim: darker(color, 0.75),
    font: fonts.brush,
    within: r * 1.5,
  })
  if (size) rim(ctx, 0, 0, w, h, r * 0.2, lighter(color, 0.35), Math.max(1, r * 0.05))
  else ring(ctx, x, y, r - r * 0.03, lighter(color, 0.35), Math.max(1, r * 0.06))
}

/** A skill that shows a thing. */
export const sigil: Painter = (ctx, w, h, look) => {
  skill(ctx, w, h, look)
  drawMotif(ctx, look.motif ?? 'orb', w / 2, h / 2, Math.min(w, h) * 0.7, lighter(look.color ?? '#456f93', 0.45))
}
