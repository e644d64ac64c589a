/*
 * Draws the pictures of a pair-matching game and lists them under names that are grouped for the
 * interface, the backgrounds and the effects. Small painters for a tile, a grade and a furnace are
 * the building blocks; the icons use them directly, while the posters, workshops and help diagrams
 * shift the canvas and call them again at another place or size. The material list feeds both the
 * tile icons and the example board in the help, so its order decides the icon numbers and what
 * that board shows.
 */
import { type Art, choice, each, light, painting, scene, veil } from '#art/looks.ts'
import { box, type Canvas, darker, disc, glow, lighter, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { moods } from '#art/paint/moods.ts'
import { crystals, strew, together } from '#art/paint/wilds.ts'
import { cinnabar, gold, indigo, ink, jade, plum } from '#art/style.ts'

/** What goes into the furnace; each tile has its own colour as well as its own shape. */
const materials: readonly (readonly [Motif, string, string])[] = [
  ['herb', '#5da04f', jade.pale],
  ['flame', '#e0662c', cinnabar.pale],
  ['crystal', '#8d5cc0', plum.pale],
  ['drop', '#3f86c4', indigo.pale],
  ['ingot', gold.base, gold.pale],
]

/**
 * Side of a tile in pixels, shared by the icons and the help's board, whose 80 pixel grid
 * therefore leaves gaps of 8.
 */
const TILE = 72

const tile =
  (motif: Motif, color: string, ground: string): Painter =>
  (ctx, w, h) => {
    // The dark slab reaches down to h while the face above it ends at h - 5, so a strip of 5
    // pixels remains visible as the tile's thickness.
    box(ctx, 1, 4, w - 2, h - 4, 10, darker(color, 0.55))
    box(ctx, 1, 1, w - 2, h - 6, 10, wash(ctx, ['#fffdf4', ground], 0, h))
    rim(ctx, 1, 1, w - 2, h - 6, 10, darker(color, 0.2), 2)
    // Raised by 3 because the motif belongs in the middle of the face, which lies higher than the
    // middle of the whole tile.
    drawMotif(ctx, motif, w / 2, h / 2 - 3, w * 0.7, color)
  }

/** A grade on the bar: dark before it is reached. */
const grade =
  (isLit: boolean): Painter =>
  (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, w / 2]
    if (isLit) disc(ctx, x, y, r, glow(ctx, x, y, r, [gold.light, sheer(gold.light, 0)]))
    // This disc is slightly larger than the next one, which leaves a thin edge: at a width of 64,
    // r is 32 and the radii are about 23.7 and 21.1.
    disc(ctx, x, y, r * 0.74, isLit ? gold.deep : ink.black)
    disc(ctx, x, y, r * 0.66, wash(ctx, isLit ? [gold.light, cinnabar.base] : ['#5c5249', '#332c27'], 0, h))
    drawMotif(ctx, 'flame', x, y - 1, r * 0.95, isLit ? '#ffd36a' : '#7d7266')
  }

function furnace(ctx: Canvas, w: number, h: number, motif: Motif, color: string): void {
  const [x, y] = [w / 2, h * 0.5]
  // The glow fades to nothing exactly at the disc's radius, so no hard edge shows. It must come
  // before the motif, which stands in front of it.
  disc(
    ctx,
    x,
    y,
    h * 0.62,
    glow(ctx, x, y, h * 0.62, [sheer('#ffb45c', 0.75), sheer('#ff7a2c', 0.25), sheer('#ff7a2c', 0)]),
  )
  drawMotif(ctx, motif, x, y, h * 0.86, color)
}

/** Embers over a floor where the furnaces stand, to both sides of the board. */
const workshop = (motif: Motif, color: string, seed: number) =>
  scene(
    { ...moods.fire, has: ['embers'], steep: 0.5 },
    {
      seed,
      over: together(
        strew(crystals('#e0803a'), 9, [560, 640], [50, 120]),
        ...[0.19, 0.81].map(
          (at): Painter =>
            (ctx, w, h) => {
              ctx.save()
              // Puts the middle of a 260 wide furnace at the given share of the width. Without the
              // save and restore around it, the second furnace would be shifted by the first one's
              // offset too.
              ctx.translate(w * at - 130, h * 0.5)
              furnace(ctx, 260, 240, 'cauldron', '#a8743c')
              drawMotif(ctx, motif, 130, 10, 80, color)
              ctx.restore()
            },
        ),
      ),
    },
  )

const poster = (motif: Motif, color: string) =>
  painting(300, 260, (ctx, w, h) => {
    furnace(ctx, w, h, 'cauldron', lighter(gold.deep, 0.1))
    drawMotif(ctx, motif, w / 2, h * 0.24, h * 0.4, color)
  })

