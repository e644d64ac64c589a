/*
 * Paints the sheets, pedestals, titles and stamps of the paid cards. Two painters do the drawing:
 * `silk` is called with a colour and perhaps an emblem and returns a painter, while `niche` is one
 * already. Both work from back to front, with the ground first and the golden rims last, and take
 * their size from the `painting` call that uses them.
 */
import { type Art, light, painting, room, stamp, veil, word } from '#art/looks.ts'
import { box, darker, dice, disc, glow, lighter, line, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'

/** A sheet of silk with clouds; its emblem shines in the upper corner. */
const silk =
  (color: string, motif?: Motif, tint: string = gold.light): Painter =>
  (ctx, w, h) => {
    box(ctx, 0, 0, w, h, 20, wash(ctx, [lighter(color, 0.12), color, darker(color, 0.45)], 0, h))
    // The constant seed keeps the clouds in place from one painting to the next. Each cloud takes
    // three rolls in the order x, y, size, so an added roll would move all the later ones.
    const roll = dice(7)
    for (let cloud = 0; cloud < 16; cloud++) {
      // With rolls from 0 to 1, x stays 40 from either side and the size below 34, so a curl keeps
      // at least 6 clear of the edge.
      const [x, y, size] = [40 + roll() * (w - 80), 30 + roll() * (h - 60), 14 + roll() * 20]
      // Two humps, each `size` wide, centred on x. For size 20 the curl runs from x - 20 to x +
      // 20, and its control points lie 20 and then 14 up, so the second hump is lower.
      const curl = `M${x - size} ${y}q${size / 2} ${-size} ${size} 0q${size / 2} ${-size * 0.7} ${size} 0`
      line(ctx, curl, sheer(gold.light, 0.1), 3)
    }
    // Without a motif the glow is left out too, as on the lifetime card's sheet.
    if (motif) {
      disc(ctx, 84, 84, 110, glow(ctx, 84, 84, 110, [sheer(gold.light, 0.65), sheer(gold.light, 0)]))
      drawMotif(ctx, motif, 84, 82, 104, tint)
    }
    rim(ctx, 3, 3, w - 6, h - 6, 18, gold.base, 4)
    rim(ctx, 11, 11, w - 22, h - 22, 13, sheer(gold.light, 0.45), 1.5)
  }

/** A pedestal of light for a treasure. */
const niche: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 14, wash(ctx, [sheer('#140e22', 0.5), sheer('#140e22', 0.78)], 0, h))
  disc(ctx, w / 2, 62, 70, glow(ctx, w / 2, 62, 70, [sheer(gold.light, 0.55), sheer(gold.light, 0)]))
  rim(ctx, 2, 2, w - 4, h - 4, 12, sheer(gold.base, 0.75), 2)
}

/** The paid cards: month cards, the privilege card and the lifetime card. */
export default {
  'ui/monthCard': {
    dk_yueka_putong: painting(508, 596, silk(jade.deep, 'jade', jade.light)),
    dk_yueka_zhizun: painting(508, 596, silk('#7a2a1c', 'crown', gold.base)),
    wz_yueka_putong: word('超级月卡', { h: 46, color: gold.light }),
    wz_yueka_zhizun: word('至尊月卡', { h: 46, color: gold.light }),
    dk_yueka_jiangli: veil({ color: '#120d0a', opacity: 36, radius: 12 }),
    img_yueka_weijihuo: stamp('未激活', { w: 92, h: 40, color: '#6a4a2a' }),
  },
  'ui/privilegeCard': {
    wz_tequan: word('特权卡', { h: 56, color: gold.light }),
    dk_tequan_gubao: painting(196, 290, niche),
    dk_tequan_jiangli: painting(1040, 250, silk('#3a2658', 'token')),
    img_tequan_jihuo: stamp('已激活', { w: 88, h: 38, color: jade.deep }),
  },
  'ui/permanentCard': {
    wz_zhongshen: word('终身卡', { h: 56, color: gold.light }),
    dk_zhongshen_gubao: painting(268, 268, niche),
    dk_zhongshen_jiangli: painting(470, 596, silk('#7a4a12')),
  },
  imgs: {
    bg_tequan: room({ color: plum.deep, accent: gold.light }),
    bg_zhongshen: room({ color: indigo.deep, accent: gold.light }),
  },
  effect: {
    uiEft_yueka_jihuo: light('pillar', { size: 2.4, color: gold.light, named: { zhizun: 'rise', chaoji: 'rise' } }),
    uiEft_zska: light('halo', {
      size: 3.2,
      spark: 'dot',
      color: cinnabar.light,
      named: { animation2: 'glow', animation: 'orbit' },
    }),
  },
} satisfies Art
