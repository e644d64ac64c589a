/*
 * Opens the talent choice with the whole role row of 1001.
 */
import { rows } from '#db/RoleDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'archer', event: 'TALENT', payload: rows[1001]! }] satisfies Sample[]
