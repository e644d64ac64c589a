/*
 * Opens the suite filter with suites 3 and 8 in its criteria.
 */
import type { Sample } from '#src/dev/sample.ts'
import { filterCase } from '#src/dev/souls.ts'

export default [filterCase('chosen', 'HEROSOULBASEFILTER', { suite: [3, 8] })] satisfies Sample[]
