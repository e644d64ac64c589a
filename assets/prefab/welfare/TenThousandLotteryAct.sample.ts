/*
 * Reads the first and seventh day, then shows a grown player.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first days', player: { checkpoint: 110 }, reads: { 'rewards/0/day': '第1天', 'rewards/6/day': '第7天' } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
