/*
 * Paints the whole world map as one picture, from the sea upwards: land, rivers, roads, then
 * mountains and wonders, and at last the title, the compass and the frame. Regions are given from
 * the middle with y upwards, and onPicture turns them into canvas points, which colour the ground,
 * lead the roads and keep the mountains away from strongholds. The coast and the test for land
 * share one outline. One seeded roll passes through the ground and then the mountains, so the
 * order of these steps is part of the picture.
 */
import { type Art, painting } from '#art/looks.ts'
import {
  box,
  type Canvas,
  darker,
  dice,
  disc,
  fill,
  glow,
  letter,
  lighter,
  line,
  mix,
  type Painter,
  rim,
  ring,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { hall, tower } from '#art/paint/halls.ts'
import { crag, mist } from '#art/paint/rocks.ts'
import { pine } from '#art/paint/scene.ts'
import { boulder, crystals, type Prop, pool, spark, tree } from '#art/paint/wilds.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, paper } from '#art/style.ts'
import { MAP_SIZE, regions } from '#assets/data/features/worldMap/regions.ts'

// The world as an old map shows it: silk and ink, with the sea around the land.

type Place = readonly [x: number, y: number]

const { width: W, height: H } = MAP_SIZE
/**
 * Canvas y grows downwards, hence the minus: the title's [-1420, -690] lands left of the middle
 * and 690 below it.
 */
const onPicture = ([x, y]: Place): [number, number] => [W / 2 + x, H / 2 - y]
const homes = regions.map(region => onPicture(region.at))

/** By region: the colour of its ground, and what its mountains are made of. */
export const grounds: readonly (readonly [ground: string, rock: string])[] = [
  ['#e8b978', '#a8704a'],
  ['#b9c98a', '#5f8a5c'],
  ['#a9c48e', '#4d7a58'],
  ['#a8c8b4', '#4f8580'],
  ['#c9cf8e', '#6f8a4e'],
  ['#d8bd8c', '#8f6a4a'],
  ['#b3a6b8', '#5d5070'],
  ['#c6b7b0', '#7a5560'],
  ['#dfe6e6', '#6f8fa4'],
  ['#e3c890', '#a5834f'],
  ['#b9bcc4', '#525c70'],
]

/** How far the land reaches from the middle, in a direction. */
function reach(angle: number): number {
  // Whole multiples of the angle make the outline meet itself after a full turn, and let coast
  // count from 0 while isLand gets angles from -π. The bays add up to 0.1 at most, so the reach
  // stays between 0.9 and 1.1.
  const bays = 0.05 * Math.sin(5 * angle + 1) + 0.035 * Math.sin(9 * angle + 2.2) + 0.015 * Math.sin(23 * angle)
  return 1 + bays
}

function coast(ctx: Canvas, grow: number): void {
  ctx.beginPath()
  for (let step = 0; step < 360; step++) {
    // The path is left on the canvas for the caller. Since grow is added after the scaling, it
    // widens the land by pixels, not by a share of its size.
    const angle = (step * Math.PI) / 180
    ctx.lineTo(
      W / 2 - 30 + Math.cos(angle) * (1520 * reach(angle) + grow),
      H / 2 + Math.sin(angle) * (815 * reach(angle) + grow),
    )
  }
  ctx.closePath()
}

const isLand = (x: number, y: number) => {
  // Undoes the centre and the half axes of coast, so the 30, 1520 and 815 must be changed in both.
  // Due east the coast lies about 1627 out, but land counts only up to about 1513, which keeps the
  // mountains off the shore.
  const [dx, dy] = [(x - W / 2 + 30) / 1520, (y - H / 2) / 815]
  return Math.hypot(dx, dy) < reach(Math.atan2(dy, dx)) * 0.93
}

function sea(ctx: Canvas): void {
  box(ctx, 0, 0, W, H, 0, wash(ctx, ['#7fa9b0', '#8db7b6', '#6f9ca8'], 0, H))
  ctx.strokeStyle = sheer(indigo.deep, 0.22)
  ctx.lineWidth = 1.6
  // scales of waves, as on old maps
  for (let row = 0; row * 17 < H + 40; row++) {
    // Odd rows start half a scale to the left, so that the arcs sit between those of the row
    // above.
    for (let x = row % 2 ? 0 : -26; x < W; x += 52) {
      for (const radius of [26, 18, 10]) {
        ctx.beginPath()
        ctx.arc(x + 26, row * 17 + 12, radius, Math.PI, 2 * Math.PI)
        ctx.stroke()
      }
    }
  }
  // Widest first. The bands overlap, so the water grows paler in three steps towards the shore.
  for (const [grow, opacity] of [
    [46, 0.16],
    [30, 0.22],
    [14, 0.35],
  ] as const) {
    coast(ctx, grow)
    ctx.fillStyle = sheer('#e6f2ea', opacity)
    ctx.fill()
  }
}

function ground(ctx: Canvas, roll: () => number): void {
  coast(ctx, 0)
  ctx.fillStyle = wash(ctx, ['#e3dcc0', '#e9dcb6', '#dfd3aa'], 0, H)
  ctx.fill()
  ctx.save()
  // Filling keeps the path, so the coast just filled serves as the clip for the colours and the
  // brush marks.
  ctx.clip()
  for (const [index, [x, y]] of homes.entries()) {
    const color = grounds[index]![0]
    disc(ctx, x, y, 430, glow(ctx, x, y, 430, [sheer(color, 0.95), sheer(color, 0.7), sheer(color, 0)]))
  }
  // brush marks of the silk
  for (let mark = 0; mark < 900; mark++) {
    // A mark takes five rolls, so the 900 use up 4500 before the mountains begin. Another number
    // of marks would move the mountains as well.
    const [x, y, long] = [roll() * W, roll() * H, 14 + roll() * 46]
    line(ctx, `M${x} ${y}q${long / 2} ${-3 + roll() * 6} ${long} 0`, sheer(ink.soft, 0.07), 1 + roll() * 2)
  }
  ctx.restore()
  // Traced again after the clip is lifted; inside it the outer half of the line would be cut off.
  coast(ctx, 0)
  ctx.strokeStyle = sheer(ink.soft, 0.75)
  ctx.lineWidth = 3
  ctx.stroke()
}

const RIVERS = [
  ['M1270 560C1420 700 1330 800 1560 880S1900 760 2120 900S2420 1040 2780 980S3080 1010 3240 960', '#d9b46a'],
  ['M1330 620C1180 820 1400 980 1330 1190S1480 1420 1420 1760', '#7fb0bd'],
  ['M560 900C760 1010 700 1180 900 1290S820 1480 960 1640', '#c98f6a'],
] as const

function rivers(ctx: Canvas): void {
  ctx.lineCap = ctx.lineJoin = 'round'
  for (const [path, color] of RIVERS) {
    // From wide to narrow, which leaves a dark bank of 2.5 on either side and a gleam in the
    // middle.
    line(ctx, path, sheer(darker(color, 0.45), 0.55), 19)
    line(ctx, path, color, 14)
    line(ctx, path, sheer('#ffffff', 0.35), 3)
  }
}

/** From each stronghold to the next, as the player takes them. */
function roads(ctx: Canvas): void {
  ctx.lineCap = 'round'
  // The last stronghold has no next one, so it is left out and index + 1 stays within the list.
  for (const [index, [x, y]] of homes.slice(0, -1).entries()) {
    const [toX, toY] = homes[index + 1]!
    const bend = index % 2 ? 60 : -60
    const path = `M${x} ${y + 30}Q${(x + toX) / 2 + bend} ${(y + toY) / 2 + bend} ${toX} ${toY + 30}`
    // Dashes stay set on the canvas. The pale bed must be solid, so they are cleared on each
    // round, and once more at the end for whatever is drawn later.
    ctx.setLineDash([])
    line(ctx, path, sheer(paper.light, 0.65), 12)
    ctx.setLineDash([16, 15])
    line(ctx, path, sheer(cinnabar.deep, 0.75), 5)
  }
  ctx.setLineDash([])
}

const standing =
  (prop: Prop, high: number, seed = 7) =>
  (ctx: Canvas, x: number, y: number) => {
    ctx.save()
    ctx.translate(x, y)
    ctx.scale(high / 100, high / 100)
    // Props are drawn 100 high with their foot at the origin, so 250 scales by 2.5. Their own dice
    // leave the shared roll alone, and a new wonder doesn't shift the mountains.
    prop(ctx, dice(seed))
    ctx.restore()
  }

/** What makes a region known, beside its stronghold. */
const wonders: readonly (readonly [at: Place, (ctx: Canvas, x: number, y: number) => void])[] = [
  // the tree in which the ten suns rest
  [
    [1390, 30],
    (ctx, x, y) => {
      standing(tree('#6b3f26', '#d98a3e'), 250)(ctx, x, y)
      for (let sun = 0; sun < 10; sun++) {
        // Two rows of five, with odd suns 16 lower. Sun 7 hangs at x, 196 above the foot of the
        // tree.
        const [at, up] = [x - 90 + (sun % 5) * 45, y - 150 - Math.floor(sun / 5) * 62 + (sun % 2) * 16]
        standing(spark(cinnabar.light), 18)(ctx, at, up)
      }
    },
  ],
  [[1060, -420], standing(tree('#5a4632', '#e38a70'), 130, 3)],
  [[-70, -660], standing(pool('#5fa3ad'), 190)],
  [[-480, -470], standing(pool('#5fa3ad'), 150)],
  [[250, -20], standing(tree('#6a5232', '#6f9a55'), 300, 11)],
  [[800, 200], standing(boulder('#a07a55'), 90)],
  [[1130, 640], standing(tree('#4a3440', '#e9a7b0'), 210, 5)],
  [[470, 690], (ctx, x, y) => hall(ctx, x, y, 90, 2, cinnabar.deep)],
  [[-180, 560], (ctx, x, y) => hall(ctx, x, y, 170, 3, indigo.deep)],
  [[-560, 500], standing(crystals('#a9d4e4'), 90)],
  [[-1040, -300], (ctx, x, y) => tower(ctx, x, y, 120, 3, '#c9a468', '#8a5a2f')],
  // the pillar of heaven that was broken
  [[-1370, 560], (ctx, x, y) => void crag(ctx, x, y, 170, 330, '#4a5266', 91)],
]

/**
 * A drawing put off until mountains and wonders can be sorted together; y is where it stands.
 */
interface Thing {
  y: number
  draw(): void
}

const MOUNTAINS = 210
const CLEAR_OF = { homeX: 165, homeY: 120 }

function mountains(ctx: Canvas, roll: () => number): Thing[] {
  const things: Thing[] = []
  // Random spots are tried until enough have been found. The limit on tries ends the search when
  // the land is too full, and then there are fewer mountains.
  for (let tries = 0; things.length < MOUNTAINS && tries < 4000; tries++) {
    const [x, y] = [roll() * W, 90 + roll() * (H - 150)]
    // Keeps a box around each home free, 165 to either side, from 100 above to 140 below.
    const isFree = homes.every(
      ([hx, hy]) => Math.abs(x - hx) > CLEAR_OF.homeX || Math.abs(y - 20 - hy) > CLEAR_OF.homeY,
    )
    if (!isLand(x, y) || !isFree) continue
    const distances = homes.map(([hx, hy]) => Math.hypot(hx - x, hy - y))
    // The nearest home decides the rock, so the ranges change colour about halfway between two
    // strongholds.
    const region = distances.indexOf(Math.min(...distances))
    const rock = grounds[region]![1]
    const [kind, size, seed] = [roll(), roll(), things.length + 3]
    things.push({
      y,
      draw: () => {
        if (kind < 0.55) {
          crag(ctx, x, y, 110 + size * 130, 60 + size * 95, rock, seed)
          mist(ctx, x, y, 170 + size * 90, 30, 0.5)
        } else {
          // Three to six pines: a size of 0.5 gives five. The remainders vary their depth and
          // height without using the shared roll.
          const count = 3 + Math.floor(size * 4)
          const leaf = mix(rock, jade.deep, 0.45)
          for (let one = 0; one < count; one++)
            pine(ctx, x + one * 17 - 30, y + (one % 3) * 8, 34 + ((one * 13) % 18), leaf)
        }
      },
    })
  }
  return things
}

const CARTOUCHE: Place = [-1420, -690]
const COMPASS: Place = [1490, 740]

function title(ctx: Canvas): void {
  const [x, y] = onPicture(CARTOUCHE)
  box(ctx, x - 62, y - 165, 124, 330, 12, sheer(paper.light, 0.94))
  rim(ctx, x - 62, y - 165, 124, 330, 12, ink.base, 4)
  rim(ctx, x - 52, y - 155, 104, 310, 8, gold.base, 2)
  for (const [index, sign] of [...'山海图'].entries()) {
    letter(ctx, sign, x, y - 92 + index * 92, { size: 78, fill: ink.black, font: fonts.brush })
  }
}

function compass(ctx: Canvas): void {
  const [x, y] = onPicture(COMPASS)
  disc(ctx, x, y, 86, sheer(paper.light, 0.9))
  ring(ctx, x, y, 84, ink.base, 3)
  ring(ctx, x, y, 60, gold.base, 2)
  ctx.save()
  ctx.translate(x, y)
  // The canvas turns by 45 degrees after each point, so even ones are the long points to the four
  // quarters. The letters wait until the turn is undone and stand upright.
  for (let point = 0; point < 8; point++) {
    fill(ctx, `M0 0L8 -14L0 ${point % 2 ? -36 : -58}Z`, cinnabar.base)
    fill(ctx, `M0 0L-8 -14L0 ${point % 2 ? -36 : -58}Z`, lighter(cinnabar.base, 0.45))
    ctx.rotate(Math.PI / 4)
  }
  ctx.restore()
  for (const [sign, dx, dy] of [
    ['北', 0, -71],
    ['南', 0, 73],
    ['东', 72, 1],
    ['西', -72, 1],
  ] as const)
    letter(ctx, sign, x + dx, y + dy, { size: 20, fill: ink.black, font: fonts.brush })
}

const land: Painter = ctx => {
  // The ground has to roll before the mountains do; swapping the two would change both.
  const roll = dice(1911)
  sea(ctx)
  ground(ctx, roll)
  rivers(ctx)
  roads(ctx)
  const things = mountains(ctx, roll)
  for (const [at, draw] of wonders) {
    const [x, y] = onPicture(at)
    things.push({ y, draw: () => draw(ctx, x, y) })
  }
  // What stands lower on the picture is nearer and comes later, so it covers what is behind it. At
  // equal y a wonder follows a mountain, as the sort keeps their order.
  for (const { draw } of things.sort((one, other) => one.y - other.y)) draw()
  title(ctx)
  compass(ctx)
  rim(ctx, 0, 0, W, H, 0, ink.deep, 28)
  rim(ctx, 18, 18, W - 36, H - 36, 0, gold.base, 4)
}

export default { imgs: { img_dashijie_ditu: painting(W, H, land) } } satisfies Art
