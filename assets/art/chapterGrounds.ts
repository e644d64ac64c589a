import { type Art, ownGround } from '#art/looks.ts'
import { buzhou, tianmen } from '#art/paint/grounds/buzhou.ts'
import { haibin, liubo } from '#art/paint/grounds/eastSea.ts'
import { xueling, zhongshan } from '#art/paint/grounds/kunlun.ts'
import { qingqiu, sanglin } from '#art/paint/grounds/qingqiu.ts'
import { jiaotu, tanggu } from '#art/paint/grounds/tenSuns.ts'
import { huangquan, youdu } from '#art/paint/grounds/youdu.ts'

/** The two grounds of each chapter of the main line. */
export default {
  'bgs/jiaotu': ownGround(jiaotu),
  'bgs/tanggu': ownGround(tanggu),

  'bgs/sanglin': ownGround(sanglin),
  'bgs/qingqiu': ownGround(qingqiu),

  'bgs/haibin': ownGround(haibin),
  'bgs/liubo': ownGround(liubo),

  'bgs/xueling': ownGround(xueling),
  'bgs/zhongshan': ownGround(zhongshan),

  'bgs/huangquan': ownGround(huangquan),
  'bgs/youdu': ownGround(youdu),

  'bgs/tianmen': ownGround(tianmen),
  'bgs/buzhou': ownGround(buzhou),
} satisfies Art
