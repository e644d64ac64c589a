/*
 * A single case that opens the limit tip with the id 10.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'short', event: 'LIMITTIP', payload: { id: 10 } }] satisfies Sample[]
