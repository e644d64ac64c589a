/*
 * Compares an open event with one still locked: checkpoint 410 falls short of stage 5-3.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'open', player: { grown: true, day: 1 }, reads: { clew: '' } },
  { name: 'locked', player: { checkpoint: 410, day: 1 }, reads: { btnGo: '', clew: '通关5-3后开启' } },
] satisfies Sample[]
