/*
 * Draws the frames, bars and discs of the passes' levels, a chest that shakes in front of turning
 * rays, and two larger pictures with figures. The terrace is laid over the dawn scene and takes
 * its measures from TERRACE, while guest fills a painting of its own and works from the width and
 * height it gets. Both wrap their shifts, scales and transparency in save and restore, so that
 * later steps start again from the plain canvas. The same chest item serves as a still picture and
 * as a layer of the animation.
 */
import { collage } from '#art/collage.ts'
import { type Art, bar, disc, groove, item, painting, panel, scene, word } from '#art/looks.ts'
import {
  box,
  type Canvas,
  darker,
  disc as dot,
  fill,
  glow,
  lighter,
  line,
  type Painter,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { drawFigure } from '#art/paint/figureDrawings.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { rays } from '#art/paint/ornaments.ts'
import { cinnabar, gold, indigo, ink, jade, plum } from '#art/style.ts'

/** First light over the sea. */
const dawn: Mood = {
  ...moods.sea,
  sky: ['#1f3c5c', '#5f8aa0', '#f3c58c'],
  far: '#6d8ea0',
  near: '#2f5568',
  ground: '#27485a',
  light: '#ffe2a0',
  has: ['clouds', 'birds'],
}

/** Who may come when the last level is reached, on a terrace in front of the rising sun. */
const GUESTS = ['houyi', 'nvwa', 'nezha', 'xuanwu', 'zhongkui'] as const
/**
 * In canvas units: x is the middle of the terrace, y the line its banners stand on and w the width
 * of the upper step. Banners, steps, light and guests are all placed from these, so the group
 * moves as one.
 */
const TERRACE = { x: 1140, y: 318, w: 560 }

/**
 * The origin is the foot of the pole and heights run upwards as negative numbers. The cloth is
 * measured from the top, hence the "- high" throughout: at 190 it hangs from about -182 down to
 * -106. A pole shorter than 84 would let the cloth reach below its own foot.
 */
function drawBanner(ctx: Canvas, x: number, y: number, high: number): void {
  ctx.save()
  ctx.translate(x, y)
  line(ctx, `M0 0V${-high}`, ink.black, 4)
  fill(
    ctx,
    `M2 ${8 - high}Q26 ${-high} 52 ${12 - high}L44 ${46 - high}L54 ${78 - high}Q24 ${66 - high} 2 ${84 - high}Z`,
    cinnabar.base,
  )
  dot(ctx, 24, 44 - high, 13, gold.base)
  fill(ctx, `M0 ${-high - 16}L5 ${-high}H-5Z`, gold.light)
  ctx.restore()
}

/**
 * Painted from back to front: glow, rays, banners, the two steps and then the guests, whose feet
 * at y + 6 must cover the upper step.
 */
const terrace: Painter = (ctx, _w, _h, look) => {
  const { x, y, w } = TERRACE
  dot(ctx, x, y - 120, 330, glow(ctx, x, y - 120, 330, [sheer('#fff1c0', 0.95), sheer('#ffd68a', 0)]))
  ctx.save()
  // Puts the middle of the 520 square at x, y - 120, which is the centre of the glow, so that the
  // rays spread from the same point.
  ctx.translate(x - 260, y - 380)
  ctx.globalAlpha = 0.35
  rays(20, '#fff0b8')(ctx, 520, 520, look)
  ctx.restore()
  // Both cloths fly to the right of their poles, so the poles are set 20 to the left of mirrored
  // spots: at 852 and 1388 for this terrace.
  for (const side of [-1, 1]) drawBanner(ctx, x + side * (w / 2 - 12) - 20, y, 190)
  box(ctx, x - w / 2, y - 6, w, 30, 6, wash(ctx, [lighter('#8d8a80', 0.3), darker('#8d8a80', 0.35)], y - 6, y + 24))
  box(ctx, x - w / 2 - 26, y + 18, w + 52, 34, 6, wash(ctx, ['#8d8a80', darker('#8d8a80', 0.5)], y + 18, y + 52))
  for (const [index, name] of GUESTS.entries()) {
    // Counts from the middle guest: five guests get -2 to 2. They stand 98 apart and shrink
    // outwards, with sizes 166, 178, 190, 178 and 166, so the third name in GUESTS is the central,
    // largest one.
    const place = index - (GUESTS.length - 1) / 2
    ctx.save()
    ctx.translate(x + place * 98, y + 6)
    drawFigure(ctx, name, 190 - 12 * Math.abs(place))
    ctx.restore()
  }
}

/** The invitation at the end of the paid track, and somebody who follows it. */
const guest: Painter = (ctx, w, h, look) => {
  ctx.save()
  ctx.globalAlpha = 0.8
  // The rays need a square, so they get w by w, moved to lie around a point 20 above the middle.
  // At 320 by 440 the square starts at 40 and its centre is at 200.
  ctx.translate(0, h / 2 - w / 2 - 20)
  rays(18, gold.light)(ctx, w, w, look)
  ctx.restore()
  ctx.save()
  ctx.translate(w / 2 - 14, h - 44)
  // Squashes the round glow into a pool of light on the ground, 140 wide to a side but only about
  // 39 high. The inverse scale below undoes this before the figure is drawn, which would otherwise
  // be flattened too; the origin stays at its feet.
  ctx.scale(1, 0.28)
  dot(ctx, 0, 0, 140, glow(ctx, 0, 0, 140, [sheer('#ffe9a8', 0.7), sheer('#ffe9a8', 0)]))
  ctx.scale(1, 1 / 0.28)
  drawFigure(ctx, 'nezha', 262)
  ctx.restore()
  drawMotif(ctx, 'ticket', w - 66, h - 74, 112, plum.base)
}

const chest = item('chest', { w: 120, color: cinnabar.base })
/**
 * The animation below turns this by 26, close to 360 / 14, the step from one of the 14 rays to the
 * next, so the turn can repeat without a visible jump.
 */
const shining = { picture: painting(210, 210, rays(14, gold.light)) }

/** What the passes share: the cells of their levels and the bar across them. Then the battle pass's own. */
export default {
  'ui/warOrderActivity': {
    dk_zhanling_tiaomu: panel({ plain: true, color: '#e9e4d2', accent: indigo.light }),
    dk_zhanling_tiaomuteshu: panel({ plain: true, color: gold.pale, accent: gold.base }),
    dk_zhanling_xiaodengji1: disc('#8a857c', { w: 40, h: 40 }),
    dk_zhanling_xiaodengji2: disc(gold.base, { w: 40, h: 40 }),
    dk_zhanling_dengji: disc(cinnabar.base, { w: 60, h: 60 }),
    dk_zhanling_jindu: groove(),
    img_zhanling_jindu: bar(gold.base),
    img_zhanling_jingyan: bar(jade.base),
    dk_zhanling_mianfei: panel({ plain: true, color: jade.deep, accent: jade.light }),
    dk_zhanling_haohua: panel({ plain: true, color: cinnabar.deep, accent: gold.base }),
    dk_zhanling_dajiang: panel({ plain: true, color: indigo.deep, accent: gold.base }),
    dk_zhanling_shuliang: disc(cinnabar.base, { w: 36, h: 36 }),
    img_zhanling_baoxiang: chest,
    img_zhanling_haohua: painting(320, 440, guest),
    wz_shanhai: word('山海战令', { h: 56, color: gold.light }),
  },
  icon: {
    Item_57100: item('chest', { color: cinnabar.base, text: '令' }),
    Item_57101: item('token', { color: gold.base }),
  },
  imgs: { war_order: scene(dawn, { seed: 9, over: terrace }) },
  effect: {
    uiEft_zl_bx: collage(
      'uiEft_zl_bx',
      { shining, chest: { picture: chest } },
      {
        1: { seconds: 1, moves: { chest: {} } },
        2: {
          seconds: 1.2,
          moves: {
            shining: { turn: '0:0 1:26', steady: true },
            chest: { turn: '0:0 .1:-8 .2:8 .3:-6 .4:0 1:0' },
          },
        },
      },
    ),
  },
} satisfies Art
