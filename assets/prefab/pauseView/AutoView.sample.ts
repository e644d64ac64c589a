import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'treasure on', after: root => sendTouch(root.need('btn1')) }] satisfies Sample[]
