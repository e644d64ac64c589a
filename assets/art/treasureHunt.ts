/*
 * Paints the board of a digging game and gathers it, with its icons, backdrop and effects, in one
 * table keyed by folder and then by picture name. Slab, pit and marker are drawn from one tile
 * size, so that they can lie exactly over each other. Arrow and marker go into the table only as
 * layers of a collage, whose animations turn, swell or fade them. Medallions, rows and lights come
 * ready from the shared looks and differ just in motif, colour and size.
 */
import { collage } from '#art/collage.ts'
import { type Art, item, light, medallion, painting, row, scene } from '#art/looks.ts'
import { box, darker, fill, lighter, rim, sheer, wash } from '#art/paint/brush.ts'
import { boulder, column, crystals, stele, strew, together, tree } from '#art/paint/wilds.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'

/**
 * Slab and pit are this wide and high. The insets in their painters are fixed numbers and don't
 * grow with it: at 88 the innermost square of the slab is 88 - 52 = 36 wide, and at 52 nothing
 * would be left of it.
 */
const TILE = 88
const STONE = '#b8a27c'
const EARTH = '#4a3826'

/** A slab with a carved square, as it lies in the ruin's floor. */
const slab = painting(TILE, TILE, (ctx, w, h) => {
  box(ctx, 1, 1, w - 2, h - 2, 8, wash(ctx, [lighter(STONE, 0.22), STONE, darker(STONE, 0.22)], 0, h))
  rim(ctx, 2, 2, w - 4, h - 4, 7, sheer(darker(STONE, 0.55), 0.7), 2)
  rim(ctx, 14, 14, w - 28, h - 28, 5, sheer(darker(STONE, 0.4), 0.6), 3)
  rim(ctx, 26, 26, w - 52, h - 52, 3, sheer(darker(STONE, 0.4), 0.35), 2)
})

/** What is left where a slab was dug up. */
const pit = painting(TILE, TILE, (ctx, w, h) => {
  // The wash runs from dark to light, against the slab's light to dark, so that the upper edge
  // seems to throw its shadow into the hole. The box has the slab's outline, so one can replace
  // the other without a jump.
  box(ctx, 1, 1, w - 2, h - 2, 8, wash(ctx, [darker(EARTH, 0.45), EARTH], 0, h))
  rim(ctx, 2, 2, w - 4, h - 4, 7, sheer('#17120e', 0.6), 3)
})

const floor = painting(596, 596, (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 18, wash(ctx, ['#5a4630', '#382a1c'], 0, h))
  rim(ctx, 3, 3, w - 6, h - 6, 16, gold.base, 3)
  rim(ctx, 10, 10, w - 20, h - 20, 12, sheer(gold.light, 0.4), 1.5)
})

/**
 * Drawn around the origin, 44 wide and 48 high with the tip upwards, so that scaling shrinks it
 * towards its own middle.
 */
const ARROW = 'M0 -24L22 4H9V24H-9V4H-22Z'

const arrow = painting(64, 64, ctx => {
  // The origin has to move to the middle of the picture before the first fill. The second, smaller
  // arrow then leaves a dark edge around itself: its tip lies at 24 * 0.82, about 20, instead of
  // 24.
  ctx.translate(32, 32)
  fill(ctx, ARROW, darker(cinnabar.deep, 0.3))
  ctx.scale(0.82, 0.82)
  fill(ctx, ARROW, lighter(cinnabar.base, 0.2))
})

/** A bright frame: where the piece is for a moment. */
const marker = painting(TILE + 8, TILE + 8, (ctx, w, h) => {
  // The margin of 4 takes up the 8 that the picture is larger than a tile, so the box is 88 wide
  // again and fits the slab.
  box(ctx, 4, 4, w - 8, h - 8, 10, sheer(gold.light, 0.45))
  rim(ctx, 4, 4, w - 8, h - 8, 10, '#fff6d0', 5)
})

