import { Node, stage } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The node joins the canvas as soon as this is called, which for both samples is when the module
 * loads.
 */
const chest = (x: number, y: number) => {
  const node = stage.canvas.add(new Node('chest'))
  node.place(x, y)
  return node
}

const many = { 3: 5000, 4: 30, 5: 1, 20: 40, 78: 2, 79: 1, 163: 5, 11104: 1 }

export default [
  { name: 'short', event: 'BOXREWARDTIP', payload: { tapTargetNode: chest(0, 0), rewardData: [[5, 1]] } },
  { name: 'many', event: 'BOXREWARDTIP', payload: { tapTargetNode: chest(600, 330), rewardData: many } },
] satisfies Sample[]
