import { type Art, battleground } from '#art/looks.ts'
import { effects } from '#assets/effect/effects.ts'

/** Grounds of fights, and the effects of skills. */
export default {
  'bgs/shan': battleground('mountains'),
  'bgs/leitai': battleground('heaven', { seed: 2 }),
  'bgs/nanshan': battleground('forest', { seed: 3 }),
  'bgs/xishan': battleground('mountains', { seed: 5 }),
  effect: effects,
} satisfies Art
