// Pictures that tell something: a landscape with props and with figures of assets/role in it.
import { type Picture, painting } from '../looks.ts'
import type { PaintedLook, Painter } from './brush.ts'
import { drawFigure } from './figureDrawings.ts'
import type { Mood } from './moods.ts'
import { scene } from './scene.ts'
import { together } from './wilds.ts'

/** A tableau is composed on a sheet that fills the screen. What matters stands in its middle. */
const SHEET = { w: 1680, h: 720 } as const

/** Somebody whose feet are at a share of the width and at y. He looks to the right, or with `way` -1 to the left. */
export const standing =
  (name: string, at: number, y: number, height: number, way: 1 | -1 = 1, lean = 0): Painter =>
  (ctx, w) => {
    ctx.save()
    ctx.translate(w * at, y)
    ctx.scale(way, 1)
    ctx.rotate(lean)
    drawFigure(ctx, name, height)
    ctx.restore()
  }

/** A thing in a square whose middle is at a share of the width and at y. */
export const floating =
  (thing: Painter, look: Omit<PaintedLook, 'kind'>, at: number, y: number, size: number): Painter =>
  (ctx, w) => {
    ctx.save()
    ctx.translate(w * at - size / 2, y - size / 2)
    thing(ctx, size, size, { kind: '', ...look })
    ctx.restore()
  }

/** Paints the sheet as high as its box, and cuts off the sides that don't fit. */
export const tableau =
  (mood: Mood, seed: number, ...over: Painter[]): Painter =>
  (ctx, w, h) => {
    const look = { kind: 'scene', mood, size: seed }
    const scale = h / SHEET.h
    ctx.save()
    ctx.beginPath()
    ctx.rect(0, 0, w, h)
    ctx.clip()
    ctx.translate((w - SHEET.w * scale) / 2, 0)
    ctx.scale(scale, scale)
    together(scene, ...over)(ctx, SHEET.w, SHEET.h, look)
    ctx.restore()
  }

export const fullScreen = (painter: Painter): Picture => painting(SHEET.w, SHEET.h, painter)
