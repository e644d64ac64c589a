/*
 * Opens the level-up notice with level 12 as payload.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'usual', event: 'HEROWARORDEUPGRADETIP', payload: 12 }] satisfies Sample[]
