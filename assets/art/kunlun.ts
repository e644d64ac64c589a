/*
 * Paints the ascent: a stairway that can be repeated, the peak and clouds around it, places in the
 * line-up, the two sides of a duel, and the effects that announce a fight and its result. Small
 * factories such as place, duelSide, mark, chain and outcome make variants of one drawing from a
 * colour or a flag. The imported place is renamed put, because place here means a position in the
 * line-up. Guards come from gateGuards, and each key yields two names with the same full-length
 * figure.
 */
import { collage } from '#art/collage.ts'
import {
  type Art,
  button,
  each,
  fullLength,
  light,
  medallion,
  painting,
  plate,
  scene,
  stamp,
  word,
} from '#art/looks.ts'
import {
  box,
  darker,
  dice,
  disc,
  glow,
  lighter,
  line,
  oval,
  type Painter,
  rim,
  shape,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { crag, mist } from '#art/paint/rocks.ts'
import { drawSign } from '#art/paint/signs.ts'
import { billow, place as put, together } from '#art/paint/wilds.ts'
import { cinnabar, gold, grey, indigo, ink, jade, paper, plum } from '#art/style.ts'
import { gateGuards } from '#assets/data/features/towers/monsters.ts'
import { towerMoods } from './towerGrounds.ts'

const STONE = '#c9d0d2'
/**
 * Measures of one piece: 20 steps of 37.852 make 757.04 across, which fits the painting's width of
 * 758, and 20 of 10.987 make a climb of 219.74. Changing count or run means changing that width
 * too.
 */
const STAIRS = { count: 20, run: 37.852, rise: 10.987, deep: 84, slant: 26, wall: 150 }

/** One tollgate's share of the stairway, seen from the side; it joins the next without a seam. */
const stairway: Painter = (ctx, _, h) => {
  // The shades of the steps are rolled in the order of the loop below, so another number of steps
  // or another direction gives each step a different tone.
  const roll = dice(7)
  const { count, run, rise, deep, slant, wall } = STAIRS
  const [length, climb] = [count * run, count * rise]
  const top = h / 2 + climb / 2 - 50
  const foot = top + deep
  // the wall below goes down into the clouds
  ctx.save()
  // A shear instead of a turn: verticals stay upright while the rectangle rises by rise / run for
  // each unit to the right, 219.74 over the whole length. The gradient is slanted with it, so the
  // wall fades at the same depth under every step.
  ctx.transform(1, -rise / run, 0, 1, 0, foot)
  ctx.fillStyle = wash(ctx, [darker(STONE, 0.4), darker(STONE, 0.28), sheer('#eef4f4', 0)], 0, wall)
  ctx.fillRect(0, 0, length, wall)
  ctx.restore()
  // Goes from the highest step down, so that each lower one is painted over its neighbour's edge.
  // Steps 20 and -1 lie outside the count and fill the borders: the slant leaves a corner open
  // left of step 0, and the back edge of step -1, from -11.85 to 27, closes it.
  for (let step = count; step >= -1; step--) {
    const [x, y] = [step * run, top - step * rise]
    const tone = darker(STONE, 0.05 * roll())
    // The extra unit of width makes neighbours overlap; at fractional positions a hairline could
    // otherwise shine through between them.
    shape(ctx, [
      [x, y + deep],
      [x + slant, y],
      [x + slant + run + 1, y],
      [x + run + 1, y + deep],
    ])
    ctx.fillStyle = wash(ctx, [lighter(tone, 0.5), tone], y, y + deep)
    ctx.fill()
    line(ctx, `M${x} ${y + deep}L${x + slant} ${y}`, sheer(ink.deep, 0.22), 2)
    // The riser: it drops from the front edge of this step to the level of the next lower one.
    line(ctx, `M${x} ${y + deep}v${rise}`, sheer(ink.deep, 0.25), 2)
  }
  line(ctx, `M0 ${foot + 4}L${length} ${foot + 4 - climb}`, sheer(gold.deep, 0.7), 4)
  // the balustrade on the far side
  for (const height of [12, 30]) {
    line(ctx, `M0 ${top + 6 - height}L${length} ${top + 6 - height - climb}`, sheer(paper.light, 0.95), 4)
  }
  // Posts stand on steps 0, 5, 10 and 15. A fifth would stand at x 777.04, exactly where the first
  // post of the next piece comes, so the spacing runs on only while count is a multiple of 5.
  for (let post = 0; post < count; post += 5) {
    const [x, y] = [post * run + 20, top - post * rise]
    box(ctx, x, y - 42, 12, 48, 3, wash(ctx, [paper.light, darker(STONE, 0.15)], y - 42, y + 8))
    disc(ctx, x + 6, y - 46, 8, gold.light)
  }
}

const peak: Painter = (ctx, w, h) => {
  crag(ctx, w * 0.52, h, w * 0.72, h * 0.94, '#7c98b4', 9)
  crag(ctx, w * 0.26, h, w * 0.4, h * 0.6, '#94acc4', 4)
  // Painted last, to veil the feet of both crags.
  mist(ctx, w / 2, h - 40, w, 120, 0.9)
}

const roundShadow: Painter = (ctx, w, h) => oval(ctx, w / 2, h / 2, w / 2, h / 2, sheer(ink.black, 0.32))

/** A place in the line-up: taken or free. */
const place = (isTaken: boolean) =>
  painting(226, 92, (ctx, w, h) => {
    // A taken place is opaque, a free one lets a quarter of the background through. The gradient
    // runs over the width, not the height.
    const colors = isTaken ? [indigo.deep, ink.deep] : [sheer(ink.base, 0.75), sheer(ink.deep, 0.75)]
    box(ctx, 2, 2, w - 4, h - 4, 14, wash(ctx, colors, 0, w, true))
    rim(ctx, 3, 3, w - 6, h - 6, 13, isTaken ? gold.base : ink.faint, 2)
    disc(ctx, 43, h / 2, 38, sheer(ink.black, 0.45))
    // Only a free place shows the plus, centred on the dark disc.
    if (!isTaken) drawSign(ctx, 'plus', 43, h / 2, 40, paper.aged, ink.deep)
  })

/** A slanted sheet in the colour of its side. */
const duelSide = (color: string, side: number) =>
  painting(760, 720, (ctx, w, h) => {
    // The light stands 280 from the slanted side: at x 480 on the left sheet (side -1) and at 280
    // on the right one.
    const middle = side < 0 ? w - 280 : 280
    // Only the inner edge slants. On the left sheet it runs from 760 at the top to 690 at the
    // foot, on the right one from 70 to 0; both lean by the same 70, so the sheets can lie edge to
    // edge.
    shape(ctx, [
      [side < 0 ? 0 : 70, 0],
      [w, 0],
      [side < 0 ? w - 70 : w, h],
      [0, h],
    ])
    ctx.fillStyle = wash(ctx, [darker(color, 0.55), color, darker(color, 0.45)], 0, h)
    ctx.fill()
    disc(
      ctx,
      middle,
      h * 0.42,
      250,
      glow(ctx, middle, h * 0.42, 250, [sheer(lighter(color, 0.5), 0.7), sheer(color, 0)]),
    )
  })

const mark = (color: string, size: number) =>
  painting(size, size, (ctx, w) => {
    // One unit stays free around the disc, and the darker colour shows as a ring 3 wide: at size
    // 28 the radii are 13 and 10.
    disc(ctx, w / 2, w / 2, w / 2 - 1, darker(color, 0.45))
    disc(ctx, w / 2, w / 2, w / 2 - 4, glow(ctx, w / 2, w / 2, w / 2, [lighter(color, 0.5), color]))
  })

const prizeFrame = painting(90, 90, (ctx, w) => {
  disc(ctx, 45, 45, 44, gold.deep)
  disc(ctx, 45, 45, 40, glow(ctx, 45, 45, 40, [plum.light, plum.deep]))
  // A rim whose corner radius is half its side is a circle: radius 42 gives a square of 84
  // starting at 3.
  for (const radius of [42, 38]) rim(ctx, 45 - radius, 45 - radius, 2 * radius, 2 * radius, radius, gold.light, w / 60)
})

/**
 * The borders of 4 leave a middle of 2 by 12, and the corner radius of 3 stays within them.
 */
const chain = (color: string) =>
  painting(10, 20, (ctx, w, h) => box(ctx, 0, 0, w, h, 3, color), { borders: [4, 4, 4, 4] })

const outcome = (words: string, color: string, accent: string) => ({
  band: { picture: plate({ w: 1300, h: 170, color, opacity: 90 }) },
  words: { picture: word(words, { w: 420, h: 130, color: accent }) },
})
/**
 * Each entry reads moment:value, with moments as shares of the duration. The band opens from no
 * height to its full height by 0.15; the words stay hidden until 0.05, shrink from 2.2 times their
 * size to normal by 0.25, then grow slowly to 1.05.
 */
const flash = {
  band: { stretch: '0:1,0 .15:1,1' },
  words: { stretch: '.05:2.2,2.2 .25:1,1 1:1.05,1.05', fade: '0:0 .05:0 .2:1' },
}
/**
 * Both results go into one collage, where part names must differ. The winning parts keep the names
 * band and words, so flash fits them as it is; the losing ones become dark and regret, and their
 * moves are assigned by hand.
 */
const [won, lost] = [outcome('获胜', cinnabar.deep, gold.light), outcome('惜败', indigo.deep, indigo.pale)]

/** The ascent of Kunlun. */
export default {
  'ui/xunxian': {
    dk_kldx_shanlu: painting(758, 640, stairway),
    dk_kldx_shanfeng: painting(640, 520, peak),
    dk_kldx_yuanyun: painting(
      760,
      240,
      together(put(billow('#ffffff'), 0.32, 190, 90, 3), put(billow('#ffffff'), 0.62, 170, 120, 5)),
    ),
    dk_kldx_yun: painting(240, 90, put(billow('#fdf6e4'), 0.5, 64, 52)),
    dk_kldx_touying: painting(110, 30, roundShadow),
    dk_kldx_mingpai: plate({ w: 220, h: 40, color: cinnabar.deep, opacity: 90 }),
    dk_kldx_zhenwei: place(false),
    dk_kldx_yingxiong: place(true),
    dk_kldx_weiwancheng: mark(grey, 28),
    dk_kldx_yiwancheng: mark(jade.base, 28),
    dk_kldx_touxiang: prizeFrame,
    dk_kldx_jiantou: painting(60, 84, (ctx, w) => {
      // The pointer is painted before the disc, which reaches down to y 55 and so covers the
      // triangle's upper edge at 50.
      shape(ctx, [
        [w / 2 - 9, 50],
        [w / 2 + 9, 50],
        [w / 2, 74],
      ])
      ctx.fillStyle = gold.base
      ctx.fill()
      disc(ctx, w / 2, 28, 27, gold.base)
      disc(ctx, w / 2, 28, 24, ink.deep)
    }),
    dk_kldx_zs1: mark(gold.base, 52),
    dk_kldx_zs2: mark(grey, 52),
    dk_kldx_lianxian: chain(ink.faint),
    dk_kldx_lianxian2: chain(gold.base),
    dk_kldx_own: duelSide(jade.base, -1),
    dk_kldx_rival: duelSide(cinnabar.base, 1),
    dk_kldx_tuoguan3: plate({ w: 254, h: 34, ends: 'round', opacity: 88 }),
    bq_kldx_lijie: stamp('力竭', { w: 72, h: 48, color: cinnabar.base }),
    icon_kldx_jia: painting(40, 40, ctx => drawSign(ctx, 'plus', 20, 20, 34, paper.light, ink.deep)),
    btn_kldx_zdtz: button(jade.base, { text: '自动中', w: 112, h: 58 }),
    btn_kldx_zdtz2: button(indigo.base, { text: '自动', w: 112, h: 58 }),
    btn_kldx_zdtzhui: button(grey, { text: '自动', w: 112, h: 58, disabled: true }),
    btn_kldx_paihang: medallion('crown', { color: indigo.deep, accent: gold.base }),
    btn_kldx_shangdian: medallion('bag', { color: cinnabar.deep, accent: gold.base }),
    btn_kldx_chongzhi: medallion('hourglass', { color: jade.deep, accent: gold.base }),
    btn_kldx_tuoguan: medallion('cloud', { w: 76, color: plum.deep, accent: paper.light }),
  },
  imgs: { bg_kldx: scene(towerMoods.ascent, { seed: 6 }) },
  icon: {
    ...each(gateGuards, ({ key }) => [`kldx_${key}_1`, fullLength(key)]),
    ...each(gateGuards, ({ key }) => [`kldx_${key}_2`, fullLength(key)]),
  },
  effect: {
    uiEft_kldx_chongchi: light('halo', { color: '#a8e8ff', size: 1.1 }),
    uiEft_kldx_zidong: light('orbit', { color: '#bff8d8', size: 0.7 }),
    uiEft_kldx_tuoguan: light('halo', { color: '#c8f4ff', size: 0.7, named: { 2: 'glow' } }),
    uiEft_kldx_cengshu: light('burst', { color: '#fff0a8' }),
    uiEft_kldx_sj: light('halo'),
    uiEft_kldx_duijue: collage(
      'uiEft_kldx_duijue',
      { sign: { picture: stamp('对决', { w: 190, h: 130, color: cinnabar.base }) } },
      // the window shows half a second after it has begun, and plays it one and a half times as fast
      {
        animation: {
          seconds: 3.2,
          moves: { sign: { stretch: '0:3,3 .3:3,3 .4:1,1', fade: '0:0 .3:0 .36:1 .86:1 1:0' } },
        },
      },
    ),
    uiEft_kldx_jieguo: collage(
      'uiEft_kldx_jieguo',
      { band: won.band, words: won.words, dark: lost.band, regret: lost.words },
      {
        hs: { seconds: 1, moves: flash },
        xb: { seconds: 1, moves: { dark: flash.band, regret: flash.words } },
      },
    ),
  },
} satisfies Art
