/*
 * Fills the enemy head directly through EnemyView, once without a star level and once with four
 * stars.
 */
import { EnemyView } from '#modules/embattle/EnemyView.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'boss', after: root => new EnemyView(root).updateView({ heroId: 3003, lv: 30 }), reads: { lv: 'Lv.30' } },
  { name: 'hero', after: root => new EnemyView(root).updateView({ heroId: 1001, lv: 30, starLv: 4 }) },
] satisfies Sample[]
