/*
 * Shows the entry page for a player marked `grown`.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'news', player: { grown: true } }] satisfies Sample[]
