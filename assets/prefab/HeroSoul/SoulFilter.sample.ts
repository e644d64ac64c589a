/*
 * Opens the soul filter with quality 4 and slots 1 and 2 chosen.
 */
import type { Sample } from '#src/dev/sample.ts'
import { filterCase } from '#src/dev/souls.ts'

export default [filterCase('chosen', 'SOULFILTER', { fQuality: 4, soulType: [1, 2] })] satisfies Sample[]
