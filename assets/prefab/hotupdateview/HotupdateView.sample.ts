/*
 * Shows the update window in four states without a real download: `loading` puts its own function
 * in place of `HotUpdateTool.hotUpdate` and then taps the button.
 */
import { type Node, sendTouch } from '#engine'
import { HotUpdateTool } from '#koru/utils/HotUpdateTool.ts'
import type { Sample } from '#src/dev/sample.ts'

const MB = 1024 * 1024
const size = 86.4 * MB

/** Begins a download that goes as `run` says. */
const loading = (run: typeof HotUpdateTool.hotUpdate) => (root: Node) => {
  // Must be set before the tap, or the button would start the real download.
  HotUpdateTool.hotUpdate = run
  sendTouch(root.need('hotupdate/btn'))
}

const cases: readonly Sample[] = [
  { name: 'question', event: 'HOTUPDATE', payload: size },
  { name: 'begun', event: 'HOTUPDATE', payload: size, after: loading(() => {}) },
  { name: 'half', event: 'HOTUPDATE', payload: size, after: loading(pro => pro(7, 16, size / 2, size)) },
  { name: 'broken', event: 'HOTUPDATE', payload: size, after: loading((_, ended) => ended?.('failed')) },
]

export default cases
