import { type Art, bar, disc, groove, panel } from '#art/looks.ts'
import { cinnabar, gold, jade } from '#art/style.ts'

/** What the passes share: the cells of their levels and the bar across them. */
export default {
  'ui/warOrderActivity': {
    dk_zhanling_tiaomu: panel({ plain: true }),
    dk_zhanling_tiaomuteshu: panel({ plain: true, color: gold.pale, accent: gold.base }),
    dk_zhanling_xiaodengji1: disc('#8a857c', { w: 40, h: 40 }),
    dk_zhanling_xiaodengji2: disc(gold.base, { w: 40, h: 40 }),
    dk_zhanling_dengji: disc(cinnabar.base, { w: 60, h: 60 }),
    dk_zhanling_jindu: groove(),
    img_zhanling_jindu: bar(gold.base),
    img_zhanling_jingyan: bar(jade.base),
  },
} satisfies Art
