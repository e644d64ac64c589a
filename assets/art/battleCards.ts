/*
 * Paints the skill cards and builds the animated lights around them. Lights are drawn in white or
 * grey and get their hue from the animation, so one set of layers serves all three colours. Each
 * collage takes named layers and animations whose moves use the same names. Keys in a move pair a
 * time with a value, and the time is a share of the play's length: in 0.45 seconds, .5 is reached
 * after 0.225.
 */
import { collage, type Layer, type Motion, type Play } from '#art/collage.ts'
import { type Art, each, painting } from '#art/looks.ts'
import {
  box,
  darker,
  dice,
  disc,
  glow,
  letter,
  lighter,
  type Painter,
  rim,
  ring,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { aura, gilt, glint, halo, rays, scroll } from '#art/paint/ornaments.ts'
import { cinnabar, fonts, gold, indigo, ink, plum } from '#art/style.ts'

/** The three heroes' colours, by the names that animations give them: the card's ground, and its light. */
const COLORS = { Lv: ['#3f9a5c', '#7df08c'], Lan: ['#3b7fc4', '#6cc8ff'], Huang: ['#d9962b', '#ffd75e'] } as const
/**
 * The side of a card; the lights around cards are sized from it.
 */
const CARD = 104
/**
 * Three cards in a row, each starting 122 after the last: 2 * 122 + 104 = 348, with gaps of 18.
 */
const RUN = 2 * 122 + CARD

const ground =
  (color: string): Painter =>
  (ctx, w, h) => {
    // Three boxes, each inside the last, make the card: a dark edge, a bevel 1.5 further in that
    // goes from light to dark, and the glowing face 5 in from the edge. Ring and scrolls lie on
    // the face, so they follow it.
    box(ctx, 0, 0, w, h, 11, darker(color, 0.7))
    box(
      ctx,
      1.5,
      1.5,
      w - 3,
      h - 3,
      10,
      wash(ctx, [lighter(color, 0.7), lighter(color, 0.2), darker(color, 0.1)], 0, h),
    )
    box(
      ctx,
      5,
      5,
      w - 10,
      h - 10,
      6,
      glow(ctx, w / 2, h * 0.42, w * 0.7, [lighter(color, 0.62), color, darker(color, 0.5)]),
    )
    ring(ctx, w / 2, h * 0.45, w * 0.36, sheer('#ffffff', 0.3), 2)
    scroll(ctx, w - 26, 24, 20, 1, sheer('#ffffff', 0.45))
    scroll(ctx, 25, 64, 19, -1, sheer('#ffffff', 0.35))
    rim(ctx, 5, 5, w - 10, h - 10, 6, sheer(darker(color, 0.6), 0.8), 1)
  }

/** A tab in the card's upper left corner, where it leaves the face free. */
const badge = (text: string, color: string) =>
  painting(88, 38, ctx => {
    // The tab fills 40 by 21 of a picture of 88 by 38; the rest stays transparent and keeps the
    // face visible.
    box(ctx, 0, 0, 40, 21, 6, wash(ctx, [lighter(color, 0.15), darker(color, 0.35)], 0, 21))
    rim(ctx, 0, 0, 40, 21, 6, gold.light, 1.2)
    letter(ctx, text, 20, 10.5, { size: 14, fill: '#fff6df', font: fonts.plain })
  })

const silence = painting(CARD, CARD, (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 11, sheer('#1d1230', 0.66))
  // The band runs across the card's middle and fades out at both ends. The outer stops are the
  // same plum at opacity 0, so only the opacity changes there and not the hue.
  box(
    ctx,
    4,
    h / 2 - 17,
    w - 8,
    34,
    0,
    wash(ctx, [sheer(plum.base, 0), plum.base, plum.base, sheer(plum.base, 0)], 4, w - 4, true),
  )
  letter(ctx, '沉默', w / 2, h / 2, { size: 25, fill: '#f4e8ff', rim: plum.deep, font: fonts.brush })
})

/** Jagged lines along the upper and the lower edge of a run. */
const lightning = (seed: number): Layer => ({
  additive: true,
  tinted: true,
  picture: painting(RUN + 20, CARD + 36, (ctx, w, h) => {
    // Each seed gives its own zigzag. The collage below uses three of them and fades them in turn,
    // so the bolt seems to jump, and the first is back at full strength when the loop ends.
    const roll = dice(seed)
    ctx.lineJoin = 'round'
    for (const y of [18, h - 18]) {
      // A new path for each edge, or the second pass would stroke the first line again.
      ctx.beginPath()
      // The first lineTo on an empty path only sets the starting point. Steps are 8 to 24 wide,
      // and the line strays up to 10 from the edge.
      for (let x = 12; x < w - 8; x += 8 + roll() * 16) ctx.lineTo(x, y + (roll() - 0.5) * 20)
      // The same path is stroked twice: wide and faint for the glow, then thin and solid for the
      // core.
      for (const [width, opacity] of [
        [7, 0.25],
        [2, 1],
      ] as const) {
        ctx.lineWidth = width
        ctx.strokeStyle = sheer('#ffffff', opacity)
        ctx.stroke()
      }
    }
  }),
})

/**
 * A layer of light: added to what lies below and coloured by the animation, so its painter should
 * use white.
 */
const shine = (w: number, h: number, painter: Painter): Layer => ({
  picture: painting(w, h, painter),
  additive: true,
  tinted: true,
})

/** The same animation in each of the colours. */
const inColors = <Name extends string>(nameOf: (color: string) => string, play: Play<Name>) =>
  Object.fromEntries(Object.entries(COLORS).map(([name, [, color]]) => [nameOf(name), { ...play, color }]))

/**
 * Sideways starting points of the sparks that fall from a cleared card.
 */