/**
 * The angle is the same at both ends, so the arrow stands still in its direction while it swells
 * by 14 percent. It ends at the size it began with and can repeat without a jump.
 */
const pointing = (turn: number) => ({
  seconds: 1,
  moves: { arrow: { turn: `0:${turn} 1:${turn}`, stretch: '0:1,1 .5:1.14,1.14 1:1,1' } },
})

const tileEffects = collage(
  'uiEft_wb_dikuai',
  { arrow: { picture: arrow }, marker: { picture: marker } },
  {
    shang: pointing(0),
    zuo: pointing(90),
    xia: pointing(180),
    you: pointing(-90),
    yidong: { seconds: 0.6, moves: { marker: { fade: '0:1 .4:.8 1:0' } } },
  },
)

/**
 * Materials with their outlines, in shared coordinates. The lit shape lies inside the steel one
 * and therefore comes after it.
 */
const shovel = item([
  ['wood', 'M41 15L47 21L27 41L21 35Z'],
  ['wood', 'M36 8L54 26L50 30L32 12Z'],
  ['steel', 'M14 29L33 48C27 57 16 59 8 56C5 48 6 36 14 29Z'],
  ['lit', 'M15 35L27 47C22 52 16 54 12 52C10 46 11 40 15 35Z'],
])

/** The treasure hunt: a ruin whose floor is dug up slab by slab. */
export default {
  'ui/ActivityTreasureHunting': {
    dk_yijiwabao_qipan: floor,
    img_yijiwabao_dikeng: pit,
    img_yijiwabao_dikuai: slab,
    dk_yijiwabao_cengshu1: row(),
    dk_yijiwabao_cengshu2: row({ chosen: true }),
    btn_yijiwabao_renwu: medallion('scroll', { color: indigo.deep, accent: gold.light }),
    btn_yijiwabao_libao: medallion('bag', { color: cinnabar.deep, accent: gold.light }),
    btn_yijiwabao_shangdian: medallion('coins', { color: plum.deep, accent: gold.light }),
    btn_yijiwabao_dajiang: medallion('chest', { color: jade.deep, accent: gold.light }),
    btn_yijiwabao_gailv: medallion('dish', { w: 44, h: 44, color: jade.deep, accent: gold.light }),
    img_yijiwabao_libao1: medallion('bag', { w: 110, h: 110, color: jade.base, accent: gold.light }),
    img_yijiwabao_libao2: medallion('chest', { w: 110, h: 110, color: indigo.base, accent: gold.light }),
    img_yijiwabao_libao3: medallion('chestopen', { w: 110, h: 110, color: plum.base, accent: gold.light }),
    img_yijiwabao_libao4: medallion('crown', { w: 110, h: 110, color: cinnabar.base, accent: gold.light }),
  },
  icon: {
    Item_123: item('crystal', { color: '#d8b04a' }),
    Item_124: item('jade', { color: gold.base }),
    Item_56500: shovel,
  },
  imgs: {
    bg_yijiwabao: scene('desert', {
      seed: 9,
      over: together(
        strew(column('#b89a6c'), 7, [512, 530], [150, 260]),
        strew(stele('#8a7452'), 5, [515, 550], [60, 110]),
        strew(crystals('#e8c25a'), 8, [520, 690], [30, 60]),
        strew(boulder('#a88a5c'), 9, [540, 700], [24, 60]),
        strew(tree('#5a6a3a'), 3, [512, 530], [110, 160]),
      ),
    }),
  },
  effect: {
    uiEft_wb_dikuai: tileEffects,
    uiEft_wb_qiao: light('burst', { color: '#ffd9a0', spark: 'shard', size: 0.7 }),
    uiEft_wb_putong: light('burst', { size: 0.6 }),
    uiEft_wb_teshu: light('burst', { color: '#c8a0ff', spark: 'star', size: 0.8 }),
    uiEft_wb_kelingqu: light('rim', { size: 0.6 }),
    uiEft_wb_gezicx: light('halo', { size: 3 }),
  },
} satisfies Art