/** A board with two tiles that a line joins, for the rules. */
const joining: Painter = (ctx, w, h) => {
  // Gives the centre of a cell; column 2 and row 1 are the middle of the picture. At 560 by 280,
  // column 0 of row 0 lies at 120, 60.
  const at = (column: number, row: number) => [w / 2 + (column - 2) * 80, h / 2 + (row - 1) * 80] as const
  // Indices into the materials, five to a row. The first and the fifth are both 0, which makes
  // them the equal pair at the ends of the upper row that the line joins.
  const tiles = [0, 3, 1, 4, 0, 2, 4, 2, 3, 1]
  tiles.forEach((type, index) => {
    const [x, y] = at(index % 5, index < 5 ? 1 : 2)
    const [motif, color, ground] = materials[type]!
    ctx.save()
    ctx.translate(x - TILE / 2, y - TILE / 2)
    tile(motif, color, ground)(ctx, TILE, TILE, { kind: 'blank' })
    ctx.restore()
  })
  // Starts a new path after the tiles, so that the stroke holds just this line. The first lineTo
  // on an empty path only sets the starting point.
  ctx.beginPath()
  // From the left tile up into the empty row 0, across it and down to the right tile: a way with
  // two bends.
  for (const [column, row] of [
    [0, 1],
    [0, 0],
    [4, 0],
    [4, 1],
  ] as const)
    ctx.lineTo(...at(column, row))
  ctx.strokeStyle = '#ffe08a'
  ctx.lineWidth = 8
  ctx.lineJoin = 'round'
  ctx.stroke()
}

const grades: Painter = (ctx, w, h) => {
  box(ctx, w * 0.12, h / 2 - 7, w * 0.76, 14, 7, ink.deep)
  // The filled part ends at 0.12 + 0.38 = 0.5 of the width, which is where mark 2 stands, the last
  // of the three lit ones.
  box(ctx, w * 0.12, h / 2 - 5, w * 0.38, 10, 5, gold.base)
  for (let mark = 0; mark < 5; mark++) {
    ctx.save()
    ctx.translate(w * (0.12 + 0.19 * mark) - 36, h / 2 - 36)
    grade(mark < 3)(ctx, 72, 72, { kind: 'blank' })
    ctx.restore()
  }
}

/** A page of the help: a diagram, 560 by 280, on the dimmed workshop's ground. */
const helpPage = (diagram: Painter) =>
  scene(moods.fire, {
    w: 800,
    h: 360,
    over(ctx, w, h, look) {
      // The suffix a8 adds an opacity of about two thirds, which requires the ink to be a
      // six-digit hex colour.
      box(ctx, 0, 0, w, h, 0, `${ink.black}a8`)
      ctx.translate((w - 560) / 2, (h - 280) / 2)
      diagram(ctx, 560, 280, look)
    },
  })

/** The link game, in which materials are refined in pairs. */
export default {
  'ui/WorldExplore': {
    icon_xiaoyouxi_0: painting(TILE, TILE, () => {}),
    ...each(materials, ([motif, color, ground], index) => [
      `icon_xiaoyouxi_${index + 1}`,
      painting(TILE, TILE, tile(motif, color, ground)),
    ]),
    icon_xiaoyouxi_tdysxiao: painting(64, 64, grade(true)),
    icon_xiaoyouxi_tdysan: painting(64, 64, grade(false)),
    dk_xiaoyouxi_xuanzhong: choice({ w: 80, h: 80 }),
    dk_xiaoyouxi_qipan: veil({ opacity: 58, radius: 18 }),
    dk_xiaoyouxi_zhezhao: veil({ opacity: 90, radius: 18 }),
    dk_xiaoyouxi_xian: painting(
      24,
      12,
      (ctx, w, h) => {
        // Each radius is half of its bar's height, 6 of 12 and 3 of 6, so both bars end in half
        // circles.
        box(ctx, 0, 0, w, h, 6, sheer('#ff9a3c', 0.6))
        box(ctx, 0, 3, w, h - 6, 3, '#fff2c0')
      },
      { borders: [6, 0, 6, 0] },
    ),
    img_xiaoyouxi_danlu: poster('pill', '#e0a860'),
    img_xiaoyouxi_jianlu: poster('sword', '#b9c6cd'),
  },
  others: {
    linkgame_furnace: workshop('pill', '#e0a860', 3),
    linkgame_forge: workshop('sword', '#b9c6cd', 8),
    help_link_tiles: helpPage(joining),
    help_link_grades: helpPage(grades),
  },
  effect: {
    uiEft_lianlian_bao: light('burst', { size: 0.5 }),
    uiEft_teshutb: light('glow', { size: 0.5 }),
    uiEft_lianlian_chu: light('burst', { size: 0.7, color: '#ffb45c' }),
    uiEft_lianlian_tuo: light('orb', { color: '#ffb45c' }),
    uiEft_lianlian_huo: light('fire', { size: 0.4 }),
  },
} satisfies Art
