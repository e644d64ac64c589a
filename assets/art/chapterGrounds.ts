import { type Art, battleground } from '#art/looks.ts'
import { hall, tower } from '#art/paint/halls.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { lantern } from '#art/paint/rooms.ts'
import { pine } from '#art/paint/scene.ts'
import {
  aurora,
  billow,
  boulder,
  breaker,
  column,
  crack,
  crystals,
  floatingRock,
  flowers,
  lightning,
  type Prop,
  paving,
  place,
  pool,
  raindrop,
  spark,
  stele,
  strew,
  together,
  tree,
  wreck,
} from '#art/paint/wilds.ts'

// Heights in a layer's picture, from its upper edge.
const SKY = [70, 230] as const
const AIR = [60, 520] as const
/** Where the floor hides the feet of what stands behind it. */
const HORIZON = [508, 520] as const
/** The floor behind the fighters, all of it, and the lower edge. */
const VERGE = [512, 534] as const
const FLOOR = [525, 700] as const
const EDGE = [716, 730] as const

const mood = (sky: Mood['sky'], far: string, near: string, ground: string, more: Partial<Mood>): Mood => ({
  ...moods.mountains,
  has: [],
  sky,
  far,
  near,
  ground,
  ...more,
})

const snowyPine: Prop = ctx => pine(ctx, 0, 0, 100, '#dfe9ee')
const shrine: Prop = ctx => hall(ctx, 0, 0, 170, 2, '#8a4a6a')
const darkTower: Prop = ctx => tower(ctx, 0, 0, 70, 3, '#5a5468', '#2c3a48')
const palace: Prop = ctx => hall(ctx, 0, 0, 150, 3, '#c9983f')
const ghostLantern: Prop = ctx => lantern(ctx, 0, 0, 50, '#4fc8a0')

