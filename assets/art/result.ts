/*
 * Paints the end of a fight: two backdrops, tablets for heroes' names, small frames and buttons,
 * and the animated titles. Victory and defeat share one builder, title, which stacks light, disc,
 * banner and two characters as layers and then moves them in two animations, an entrance and a
 * loop. The flag won picks colours and decides whether rays and glints move. The MVP mark reuses
 * the same light and the same stamping motion, so a change to shine, halo or stamped shows in all
 * three.
 */
import { collage, type Layer, type Motion } from '#art/collage.ts'
import { type Art, byQuality, light, medallion, painting, scene, star } from '#art/looks.ts'
import { box, darker, disc, glow, letter, lighter, type Painter, rim, shape, sheer, wash } from '#art/paint/brush.ts'
import type { Mood } from '#art/paint/moods.ts'
import { gilt, glint, halo, medal, rays, scroll } from '#art/paint/ornaments.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, quality } from '#art/style.ts'

/**
 * The backdrop of a victory; rain below is its cold counterpart for a defeat.
 */
const dawn: Mood = {
  sky: ['#7a3a34', '#dd8a4e', '#fbe0a4'],
  far: '#c98a64',
  near: '#6a3c3a',
  ground: '#5a382e',
  light: '#fff0c0',
  steep: 0.7,
  has: ['clouds', 'birds', 'pines'],
}
const rain: Mood = {
  sky: ['#1c2430', '#3a4a5a', '#77848c'],
  far: '#55636f',
  near: '#2a343e',
  ground: '#262e34',
  light: '#b8c6d0',
  steep: 0.9,
  has: ['clouds', 'pines'],
}

/** Light behind the hero, and a darker foot. */
const stageLight =
  (color: string): Painter =>
  (ctx, w, h) => {
    // The light is centred 290 to the left of the middle, a fixed distance whatever the width.
    const [x, y] = [w / 2 - 290, h * 0.46]
    disc(ctx, x, y, 400, glow(ctx, x, y, 400, [sheer(color, 0.75), sheer(color, 0.3), sheer(color, 0)]))
    // Starts fully transparent at 0.6 of the height, so no edge shows where the darkening begins.
    box(ctx, 0, h * 0.6, w, h * 0.4, 0, wash(ctx, [sheer(ink.black, 0), sheer(ink.black, 0.6)], h * 0.6, h))
  }

/** A silk band with swallow tails. */
const banner =
  (color: string, trim: string): Painter =>
  (ctx, w, h) => {
    for (const side of [-1, 1]) {
      // Measures outwards from the middle and mirrors with side, so one list of points gives both
      // tails. At a width of 620, at(200) is 510 on the right and 110 on the left.
      const at = (x: number) => w / 2 + side * x
      shape(ctx, [
        [at(200), 44],
        [at(w / 2), 34],
        [at(w / 2 - 34), 78],
        [at(w / 2 - 4), h - 6],
        [at(200), h],
      ])
      ctx.fillStyle = darker(color, 0.35)
      ctx.fill()
    }
    // Painted after the tails to cover their inner ends. Upper and lower edge have control points
    // 36 above their ends, so both arch by 18 and the band keeps its thickness: 22 to 112 at the
    // sides, 4 to 94 in the middle.
    const band = new Path2D(`M70 22Q${w / 2} -14 ${w - 70} 22V${h - 18}Q${w / 2} ${h - 54} 70 ${h - 18}Z`)
    ctx.fillStyle = wash(ctx, [lighter(color, 0.12), color, darker(color, 0.3)], 0, h)
    ctx.fill(band)
    ctx.lineWidth = 4
    ctx.strokeStyle = trim
    ctx.stroke(band)
    // side also mirrors the ornament itself, so the pair curls symmetrically.
    for (const side of [-1, 1]) scroll(ctx, w / 2 + side * 172, 58, 62, side, trim)
  }

/**
 * The character is drawn twice: first in black, 4 lower and with a wider rim, as a shadow, then in
 * colour on top. x is the offset of the layer within the title, not a place in the painting.
 */
const character = (text: string, x: number, colors: readonly string[], edge: string): Layer => ({
  x,
  y: 12,
  picture: painting(200, 200, ctx => {
    const style = { size: 156, font: fonts.brush }
    letter(ctx, text, 100, 104, { ...style, fill: ink.black, rim: sheer(ink.black, 0.5), rimWidth: 22 })
    letter(ctx, text, 100, 100, { ...style, fill: wash(ctx, colors, 30, 170), rim: edge, rimWidth: 15 })
  }),
})

