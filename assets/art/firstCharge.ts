/*
 * Builds the window of the first recharge from labels, packs and two large collages. The lower one
 * holds the sky and the turning rays, whose second movement starts at the strength where the first
 * ends. The upper one grows out of `heroes`: `layerOf` names a layer for each tier, `upper` puts
 * the hero's picture there and `entrances` moves it. A hero slides in within half a second and
 * then sways, ending where it began.
 */
import { collage, type Layer, type Play } from '#art/collage.ts'
import { type Art, light, medallion, painting, stamp, tab, tag, veil, word } from '#art/looks.ts'
import { box, dice, disc, glow, line, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { drawFigure } from '#art/paint/figureDrawings.ts'
import { rays } from '#art/paint/ornaments.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'

const SHEET = { w: 1170, h: 556 }
/**
 * Seen from the middle of the sheet, at 585, the light that `sky` paints at 180 lies at -405. This
 * `x` therefore puts the hero into it, and the rays take the same `x`; move all of them together.
 */
const HERO = { x: -404, y: 6, w: 450, h: 470 }
/** From the middle of a row's rewards, by which the glow is placed, to that of the row. */
const GLOW_X = -35.5
const BOARD = { x: 424, y: 8, w: 264, h: 420 }

/** A night sky with drifting gold, bright where the hero stands. */
const sky: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 24, wash(ctx, ['#1d1738', '#46265c', '#8c3b4a'], 0, h))
  const light = glow(ctx, 180, h * 0.5, 330, [sheer('#ffd890', 0.6), sheer('#ffb070', 0.18), sheer('#ffb070', 0)])
  disc(ctx, 180, h * 0.5, 330, light)
  // A spark takes four rolls: across, down, size and strength. One roll more or less would change
  // the sparks after it.
  const roll = dice(31)
  for (let spark = 0; spark < 90; spark++) {
    disc(ctx, 16 + roll() * (w - 32), 16 + roll() * (h - 32), 0.8 + roll() * 2, sheer(gold.light, 0.25 + roll() * 0.5))
  }
  // The lines lie 26, 46 and 66 above the lower edge. `T` mirrors the bend, so each rises in the
  // left half and sinks in the right.
  for (let wave = 0; wave < 3; wave++) {
    const y = h - 26 - wave * 20
    line(ctx, `M14 ${y}Q${w * 0.25} ${y - 34} ${w * 0.5} ${y}T${w - 14} ${y}`, sheer(gold.base, 0.2), 3)
  }
  rim(ctx, 4, 4, w - 8, h - 8, 21, gold.base, 5)
  rim(ctx, 13, 13, w - 26, h - 26, 15, sheer(gold.light, 0.5), 1.5)
}

const board: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 16, sheer('#150e22', 0.66))
  rim(ctx, 2, 2, w - 4, h - 4, 14, sheer(gold.base, 0.85), 2.5)
}

const hero =
  (name: string): Painter =>
  (ctx, w, h) => {
    ctx.save()
    // Moves the origin to 215, 414 in a picture of 450 by 470, since `drawFigure` is given a
    // height but no place. `restore` takes the move back.
    ctx.translate(w / 2 - 10, h - 56)
    // a high hat needs room below the title
    drawFigure(ctx, name, name === 'wuchang' ? 285 : 330)
    ctx.restore()
  }

/** The hero of each tier, by the number that names its animations. */
const heroes = { 6: 'change', 30: 'xuanwu', 98: 'wuchang', 198: 'nvwa' } as const
/**
 * `upper` and `entrances` both get their layer names here, so that a movement finds its picture:
 * tier 6 is `hero6` in both.
 */
const layerOf = (tier: string) => `hero${tier}`

/**
 * Tier 6 yields `6_1`, the entrance, and `6_2`, the sway. Both name just that tier's hero and the
 * board, not the other heroes. In the second the board has an empty entry, because it takes part
 * without moving. A new row in `heroes` gets its pair without a change here.
 */
const entrances = Object.keys(heroes).flatMap((tier): [string, Play<string>][] => [
  [
    `${tier}_1`,
    {
      seconds: 0.5,
      moves: {
        [layerOf(tier)]: { shift: '0:-90,0 1:0,0', fade: '0:0 1:1' },
        sc_tjlb: { shift: '0:60,0 1:0,0', fade: '0:0 1:1' },
      },
    },
  ],
  [`${tier}_2`, { seconds: 4, moves: { [layerOf(tier)]: { shift: '0:0,0 .5:0,7 1:0,0' }, sc_tjlb: {} } }],
])

