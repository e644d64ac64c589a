import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'fresh' },
  { name: 'agreed', after: root => sendTouch(root.need('btn1')) },
] satisfies readonly Sample[]
