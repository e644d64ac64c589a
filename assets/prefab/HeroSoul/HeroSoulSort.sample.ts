/*
 * Opens the sort sheet with two sets of criteria: the worn-soul flags, and a reversed sort by lv.
 */
import type { Sample } from '#src/dev/sample.ts'
import { filterCase } from '#src/dev/souls.ts'

export default [
  filterCase('hero', 'HEROSOULSORT', { isShowUseChose: true, isUseHero: true }),
  filterCase('transmutation', 'HEROSOULSORT', { sort: 'lv', reverse: true }),
] satisfies Sample[]
