/*
 * Shows the story page at an early checkpoint, 105.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'first chapter', player: { checkpoint: 105 } }] satisfies Sample[]
