/*
 * Opens the summon settings with nothing set up beforehand.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'new' }] satisfies Sample[]
