/*
 * Draws a set of stone monuments with their buttons, names and effects. A single table gives each
 * monument its deed, motif and colour, and the buttons, the steles and the ring of motifs are all
 * derived from it, numbered by their place in the table. The fog is one still picture; its
 * movement comes from generated plays, one that hovers at each level and one that leads to the
 * next lower level.
 */
import { collage, type Play } from '#art/collage.ts'
import { type Art, bar, each, knob, light, painting, scene, seal, tab, word } from '#art/looks.ts'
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
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { roof } from '#art/paint/halls.ts'
import { mist } from '#art/paint/rocks.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, paper, plum } from '#art/style.ts'

/** By monument: the deed that it remembers, the thing carved on it, and its colour. */
const monuments: readonly (readonly [deed: string, motif: Motif, color: string])[] = [
  ['开天', 'blade', gold.base],
  ['补天', 'gem', plum.base],
  ['取火', 'flame', cinnabar.base],
  ['尝草', 'herb', jade.base],
  ['射日', 'bow', gold.base],
  ['治水', 'drop', indigo.base],
  ['铸鼎', 'cauldron', jade.base],
  ['封神', 'scroll', cinnabar.base],
]

/**
 * The slab, its hollows and the steps are all shades of this one grey.
 */
const STONE = '#7f8880'

/** A slab on three steps, under a small roof. */
const stele =
  (deed: string, motif: Motif, color: string): Painter =>
  (ctx, w, h) => {
    // At 380 by 500 the slab stands from y 84 to 422. The 78 pixels below it are exactly the three
    // steps of 26.
    const [left, width, top, foot] = [w * 0.24, w * 0.52, 84, h - 78]
    // The shades run across the slab's own width, not the picture's, with the light left of the
    // middle, which makes the stone look rounded.
    const stone = wash(
      ctx,
      [darker(STONE, 0.35), lighter(STONE, 0.2), STONE, darker(STONE, 0.45)],
      left,
      left + width,
      true,
    )
    box(ctx, left, top, width, foot - top, 4, stone)
    box(ctx, left + 20, top + 130, width - 40, foot - top - 150, 6, darker(STONE, 0.62))
    rim(ctx, left + 20, top + 130, width - 40, foot - top - 150, 6, color, 3)
    disc(ctx, w / 2, top + 68, 50, darker(STONE, 0.62))
    ring(ctx, w / 2, top + 68, 50, color, 3)
    drawMotif(ctx, motif, w / 2, top + 68, 74, color)
    // Spreading the string splits it into whole characters, written one below the other. At a
    // height of 500 they sit at y 270 and 358 in a panel from 214 to 402, so a deed has room for
    // two characters.
    for (const [line, character] of [...deed].entries()) {
      letter(ctx, character, w / 2, top + 186 + 88 * line, { size: 78, fill: gold.light, font: fonts.brush })
    }
    for (const step of [0, 1, 2]) {
      // Each step is wider than the one above: the halves are 0.33, 0.41 and 0.49 of the width, so
      // the lowest one nearly fills the picture.
      const [half, y] = [w * (0.33 + 0.08 * step), foot + 26 * step]
      box(ctx, w / 2 - half, y, 2 * half, 26, 4, wash(ctx, [lighter(STONE, 0.3), darker(STONE, 0.4)], y, y + 26))
    }
    roof(ctx, w / 2, top + 4, w * 0.8, 70, darker(color, 0.35))
  }

const fog: Painter = (ctx, w, h) => {
  const roll = dice(5)
  for (let cloud = 0; cloud < 26; cloud++)
    mist(ctx, w * (0.35 + 0.3 * roll()), h * (0.12 + 0.76 * roll()), w * 0.33, 60, 0.55)
}

/** The mist sinks and thins with its level, from 100 to 0. It passes these levels in so many seconds. */
function drifting(seconds: number, ...levels: number[]): Play<'fog'> {
  // Writes the levels as "share of the time:value" pairs at even distances. It needs two levels or
  // more, since a single one would divide by zero. For 100, 92, 100 the shift becomes "0:0,0
  // 0.5:0,-11.2 1:0,0".
  const steps = (values: (level: number) => string) =>
    levels.map((level, step) => `${step / (levels.length - 1)}:${values(level)}`).join(' ')
  const shift = steps(level => `0,${1.4 * (level - 100)}`)
  // The root keeps the fog dense for long: level 25 still has an opacity of 0.5.
  const fade = steps(level => `${Math.sqrt(level / 100)}`)
  return { seconds, moves: { fog: { shift, fade } } }
}

