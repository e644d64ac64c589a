/*
 * Paints the display piece of the top-up rewards and the cave behind it. The cauldron picture is
 * one fixed composition, while the cave scatters crystals, ingots and open chests with strew, each
 * kind with its own number, range of heights and range of sizes.
 */
import { type Art, painting, scene } from '#art/looks.ts'
import { box, darker, disc, glow, oval, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { crystals, type Prop, strew, together } from '#art/paint/wilds.ts'
import { gold, ink, jade } from '#art/style.ts'

/**
 * Used for the top of the silk and, darkened, for its foot.
 */
const CLOTH = '#12403a'

/**
 * Makes a motif into something strew can place. The origin is its foot: a motif of 100 centred at
 * -48 ends about there, on its own shadow.
 */
const thing =
  (motif: Motif, color: string): Prop =>
  ctx => {
    oval(ctx, 0, -6, 46, 10, sheer(ink.black, 0.3))
    drawMotif(ctx, motif, 0, -48, 100, color)
  }

/** A cauldron in which jade wells up, on green silk. */
const cauldron: Painter = (ctx, w, h) => {
  // The centre from which light, jade and cauldron are placed. At 216 of 580 it lies high, so the
  // lower part of the silk stays empty.
  const [x, y] = [w / 2, 216]
  box(ctx, 0, 0, w, h, 16, wash(ctx, [CLOTH, darker(CLOTH, 0.4)], 0, h))
  disc(ctx, x, y - 40, 150, glow(ctx, x, y - 40, 150, [sheer(gold.light, 0.75), sheer(gold.light, 0)]))
  for (const [dx, dy, size] of [
    [-58, -66, 52],
    [54, -70, 56],
    [-24, -92, 64],
    [22, -98, 60],
    [0, -64, 62],
  ] as const) {
    // The jade has to be painted before the cauldron, which then hides the lower pieces in part,
    // so that they seem to rise out of it. The list also sets what covers what: the last piece, at
    // the middle, lies in front of the others.
    drawMotif(ctx, 'jade', x + dx, y + dy, size, jade.light)
  }
  oval(ctx, x, y + 84, 92, 14, sheer(ink.black, 0.4))
  drawMotif(ctx, 'cauldron', x, y + 16, 176, gold.base)
  rim(ctx, 3, 3, w - 6, h - 6, 14, gold.base, 3)
  rim(ctx, 10, 10, w - 20, h - 20, 10, sheer(gold.light, 0.4), 1.5)
}

/** The rewards for topping up: a cave full of jade and gold. */
export default {
  'ui/ActivityRechargeReward': { dk_leichong_zhanshi: painting(290, 580, cauldron) },
  imgs: {
    bg_leichong: scene('cave', {
      seed: 17,
      over: together(
        strew(crystals(jade.light), 9, [508, 530], [60, 150]),
        strew(crystals(gold.light), 5, [530, 580], [40, 90]),
        strew(thing('ingot', gold.base), 12, [560, 700], [40, 70]),
        strew(thing('chestopen', '#8a5a34'), 3, [600, 680], [90, 120]),
      ),
    }),
  },
} satisfies Art
