/*
 * Opens the team health bars with an empty payload.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'nobody', event: 'DAOYUNTEAMHP', payload: [] }] satisfies Sample[]
