import { type Art, painting, scene } from '#art/looks.ts'
import { type Canvas, darker, dice, lighter, mix, type Painter, sheer, wash } from '#art/paint/brush.ts'
import { chapterMap } from '#art/paint/figureDrawings.ts'
import type { Journey } from '#art/paint/large/maps.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { pine } from '#art/paint/scene.ts'
import { cinnabar, gold, ink, jade, paper } from '#art/style.ts'
import { MAP, mapName, ROUTE, routeAt } from '#assets/data/chapterMaps.ts'

/** The land of each chapter: what the road of the idle strip runs through, and the grounds that the map shows. */
const lands: readonly (readonly [Mood, Journey])[] = [
  [moods.desert, ['jiaotu', 'tanggu', 8]],
  [moods.forest, ['sanglin', 'qingqiu', 7]],
  [moods.sea, ['haibin', 'liubo', 6]],
  [moods.snow, ['xueling', 'zhongshan', 6]],
  [moods.underworld, ['huangquan', 'youdu', 6]],
  [moods.heaven, ['tianmen', 'buzhou', 7]],
]

/** The route runs out of sight before its first point, and ends at its last. */
const ROUTE_SPAN = [-1.2, 9] as const

const route =
  (chapter: number, isTravelled: boolean): Painter =>
  (ctx, _w, h) => {
    ctx.beginPath()
    for (let point: number = ROUTE_SPAN[0]; point <= ROUTE_SPAN[1]; point += 0.05) {
      const [x, y] = routeAt(chapter, point)
      ctx.lineTo(x, h / 2 - (y - ROUTE.y))
    }
    ctx.lineCap = ctx.lineJoin = 'round'
    const stroke = (color: string, width: number) => {
      Object.assign(ctx, { strokeStyle: color, lineWidth: width })
      ctx.stroke()
    }
    stroke(isTravelled ? gold.light : sheer(paper.light, 0.75), 10)
    if (!isTravelled) ctx.setLineDash([6, 9])
    stroke(isTravelled ? cinnabar.base : ink.soft, isTravelled ? 5 : 3)
  }

/** The road of the march. Its ends join, and it is opaque throughout, since the two tiles overlap. */
const road =
  (chapter: number, { ground, near, has }: Mood): Painter =>
  (ctx, w, h) => {
    const roll = dice(chapter)
    const wave = (x: number, turns: number) => Math.sin((x / w) * Math.PI * 2 * turns + chapter)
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
      const [x, y] = [((index + 0.2 + roll() * 0.6) * w) / 9, 96 + roll() * 10]
      if (index % 3 && !has.includes('sea')) pine(ctx, x, y, 62 + roll() * 28, mix(jade.deep, near, 0.55))
      else boulder(ctx, x, y, 22 + roll() * 14, near)
    }
    band(x => 106 + 4 * wave(x, 5), [lighter(ground, 0.15), ground], 100)
    band(x => 128 + 3 * wave(x, 7), [mix(ground, paper.aged, 0.7), mix(ground, paper.shade, 0.5)], 125)
    band(x => 204 + 4 * wave(x, 6), [darker(ground, 0.12), darker(ground, 0.5)], 200)
    for (let index = 0; index < 46; index++) {
      boulder(ctx, 20 + roll() * (w - 40), 140 + roll() * 110, 2 + roll() * 4, mix(ground, near, 0.5))
    }
  }

function boulder(ctx: Canvas, x: number, y: number, size: number, color: string): void {
  ctx.beginPath()
  ctx.moveTo(x - size * 1.3, y)
  ctx.bezierCurveTo(x - size, y - size * 1.5, x + size * 0.7, y - size * 1.3, x + size * 1.3, y)
  ctx.fillStyle = wash(ctx, [lighter(color, 0.3), darker(color, 0.2)], y - size, y)
  ctx.fill()
}

/** Each chapter's map, its route, the part of that which is travelled, and the road on the idle strip. */
export default {
  others: Object.fromEntries(
    lands.flatMap(([mood, journey], index) => {
      const chapter = index + 1
      const name = mapName(chapter)
      return [
        [name, painting(MAP.w, MAP.h, chapterMap(chapter, journey))],
        [`${name}1`, painting(MAP.w, ROUTE.h, route(chapter, false))],
        [`${name}2`, painting(MAP.w, ROUTE.h, route(chapter, true))],
        [`${name}3`, painting(1600, 330, road(chapter, mood))],
      ]
    }),
  ),
  imgs: { guaji_beijing: scene('night', { seed: 4 }) },
} satisfies Art
