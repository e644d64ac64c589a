import { type Art, battleground } from '#art/looks.ts'

/** Grounds of fights. */
export default {
  'bgs/shan': battleground('mountains'),
  'bgs/leitai': battleground('heaven', { seed: 2 }),
  'bgs/nanshan': battleground('forest', { seed: 3 }),
  'bgs/xishan': battleground('mountains', { seed: 5 }),
  'bgs/jiaotu': battleground('desert'),
  'bgs/tanggu': battleground('fire'),
  'bgs/sanglin': battleground('forest'),
  'bgs/qingqiu': battleground('dusk'),
  'bgs/haibin': battleground('sea'),
  'bgs/liubo': battleground('sea'),
  'bgs/xueling': battleground('snow'),
  'bgs/zhongshan': battleground('night'),
  'bgs/huangquan': battleground('underworld'),
  'bgs/youdu': battleground('cave'),
  'bgs/tianmen': battleground('heaven'),
  'bgs/buzhou': battleground('dusk'),
} satisfies Art
