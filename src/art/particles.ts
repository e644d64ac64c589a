/*
 * Builds particle data from a path: the rate, life, speed and other motion values come from the
 * catalogue or a default, while the colour goes into the look of a blank square frame that carries
 * the star painter.
 */
import { type ParticleData, SpriteFrame } from '#engine'
import { described, unnamed } from './catalog.ts'
import { disc, glow, type Painter, shape, sheer } from './paint/brush.ts'
import { gold } from './style.ts'

/** The stand-in of a particle file: twinkling stars of one colour. */
export type Sparks = Omit<ParticleData, 'frame'> & { readonly color: string }

const SIZE = 32
const UNNAMED: Sparks = { color: gold.light, rate: 8, life: [1, 1], speed: [9, 30], direction: [0, 360], size: [9, 20] }

/** A star with four rays in its own shine. */
export const twinkle: Painter = (ctx, w, h, { color = gold.light }) => {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2]
  disc(ctx, x, y, r, glow(ctx, x, y, r, [color, sheer(color, 0.35), sheer(color, 0)]))
  const corners = Array.from({ length: 8 }, (_, i) => {
    const reach = i % 2 ? r * 0.2 : r
    return [x + reach * Math.cos((i * Math.PI) / 4), y + reach * Math.sin((i * Math.PI) / 4)] as const
  })
  // Even corners lie at r and odd ones at a fifth of it, so a 32 by 32 frame gives rays of 16 and
  // notches of 3.2.
  shape(ctx, corners)
  ctx.fillStyle = glow(ctx, x, y, r, ['#ffffff', color])
  ctx.fill()
}

/**
 * Only the catalogue lookup drops a leading "effect/"; the fallback and the frame get the full
 * path.
 */
export function particlesAt(path: string): ParticleData {
  const { color, ...motion } = described('particles', path.replace(/^effect\//, '')) ?? unnamed(path, UNNAMED)
  const look = { kind: 'blank', color, over: twinkle }
  return { ...motion, frame: new SpriteFrame(path, { width: SIZE, height: SIZE, look }) }
}
