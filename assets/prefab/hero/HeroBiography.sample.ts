/*
 * Opens the biography window with the bare hero id 1001 as its payload.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'short', event: 'HEROBIOGRAPHY', payload: 1001 }] satisfies Sample[]
