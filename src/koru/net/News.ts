import { nextMoment } from './moments.ts'
import type { DataChange } from './protocol.ts'

/** Finds the operators that can't be applied twice: all but these two. */
const UNREPEATABLE = /"@(?!(?:set|del)":)[^"]*":/

/**
 * What the client has heard while other replies are on their way. Such a reply may have been written before it, and bring an
 * old state back. Moments are those of `nextMoment`.
 */
export class News {
  #latest = 0
  #patches: { sent: number; patch: DataChange }[] = []

  /** Something was done by a request that was sent at this moment. */
  hear(sent: number): void {
    this.#latest = Math.max(this.#latest, sent)
  }

  hearPush(patch: DataChange | undefined): void {
    const moment = nextMoment()
    this.hear(moment)
    if (patch) this.keepPatch(moment, patch)
  }

  /** Whether the reply to what was asked at this moment may know less than the client. */
  isOutdated(asked: number): boolean {
    return asked < this.#latest
  }

  /** `sent` is the moment of the request whose reply brought the patch. */
  keepPatch(sent: number, patch: DataChange): void {
    this.#patches.push({ sent, patch })
  }

  /** The patches in the replies to what was sent from this moment on, the oldest first. */
  patchesSince(moment: number): DataChange[] {
    const later = this.#patches.filter(({ sent, patch }) => sent >= moment && !UNREPEATABLE.test(JSON.stringify(patch)))
    return later.sort((one, other) => one.sent - other.sent).map(({ patch }) => patch)
  }

  /** No reply is on its way any more. */
  forgetPatches(): void {
    this.#patches = []
  }
}
