import { type Art, bar, groove, word } from '#art/looks.ts'
import { cinnabar, gold } from '#art/style.ts'

/** The bar over a boss who gathers strength for a skill. */
export default {
  'ui/game': {
    dk_kldx_xulidi: groove({ w: 307, h: 15 }),
    dk_kldx_xulitiao: bar(cinnabar.base, { w: 300, h: 9 }),
    wz_kldx_xlsfz: word('蓄力施法中', { color: gold.light, w: 120, h: 26 }),
  },
} satisfies Art
