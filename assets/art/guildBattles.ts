/*
 * Paints the pictures for the guild's boss fights and for the duel between two guilds, and exports
 * them as a table from folder to picture name. Tents, stakes and patches are drawn around their
 * own origin, so that place and strew can set them into a picture at different spots and sizes.
 * The field pieces lay them over a painted ground, and the duel's backdrop uses the same tents and
 * stakes. The remaining entries only hand sizes, colours and words to the shared looks.
 */
import {
  type Art,
  battleground,
  item,
  mark,
  medallion,
  painting,
  plate,
  row,
  scene,
  star,
  tag,
  veil,
  word,
} from '#art/looks.ts'
import { box, darker, fill, lighter, line, oval, type Painter, sheer, wash } from '#art/paint/brush.ts'
import { moods } from '#art/paint/moods.ts'
import { billow, boulder, crack, flowers, type Prop, place, strew, together, tree } from '#art/paint/wilds.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'

// The grounds of the guild's bosses, and the field on which two guilds fight.

/** A tent of the camp, with a pennon in the colour of its side. */
const tent =
  (silk: string): Prop =>
  ctx => {
    // The pole ends at -84 and the canvas painted after it starts at -88, so the canvas covers the
    // pole's foot and no gap shows.
    line(ctx, 'M0 -84V-112', '#6b4a30', 3)
    fill(ctx, 'M2 -112L30 -104L2 -95Z', silk)
    fill(ctx, 'M0 -88L62 0H-62Z', wash(ctx, ['#f2e6c8', '#cbb48a', '#9a8260'], -88, 0))
    // The entrance takes the silk's colour, darkened, so the side's colour shows on the canvas as
    // well as on the pennon.
    fill(ctx, 'M0 -88L14 0H-14Z', darker(silk, 0.35))
    line(ctx, 'M0 -88L-62 0M0 -88L62 0', sheer('#3a2c1e', 0.4), 2)
  }

/** Sharpened stakes. */
const stakes: Prop = ctx => {
  // Each stake is 14 wide and stands 18 from the next, which leaves gaps of 4. The outer two reach
  // from -52 to 52, exactly the length of the two rails that are drawn over them.
  for (const x of [-45, -27, -9, 9, 27, 45]) fill(ctx, `M${x - 7} 0V-58L${x} -78L${x + 7} -58V0Z`, '#7b5a3c')
  line(ctx, 'M-52 -34H52M-52 -18H52', '#5c4028', 5)
}

/** Trodden or grown over, flat on the ground. */
const patch =
  (color: string): Prop =>
  ctx => {
    // Two sheer ovals, the smaller one off centre: where they overlap the colour covers about 0.42
    // (1 - 0.78 × 0.75), so the patch is denser on one side and has no even edge.
    oval(ctx, 0, 0, 170, 17, sheer(color, 0.22))
    oval(ctx, 40, -3, 90, 9, sheer(color, 0.25))
  }

/**
 * The height at which the ground begins. The ground paints nothing above it; only what stands near
 * this line, such as trees and tents, rises higher.
 */
const LAND = 184

/** One piece of the field, whose edges join: three lanes between the camp and the stakes. */
const land = (soil: string, silk: string, isCamp: boolean) => {
  // Ground and lanes do not change from left to right, and this is what lets one piece continue in
  // the next. Anything added here that varies with x would show a seam.
  const ground: Painter = (ctx, w, h) => {
    box(ctx, 0, LAND, w, h - LAND, 0, wash(ctx, [lighter(soil, 0.22), soil, darker(soil, 0.35)], LAND, h))
    // Upper edge and width of each lane. They grow towards the lower edge (30, 38, 48), which
    // makes the lower lanes look nearer. Each lane fades out above and below, so it has no hard
    // border.
    for (const [y, width] of [
      [318, 30],
      [440, 38],
      [574, 48],
    ] as const) {
      box(
        ctx,
        0,
        y,
        w,
        width,
        0,
        wash(ctx, [sheer('#f0dcae', 0), sheer('#f0dcae', 0.34), sheer('#f0dcae', 0)], y, y + width),
      )
    }
  }
  // Later props cover earlier ones, so the list runs from far to near: trees and tents at the
  // horizon, then patches, boulders and flowers, and stakes last at the lower edge. The stakes'
  // range ends at 728 in a picture 720 high, so some may stand with their feet cut off.
  return painting(
    1140,
    720,
    together(
      ground,
      strew(tree(darker(soil, 0.4), lighter(soil, 0.1)), 9, [LAND, LAND + 14], [56, 100]),
      strew(tent(silk), isCamp ? 5 : 2, [LAND + 22, LAND + 40], [54, 80]),
      strew(patch(darker(soil, 0.5)), 7, [230, 700], [70, 150]),
      strew(patch(lighter(soil, 0.5)), 6, [250, 690], [60, 130]),
      strew(boulder(darker(soil, 0.25)), 7, [340, 690], [16, 38]),
      strew(flowers(lighter(soil, 0.35)), 9, [300, 700], [14, 30]),
      strew(stakes, isCamp ? 5 : 3, [706, 728], [60, 90]),
    ),
  )
}

