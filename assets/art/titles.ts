/*
 * Draws the titles' window and the effects that accompany a rise in title. `dial` paints the
 * ringed disc for both the window's wheel and the seal effect, which differ in size and
 * characters. The seal plays in three parts, growing, pulsing and bursting, whose end and start
 * sizes agree so that they can follow one another.
 */
import { cloudCurtain, partingClouds } from '#art/cloudCurtain.ts'
import { collage } from '#art/collage.ts'
import {
  type Art,
  byQuality,
  choice,
  each,
  flag,
  light,
  mark,
  medallion,
  painting,
  plate,
  scene,
  word,
} from '#art/looks.ts'
import { type Canvas, disc, glow, letter, ring, sheer } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { moods } from '#art/paint/moods.ts'
import { halo, rays } from '#art/paint/ornaments.ts'
import { fonts, gold, grey, indigo, jade, quality } from '#art/style.ts'

/**
 * The position counts twice: the first motif becomes `title1` in the colour of quality 1, the last
 * `title6` in that of quality 6. Reordering changes both, and a seventh would ask for quality 7.
 */
const MOTIFS = ['mountain', 'sword', 'cauldron', 'cloud', 'taiji', 'crown'] as const

/** Golden rings with a character at each of their places. */
function dial(ctx: Canvas, middle: number, radius: number, characters: string): void {
  disc(ctx, middle, middle, radius, sheer(indigo.deep, 0.6))
  // Shares of the radius with line widths. The two thin rings at .94 and .68 bound the band that
  // holds the characters.
  for (const [share, width] of [
    [1, 5],
    [0.94, 1.5],
    [0.68, 1.5],
    [0.62, 3],
  ] as const)
    ring(ctx, middle, middle, radius * share, gold.base, width)
  for (const [index, character] of [...characters].entries()) {
    // Starts at the right and goes clockwise, as the canvas counts downwards: of twelve
    // characters, number 3 stands at the bottom. The spacing relies on `length`, so every
    // character must be a single UTF-16 unit.
    const angle = (2 * Math.PI * index) / characters.length
    // .81 is midway between the rings at .68 and .94. With a radius of 190 the characters sit
    // about 154 from the middle, upright rather than turned along the ring.
    const [x, y] = [middle + 0.81 * radius * Math.cos(angle), middle + 0.81 * radius * Math.sin(angle)]
    letter(ctx, character, x, y, { size: radius * 0.14, fill: gold.light, font: fonts.brush })
  }
}

const GROW = { stretch: '0:.3,.3 1:1,1', fade: '0:0 1:1' }
/**
 * Draws in to .9 before bursting to 2.4, and stays fully visible until .4, so the pull inwards is
 * seen.
 */
const BURST = { stretch: '0:1,1 .3:.9,.9 1:2.4,2.4', fade: '0:1 .4:1 1:0' }
/**
 * Begins and ends at full size, so it repeats without a jump. It also starts where `GROW` ends and
 * ends where `BURST` starts.
 */
const PULSE = { stretch: '0:1,1 .5:1.08,1.08 1:1,1' }

/** The titles' window and the rise to a new title. */
export default {
  'ui/tianDaoTask': {
    img_tdzl_zhuanpan: painting(540, 540, ctx => {
      // A separate outer ring, 9 inside the edge of the picture; between it and the dial's radius
      // of 190 the picture stays clear.
      ring(ctx, 270, 270, 261, gold.base, 4)
      dial(ctx, 270, 190, '子丑寅卯辰巳午未申酉戌亥')
    }),
    dk_tdzl_xuanzhong: painting(150, 150, (ctx, w) => {
      // Naming the light gold twice keeps the inner part solid, and only the outer part fades to
      // nothing at the rim.
      disc(ctx, w / 2, w / 2, w / 2, glow(ctx, w / 2, w / 2, w / 2, [gold.light, gold.light, sheer(gold.light, 0)]))
    }),
    bq_tdzl_lan: plate({ w: 115, h: 28, ends: 'round', color: indigo.base, opacity: 1 }),
    bq_tdzl_lv: plate({ w: 115, h: 28, ends: 'round', color: jade.base, opacity: 1 }),
    wz_tdzl_jinsheng: word('头衔晋升', { h: 84 }),
    img_tdzl_jiantou: mark('right', { color: gold.light }),
    dk_tdzl_dangqian: choice(),
    dk_tdzl_tiaomuhui: flag(grey, { w: 210, h: 64 }),
    ...byQuality('dk_tdzl_tiaomu', [1, 2, 3, 4, 5, 6], grade => flag(quality(grade).light, { w: 210, h: 64 })),
  },
  tiandao: {
    bg: scene('night', { seed: 5 }),
    fengyin: scene({ ...moods.heaven, has: ['sun', 'clouds'] }, { seed: 9 }),
    ...each(MOTIFS, (motif, index) => [
      `title${index + 1}_0`,
      medallion(motif, { w: 88, color: '#4a4640', accent: grey }),
    ]),
    ...each(MOTIFS, (motif, index) => [
      `title${index + 1}_1`,
      medallion(motif, { w: 88, color: quality(index + 1).deep }),
    ]),
  },
  effect: {
    uiEft_tdzl_gubao: light('halo'),
    uiEft_tdzl_jinjie: light('burst', { size: 5 }),
    uiEft_tdzl_kaichang: partingClouds('uiEft_tdzl_kaichang'),
    uiEft_tdzl_yun: cloudCurtain('uiEft_tdzl_yun'),
    uiEft_tdzl_fengyin: collage(
      'uiEft_tdzl_fengyin',
      {
        light: { picture: painting(720, 720, rays(16)) },
        dial: { picture: painting(460, 460, ctx => dial(ctx, 230, 220, '乾坤震巽坎离艮兑')) },
        halo: { picture: painting(300, 300, halo), additive: true },
        sign: { picture: painting(220, 220, ctx => drawMotif(ctx, 'taiji', 110, 110, 210, gold.base)) },
      },
      {
        animation: { seconds: 0.8, moves: { dial: { ...GROW, turn: '0:-120 1:0' }, sign: GROW } },
        animation1: {
          seconds: 2,
          moves: { light: { turn: '0:0 1:45', steady: true }, dial: {}, halo: PULSE, sign: PULSE },
        },
        animation2: { seconds: 0.7, moves: { light: BURST, dial: { ...BURST, turn: '0:0 1:140' }, sign: BURST } },
      },
    ),
  },
} satisfies Art
