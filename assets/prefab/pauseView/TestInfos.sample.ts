import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'nobody on the stage', event: 'TESTINFOS' },
  { name: 'effects', event: 'TESTINFOS', after: root => sendTouch(root.need('btn_effect')) },
] satisfies Sample[]
