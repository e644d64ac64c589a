import { gold, ink } from '../style.ts'
import { box, type Canvas, darker, disc, glow, lighter, type Painter, rim, ring, sheer, wash } from './brush.ts'

// Gilded rims, dark glass and soft lights, for what lies over a fight.

const WHITE = '#ffffff'

export const gilt = (ctx: Canvas, from: number, to: number): CanvasGradient =>
  wash(ctx, [gold.pale, gold.light, gold.base, gold.deep, gold.base], from, to)

/** Dark glass in a thin gilded rim; `opacity` from 0 to 1. */
export const glass =
  (radius: number, opacity = 0.78): Painter =>
  (ctx, w, h) => {
    box(ctx, 0, 0, w, h, radius, wash(ctx, [sheer('#22302f', opacity), sheer('#131a1b', opacity)], 0, h))
    rim(ctx, 0, 0, w, h, radius, sheer(gold.base, 0.75), 1.2)
  }

/** A round ground of a colour in a gilded ring. */
export const medal =
  (color: string, rimWidth = 3.5): Painter =>
  (ctx, w, h) => {
    const [x, y, radius] = [w / 2, h / 2, Math.min(w, h) / 2]
    disc(ctx, x, y, radius, ink.black)
    disc(
      ctx,
      x,
      y,
      radius - 1,
      glow(ctx, x, y * 0.8, radius * 1.15, [lighter(color, 0.35), color, darker(color, 0.55)]),
    )
    ring(ctx, x, y, radius - 1 - rimWidth / 2, gilt(ctx, 0, h), rimWidth)
  }

/** White light that fades to the edge of its box. */
export const halo: Painter = (ctx, w, h) => {
  ctx.scale(1, h / w)
  disc(
    ctx,
    w / 2,
    w / 2,
    w / 2,
    glow(ctx, w / 2, w / 2, w / 2, [WHITE, sheer(WHITE, 0.4), sheer(WHITE, 0.1), sheer(WHITE, 0)]),
  )
  ctx.scale(1, w / h)
}

/** White rays around the middle, long and short in turn. */
export const rays =
  (count: number, color = WHITE): Painter =>
  (ctx, w) => {
    const radius = w / 2
    for (let k = 0; k < count; k++) {
      const [turn, reach] = [(k / count) * Math.PI * 2, radius * (k % 2 ? 0.72 : 1)]
      ctx.beginPath()
      ctx.moveTo(radius, radius)
      ctx.arc(radius, radius, reach, turn, turn + Math.PI / count)
      ctx.fillStyle = glow(ctx, radius, radius, reach, [sheer(color, 0.9), sheer(color, 0.4), sheer(color, 0)])
      ctx.fill()
    }
  }

/** A star of light with four points. */
export const glint: Painter = (ctx, w, h) => {
  const [x, y] = [w / 2, h / 2]
  disc(ctx, x, y, w / 4, glow(ctx, x, y, w / 4, [WHITE, sheer(WHITE, 0)]))
  ctx.fillStyle = WHITE
  ctx.fill(new Path2D(`M${x} 0Q${x} ${y} ${w} ${y}Q${x} ${y} ${x} ${h}Q${x} ${y} 0 ${y}Q${x} ${y} ${x} 0Z`))
}

/** A white outline that glows, `spread` from the edge of its box. */
export const aura =
  (radius: number, spread: number): Painter =>
  (ctx, w, h) => {
    for (let inset = 0; inset < spread; inset++) {
      const strength = ((inset + 1) / spread) ** 2
      rim(ctx, inset, inset, w - 2 * inset, h - 2 * inset, radius + spread - inset, sheer(WHITE, strength * 0.85), 1.1)
    }
    rim(ctx, spread, spread, w - 2 * spread, h - 2 * spread, radius, WHITE, 2)
  }

/** A curl of cloud that runs out towards `side`, as on old lacquer. */
export function scroll(ctx: Canvas, x: number, y: number, size: number, side: number, color: string): void {
  ctx.save()
  ctx.translate(x, y)
  ctx.scale((side * size) / 60, size / 60)
  ctx.lineCap = 'round'
  ctx.lineWidth = 3.4
  ctx.strokeStyle = color
  ctx.stroke(
    new Path2D('M12 -3Q17 -4 16 -9Q13 -15 6 -12Q-2 -7 2 2Q6 9 18 8Q30 7 38 3Q48 -1 60 2M23 1Q21 -6 28 -7Q34 -6 32 -1'),
  )
  ctx.restore()
}

