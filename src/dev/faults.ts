import { flog } from '#koru/utils/flog.ts'

/** A request without an answer is the network's fault, not the code's. */
const LOST_REQUEST = /^HTTP \d+$/
const MISSING_ROW = /^找不到/

/** The client's own log is silent. This turns its faults into errors: what a callback or a patch threw, a missing row. */
export function revealLoggedFaults(): void {
  flog.log = (...values) => {
    const threw = values.some(value => value instanceof Error && !LOST_REQUEST.test(value.message))
    if (threw || MISSING_ROW.test(String(values[0]))) console.error(...values)
  }
}
