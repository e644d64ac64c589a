/*
 * Opens the question with a langId instead of a finished text.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'short', event: 'COMMONTXTDETERMINETIP', payload: { langId: 2416 } }] satisfies Sample[]
