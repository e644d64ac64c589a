/*
 * Opens the arena for a newcomer, checking rank and free tries, and for a grown player.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'newcomer',
    player: { checkpoint: 203, heroLevel: 15 },
    reads: { 'own/rank': '第122名', 'own/free': '今日免费挑战次数：5' },
  },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
