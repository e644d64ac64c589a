import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new' },
  { name: 'grown', player: { grown: true } },
  { name: 'totals', player: { grown: true }, after: root => sendTouch(root.need('btnAddition/btn')) },
] satisfies Sample[]
