import { type Node, sendTouch } from '#engine'
import type { Sample, Wait } from '#src/dev/sample.ts'

const openPage = (page: number) => (root: Node, wait: Wait) => {
  sendTouch(root.need(`menuGroup/scrollView/view/content/item${page}`))
  return wait()
}

export default [
  { name: 'new', player: { checkpoint: 305 } },
  { name: 'grown', player: { grown: true } },
  { name: 'redeem', player: { checkpoint: 305, items: { 226: 5000 } }, after: openPage(2) },
  { name: 'shop', player: { grown: true }, after: openPage(3) },
  { name: 'rank', player: { grown: true }, after: openPage(4) },
  { name: 'preview', player: { grown: true }, after: openPage(5) },
] satisfies Sample[]
