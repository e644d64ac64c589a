/*
 * Shows the popup with default settings and for a player at checkpoint 205.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'newcomer' }, { name: 'further', player: { checkpoint: 205 } }] satisfies Sample[]
