/*
 * Draws the festive pages of a server's first days. `lantern` is the shared piece: `sheet` hangs
 * three from its upper edge, and `risingLanterns` scatters cordless ones over the two background
 * scenes. The painters move and scale the canvas for each piece, so each such change sits between
 * a save and a restore. The table at the end joins these painters with ready-made tabs, marks and
 * medallions.
 */
import {
  type Art,
  item,
  mark,
  medallion,
  painting,
  panel,
  plate,
  scene,
  stamp,
  tab,
  tag,
  veil,
  word,
} from '#art/looks.ts'
import { box, darker, dice, disc, fill, glow, line, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawFigure } from '#art/paint/figureDrawings.ts'
import { cinnabar, gold } from '#art/style.ts'

/**
 * Shared by the sheet, the cover over claimed rewards and two of the medallions, so a change here
 * recolours them together.
 */
const SILK = '#7a1f1c'

/**
 * Hangs from y = 0 at the given x. `length` is the cord alone and `size` the radius of the body,
 * before it is widened.
 */
const lantern = (x: number, length: number, size: number): Painter => {
  return ctx => {
    ctx.save()
    ctx.translate(x, 0)
    line(ctx, `M0 0V${length}`, gold.deep, 2)
    // Moves the origin to the middle of the body. With length 30 and size 19 that is y = 49, so
    // the body's top meets the cord's end at 30.
    ctx.translate(0, length + size)
    disc(ctx, 0, 0, size * 2.2, glow(ctx, 0, 0, size * 2.2, [sheer('#ffb860', 0.5), sheer('#ffb860', 0)]))
    // Widens the body by 15 percent. The inverse scale below undoes this before the caps and
    // tassel, which would otherwise be stretched as well.
    ctx.scale(1.15, 1)
    disc(ctx, 0, 0, size, cinnabar.base)
    disc(ctx, 0, 0, size * 0.6, sheer('#ffcf7a', 0.55))
    ctx.scale(1 / 1.15, 1)
    box(ctx, -size * 0.5, -size - 3, size, 6, 2, gold.base)
    box(ctx, -size * 0.5, size - 3, size, 6, 2, gold.base)
    line(ctx, `M0 ${size + 3}V${size * 2}`, gold.light, 3)
    ctx.restore()
  }
}

/** Red silk with clouds of gold, and lanterns along its upper edge. */
const sheet: Painter = (ctx, w, h, look) => {
  const roll = dice(8)
  box(ctx, 0, 0, w, h, 22, wash(ctx, ['#3a1016', SILK, '#4a1418'], 0, h))
  for (let cloud = 0; cloud < 26; cloud++) {
    const [x, y, size] = [30 + roll() * (w - 60), 30 + roll() * (h - 60), 14 + roll() * 22]
    line(
      ctx,
      `M${x - size} ${y}q${size / 2} ${-size} ${size} 0q${size / 2} ${-size * 0.7} ${size} 0`,
      sheer(gold.base, 0.16),
      3,
    )
  }
  rim(ctx, 4, 4, w - 8, h - 8, 20, gold.base, 4)
  rim(ctx, 12, 12, w - 24, h - 24, 15, sheer(gold.light, 0.45), 1.5)
  // Fixed pixels chosen along the top of a sheet 1130 wide; they don't follow `w`. They come after
  // the rims, so the cords hang in front of the frame.
  for (const [x, length, size] of [
    [600, 16, 15],
    [660, 30, 19],
    [728, 12, 13],
  ] as const) {
    lantern(x, length, size)(ctx, w, h, look)
  }
}

/**
 * Centre x, centre y and radius of each burst, in pixels of the hero's picture.
 */
const FIREWORKS = [
  [70, 90, 46],
  [250, 70, 38],
  [165, 160, 60],
] as const

