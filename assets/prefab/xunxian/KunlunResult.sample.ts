import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'won', event: 'KUNLUNRESULT', payload: { isWin: true, reward: null } },
  { name: 'lost', event: 'KUNLUNRESULT', payload: { isWin: false, reward: null } },
] satisfies Sample[]
