import { Http } from './Http.ts'

/**
 * Asks for a reply that somebody waits for. `done` gets it; where the request is refused, or lost for good, `failed` runs
 * in its place.
 */
export function askOrFail<R extends unknown[]>(
  ask: (answered: (...reply: R) => void) => void,
  done: (...reply: R) => void,
  failed: () => void,
): void {
  let isAnswered = false
  const answered = (...reply: R) => {
    isAnswered = true
    done(...reply)
  }
  Http.track(
    () => ask(answered),
    () => {
      if (!isAnswered) failed()
    },
  )
}
