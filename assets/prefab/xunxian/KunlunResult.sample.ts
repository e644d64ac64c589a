/*
 * Shows the win and the loss half a second in, without rewards.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'won', moment: 0.5, event: 'KUNLUNRESULT', payload: { isWin: true, reward: null } },
  { name: 'lost', moment: 0.5, event: 'KUNLUNRESULT', payload: { isWin: false, reward: null } },
] satisfies Sample[]
