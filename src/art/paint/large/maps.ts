import { chapterGrounds, MAP, POINTS, routeAt } from '#assets/data/chapterMaps.ts'
import { gold, jade, paper } from '../../style.ts'
import { box, type Canvas, dice, disc, glow, sheer, wash } from '../brush.ts'
import { ground, type Place } from './grounds/index.ts'

/** Edges of grounds that reach beyond their part of the map, so that the buttons of the main screen leave their landmark free. */
const spreads: { readonly [place in Place]?: readonly [left: number, right: number] } = {
  tanggu: [595, 1800],
  qingqiu: [400, 1800],
  youdu: [500, 1800],
  tianmen: [0, 1480],
  buzhou: [710, 1800],
}

/** The height at which land and sky meet, on a map and on the ground of a fight. */
const HORIZON = 196
const GROUND_HORIZON = 508
/** How large a ground's things are behind the horizon, and its floor before it. */
const FAR = 0.42
const NEAR = 1.2
/** Over this width one place becomes the other. */
const FADE = 300
/** Where the scroll ends in mist, above the road of the idle strip. */
const MIST = [370, 450] as const

/** A place as far as the eye reaches, in a part of the map. */
function drawPlace(ctx: Canvas, place: Place, part: readonly [left: number, right: number]): void {
  const [left, right] = spreads[place] ?? part
  const draw = (scale: number, ...layers: readonly string[]) => {
    ctx.save()
    ctx.translate(left, HORIZON - GROUND_HORIZON * scale)
    ctx.scale(scale, scale)
    const width = (right - left) / scale
    for (const layer of layers) ground(ctx, width, MAP.h, { kind: 'ground', text: `${place} ${layer}` })
    ctx.restore()
  }
  draw(FAR, 'sky', 'far', 'middle', 'clouds')
  draw(NEAR, 'floor')
  // the floor is calmer than in a fight, since the route runs over it
  box(ctx, left, HORIZON, right - left, MIST[1] - HORIZON, 0, sheer(paper.base, 0.16))
  ground(ctx, MAP.w, MAP.h, { kind: 'ground', text: `${place} wayside` })
}

/** The same on a sheet of its own, which grows clear towards its left edge. */
function drawFadingIn(ctx: Canvas, place: Place, left: number): void {
  const { a, d } = ctx.getTransform()
  const sheet = new OffscreenCanvas(Math.ceil((MAP.w - left) * a), Math.ceil(MIST[1] * d))
  const over = sheet.getContext('2d', { willReadFrequently: true })
  if (!over) return
  over.scale(a, d)
  over.translate(-left, 0)
  drawPlace(over, place, [left, MAP.w])
  over.globalCompositeOperation = 'destination-in'
  box(over, left, 0, MAP.w - left, MIST[1], 0, wash(over, ['#00000000', '#000000'], left, left + FADE, true))
  ctx.drawImage(sheet, left, 0, sheet.width / a, sheet.height / d)
}

/** Silk under a thin veil of paper, with the threads that an old scroll shows. */
function drawVeil(ctx: Canvas): void {
  box(ctx, 0, 0, MAP.w, MAP.h, 0, sheer(paper.base, 0.22))
  const roll = dice(5)
  for (let i = 0; i < 260; i++) {
    const color = roll() > 0.5 ? paper.light : paper.rim
    box(ctx, roll() * MAP.w, roll() * MIST[1], 30 + roll() * 120, 1, 0, sheer(color, 0.1 + roll() * 0.1))
  }
}

/** The clearing in which a point of the route stands. */
function drawClearing(ctx: Canvas, x: number, y: number): void {
  const reach = 62
  const shades = [0.85, 0.6, 0].map(share => sheer(paper.light, share))
  ctx.save()
  ctx.translate(x, y)
  ctx.scale(1, 0.36)
  disc(ctx, 0, 0, reach, glow(ctx, 0, 0, reach, shades))
  ctx.restore()
}

/** The map of a chapter: its two places beside each other on a scroll, behind the route. */
export function chapterMap(ctx: Canvas, chapter: number): void {
  const [first, second, from] = chapterGrounds[chapter - 1]!
  // half-way to the first point of the second place; the route counts from 0
  const [border] = routeAt(chapter, from - 1.5)
  drawPlace(ctx, first, [0, border + FADE / 2])
  drawFadingIn(ctx, second, border - FADE / 2)
  drawVeil(ctx)
  for (let point = 0; point < POINTS; point++) {
    const [x, y] = routeAt(chapter, point)
    drawClearing(ctx, x, MAP.h / 2 - y + 12)
  }
  box(ctx, 0, MIST[0], MAP.w, MAP.h - MIST[0], 0, wash(ctx, [sheer(paper.base, 0), paper.base], ...MIST))
  box(ctx, 0, 0, MAP.w, 10, 0, jade.deep)
  box(ctx, 0, 10, MAP.w, 2, 0, gold.base)
}