/**
 * A square layer of light. Additive and tinted are set here for light alone; characters, disc and
 * banner keep their painted colours.
 */
const shine = (w: number, painter: Painter, x = 0, y = 0): Layer => ({
  picture: painting(w, w, painter),
  x,
  y,
  additive: true,
  tinted: true,
})
/** A character is stamped down at this share of the entrance. */
const stamped = (at: number): Motion => ({
  stretch: `0:2.6,2.6 ${at - 0.16}:2.6,2.6 ${at}:.94,.94 ${at + 0.1}:1,1`,
  fade: `0:0 ${at - 0.16}:0 ${at - 0.04}:1`,
})

/** A title: "1" brings it in, "2" goes on for ever. */
function title(name: string, [first = '', second = '']: string, won: boolean) {
  // Listed from top to bottom of a character. The title is taken apart into its first two
  // characters; further ones would be dropped, and missing ones become empty.
  const letters = won ? ['#fffdf2', '#ffe592', '#e9a52e'] : ['#f4f8fb', '#c2d0da', '#7f93a4']
  const [edge, color] = won ? ['#6e1c10', '#ffb84a'] : ['#1a222c', '#3a4c60']
  // Invisible until at, full size 0.1 later and gone again after another 0.1. In the loop of 4
  // seconds, 0.55 means a glint that starts at 2.2 and peaks at 2.6 seconds. Since the times are
  // shares, at must not exceed 0.8.
  const twinkle = (at: number): Motion => ({ stretch: `0:0,0 ${at}:0,0 ${at + 0.1}:1,1 ${at + 0.2}:0,0` })
  // The end of "1" has to equal the start of "2", or the title jumps: light and rays are at 0.7 in
  // both, and the lost title's second character is tilted by -9 and shifted by 4,-10. Stamped at
  // 0.42, the first character is hidden until 0.26, lands at 0.42 and settles at 0.52. The second
  // settles at 0.7, just before its tilt begins at 0.72. In defeat the rays stay at 0 and get no
  // move in the loop.
  return collage(
    name,
    {
      rays: shine(620, rays(20)),
      light: shine(520, halo),
      disc: {
        picture: painting(
          250,
          250,
          won ? medal(cinnabar.base, 9) : (ctx, w) => disc(ctx, w / 2, w / 2, w / 2, sheer('#2c3846', 0.9)),
        ),
        y: 14,
      },
      banner: {
        picture: painting(620, 130, won ? banner(cinnabar.base, gold.light) : banner('#46586a', '#9fb0be')),
        y: -14,
      },
      first: character(first, -76, letters, edge),
      second: character(second, 76, letters, edge),
      left: shine(90, glint, -128, 66),
      right: shine(70, glint, 136, -30),
    },
    {
      1: {
        seconds: 1.1,
        color,
        moves: {
          rays: { stretch: '0:.1,.1 .5:.1,.1 .8:1.2,1.2 1:1,1', fade: won ? '0:0 .5:0 .65:1 1:.7' : '0:0' },
          light: { fade: '0:0 .5:.3 .6:1 1:.7' },
          disc: { stretch: '0:0,0 .22:1.1,1.1 .3:1,1' },
          banner: { stretch: '0:0,1 .1:0,1 .35:1,1' },
          first: stamped(0.42),
          second: {
            ...stamped(0.6),
            ...(!won && { turn: '0:0 .72:0 .85:-12 1:-9', shift: '0:0,0 .72:0,0 .85:4,-14 1:4,-10' }),
          },
        },
      },
      2: {
        seconds: 4,
        color,
        moves: {
          light: { fade: '0:.7 .5:1 1:.7' },
          disc: {},
          banner: {},
          first: {},
          second: won ? {} : { turn: '0:-9', shift: '0:4,-10' },
          ...(won && {
            rays: { turn: '0:0 1:-36', fade: '0:.7', steady: true },
            left: twinkle(0.1),
            right: twinkle(0.55),
          }),
        },
      },
    },
  )
}

const mvp = painting(190, 120, (ctx, w) => {
  // The medal is painted for a square of 100, so the origin moves until its middle falls on w / 2.
  // The second shift is the exact opposite and brings the origin back for the rest.
  ctx.translate(w / 2 - 50, 0)
  medal(cinnabar.base, 5)(ctx, 100, 100, { kind: 'blank' })
  ctx.translate(50 - w / 2, 0)
  for (const side of [-1, 1]) scroll(ctx, w / 2 + side * 52, 52, 42, side, gold.light)
  // The gilding runs from 34 to 84, absolute heights on this canvas and not relative to the
  // letters, so moving the text means moving these as well.
  letter(ctx, 'MVP', w / 2, 48, { size: 36, fill: gilt(ctx, 34, 84), rim: '#5a160c', font: fonts.plain })
  box(ctx, w / 2 - 52, 82, 104, 28, 8, ink.deep)
  rim(ctx, w / 2 - 52, 82, 104, 28, 8, gold.light, 1.5)
  letter(ctx, '全场最佳', w / 2, 96, { size: 18, fill: gold.pale, font: fonts.plain })
})

