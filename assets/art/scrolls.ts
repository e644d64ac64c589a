/*
 * Paints the hub's four scrolls and the parts of their pages. Each cover is a painter that
 * hangingScroll frames, and its position in covers gives the number in the button's name, so
 * reordering them changes which button shows which picture. The disc from looks is renamed to seal
 * because the brush has a disc too.
 */
import { type Art, card, each, light, painting, room, row, disc as seal } from '#art/looks.ts'
import { artifact } from '#art/paint/artifact.ts'
import { box, disc, glow, letter, type Painter, rim, ring, sheer } from '#art/paint/brush.ts'
import { moods } from '#art/paint/moods.ts'
import { floating, standing, tableau } from '#art/paint/tableau.ts'
import { place, spark } from '#art/paint/wilds.ts'
import { cinnabar, fonts, gold, grey, ink, jade, paper } from '#art/style.ts'

/** What the hub's four scrolls show. */
const covers = [
  tableau({ ...moods.night, has: ['moon', 'stars'] }, 2, standing('change', 0.5, 660, 440)),
  tableau(
    { ...moods.fire, has: ['embers'] },
    4,
    place(spark('#ffd070'), 0.5, 380, 300),
    floating(artifact, { text: 'zhongkui' }, 0.491, 380, 370),
  ),
  tableau(moods.heaven, 7),
  tableau(moods.forest, 7, standing('jiuwei', 0.508, 630, 262)),
]

/** A picture on silk between two rods, with room for a name below it. */
const hangingScroll = (picture: Painter) =>
  painting(250, 540, (ctx, w, h, look) => {
    // The cloth and the paper go down before the rods, which then cover the cloth's upper and
    // lower ends.
    box(ctx, 10, 12, w - 20, h - 24, 0, jade.deep)
    box(ctx, 22, 36, w - 44, h - 72, 0, paper.base)
    for (const y of [4, h - 22]) {
      box(ctx, 0, y + 2, w, 14, 7, gold.base)
      box(ctx, 10, y, w - 20, 18, 3, '#5a3a26')
    }
    // The frame lies two pixels outside the picture on each side: 194 by 346 around 190 by 342.
    rim(ctx, 28, 42, w - 56, 346, 0, gold.base, 2)
    // Moves the origin so that the picture can paint from 0, 0. The shift is not undone here, so
    // anything added after it would be displaced too. The picture ends at y = 386 and the paper at
    // 504, which leaves the room for the name.
    ctx.translate(30, 44)
    picture(ctx, w - 60, 342, look)
  })

/** The hub and the pages of the picture scrolls. */
export default {
  imgs: { bg_huijuan: room({ color: '#4a3020' }) },
  'ui/huijuan': {
    ...each(covers, (picture, index) => [`btn_huijuan${index + 1}`, hangingScroll(picture)]),
    dk_huijuan_shct4: painting(256, 206, (ctx, w, h, look) => {
      tableau({ ...moods.snow, has: [] }, 3)(ctx, w, h, look)
      // At 0.78 opacity the aged paper lets the snow scene through only faintly.
      box(ctx, 0, 0, w, h, 0, sheer(paper.aged, 0.78))
    }),
    dk_huijuan_tiaomu: row(),
    dk_huijuan_tiaomuzhihui: row({ color: '#dcd6ca', accent: grey }),
    dk_huijuan_shenbing: card(gold.base, { w: 146, h: 250 }),
    dk_huijuan_tuoyuan: painting(300, 300, (ctx, w) => {
      disc(ctx, w / 2, w / 2, w / 2, glow(ctx, w / 2, w / 2, w / 2, [paper.light, paper.aged]))
      ring(ctx, w / 2, w / 2, w / 2 - 8, paper.shade, 2)
    }),
    img_huijuan_weizhi: painting(200, 200, (ctx, w, h) =>
      letter(ctx, '?', w / 2, h / 2, { size: 190, fill: sheer(ink.soft, 0.55), font: fonts.serif }),
    ),
    bq_huijuan_xin: seal(cinnabar.base, { w: 30 }),
  },
  effect: { uiEft_huijuan_guang: light('glow', { size: 3 }) },
} satisfies Art
