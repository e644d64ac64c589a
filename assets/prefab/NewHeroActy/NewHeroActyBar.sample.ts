/*
 * Opens the bar with no player or event, while its bossHp node is still inactive.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'hidden' }] satisfies Sample[]
