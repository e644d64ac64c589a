/*
 * Opens the attribute filter with one main and two secondary attributes chosen.
 */
import type { Sample } from '#src/dev/sample.ts'
import { filterCase } from '#src/dev/souls.ts'

export default [
  filterCase('chosen', 'HEROSOULATTRFILTER', { soulType: [5], subAttrList: ['crit', 'atk'] }),
] satisfies Sample[]
