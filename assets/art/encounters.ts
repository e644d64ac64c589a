/*
 * Paints the encounters as pairs of pictures. A row of the table holds a mood, a seed and the
 * props that make up the first picture; the second is built from the same values with `after`
 * added at the end, so the scene stays put and what is new appears on top of it. Props are
 * painters, made by small helpers from a share of the width and a height. The two furnaces have a
 * builder of their own and come in one state.
 */
import { type Art, each, painting } from '#art/looks.ts'
import type { Painter } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { lantern } from '#art/paint/rooms.ts'
import { standing, tableau } from '#art/paint/tableau.ts'
import { boulder, crystals, flowers, place, spark, stele, strew, tree } from '#art/paint/wilds.ts'
import { cinnabar, gold, jade } from '#art/style.ts'

const SIZE = { w: 900, h: 400 } as const
/**
 * Heights of props are not counted in the 400 of the finished picture, as 610 lies outside it.
 * They belong to the space in which `tableau` arranges them, so changing SIZE does not call for
 * new numbers here.
 */
const GROUND = 610
/**
 * From 50 above the line on which figures stand to 90 below it, so that flowers and crystals
 * spread around their feet.
 */
const FLOOR = [560, 700] as const
/**
 * Ends 80 above the highest point of FLOOR, which keeps the floating lights off the ground.
 */
const AIR = [80, 480] as const

/** A thing that stands at a share of the width. */
const thing =
  (motif: Motif, at: number, y: number, size: number, color: string): Painter =>
  (ctx, w) =>
    drawMotif(ctx, motif, w * at, y, size, color)

/**
 * 26 sparks between 6 and 14 in size, somewhere within AIR; callers choose just the colour.
 */
const lights = (color: string) => strew(spark(color), 26, AIR, [6, 14])

/**
 * `after` can add things but not take any away, because the second picture repeats all of `props`
 * first. What should disappear with the player's choice cannot be expressed in this form.
 */
interface Place {
  mood: Mood
  seed: number
  props: Painter[]
  /** What is different once the player has chosen. */
  after: Painter[]
}

/**
 * Replaces what is in the sky and how steep the land is, and keeps the colours of dusk; the last
 * place below changes its sky once more.
 */
const evening: Mood = { ...moods.dusk, has: ['birds'], steep: 0.4 }
/**
 * Keeps the night's own list of things in the sky, unlike `evening`.
 */
const moonlit: Mood = { ...moods.night, steep: 0.5 }

/**
 * A key yields two names: `qiju` becomes `qiyu_qiju1` and `qiyu_qiju2`. What stands behind is
 * listed first, such as the tree before the figure at the same 0.62, or the boat before its
 * passenger. The lanterns of `huyan` hang at 150 and 190 in turn, as `index % 2` switches between
 * 0 and 1.
 */
const places: Readonly<Record<string, Place>> = {
  qiju: {
    mood: moods.forest,
    seed: 5,
    props: [
      place(tree('#5a4030', '#6f9a4a'), 0.62, 600, 560, 3),
      place(boulder('#8a8272'), 0.5, 640, 110),
      thing('taiji', 0.5, 540, 90, '#e8dcc0'),
      standing('baiyuan', 0.62, GROUND, 210, -1),
    ],
    after: [standing('jingwei', 0.38, GROUND, 180), lights('#ffe08a')],
  },
  taoguan: {
    mood: evening,
    seed: 9,
    props: [
      place(stele('#8a6a50'), 0.3, 600, 230),
      place(stele('#7a5a46'), 0.72, 600, 190),
      thing('gourd', 0.4, 560, 150, '#b8704a'),
      thing('bottle', 0.51, 560, 160, '#a85a3c'),
      thing('gourd', 0.62, 560, 150, '#c08a5a'),
    ],
    after: [lights('#ffd070'), strew(crystals('#8fd0e0'), 6, FLOOR, [50, 90])],
  },
  dukou: {
    mood: moods.sea,
    seed: 4,
    props: [thing('boat', 0.56, 500, 330, '#8a5f3c'), standing('ziya', 0.56, 520, 190, -1)],
    after: [standing('kuafu', 0.36, GROUND + 20, 210), lights('#fff0c0')],
  },
  eshou: {
    mood: moods.mountains,
    seed: 7,
    props: [strew(flowers('#e8a0b8'), 30, FLOOR, [20, 44]), standing('ershu', 0.56, GROUND, 190, -1)],
    after: [standing('jingwei', 0.4, GROUND, 190), thing('bag', 0.64, 600, 110, gold.base)],
  },
  huyan: {
    mood: moonlit,
    seed: 6,
    props: [
      ...[0.3, 0.4, 0.5, 0.6, 0.7].map(
        (at, index): Painter =>
          (ctx, w) =>
            lantern(ctx, w * at, 150 + 40 * (index % 2), 30, cinnabar.base),
      ),
      standing('jiuwei', 0.58, GROUND, 330, -1),
    ],
    after: [standing('kuafu', 0.36, GROUND, 210), lights('#ffb0c8')],
  },
  shibei: {
    mood: { ...evening, sky: ['#3a3050', '#b0607a', '#f6c08a'] },
    seed: 11,
    props: [place(stele('#8a8494'), 0.5, 620, 380), strew(flowers('#c8d8a0'), 36, FLOOR, [24, 54])],
    after: [place(tree('#5a4030', jade.base), 0.6, 620, 190, 5), lights('#a8f0d0')],
  },
}

/**
 * The motif hangs over the mouth of the cauldron. The cauldron is centred on 470 with a size of
 * 330 and so starts at about 305, while the motif, centred on 270 with 130, ends at about 335. It
 * is listed later, so it covers the cauldron where they overlap.
 */
const furnace = (motif: Motif, color: string, seed: number): Painter =>
  tableau(
    moods.cave,
    seed,
    strew(crystals('#e0803a'), 7, FLOOR, [50, 110]),
    thing('cauldron', 0.5, 470, 330, '#a8743c'),
    thing(motif, 0.5, 270, 130, color),
    lights('#ffb45c'),
  )

/** What teams run into on the world map: each tale before and after the player's answer, and the furnaces. */
export default {
  imgs: {
    ...each(Object.entries(places), ([key, { mood, seed, props }]) => [
      `qiyu_${key}1`,
      painting(SIZE.w, SIZE.h, tableau(mood, seed, ...props)),
    ]),
    ...each(Object.entries(places), ([key, { mood, seed, props, after }]) => [
      `qiyu_${key}2`,
      painting(SIZE.w, SIZE.h, tableau(mood, seed, ...props, ...after)),
    ]),
    qiyu_danlu: painting(SIZE.w, SIZE.h, furnace('pill', '#e0a860', 3)),
    qiyu_jianlu: painting(SIZE.w, SIZE.h, furnace('sword', '#b9c6cd', 8)),
  },
} satisfies Art
