/*
 * A single sample that opens the rules popup without further set-up.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'rules' }] satisfies Sample[]
