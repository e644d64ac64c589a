import type { PlayerSetup } from '#model/gm.ts'
import type { MessageId } from '#types'

/** How the player uses a feature. He does so once, as soon as it is open and he has what it takes. */
export interface Routine {
  /** Rows of `FunctionUnlockDB` that must be open. */
  needs: readonly number[]
  /** What else it waits for. */
  isDue?(): boolean
  /** Requests by which the server learns of it. */
  sends: readonly MessageId[]
  play(): Promise<void>
  /** It spends vouchers, so it is no part of the playthrough and always runs alone. */
  isPaid?: boolean
  /** All players of a server open its feature together, over days, so that it also runs alone. */
  takesDays?: boolean
  /** Who plays it when it runs alone; without this, a grown player. */
  player?: PlayerSetup
}

export type Routines = Record<string, Routine>
