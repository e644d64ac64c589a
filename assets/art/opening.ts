/*
 * Builds the pictures of the opening story, each from a mood, a number and a list of painters
 * handed to tableau and then to fullScreen. The scroll links the first two: in story_peace it lies
 * level with four beasts on it, while in story_breach two tilted pieces of it are empty and three
 * of those beasts stand outside. The third picture lays its suns out by formula from SUNS.
 * Positions across are shares of the width, whereas heights are plain canvas units.
 */
import type { Art } from '#art/looks.ts'
import { box, type Painter, sheer } from '#art/paint/brush.ts'
import { moods } from '#art/paint/moods.ts'
import { fullScreen, standing, tableau } from '#art/paint/tableau.ts'
import { billow, crack, floatingRock, lightning, place, spark, strew, tree } from '#art/paint/wilds.ts'
import { cinnabar, gold, ink, jade, paper } from '#art/style.ts'

/** A stretch of the great scroll, around the point at a share of the width; `beasts` are painted in it. */
const scroll =
  (at: number, y: number, width: number, tilt: number, beasts: readonly string[]): Painter =>
  (ctx, w, h, look) => {
    // The origin goes to the scroll's middle, turns there and then steps back by half the size.
    // The turn has to come before that last step, or the piece would swing around its top left
    // corner.
    const height = 230
    ctx.save()
    ctx.translate(w * at, y)
    ctx.rotate(tilt)
    ctx.translate(-width / 2, -height / 2)
    box(ctx, -30, -24, width + 60, height + 48, 40, sheer(gold.light, 0.3))
    box(ctx, 0, 0, width, height, 0, jade.deep)
    box(ctx, 0, 14, width, height - 28, 0, paper.light)
    for (const [index, beast] of beasts.entries()) {
      // The half centres a beast in its share of the scroll: four beasts stand at 0.125, 0.375,
      // 0.625 and 0.875. The scroll's own width is passed on instead of the canvas width, so these
      // shares count along the paper.
      standing(beast, (index + 0.5) / beasts.length, height - 30, 150, index % 2 ? -1 : 1)(ctx, width, h, look)
    }
    // a torn piece has only its outer rod
    const rods = tilt === 0 ? [0, width] : [tilt < 0 ? 0 : width]
    // A rod straddles its edge, 13 to either side. With a tilt of -0.3 it is the left edge, with
    // 0.3 the right one, so the two torn ends in story_breach face each other.
    for (const x of rods) box(ctx, x - 13, -22, 26, height + 44, 12, cinnabar.deep)
    ctx.restore()
  }

/**
 * Shares of the width, mirrored around 0.5. story_suns hangs them on a parabola: 0.46 gives 120 +
 * 1500 * 0.0016, about 122, and 0.17 gives about 283, so the outer suns sit lower.
 */
const SUNS = [0.17, 0.25, 0.32, 0.39, 0.46, 0.54, 0.61, 0.68, 0.75, 0.83]

/** The pictures of the opening story. */
export default {
  others: {
    story_peace: fullScreen(
      tableau(
        moods.mountains,
        8,
        scroll(0.5, 290, 940, 0, ['xingxing', 'yayu', 'jinwu', 'qiongqi']),
        strew(billow(paper.light), 6, [450, 500], [70, 110]),
      ),
    ),
    story_breach: fullScreen(
      tableau(
        { ...moods.underworld, steep: 1, has: ['glow'] },
        9,
        strew(lightning, 5, [380, 440], [340, 420]),
        strew(floatingRock(ink.soft), 7, [140, 420], [24, 60]),
        scroll(0.27, 330, 380, -0.3, []),
        scroll(0.73, 330, 380, 0.3, []),
        strew(billow(ink.black), 8, [560, 660], [130, 200]),
        standing('jinwu', 0.42, 270, 190, -1, 0.3),
        standing('qiongqi', 0.56, 400, 260, 1, -0.2),
        standing('yayu', 0.46, 590, 300, -1),
      ),
    ),
    story_suns: fullScreen(
      tableau(
        { ...moods.fire, steep: 0.3, has: ['embers'] },
        5,
        ...SUNS.map(at => place(spark('#ffe08a'), at, 120 + 1500 * (at - 0.5) ** 2, 110)),
        strew(crack('#ff9a3c'), 12, [560, 700], [60, 130]),
        ...[0.2, 0.33, 0.72].map((at, seed) => place(tree('#2c1a14'), at, 590, 240 - 40 * seed, seed + 2)),
      ),
    ),
  },
} satisfies Art
