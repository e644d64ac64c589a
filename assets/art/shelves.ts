/*
 * Paints the two growth funds, the daily purchases, the newcomers' gifts and the treasure pot. The
 * funds pass their subject to hanging, which supplies background, clip, frame and a dark band. The
 * pot's bubbles and the lights that pick one are separate collages, tied together by the positions
 * in BUBBLES and the layer names p1 to p3. The names in a collage's moves must match its layers.
 */
import { collage } from '#art/collage.ts'
import { type Art, medallion, type Options, painting, panel, plate, row, scene, tag } from '#art/looks.ts'
import { box, disc, glow, type Painter, rim, ring, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { stairs, tower } from '#art/paint/halls.ts'
import { moods } from '#art/paint/moods.ts'
import { altar, lantern } from '#art/paint/rooms.ts'
import { crystals, floatingRock, place } from '#art/paint/wilds.ts'
import { cinnabar, gold, grey, indigo, ink, jade, paper } from '#art/style.ts'

/** A hanging scroll; the growth funds stand beside theirs. */
const hanging =
  (colors: readonly string[], subject: Painter): Painter =>
  (ctx, w, h, look) => {
    box(ctx, 0, 0, w, h, 14, wash(ctx, colors, 0, h))
    // The subject may paint past its edges, so it is clipped to five pixels inside. The square
    // corner of the clip still lies within the rounded one: it is 9 × √2, about 12.7, from the
    // arc's centre, and the radius is 14.
    ctx.save()
    ctx.beginPath()
    ctx.rect(5, 5, w - 10, h - 10)
    ctx.clip()
    subject(ctx, w, h, look)
    // Ends the clip before the rims, since the outer one starts at 4 and would be cut.
    ctx.restore()
    rim(ctx, 4, 4, w - 8, h - 8, 11, gold.base, 3)
    rim(ctx, 11, 11, w - 22, h - 22, 7, sheer(gold.light, 0.5), 1.5)
    // Comes last so that it darkens whatever the subject shows there; at a height of 600 it covers
    // y from 522 to 578.
    box(ctx, 12, h - 78, w - 24, 56, 8, sheer(ink.black, 0.55))
  }

const risingStairs = hanging([indigo.deep, '#8a5a4a', gold.base], (ctx, w, h) => {
  disc(ctx, w / 2, 150, 150, glow(ctx, w / 2, 150, 150, [sheer(gold.light, 0.9), sheer(gold.light, 0)]))
  tower(ctx, w / 2, 250, 120, 3, paper.base, jade.deep)
  stairs(ctx, w / 2, 250, h - 20, 40, w * 0.82)
  // The jades grow from 44 to 70 on their way down, which makes the lower ones look nearer. Here x
  // and y are both fractions of the picture.
  for (const [x, y, size] of [
    [0.26, 0.5, 44],
    [0.72, 0.62, 56],
    [0.32, 0.76, 70],
  ] as const) {
    drawMotif(ctx, 'jade', w * x, h * y, size, jade.base)
  }
})

const sunkenTowers = hanging(['#0d2a3a', '#1f5a70', '#0a1c28'], (ctx, w, h, look) => {
  disc(ctx, w / 2, 120, 130, glow(ctx, w / 2, 120, 130, [sheer('#b8f0f0', 0.6), sheer('#b8f0f0', 0)]))
  // Here x is a fraction but y is in pixels. place takes the fraction as it is, while tower needs
  // pixels, so 0.28 becomes 64.4 at a width of 230. Each rock is painted before its tower.
  for (const [x, y, size] of [
    [0.5, 190, 100],
    [0.28, 320, 84],
    [0.7, 440, 96],
  ] as const) {
    place(floatingRock('#3f7a86'), x, y, size)(ctx, w, h, look)
    tower(ctx, w * x, y, 66, 3, '#a8c8c8', indigo.deep)
  }
  place(crystals('#6fd0d8'), 0.3, h - 84, 70)(ctx, w, h, look)
})

/** Where the prizes float above the pot. */
const BUBBLES = { p1: [-150, 110], p2: [0, 200], p3: [150, 110] } as const
/**
 * Taken from the keys of BUBBLES, so stopAt accepts no name without a position.
 */
type Bone = keyof typeof BUBBLES

const bubble: Painter = (ctx, w) => {
  const r = w / 2
  // Faint in the middle and strongest at the edge, so the prize inside stays visible.
  disc(ctx, r, r, r, glow(ctx, r, r, r, [sheer('#ffffff', 0.12), sheer(gold.light, 0.35), sheer(gold.light, 0.75)]))
  ring(ctx, r, r, r - 3, sheer('#fff6d0', 0.9), 2.5)
  disc(ctx, r * 0.62, r * 0.5, r * 0.13, sheer('#ffffff', 0.85))
}

const halo: Painter = (ctx, w) => {
  const r = w / 2
  // Clear at the centre and at the rim, with its strongest light halfway between, so no hard edge
  // shows.
  disc(ctx, r, r, r, glow(ctx, r, r, r, [sheer('#fff2b8', 0), sheer('#fff2b8', 0.7), sheer('#fff2b8', 0)]))
  ring(ctx, r, r, r * 0.74, '#fff6d0', 6)
}

/**
 * Bubbles and halos both take their places from here, which keeps a halo centred on its bubble
 * although the pictures measure 126 and 180.
 */
const layersOf = (picture: ReturnType<typeof painting>) => ({
  p1: { picture, x: BUBBLES.p1[0], y: BUBBLES.p1[1] },
  p2: { picture, x: BUBBLES.p2[0], y: BUBBLES.p2[1] },
  p3: { picture, x: BUBBLES.p3[0], y: BUBBLES.p3[1] },
})

/**
 * The bubbles bob out of step: p1 goes from 0 to 10 and back while p3 goes from 10 to 0 and back.
 * Each ends where it began.
 */
const prizes = collage('uiEft_jubaopen_paopao', layersOf(painting(126, 126, bubble)), {
  1: {
    seconds: 3,
    moves: {
      p1: { shift: '0:0,0 .5:0,10 1:0,0' },
      p2: { shift: '0:0,6 .5:0,-6 1:0,6' },
      p3: { shift: '0:0,10 .5:0,0 1:0,10' },
    },
  },
})

/** The light stops at one of the bubbles. */
const stopAt = (bone: Bone) => ({
  seconds: 1.4,
  moves: { [bone]: { fade: '0:.4 .2:1 .4:.3 .6:1 .8:.3 1:1', stretch: '0:1,1 1:1.15,1.15' } },
})

/**
 * In '1_2' the light passes p1, p2 and p3 twice, peaking for the second time at .6, .8 and 1. The
 * last digit of a stop is not the bubble's number: 1 stops at p3, 2 at p1 and 3 at p2.
 */
const draw = collage('uiEft_jubaopen', layersOf(painting(180, 180, halo)), {
  '1_2': {
    seconds: 0.6,
    moves: {
      p1: { fade: '0:1 .2:0 .5:0 .6:1 .75:0' },
      p2: { fade: '0:0 .2:1 .35:0 .7:0 .8:1 .95:0' },
      p3: { fade: '.2:0 .4:1 .55:0 .85:0 1:1' },
    },
  },
  '1_3_1': stopAt('p3'),
  '1_3_2': stopAt('p1'),
  '1_3_3': stopAt('p2'),
})

const pot: Painter = (ctx, w, h) => {
  // The coins go first, so that the cauldron covers their lower part and they seem to lie in it.
  drawMotif(ctx, 'coins', w / 2, h * 0.28, w * 0.5, gold.base)
  drawMotif(ctx, 'cauldron', w / 2, h * 0.56, w * 0.84, jade.base)
}

/**
 * Animation 1 only lets the pot breathe; animation 2 shakes it in the first half and pulses the
 * shine as well.
 */
const entrance = collage(
  'uiEft_jubaopen_rukou',
  {
    shine: { picture: painting(150, 150, halo), additive: true },
    pot: { picture: painting(110, 110, pot), y: 6 },
  },
  {
    1: { seconds: 2, moves: { pot: { stretch: '0:1,1 .5:1.03,.98 1:1,1' } } },
    2: {
      seconds: 1.2,
      moves: {
        shine: { fade: '0:.3 .5:.9 1:.3', stretch: '0:.9,.9 .5:1.1,1.1 1:.9,.9' },
        pot: { turn: '0:0 .1:-7 .2:7 .3:-6 .4:6 .5:0 1:0' },
      },
    },
  },
)

/** The great pot on its altar, in the left half of the screen. */
const potOnAltar: Painter = (ctx, w, h) => {
  // Altar, glow, coins and cauldron all hang on this x, so changing 330 moves the whole group,
  // lanterns included.
  const x = w / 2 - 330
  altar(ctx, x, h * 0.7, 500)
  disc(ctx, x, h * 0.5, 280, glow(ctx, x, h * 0.5, 280, [sheer(gold.light, 0.55), sheer(gold.light, 0)]))
  drawMotif(ctx, 'coins', x, h * 0.45, 170, gold.base)
  drawMotif(ctx, 'cauldron', x, h * 0.57, 220, jade.base)
  // The division brings the lanterns to about 294 pixels on either side of the pot.
  for (const shift of [-470, 470]) lantern(ctx, x + shift / 1.6, 70, 20)
}

const threshold = (color: string, o: Options = {}) => tag(color, { w: 92, h: 38, ...o })

/** The growth funds, the daily must-buys with their treasure pot, and the gifts for newcomers. */
export default {
  'ui/gradeFundActy': {
    img_dengjijijing: painting(230, 600, risingStairs),
    dk_dengjijijing_dengji1: threshold(gold.base),
    dk_dengjijijing_dengji2: threshold(grey),
  },
  'ui/guiXuFundActy': {
    img_guixujijing: painting(230, 600, sunkenTowers),
    dk_guixujijing_dengji: threshold(indigo.base),
    dk_guixujijing_dengji2: threshold(grey),
  },
  'ui/DailyMustBuy': {
    dk_meiribimai: plate({ color: cinnabar.deep, opacity: 88, ends: 'fadingRight' }),
    dk_bimai_qipao: row({ chosen: true }),
  },
  'ui/newServerGift': {
    dk_xinrenlibao: plate({ color: jade.deep, opacity: 88, ends: 'fadingRight' }),
    icon_xrlb_bx: medallion('chest', { w: 84, h: 84, color: cinnabar.deep, accent: gold.light }),
    icon_xrlb_bxzh: medallion('chestopen', { w: 84, h: 84, color: grey, accent: gold.light }),
  },
  'ui/treasurePot': {
    dk_jubaopen_dajiang: panel({ plain: true, color: gold.pale, accent: gold.base }),
    dk_jubaopen_putong: panel({ plain: true }),
  },
  imgs: {
    treasure_pot: scene({ ...moods.night, has: ['stars', 'clouds'] }, { seed: 8, over: potOnAltar }),
  },
  effect: { uiEft_jubaopen: draw, uiEft_jubaopen_paopao: prizes, uiEft_jubaopen_rukou: entrance },
} satisfies Art
