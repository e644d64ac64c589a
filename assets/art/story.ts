/*
 * Paints the full-screen pictures that go with the story, one for each entry of `pictures`. `land`
 * takes a ready mood, overrides parts of it, adds the props of that place and puts the same three
 * companions in front. Places across the screen are shares of the width, heights are pixels, and
 * the seed fixes what is left to chance.
 */
import { type Art, each } from '#art/looks.ts'
import type { Painter } from '#art/paint/brush.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { fullScreen, standing, tableau } from '#art/paint/tableau.ts'
import {
  aurora,
  billow,
  breaker,
  column,
  crack,
  crystals,
  floatingRock,
  flowers,
  lightning,
  place,
  raindrop,
  spark,
  stele,
  strew,
  together,
  tree,
  wreck,
} from '#art/paint/wilds.ts'

/** The narrator's words cover what lies below this height. */
const GROUND = 585
/**
 * Bounds for the heights at which things are strewn: plants and crystals on the ground, sparks and
 * rain above it. The two ranges don't overlap.
 */
const FLOOR = [530, 700] as const
const AIR = [60, 520] as const

/**
 * They fill the left side, from 0.24 to 0.38. The first stands 10 higher and is drawn first, so he
 * appears a little behind the others.
 */
const companions = together(
  standing('kuafu', 0.24, GROUND - 10, 220),
  standing('nvjiao', 0.31, GROUND, 180),
  standing('jingwei', 0.38, GROUND, 170),
)

/**
 * `changes` replaces whole fields: a new `has` drops everything the mood had in its list rather
 * than adding to it. The companions come last, so props can't cover them.
 */
const land = (mood: Mood, changes: Partial<Mood>, seed: number, ...props: Painter[]) =>
  tableau({ ...mood, ...changes }, seed, ...props, companions)

/**
 * The key becomes the asset name, `sunset` giving `story_sunset`. In `rain` the five clouds stand
 * 0.14 apart, from 0.22 to 0.78, at heights of 150 and 180 by turns.
 */
const pictures = {
  sunset: land(
    moods.dusk,
    { sky: ['#584a78', '#d9806a', '#f6c880'], steep: 0.3, has: ['birds'] },
    4,
    place(spark('#ffd070'), 0.56, 330, 150),
    place(tree('#4a1f1a', '#e8963a'), 0.72, 560, 500, 5),
  ),
  qingqiu: land(
    moods.forest,
    { sky: ['#3d5a70', '#7fa08e', '#dbe6bd'], has: ['bamboo', 'clouds'] },
    7,
    strew(spark('#7fe8e0'), 18, AIR, [6, 14]),
    standing('linghu', 0.72, 540, 110, -1),
  ),
  eastSea: land(
    moods.sea,
    { sky: ['#1c2638', '#3a5068', '#8aa4ac'], far: '#4f6a7c', near: '#2c5468', ground: '#8a8670', has: ['sea'] },
    3,
    strew(lightning, 3, [340, 420], [320, 400]),
    place(wreck, 0.6, 500, 170),
    place(breaker('#3a7890'), 0.74, 540, 300),
    strew(raindrop, 110, AIR, [20, 44]),
  ),
  kunlun: land(moods.snow, { steep: 1, has: ['snow', 'palace'] }, 8, strew(crystals('#9fd0e8'), 5, FLOOR, [40, 80])),
  dawn: land(
    moods.snow,
    { sky: ['#34507a', '#c9a0b0', '#fbe0b0'], light: '#ffe3b0', has: ['glow'] },
    5,
    place(aurora('#6ff0b8'), 0.3, 200, 180),
    standing('zhulong', 0.68, GROUND, 500, -1),
  ),
  youdu: land(
    moods.underworld,
    { has: ['glow', 'clouds'] },
    9,
    strew(stele('#7a7688'), 9, [520, 540], [50, 90]),
    strew(spark('#7fe8c0'), 14, AIR, [5, 11]),
    strew(flowers('#e0382f'), 50, FLOOR, [24, 50]),
  ),
  buzhou: land(
    moods.dusk,
    { sky: ['#24162f', '#6a3458', '#e8946a'], steep: 1, has: ['stars', 'glow'] },
    12,
    place(crack('#ffe0a0'), 0.6, 110, 420, 3),
    place(column('#5a4060', true), 0.66, 540, 430, 6),
    strew(floatingRock('#5f4264'), 7, [110, 300], [22, 70]),
  ),
  rain: land(
    moods.mountains,
    {},
    2,
    ...['#f6c0c0', '#f2d38a', '#bfe4cf', '#b8d4ec', '#dcc5ee'].map((color, cloud) =>
      place(billow(color), 0.22 + 0.14 * cloud, 150 + 30 * (cloud % 2), 90, cloud + 1),
    ),
    strew(flowers('#f6c0d4'), 24, FLOOR, [16, 34]),
  ),
}

/** What the narrator shows at the turns of the chapters. */
export default {
  others: each(Object.entries(pictures), ([name, painter]) => [`story_${name}`, fullScreen(painter)]),
} satisfies Art
