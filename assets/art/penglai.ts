/*
 * Paints the isles of the expedition, the halo and the animated signs that belong above them,
 * along with the buttons and the wide sea scene. An isle is a still picture; a sign is a separate
 * collage of shadow, optional shine and item, built by sign from a row of signs. The rows become
 * entries of the effect section through Object.fromEntries, so a new sign needs a new row there
 * and nothing else in this module.
 */
import { collage } from '#art/collage.ts'
import { type Art, item, medallion, painting, scene, tag } from '#art/looks.ts'
import { darker, dice, fill, lighter, oval, type Painter, ring, sheer, wash } from '#art/paint/brush.ts'
import type { Motif } from '#art/paint/emblems.ts'
import { rays } from '#art/paint/ornaments.ts'
import { floatingRock, strew } from '#art/paint/wilds.ts'
import { cinnabar, gold, grey, indigo, jade, plum } from '#art/style.ts'
import { towerMoods } from './towerGrounds.ts'

/** A small isle that floats above the sea, with a flat top to stand on. */
const isle =
  (top: string, rock: string, petals: string): Painter =>
  (ctx, w) => {
    // The height of the flat top's centre is 50. Besides it, only the middle and the right end of
    // the outline follow w; the other points and radii are fixed to suit the 200 by 150 of both
    // isles, so another width would distort the rock.
    const [middle, level] = [w / 2, 50]
    const roll = dice(7)
    fill(
      ctx,
      `M10 ${level}Q22 96 60 108Q84 146 104 146Q122 128 146 108Q182 92 ${w - 10} ${level}Z`,
      wash(ctx, [rock, darker(rock, 0.5)], level, 146),
    )
    fill(ctx, `M44 70Q60 96 74 102L70 74ZM112 78Q112 110 124 118L136 76Z`, sheer(lighter(rock, 0.4), 0.5))
    // A darker oval, 4 lower and slightly larger, shows below the top as its thick edge. It has to
    // be painted before the top.
    oval(ctx, middle, level + 4, 91, 39, darker(top, 0.45))
    oval(ctx, middle, level, 90, 38, wash(ctx, [lighter(top, 0.35), top], level - 38, level + 38))
    oval(ctx, middle, level, 66, 26, sheer(lighter(top, 0.6), 0.35))
    for (let petal = 0; petal < 22; petal++) {
      // For rolls between 0 and 1, a petal lies at 0.7 to 0.98 of the way to the rim. That leaves
      // the middle free and, with radii of 86 and 35, keeps the petals' centres on the top of 90
      // by 38.
      const [angle, way] = [roll() * 2 * Math.PI, 0.7 + roll() * 0.28]
      oval(ctx, middle + 86 * way * Math.cos(angle), level + 35 * way * Math.sin(angle), 3.4, 2.2, petals)
    }
  }

/**
 * Circles drawn on a squashed canvas, so that their lines get thinner at the front and back as
 * well. The outer radius of 92 becomes 92 * 0.42, about 39 high, which nearly matches the rim of
 * an isle's top.
 */
const halo = painting(196, 88, (ctx, w, h) => {
  ctx.translate(w / 2, h / 2)
  ctx.scale(1, 0.42)
  ring(ctx, 0, 0, 92, sheer('#fff3b8', 0.95), 6)
  ring(ctx, 0, 0, 82, sheer('#ffe27a', 0.5), 12)
})

const shadow = painting(70, 24, (ctx, w, h) => oval(ctx, w / 2, h / 2, w / 2, h / 2, sheer('#14302c', 0.3)))

/** An event's sign hovers over its isle; its animation has the name of the effect. */
function sign(name: string, motif: Motif, color: string, shines = false) {
  // The animation is keyed by the same name as the collage. Item and shadow share one clock:
  // halfway through, the item is 9 higher and the shadow is at 0.82 of its size, and both end
  // where they began, so the loop has no jump. Spreading false adds nothing, so without shines the
  // shine layer gets no move. With it, the turn of 30 is 360 / 12, one step between the 12 rays.
  return collage(
    name,
    {
      shadow: { picture: shadow, y: -32 },
      shine: { picture: painting(120, 120, rays(12)), y: 8 },
      thing: { picture: item(motif, { w: 74, color }), y: 8 },
    },
    {
      [name]: {
        seconds: 2.2,
        moves: {
          shadow: { stretch: '0:1,1 .5:0.82,0.82 1:1,1' },
          ...(shines && { shine: { turn: '0:0 1:30', steady: true } }),
          thing: { shift: '0:0,0 .5:0,9 1:0,0' },
        },
      },
    },
  )
}

/**
 * A key is the name of the effect as well as of its animation. Where the third entry is left out,
 * undefined reaches sign and its default of false applies.
 */
const signs: Readonly<Record<string, readonly [motif: Motif, color: string, shines?: boolean]>> = {
  penglai_zhandou: ['sword', '#8fa3b5'],
  penglai_shouling: ['crown', cinnabar.base, true],
  penglai_baoxiang: ['chest', gold.base],
  penglai_lingquan: ['cup', jade.base],
  penglai_huanhun: ['flower', plum.base],
  penglai_tianti: ['cloud', indigo.light, true],
  penglai_guyong: ['people', indigo.base],
  penglai_lundao: ['book', jade.deep],
  penglai_shangdian: ['bag', cinnabar.base],
  penglai_xianlu: ['bottle', jade.light],
  penglai_ruoshui: ['stone', grey],
  penglai_dongtian: ['mountain', plum.light, true],
}

/** The expedition to Penglai. */
export default {
  'ui/penglaixianjing': {
    dk_plxj_taizi1: painting(200, 150, isle('#a9c6a4', '#8d8f86', '#fdeef4')),
    dk_plxj_taizi2: painting(200, 150, isle('#7fb98c', '#86796a', '#f8b9cc')),
    btn_plxj_hero: medallion('people', { color: indigo.deep, accent: gold.light }),
    btn_plxj_shop: medallion('coins', { color: cinnabar.deep, accent: gold.light }),
    btn_plxj_qianghua: medallion('book', { color: jade.deep, accent: gold.light }),
    dk_plxj_dazebiaoqian: tag(cinnabar.base, { w: 64, h: 26 }),
  },
  imgs: {
    penglai: scene(
      { ...towerMoods.isles, ground: '#6fb0ac', has: ['sun', 'water', 'clouds', 'birds'] },
      { w: 1840, h: 820, over: strew(floatingRock('#7fb0a4'), 7, [160, 420], [40, 110]) },
    ),
  },
  effect: {
    uiEft_penglai: collage(
      'uiEft_penglai',
      { halo: { picture: halo } },
      {
        uiEft_penglai: {
          seconds: 1.6,
          moves: { halo: { fade: '0:0.45 .5:1 1:0.45', stretch: '0:0.94,0.94 .5:1,1 1:0.94,0.94' } },
        },
      },
    ),
    ...Object.fromEntries(
      Object.entries(signs).map(([name, [motif, color, shines]]) => [name, sign(name, motif, color, shines)]),
    ),
  },
} satisfies Art
