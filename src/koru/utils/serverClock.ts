/** Milliseconds by which the server's clock is ahead of this machine's. */
let lead: number | undefined

/** The server's clock in milliseconds; this machine's until a server has told its time. */
export const serverClock = {
  get now(): number {
    return Date.now() + (lead ?? 0)
  },
  set now(time: number) {
    lead = time - Date.now()
  },
  get isKnown(): boolean {
    return lead !== undefined
  },
}
