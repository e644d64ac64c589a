/*
 * Paints the welfare pages' pictures and the medallions for the community links. The scenes share
 * small helpers for stars, moon and figures, and each fills its ground as a plain rectangle, since
 * `framed` cuts the corners and adds the golden rims afterwards. Within a scene the order of calls
 * is the depth: sky first, then buildings and clouds, then the floor, and the people after it.
 */
import { type Art, bubble, medallion, painting, panel } from '#art/looks.ts'
import { box, darker, dice, disc, glow, line, oval, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { drawFigure } from '#art/paint/figureDrawings.ts'
import { hall } from '#art/paint/halls.ts'
import { altar, lantern } from '#art/paint/rooms.ts'
import { cloud, pine } from '#art/paint/scene.ts'
import { cinnabar, gold, indigo, ink, jade, paper, plum } from '#art/style.ts'

/**
 * The two large scenes place their moon, halls and people in fixed pixels of this sheet, so a new
 * size means moving those too.
 */
const SHEET = { w: 1040, h: 600 }

/** A picture in a golden frame. */
const framed =
  (painter: Painter): Painter =>
  (ctx, w, h, look) => {
    ctx.save()
    ctx.beginPath()
    ctx.roundRect(0, 0, w, h, 18)
    // Keeps the inner painter within rounded corners. The restore below lifts the clip again
    // before the rims are drawn.
    ctx.clip()
    painter(ctx, w, h, look)
    ctx.restore()
    rim(ctx, 3, 3, w - 6, h - 6, 16, gold.base, 4)
    rim(ctx, 11, 11, w - 22, h - 22, 11, sheer(gold.light, 0.4), 1.5)
  }

/**
 * Here x and y mark the spot under the figure's feet, where its shadow is centred. Figures are
 * drawn in list order, so a later one covers an earlier one where they overlap.
 */
const figures =
  (people: readonly (readonly [name: string, x: number, y: number, height: number])[]): Painter =>
  ctx => {
    for (const [name, x, y, height] of people) {
      // The shadow grows with the figure: a height of 220 gives radii of 66 and 11. It is drawn
      // first so that it lies beneath.
      oval(ctx, x, y, height * 0.3, height * 0.05, sheer(ink.black, 0.35))
      ctx.save()
      ctx.translate(x, y)
      drawFigure(ctx, name, height)
      ctx.restore()
    }
  }

function drawStars(ctx: Parameters<Painter>[0], w: number, h: number, count: number): void {
  // The count is also the seed, so skies with 70 and 50 stars differ in pattern, not just in
  // number.
  const roll = dice(count)
  for (let star = 0; star < count; star++) disc(ctx, roll() * w, roll() * h, 0.6 + roll() * 1.6, sheer('#fff', 0.7))
}

function drawMoon(ctx: Parameters<Painter>[0], x: number, y: number, radius: number): void {
  // The halo reaches 2.4 times the radius, 168 for a moon of 70, and goes under the disc so that
  // the moon's edge stays crisp.
  disc(ctx, x, y, radius * 2.4, glow(ctx, x, y, radius * 2.4, [sheer('#fff3cf', 0.5), sheer('#fff3cf', 0)]))
  disc(ctx, x, y, radius, '#fff6dc')
}

/** A moonlit night at the altar where heroes are called. */
const altarNight: Painter = (ctx, w, h, look) => {
  box(ctx, 0, 0, w, h, 0, wash(ctx, ['#1b1740', '#4a3a78', '#b77a8c'], 0, h))
  // Passing half the height keeps the stars out of the lower half.
  drawStars(ctx, w, h * 0.5, 70)
  drawMoon(ctx, 700, 120, 70)
  hall(ctx, 780, 296, 320, 2, plum.base)
  for (const [x, y, wide] of [
    [200, 250, 520],
    [620, 296, 700],
    [980, 262, 420],
  ] as const) {
    cloud(ctx, x, y, wide, '#e7c7d8')
  }
  // Drawn after the clouds, so it cuts them off at y = 300 and gives the floor a straight far
  // edge. Its height overshoots the sheet, and the excess falls outside.
  box(ctx, 0, 300, w, h, 0, wash(ctx, ['#3a2a52', '#1d1632'], 300, h))
  altar(ctx, 890, 290, 170)
  // Shares the altar's x and stands 7 below its y, and comes later so that it appears in front.
  figures([['change', 890, 297, 220]])(ctx, w, h, look)
}

/** Friends who meet under lanterns. */
const gathering: Painter = (ctx, w, h, look) => {
  box(ctx, 0, 0, w, h, 0, wash(ctx, ['#16324a', '#3c6a74', '#e2a25e'], 0, h))
  drawStars(ctx, w, h * 0.4, 50)
  hall(ctx, 300, 420, 520, 2, jade.deep)
  box(ctx, 0, 424, w, h, 0, wash(ctx, ['#5a4434', '#2d211a'], 424, h))
  for (const [x, y] of [
    [60, 70],
    [170, 46],
    [430, 46],
    [540, 72],
  ] as const) {
    line(ctx, `M${x} 0V${y}`, gold.deep, 2)
    lantern(ctx, x, y + 16, 18)
  }
  // All four stand in the left part of the sheet, from x = 110 to 540, under the lanterns and
  // before the hall.
  figures([
    ['shennong', 110, 520, 200],
    ['nezha', 250, 540, 200],
    ['jingwei', 400, 536, 200],
    ['kuafu', 540, 530, 230],
  ])(ctx, w, h, look)
}

/** A study in which a hero waits for the player's opinion. */
const study =
  (name: string, color: string): Painter =>
  (ctx, w, h, look) => {
    // Wall, pine and frame of light derive from the one `color`, so a new study needs only a name
    // and a colour.
    box(ctx, 0, 0, w, h, 0, wash(ctx, [darker(color, 0.55), color, darker(color, 0.35)], 0, h))
    drawMoon(ctx, w * 0.68, 130, 60)
    pine(ctx, 60, h - 90, 320, darker(color, 0.6))
    cloud(ctx, w / 2, 250, 360, paper.light)
    box(ctx, 0, h - 96, w, 96, 0, wash(ctx, ['#6a4a30', '#3a281c'], h - 96, h))
    figures([[name, w / 2, h - 50, 340]])(ctx, w, h, look)
    drawMotif(ctx, 'scroll', w - 66, h - 60, 74, paper.light)
  }

/**
 * The first motif ends up furthest right, because the row is laid out from the right edge.
 */
const HARVEST: readonly Motif[] = ['coins', 'jade', 'pill', 'herb', 'ticket', 'crystal', 'scroll', 'ingot']

/** Green silk on which the day's harvest lies. */
const harvest: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 0, wash(ctx, [jade.base, jade.deep], 0, h))
  for (const [index, motif] of HARVEST.entries()) {
    // On a sheet 1040 wide the first lies at 986 and the eighth at 552, which leaves the left half
    // free.
    const x = w - 54 - 62 * index
    // Odd places sit 8 below the middle in gold and even ones 6 above it in jade, so the row
    // zigzags.
    drawMotif(ctx, motif, x, h / 2 + (index % 2 ? 8 : -6), 58, index % 2 ? gold.base : jade.light)
  }
}

/** The welfare pages: logins, the day's harvest, surveys, and the community outside the game. */
export default {
  'ui/welfare': {
    dk_denglu: painting(SHEET.w, SHEET.h, framed(altarNight)),
    dk_denglu_tian: panel({ plain: true, color: '#2b2148', accent: '#8a76b8' }),
    dk_qun: painting(SHEET.w, SHEET.h, framed(gathering)),
    dk_shouhuo: painting(SHEET.w, 92, framed(harvest)),
    dk_fenxiang: bubble({ tail: 'middle' }),
    img_wenjuan1: painting(380, 580, framed(study('change', indigo.base))),
    img_wenjuan2: painting(380, 580, framed(study('ziya', '#a86a4a'))),
  },
  'ui/laXinActy': {
    img_gongzhonghao: medallion('scroll', { w: 84, h: 84, color: jade.deep, accent: gold.light }),
    img_shipinhao: medallion('drum', { w: 84, h: 84, color: cinnabar.deep, accent: gold.light }),
    img_luntan: medallion('people', { w: 84, h: 84, color: indigo.deep, accent: gold.light }),
    img_kefu: medallion('letter', { w: 84, h: 84, color: plum.deep, accent: gold.light }),
  },
} satisfies Art
