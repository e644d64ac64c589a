import { type Art, battleground } from '#art/looks.ts'

/** Grounds of fights. */
export default {
  'bgs/shan': battleground('shan'),
  'bgs/leitai': battleground('leitai'),
  'bgs/nanshan': battleground('nanshan'),
  'bgs/xishan': battleground('xishan'),
} satisfies Art
