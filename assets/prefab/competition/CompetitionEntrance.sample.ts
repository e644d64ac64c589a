/*
 * Compares the locked entrance, where the unlock condition shows, with a grown player's ranks and
 * score.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'locked', player: { checkpoint: 203 }, reads: { 'lock2/clew': '通关5-1后开启' } },
  {
    name: 'grown',
    player: { grown: true },
    reads: { 'img_sjdj_rukou1/info1/rank': '22', 'info2/score': '1120', 'info2/rank': '36', lock2: '' },
  },
] satisfies Sample[]
