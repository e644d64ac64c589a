import { type Art, item, plate, scene, stamp } from '#art/looks.ts'
import { pool, spark, strew, together, tree } from '#art/paint/wilds.ts'
import { cinnabar, gold, indigo, jade } from '#art/style.ts'

/** The overview of all summon tickets and all jade of a server's first days. */
export default {
  'ui/RewardTotalActy': {
    dk_zonglan: plate({ color: indigo.deep, opacity: 88, ends: 'round' }),
    icon_hd_soushenquan: item('token', { color: jade.base }),
    icon_hd_yuanbao: item('jade', { color: jade.base }),
    img_yiwancheng: stamp('已完成', { w: 84, h: 56, color: jade.base }),
    img_yijieshu: stamp('已结束', { w: 84, h: 56, color: cinnabar.base }),
  },
  imgs: {
    bg_zonglan: scene('dusk', {
      seed: 19,
      over: together(
        strew(tree('#8a5a3c'), 7, [512, 545], [150, 250]),
        strew(pool('#c8a0b8'), 4, [580, 690], [40, 70]),
        strew(spark(gold.light), 40, [90, 560], [2, 6]),
      ),
    }),
  },
} satisfies Art
