/*
 * Raises the new weapon tip through its event, for item 15001.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'short', event: 'NEWWEAPONTIP', payload: { itemId: 15001 } }] satisfies Sample[]
