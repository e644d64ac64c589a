/*
 * Lists pictures by folder and file name: two backgrounds, icons, plates for a panel and lights
 * for effects. One table of key, motif and colour feeds both sets of treasure icons, so a row
 * added there shows up in each of them. The niche is the one picture painted by hand here; the
 * rest come from ready-made looks.
 */
import { type Art, each, item, light, painting, room, scene, disc as seal, tag, treasure } from '#art/looks.ts'
import { box, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { gilt } from '#art/paint/ornaments.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'

/**
 * Each row holds file key, motif and colour. The key serves twice: bare for the icon that is 260
 * wide, and behind `Gubao_` for the one that sets no width.
 */
const treasures = [
  ['fantianyin', 'token', cinnabar.base],
  ['dinghaizhu', 'orb', indigo.base],
  ['kunlunjing', 'mirror', indigo.light],
  ['feilianshan', 'fan', jade.light],
  ['zaohuading', 'cauldron', jade.base],
  ['zhaoyaofan', 'banner', plum.base],
  ['donghuangzhong', 'bell', gold.base],
  ['xuanyuanjian', 'sword', gold.light],
] as const

/** An arched niche of dark lacquer. */
const niche: Painter = (ctx, w, h) => {
  // The fill comes first, or it would bury the two rims. The fine line lies 6 inside each edge, so
  // at 198 by 312 it measures 186 by 300.
  box(ctx, 0, 0, w, h, 14, wash(ctx, [sheer('#262033', 0.94), sheer('#15121d', 0.94)], 0, h))
  rim(ctx, 0, 0, w, h, 14, gilt(ctx, 0, h), 2)
  rim(ctx, 6, 6, w - 12, h - 12, 9, sheer(gold.base, 0.25))
}

export default {
  imgs: { bg_shenqi: room({ color: plum.deep, accent: plum.light }), bg_shenqi_lianhua: scene('cave', { seed: 6 }) },
  icon: {
    Item_231: item('bottle', { color: jade.light }),
    Item_232: item('crystal', { color: plum.base }),
    ...each(treasures, ([key, motif, color]) => [key, treasure(key, motif, { w: 260, color })]),
    ...each(treasures, ([key, motif, color]) => [`Gubao_${key}`, treasure(key, motif, { color })]),
  },
  'ui/activeGuBao': {
    dk_shenqi_kan: painting(198, 312, niche),
    dk_shenqi_dengji: seal(plum.deep, { w: 104 }),
    ...each(['#5f9a55', cinnabar.base, plum.base], (color, n) => [`dk_shenqi_bq${n + 1}`, tag(color)]),
  },
  effect: {
    uiEft_gubao_lhzl: light('burst', { size: 1.6 }),
    uiEft_gubao_lhzl2: light('glow'),
    uiEft_gubao_lhzl3: light('burst'),
    uiEft_gubao_lhzl4: light('burst', { size: 0.6 }),
    uiEft_gubao_lhzl5: light('burst', { size: 0.6, color: '#ffb0a0' }),
  },
} satisfies Art
