import { type Art, battleground } from '#art/looks.ts'

/** The two grounds of each chapter of the main line. */
export default {
  'bgs/jiaotu': battleground('jiaotu'),
  'bgs/tanggu': battleground('tanggu'),

  'bgs/sanglin': battleground('sanglin'),
  'bgs/qingqiu': battleground('qingqiu'),

  'bgs/haibin': battleground('haibin'),
  'bgs/liubo': battleground('liubo'),

  'bgs/xueling': battleground('xueling'),
  'bgs/zhongshan': battleground('zhongshan'),

  'bgs/huangquan': battleground('huangquan'),
  'bgs/youdu': battleground('youdu'),

  'bgs/tianmen': battleground('tianmen'),
  'bgs/buzhou': battleground('buzhou'),
} satisfies Art