/**
 * Must fall in steps of 25, because the names and targets of the passages are computed as level -
 * 25.
 */
const LEVELS = [100, 75, 50, 25, 0]
/**
 * The hovering plays end at the level where they began, so they can repeat without a jump. The
 * last level gets no passage, as nothing lies below 0.
 */
const fogMoves = Object.fromEntries([
  ...LEVELS.map(level => [`${level}daiji`, drifting(4, level, level * 0.92, level)] as const),
  ...LEVELS.slice(0, -1).map(level => [`${level}dao${level - 25}`, drifting(0.8, level, level - 25)] as const),
])

/** The motifs of all monuments around a light. */
const circle: Painter = (ctx, w) => {
  // Only the width is used, so the picture has to be square. At 560 the medallions reach 207 + 46
  // = 253 from the centre, within the 280 available.
  const radius = w * 0.37
  ctx.translate(w / 2, w / 2)
  disc(ctx, 0, 0, w / 2, glow(ctx, 0, 0, w / 2, [sheer(gold.pale, 0.9), sheer(gold.light, 0.4), sheer(gold.light, 0)]))
  ring(ctx, 0, 0, radius, gold.light, 4)
  for (const [index, [, motif, color]] of monuments.entries()) {
    const turn = (2 * Math.PI * index) / monuments.length
    // Sine for x and negative cosine for y put the first monument at the top and the others
    // clockwise after it, 45 degrees apart for eight.
    const [x, y] = [radius * Math.sin(turn), -radius * Math.cos(turn)]
    disc(ctx, x, y, 46, ink.deep)
    ring(ctx, x, y, 46, gold.base, 3)
    drawMotif(ctx, motif, x, y, 64, color)
  }
}

/**
 * Gives the two states of a tab under matching names; 'xinxi' yields btn_up_xinxi_fengbei and
 * btn_down_xinxi_fengbei, the second one drawn as chosen.
 */
const menuTabs = (name: string, text: string) => ({
  [`btn_up_${name}_fengbei`]: tab('light', { w: 132, h: 52, text }),
  [`btn_down_${name}_fengbei`]: tab('light', { chosen: true, w: 132, h: 52, text }),
})

/**
 * A monument's number is its index plus one, so reordering the table exchanges pictures between
 * names. The buttons put a fixed 0 before that number, which gives two digits for up to nine
 * monuments.
 */
export default {
  'ui/Fengbei1': {
    ...each(monuments, ([deed], index) => [
      `btn_up_fengbei0${index + 1}_fengbei`,
      seal(deed, { w: 72, color: ink.soft }),
    ]),
    ...each(monuments, ([deed, , color], index) => [
      `btn_down_fengbei0${index + 1}_fengbei`,
      seal(deed, { w: 72, color }),
    ]),
    img_suo_fengbei: knob('lock', { w: 72, color: ink.base, accent: paper.shade }),
    ...menuTabs('jiachi', '加持'),
    ...menuTabs('xinxi', '丰碑'),
    pro_jindu01_fengbei: bar(indigo.base),
    pro_jindu02_fengbei: bar(jade.base),
  },
  icon: {
    ...each(monuments, ([deed, motif, color], index) => [
      `fengbei_${index + 1}`,
      painting(380, 500, stele(deed, motif, color)),
    ]),
    ...each(monuments, ([deed], index) => [`fengbei_ming${index + 1}`, word(`${deed}之碑`, { w: 62, upright: true })]),
  },
  imgs: { fengbei: scene('dusk', { seed: 9 }) },
  effect: {
    fengbeiwu: collage('fengbeiwu', { fog: { picture: painting(640, 560, fog) } }, fogMoves),
    fengbeijiachi: collage(
      'fengbeijiachi',
      { circle: { picture: painting(560, 560, circle) } },
      {
        daiji: { seconds: 3, moves: { circle: { stretch: '0:1,1 .5:1.03,1.03 1:1,1' } } },
        jiachi: { seconds: 0.8, moves: { circle: { turn: '0:0 1:-360' } } },
      },
    ),
    fengbeijihuo: light('glow', { size: 2.4 }),
    fengbeijiesuo: light('burst'),
  },
} satisfies Art
