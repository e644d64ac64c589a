/*
 * Plays the opening of a function, with the second row of the table as its payload.
 */
import { rows } from '#db/WorldfunctionDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'escort', event: 'WORLDMAPFUNOPEN', payload: rows[1]! }] satisfies Sample[]
