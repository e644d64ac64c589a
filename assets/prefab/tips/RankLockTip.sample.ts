/*
 * A single case that opens the tip as coming from chaosRank.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'short', event: 'RANKLOCKTIP', payload: { from: 'chaosRank' } }] satisfies Sample[]
