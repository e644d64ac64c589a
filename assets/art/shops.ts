/*
 * Supplies the art of bag, market, trader and workshop, mostly as a table of ready-made looks. The
 * result banners under 'ui/public' are generated: each outcome gives one plate ending in zs1 and
 * two dividers ending in zs2 and zs3, coloured by outcome. The three large backgrounds add stalls,
 * lanterns or a furnace through their over painters.
 */
import {
  type Art,
  divider,
  item,
  light,
  panel,
  plate,
  room,
  row,
  scene,
  seal,
  stamp,
  tab,
  tag,
  veil,
  word,
} from '#art/looks.ts'
import { altar, furnace, lantern, stall } from '#art/paint/rooms.ts'
import { cinnabar, gold, grey, indigo, ink, jade, paper } from '#art/style.ts'

/**
 * Used for both the room's accent and the altar, so that the forge keeps one light.
 */
const FORGE_LIGHT = '#ff9a4a'
/** How far the furnace stands left of the middle. */
const FURNACE_SHIFT = 290

/** Bag, market, trader and workshop. */
export default {
  'ui/Bag': {
    bagkong: row({ w: 88, h: 88, color: paper.aged }),
    img_beibao_kong: item('bag', { w: 130 }),
  },
  'ui/Shop': {
    dk_shangdian_huojia: veil({ color: '#2a1a12', opacity: 72, radius: 16 }),
    dk_shangdian_shangpin: panel({ plain: true }),
    dk_shangdian_jiage: veil({ color: ink.deep, opacity: 86, radius: 18 }),
    dk_shangdian_zhezhao: veil({ color: ink.black, opacity: 38, radius: 10 }),
    bq_shangdian_zhekou: seal(' ', { w: 48, color: cinnabar.base }),
    img_shangdian_shouqing: stamp('售罄', { w: 120, h: 76, color: '#ff6a55' }),
    bq_shangdian_biaoqian: tag(cinnabar.base, { w: 84, h: 26 }),
    btn_shangdian_fenye: tab('light'),
    btn_shangdian_fenye2: tab('dark', { chosen: true }),
  },
  'ui/Workshop': {
    btn_dzgf_baoxiang: item('chest'),
    wz_dzgf_hccg: word('合成成功', { h: 64, color: gold.light }),
    wz_dzgf_hcsb: word('合成失败', { h: 64, color: indigo.light }),
  },
  'ui/public': Object.fromEntries(
    (
      [
        ['chenggong', gold.light],
        ['shibai', grey],
      ] as const
    ).flatMap(([outcome, color]) => [
      [`dk_common_${outcome}zs1`, plate({ w: 900, h: 190, opacity: 80 })],
      ...[2, 3].map(part => [`dk_common_${outcome}zs${part}`, divider({ w: 760, color, lozenge: true })]),
    ]),
  ),
  imgs: {
    shop_market: scene('dusk', {
      over(ctx, w, h) {
        // Each stall stands in the middle of its fifth of the width: at w = 1000 the centres are
        // 100, 300, 500, 700 and 900. Another colour in the list would also need a new divisor.
        for (const [index, tiles] of [jade.deep, cinnabar.deep, indigo.deep, jade.deep, cinnabar.deep].entries()) {
          stall(ctx, (w * (index + 0.5)) / 5, h - 16, 320, tiles)
        }
        // The sine lets the row of lanterns sway between y = 58 and 90; the first, at x = 60,
        // hangs at about 84.
        for (let x = 60; x < w; x += 130) lantern(ctx, x, 74 + 16 * Math.sin(x / 90), 17)
      },
    }),
    trader_stall: scene('sea', {
      w: 340,
      h: 580,
      over(ctx, w, h) {
        stall(ctx, w / 2, h * 0.72, 290, cinnabar.deep)
        // Mirrors the two lanterns, 44 pixels from either side.
        for (const x of [44, w - 44]) lantern(ctx, x, 70, 20)
      },
    }),
    workshop_forge: room({
      color: '#5a2a1e',
      accent: FORGE_LIGHT,
      over(ctx, w, h) {
        // Altar and furnace share this x, and the altar is painted first so that the furnace
        // stands in front of it.
        const x = w / 2 - FURNACE_SHIFT
        altar(ctx, x, h * 0.68, 440, FORGE_LIGHT)
        furnace(ctx, x, h * 0.5, 300)
      },
    }),
  },
  effect: {
    uiEft_gongfang: light('fire', { named: { animation2: 'shine' }, size: 1.3, lift: 142 }),
  },
} satisfies Art
