/*
 * Paints scenes from myths and assembles them into long scrolls. There is one painter for each
 * myth key, and it is reused for a small picture, a large one and, for six of them, a third of a
 * scroll. A scroll consists of the three scenes side by side and a separate mount of the same size
 * with frames and title. The stained sheets have the size of one third, so that each can cover one
 * scene.
 */
import { type Art, each, painting } from '#art/looks.ts'
import { box, dice, disc, glow, letter, type Painter, rim, sheer } from '#art/paint/brush.ts'
import { hall } from '#art/paint/halls.ts'
import { moods } from '#art/paint/moods.ts'
import { standing, tableau } from '#art/paint/tableau.ts'
import {
  billow,
  boulder,
  breaker,
  crack,
  crystals,
  floatingRock,
  lightning,
  type Prop,
  place,
  spark,
  strew,
  tree,
} from '#art/paint/wilds.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, paper } from '#art/style.ts'
import type { MythKey } from '../data/myths.ts'

/** A painting to restore, wider than the longest screen. */
export const SCROLL = { w: 1980, h: 600 } as const
/**
 * 660 pixels. The scenes, the frames of the mount and the stained sheets all rely on this width to
 * line up.
 */
const PART_WIDTH = SCROLL.w / 3

/**
 * Drawn around the origin, as a prop is, so that placing it decides where it appears and how
 * large. The glow comes first and the bright disc covers its middle.
 */
const fullMoon: Prop = ctx => {
  disc(ctx, 0, 0, 90, glow(ctx, 0, 0, 90, [paper.light, sheer(paper.light, 0.4), sheer(paper.light, 0)]))
  disc(ctx, 0, 0, 50, '#fdf3d0')
  hall(ctx, 6, 26, 54, 2, indigo.light)
}

/**
 * Their order is the order of the crystals in the nvwa scene, which climb to the right: the first
 * stands at 0.54 and height 400, the last at 0.66 and 192.
 */
const FIVE_COLORS = [cinnabar.light, gold.light, jade.light, indigo.light, paper.light]

/**
 * The record type demands a painter for each myth key, so a new key doesn't compile until it has a
 * scene here. The painters must cope with different shapes, 256 by 206, 960 by 470 and 660 by 600,
 * which is why places across are given as fractions and not as pixels.
 */
const mythPainters: Record<MythKey, Painter> = {
  kuafu: tableau(
    { ...moods.desert, sky: ['#b9583a', '#f0b070', '#fbe9bf'], has: [] },
    3,
    place(spark('#fff0b0'), 0.67, 300, 210),
    ...[0.22, 0.3, 0.37].map((at, seed) => place(tree('#5a3a26', '#f0a4c0'), at, 600, 260 - 50 * seed, seed + 2)),
    standing('kuafu', 0.48, 670, 430, 1, 0.14),
  ),
  houyi: tableau(
    { ...moods.fire, steep: 0.3, has: ['embers'] },
    5,
    strew(spark('#ffe08a'), 9, [70, 190], [50, 80]),
    strew(crack('#ff9a3c'), 10, [600, 700], [60, 130]),
    standing('jinwu', 0.63, 400, 270, -1, 0.3),
    standing('houyi', 0.41, 670, 400),
  ),
  change: tableau(
    { ...moods.night, has: ['stars', 'pines', 'house'] },
    2,
    place(fullMoon, 0.61, 220, 330),
    standing('change', 0.43, 560, 360, 1, 0.1),
    place(billow('#dbe8f0'), 0.43, 610, 120),
  ),
  jingwei: tableau(
    moods.sea,
    6,
    strew(breaker('#5fa4b0'), 9, [560, 620], [70, 130]),
    standing('jingwei', 0.45, 480, 340, 1, 0.2),
    place(boulder('#8a8f88'), 0.58, 400, 36),
    place(boulder('#8a8f88'), 0.61, 480, 24),
    strew(breaker('#3a7890'), 6, [730, 750], [190, 260]),
  ),
  xingtian: tableau(
    { ...moods.dusk, steep: 1, has: ['glow'] },
    9,
    strew(lightning, 4, [380, 440], [340, 420]),
    strew(boulder('#54444f'), 8, [600, 700], [30, 80]),
    standing('xingtian', 0.5, 660, 560),
  ),
  dayu: tableau(
    { ...moods.mountains, steep: 1, has: ['sea', 'birds'] },
    4,
    strew(breaker('#5fa4b0'), 8, [570, 640], [110, 180]),
    place(boulder('#5f6f68'), 0.45, 740, 190),
    standing('dayu', 0.45, 610, 380),
    place(breaker('#3a7890'), 0.66, 750, 300),
  ),
  nvwa: tableau(
    { ...moods.dusk, has: ['stars', 'glow', 'clouds'] },
    12,
    place(crack('#ffe0a0'), 0.6, 110, 420, 3),
    strew(floatingRock('#5f4264'), 6, [180, 380], [24, 60]),
    ...FIVE_COLORS.map((color, index) => place(crystals(color), 0.54 + 0.03 * index, 400 - 52 * index, 70, index + 1)),
    standing('nvwa', 0.43, 620, 420),
    place(billow('#f6e0d0'), 0.43, 680, 130),
  ),
}

