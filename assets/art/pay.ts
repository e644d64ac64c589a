import { type Art, each, flag, item, painting, panel, room, scene, tab, tag, veil } from '#art/looks.ts'
import { box, disc, glow, oval, type Painter, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { moods } from '#art/paint/moods.ts'
import { altar, lantern } from '#art/paint/rooms.ts'
import { cinnabar, gold, indigo, ink, jade } from '#art/style.ts'

/** What holds the jade of each tier. */
const VESSELS = [undefined, undefined, 'bag', 'dish', 'chestopen', 'cauldron'] as const

/** A heap of jade that grows with its tier, from 0 on. */
const jadeHeap =
  (tier: number): Painter =>
  (ctx, w, h) => {
    disc(ctx, w / 2, h / 2, h / 2, glow(ctx, w / 2, h / 2, h / 2, [sheer(gold.light, 0.9), sheer(gold.light, 0)]))
    oval(ctx, w / 2, h - 18, 50 + 10 * tier, 9, sheer(ink.base, 0.18))
    const vessel = VESSELS[tier]
    if (vessel) drawMotif(ctx, vessel, w / 2, h / 2 - 2, 104 + 6 * tier, tier === 2 ? cinnabar.base : gold.base)
    const size = vessel ? 46 : 80 - 12 * tier
    const count = tier === 1 ? 3 : tier + 1
    for (let piece = 0; piece < count; piece++) {
      const x = w / 2 + (piece - (count - 1) / 2) * size * 0.7
      drawMotif(ctx, 'jade', x, h - size / 2 - 14 - (piece % 2) * (vessel ? 6 : 30), size, jade.base)
    }
  }

/** A shining altar at night, on which a treasure is made. */
const forge: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 14, wash(ctx, [indigo.deep, ink.base], 0, h))
  disc(
    ctx,
    w / 2,
    h * 0.45,
    w * 0.48,
    glow(ctx, w / 2, h * 0.45, w * 0.48, [sheer(gold.light, 0.7), sheer(gold.light, 0)]),
  )
  altar(ctx, w / 2, h * 0.72, w * 0.8)
}

const lanterns: Painter = (ctx, w) => {
  for (let x = 70; x < w; x += 140) lantern(ctx, x, 46 + 10 * Math.sin(x / 80), 14)
}

/** The frames of the paid offers, the top-up tiers and the gift packs. */
export default {
  'ui/Pay': {
    dk_cebian: veil({ color: ink.black, opacity: 62, radius: 14 }),
    dk_yeqian_chongzhi: tab('dark'),
    dk_yeqian_fuli: tab('light'),
    dk_yeqian_xuanzhong: tab('light', { chosen: true }),
    dk_shangpin: panel({ plain: true }),
    dk_zhezhao: veil({ color: ink.black, opacity: 30, radius: 10 }),
    dk_shouqing: veil({ color: ink.base, opacity: 100, radius: 12 }),
    dk_huaxian: veil({ color: '#ff5a44', opacity: 100 }),
    bq_chongzhi_scsb: flag(cinnabar.base, { w: 104, h: 30 }),
    dk_lianzhi: painting(370, 520, forge),
    img_libao1: item('bag', { w: 84, color: cinnabar.base }),
    img_libao2: item('chest', { w: 84, color: gold.base }),
    img_libao3: item('bag', { w: 84, color: jade.base }),
  },
  'ui/Pay1': each([0, 1, 2, 3, 4, 5], tier => [`topup_${tier + 1}`, painting(240, 150, jadeHeap(tier))]),
  'ui/public2': { bq_fuli_chaozhi: tag(cinnabar.base, { w: 52, h: 20, text: '超值' }) },
  imgs: {
    offers_treasury: room({ color: cinnabar.deep, accent: gold.light }),
    // the pages cover nearly all of these two, and what stands in them would show in the gaps only
    offers_welfare: scene({ ...moods.heaven, has: ['clouds'] }, { seed: 24 }),
    offers_discount: scene({ ...moods.dusk, has: ['clouds'] }, { seed: 24, over: lanterns }),
  },
} satisfies Art
