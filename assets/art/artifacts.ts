/*
 * Lists the background, panel pictures, words and lights for artifacts. Three painters of its own
 * draw the floating circle, the card and a shade over the background. The painters scale with the
 * size they are given, and that size is set in the list at the end.
 */
import { type Art, badge, byQuality, light, painting, scene, stamp, tag, word } from '#art/looks.ts'
import { box, darker, disc, glow, letter, type Painter, rim, ring, sheer, wash } from '#art/paint/brush.ts'
import { gilt, glass } from '#art/paint/ornaments.ts'
import { cinnabar, fonts, gold, ink, jade, quality } from '#art/style.ts'

/**
 * Spreading the string gives one entry per sign, twelve in all.
 */
const STEMS = [...'子丑寅卯辰巳午未申酉戌亥']

/** A dark disc in a ring of the twelve hours, in which an artifact floats. */
const magicCircle: Painter = (ctx, w) => {
  // Only the width counts, so the picture has to be square.
  const middle = w / 2
  const ember = [gold.pale, gold.light, '#d9923f', '#6b3220', '#24140f']
  disc(ctx, middle, middle, middle - 3, glow(ctx, middle, middle, middle, ember))
  ring(ctx, middle, middle, middle - 4, gilt(ctx, 0, w), 5)
  ring(ctx, middle, middle, middle * 0.78, sheer(gold.light, 0.7), 2)
  for (const [n, sign] of STEMS.entries()) {
    // Each sign turns about the centre from a fresh state; without the restore the turns would add
    // up. The step is 30 degrees, so the first sign stands on top and the fourth, at 90, on the
    // right.
    ctx.save()
    ctx.translate(middle, middle)
    ctx.rotate((n / STEMS.length) * Math.PI * 2)
    // At a width of 320 the sign sits 140 from the centre, between the inner ring at 124.8 and the
    // outer one at 156.
    letter(ctx, sign, 0, -middle * 0.875, { size: w * 0.06, fill: gold.light, font: fonts.brush })
    ctx.restore()
  }
}

const affixCard: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 12, wash(ctx, ['#3d2f28', '#201915'], 0, h))
  rim(ctx, 0, 0, w, h, 12, gilt(ctx, 0, h), 3)
  rim(ctx, 8, 8, w - 16, h - 16, 7, sheer(gold.base, 0.35))
}

/**
 * Darkens the top and bottom of the scene more than its middle, where the opacity falls to 0.1.
 */
const dusk: Painter = (ctx, w, h) =>
  box(ctx, 0, 0, w, h, 0, wash(ctx, [sheer(ink.black, 0.35), sheer(ink.black, 0.1), sheer(ink.black, 0.5)], 0, h))

const banner = (text: string) => word(text, { h: 76 })

export default {
  imgs: { bg_yibao: scene('fire', { seed: 4, over: dusk }) },
  'ui/yibao': {
    img_yibao_fazhen: painting(320, 320, magicCircle),
    dk_yibao_kapai: painting(270, 340, affixCard),
    dk_yibao_xiaohao: painting(60, 40, glass(10, 0.88), { borders: [14, 14, 14, 14] }),
    ...byQuality('dk_yibao_ct', ['bai', 'lv', 'lan', 'zhi', 'huang', 'hong'], grade =>
      tag(darker(quality(grade).frame, 0.1), { w: 116, h: 36 }),
    ),
    bq_yibao_wanmei: stamp('完美', { w: 84, h: 56, color: cinnabar.light }),
    icon_yibao_xuanzhong: badge({ w: 40, color: jade.base, sign: 'tick' }),
    wz_yibao_tpcg: banner('突破成功'),
    wz_yibao_jccg: banner('精粹成功'),
    wz_yibao_xzsx: banner('选择属性'),
    wz_yibao_czcg: banner('重铸成功'),
  },
  effect: {
    uiEft_dianliangxing: light('glow', { size: 0.8 }),
    uiEft_yibao_xingguang: light('ripple', { color: gold.base, size: 0.6 }),
    uiEft_chongzhuwc: light('burst', { size: 1.8 }),
  },
} satisfies Art
