/*
 * Shows the refining result by its event for the first star, for a star that brings a line, and
 * for the last.
 */
import { HOUYI, smith } from '#src/dev/artifacts.ts'
import { reading, type Sample } from '#src/dev/sample.ts'

const at = (name: string, starLv: number): Sample => ({
  name,
  player: smith,
  event: 'YIbAOJINGCUITIP',
  payload: { heroId: HOUYI, lv: 8, realmLv: 1, starLv },
})

/**
 * starLv is the star just reached: 6 shows 75% before and 90% after.
 */
export default [
  reading({ att1: '+0%', natt1: '+15%', 'opened/skill': '新技能 贯日' }, at('first', 1)),
  at('line', 2),
  reading({ att1: '+75%', natt1: '+90%', natt2: '+90%' }, at('last', 6)),
] satisfies Sample[]