/** Three myths side by side. */
const triptych = (...keys: MythKey[]) =>
  painting(SCROLL.w, SCROLL.h, (ctx, _, h, look) => {
    // Each painter works as if its part were a whole picture that starts at 0. The shifts add up
    // to 0, 660 and 1320, so a painter must leave the canvas position as it found it, and a fourth
    // key would fall outside the scroll.
    for (const key of keys) {
      mythPainters[key](ctx, PART_WIDTH, h, look)
      ctx.translate(PART_WIDTH, 0)
    }
  })

/** The silk around the three parts, and the painting's name. */
const mount = (name: string) =>
  painting(SCROLL.w, SCROLL.h, (ctx, w, h) => {
    // Frames start at 0, 660 and 1320, exactly where the scenes meet. The space inside them stays
    // unpainted, so that the scenes can show through when the mount lies over them.
    for (let x = 0; x < w; x += PART_WIDTH) rim(ctx, x, 0, PART_WIDTH, h, 0, jade.deep, 12)
    rim(ctx, 0, 0, w, h, 0, jade.deep, 22)
    rim(ctx, 20, 20, w - 40, h - 40, 0, gold.base, 3)
    // Comes after the rims because it covers their upper middle. It spans y 4 to 68, and the name
    // is set at its centre, 36.
    box(ctx, w / 2 - 150, 4, 300, 64, 8, cinnabar.deep)
    letter(ctx, name, w / 2, 36, { size: 44, fill: gold.light, font: fonts.brush })
  })

/** Stained paper, through which the part can just be guessed. */
const remnant = (seed: number) =>
  painting(PART_WIDTH, SCROLL.h, (ctx, w, h) => {
    // The seed sets the stains, so the three sheets, with seeds 1 to 3, get different patterns.
    const roll = dice(seed)
    box(ctx, 0, 0, w, h, 0, sheer(paper.shade, 0.93))
    for (let stain = 0; stain < 22; stain++) {
      // Three rolls per stain, in the order x, y, radius; changing that order or adding a roll
      // changes all the stains that follow. Radii run from 30 to 120.
      const [x, y, radius] = [roll() * w, roll() * h, 30 + 90 * roll()]
      disc(ctx, x, y, radius, glow(ctx, x, y, radius, [sheer(ink.soft, 0.3), sheer(ink.soft, 0)]))
    }
  })

/** The myths of the picture scrolls, and the paintings to restore. */
export default {
  painting: {
    ...each(Object.entries(mythPainters), ([key, painter]) => [`myth_${key}`, painting(256, 206, painter)]),
    ...each(Object.entries(mythPainters), ([key, painter]) => [`myth_${key}_big`, painting(960, 470, painter)]),
    scroll1_1: triptych('kuafu', 'houyi', 'change'),
    scroll1_2: mount('日月同辉图'),
    scroll2_1: triptych('jingwei', 'dayu', 'nvwa'),
    scroll2_2: mount('山河永固图'),
    ...each([1, 2, 3], part => [`remnant${part}`, remnant(part)]),
  },
} satisfies Art
