import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { level: 30, checkpoint: 410 } },
  { name: 'grown', player: { grown: true } },
  {
    name: 'empty team',
    player: { grown: true },
    after: root => sendTouch(root.need('ScrollView/view/content').children[2]!),
  },
] satisfies Sample[]
