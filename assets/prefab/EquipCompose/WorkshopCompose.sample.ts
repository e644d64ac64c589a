import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { items: { 3: 500_000, 11102: 14, 11103: 1, 12301: 6, 12401: 1 } }
const ornaments = { event: 'prefab/EquipCompose/WorkshopComposeJUMP', payload: 2, player } as const

export default [
  { name: 'equipment', player },
  { name: 'one key', player, after: tapping('equip/btnOneKey') },
  { name: 'ornaments', ...ornaments, after: tapping('ornament/btnOneKey') },
  { name: 'result', ...ornaments, after: tapping('ornament/btnOneKey', 'ornament/btnCompose') },
  { name: 'milestone', ...ornaments, after: tapping('ornament/btnMilestone') },
] satisfies Sample[]
