/*
 * Lists the auction's hall, its tags, tabs and stars, and the picture for a gate that is still
 * closed. The hall and the gate are painted here; the remaining entries only choose a colour and a
 * size for a shared look. The four tags have one width, so they can stand in for each other.
 */
import { type Art, medallion, painting, room, star, tab, tag, veil } from '#art/looks.ts'
import { box, type Painter, rim, sheer } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { altar, lantern } from '#art/paint/rooms.ts'
import { cinnabar, gold, grey, jade, paper } from '#art/style.ts'

/** The gate of an auction that has not begun. */
const closedGate: Painter = (ctx, w, h) => {
  // The backing is only 0.6 opaque, so what lies behind the gate still shows through.
  box(ctx, 0, 0, w, h, 14, sheer('#1b1714', 0.6))
  rim(ctx, 6, 6, w - 12, h - 12, 10, sheer(gold.light, 0.6), 2)
  // The bell sits 10 above the middle: in a picture 380 high its centre is at 180.
  drawMotif(ctx, 'bell', w / 2, h / 2 - 10, 170, gold.base)
}

/** The auction house. */
export default {
  imgs: {
    auction_hall: room({
      color: '#33324f',
      accent: gold.light,
      over(ctx, w, h) {
        altar(ctx, w / 2, h * 0.86, 620)
        // Offsets count from the middle, which keeps the lanterns in mirrored pairs and leaves 760
        // free between the inner two.
        for (const x of [-560, -380, 380, 560]) lantern(ctx, w / 2 + x, 96, 22)
      },
    }),
  },
  'ui/auction': {
    dk_paimaihang_bqcheng: tag(gold.base, { w: 76 }),
    dk_paimaihang_nqhong: tag(cinnabar.base, { w: 76 }),
    dk_paimaihang_bqlv: tag(jade.base, { w: 76 }),
    dk_paimaihang_bqhui: tag(grey, { w: 76 }),
    dk_paimaihang_xuanzhong: tab('dark', { chosen: true }),
    dk_paimaihang_zixiang: tab('light'),
    dk_paimaihang_mengban: veil({ color: paper.shade, opacity: 55, radius: 6 }),
    icon_paimaihang_yishoucang: star('gold', { w: 44, h: 44 }),
    icon_paimaihang_weishoucang: star('empty', { w: 44, h: 44 }),
    img_paimaihang_weikai: painting(620, 380, closedGate),
    img_pmh_duijue: medallion('sword', { w: 110, color: cinnabar.base }),
    img_pmh_mengku: medallion('chest', { w: 110, color: jade.base }),
  },
} satisfies Art
