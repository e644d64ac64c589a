/*
 * Opens the refining question with an empty callback, expecting a cost of 1.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'plain', event: 'SOULREFINECONFIRMTIP', payload: { cb() {} }, reads: { 'words/cost/num': '1' } },
] satisfies Sample[]
