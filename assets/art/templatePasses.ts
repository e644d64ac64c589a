/*
 * Supplies the panels, digits and tags of the activity passes, and two wide backgrounds. The
 * panels differ mainly in colour, one pair for each kind of reward row. Each background takes a
 * ready-made setting and lays several strewn things over it with `together`; its `seed` is fixed
 * in the call.
 */
import { type Art, corner, digits, disc, panel, plate, scene, tag, veil } from '#art/looks.ts'
import { moods } from '#art/paint/moods.ts'
import { crack, crystals, fallenSword, floatingRock, spark, strew, together } from '#art/paint/wilds.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'
import { caves } from './bossGrounds.ts'

/**
 * Only the first cave is used. It gives the maze pass its setting and also the colours of the
 * floating rocks and crystals, so reordering `caves` changes all of them together. The list must
 * not be empty, since `cave.far` is read as soon as this module loads. The scene replaces the
 * cave's own `has` list, because that property comes after the spread.
 */
const [cave] = caves

/** The passes that count the fights of a mode; each has the ground of its own. */
export default {
  'ui/ActivityTemplate': {
    ...digits('', { h: 26, color: '#fff3c4' }, { '%': '%' }),
    dk_cishu: disc(cinnabar.deep, { w: 104, h: 104, accent: gold.base }),
    dk_tiaomu: veil({ color: '#efe6d0', opacity: 88, radius: 10 }),
    dk_tiaomuteshu: panel({ plain: true, color: gold.pale, accent: gold.base }),
    dk_jiedian: plate({ ends: 'round', opacity: 90 }),
    dk_mianfei: panel({ plain: true, color: jade.deep, accent: jade.light }),
    dk_haohua: panel({ plain: true, color: cinnabar.deep, accent: gold.base }),
    dk_dajiang: panel({ plain: true, color: indigo.deep, accent: gold.base }),
    bq_dajiang: corner(cinnabar.base, { text: '大奖' }),
    bq_chaozhi: tag(plum.base, { w: 144, h: 38 }),
    dk_liebiao: veil({ color: '#8a7a5c', opacity: 26, radius: 10 }),
  },
  others: {
    bg_zhanling_migong: scene(
      { ...cave, has: ['stars', 'glow', 'clouds'] },
      {
        seed: 27,
        over: together(
          strew(floatingRock(cave.far), 7, [120, 420], [50, 120]),
          strew(crystals(cave.light), 9, [560, 700], [40, 90]),
        ),
      },
    ),
    bg_zhanling_zhujian: scene(moods.fire, {
      seed: 28,
      over: together(
        strew(fallenSword, 8, [520, 640], [70, 150]),
        strew(crack('#ff9a3c'), 9, [560, 700], [24, 50]),
        strew(spark('#ffb45c'), 40, [60, 560], [2, 6]),
      ),
    }),
  },
} satisfies Art
