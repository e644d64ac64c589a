/*
 * Turns one table of five places into two sets of pictures: a small one with the landscape and the
 * motif of what the place yields, and a tall one with the landscape, its props and sparks. The
 * battlegrounds are listed by name instead of being derived from the table, so a new place needs a
 * row there and a line in the export.
 */
import { type Art, battleground, choice, each, medallion, row, scene, stamp, veil } from '#art/looks.ts'
import { rim } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { moods } from '#art/paint/moods.ts'
import { crystals, fallenSword, lightning, type Prop, spark, stele, strew, thing, together } from '#art/paint/wilds.ts'
import { cinnabar, gold, jade } from '#art/style.ts'

/** Each dungeon's landscape, what it yields, what stands in it, and the colour of its sparks. */
const places = {
  jubaodong: [moods.cave, 'coins', crystals(gold.base), '#ffe9a0'],
  danxiagu: [{ ...moods.dusk, has: [], steep: 0.8 }, 'pill', thing('cauldron', cinnabar.base), '#ffc8a0'],
  leize: [{ ...moods.night, has: [] }, 'bottle', lightning, '#d8ecff'],
  wanyaozhong: [moods.underworld, 'flame', stele('#5a5468'), '#8ff0c8'],
  zhujianchi: [moods.fire, 'sword', fallenSword, '#ffb45c'],
} as const satisfies Record<string, readonly [unknown, Motif, Prop, string]>

/**
 * Both sets walk through these rows and take them apart by position, the small pictures using the
 * first two fields and the tall ones skipping the motif. A field inserted in the middle would
 * shift them all.
 */
const entries = Object.entries(places)

/** The daily dungeons: their window and their grounds. */
export default {
  'bgs/jubaodong': battleground('jubaodong'),
  'bgs/danxiagu': battleground('danxiagu'),
  'bgs/leize': battleground('leize'),
  'bgs/wanyaozhong': battleground('wanyaozhong'),
  'bgs/zhujianchi': battleground('zhujianchi'),
  'ui/public': { dk_lilian_dangqianguanqia: row({ chosen: true }) },
  'ui/DailyCopy': {
    ...each(entries, ([key, [mood, motif]]) => [
      `img_lilian_${key}`,
      scene(mood, {
        w: 200,
        h: 104,
        over(ctx, w, h) {
          // At a width of 200 the motif is centred on 154 and, being 72 wide, ends 10 before the
          // right edge, which leaves the left half to the landscape.
          drawMotif(ctx, motif, w - 46, h / 2, 72, gold.base)
          rim(ctx, 0, 0, w, h, 0, gold.deep, 2)
        },
      }),
    ]),
    dk_lilian_xuanzhong: choice(),
    dk_lilian_shuoming: veil({ opacity: 66, radius: 8 }),
    bq_lilian_tongguan: stamp('已通关', { color: jade.base }),
    btn_lilian_zhanling: medallion('token', { color: cinnabar.deep }),
  },
  others: each(entries, ([key, [mood, , tall, light]]) => [
    `lilian_${key}`,
    scene(mood, {
      w: 364,
      h: 568,
      over(ctx, w, h, look) {
        // Three props stand at heights between 350 and 370, and 22 sparks float between 40 and
        // 420, painted after the props and so in front of them. These heights are absolute and fit
        // the 568 of this picture; they do not follow if it changes.
        together(strew(tall, 3, [350, 370], [80, 130]), strew(spark(light), 22, [40, 420], [2, 5]))(ctx, w, h, look)
        // Last, so that no prop or spark near the border covers the frame.
        rim(ctx, 0, 0, w, h, 0, gold.deep, 3)
      },
    }),
  ]),
  imgs: { lilian: scene('mountains') },
} satisfies Art