/** The hero under fireworks. */
const hero: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 16, wash(ctx, ['#1c1230', '#5a2036', '#d8743c'], 0, h))
  for (const [x, y, size] of FIREWORKS) {
    // Fourteen steps of π/7 make one full turn. Each ray starts at 35 percent of the radius, so a
    // burst of size 46 stays open for about 16 around its centre.
    for (let ray = 0; ray < 14; ray++) {
      const [dx, dy] = [Math.cos((ray * Math.PI) / 7), Math.sin((ray * Math.PI) / 7)]
      line(
        ctx,
        `M${x + dx * size * 0.35} ${y + dy * size * 0.35}L${x + dx * size} ${y + dy * size}`,
        sheer(gold.light, 0.7),
        2,
      )
    }
  }
  disc(ctx, w / 2, h * 0.56, 150, glow(ctx, w / 2, h * 0.56, 150, [sheer('#ffd890', 0.6), sheer('#ffd890', 0)]))
  // The ground, whose lower corners are rounded by 16 like the backdrop's, so that it doesn't
  // stick out of the picture. The curve's crest lies at h - 120, since a quadratic reaches only
  // halfway to its control point.
  fill(
    ctx,
    `M0 ${h - 100}Q${w / 2} ${h - 140} ${w} ${h - 100}V${h - 16}Q${w} ${h} ${w - 16} ${h}H16Q0 ${h} 0 ${h - 16}Z`,
    '#3a1620',
  )
  // `drawFigure` is given no position, so the origin is moved to where the hero stands, a little
  // below the crest.
  ctx.save()
  ctx.translate(w / 2 - 12, h - 92)
  drawFigure(ctx, 'nezha', 310)
  ctx.restore()
  rim(ctx, 3, 3, w - 6, h - 6, 14, gold.base, 4)
}

/** Lanterns that rise over the hills. */
const risingLanterns: Painter = (ctx, w, h, look) => {
  const roll = dice(21)
  for (let count = 0; count < 34; count++) {
    ctx.save()
    ctx.translate(roll() * w, roll() * h * 0.72)
    ctx.scale(0.7, 0.7)
    // A length of 0 leaves no visible cord, so the lantern floats. Rolls of 0 to 1 give sizes from
    // 6 to 19, which the scale of 0.7 brings down to about 4 to 13.
    lantern(0, 0, 6 + roll() * 13)(ctx, w, h, look)
    ctx.restore()
  }
}

/** The celebration of a server's first days: red silk, lanterns and fireworks. */
export default {
  'ui/CelebrationSignIn': {
    bg_brdl: painting(1130, 590, sheet),
    wz_brdl_biaoti: word('八日登仙礼', { h: 56, color: gold.light }),
    dk_brdl_tian: panel({ plain: true, color: '#4c1a1c', accent: gold.deep }),
    dk_brdl_liang: painting(80, 80, (ctx, w, h) => rim(ctx, 4, 4, w - 8, h - 8, 12, '#ffdf8a', 6), {
      borders: [20, 20, 20, 20],
    }),
    dk_brdl_lingqu: veil({ color: darker(SILK, 0.7), opacity: 62, radius: 12 }),
    dk_brdl_mingzi: plate({ color: '#2a0e14', opacity: 80 }),
    img_brdl_baoxiang: item('chestopen', { w: 112, color: gold.base }),
    img_brdl_yingxiong: painting(330, 520, hero),
    btn_brdl_yulan: medallion('scroll', { w: 104, color: cinnabar.deep, accent: gold.light }),
  },
  'ui/CelebrationGrowTask': {
    btn_czrw_tianshu1: tab('light', { chosen: true }),
    btn_czrw_tianshu2: tab('light'),
    dk_common_lock: mark('lock', { w: 32 }),
    dk_common_bqk: stamp('已结束'),
    wz_czrw_dengxian: word('登仙七日', { h: 66, color: gold.light }),
  },
  'ui/CelebrationPublic': {
    btn_kaifuqindian_fenlan1: tab('dark', { chosen: true }),
    btn_kaifuqindian_fenlan2: tab('light'),
    bq_qiri1: medallion('flame', { w: 46, color: SILK, accent: gold.light }),
    bq_qiri2: medallion('flame', { w: 46, color: cinnabar.base, accent: gold.pale }),
    bq_tiaozhan1: medallion('banner', { w: 46, color: SILK, accent: gold.light }),
    bq_tiaozhan2: medallion('banner', { w: 46, color: cinnabar.base, accent: gold.pale }),
    btn_qrtz_tian: tab('light'),
    btn_qrtz_xuanzhong: tab('dark', { chosen: true }),
    dk_qrtz_suo: mark('lock', { w: 28 }),
    bq_qrtz_libao: tag(cinnabar.base, { w: 74, h: 30 }),
    dk_common_bqk: painting(116, 48, (ctx, w, h) => rim(ctx, 3, 3, w - 6, h - 6, 8, '#629b19', 3)),
    dk_common_bqkh: painting(116, 48, (ctx, w, h) => rim(ctx, 3, 3, w - 6, h - 6, 8, '#cb4e48', 3)),
  },
  imgs: {
    bg_qrtz: scene('fire', { seed: 4, over: risingLanterns }),
    bg_czrw: scene('dusk', { seed: 12, over: risingLanterns }),
  },
} satisfies Art
