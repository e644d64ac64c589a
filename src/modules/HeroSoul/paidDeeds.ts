import { canBacktrace, canRefine, soulBacktrackConsume, soulRefineConsume } from './rules.ts'

// What a page and its question both need to know. `flag` is the field of `SceneModel` that keeps the question on.

export const REFINING = {
  allows: canRefine,
  cost: soulRefineConsume,
  question: 'SOULREFINECONFIRMTIP',
  flag: 'soulRoulRefineConfirmTip',
} as const

export const BACKTRACE = {
  allows: canBacktrace,
  cost: soulBacktrackConsume,
  question: 'SOULBACKTRACECONFIRMTIP',
  flag: 'soulRoulReBacktraceConfirmTip',
} as const

export type PaidDeed = typeof REFINING | typeof BACKTRACE
