import { type Art, choice, corner, hoop, medallion, painting, scene, stamp, tab } from '#art/looks.ts'
import { altar } from '#art/paint/rooms.ts'
import { cinnabar, gold, grey, indigo, jade, paper, quality } from '#art/style.ts'

/** The peaks among which heroes train, at daybreak. */
const trainingGround = scene(
  {
    sky: ['#35566b', '#8fb0b0', '#f3dfb4'],
    far: '#8fa9ab',
    near: '#3f6662',
    ground: '#55695c',
    light: '#fff0c4',
    steep: 0.95,
    has: ['clouds', 'birds', 'pines'],
  },
  { seed: 7 },
)

export default {
  imgs: { bg_yxxq: trainingGround, bg_yxsx: scene('night', { seed: 3 }) },
  'ui/hero': {
    img_yxxq_taizi: painting(420, 320, (ctx, w) => altar(ctx, w / 2, 225, 400)),
    dk_yxxq_xuanzhong: choice({ w: 98, round: true }),
    dk_yxxq_gouxuan: choice({ color: cinnabar.base }),
    dk_yxxq_yeqian1: tab({ w: 88, h: 76, color: jade.deep, accent: gold.deep }),
    dk_yxxq_yeqian2: tab({ w: 88, h: 76, chosen: true, color: paper.base, accent: gold.base }),
    bq_yxxq_zhuli: corner(cinnabar.base, { text: '主力' }),
    bq_yxxq_manxing: stamp('已满星', { w: 150, h: 96 }),
    dk_yxxq_jineng: hoop(gold.base),
    btn_yxxq_zhuanji: medallion('book', { color: indigo.base }),
    btn_yxxq_genghuan: medallion('people', { color: jade.base }),
    dk_yxxq_shenbinghui: hoop(grey),
    dk_yxxq_shenbingzi: hoop(quality(4).frame),
    dk_yxxq_shenbingcheng: hoop(quality(5).frame),
  },
} satisfies Art
