import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  { name: 'grown', player: { grown: true }, after: tapping('scrollView/view/content/item/btnActive') },
  { name: 'new', player: { checkpoint: 305, items: { 1000101: 1 } } },
] satisfies Sample[]
