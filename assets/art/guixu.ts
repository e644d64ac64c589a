/*
 * Paints the tower of rock that is climbed storey by storey, with its buttons, help pages,
 * backdrop and gate effect. The repeatable block and the summit come from the same rock function
 * and share the width and the point where the dashed path crosses the edge, so that they can be
 * stacked. The ledge serves both as a picture of its own and as the ground of the help pages. The
 * gate effect moves two layers through three plays, each of which starts from the pose it needs to
 * follow the one before.
 */
import { collage } from '#art/collage.ts'
import { type Art, each, light, medallion, painting, scene, stamp, tag, veil } from '#art/looks.ts'
import {
  box,
  darker,
  dice,
  disc,
  fill,
  glow,
  lighter,
  line,
  oval,
  type Painter,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { hall } from '#art/paint/halls.ts'
import { crystals, floatingRock, place, pool, spark, strew, together } from '#art/paint/wilds.ts'
import { cinnabar, gold, grey, indigo, jade, plum } from '#art/style.ts'
import { towerMoods } from './towerGrounds.ts'

const ROCK = '#24505c'
/**
 * The rock is centred on half of this width and not on the canvas, so a picture that uses it has
 * to be this wide.
 */
const WIDTH = 560
/** Where the path of a block turns, from its middle and its lower edge; the prefab places the storeys there. */
const TURNS = [
  [-130, 75],
  [10, 225],
  [140, 375],
  [80, 525],
  [-60, 675],
] as const

/** A pillar of rock between two ragged sides; upper and lower edge join. */
function rock(ctx: Parameters<Painter>[0], height: number, peak = 0): void {
  // The dice are seeded with the height, so the ragged shape belongs to the height: block and
  // summit differ, and a new height also means a new outline.
  const roll = dice(height)
  const steps = Math.round(height / 50)
  // Both sides draw from the same dice, the left one first, so they are not mirrored. Inner points
  // lie 218 to 258 from the middle, while the first and last are held at 232; without this, the
  // edges of stacked blocks would not meet.
  const side = (way: number) =>
    Array.from({ length: steps + 1 }, (_, i) => {
      const isEdge = i === 0 || i === steps
      // Narrows the upper three fifths, most at the top. For the summit, with 8 steps and a peak
      // of 130, the top point lies 102 from the middle, the fifth about 210 before its random
      // shift, and from the sixth on nothing is taken off. The lower edge therefore still fits a
      // block.
      const narrowed = peak && i < steps * 0.6 ? (1 - i / (steps * 0.6)) * peak : 0
      return [WIDTH / 2 + way * (232 + (isEdge ? 0 : roll() * 40 - 14) - narrowed), (height * i) / steps] as const
    })
  // The right side is reversed so that the outline runs down on the left and up on the right;
  // otherwise it would cross itself.
  const outline = [...side(-1), ...side(1).reverse()].map(point => point.join(' ')).join('L')
  // The shading runs across with fixed ends, so it carries on unbroken from one piece to the next.
  fill(ctx, `M${outline}Z`, wash(ctx, [darker(ROCK, 0.45), lighter(ROCK, 0.12), darker(ROCK, 0.5)], 30, 530, true))
  for (let i = 0; i < steps * 2; i++) {
    const [x, y] = [90 + roll() * 380, 30 + roll() * (height - 60)]
    line(ctx, `M${x} ${y}l${roll() * 30 - 15} ${26 + roll() * 40}`, sheer(darker(ROCK, 0.6), 0.4), 3)
  }
}

function ledge(ctx: Parameters<Painter>[0], x: number, y: number, w = 150): void {
  // The darker oval lies 12 lower and shows as the ledge's thickness; y is the middle of its upper
  // face. At y 18 the ledge spans 1 to 47 and just fits its own picture, which is 48 high.
  oval(ctx, x, y + 12, w / 2, 17, darker(ROCK, 0.55))
  oval(ctx, x, y, w / 2, 17, wash(ctx, ['#c8e4dc', '#6fa8a4'], y - 17, y + 17))
  oval(ctx, x, y - 1, w / 2 - 12, 11, sheer('#eefaf4', 0.4))
}

const block = painting(WIDTH, 750, (ctx, _w, h) => {
  rock(ctx, h)
  // TURNS counts upwards from the lower edge and the canvas counts downwards. The first turn,
  // [-130, 75], becomes x 150 and y 685, where 10 of it puts the path a little lower than the
  // storey's point.
  const points = TURNS.map(([x, y]) => [WIDTH / 2 + x, h - y + 10] as const)
  // The path enters and leaves at x 185, so it runs on through stacked blocks. The summit's path
  // starts at the same x; change both together.
  const way = [[WIDTH / 2 - 95, h], ...points, [WIDTH / 2 - 95, 0]].map(point => point.join(' ')).join('L')
  ctx.setLineDash([9, 9])
  line(ctx, `M${way}`, sheer('#dff4ea', 0.75), 12)
  // The dash pattern stays on the context until it is cleared, and later lines would be dashed
  // too.
  ctx.setLineDash([])
})

const summit = painting(WIDTH, 420, (ctx, w, h, look) => {
  rock(ctx, h, 130)
  disc(ctx, w / 2, 130, 150, glow(ctx, w / 2, 130, 150, [sheer('#c8fff0', 0.5), sheer('#c8fff0', 0)]))
  hall(ctx, w / 2, 208, 240, 3, jade.base)
  for (const at of [0.2, 0.8]) place(crystals('#e88a8a'), at, 250, 60)(ctx, w, h, look)
  ctx.setLineDash([9, 9])
  line(ctx, `M${w / 2 - 95} ${h}L${w / 2} 312`, sheer('#dff4ea', 0.75), 12)
  ctx.setLineDash([])
})

const button = (motif: Motif, color: string) => medallion(motif, { w: 68, h: 68, color })

/** Half of the whirl that closes over the screen. */
const whirl = painting(1000, 1000, (ctx, w, h) => {
  disc(ctx, w / 2, h / 2, 498, glow(ctx, w / 2, h / 2, 498, ['#0a1828', '#12344c', '#1f6478', sheer('#4f9aa4', 0)]))
  ctx.translate(w / 2, h / 2)
  // Nine arms, each 40 degrees on from the last. An arm ends about 484 from the middle, just
  // inside the disc's radius of 498.
  for (let arm = 0; arm < 9; arm++) {
    line(ctx, 'M60 0Q180 120 130 260T300 380', sheer('#c8fff0', 0.32), 9)
    ctx.rotate((2 * Math.PI) / 9)
  }
})
const dark = painting(64, 64, (ctx, w, h) => box(ctx, 0, 0, w, h, 0, '#081420'))
/**
 * The plays name their layers by these keys. The dark square is only 64 wide and is stretched by
 * 30 and 16 to 1920 by 1024. The whirl ends guochang at size 1.9 and 200 degrees; daiji starts
 * there and turns to 560, one full round, so it can repeat without a jump, and kaiqi opens from
 * the same pose.
 */
const gateLayers = { dark: { picture: dark }, whirl: { picture: whirl } }

/** A page of the help: the abyss, and in it some ledges with what stands on them. */
const helpPage = (...things: [Motif, string][]) =>
  scene(towerMoods.abyss, {
    w: 560,
    h: 280,
    over(ctx, w) {
      for (const [index, [motif, color]] of things.entries()) {
        // Equal columns, each 50 higher than the one before: three things on a page 560 wide stand
        // at about x 93, 280 and 467 and y 220, 170 and 120.
        const [x, y] = [(w * (index + 0.5)) / things.length, 220 - 50 * index]
        // Joins the previous ledge to this one, so the first has none. It is drawn before this
        // ledge, which then covers the end of the line.
        if (index) line(ctx, `M${x - w / things.length + 50} ${y + 44}L${x - 60} ${y + 6}`, sheer('#dff4ea', 0.8), 6)
        ledge(ctx, x, y)
        drawMotif(ctx, motif, x, y - 46, 84, color)
      }
    },
  })

/** The Guixu tower and the windows around it. */
export default {
  'ui/guixu': {
    img_pata_shanti: block,
    img_pata_shanding: summit,
    img_pata_shitai: painting(150, 48, (ctx, w) => ledge(ctx, w / 2, 18)),
    dk_pata_censhu: veil({ w: 96, h: 28, opacity: 70, radius: 8 }),
    dk_pata_xiaoboss: tag(cinnabar.base, { w: 108, h: 30 }),
    icon_pata_shouling: tag(cinnabar.base, { text: '首领' }),
    bq_pata_tongguan: stamp('已通关', { color: jade.base }),
    bq_pata_zhan: painting(44, 44, (ctx, w, h) => {
      disc(ctx, w / 2, h / 2, 21, cinnabar.base)
      drawMotif(ctx, 'sword', w / 2, h / 2, 32, '#f4ead0')
    }),
    bq_pata_paiming: tag(gold.deep, { w: 48, h: 24 }),
    ...each(
      [
        ['btn_jjc_paihangbang', 'crown', indigo.deep],
        ['btn_jjc_shop', 'bag', plum.deep],
        ['btn_pata_yxlb', 'people', jade.deep],
        ['btn_tongguanjilu_pata', 'scroll', '#5a4632'],
        ['btnFund', 'ingot', cinnabar.deep],
        ['activity', 'chest', gold.deep],
        ['btn_guaji_jiangli', 'gem', plum.deep],
      ] as const,
      ([name, motif, color]) => [name, button(motif, color)],
    ),
    dk_pata_ta: painting(210, 96, (ctx, w, h) => {
      box(ctx, 0, 0, w, h, 10, wash(ctx, ['#2f6480', '#173648'], 0, h))
      hall(ctx, w - 52, h - 8, 76, 3, jade.base)
    }),
    dk_pata_tahui: painting(210, 96, (ctx, w, h) => {
      // Same places and sizes as in dk_pata_ta, only in grey, so one can replace the other without
      // anything moving.
      box(ctx, 0, 0, w, h, 10, wash(ctx, ['#77757a', '#4c4a50'], 0, h))
      hall(ctx, w - 52, h - 8, 76, 3, grey)
    }),
  },
  others: {
    help_guixu_climb: helpPage(['boots', '#c8a070'], ['sword', '#d8e0e8'], ['banner', cinnabar.base]),
    help_guixu_idle: helpPage(['hourglass', gold.base], ['gem', plum.base], ['bag', '#c8a070']),
    help_guixu_boss: helpPage(['paw', cinnabar.base], ['chest', gold.base], ['mountain', jade.light]),
  },
  imgs: {
    bg_guixu: scene(towerMoods.abyss, {
      h: 1100,
      seed: 4,
      over: together(
        strew(floatingRock('#2a5a70'), 6, [180, 620], [50, 130]),
        strew(pool('#6fc0cc'), 6, [930, 1080], [60, 120]),
        strew(spark('#a8f0ff'), 46, [60, 900], [2, 7]),
      ),
    }),
  },
  effect: {
    uiEft_guixu_lingqu: light('glow', { color: '#ffe2a0' }),
    patakaiqi: collage('patakaiqi', gateLayers, {
      guochang: {
        seconds: 1.2,
        moves: {
          dark: { stretch: '0:30,16', fade: '0:0 .6:1' },
          whirl: { stretch: '0:.2,.2 1:1.9,1.9', turn: '0:0 1:200', fade: '0:0 .3:1' },
        },
      },
      daiji: {
        seconds: 8,
        moves: { dark: { stretch: '0:30,16' }, whirl: { stretch: '0:1.9,1.9', turn: '0:200 1:560', steady: true } },
      },
      kaiqi: {
        seconds: 1,
        moves: {
          dark: { stretch: '0:30,16', fade: '0:1 .5:0' },
          whirl: { stretch: '0:1.9,1.9 1:4,4', turn: '0:200 1:300', fade: '0:1 1:0' },
        },
      },
    }),
  },
} satisfies Art
