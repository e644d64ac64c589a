/*
 * Shows the summary after enhancing six souls towards level 15, and after enhancing one towards 6.
 */
import type { Sample } from '#src/dev/sample.ts'
import { enhanced, soulCase } from '#src/dev/souls.ts'

export default [
  soulCase('six', 'HEROSOULONEFIRMUPRES', wait => enhanced([1, 2, 3, 4, 5, 6], 15, wait)),
  soulCase('one', 'HEROSOULONEFIRMUPRES', wait => enhanced([6], 6, wait)),
] satisfies Sample[]
