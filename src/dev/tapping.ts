import { type Node, sendTouch } from '#engine'
import type { Wait } from './sample.ts'

/** For a sample's `after`: taps these nodes one after the other, and waits for what each brings. */
export function tapping(...paths: string[]): (root: Node, wait: Wait) => Promise<void> {
  return async (root, wait) => {
    for (const path of paths) {
      sendTouch(root.need(path))
      await wait(0.5)
    }
  }
}
