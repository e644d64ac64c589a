/*
 * Paints the towers of the races twice over: small on islands for the way to them, and floor by
 * floor for the climb. Both sets come from RACES but are numbered differently. The island pictures
 * count the position in the list, from 1, while the floors carry the race's own number, so race 3
 * has img_zzt_xuanta2 but zzt_ta3a. Reordering the rows would therefore give the island pictures
 * other colours and leave the floors alone.
 */
import { type Art, each, painting, scene, tag } from '#art/looks.ts'
import { darker, disc, glow, lighter, mix, oval, sheer } from '#art/paint/brush.ts'
import { hall, tower } from '#art/paint/halls.ts'
import { billow, cloudSea, floatingRock, strew, together } from '#art/paint/wilds.ts'
import { cinnabar, grey } from '#art/style.ts'
import { towerMoods } from './towerGrounds.ts'

/** The races of the towers, as their rows name them, and the colour of their roofs. */
const RACES = [
  [1, '#d0a23c'],
  [3, '#b9503c'],
  [4, '#4f8f5c'],
  [5, '#5a5f9c'],
  [6, '#8a3f6c'],
] as const

/**
 * Everything stands on the line h - 44, or 236 here. The glow comes first, then the rock, the oval
 * of ground that hides where rock and tower meet, and the tower last.
 */
const onIsland = (color: string, storeys: number, wide: number) =>
  painting(220, 280, (ctx, w, h) => {
    disc(ctx, w / 2, 120, 108, glow(ctx, w / 2, 120, 108, [sheer(lighter(color, 0.5), 0.5), sheer(color, 0)]))
    ctx.save()
    ctx.translate(w / 2, h - 44)
    ctx.scale(1.1, 0.5)
    // A prop is drawn around the origin, hence the shift before it. Its source of chance is
    // replaced by a constant 0.5, so nothing about the rock varies from tower to tower.
    floatingRock('#6a5f7c')(ctx, () => 0.5)
    ctx.restore()
    oval(ctx, w / 2, h - 44, 92, 13, '#a8b48c')
    tower(ctx, w / 2, h - 44, wide, storeys, '#d8c4a0', color)
  })

/** One floor of a tower: a hall on a cloud, grey while it is locked. */
const storey = (tiles: string) =>
  painting(230, 190, (ctx, w, h) => {
    // Both puffs of cloud go down before the hall, whose foot at h - 28 then rests on them.
    oval(ctx, w / 2, h - 22, 108, 18, sheer('#ffffff', 0.75))
    oval(ctx, w / 2 - 40, h - 30, 50, 13, sheer('#ffffff', 0.75))
    hall(ctx, w / 2, h - 28, 176, 2, tiles)
  })

/** The towers of the races, and the way to them. */
export default {
  'ui/raceTower': {
    img_zzt_xuanta0: painting(220, 280, (ctx, w, h) => {
      disc(ctx, w / 2, 130, 108, glow(ctx, w / 2, 130, 108, [sheer('#8fe0e0', 0.6), sheer('#8fe0e0', 0)]))
      oval(ctx, w / 2, h - 40, 104, 20, '#2f6f88')
      oval(ctx, w / 2, h - 42, 84, 13, '#6fc0cc')
      hall(ctx, w / 2, h - 46, 170, 4, '#2f6f78')
    }),
    ...each(RACES, ([, color], index) => [`img_zzt_xuanta${index + 1}`, onIsland(color, 5, 130)]),
    img_zzt_dangqian: tag(cinnabar.base, { text: '当前', w: 84, h: 30 }),
  },
  others: Object.fromEntries(
    RACES.flatMap(([race, color]) =>
      (['a', 'b'] as const).flatMap((place, index) => {
        // Place b has darker tiles than a, and either gets a second picture, mixed with grey,
        // under the ending -1. Five races make twenty entries. flatMap takes off one level of
        // nesting at both steps, which leaves the plain pairs that Object.fromEntries needs.
        const tiles = index ? darker(color, 0.18) : color
        return [
          [`zzt_ta${race}${place}`, storey(tiles)],
          [`zzt_ta${race}${place}-1`, storey(mix(tiles, grey, 0.8))],
        ]
      }),
    ),
  ),
  imgs: {
    bg_zhongzuta: scene(towerMoods.towers, {
      seed: 9,
      over: together(strew(billow('#f4d8d0'), 5, [240, 400], [40, 80]), cloudSea('#fff4e4', 480)),
    }),
  },
} satisfies Art