/** The two grounds of each chapter of the main line. */
export default {
  'bgs/jiaotu': battleground(
    mood(['#d9884a', '#f0c27c', '#fbe9bf'], '#dcae78', '#a5683a', '#c99a5c', { steep: 0.15 }),
    {
      sky: strew(spark('#fff0b0'), 10, SKY, [34, 58]),
      middle: strew(tree('#5a3a26'), 5, HORIZON, [130, 220]),
      floor: together(strew(crack('#94693c'), 16, FLOOR, [50, 130]), strew(boulder('#a87c50'), 6, VERGE, [14, 34])),
    },
  ),
  'bgs/tanggu': battleground(mood(['#6a2620', '#c2562c', '#f6b866'], '#b05a38', '#5c2a22', '#7a4632', { steep: 0.7 }), {
    seed: 4,
    sky: strew(spark('#ffd070'), 9, [50, 130], [30, 60]),
    far: place(tree('#4a1f1a', '#e8963a'), 0.55, 500, 480, 5),
    middle: strew(boulder('#4a2620'), 7, HORIZON, [40, 110]),
    clouds: strew(spark('#ffb45c'), 46, AIR, [2, 6]),
    floor: together(strew(crack('#ff9a3c'), 9, FLOOR, [50, 120]), strew(pool('#f08a34'), 4, [520, 530], [60, 90])),
  }),

  'bgs/sanglin': battleground('forest', {
    seed: 7,
    middle: strew(tree('#4a3a28', '#5f9a4a'), 4, HORIZON, [220, 320]),
    clouds: strew(spark('#f4ffb0'), 18, AIR, [3, 6]),
    floor: together(strew(boulder('#7f8f78'), 5, VERGE, [16, 40]), strew(flowers('#f6efc8'), 12, FLOOR, [14, 28])),
  }),
  'bgs/qingqiu': battleground(
    mood(['#2c3460', '#6a6a9c', '#e0b4c0'], '#7a82ac', '#3d5a70', '#55787a', { steep: 0.35, has: ['moon', 'stars'] }),
    {
      seed: 2,
      middle: together(place(shrine, 0.42, 512, 190), strew(tree('#3a2a38', '#f0a4c0'), 6, HORIZON, [170, 270])),
      clouds: strew(spark('#7fe8e0'), 16, AIR, [5, 12]),
      floor: strew(flowers('#f6c0d4'), 18, FLOOR, [14, 30]),
    },
  ),

  'bgs/haibin': battleground(
    { ...moods.sea, steep: 0.8 },
    {
      seed: 6,
      floor: together(
        strew(breaker('#5fa4b0'), 9, [456, 494], [18, 40]),
        place(wreck, 0.3, 486, 170),
        strew(boulder('#8a8f88'), 5, VERGE, [18, 54]),
        strew(tree('#e0785f'), 7, VERGE, [26, 48]),
        strew(pool('#8fcad0'), 3, [600, 690], [70, 120]),
      ),
    },
  ),
  'bgs/liubo': battleground(
    mood(['#1c2638', '#3a5068', '#8aa4ac'], '#4f6a7c', '#2c5468', '#5a666c', { steep: 0.95, has: ['sea'] }),
    {
      seed: 3,
      sky: together(strew(lightning, 3, [340, 420], [320, 400]), strew(billow('#2a3448'), 7, [40, 110], [110, 170])),
      clouds: strew(raindrop, 110, AIR, [20, 44]),
      floor: together(
        strew(breaker('#3a7890'), 7, [470, 500], [50, 120]),
        strew(boulder('#3d484f'), 7, VERGE, [22, 70]),
        strew(pool('#6f98a8'), 5, FLOOR, [50, 120]),
      ),
    },
  ),

  'bgs/xueling': battleground(
    {
      ...moods.snow,
      sky: ['#6f9cc8', '#c4dcec', '#f4f2ec'],
      near: '#6a88a4',
      ground: '#d8e4ec',
      has: ['sun', 'pines'],
    },
    {
      seed: 8,
      middle: strew(snowyPine, 7, HORIZON, [130, 230]),
      clouds: strew(spark('#ffffff'), 80, AIR, [3, 7]),
      floor: together(strew(boulder('#b4c6d4'), 5, VERGE, [18, 46]), strew(crystals('#9fd0e8'), 4, VERGE, [30, 56])),
    },
  ),
  'bgs/zhongshan': battleground(
    mood(['#0f1830', '#1f3858', '#5f8ca4'], '#5a7c9c', '#34507a', '#8ca8c4', { steep: 1, has: ['stars'] }),
    {
      seed: 5,
      sky: together(place(aurora('#b48cf0'), 0.68, 190, 170, 4), place(aurora('#6ff0b8'), 0.4, 240, 210)),
      middle: strew(crystals('#6fb0dc'), 6, HORIZON, [90, 220]),
      clouds: strew(spark('#e8f4ff'), 50, AIR, [2, 6]),
      floor: together(strew(crack('#dff2ff'), 9, FLOOR, [50, 130]), strew(crystals('#a8dcf4'), 6, VERGE, [22, 48])),
    },
  ),

  'bgs/huangquan': battleground(
    mood(['#1a1428', '#43305a', '#8a7480'], '#54466c', '#2c2640', '#4f465a', {
      steep: 0.85,
      light: '#f0b0a0',
      has: ['moon'],
    }),
    {
      seed: 9,
      middle: together(strew(tree('#17121f'), 5, HORIZON, [170, 280]), strew(stele('#7a7688'), 9, HORIZON, [44, 76])),
      clouds: strew(spark('#7fe8c0'), 12, AIR, [5, 11]),
      floor: strew(flowers('#e0382f'), 44, VERGE, [24, 44]),
      front: strew(flowers('#b9281f'), 18, EDGE, [50, 90]),
    },
  ),
  'bgs/youdu': battleground(
    { ...moods.cave, sky: ['#10181f', '#1c3438', '#3f7064'] },
    {
      seed: 2,
      middle: together(strew(darkTower, 4, HORIZON, [210, 320]), strew(column('#4a4f5c'), 6, HORIZON, [150, 200])),
      clouds: strew(ghostLantern, 7, [150, 300], [22, 36]),
      floor: together(paving('#4f5c60', 504), strew(crack('#5fe0b0'), 5, FLOOR, [50, 110])),
    },
  ),

  'bgs/tianmen': battleground(
    { ...moods.heaven, has: ['sun'] },
    {
      seed: 11,
      far: together(
        strew(floatingRock('#9fb4c8'), 5, [130, 260], [26, 60]),
        strew(billow('#ffffff'), 7, [420, 460], [90, 130]),
      ),
      middle: together(strew(palace, 2, [490, 500], [250, 290]), strew(billow('#fff6e4'), 9, HORIZON, [60, 100])),
      floor: together(paving('#d8d0bc', 504), strew(column('#f0e8d8'), 4, [516, 517], [250, 251])),
      front: strew(billow('#ffffff'), 6, EDGE, [50, 80]),
    },
  ),
  'bgs/buzhou': battleground(
    mood(['#24162f', '#6a3458', '#e8946a'], '#7a4a68', '#3a2844', '#6a5860', {
      steep: 1,
      light: '#ffc890',
      has: ['stars', 'glow'],
    }),
    {
      seed: 12,
      sky: together(place(crack('#ffe0a0'), 0.36, 130, 300, 3), place(crack('#ffe0a0'), 0.72, 80, 260, 8)),
      far: strew(floatingRock('#5f4264'), 7, [110, 300], [22, 70]),
      middle: together(
        place(column('#5a4060', true), 0.5, 520, 440, 6),
        strew(column('#a8949c', true), 6, HORIZON, [90, 210]),
      ),
      clouds: strew(spark('#ffc070'), 26, AIR, [2, 7]),
      floor: together(strew(pool('#4f8cb0'), 5, FLOOR, [60, 130]), strew(boulder('#54444f'), 7, VERGE, [18, 56])),
    },
  ),
} satisfies Art
