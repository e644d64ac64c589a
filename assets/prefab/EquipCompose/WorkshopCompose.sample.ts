import { type Node, sendTouch } from '#engine'
import type { Sample, Wait } from '#src/dev/sample.ts'

const player = { items: { 3: 500_000, 11102: 14, 11103: 1, 12301: 6, 12401: 1 } }
const ornaments = { event: 'prefab/EquipCompose/WorkshopComposeJUMP', payload: 2, player } as const

const tapping =
  (...paths: string[]) =>
  async (root: Node, wait: Wait) => {
    for (const path of paths) sendTouch(root.need(path))
    await wait()
  }

export default [
  { name: 'equipment', player },
  { name: 'one key', player, after: tapping('equip/btnOneKey') },
  { name: 'ornaments', ...ornaments, after: tapping('ornament/btnOneKey') },
  { name: 'result', ...ornaments, after: tapping('ornament/btnOneKey', 'ornament/btnCompose') },
  { name: 'milestone', ...ornaments, after: tapping('ornament/btnMilestone') },
] satisfies Sample[]
