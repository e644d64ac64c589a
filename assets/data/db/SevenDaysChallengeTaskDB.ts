import { byId } from '../byId.ts'
import { challengeDays } from '../features/celebration/challenge.ts'

/** A day of the celebration's challenge. */
export interface SevenDaysChallengeTaskRow {
  id: number
  days: number
  name: string
  taskId: number[]
}

export const rows = byId(challengeDays)