/** The back of a card that is drawn: a light in its colour, and rays behind whatever it shows. */
export const cardGround =
  (color: string): Painter =>
  (ctx, w, h, look) => {
    const middle = h * 0.42
    box(ctx, 0, 0, w, h, 12, glow(ctx, w / 2, middle, h * 0.62, [lighter(color, 0.7), color, darker(color, 0.55)]))
    ctx.save()
    ctx.clip()
    ctx.translate(w / 2 - h * 0.7, middle - h * 0.7)
    ctx.globalAlpha = 0.4
    rays(16)(ctx, h * 1.4, h * 1.4, look)
    ctx.restore()
  }

/** What lies over such a card: a band for the name, and a gilded rim. */
export const cardRim =
  (color: string): Painter =>
  (ctx, w, h) => {
    const [band, dark] = [h - 52, darker(color, 0.62)]
    box(ctx, 2, band - 22, w - 4, 24, 0, wash(ctx, [sheer(dark, 0), dark], band - 22, band))
    box(ctx, 2, band, w - 4, 44, 0, dark)
    box(ctx, 2, band, w - 4, 50, 10, dark)
    box(
      ctx,
      14,
      band + 2,
      w - 28,
      2,
      0,
      wash(ctx, [sheer(gold.light, 0), gold.light, sheer(gold.light, 0)], 14, w - 14, true),
    )
    rim(ctx, 0, 0, w, h, 12, wash(ctx, [lighter(color, 0.7), color, lighter(color, 0.4)], 0, h), 5)
    rim(ctx, 5, 5, w - 10, h - 10, 8, gilt(ctx, 0, h), 1.5)
  }

/** The card of what waits to be taken: warm light over a `ground`, in a golden rim. */
export const inviting =
  (ground: readonly string[]): Painter =>
  (ctx, w, h, look) => {
    const [x, y, reach] = [w / 2, h * 0.34, w * 0.8]
    const light = ['#fff3c4', sheer('#ffd873', 0.85), sheer('#ffb83d', 0.3), sheer('#ffb83d', 0)]
    ctx.save()
    box(ctx, 3, 3, w - 6, h - 6, 10, wash(ctx, ground, 0, h))
    ctx.clip()
    disc(ctx, x, y, reach, glow(ctx, x, y, reach, light))
    ctx.translate(x - reach, y - reach)
    ctx.globalAlpha = 0.35
    rays(14, '#fff6d8')(ctx, reach * 2, reach * 2, look)
    ctx.restore()
    rim(ctx, 0, 0, w, h, 12, sheer(gold.light, 0.5), 5)
    rim(ctx, 1.5, 1.5, w - 3, h - 3, 11, '#ffe9a8', 2.5)
  }

/** The same around a card that shows in full: a rim that shines to both sides. */
export const invitingRim: Painter = (ctx, w, h) => {
  const middle = 8
  for (let inset = 0; inset < middle * 2; inset++) {
    const strength = 1 - Math.abs(inset - middle) / middle
    rim(ctx, inset, inset, w - 2 * inset, h - 2 * inset, 18 - inset / 2, sheer('#ffd964', strength ** 1.6), 1.4)
  }
  rim(ctx, middle - 1, middle - 1, w - 2 * middle + 2, h - 2 * middle + 2, 13, '#fff3c4', 3)
}

/** The same for something round, which shows through: a ring of light. */
export const invitingRing: Painter = (ctx, w) => {
  const [middle, radius] = [w / 2, w * 0.39]
  ring(ctx, middle, middle, radius * 1.12, sheer(gold.base, 0.28), radius * 0.3)
  ring(ctx, middle, middle, radius * 1.07, sheer(gold.base, 0.5), radius * 0.16)
  ring(ctx, middle, middle, radius, '#ffd964', radius * 0.09)
  disc(ctx, middle, middle, radius * 0.95, sheer(ink.black, 0.1))
}
