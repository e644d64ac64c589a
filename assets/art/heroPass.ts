/*
 * Paints the window of the hero pass and the sheet on which passes are sold. The painters defined
 * first are plain functions of a canvas and a size; painting() binds each to its measures in the
 * table at the end. The purchase effect is a collage of two named parts, a lacquered sheet and
 * rays of light. Its animation 1 lets the sheet grow and fade in within 0.35 seconds, and
 * animation 2 makes the rays swell and fade over the resting sheet.
 */
import { collage } from '#art/collage.ts'
import { type Art, choice, digits, item, light, mark, painting, panel, plate, veil, word } from '#art/looks.ts'
import { box, disc, fill, glow, line, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { aura, gilt, rays } from '#art/paint/ornaments.ts'
import { cinnabar, gold, ink, jade, paper } from '#art/style.ts'

const LACQUER = '#33171a'

/** Rays behind a hero, in a golden frame. */
const stage: Painter = (ctx, w, h, look) => {
  box(ctx, 0, 0, w, h, 18, wash(ctx, ['#1d3f4a', '#35706c', '#d9b77a'], 0, h))
  // Clip and shift must both end before the rim is drawn, otherwise the frame would be moved along
  // with the rays and cut off.
  ctx.save()
  ctx.beginPath()
  ctx.roundRect(0, 0, w, h, 18)
  ctx.clip()
  // The rays fill a square of side 1.24 h, wider than the picture. This shift centres it across
  // the width and puts its middle at 0.54 h: for 340 by 620 the square starts at -214.4, -49.6 and
  // its middle lies at 170, 334.8. The clip cuts off the rest.
  ctx.translate(w / 2 - h * 0.62, -h * 0.08)
  rays(22, '#ffe6a8')(ctx, h * 1.24, h * 1.24, look)
  ctx.restore()
  rim(ctx, 3, 3, w - 6, h - 6, 16, gilt(ctx, 0, h), 5)
}

/** Mist before his shoulders. */
const mist: Painter = (ctx, w, h) => {
  // Clear at the top and nearly opaque at the foot, so the upper edge of the mist cannot be seen.
  box(ctx, 0, 0, w, h, 12, wash(ctx, [sheer(paper.light, 0), sheer(paper.light, 0.35), sheer(paper.light, 0.9)], 0, h))
}

/** Somebody who is not known yet. */
const shadow: Painter = (ctx, w, h) => {
  // Head and shoulders share one translucent colour, which would show darker wherever they
  // overlapped. The head ends at 0.68 h and the shoulders begin at 0.7 h, so they stay apart.
  const color = sheer(ink.black, 0.42)
  disc(ctx, w / 2, h * 0.36, h * 0.32, color)
  fill(
    ctx,
    `M${w * 0.5} ${h * 0.7}C${w * 0.78} ${h * 0.7} ${w * 0.94} ${h * 0.8} ${w} ${h}H0C${w * 0.06} ${h * 0.8} ${w * 0.22} ${h * 0.7} ${w * 0.5} ${h * 0.7}Z`,
    color,
  )
  // A golden coin with a plus lies over the head; its gradient spans just the coin, from 42 above
  // its centre to 42 below.
  const y = h * 0.38
  disc(ctx, w / 2, y, 42, wash(ctx, [gold.light, gold.base], y - 42, y + 42))
  line(ctx, `M${w / 2 - 20} ${y}h40M${w / 2} ${y - 20}v40`, paper.light, 9)
}

/** The pass itself: a tablet of gold on a cord. */
const tablet: Painter = (ctx, w, h) => {
  // The glow reaches full transparency at the radius of the disc, so no edge shows around the
  // tablet.
  disc(ctx, w / 2, h / 2, w / 2, glow(ctx, w / 2, h / 2, w / 2, [sheer(gold.light, 0.7), sheer(gold.light, 0)]))
  drawMotif(ctx, 'token', w / 2, h / 2, w * 0.86, gold.base)
}

/**
 * The ground of the sales sheet: a broad gilt rim near the edge and a faint thin one inside it.
 * The corner radius shrinks with the inset, 24, 20, then 13, to keep the curves nested.
 */
const lacquer: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 24, wash(ctx, ['#4a2024', LACQUER, '#1e0f14'], 0, h))
  rim(ctx, 5, 5, w - 10, h - 10, 20, gilt(ctx, 0, h), 5)
  rim(ctx, 16, 16, w - 32, h - 32, 13, sheer(gold.light, 0.4), 1.5)
}

/** The hero pass, and the sheet on which every pass is sold. */
export default {
  'ui/heroWarOrderActy': {
    ...digits('img_yxzl_', { h: 120, color: gold.light }),
    img_zhantai: painting(340, 620, stage),
    img_xiangyun: painting(328, 150, mist),
    wz_yxzl: word('英雄战令', { h: 54, color: gold.light }),
    btn_xuanze: painting(300, 340, shadow),
    img_zhanling: painting(300, 300, tablet),
    img_suo: mark('lock', { w: 34, color: gold.light }),
    img_weizhi: mark('question', { w: 52, color: gold.deep }),
    dk_jiangli: veil({ color: ink.black, opacity: 46, radius: 14 }),
    dk_mianfei: panel({ plain: true, color: jade.base, accent: jade.deep }),
    dk_zunxiang: panel({ plain: true, color: cinnabar.base, accent: gold.base }),
    wz_mianfei: word('免费', { w: 36, upright: true, color: paper.light }),
    wz_zunxiang: word('尊享', { w: 40, upright: true, color: gold.pale }),
    dk_dajiang: plate({ color: cinnabar.deep, opacity: 92, ends: 'round' }),
    dk_houxuan: panel({ plain: true }),
    dk_xuanzhong: choice(),
  },
  icon: { Item_57200: item('token', { color: gold.base, text: '令' }) },
  effect: {
    uiEft_zldjts: light('halo', { size: 3 }),
    uiEft_zhanling_goumai: collage(
      'uiEft_zhanling_goumai',
      {
        sheet: { picture: painting(860, 560, lacquer) },
        shine: { picture: painting(900, 600, aura(24, 20)), additive: true, tinted: true },
      },
      {
        1: { seconds: 0.35, color: gold.light, moves: { sheet: { stretch: '0:.7,.7 1:1,1', fade: '0:0 .5:1 1:1' } } },
        2: { seconds: 2.4, color: gold.light, moves: { sheet: {}, shine: { fade: '0:.15 .5:.6 1:.15' } } },
      },
    ),
  },
} satisfies Art
