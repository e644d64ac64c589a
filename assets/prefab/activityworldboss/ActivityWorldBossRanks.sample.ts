import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first stage', player: { grown: true, day: 2 } },
  {
    name: 'teams',
    player: { grown: true, day: 5 },
    after: root => sendTouch(root.need('rank/scrollView/view/content/item/main/hasBody/dk_paihangbang_xiala2')),
  },
] satisfies Sample[]
