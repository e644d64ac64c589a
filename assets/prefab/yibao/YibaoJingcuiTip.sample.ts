import { HOUYI, smith } from '#src/dev/artifacts.ts'
import type { Sample } from '#src/dev/sample.ts'

const at = (name: string, starLv: number): Sample => ({
  name,
  player: smith,
  event: 'YIbAOJINGCUITIP',
  payload: { heroId: HOUYI, lv: 8, realmLv: 1, starLv },
})

export default [at('first', 1), at('line', 2), at('last', 6)] satisfies Sample[]