/**
 * The heroes share one place, so only one of them can be shown at a time; the movements tell
 * which.
 */
const upper: Record<string, Layer> = {
  ...Object.fromEntries(
    Object.entries(heroes).map(([tier, name]) => [
      layerOf(tier),
      { picture: painting(HERO.w, HERO.h, hero(name)), x: HERO.x, y: HERO.y },
    ]),
  ),
  sc_tjlb: { picture: painting(BOARD.w, BOARD.h, board), x: BOARD.x, y: BOARD.y },
}

/**
 * Borrows the motif's type from `drawMotif`, so a name unknown there fails to compile. The glow,
 * 104 across, fills the height of the picture, and the motif's 88 leaves 8 above and below.
 */
const pack = (motif: Parameters<typeof drawMotif>[1], color: string) =>
  painting(140, 104, (ctx, w, h) => {
    disc(ctx, w / 2, h / 2, 52, glow(ctx, w / 2, h / 2, 52, [sheer(gold.light, 0.75), sheer(gold.light, 0)]))
    drawMotif(ctx, motif, w / 2, h / 2, 88, color)
  })

/** The first recharge: a hero for each tier, over a night sky. */
export default {
  'ui/firstrecharge1': {
    dk_shouchong_fenlan: tab('light'),
    dk_shouchong_fenlan2: tab('light', { chosen: true }),
    dk_shouchong_hang: veil({ color: '#150e22', opacity: 46, radius: 12 }),
    wz_shouchong_biaoti: word('首充豪礼', { h: 52, color: gold.light }),
    wz_shouchong_chuantouveyra: word('月华如练 一击穿阵', { h: 34, color: '#ffe9b8' }),
    wz_shouchong_shuxingtisheng: word('玄甲护阵 攻守倍增', { h: 34, color: '#ffe9b8' }),
    btn_shouchong_cakan: medallion('scroll', { w: 56, color: indigo.deep, accent: gold.light }),
    btn_shouchong_djyl: medallion('mirror', { w: 56, color: cinnabar.deep, accent: gold.light }),
    bq_shouchong_yigoumai: stamp('已购买'),
    img_shouchong_libao1: pack('bag', cinnabar.base),
    img_shouchong_libao2: pack('chest', indigo.base),
    img_shouchong_libao3: pack('chestopen', plum.base),
    img_shouchong_yueka1: pack('jade', jade.light),
    img_shouchong_yueka2: pack('crown', gold.base),
    bq_yueka_zhuanshu1: tag(jade.base, { w: 96, h: 30, text: '超级月卡' }),
    bq_yueka_zhuanshu2: tag(plum.base, { w: 96, h: 30, text: '至尊月卡' }),
  },
  effect: {
    uiEft_shouchong_bg: collage(
      'uiEft_shouchong_bg',
      {
        sky: { picture: painting(SHEET.w, SHEET.h, sky) },
        rays: { picture: painting(430, 430, rays(14)), x: HERO.x, y: 10, additive: true },
      },
      {
        1: { seconds: 0.4, moves: { sky: {}, rays: { fade: '0:0 1:.3' } } },
        2: { seconds: 12, moves: { sky: {}, rays: { turn: '0:0 1:-180', fade: '0:.3 .5:.42 1:.3', steady: true } } },
      },
    ),
    uiEft_shouchong_up: collage('uiEft_shouchong_up', upper, Object.fromEntries(entrances)),
    uiEft_shouchong_guang: light('halo', { size: 0.6 }),
    uiEft_shouchong_xing: light('orbit', { size: 1.6 }),
    uiEft_scklq: collage(
      'uiEft_scklq',
      {
        frame: { picture: painting(412, 96, (ctx, w, h) => rim(ctx, 4, 4, w - 8, h - 8, 14, '#ffdf8a', 5)), x: GLOW_X },
      },
      { uiEft_scklq: { seconds: 1.4, moves: { frame: { fade: '0:.45 .5:1 1:.45' } } } },
    ),
  },
} satisfies Art
