/*
 * Draws what the world map needs on top of the land: clouds, strongholds, posts, event markers,
 * mountain slopes, window backgrounds and the pages of the escort's story. Still pictures are made
 * first as constants and then reused, some as icons and as layers of a collage. Names are numbered
 * by position in a list, so the order of regions, grounds, GROUNDS and the event types decides
 * which picture gets which number. The slopes are built to stack: slope paints two tiers by
 * calling terrace, and what crosses the lower border is repeated at the upper one.
 */
import { collage, type Layer, type Play } from '#art/collage.ts'
import {
  type Art,
  each,
  house,
  item,
  light,
  medallion,
  type Picture,
  painting,
  scene,
  sigil,
  stamp,
  word,
} from '#art/looks.ts'
import {
  box,
  type Canvas,
  darker,
  dice,
  disc,
  fill,
  glow,
  lighter,
  line,
  mix,
  type Painter,
  rim,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { rays } from '#art/paint/ornaments.ts'
import { standing, tableau } from '#art/paint/tableau.ts'
import { boulder, type Prop, place, strew, together } from '#art/paint/wilds.ts'
import { cinnabar, gold, indigo, ink, jade, paper, plum } from '#art/style.ts'
import { regions } from '#assets/data/features/worldMap/regions.ts'
import { grounds } from './worldMapLand.ts'

const CLOUD = '#fbf6ea'

/** A heap of white cloud, thick in the middle, so that a few of them cover a region. */
const cloud = painting(420, 280, (ctx, w, h) => {
  // A seeded roll is meant to give the same cloud on each run. One more call to it anywhere would
  // change the shapes that come after.
  const roll = dice(12)
  for (let puff = 0; puff < 26; puff++) {
    const angle = roll() * Math.PI * 2
    // The root spreads the centres evenly over the oval; the bare roll would crowd them in the
    // middle. A roll of 0.25 gives 0.5, and half the radius holds a quarter of the area.
    const away = Math.sqrt(roll())
    const [x, y] = [w / 2 + Math.cos(angle) * away * w * 0.3, h / 2 + Math.sin(angle) * away * h * 0.24]
    const radius = 52 + roll() * 34
    disc(ctx, x, y, radius, glow(ctx, x, y, radius, [CLOUD, sheer(CLOUD, 0.85), sheer(CLOUD, 0)]))
  }
  // A curl has a slot 0.14 wide and strays by at most 0.08 in it, so the five stay in order from
  // left to right.
  for (let curl = 0; curl < 5; curl++) {
    const [x, y, r] = [w * (0.2 + 0.14 * curl + roll() * 0.08), h * (0.34 + roll() * 0.34), 15 + roll() * 12]
    // Three quarters of a circle, from the left over the top to the bottom, then a short tail that
    // bends back inside.
    line(
      ctx,
      `M${x - r} ${y}a${r} ${r} 0 1 1 ${r} ${r}q${-r * 0.7} 0 ${-r * 0.6} ${-r * 0.7}`,
      sheer(indigo.base, 0.2),
      2.4,
    )
  }
})

// Strongholds, posts and their state

const HOUSES = ['pagoda', 'hall', 'pavilion', 'shop', 'palace'] as const
/**
 * The last region gets the palace whatever its index. The others go round the list, so index 5 is
 * a pagoda again.
 */
const fortress = (index: number) =>
  house(index === regions.length - 1 ? 'palace' : HOUSES[index % HOUSES.length]!, { w: 190, h: 170 })

/** The same building at three sizes: whole, burning, and a ruin in the dark. */
const buildings = {
  pt: house('pavilion', { w: 150, h: 130 }),
  jy: house('hall', { w: 180, h: 150 }),
  boss: house('palace', { w: 230, h: 190 }),
}

const flame = painting(90, 100, (ctx, w, h) => {
  disc(ctx, w / 2, h * 0.6, 44, glow(ctx, w / 2, h * 0.6, 44, [sheer('#ffb04a', 0.8), sheer('#ff7a2a', 0)]))
  fill(
    ctx,
    `M${w / 2} 12Q70 44 62 70Q56 90 45 90Q28 90 26 66Q30 46 45 12Z`,
    wash(ctx, ['#ffe9a0', '#ff8a3a', '#d8452a'], 12, h),
  )
})
const smoke = painting(120, 150, (ctx, w, h) => {
  // Puffs climb by 15 and widen by 3, from 16 at the bottom to 37 at the top, while the sine makes
  // the column sway.
  for (let puff = 0; puff < 8; puff++) {
    const [x, y, r] = [w / 2 + Math.sin(puff * 1.7) * 14, h - 20 - puff * 15, 16 + puff * 3]
    disc(ctx, x, y, r, glow(ctx, x, y, r, [sheer(ink.deep, 0.5), sheer(ink.deep, 0)]))
  }
})
/**
 * Shared by the three buildings. These are spread into the same object of layers, so a building
 * must not be called left, right or smoke.
 */
const fires: Record<string, Layer> = {
  left: { picture: flame, x: -36, y: 6, additive: true },
  right: { picture: flame, x: 34, y: -10, additive: true },
  smoke: { picture: smoke, y: 50 },
}
const FLICKER = '0:.55 .3:1 .6:.6 1:.55'

/**
 * Gives nine plays, a kind followed by a number: pt1 is the building at rest, pt2 adds the two
 * flames, pt3 tilts it by 6 degrees and adds smoke. The flames follow different fades so that they
 * don't flicker as one.
 */
const sites = collage(
  'uiEft_dashiji_jz',
  { ...Object.fromEntries(Object.entries(buildings).map(([kind, picture]) => [kind, { picture }])), ...fires },
  Object.fromEntries(
    Object.keys(buildings).flatMap((kind): [string, Play<string>][] => [
      [`${kind}1`, { seconds: 1, moves: { [kind]: {} } }],
      [`${kind}2`, { seconds: 0.8, moves: { [kind]: {}, left: { fade: FLICKER }, right: { fade: '0:1 .4:.5 1:1' } } }],
      [`${kind}3`, { seconds: 3, moves: { [kind]: { turn: '0:-6' }, smoke: { fade: '0:.4 .5:.9 1:.4' } } }],
    ]),
  ),
)

/** Of a terrace: as far apart as the tiers, and where its edge lies in the picture, behind the roofs below. */
const TERRACE = { height: 200, edge: 188, cliff: 62 }
/**
 * Two tiers high, because slopes are stacked and a whole number of tiers has to fit into the
 * picture.
 */
const SLOPE = { w: 860, h: 2 * TERRACE.height }

/** The mountain on which the levels of a stronghold stand, terrace above terrace. It joins with itself above and below. */
const slope = (ground: string, rock: string) =>
  painting(SLOPE.w, SLOPE.h, (ctx, w, h) => {
    const roll = dice(31)
    // The waves run one and three full turns over the height, so the sides meet again where two
    // pictures join. They stray by less than 26, which keeps a reach of 400 within the 430 from
    // the middle to the border.
    const edge = (x: number, y: number) =>
      x + 18 * Math.sin((y / h) * Math.PI * 2) + 8 * Math.sin((y / h) * Math.PI * 6)
    // Goes down the left side and back up the right one. It just leaves the path on the canvas,
    // for the caller to fill or to clip with.
    const outline = (reach: number) => {
      ctx.beginPath()
      for (let y = 0; y <= h; y += 10) ctx.lineTo(edge(w / 2 - reach, y), y)
      for (let y = h; y >= 0; y -= 10) ctx.lineTo(edge(w / 2 + reach, y), y)
      ctx.closePath()
    }
    // From wide to narrow: the shadow shows for 10 beyond the dark rock, and the rock for 14
    // beyond the terraces clipped at 376.
    for (const [reach, color] of [
      [400, sheer(ink.deep, 0.25)],
      [390, darker(rock, 0.25)],
    ] as const) {
      outline(reach)
      ctx.fillStyle = color
      ctx.fill()
    }
    ctx.save()
    outline(376)
    ctx.clip()
    // the one that reaches over the lower edge comes in again at the upper one
    for (const top of [TERRACE.edge - TERRACE.height, TERRACE.edge, TERRACE.edge + TERRACE.height]) {
      terrace(ctx, w, top, ground, rock)
    }
    ctx.restore()
    // Twenty steps of 20 fill the 400 exactly, so the stairs run on across the join.
    for (let step = 0; step < 20; step++) {
      const y = step * 20
      const x = edge(w / 2, y) - 40
      box(ctx, x, y + 2, 80, 15, 3, wash(ctx, [lighter(ground, 0.6), lighter(ground, 0.2)], y, y + 20))
      box(ctx, x, y + 15, 80, 3, 0, sheer(darker(rock, 0.5), 0.5))
    }
    for (let tuft = 0; tuft < 34; tuft++) {
      const side = tuft % 2 ? 1 : -1
      const x = w / 2 + side * (70 + roll() * 280)
      // Two tufts on the upper tier, then two on the lower. At 80 to 170 they stand below the foot
      // of the cliff, at about 50, and above the next lip, at 177 or lower.
      const y = (tuft % 4 < 2 ? 0 : TERRACE.height) + 80 + roll() * 90
      line(ctx, `M${x} ${y}l-5 -10M${x} ${y}l1 -13M${x} ${y}l7 -9`, sheer(darker(rock, 0.3), 0.45), 2)
    }
  })

/** The edge of a terrace with the cliff below it, and the ground at its foot. */
function terrace(ctx: Canvas, w: number, top: number, ground: string, rock: string): void {
  // Rolls afresh on each call, so that the terraces at -12 and 388 get the same cracks and
  // continue each other across the join.
  const roll = dice(7)
  // Strays by at most 11 from the top. The face below reaches 20 beyond its tier, enough to leave
  // no gap behind the next lip.
  const lip = (x: number) => top + 7 * Math.sin(x / 46) + 4 * Math.sin(x / 17)
  const { height, cliff } = TERRACE
  ctx.beginPath()
  for (let x = 0; x <= w; x += 8) ctx.lineTo(x, lip(x))
  ctx.lineTo(w, top + height + 20)
  ctx.lineTo(0, top + height + 20)
  ctx.closePath()
  ctx.fillStyle = wash(
    ctx,
    [rock, darker(rock, 0.15), mix(rock, ground, 0.75), ground, lighter(ground, 0.18)],
    top,
    top + height,
  )
  ctx.fill()
  for (let crack = 0; crack < 70; crack++) {
    const x = roll() * w
    const y = lip(x) + 4 + roll() * 12
    const color = crack % 3 ? sheer(darker(rock, 0.5), 0.28) : sheer(lighter(rock, 0.6), 0.25)
    line(
      ctx,
      `M${x} ${y}q${roll() * 8 - 4} 12 ${roll() * 10 - 5} ${cliff * (0.3 + roll() * 0.5)}`,
      color,
      2 + roll() * 3,
    )
  }
  // The lip is traced again as an open line, since stroking the closed face would outline its
  // sides and foot too. It goes on after the cracks and keeps a clean edge above them.
  ctx.beginPath()
  for (let x = 0; x <= w; x += 8) ctx.lineTo(x, lip(x))
  ctx.strokeStyle = lighter(ground, 0.45)
  ctx.lineWidth = 5
  ctx.stroke()
}

// Markers of events and features

const shine: Layer = { picture: painting(150, 150, rays(12)), additive: true, tinted: true }
const pin = (draw: Picture): Layer => ({ picture: draw, y: 6 })
/** By the type of an event. */
const eventPictures = (
  [
    ['scroll', jade.deep],
    ['banner', indigo.deep],
    ['gem', plum.deep],
    ['chest', cinnabar.deep],
  ] as const
).map(([motif, color]) => medallion(motif, { w: 84, h: 84, color, accent: gold.base }))
const events = Object.fromEntries(eventPictures.map((picture, index) => [`event${index + 1}`, pin(picture)]))
const ready: Layer = { picture: item('chestopen', { w: 54, h: 54 }), x: 26, y: 36 }
const BOB = '0:0,0 .5:0,7 1:0,0'

const markers = collage(
  'uiEft_dashijie_shijian',
  { shine, ...events, ready },
  Object.fromEntries(
    Object.keys(events).flatMap((event, index): [string, Play<string>][] => {
      const name = `uiEft_dashijie_shijian${index + 1}`
      // The turn stops at 90 degrees, so a repeat is smooth as long as the rays look the same
      // after a quarter turn. Heed that when changing their number.
      const spin = { turn: '0:0 1:90', steady: true, fade: '0:1' }
      return [
        [
          name,
          {
            seconds: 1.2,
            color: cinnabar.light,
            moves: { shine: spin, [event]: { shift: BOB, stretch: '0:1.15,1.15' } },
          },
        ],
        [`${name}_1`, { seconds: 2, moves: { [event]: { shift: BOB } } }],
        [`${name}_2`, { seconds: 1.2, color: gold.light, moves: { shine: spin, [event]: {}, ready: { shift: BOB } } }],
      ]
    }),
  ),
)

/**
 * The medallion and the sword share BOB, which holds them together as they move; the sword also
 * rocks by 8 degrees to either side.
 */
const escortMarker = collage(
  'uiEft_dashijie_husong',
  {
    shine,
    ground: { picture: medallion('bag', { w: 96, h: 96, color: cinnabar.deep, accent: gold.base }) },
    sign: { picture: sigil('sword', { w: 52, h: 52 }), x: 30, y: 34 },
  },
  {
    animation: {
      seconds: 1.6,
      color: cinnabar.light,
      moves: {
        shine: { turn: '0:0 1:90', steady: true },
        ground: { shift: BOB },
        sign: { shift: BOB, turn: '0:-8 .5:8 1:-8' },
      },
    },
  },
)

// Windows

/** A loaded handcart, 100 high. */
const cart: Prop = ctx => {
  fill(ctx, 'M-78 -34H66L58 -22H-70Z', '#6b4a2c')
  line(ctx, 'M60 -30L104 -40', '#6b4a2c', 7)
  // The first three loads end at -34, the top of the cart's bed. The fourth ends at -70 and comes
  // last, so it lies across the two on the left.
  for (const [x, y, w, h, color] of [
    [-64, -72, 44, 38, '#b98a4e'],
    [-16, -66, 34, 32, '#8a5a36'],
    [20, -78, 36, 44, '#c9a468'],
    [-40, -100, 50, 30, '#a9543a'],
  ] as const) {
    box(ctx, x, y, w, h, 5, wash(ctx, [color, '#4a3424'], y, y + h * 1.8))
    rim(ctx, x, y, w, h, 5, ink.deep, 2)
  }
  // Painted after the bed to stand in front of it. The ground is at 0, and the wheels sink 2 below
  // it.
  for (const x of [-36, 30]) {
    disc(ctx, x, -18, 20, '#4a3424')
    disc(ctx, x, -18, 14, '#a8845a')
    disc(ctx, x, -18, 5, '#4a3424')
  }
}

/**
 * Read twice below, for a medallion of the usual size and for a small one whose name ends in 0.
 */
const gains = { zhufu: ['charm', jade.deep], tansuo: ['banner', indigo.deep], husong: ['bag', cinnabar.deep] } as const

/**
 * In the order of the strongholds. Moods may recur: the index also goes into the seed, so the two
 * forests get 41 and 44.
 */
const GROUNDS = [
  'dusk',
  'forest',
  'mountains',
  'sea',
  'forest',
  'desert',
  'underworld',
  'night',
  'snow',
  'desert',
  'cave',
] as const
/** Behind a stronghold's slope, without the pagoda: it would stick out between the panels. */
const behindSlope = (mood: (typeof GROUNDS)[number], index: number) =>
  scene({ ...moods[mood], has: moods[mood].has.filter(feature => feature !== 'house') }, { seed: 40 + index })

/** The pages of the escort's story. */
const page = (mood: Mood, seed: number, ...props: Painter[]) => painting(700, 384, tableau(mood, seed, ...props))
/**
 * The same pair at the same spots on three of the four pages, so that the travellers are
 * recognised from page to page.
 */
const heroes = together(standing('kuafu', 0.36, 600, 230), standing('nvjiao', 0.45, 606, 190))
const carts = place(cart, 0.62, 610, 130)
const escort = {
  gudao: page(moods.desert, 5, strew(boulder('#9a7a58'), 5, [520, 560], [40, 90]), heroes, carts),
  chefu: page(moods.mountains, 8, heroes, standing('shennong', 0.6, 600, 190, -1), place(cart, 0.72, 610, 130)),
  jiefei: page(
    moods.cave,
    6,
    standing('aoyin', 0.4, 600, 250),
    standing('shansao', 0.52, 610, 190),
    standing('shansao', 0.63, 596, 180, -1),
  ),
  chedui: page(moods.dusk, 9, heroes, place(cart, 0.58, 612, 130), place(cart, 0.7, 606, 120)),
}

/**
 * The regions give the number of strongholds and the names to write, while the slopes follow the
 * list of grounds, so these lists should stay equally long. The event medallions serve here as
 * icons and above as layers of the markers, so a change shows in both.
 */
export default {
  'ui/WorldExplore': each(eventPictures, (picture, index) => [`icon_dashijie_shijiandi${index + 1}`, picture]),
  'ui/WorldMap': {
    yun_dashijie: cloud,
    ...each(regions, (_, index) => [`img_dashijie_judian${index + 1}`, fortress(index)]),
    ...each(regions, ({ name }, index) => [`wz_dashijie_diming${index + 1}`, word(name, { h: 50 })]),
    wz_dashijie_liexixiufu: word('攻下后可修复', { h: 32, color: paper.aged }),
    wz_dashijie_liexiyixiufu: word('裂隙已修复', { h: 40, color: gold.light }),
    ...each(Object.entries(gains), ([name, [motif, color]]) => [
      `icon_dashijie_${name}`,
      medallion(motif, { color, accent: gold.base }),
    ]),
    ...each(Object.entries(gains), ([name, [motif, color]]) => [
      `icon_dashijie_${name}0`,
      medallion(motif, { w: 52, h: 52, color, accent: gold.base }),
    ]),
    ...each(grounds, ([ground, rock], index) => [`img_dashijie_shanlu${index + 1}`, slope(ground, rock)]),
    bq_dashijie_xiufu: stamp('已修复', { color: jade.base }),
    img_dashijie_zhan: sigil('sword', { w: 60, h: 60, color: cinnabar.base }),
    btn_dashijie_tansuodui: medallion('banner', { w: 84, h: 84, color: indigo.deep, accent: gold.base }),
    btn_dashijie_qiyu: medallion('scroll', { w: 84, h: 84, color: jade.deep, accent: gold.base }),
    btn_dashijie_xiagu: medallion('bag', { w: 84, h: 84, color: cinnabar.deep, accent: gold.base }),
    btn_dashijie_licheng: medallion('mountain', { w: 84, h: 84, color: plum.deep, accent: gold.base }),
    btn_dashijie_rizhi: medallion('letter', { color: indigo.deep, accent: gold.base }),
    btn_dashijie_paihangjianli: medallion('crown', { color: plum.deep, accent: gold.base }),
    btn_dashijie_jiesuo: medallion('mountain', { color: jade.deep, accent: gold.base }),
  },
  imgs: {
    ...each(GROUNDS, (mood, index) => [`bg_dashijie_judian${index + 1}`, behindSlope(mood, index)]),
    ...each(Object.entries(escort), ([name, picture]) => [`husong_${name}`, picture]),
  },
  icon: {
    gongneng_zandor: medallion('mountain', { w: 140, color: jade.deep, accent: gold.base }),
    gongneng_husong: medallion('bag', { w: 140, color: cinnabar.deep, accent: gold.base }),
  },
  effect: {
    uiEft_dashiji_jz: sites,
    uiEft_dashijie_shijian: markers,
    uiEft_dashijie_husong: escortMarker,
    uiEft_guajijian: light('burst', { color: cinnabar.light, size: 0.5 }),
  },
} satisfies Art