/** The ground under a holder: a platform of beaten earth with stones around it. */
const platform = painting(170, 56, (ctx, w, h) => {
  ctx.beginPath()
  // The radii stay 4 short of the picture's edge. The outline is 4 wide and reaches 2 beyond the
  // path, so it is not cut off.
  ctx.ellipse(w / 2, h / 2, w / 2 - 4, h / 2 - 4, 0, 0, 2 * Math.PI)
  ctx.fillStyle = wash(ctx, ['#d9c193', '#a8885a', '#6b5236'], 0, h)
  ctx.fill()
  ctx.strokeStyle = sheer('#3a2c1e', 0.6)
  ctx.lineWidth = 4
  ctx.stroke()
})

/** A thin cloud that drifts over the field. */
const wisp = (seed: number) => painting(369, 110, place(billow('#fffaf0'), 0.5, 92, 72, seed))

const arrow = (sign: 'right' | 'left', color: string) => mark(sign, { w: 44, color })

/**
 * Under others, the soil and the silk go together: green with jade, brown with cinnabar, each once
 * as a camp and once without. In bg_guildduel the jade tents stand on the left and the cinnabar
 * ones on the right, and they shrink from 110 to 48 towards the middle.
 */
export default {
  'ui/GuildBoss': {
    dk_gonghuiboss_xuanze1: row({ w: 216, h: 92, color: '#5c3a34', accent: gold.base }),
    dk_gonghuiboss_xuanze2: row({ w: 216, h: 92, color: '#4a4844', accent: '#8a857c' }),
    dk_fmfz_dikuang01: medallion('crown', { w: 96, color: cinnabar.deep, accent: gold.base }),
    dk_fmfz_dikuang00: plate({ w: 150, h: 60 }),
  },
  'ui/GuildDuel': {
    dk_xmdj_top: plate({ w: 980, h: 110, opacity: 80 }),
    dk_xmdj_judian: platform,
    dk_xmdj_jifen: veil({ color: '#2a1f18', opacity: 100, radius: 12 }),
    dk_xmdj_xian: plate({ w: 210, h: 8 }),
    icon_xmdj_xing: star('gold', { w: 34 }),
    icon_xmdj_xingkong: star('empty', { w: 34 }),
    wz_xmdj_duijue: word('对决', { h: 56, color: gold.light }),
    wz_xmdj_vs: word('战', { h: 60, color: cinnabar.light }),
    wz_xmdj_lunkong: word('本轮轮空', { h: 46, color: gold.light }),
    wz_xmdj_weicanyu: word('未能参战', { h: 46, color: '#d8d2c8' }),
    wz_xmdj_shengli: word('胜', { h: 70, color: gold.light }),
    wz_xmdj_jiesuan: word('对决结算', { h: 46, color: gold.light }),
    bq_sjdj_shenli: tag(jade.base, { text: '胜', w: 54, h: 28 }),
    bq_sjdj_shibai: tag('#7a746c', { text: '负', w: 54, h: 28 }),
    dk_xmdj_jiantou1: arrow('right', jade.base),
    dk_xmdj_jiantou2: arrow('left', cinnabar.base),
    btn_xmdj_shop: medallion('bag', { color: jade.deep, accent: gold.base }),
    btn_xmdj_jiangli: medallion('chest', { color: cinnabar.deep, accent: gold.base }),
    btn_xmdj_renwu: medallion('scroll', { color: indigo.deep, accent: gold.base }),
    btn_xmdj_paimai: medallion('jade', { color: plum.deep, accent: gold.base }),
    btn_xmdj_zhenrong: medallion('banner', { color: jade.deep, accent: gold.base }),
    btn_xmdj_zhanbao: medallion('letter', { color: indigo.deep, accent: gold.base }),
    btn_xmdj_paihang: medallion('crown', { color: cinnabar.deep, accent: gold.base }),
    btn_xmdj_jilu: medallion('scroll', { color: indigo.deep, accent: gold.base }),
    img_xmdj_yun1: wisp(1),
    img_xmdj_yun2: wisp(2),
  },
  icon: { Item_55301: item('chest', { color: cinnabar.base, text: '讨' }) },
  others: {
    dk_xmdj_wfbj1: land('#6f8a58', jade.base, true),
    dk_xmdj_wfbj2: land('#6f8a58', jade.base, false),
    dk_xmdj_dfbj1: land('#94704e', cinnabar.base, true),
    dk_xmdj_dfbj2: land('#94704e', cinnabar.base, false),
  },
  imgs: {
    // eight fighters stand on it in two rows, the rear one above the middle of the screen
    bg_guildduel: scene(
      { ...moods.dusk, horizon: 0.44 },
      {
        seed: 4,
        over: together(
          place(tent(jade.base), 0.07, 350, 110),
          place(tent(jade.base), 0.16, 336, 70),
          place(tent(jade.base), 0.45, 332, 48),
          place(tent(cinnabar.base), 0.55, 332, 48),
          place(tent(cinnabar.base), 0.85, 336, 70),
          place(tent(cinnabar.base), 0.94, 350, 110),
          strew(crack('#4a3428'), 12, [400, 700], [24, 70]),
          strew(stakes, 7, [700, 722], [80, 110]),
        ),
      },
    ),
    // the battlefield hides its ground: only crowns would be seen of trees
    bg_guildbattle: scene({ ...moods.mountains, horizon: 0.3, has: ['sun', 'birds'] }, { seed: 6 }),
  },
  'bgs/xianmeng1': battleground('xianmeng1'),
  'bgs/xianmeng2': battleground('xianmeng2'),
  'bgs/xianmeng3': battleground('xianmeng3'),
  'bgs/xianmeng4': battleground('xianmeng4'),
} satisfies Art
