/*
 * Shows the labyrinth entrances to a grown player and to one at checkpoint 408, for whom the
 * second and third are still locked.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true }, reads: { 'content/item1/normal/difficultyLbl': '4层' } },
  {
    name: 'new',
    player: { checkpoint: 408 },
    reads: {
      'content/item1/normal/difficultyLbl': '1层',
      'content/item2/locked/lockLbl': '通关4-10后开启',
      'content/item3/locked/lockLbl': '通关5-4后开启',
      'huobi/lb_2': '10/10',
    },
  },
] satisfies Sample[]
