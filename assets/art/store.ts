/*
 * Paints the pages, strips, titles and price tiers of a rotating store. One list of events feeds
 * them: each entry holds a mood for the landscape, a colour, a large prize for the page and a
 * small banner for the strip. The asset names are matched to the events by position, so the order
 * of `events` and of the name lists must change together. The prize painters work in the pixels of
 * a sheet 1680 wide and share one standing place.
 */
import { type Art, each, flag, item, painting, plate, room, stamp, word } from '#art/looks.ts'
import { artifact } from '#art/paint/artifact.ts'
import { box, darker, disc, glow, lighter, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import type { Motif } from '#art/paint/emblems.ts'
import { treasure } from '#art/paint/figureDrawings.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { rays } from '#art/paint/ornaments.ts'
import { altar, lantern } from '#art/paint/rooms.ts'
import { floating, fullScreen, standing, tableau } from '#art/paint/tableau.ts'
import { together } from '#art/paint/wilds.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'

// The store rotation: each event is a place of its own, with its prize in the middle of what its page leaves free.

const NIGHT: Mood = {
  sky: ['#1b1238', '#4a2f78', '#b76f8f'],
  far: '#5d4088',
  near: '#2a1d4a',
  ground: '#372a55',
  light: '#ffe2b0',
  steep: 0.9,
  has: ['stars', 'clouds'],
}
const FORGE: Mood = {
  sky: ['#1c0d0a', '#54200f', '#c2571d'],
  far: '#6a2c18',
  near: '#2a120d',
  ground: '#3c2118',
  light: '#ffae52',
  steep: 1,
  has: ['cave', 'glow', 'embers'],
}

/** Where the prize stands on the sheet. */
const PRIZE = { x: 690, at: 690 / 1680, foot: 560 }

const shine =
  (color: string, radius: number): Painter =>
  (ctx, _w, _h, look) => {
    // The centre of the light lies 190 above the prize's foot, at 370, close to the height at
    // which the floating prizes hang.
    const y = PRIZE.foot - 190
    ctx.save()
    // The rays are painted in a square of their own, so its corner is moved to put its middle on
    // the prize. Restoring afterwards brings back full opacity and sheet coordinates, both of
    // which the disc below needs.
    ctx.translate(PRIZE.x - radius, y - radius)
    ctx.globalAlpha = 0.35
    rays(22, color)(ctx, radius * 2, radius * 2, look)
    ctx.restore()
    disc(ctx, PRIZE.x, y, radius * 0.7, glow(ctx, PRIZE.x, y, radius * 0.7, [sheer(color, 0.75), sheer(color, 0)]))
  }

const stage =
  (light: string): Painter =>
  ctx =>
    altar(ctx, PRIZE.x, PRIZE.foot, 560, light)

/**
 * The place is a share of the width and the height is in pixels, so the same prize serves the page
 * and, smaller, the strip.
 */
const tripod = (at: number, y: number, size: number) =>
  floating(treasure, { text: 'zaohuading', motif: 'cauldron', color: jade.base }, at, y, size)
const warBlade = (at: number, y: number, size: number) => floating(artifact, { text: 'chiyou' }, at, y, size)

const lanterns: Painter = ctx => {
  for (const [x, y, radius] of [
    [330, 170, 20],
    [420, 300, 13],
    [960, 210, 15],
    [1010, 330, 10],
  ] as const) {
    lantern(ctx, x, y, radius)
  }
}

/**
 * Within a prize the painters run from back to front: light, altar, then the figure or treasure.
 * Each banner stands at 0.82 of the width, where `strip` puts its glow, and the floating ones hang
 * at 97, half the strip's height.
 */
const events = [
  {
    name: '求仙盛会',
    mood: NIGHT,
    color: plum.base,
    prize: together(shine('#ffd9a0', 330), lanterns, stage('#ffd9a0'), standing('nvjiao', PRIZE.at, 566, 350)),
    banner: standing('nvjiao', 0.82, 220, 196, -1),
  },
  {
    name: '寻宝盛会',
    mood: moods.sea,
    color: indigo.base,
    prize: together(shine('#fff4c8', 330), stage('#bdf0e2'), tripod(PRIZE.at, 376, 340)),
    banner: tripod(0.82, 97, 176),
  },
  {
    name: '锻造盛会',
    mood: FORGE,
    color: cinnabar.base,
    prize: together(shine('#ffb45a', 330), stage('#ff9a3c'), warBlade(PRIZE.at, 366, 300)),
    banner: warBlade(0.82, 97, 156),
  },
] as const

/** An event in a strip of its own colours, dark where the text stands. */
const strip = ({ mood, banner, color }: (typeof events)[number], seed: number) =>
  painting(1000, 194, (ctx, w, h, look) => {
    ctx.save()
    ctx.beginPath()
    ctx.roundRect(2, 2, w - 4, h - 4, 13)
    ctx.clip()
    // The landscape is painted 2.6 times as high as the strip, about 504 for 194, and the clip
    // keeps only its upper part.
    tableau(mood, seed)(ctx, w, h * 2.6, look)
    disc(ctx, w * 0.82, h / 2, 150, glow(ctx, w * 0.82, h / 2, 150, [sheer('#fff0c0', 0.8), sheer('#fff0c0', 0)]))
    banner(ctx, w, h, look)
    // Comes after the banner and fades out at 0.7 of the width, so it darkens the side of the text
    // and leaves the prize bright.
    box(ctx, 0, 0, w * 0.7, h, 0, wash(ctx, [darker(color, 0.6), sheer(darker(color, 0.6), 0)], 0, w * 0.7, true))
    ctx.restore()
    // Drawn after the clip has ended; inside it, the outer half of this line would be cut away.
    rim(ctx, 2, 2, w - 4, h - 4, 13, gold.base, 3)
  })

/** A hanging of silk for each tier, the later the richer. */
const tier = (color: string) =>
  painting(196, 520, (ctx, w, h) => {
    box(ctx, 4, 8, w - 8, h - 16, 8, wash(ctx, [darker(color, 0.25), lighter(color, 0.08), darker(color, 0.45)], 0, h))
    rim(ctx, 10, 14, w - 20, h - 28, 6, sheer(gold.light, 0.7), 2)
    // The bars cover the upper and lower ends of the silk, so they come last.
    for (const y of [0, h - 16]) box(ctx, 0, y, w, 16, 8, wash(ctx, [gold.light, gold.base, gold.deep], y, y + 16))
  })

/** Over the price of a tier that is still closed; its goods stay in sight. */
const locked: Painter = (ctx, w, h) => {
  box(ctx, 4, 10, w - 8, h - 20, 8, sheer('#120d16', 0.5))
  // Covers 394 to 504 in a picture 520 high, which ends right at the lower bar of `tier`. Both
  // pictures measure 196 by 520 and have to keep the same size to fit over one another.
  box(ctx, 4, h - 126, w - 8, 110, 8, sheer('#120d16', 0.92))
}

/**
 * The position gives the number in the icon's name: the first entry becomes `libao_store1`.
 */
const GIFTS: readonly (readonly [Motif, string])[] = [
  ['bag', jade.base],
  ['chest', indigo.base],
  ['chest', plum.base],
  ['chest', cinnabar.base],
  ['chestopen', gold.base],
]

export default {
  'ui/StoreActivity': {
    ...each(['dk_jbfs_shoushen', 'dk_jbfs_gubao', 'dk_jbfs_shebing'], (frame, index) => [
      frame,
      word(events[index]?.name ?? '', { h: 72, color: gold.light }),
    ]),
    dk_jbfs_xiaoheidi: plate(),
    ...each([jade.deep, indigo.deep, plum.deep, cinnabar.deep, gold.deep], (color, index) => [
      `dk_jbfs_dang${index + 1}`,
      tier(color),
    ]),
    dk_jbfs_suo: painting(196, 520, locked),
    dk_common_bqkh: stamp('已兑完'),
    dk_common_cbq: flag(cinnabar.base, { text: '进行中', w: 92 }),
  },
  imgs: {
    ...each(['dk_bfs_soushen', 'dk_bfs_gubao', 'dk_bfs_shenbing'], (name, index) => {
      // The `!` holds only while this list has no more names than there are events. `index + 3` is
      // also the seed of the strip, so a page and its strip show the same landscape.
      const { mood, prize: middle } = events[index]!
      return [name, fullScreen(tableau(mood, index + 3, middle))]
    }),
    ...each(events, (event, index) => [`dk_jbfs_huodong0${index + 1}`, strip(event, index + 3)]),
    bg_store_redeem: room({ color: plum.deep, accent: gold.light }),
    bg_store_shop: room({ color: jade.deep, accent: gold.light }),
  },
  icon: Object.fromEntries(
    GIFTS.map(([motif, color], index) => [`libao_store${index + 1}`, item(motif, { color, w: 100, h: 100 })]),
  ),
} satisfies Art
