/*
 * Paints the race stripes, area pictures, controls and effects of the secret area. The rows of
 * areaRows drive three groups: a framed card and a full scene, both filed under the row's bg, and
 * a name picture under its nameImg. A row's index also picks its entry in voids, with the first
 * one as fallback, so card and scene of an area share their ground and rocks.
 */
import { collage } from '#art/collage.ts'
import { type Art, button, each, item, medallion, painting, scene, sigil, tab, word } from '#art/looks.ts'
import { box, darker, disc, fill, glow, letter, lighter, line, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { cinnabar, fonts, gold, ink, jade, plum } from '#art/style.ts'
import { areaRows } from '#assets/data/features/bosses/secretAreas.ts'
import { driftingRocks, voids } from './bossGrounds.ts'

/** The regions of the five races, in the order of their types. */
const RACES: readonly (readonly [name: string, color: string, motif: Motif])[] = [
  ['妖', '#4f8a52', 'paw'],
  ['人', '#3f7898', 'banner'],
  ['鬼', '#5f5b8c', 'lamp'],
  ['魔', '#96403a', 'flame'],
  ['神', '#b58a36', 'crown'],
]

/** A slanted stripe, as the outline says by which taps are told apart. */
const region = ([name, color, motif]: (typeof RACES)[number]) =>
  painting(290, 528, (ctx, w, h) => {
    // The top edge runs from 72 to 286 and the bottom from 4 to 218, so the stripe stays 214 wide
    // and slants 68 to the left. The fill, the clip and the outline all use this one path.
    const stripe = 'M72 2H286L218 526H4Z'
    fill(ctx, stripe, wash(ctx, [lighter(color, 0.25), color, darker(color, 0.6)], 0, h))
    // The clip keeps glow and rays inside the stripe. It must be restored before the outline,
    // which would otherwise lose the outer half of its width.
    ctx.save()
    ctx.clip(new Path2D(stripe))
    disc(ctx, w / 2, 190, 150, glow(ctx, w / 2, 190, 150, [sheer('#fff6d8', 0.6), sheer('#fff6d8', 0)]))
    // The rays fan out from the glow's centre to x = -40, 20 and so on up to 320, ending below the
    // stripe, where the clip cuts them off.
    for (let ray = 0; ray < 7; ray++) line(ctx, `M${w / 2} 190L${ray * 60 - 40} 540`, sheer('#ffffff', 0.07), 18)
    ctx.restore()
    drawMotif(ctx, motif, w / 2 + 6, 190, 130, lighter(color, 0.3))
    letter(ctx, name, w / 2 - 18, 392, { size: 76, fill: '#fff6df', rim: darker(color, 0.7), font: fonts.brush })
    line(ctx, `${stripe}`, gold.base, 3)
  })

/**
 * The ground and the rocks must use the same fallback, or a row without its own void would mix
 * two.
 */
const card = (index: number) =>
  scene(voids[index] ?? voids[0], {
    w: 320,
    h: 500,
    seed: index + 2,
    over(ctx, w, h, look) {
      driftingRocks(voids[index] ?? voids[0])(ctx, w, h, look)
      // Darkens the lowest 140 pixels above the rocks; the rim follows so that it stays bright
      // across the band.
      box(ctx, 0, h - 140, w, 140, 0, sheer(ink.black, 0.55))
      rim(ctx, 0, 0, w, h, 0, gold.base, 4)
    },
  })

/**
 * Eleven soft discs on a spiral. A step of 2.4 radians is close to the golden angle, so they
 * spread without forming arms; k = 0 sits in the middle and k = 10 lies at 10/11 of the full
 * reach.
 */
const puff = painting(620, 420, (ctx, w, h) => {
  for (let k = 0; k < 11; k++) {
    const [x, y] = [w / 2 + 210 * Math.cos(k * 2.4) * (k / 11), h / 2 + 120 * Math.sin(k * 2.4) * (k / 11)]
    disc(ctx, x, y, 120, glow(ctx, x, y, 120, ['#ffffff', sheer('#f2ecff', 0.85), sheer('#e8deff', 0)]))
  }
})
/**
 * The three clouds differ only in their path. Opacity is zero at both ends, so they appear and
 * vanish smoothly; over 1.4 seconds they are opaque from 0.49 to 0.84, while closing in on the
 * middle.
 */
const drift = (way: string) => ({ shift: way, stretch: '0:0.4,0.4 .4:1.7,1.7 1:2,2', fade: '0:0 .35:1 .6:1 1:0' })

/** The chaos secret area. */
export default {
  'ui/HunDun': {
    ...each(RACES, (race, index) => [`img_hdmk_zhongzu${index + 1}`, region(race)]),
    dk_hdmk_xuanzeboss1: tab('light', { chosen: true, w: 220, h: 72 }),
    dk_hdmk_xuanzeboss2: tab('light', { w: 220, h: 72 }),
    dk_hdmk_guanka: tab('light', { w: 190, h: 66 }),
    dk_hdmk_guanka2: tab('light', { chosen: true, w: 190, h: 66 }),
    btn_hdmk_tujian: medallion('book', { color: plum.deep, accent: gold.light }),
    btn_hdmk_mijingtiaozhan: button(gold.base, { text: '挑战', w: 150 }),
    btn_hdmk_mijingsutong: button(jade.base, { text: '速通', w: 150 }),
  },
  others: each(areaRows, ({ bg }, index) => [bg, card(index)]),
  imgs: each(areaRows, ({ bg }, index) => [
    bg,
    scene(voids[index] ?? voids[0], { seed: index + 4, over: driftingRocks(voids[index] ?? voids[0]) }),
  ]),
  icon: {
    ...each(areaRows, ({ nameImg }, index) => [nameImg, word(['青冥', '幽都', '归藏'][index] ?? '', { h: 56 })]),
    Item_53001: item('key', { color: plum.base }),
  },
  effect: {
    uiEft_hdmk_yuntuan: collage(
      'uiEft_hdmk_yuntuan',
      { left: { picture: puff }, right: { picture: puff }, middle: { picture: puff } },
      {
        animation: {
          seconds: 1.4,
          moves: { left: drift('0:-520,0 1:-180,0'), right: drift('0:520,0 1:180,0'), middle: drift('0:0,-200 1:0,0') },
        },
      },
    ),
    uiEft_tcmj_sg1: collage(
      'uiEft_tcmj_sg1',
      { flash: { picture: sigil('flame', { w: 120, color: cinnabar.light }), additive: true } },
      { uiEft_tcmj_sg1: { seconds: 0.6, moves: { flash: { stretch: '0:0.4,0.4 1:2.2,2.2', fade: '0:1 1:0' } } } },
    ),
  },
} satisfies Art
