/*
 * Paints the pictures for an entrance to two journeys. Each card is the scene of a mood, drawn
 * over by one painter that `together` puts together from smaller ones, and then framed. The export
 * sorts the results under `ui/XunxianEntrance`, `imgs` and `effect`, and `satisfies Art` checks
 * its shape without widening it.
 */
import { collage } from '#art/collage.ts'
import { type Art, scene, tag, word } from '#art/looks.ts'
import { disc, glow, type Painter, rim, sheer } from '#art/paint/brush.ts'
import { hall } from '#art/paint/halls.ts'
import type { Mood } from '#art/paint/moods.ts'
import { breaker, cloudSea, floatingRock, place, strew, together, tree } from '#art/paint/wilds.ts'
import { cinnabar, gold } from '#art/style.ts'
import { chestLooks, chestParts } from './tasks.ts'
import { towerMoods } from './towerGrounds.ts'

/** A card with the way to one journey. */
const gate = (mood: Mood, over: Painter) =>
  scene(mood, {
    w: 430,
    h: 540,
    over(ctx, w, h, look) {
      over(ctx, w, h, look)
      // Comes after the given painter, so that the frame lies on top of what that one draws at the
      // edges.
      rim(ctx, 0, 0, w, h, 2, gold.base, 4)
    },
  })

const palace: Painter = (ctx, w) => {
  // The glow goes first, so that the hall stands before it. It fades to nothing at 150, the radius
  // of the disc itself, so the disc shows no hard edge.
  disc(ctx, w / 2, 230, 150, glow(ctx, w / 2, 230, 150, [sheer('#fff6d8', 0.8), sheer('#fff6d8', 0)]))
  hall(ctx, w / 2, 330, 210, 4, '#4f9aa8')
}

/** The entrance to the search for the immortals. */
export default {
  'ui/XunxianEntrance': {
    img_xxwl_kunlun: gate(
      towerMoods.ascent,
      together(strew(floatingRock('#94acc8'), 3, [120, 260], [50, 90]), palace, cloudSea('#ffffff', 340)),
    ),
    img_xxwl_penglai: gate(
      towerMoods.isles,
      together(
        place(tree('#5a4030', '#f6b4c0'), 0.28, 360, 220),
        place(tree('#5a4030', '#f6b4c0'), 0.74, 350, 170),
        strew(breaker('#4f9ab4'), 4, [390, 430], [60, 100]),
      ),
    ),
    wz_xxwl_kunlun: word('昆仑登仙', { h: 60 }),
    wz_xxwl_penglai: word('蓬莱仙境', { h: 60 }),
    dk_xxwl_jiangli: tag(cinnabar.base, { text: '可得', w: 84, h: 28 }),
  },
  imgs: {
    bg_xunxian: scene(towerMoods.ascent, {
      seed: 6,
      over: cloudSea('#ffffff', 500),
    }),
  },
  effect: { uiEft_xxwl_baoxiang: collage('uiEft_xxwl_baoxiang', chestParts, chestLooks) },
} satisfies Art
