import { type Art, ownGround } from '#art/looks.ts'

/** The two grounds of each chapter of the main line. */
export default {
  'bgs/jiaotu': ownGround('jiaotu'),
  'bgs/tanggu': ownGround('tanggu'),

  'bgs/sanglin': ownGround('sanglin'),
  'bgs/qingqiu': ownGround('qingqiu'),

  'bgs/haibin': ownGround('haibin'),
  'bgs/liubo': ownGround('liubo'),

  'bgs/xueling': ownGround('xueling'),
  'bgs/zhongshan': ownGround('zhongshan'),

  'bgs/huangquan': ownGround('huangquan'),
  'bgs/youdu': ownGround('youdu'),

  'bgs/tianmen': ownGround('tianmen'),
  'bgs/buzhou': ownGround('buzhou'),
} satisfies Art
