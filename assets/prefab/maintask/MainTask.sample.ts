import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'begun', player: { checkpoint: 104 } },
  { name: 'preview', after: root => sendTouch(root.need('info/btn_zhuxianrenwu_yulan')) },
] satisfies Sample[]
