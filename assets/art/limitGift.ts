/*
 * Paints the window of limited gifts: a silk sheet, a heap of presents and a picture of a victor.
 * Sheet and victor follow the same order: save, clip to the rounded frame, paint the inside,
 * restore, then draw the rims unclipped. Falling petals are shared by the heap and the victor, in
 * different colours.
 */
import { type Art, bubble, item, mark, painting, panel, tag, veil } from '#art/looks.ts'
import { box, type Canvas, dice, disc, fill, glow, line, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { drawFigure } from '#art/paint/figureDrawings.ts'
import { lantern } from '#art/paint/rooms.ts'
import { cinnabar, gold, jade } from '#art/style.ts'

const DEEP_WATER = '#0d2a2c'

/** Waves of gold thread, as on a festive robe. */
function waves(ctx: Canvas, w: number, top: number, rows: number): void {
  const size = 40
  for (let row = 0; row < rows; row++) {
    // Even rows start at -40 and odd ones at 0, with 80 between centres, so each row is shifted by
    // half a wave. Starting and ending outside the width leaves no gap at the sides.
    for (let x = (row % 2) * size - size; x < w + size; x += 2 * size) {
      // Three nested arches with radii 40, 27.2 and 14.4.
      for (const share of [1, 0.68, 0.36]) {
        const r = size * share
        line(ctx, `M${x - r} ${top + row * 20}a${r} ${r} 0 0 1 ${2 * r} 0`, sheer(gold.base, 0.2), 2)
      }
    }
  }
}

/** Keeps what is painted from here on inside of the frame. */
function clipTo(ctx: Canvas, w: number, h: number, radius: number): void {
  // Canvas clips only ever shrink, so the caller must save before this call and restore
  // afterwards.
  ctx.beginPath()
  ctx.roundRect(4, 4, w - 8, h - 8, radius)
  ctx.clip()
}

/** Dark green silk with a seam of waves. */
const sheet: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 24, wash(ctx, [DEEP_WATER, '#17433f', '#102f30'], 0, h))
  ctx.save()
  clipTo(ctx, w, h, 20)
  disc(ctx, 190, h / 2, 330, glow(ctx, 190, h / 2, 330, [sheer(gold.light, 0.34), sheer(gold.light, 0)]))
  // Rows start at h - 50 and lie 20 apart. The base of the fourth is 10 below the sheet, yet its
  // arches still rise into view.
  waves(ctx, w, h - 50, 4)
  ctx.restore()
  rim(ctx, 4, 4, w - 8, h - 8, 21, gold.base, 4)
  rim(ctx, 12, 12, w - 24, h - 24, 15, sheer(gold.light, 0.45), 1.5)
}

const PETALS = 22

/** What falls around the gifts. */
function petals(ctx: Canvas, w: number, h: number, color: string): void {
  // New dice with the same seed on every call, so the scatter depends on the size and not on what
  // was painted before.
  const roll = dice(5)
  for (let count = 0; count < PETALS; count++) {
    // Saved for each petal, otherwise shifts and turns would add up from one to the next.
    ctx.save()
    ctx.translate(roll() * w, roll() * h)
    ctx.rotate(roll() * 6)
    fill(ctx, 'M0 0Q6 -8 14 0Q6 6 0 0Z', sheer(color, 0.5 + roll() * 0.4))
    ctx.restore()
  }
}

const heap: Painter = (ctx, w, h) => {
  // Petals go first and stay behind the gifts, which then follow from back to front, each placed
  // lower than the one before.
  petals(ctx, w, h, '#f2a7a0')
  drawMotif(ctx, 'chestopen', w / 2, h * 0.56, 210, gold.base)
  drawMotif(ctx, 'bag', w * 0.24, h * 0.74, 120, cinnabar.base)
  drawMotif(ctx, 'jade', w * 0.74, h * 0.78, 92, jade.base)
  drawMotif(ctx, 'scroll', w * 0.55, h * 0.88, 84, gold.light)
  for (const [x, y, size] of [
    [60, 70, 18],
    [w - 70, 46, 22],
  ] as const) {
    lantern(ctx, x, y, size)
  }
}

/** The winner before the rising sun. */
const triumph: Painter = (ctx, w, h) => {
  ctx.save()
  clipTo(ctx, w, h, 14)
  box(ctx, 0, 0, w, h, 0, wash(ctx, ['#35456b', '#c96f4a', '#f5c477'], 0, h))
  disc(ctx, w / 2, h * 0.52, 120, '#ffe2a0')
  disc(ctx, w / 2, h * 0.52, 210, glow(ctx, w / 2, h * 0.52, 210, [sheer('#fff0c0', 0.7), sheer('#fff0c0', 0)]))
  fill(ctx, `M0 ${h * 0.8}L70 ${h * 0.66}L150 ${h * 0.78}L250 ${h * 0.6}L${w} ${h * 0.76}V${h}H0Z`, '#5b3b46')
  fill(ctx, `M0 ${h * 0.9}Q${w / 2} ${h * 0.76} ${w} ${h * 0.9}V${h}H0Z`, '#2f2230')
  // A second save holds just the figure's shift: once it is undone, the petals fall in picture
  // coordinates again but remain clipped to the frame.
  ctx.save()
  // At 0.87 h the figure's origin lies below the crest of the front hill, which is at 0.83 h in
  // the middle, so he stands before it and not on its outline.
  ctx.translate(w / 2 + 14, h * 0.87)
  drawFigure(ctx, 'kuafu', 300)
  ctx.restore()
  petals(ctx, w, h, '#ffe9b8')
  ctx.restore()
  rim(ctx, 3, 3, w - 6, h - 6, 14, gold.base, 4)
}

/** The gifts that run out. */
export default {
  'ui/limitGift': {
    dk_lb: painting(1080, 560, sheet),
    dk_lb_shangpin: panel({ plain: true }),
    dk_lb_tishi: bubble(),
    dk_lb_suo: veil({ color: '#1b1714', opacity: 55, radius: 10 }),
    bq_lb_zhekou: tag(cinnabar.base, { w: 136, h: 36 }),
    img_lb_jiantou: mark('right', { w: 34, color: gold.light }),
    img_lb_libao: painting(340, 420, heap),
  },
  icon: {
    icon_daijinquan: item('charm', { w: 32, color: gold.base }),
    libao_chulu: painting(360, 460, triumph),
  },
} satisfies Art
