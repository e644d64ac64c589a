/*
 * Opens the wish sheet on its line-ups, then on its heroes through the second tab.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const counters = { freeRecallNum: 0, callTotalNum: 100, callIntegral: 0, callSelectionNum: 0 }
/**
 * Zeros stand for an unset wish and one not yet reached. The heroes sample has slot 1 reached and
 * slot 2 still pending.
 */
const slot = (id: number, wishItem = 0, reachTime = 0) => ({ id, wishItem, reachTime })

export default [
  { name: 'lineups', event: 'SUMMONWISH', payload: { ...counters, callWishMap: { 1: slot(1) } } },
  {
    name: 'heroes',
    player: { heroes: [1001, 1002, 1013] },
    event: 'SUMMONWISH',
    payload: { ...counters, callWishMap: { 1: slot(1, 91001, 1), 2: slot(2, 91005) } },
    after: tapping('menuBtns/btn2'),
  },
] satisfies Sample[]
