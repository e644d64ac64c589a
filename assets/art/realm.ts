/*
 * Assembles the pictures and effects of the secret realm. Much of it is generated from lists:
 * difficulties, the bosses' names, the lands and the auras each become entries numbered from 1 by
 * their position. A boss's name and its strip of land thus come from two separate lists, and the
 * same number means the same beast only while both keep the same order. The scene for the fight is
 * layered from billows, paving and braziers.
 */
import { cloudCurtain } from '#art/cloudCurtain.ts'
import { type Art, disc, each, light, medallion, painting, scene, word } from '#art/looks.ts'
import { box, darker, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { moods } from '#art/paint/moods.ts'
import { billow, paving, strew, together } from '#art/paint/wilds.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'
import { realmBosses } from '#assets/data/features/bosses/monsters.ts'
import { wilds } from './bossGrounds.ts'

/**
 * The place in this list becomes the number in the picture's name, so a new difficulty belongs at
 * the end unless the others are meant to move up.
 */
const DIFFICULTIES = [
  ['壹', jade.base],
  ['贰', jade.deep],
  ['叁', indigo.base],
  ['肆', indigo.deep],
  ['伍', plum.base],
  ['陆', cinnabar.base],
  ['极', cinnabar.deep],
] as const

/** The colours of the four beasts' auras. */
const AURAS = ['#ff8a4a', '#b8c8ff', '#b8f07a', '#a8f0ff']

/** A strip of a beast's land. */
const strip = (land: (typeof wilds)[number][0]) =>
  painting(700, 112, (ctx, w, h) => {
    // The last argument turns the gradient sideways, so the colours of the sky run along the strip
    // from left to right instead of downwards.
    box(ctx, 0, 0, w, h, 12, wash(ctx, [...land.sky], 0, w, true))
    // The nearer land fills the lower two fifths, inset by 3 to stay within the frame: at a height
    // of 112 it runs from about 67 to 109.
    box(ctx, 3, h * 0.6, w - 6, h * 0.4 - 3, 10, sheer(darker(land.near, 0.2), 0.7))
    // Drawn last to cover the edges of both fills. The inset of 1.5 keeps the whole line of 2
    // inside the canvas.
    rim(ctx, 1.5, 1.5, w - 3, h - 3, 12, gold.base, 2)
  })

/** What the fires beside the beast burn in. */
const braziers: Painter = (ctx, w) => {
  // One on either side, 576 from the middle of the scene. As the last painter given to together
  // below, it comes after the paving the cauldrons stand on.
  for (const side of [-1, 1]) drawMotif(ctx, 'cauldron', w / 2 + side * 576, 528, 76, '#8a6a3a')
}

/** The secret realm and its beasts. */
export default {
  'ui/Daoyun': {
    ...each(DIFFICULTIES, ([text, color], index) => [`dk_yslx_nandu${index + 1}`, disc(color, { text, w: 48, h: 48 })]),
    ...each(realmBosses, ({ name }, index) => [`wz_dymj_yishou${index + 1}`, word(name, { h: 60, color: gold.light })]),
    ...each(wilds, ([land], index) => [`dk_dymj_tiaomu${index + 1}`, strip(land)]),
    wz_dymj_wujin: word('无尽', { h: 34, color: '#ffb08a' }),
    an_dymj_yishou: medallion('paw', { color: jade.deep, accent: gold.light }),
    an_dymj_shangdian: medallion('coins', { color: plum.deep, accent: gold.light }),
    an_dymj_zhanbao: medallion('scroll', { color: indigo.deep, accent: gold.light }),
    an_dymj_paihang: medallion('chest', { color: cinnabar.deep, accent: gold.light }),
  },
  icon: { gongneng_yishou: medallion('paw', { w: 140, color: jade.deep, accent: jade.light }) },
  imgs: {
    // nine players stand around the beast, the rear ones just below the middle of the screen
    bg_dymj_gongzhan: scene(
      { ...moods.dusk, horizon: 0.5 },
      { seed: 4, over: together(strew(billow('#d8b8a8'), 7, [330, 362], [50, 90]), paving('#6a5a58', 362), braziers) },
    ),
  },
  effect: {
    ...Object.fromEntries(
      AURAS.map((color, index) => [`uiEft_dymj_yishou${index + 1}`, light('halo', { color, size: 1.9, lift: 130 })]),
    ),
    uiEft_dymj_zhuanchang: cloudCurtain('uiEft_dymj_zhuanchang'),
    uiEft_dymj_pmts: light('burst', { size: 1.4 }),
    uiEft_dymj_pmts2: light('burst'),
    uiEft_dymj_huopen: light('fire', { size: 0.7 }),
    uiEft_dymj_tisheng: light('halo', { color: gold.light, size: 1.6 }),
    uiEft_dymj_ndsx: light('pillar', { size: 1.4 }),
  },
} satisfies Art
