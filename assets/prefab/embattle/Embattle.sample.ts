import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const opening = { player: { grown: true }, event: 'EMBATTLE', payload: { type: 1 } } as const

export default [
  { name: 'team', ...opening },
  { name: 'monuments', ...opening, after: root => sendTouch(root.need('btn_yb_add')) },
] satisfies Sample[]
