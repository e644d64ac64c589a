const TIMEOUT_MS = 12_000

/** Real time, whatever a test puts in its place. */
const wait = setTimeout

/** Waits for what comes from elsewhere, such as an answer by the network; a clock of the test's own stands still. */
export async function until(check: () => void): Promise<void> {
  const end = performance.now() + TIMEOUT_MS
  for (;;) {
    try {
      return check()
    } catch (error) {
      if (performance.now() > end) throw error
    }
    await new Promise(done => wait(done, 2))
  }
}