const SPARKS = [-40, -20, 0, 20, 40]
/**
 * Used for the layers and again for their moves, which keeps the names spark0 to spark4 in step.
 * In the moves, spark1 at x = -20 drifts by -10 and falls 170, while its even neighbours fall 110.
 */
const sparks = <T>(make: (x: number, k: number) => T) =>
  Object.fromEntries(SPARKS.map((x, k) => [`spark${k}`, make(x, k)]))
/**
 * Some effects name their animations in lower case, such as `lv` instead of `Lv`.
 */
const lower = (color: string) => color.toLowerCase()
/**
 * Starts and ends at .55, so the loop has no jump.
 */
const breathe: Motion = { fade: '0:.55 .5:1 1:.55' }

/** The skill cards: grounds, badges, frames, and the lights of a run. */
export default {
  'ui/game': {
    ...each(Object.values(COLORS), ([color], k) => [`color${k + 1}`, painting(CARD, CARD, ground(color))]),
    wz_zhandou_renyixiao: badge('任意', indigo.deep),
    wz_zhandou_sanxiao: badge('三消', cinnabar.base),
    wz_zhandou_zhuiji: badge('追击', plum.base),
    dk_zhandou_chenmo: silence,
  },
  effect: {
    JiNengAnNiuFang: collage(
      'JiNengAnNiuFang',
      {
        light: shine(CARD + 20, CARD + 20, aura(13, 7)),
        frame: { picture: painting(CARD + 6, CARD + 6, (ctx, w, h) => box(ctx, 0, 0, w, h, 13, gilt(ctx, 0, h))) },
      },
      inColors(color => `2Xiao_${color}`, { seconds: 2, moves: { light: { fade: '0:.25 .5:.6 1:.25' }, frame: {} } }),
    ),
    JiNengAnNiuYuan: collage(
      'JiNengAnNiuYuan',
      {
        rays: shine(190, 190, rays(16)),
        ground: {
          tinted: true,
          picture: painting(104, 104, ctx =>
            disc(ctx, 52, 52, 51, glow(ctx, 52, 52, 52, ['#ffffff', '#e6e6e6', '#707070'])),
          ),
        },
        ring: {
          picture: painting(112, 112, ctx => {
            // The black ring is 8 wide and the gilt one over it 5.5, which leaves a dark line of
            // 1.25 on either side.
            ring(ctx, 56, 56, 52, ink.black, 8)
            ring(ctx, 56, 56, 52, gilt(ctx, 0, 112), 5.5)
          }),
        },
        glint: shine(40, 40, glint),
      },
      inColors(color => color, {
        seconds: 2.4,
        moves: {
          rays: { turn: '0:0 1:-45', steady: true },
          ground: {},
          ring: {},
          glint: { shift: '0:-36,38', stretch: '0:0,0 .2:1,1 .4:0,0' },
        },
      }),
    ),
    JiNengAnNiuLianJie: collage(
      'JiNengAnNiuLianJie',
      {
        light: shine(70, 150, halo),
        band: {
          tinted: true,
          picture: painting(34, 72, (ctx, w, h) => {
            // Painted in greys because the layer is tinted: white takes the full colour, and the
            // darker strips at the edges become its shade.
            box(ctx, 0, 0, w, h, 0, '#5a5a5a')
            box(ctx, 0, 3, w, h - 6, 0, wash(ctx, ['#c8c8c8', '#ffffff', '#c8c8c8'], 0, h))
            for (const y of [20, 52]) box(ctx, 0, y - 1, w, 2, 0, '#8a8a8a')
          }),
        },
      },
      inColors(color => color, { seconds: 1, moves: { light: breathe, band: {} } }),
    ),
    JiNengAnNiuShanDianXia: collage(
      'JiNengAnNiuShanDianXia',
      { light: shine(RUN + 36, CARD + 36, aura(13, 15)) },
      inColors(color => color, { seconds: 0.8, moves: { light: breathe } }),
    ),
    JiNengAnNiuShanDianShang: collage(
      'JiNengAnNiuShanDianShang',
      { first: lightning(3), second: lightning(8), third: lightning(21) },
      inColors(color => color, {
        seconds: 0.45,
        moves: {
          first: { fade: '0:1 .3:0 .95:0 1:1' },
          second: { fade: '0:0 .28:0 .33:1 .63:0' },
          third: { fade: '0:0 .6:0 .66:1 .96:0' },
        },
      }),
    ),
    sanlian: collage(
      'sanlian',
      { rays: shine(240, 240, rays(12)), edge: shine(CARD + 24, CARD + 24, aura(13, 10)) },
      inColors(lower, {
        seconds: 0.4,
        moves: {
          rays: { stretch: '0:.5,.5 1:1.2,1.2', fade: '0:1 1:0' },
          edge: { stretch: '0:1,1 1:1.55,1.55', fade: '0:1 1:0' },
        },
      }),
    ),
    xiaochu: collage(
      'xiaochu',
      {
        beam: shine(130, 300, halo),
        card: shine(CARD, CARD, (ctx, w, h) => box(ctx, 0, 0, w, h, 12, '#ffffff')),
        ...sparks(x => ({ ...shine(34, 34, glint), x })),
      },
      inColors(lower, {
        seconds: 0.45,
        moves: {
          beam: { shift: '0:0,0 1:0,90', stretch: '0:1.2,.5 1:.5,1.1', fade: '0:1 .4:.9 1:0' },
          card: { stretch: '0:1,1 .5:1.2,1.2', fade: '0:1 .5:0' },
          ...sparks((x, k) => ({
            shift: `0:0,0 1:${x / 2},${110 + (k % 2) * 60}`,
            fade: '0:1 .6:1 1:0',
            steady: true,
          })),
        },
      }),
    ),
  },
} satisfies Art
