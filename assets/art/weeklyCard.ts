/*
 * Paints the card with its lamp and seven pearls, pairs it with a plain panel in a related blue,
 * and hangs a row of lanterns over a night sea. Both painters loop over the same DAYS, so the
 * lanterns and the pearls change in number together.
 */
import { type Art, painting, panel, scene } from '#art/looks.ts'
import { box, disc, glow, letter, type Painter, rim, ring, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { gilt } from '#art/paint/ornaments.ts'
import { lantern } from '#art/paint/rooms.ts'
import { fonts, gold, indigo } from '#art/style.ts'

const DAYS = 7

const night: Mood = {
  ...moods.sea,
  sky: ['#0f1b33', '#22395c', '#6b6f8e'],
  far: '#33466b',
  near: '#1b2b49',
  ground: '#16233d',
  light: '#ffe9b0',
  has: ['moon', 'stars', 'sea'],
}

/** Lanterns that rise over the water: a large one for each day, small ones far away. */
const lanterns: Painter = (ctx, w, h) => {
  for (let day = 0; day < DAYS; day++) {
    // The product modulo 5 gives 0, 3, 1, 4, 2, 0, 3, so neighbours hang at clearly different
    // heights, between 0.2 and 0.48 of the picture.
    const [x, y] = [w * 0.24 + day * 150, h * (0.2 + 0.07 * ((day * 3) % 5))]
    disc(ctx, x, y, 70, glow(ctx, x, y, 70, [sheer('#ffc86a', 0.55), sheer('#ffb04a', 0)]))
    lantern(ctx, x, y, 20 + 3 * (day % 3))
    disc(ctx, x + 64, y + 46, 5, sheer('#ffd890', 0.8))
  }
}

/** The card: a lamp that burns for seven days, which are the pearls around it. */
const card: Painter = (ctx, w, h) => {
  box(ctx, 4, 4, w - 8, h - 8, 24, wash(ctx, ['#2f5577', indigo.deep, '#14223c'], 0, h))
  rim(ctx, 6, 6, w - 12, h - 12, 22, gilt(ctx, 0, h), 7)
  rim(ctx, 20, 20, w - 40, h - 40, 14, sheer(gold.light, 0.55), 2)
  const [x, y] = [w / 2, h * 0.43]
  // The glow comes before the lamp and the pearls, since what is painted later covers it.
  disc(ctx, x, y, 150, glow(ctx, x, y, 150, [sheer('#fff0b8', 0.95), sheer('#ffc860', 0.35), sheer('#ffc860', 0)]))
  drawMotif(ctx, 'lamp', x, y + 6, 150, gold.base)
  for (let day = 0; day < DAYS; day++) {
    // Canvas angles run clockwise with y downwards, so 1.08π to 1.92π is an arc over the lamp. Day
    // 3 gives 1.5π, the very top.
    const turn = Math.PI * (1.08 + (0.84 * day) / (DAYS - 1))
    const [px, py] = [x + Math.cos(turn) * 128, y + Math.sin(turn) * 128]
    disc(ctx, px, py, 13, glow(ctx, px - 3, py - 4, 15, ['#fffdf2', '#f4dfae', gold.base]))
    ring(ctx, px, py, 13, gold.deep, 2)
  }
  letter(ctx, '周卡', x, h - 92, { size: 78, fill: gold.light, font: fonts.brush })
}

export default {
  'ui/weeklyCard': {
    img_zhouka: painting(340, 480, card),
    dk_zhouka_jiangli: panel({ plain: true, color: '#22375a', accent: gold.base }),
  },
  imgs: { weekly_card: scene(night, { seed: 31, over: lanterns }) },
} satisfies Art
