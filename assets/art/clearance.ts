import { type Art, light, painting, scene } from '#art/looks.ts'
import { box, fill, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { hall, stairs } from '#art/paint/halls.ts'
import { cinnabar, gold, ink, jade, paper } from '#art/style.ts'

/** A banner of silk that hangs from a golden rod, with a field for the rewards. */
const banner = painting(156, 352, (ctx, w, h) => {
  fill(
    ctx,
    `M10 14H${w - 10}V${h - 34}L${w / 2} ${h - 6}L10 ${h - 34}Z`,
    wash(ctx, [cinnabar.base, cinnabar.deep], 0, h),
  )
  box(ctx, 18, 54, w - 36, 232, 8, sheer(paper.light, 0.88))
  rim(ctx, 18, 54, w - 36, 232, 8, gold.base, 2)
  box(ctx, 2, 6, w - 4, 14, 7, wash(ctx, [gold.light, gold.deep], 6, 20))
})

/** Gates along a way that climbs into the mountains. */
const gates: Painter = (ctx, w, h) => {
  stairs(ctx, w * 0.55, h * 0.34, h, 60, 900)
  hall(ctx, w * 0.55, h * 0.36, 240, 2, jade.deep)
  hall(ctx, w * 0.2, h * 0.62, 300, 1, jade.deep)
  hall(ctx, w * 0.88, h * 0.58, 300, 1, jade.deep)
  box(ctx, 0, 0, w, h, 0, sheer(ink.black, 0.18))
}

/** The rewards for clearing the chapters of the main line. */
export default {
  'ui/zandorRes': { dk_zandor_fan: banner },
  imgs: { bg_zandor: scene('mountains', { seed: 31, over: gates }) },
  effect: { uiEft_zandor_kelingqu: light('halo', { size: 1.7 }) },
} satisfies Art
