/*
 * Makes the cards of the exploration teams and the pictures of missions. A row of `banners` gives
 * a card its scene, and its colour for both the emblem and the frame; the card's number is the
 * row's index plus one. `outline` wraps another painter: it runs that first and then fills with a
 * single shade.
 */
import { type Art, each, light, mark, painting, scene, veil } from '#art/looks.ts'
import { type Painter, rim, sheer } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { drawFigure } from '#art/paint/figureDrawings.ts'
import { moods } from '#art/paint/moods.ts'
import { drawSign } from '#art/paint/signs.ts'
import { cinnabar, gold, ink, jade } from '#art/style.ts'

/** Each team bears the colours of its guardian. */
const banners = [
  [moods.forest, '#2f7a5c'],
  [moods.dusk, '#b9422f'],
  [moods.cave, '#b08a2c'],
  [moods.night, '#3a4f78'],
  [moods.snow, '#8a97a6'],
] as const

const CARD = { w: 208, h: 330 }
const SILHOUETTE = 460
const SHADE = '#8d8271'

/** Somebody of whom only the outline is known yet. */
const outline =
  (draw: Painter): Painter =>
  (ctx, w, h, look) => {
    ctx.save()
    draw(ctx, w, h, look)
    // In this mode a fill stays only where something has been painted, and takes over its
    // transparency. So it has to be set after `draw`, on a canvas that holds nothing else, and
    // `restore` has to end it. The painter's own colours are lost: the gourd's jade gives way to
    // `SHADE`.
    ctx.globalCompositeOperation = 'source-in'
    ctx.fillStyle = SHADE
    ctx.fillRect(0, 0, w, h)
    ctx.restore()
  }

const shadowOf = (name: string) =>
  painting(
    SILHOUETTE,
    SILHOUETTE,
    outline((ctx, w, h) => {
      ctx.translate(w / 2, h * 0.88)
      drawFigure(ctx, name, h * 0.74)
    }),
  )

/** Exploration teams and missions. */
export default {
  'ui/WorldExplore': {
    ...each(banners, ([mood, color], index) => [
      `img_tansuo_duiwu${index + 1}`,
      scene(mood, {
        ...CARD,
        seed: index + 2,
        // The frame goes on last, over scene and emblem. On a card 208 wide the emblem's middle is
        // at about 166, so its size of 70 ends near 201, short of the edge.
        over(ctx, w, h) {
          drawMotif(ctx, 'banner', w * 0.8, h * 0.3, 70, color)
          rim(ctx, 0, 0, w, h, 0, color, 5)
          rim(ctx, 5, 5, w - 10, h - 10, 0, sheer(gold.light, 0.7), 1.5)
        },
      }),
    ]),
    dk_tansuo_xiaodi: veil({ opacity: 62, radius: 10 }),
    icon_tansuo_wenhao: mark('question', { w: 64, h: 64 }),
    dk_common_lock3: mark('lock', { w: 60, h: 60 }),
    btn_ghyh_jia: painting(76, 76, (ctx, w, h) => drawSign(ctx, 'plus', w / 2, h / 2, 70, gold.light, ink.deep)),
    dk_qiyu_renwu: scene('mountains', {
      w: 420,
      h: 380,
      seed: 12,
      over: (ctx, w, h) => rim(ctx, 0, 0, w, h, 0, gold.deep, 3),
    }),
    dk_qiyu_yingxiongweishangzheng: shadowOf('houyi'),
    dk_qiyu_fenghuangweixuan: shadowOf('baize'),
    dk_qiyu_qilinweixuan: shadowOf('bifang'),
    dk_qiyu_kunweixuan: shadowOf('chenghuang'),
    dk_qiyu_gubaoweixuan: painting(
      150,
      150,
      outline((ctx, w, h) => drawMotif(ctx, 'gourd', w / 2, h / 2, 130, jade.base)),
    ),
    btn_qiyu_jia: painting(80, 80, (ctx, w, h) => drawSign(ctx, 'plus', w / 2, h / 2, 70, gold.light, ink.deep)),
    btn_xiaoyouxi_qiehuan: mark('refresh', { w: 54, h: 54, color: gold.light }),
  },
  effect: { uiEft_tansuo: light('burst', { size: 1.4, color: cinnabar.pale }) },
} satisfies Art
