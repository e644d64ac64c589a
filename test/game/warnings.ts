import { format } from 'node:util'
import { revealLoggedFaults } from '#src/dev/faults.ts'

const warnings: string[] = []

/** From now on, whatever client or server complain of is kept in place of being printed. */
export function collectWarnings(): void {
  revealLoggedFaults()
  for (const level of ['warn', 'error'] as const) console[level] = (...values) => warnings.push(format(...values))
}

/** The warnings since the last call. A test that provokes one takes it; any that is left fails the test. */
export function takeWarnings(): string[] {
  return warnings.splice(0)
}
