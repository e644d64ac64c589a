/*
 * Paints a button as rounded boxes laid upon each other, then a thin inner rim and, if there is
 * any, the text.
 */
import { fonts, gold, ink } from '../style.ts'
import { box, darker, letter, lighter, type Painter, rim, sheer, wash } from './brush.ts'

/** A button: a lit upper edge, a darker foot. `variant` 1 is one that can't be used. */
export const button: Painter = (ctx, w, h, { color = gold.base, variant = 0, text }) => {
  const radius = Math.min(14, h * 0.28)
  const foot = Math.min(4, h * 0.07)
  box(ctx, 0, 0, w, h, radius, darker(color, 0.62))
  box(ctx, 1.5, 1.5, w - 3, h - 3, radius - 1.5, darker(color, 0.28))
  // Ends foot higher than the box beneath, whose darker colour stays visible as the lower edge:
  // with h 50 that strip is 3.5 high.
  box(
    ctx,
    1.5,
    1.5,
    w - 3,
    h - 3 - foot,
    radius - 1.5,
    wash(ctx, [lighter(color, 0.34), color, darker(color, 0.1)], 0, h),
  )
  rim(
    ctx,
    3.5,
    3.5,
    w - 7,
    h - 7 - foot,
    radius - 3.5,
    sheer(variant ? ink.faint : '#fff6dc', variant ? 0.35 : 0.5),
    1.2,
  )
  if (!text) return
  const y = (h - foot) / 2
  letter(ctx, text, w / 2, y, {
    size: h * 0.42,
    fill: '#fff7e4',
    rim: darker(color, 0.55),
    font: fonts.brush,
    within: w * 0.8,
  })
}
