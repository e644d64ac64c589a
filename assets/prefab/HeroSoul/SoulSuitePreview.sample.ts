/*
 * Opens the suite preview for the leading hero and taps the fifth quality tab.
 */
import type { Sample } from '#src/dev/sample.ts'
import { leader, soulCase } from '#src/dev/souls.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [soulCase('legendary', 'SOULSUITEPREVIEW', leader, tapping('menu/btn5'))] satisfies Sample[]
