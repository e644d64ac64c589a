/*
 * Opens the tip once, for a grown player, with no texts to check.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'grown', player: { grown: true } }] satisfies Sample[]
