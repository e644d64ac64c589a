/*
 * Paints the labyrinth: cave entrances, a dial with its needle, name plates for the bosses, and
 * the buttons around them. Names are numbered from the order of caves, labyrinthBosses and DEPTHS,
 * so reordering one of those lists moves pictures to other names. The first cave also supplies the
 * mood of the background and the colour of its floating rocks. The looks' disc is imported as
 * roundel, because disc here is the brush that paints on a canvas.
 */
import {
  type Art,
  bubble,
  button,
  each,
  flag,
  item,
  medallion,
  painting,
  disc as roundel,
  scene,
  tab,
  tag,
  veil,
  word,
} from '#art/looks.ts'
import { box, darker, disc, fill, glow, lighter, line, rim, ring, sheer, wash } from '#art/paint/brush.ts'
import type { Mood } from '#art/paint/moods.ts'
import { crystals, floatingRock, place, strew } from '#art/paint/wilds.ts'
import { cinnabar, gold, grey, indigo, ink, jade, plum } from '#art/style.ts'
import { labyrinthBosses } from '#assets/data/features/bosses/monsters.ts'
import { caves } from './bossGrounds.ts'

/**
 * From shallow to deepest; the index plus one becomes the number in bq_hdmk_nandu1 to 3.
 */
const DEPTHS = [
  ['浅层', jade.base],
  ['深层', plum.base],
  ['渊底', cinnabar.base],
] as const

/** A card with the glowing mouth of a cave. */
const entrance = (cave: Mood) =>
  painting(280, 520, (ctx, w, h, look) => {
    // Card, panel and rim follow w and h, but the outlines of the cave are written for 280 by 520
    // and have to be redrawn for another size.
    box(ctx, 2, 2, w - 4, h - 4, 18, wash(ctx, [cave.sky[1], cave.near, ink.black], 0, h))
    fill(ctx, 'M24 330V170Q24 62 140 56Q256 62 256 170V330Z', darker(cave.far, 0.25))
    fill(
      ctx,
      'M50 330V176Q50 90 140 84Q230 90 230 176V330Z',
      glow(ctx, w / 2, 220, 150, [cave.light, cave.sky[2], cave.sky[0]]),
    )
    // Traces the glowing mouth once more without closing the path, so no line crosses its foot at
    // y 330. Both paths have to change together.
    line(ctx, 'M50 330V176Q50 90 140 84Q230 90 230 176V330', sheer(cave.light, 0.7), 3)
    for (const at of [0.14, 0.86]) place(crystals(cave.light), at, 334, 56)(ctx, w, h, look)
    // Painted after the crystals, whose base at 334 disappears under the panel's upper edge at
    // 330.
    box(ctx, 8, 330, w - 16, 182, 12, sheer(ink.black, 0.6))
    rim(ctx, 2, 2, w - 4, h - 4, 18, gold.base, 3)
  })

/** Two rings of dark stone, with notches like a dial's. */
const wheel = painting(620, 620, (ctx, w) => {
  const middle = w / 2
  disc(ctx, middle, middle, 304, sheer(ink.black, 0.55))
  disc(ctx, middle, middle, 182, glow(ctx, middle, middle, 182, [plum.deep, ink.black]))
  for (const [radius, width] of [
    [304, 4],
    [294, 1],
    [190, 1],
    [182, 4],
    [58, 2],
  ] as const)
    ring(ctx, middle, middle, radius, gold.base, width)
  // Moves the origin to the middle so that the notches can be made by turning the canvas. Nothing
  // restores it, so whatever is painted in picture coordinates must come before.
  ctx.translate(middle, middle)
  // 72 turns of 5 degrees close the circle. Each notch spans 294 to 304, the band between the two
  // outer rings.
  for (let notch = 0; notch < 72; notch++) {
    line(ctx, 'M294 0h10', gold.deep, 2)
    ctx.rotate(Math.PI / 36)
  }
})

/** It turns about its middle, and rests on the first part's button. */
const needle = painting(180, 180, ctx => {
  // The shift has to precede the turn, so that the needle's pivot is the centre of the picture.
  // Its tip reaches 84 of the 90 available and stays inside at any angle.
  ctx.translate(90, 90)
  // A negative angle turns anticlockwise from the right, so the needle points 22.5 degrees
  // clockwise from straight up, the middle of the first eighth of a circle. The tip lands near
  // 122, 12.
  ctx.rotate((-67.5 * Math.PI) / 180)
  fill(ctx, 'M0 -12L84 0L0 12Z', gold.light)
  disc(ctx, 0, 0, 20, glow(ctx, 0, 0, 20, [lighter(gold.base, 0.5), gold.deep]))
})

/**
 * The short labels take the first two characters of a boss's name; a shorter name is used whole.
 * The endings _ and _2 stand for the same label in two sizes and colours.
 */
export default {
  'ui/ChaosLabyrinth': {
    ...each(caves, (cave, index) => [`img_hdmk_rukou${index + 1}`, entrance(cave)]),
    ...each(labyrinthBosses, ({ name }, index) => [`wz_hdmk_shouling${index + 1}`, word(name, { h: 50 })]),
    ...each(labyrinthBosses, ({ name }, index) => [`wz_hdmk_fuben${index + 1}_`, word(name.slice(0, 2), { h: 28 })]),
    ...each(labyrinthBosses, ({ name }, index) => [
      `wz_hdmk_fuben${index + 1}_2`,
      word(name.slice(0, 2), { h: 26, color: '#b8b0c8' }),
    ]),
    ...each(DEPTHS, ([text, color], index) => [`bq_hdmk_nandu${index + 1}`, tag(color, { text, w: 80, h: 28 })]),
    img_hdmk_zhuanpan: wheel,
    img_hdmk_zhizhen: needle,
    dk_hdmk_fuben: roundel(ink.base, { w: 78, h: 78 }),
    dk_hdmk_fuben2: roundel(plum.base, { w: 84, h: 84 }),
    dk_hdmk_nandu: tab('light'),
    dk_hdmk_nandu2: tab('light', { chosen: true }),
    dk_hdmk_texing: tag(plum.base, { w: 104, h: 30 }),
    dk_hdmk_zhezhao: veil({ opacity: 55 }),
    btn_hdmk_tiaozhan: button(gold.base, { text: '挑战', w: 150 }),
    btn_hdmk_yijiannianya: button(gold.base, { text: '一键碾压', w: 150 }),
    btn_hdmk_tiaozhanhui: button(grey, { text: '挑战', w: 150, disabled: true }),
    btn_hdmk_sutong: button(jade.base, { text: '速通', w: 150 }),
    btn_hdmk_sutonghui: button(grey, { text: '速通', w: 150, disabled: true }),
    bq_hdmk_shuangbei: bubble({ w: 58, h: 35, color: cinnabar.base, accent: cinnabar.deep, tail: 'middle' }),
    bq_hdmk_xin: flag(jade.base, { text: '新', w: 48 }),
    btn_hdmk_paihang: medallion('crown', { color: indigo.deep, accent: gold.base }),
    btn_hdmk_zhanling: medallion('token', { color: cinnabar.deep, accent: gold.base }),
  },
  imgs: {
    bg_hdmk_rukou: scene(
      { ...caves[0], has: ['stars', 'glow', 'clouds'] },
      { over: strew(floatingRock(caves[0].far), 9, [120, 420], [50, 130]) },
    ),
  },
  icon: {
    gongneng_migong: medallion('taiji', { w: 140, color: plum.deep, accent: plum.light }),
    Item_173: item('orb', { color: indigo.base }),
    Item_53002: item('chest', { color: jade.base, text: '玉' }),
  },
} satisfies Art
