import { type Art, painting, scene } from '#art/looks.ts'
import {
  box,
  type Canvas,
  darker,
  dice,
  disc,
  glow,
  lighter,
  mix,
  type Painter,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { hall } from '#art/paint/halls.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { crag, mist } from '#art/paint/rocks.ts'
import { cloud, pine } from '#art/paint/scene.ts'
import { cinnabar, gold, ink, jade, paper } from '#art/style.ts'
import { MAP, mapName, ROUTE, routeAt } from '#assets/data/chapterMaps.ts'

/** The land of each chapter, and how many suns or moons stand over it. */
const lands: readonly (readonly [Mood, lights: number])[] = [
  [moods.desert, 10],
  [moods.forest, 1],
  [moods.sea, 1],
  [moods.snow, 0],
  [moods.underworld, 1],
  [moods.heaven, 1],
]

/** The route runs out of sight before its first point, and ends at its last. */
const ROUTE_SPAN = [-1.2, 9] as const

/** A place of the route in the map's picture. */
function onPicture(chapter: number, point: number): [x: number, y: number] {
  const [x, y] = routeAt(chapter, point)
  return [x, MAP.h / 2 - y]
}

function sky(ctx: Canvas, w: number, h: number, mood: Mood, lights: number): void {
  const tint = (color: string, share: number) => mix(paper.base, color, share)
  box(
    ctx,
    0,
    0,
    w,
    h,
    0,
    wash(ctx, [tint(mood.sky[0], 0.6), tint(mood.sky[1], 0.4), tint(mood.ground, 0.45)], 0, h * 0.6),
  )
  for (let index = 0; index < lights; index++) {
    const [x, y] = [w * 0.58 + (index - lights / 2) * 50, 84 + Math.abs(index - (lights - 1) / 2) ** 2 * 1.4]
    const [radius, color] = lights > 1 ? [13, cinnabar.light] : [28, mood.light]
    disc(ctx, x, y, radius * 2.6, glow(ctx, x, y, radius * 2.6, [sheer(color, 0.6), sheer(color, 0)]))
    disc(ctx, x, y, radius, color)
  }
}

function ripples(ctx: Canvas, w: number, color: string, roll: () => number): void {
  ctx.strokeStyle = sheer(color, 0.35)
  ctx.lineWidth = 1.4
  for (let index = 0; index < 90; index++) {
    const [x, y, size] = [roll() * w, 215 + roll() * 220, 8 + roll() * 12]
    ctx.stroke(new Path2D(`M${x} ${y}q${size} ${-size / 2} ${size * 2} 0t${size * 2} 0`))
  }
}

/** A landscape in ink on silk, with a hillock under each point of the route. */
const map =
  (chapter: number, mood: Mood, lights: number): Painter =>
  (ctx, w, h) => {
    const roll = dice(chapter * 17)
    const rock = mix(mood.near, jade.base, 0.15)
    const tree = mix(jade.deep, mood.near, 0.5)
    sky(ctx, w, h, mood, lights)
    for (let index = 0; index < 11; index++) {
      const high = 70 + (30 + roll() * 90) * (0.5 + mood.steep)
      crag(
        ctx,
        (index + roll() * 0.6) * 170,
        250,
        260 + roll() * 120,
        high,
        mix(rock, paper.base, 0.5),
        chapter * 31 + index,
      )
    }
    mist(ctx, w / 2, 250, w * 1.2, 110, 0.55)
    ripples(ctx, w, mood.near, roll)
    for (const x of [70, 230, 1520, 1700]) crag(ctx, x, 440, 330, 210 + roll() * 90, rock, chapter + x)
    for (let point = 0; point <= ROUTE_SPAN[1]; point++) {
      const [x, y] = onPicture(chapter, point)
      const isLow = y > MAP.h / 2 - ROUTE.y
      if (isLow) crag(ctx, x + 4, y - 18, 130, 62 + roll() * 30, rock, chapter * 7 + point)
      else for (const side of [-1, 1]) pine(ctx, x + side * 17, y + 96 + roll() * 14, 34 + roll() * 14, tree)
      ctx.beginPath()
      ctx.ellipse(x, y + 10, 50, 17, 0, 0, Math.PI * 2)
      ctx.fillStyle = wash(
        ctx,
        [sheer(lighter(mood.ground, 0.3), 0.9), sheer(darker(mood.ground, 0.2), 0.7)],
        y - 7,
        y + 27,
      )
      ctx.fill()
    }
    const [endX, endY] = onPicture(chapter, ROUTE_SPAN[1])
    hall(ctx, endX + 62, endY + 6, 84, 2, darker(rock, 0.2))
    for (let index = 0; index < 5; index++) cloud(ctx, (index + roll()) * 360, 150 + roll() * 50, 200, paper.light)
    box(ctx, 0, 0, w, 10, 0, jade.deep)
    box(ctx, 0, 10, w, 2, 0, gold.base)
  }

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
    lands.flatMap(([mood, lights], index) => {
      const chapter = index + 1
      const name = mapName(chapter)
      return [
        [name, painting(MAP.w, MAP.h, map(chapter, mood, lights))],
        [`${name}1`, painting(MAP.w, ROUTE.h, route(chapter, false))],
        [`${name}2`, painting(MAP.w, ROUTE.h, route(chapter, true))],
        [`${name}3`, painting(1600, 330, road(chapter, mood))],
      ]
    }),
  ),
  imgs: { guaji_beijing: scene('night', { seed: 4 }) },
} satisfies Art
