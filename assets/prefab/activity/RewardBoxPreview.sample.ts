/*
 * Opens the chest preview for `passPlayer(0)` and checks amounts in the strip and the condition
 * below it.
 */
import { passPlayer } from '#src/dev/passes.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'box',
    player: passPlayer(0),
    reads: {
      'scrollView/view/content/0/num': '2',
      'scrollView/view/content/3/num': '60',
      'scrollView/view/content/5/num': '5万',
      'labs/conditionLbl': '100点活跃',
    },
  },
] satisfies Sample[]
