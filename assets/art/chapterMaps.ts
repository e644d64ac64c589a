/*
 * Produces four pictures for each chapter: the map, its route untravelled and travelled, and the
 * road of the idle strip. `lands` drives it all, as a land's position gives the chapter number,
 * which in turn picks the name, the route's points and the road's seed. Both route pictures trace
 * the same points, so one can lie exactly over the other.
 */
import { type Art, painting, scene } from '#art/looks.ts'
import { darker, dice, lighter, mix, type Painter, sheer, wash } from '#art/paint/brush.ts'
import { chapterMap } from '#art/paint/figureDrawings.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { pine } from '#art/paint/scene.ts'
import { boulder, type Prop, place, tree } from '#art/paint/wilds.ts'
import { cinnabar, gold, ink, paper } from '#art/style.ts'
import { MAP, mapName, ROUTE, routeAt } from '#assets/data/chapterMaps.ts'

/**
 * Gives `pine` the form of a `Prop`, drawn at the origin, so that `place` can set it down just as
 * it does a `tree`.
 */
const firs: Prop = ctx => pine(ctx, 0, 0, 100, '#44706a')

/** What the road of the idle strip runs through, chapter by chapter. */
const lands: readonly (readonly [Mood, trees?: Prop])[] = [
  [moods.desert, tree('#8a6240')],
  [moods.forest, tree('#7a7050', '#82a46e')],
  [moods.sea],
  [moods.snow, firs],
  [moods.underworld, tree('#5f566a')],
  [moods.heaven, firs],
]

/** The route runs out of sight before its first point, and ends at its last. */
const ROUTE_SPAN = [-1.2, 9] as const

const route =
  (chapter: number, isTravelled: boolean): Painter =>
  (ctx, _w, h) => {
    ctx.beginPath()
    // The annotation is needed because `as const` gives the start a literal type, to which no step
    // could be added.
    for (let point: number = ROUTE_SPAN[0]; point <= ROUTE_SPAN[1]; point += 0.05) {
      const [x, y] = routeAt(chapter, point)
      // Canvas y grows downwards, so the height is flipped about the strip's middle: a point 10
      // above `ROUTE.y` in value lands 10 higher than the centre line.
      ctx.lineTo(x, h / 2 - (y - ROUTE.y))
    }
    ctx.lineCap = ctx.lineJoin = 'round'
    const stroke = (color: string, width: number) => {
      Object.assign(ctx, { strokeStyle: color, lineWidth: width })
      ctx.stroke()
    }
    stroke(isTravelled ? gold.light : sheer(paper.light, 0.75), 10)
    // Set between the two strokes, so the wide pale one stays whole and only the narrow one on top
    // is dashed.
    if (!isTravelled) ctx.setLineDash([6, 9])
    stroke(isTravelled ? cinnabar.base : ink.soft, isTravelled ? 5 : 3)
  }

/** The road of the march. Its ends join, and it is opaque throughout, since the two tiles overlap. */
const road =
  (chapter: number, { ground, near }: Mood, trees?: Prop): Painter =>
  (ctx, w, h, look) => {
    const roll = dice(chapter)
    const rock = (at: number, y: number, high: number, seed: number) =>
      place(boulder(mix(near, ground, 0.35)), at, y, high, seed + 1)
    // `turns` must be a whole number: only then is the value at x = w the same as at x = 0, which
    // makes the road's ends meet. The chapter shifts the phase.
    const wave = (x: number, turns: number) => Math.sin((x / w) * Math.PI * 2 * turns + chapter)
    // Fills from the wavy top down to the lower edge, so each later band covers the earlier ones
    // and the calls must run from back to front.
    const band = (top: (x: number) => number, colors: string[], from: number) => {
      ctx.beginPath()
      for (let x = 0; x <= w; x += 8) ctx.lineTo(x, top(x))
      ctx.lineTo(w, h)
      ctx.lineTo(0, h)
      ctx.fillStyle = wash(ctx, colors, from, from + 110)
      ctx.fill()
    }
    band(x => 62 + 10 * wave(x, 3) + 6 * wave(x, 8), [mix(near, ground, 0.3), lighter(ground, 0.2)], 45)
    for (let index = 0; index < 9; index++) {
      // One thing per ninth of the width, kept off its borders. On a road 1600 wide the anchors
      // fall between about 36 and 1564, away from the seam.
      const [at, y] = [(index + 0.2 + roll() * 0.6) / 9, 96 + roll() * 10]
      // Indexes 0, 3 and 6 are rocks and the other six are trees; a land without trees, like the
      // sea, gets nine rocks.
      const thing =
        trees && index % 3 ? place(trees, at, y, 62 + roll() * 28, index) : rock(at, y, 24 + roll() * 16, index)
      thing(ctx, w, h, look)
    }
    band(x => 106 + 4 * wave(x, 5), [lighter(ground, 0.15), ground], 100)
    band(x => 128 + 3 * wave(x, 7), [mix(ground, paper.aged, 0.7), mix(ground, paper.shade, 0.5)], 125)
    band(x => 204 + 4 * wave(x, 6), [darker(ground, 0.12), darker(ground, 0.5)], 200)
    for (let index = 0; index < 46; index++) {
      rock(roll(), 140 + roll() * 110, 3 + roll() * 5, index)(ctx, w, h, look)
    }
  }

/** Each chapter's map, its route, the part of that which is travelled, and the road on the idle strip. */
export default {
  others: Object.fromEntries(
    lands.flatMap(([mood, trees], index) => {
      const chapter = index + 1
      const name = mapName(chapter)
      return [
        [name, painting(MAP.w, MAP.h, chapterMap(chapter))],
        [`${name}1`, painting(MAP.w, ROUTE.h, route(chapter, false))],
        [`${name}2`, painting(MAP.w, ROUTE.h, route(chapter, true))],
        [`${name}3`, painting(1600, 330, road(chapter, mood, trees))],
      ]
    }),
  ),
  imgs: { guaji_beijing: scene('night', { seed: 4 }) },
} satisfies Art
