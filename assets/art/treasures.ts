import { collage } from '#art/collage.ts'
import { type Art, painting } from '#art/looks.ts'
import { halo, rays } from '#art/paint/ornaments.ts'
import { altar } from '#art/paint/rooms.ts'
import { quality } from '#art/style.ts'

const GLOW_NAMES = { lv: 2, lan: 3, zi: 4, cheng: 5, hong: 6 }

/** A slowly turning light in the colour of each quality. */
const qualityGlow = collage(
  'uiEft_gubao_pinzhi',
  {
    halo: { picture: painting(190, 190, halo), tinted: true },
    rays: { picture: painting(180, 180, rays(12)), tinted: true, additive: true },
  },
  Object.fromEntries(
    Object.entries(GLOW_NAMES).map(([name, grade]) => [
      name,
      {
        seconds: 6,
        color: quality(grade).onInk,
        moves: { halo: { fade: '0:0.5 0.5:0.75 1:0.5' }, rays: { turn: '0:0 1:60', fade: '0:0.4', steady: true } },
      },
    ]),
  ),
)

/** The treasures and their windows. */
export default {
  'ui/GuBao': {
    dk_gubao_taizi: painting(170, 120, (ctx, w) => altar(ctx, w / 2, 60, 160)),
  },
  effect: { uiEft_gubao_pinzhi: qualityGlow },
} satisfies Art
