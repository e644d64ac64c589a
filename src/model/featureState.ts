import type { Patch } from '#utils/patch.ts'

/**
 * A feature's model says here, from the end of its own file, when its state ends and which reply of the server it keeps.
 * A model that comes with a window registers only once it is loaded. Until then it has nothing to forget or to patch, so
 * nothing is missed; but the order among features is that of their loading, and no reset may count on another.
 *
 * This file imports nothing, so that every model can call it while it loads.
 */

/** `full` when the account changes too. */
type Reset = (full: boolean) => void

/** Of "CHANGESERVERS", at which the main screen is destroyed and the event bus emptied. */
type Moment = 'before' | 'after'

interface KeptReply {
  /** Nothing as long as the server wasn't asked for it. */
  get(): object | undefined
  afterPatch?(patch: Patch): void
}

export const loginResets: Record<Moment, Reset[]> = { before: [], after: [] }
export const playerResets: (() => void)[] = []
export const keptReplies = new Map<number, KeptReply>()

/** Runs at every return to the login screen, when all windows are closed. */
export function onReturnToLogin(reset: Reset, moment: Moment = 'after'): void {
  loginResets[moment].push(reset)
}

/** Runs when another player than the last one logs in, before anything of him is known. */
export function onOtherPlayer(reset: () => void): void {
  playerResets.push(reset)
}

/** Has the server's patches under this message id applied to a kept reply. While there is none they are skipped. */
export function offerForPatches(id: number, get: KeptReply['get'], afterPatch?: KeptReply['afterPatch']): void {
  keptReplies.set(id, { get, afterPatch })
}