/** A hanging tablet for a name that is written downwards. */
const tablet = (color: string) =>
  painting(72, 290, (ctx, w, h) => {
    // Points at the top and bottom, with straight sides from 14 to h - 30. The inset of 3 leaves
    // room for the outline, half of whose width falls outside the path.
    shape(ctx, [
      [3, 14],
      [w / 2, 2],
      [w - 3, 14],
      [w - 3, h - 30],
      [w / 2, h - 3],
      [3, h - 30],
    ])
    ctx.fillStyle = wash(ctx, [color, darker(color, 0.45)], 0, h)
    ctx.fill()
    ctx.lineWidth = 3
    ctx.strokeStyle = gilt(ctx, 0, h)
    ctx.stroke()
    // The inner frame ends at h - 40, above the corners where the tablet narrows, which leaves the
    // tip free for the gold dot.
    rim(ctx, 9, 22, w - 18, h - 62, 3, sheer(gold.light, 0.45), 1)
    disc(ctx, w / 2, h - 24, 4, gold.light)
  })

/**
 * Passed directly to map below, which also hands over an index. It must keep to one parameter, as
 * a second one would receive that index. The lists of opacities thus turn into gradient colours,
 * with 0 at an end where the strip should fade out.
 */
const shade = (opacity: number) => sheer('#140f10', opacity)

/** The result of a fight. */
export default {
  others: {
    img_jiesuan_slbj: scene(dawn, { seed: 7, over: stageLight('#fff0c0') }),
    img_jiesuan_sbbj: scene(rain, { seed: 4, over: stageLight('#8fa4b4') }),
  },
  'ui/public': byQuality('dk_common_heroname', ['', '', 3, 4, 5], grade => tablet(quality(grade).deep)),
  'ui/result': {
    dk_jiesuan_di: painting(128, 8, (ctx, w, h) =>
      box(ctx, 0, 0, w, h, 0, wash(ctx, [0, 0.66, 0.74, 0.74, 0.74, 0.74, 0.66, 0].map(shade), 0, w, true)),
    ),
    dk_jiesuan_chenghao: painting(36, 220, (ctx, w, h) =>
      box(ctx, 0, 0, w, h, 3, wash(ctx, [0.8, 0.7, 0.6, 0].map(shade), 0, h)),
    ),
    img_common_zs: painting(70, 30, ctx => scroll(ctx, 6, 17, 60, 1, gold.light)),
    img_jiesuan_xing: star('gold', { w: 56 }),
    img_jiesuan_xingkong: star('empty', { w: 56 }),
    btn_jiesuan_yingxiong: medallion('people', { w: 92, color: jade.deep }),
    btn_jiesuan_buzhen: medallion('banner', { w: 92, color: cinnabar.deep }),
    btn_jiesuan_zhuangbei: medallion('armor', { w: 92, color: indigo.deep }),
    btn_jiesuan_tongji: painting(62, 62, (ctx, ...size) => {
      // Passes on all the arguments after the canvas, so the medal gets the same size, and
      // whatever else the painter was given.
      medal('#2c3d3c')(ctx, ...size)
      // The numbers are heights over a common base at 44, so the bars start at 30, 17 and 24. At
      // 17, 27.5 and 38 across, the three are about centred in the 62 of the button.
      for (const [k, high] of [14, 27, 20].entries()) box(ctx, 17 + k * 10.5, 44 - high, 7.5, high, 1.5, gold.pale)
    }),
  },
  effect: {
    ZDJS_SL: title('ZDJS_SL', '胜利', true),
    ZDJS_SB: title('ZDJS_SB', '失败', false),
    ZDJS_MVP: collage(
      'ZDJS_MVP',
      { light: shine(300, halo), mark: { picture: mvp } },
      {
        animation: {
          seconds: 0.7,
          color: '#ffc860',
          moves: { light: { fade: '0:0 .35:0 .45:1 1:.3' }, mark: stamped(0.4) },
        },
      },
    ),
    ZDJS_jingyan: light('burst', { size: 0.5, core: '' }),
  },
} satisfies Art
