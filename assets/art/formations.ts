/*
 * Draws the emblems of the formations, the hoops for their heroes and the scroll, and adds badges
 * and lights. The rows of `figures` are read twice and numbered from 1 both times, so an emblem
 * and the hoop of the same number share a colour. `figure` moves the origin to the middle and
 * builds everything around it, with the trigrams last because they turn the canvas.
 */
import { type Art, badge, each, hoop, item, light, painting, scene } from '#art/looks.ts'
import { box, disc, glow, letter, type Painter, rim, ring, shape, sheer, wash } from '#art/paint/brush.ts'
import { cinnabar, fonts, gold, grey, indigo, ink, jade, leaf, plum } from '#art/style.ts'

/** By formation: how many heroes draw it, its colour, and the character in its middle. */
const figures = [
  [3, gold.light, '才'],
  [3, indigo.light, '明'],
  [4, plum.light, '冥'],
  [4, jade.light, '象'],
  [5, cinnabar.light, '兵'],
] as const

const TRIGRAMS = 8

/** Lines between all corners, in a ring of the eight trigrams. */
const figure =
  (corners: number, color: string, character: string): Painter =>
  (ctx, w) => {
    // The 6 leaves room for the line of the outer ring. At 520 wide this is 254, and `inner` is
    // 203.2.
    const outer = w / 2 - 6
    const inner = outer * 0.8
    // Corner 0 is at the top and the others follow clockwise; with four corners, number 1 is at
    // the right.
    const corner = (n: number) => {
      const turn = (2 * Math.PI * n) / corners
      return [inner * Math.sin(turn), -inner * Math.cos(turn)] as const
    }
    ctx.translate(w / 2, w / 2)
    disc(ctx, 0, 0, outer, glow(ctx, 0, 0, outer, [sheer(color, 0.4), sheer(ink.black, 0.55)]))
    ring(ctx, 0, 0, outer, color, 5)
    ring(ctx, 0, 0, inner, sheer(color, 0.8), 3)
    for (let from = 0; from < corners; from++) {
      // Starting after `from` draws each pair once: 3 lines for three corners, 6 for four, 10 for
      // five.
      for (let to = from + 1; to < corners; to++) {
        shape(ctx, [corner(from), corner(to)])
        ctx.stroke()
      }
      disc(ctx, ...corner(from), 13, color)
    }
    disc(ctx, 0, 0, outer * 0.26, ink.deep)
    ring(ctx, 0, 0, outer * 0.26, color, 4)
    letter(ctx, character, 0, 0, { size: outer * 0.34, fill: color, font: fonts.brush })
    for (let trigram = 0; trigram < TRIGRAMS; trigram++) {
      // The turns add up, so eight steps of 45 degrees go once around.
      ctx.rotate((2 * Math.PI) / TRIGRAMS)
      for (const line of [0, 1, 2]) {
        // A set bit breaks the line into two pieces of 22 with 8 between them; a clear one makes
        // two halves of 26 that meet. Trigram 5, binary 101, is broken, whole, broken. Counting
        // from 0 to 7 gives every combination once.
        const gap = (trigram >> line) & 1 ? 4 : 0
        for (const x of [-26, gap]) box(ctx, x, inner + 10 + 11 * line, 26 - gap, 6, 0, sheer(color, 0.75))
      }
    }
  }

/** A dark hanging scroll between two rods. */
const scroll: Painter = (ctx, w, h) => {
  box(ctx, 6, 8, w - 12, h - 16, 0, wash(ctx, ['#26384ae8', '#151c26f0'], 0, h))
  rim(ctx, 14, 24, w - 28, h - 48, 4, sheer(gold.base, 0.7), 1.5)
  // The rods come last and cover the ends of the cloth, which is 6 narrower on each side.
  for (const y of [0, h - 14]) box(ctx, 0, y, w, 14, 7, wash(ctx, [gold.light, gold.deep], y, y + 14))
}

export default {
  'ui/heroFormation': {
    ...each(figures, ([corners, color, character], index) => [
      `img_zhenfa_${index + 1}`,
      painting(520, 520, figure(corners, color, character)),
    ]),
    ...each(figures, ([, color], index) => [`dk_zhenfa_touxiang${index + 1}`, hoop(color, { w: 108, open: true })]),
    dk_zhenfa_juanzhou: painting(300, 480, scroll),
    bq_zhenfa_dacheng: badge({ w: 30, color: leaf, sign: 'tick' }),
    bq_zhenfa_weidacheng: badge({ w: 30, color: grey, sign: 'close' }),
    img_qianghua_tuteng: item('pagoda', { w: 250, color: cinnabar.base }),
    img_qianghua_weizhi: item('cloud', { w: 250, color: indigo.light }),
  },
  imgs: { zhenfa: scene('night', { seed: 7 }), qianghua: scene('heaven', { seed: 4 }) },
  effect: { uiEft_zhenfa_jh: light('wheel', { size: 3 }), uiEft_zhenfa_sj: light('glow', { size: 3 }) },
} satisfies Art
