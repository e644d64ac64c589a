import { type Art, battleground } from '#art/looks.ts'

/** Grounds of fights. */
export default {
  'bgs/shan': battleground('mountains'),
  'bgs/leitai': battleground('heaven', { seed: 2 }),
  'bgs/nanshan': battleground('forest', { seed: 3 }),
  'bgs/xishan': battleground('mountains', { seed: 5 }),
} satisfies Art
