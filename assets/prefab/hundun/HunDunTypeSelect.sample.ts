/*
 * Shows the choice of regions at checkpoint 409.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'regions', player: { checkpoint: 409, level: 32 } }] satisfies Sample[]
