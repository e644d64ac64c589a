import { cinnabar, gold, ink, jade, paper } from '../style.ts'
import { type Canvas, darker, disc, glow, lighter, mix, type Painter, ring, sheer, wash } from './brush.ts'
import { motifs, type Outlines, type Role } from './motifs.ts'

/** One of the shared motifs, or a feature's own. */
export type Motif = keyof typeof motifs | Outlines

/** Beyond this size a motif is a thing of its own and no longer an icon: its lines stay as they are, its surfaces get light. */
const LARGE = 110

/** Light from the upper left on a surface, a shade on its other side, and a bright edge. */
function shade(ctx: Canvas, path: Path2D, pixel: number): void {
  ctx.save()
  ctx.clip(path)
  const light = ctx.createLinearGradient(8, 4, 56, 44)
  light.addColorStop(0, sheer('#fff6de', 0.34))
  light.addColorStop(0.4, sheer('#fff6de', 0))
  light.addColorStop(0.62, sheer(ink.deep, 0))
  light.addColorStop(1, sheer(ink.deep, 0.34))
  ctx.fillStyle = light
  ctx.fillRect(0, 0, 64, 64)
  ctx.lineWidth = 7 * pixel
  ctx.strokeStyle = sheer('#fff6de', 0.26)
  ctx.stroke(path)
  ctx.restore()
}

/** Draws a motif in a square around a point. */
export function drawMotif(ctx: Canvas, motif: Motif, x: number, y: number, size: number, color: string): void {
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
  const outlines: Outlines = typeof motif === 'string' ? motifs[motif] : motif
  const layers = outlines.map(([role, path]) => [role, new Path2D(path)] as const)
  const fineness = Math.min(1, LARGE / size)
  ctx.save()
  ctx.translate(x - size / 2, y - size / 2)
  ctx.scale(size / 64, size / 64)
  ctx.lineJoin = 'round'
  ctx.lineWidth = 5 * fineness
  ctx.strokeStyle = ink.deep
  for (const [, path] of layers) ctx.stroke(path)
  ctx.lineWidth = fineness
  ctx.strokeStyle = sheer(ink.deep, 0.55)
  for (const [role, path] of layers) {
    ctx.fillStyle = wash(ctx, [lighter(colors[role], 0.16), darker(colors[role], 0.1)], 0, 64)
    ctx.fill(path)
    if (fineness < 1) shade(ctx, path, 64 / size)
    ctx.stroke(path)
  }
  ctx.restore()
}

/** An item. Its `text` shows only in cells: see `letterPictureOf`. */
export const item: Painter = (ctx, w, h, { color = gold.base, motif = 'stone' }) => {
  const size = Math.min(w, h)
  disc(ctx, w / 2, h / 2, size * 0.5, glow(ctx, w / 2, h / 2, size * 0.5, [sheer('#fff6de', 0.5), sheer('#fff6de', 0)]))
  drawMotif(ctx, motif, w / 2, h / 2, size * 0.86, color)
}

/** A thing on a round ground, for entries of menus. */
export const medallion: Painter = (ctx, w, h, { color = jade.deep, accent = gold.base, motif = 'stone' }) => {
  const r = Math.min(w, h) / 2
  disc(ctx, w / 2, h / 2, r, darker(color, 0.55))
  disc(ctx, w / 2, h / 2, r - 2, wash(ctx, [lighter(color, 0.32), color, darker(color, 0.3)], 0, h))
  ring(ctx, w / 2, h / 2, r - 3.5, gold.light, 1.5)
  drawMotif(ctx, motif, w / 2, h / 2, r * 1.28, accent)
}
