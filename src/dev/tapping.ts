import { type Node, sendTouch } from '#engine'
import { seenAt } from './nodes.ts'
import type { Wait } from './sample.ts'

/** For a sample's `after`: taps these nodes, by paths as in `reads`, one after the other, and waits for what each brings. */
export function tapping(...paths: string[]): (root: Node, wait: Wait) => Promise<void> {
  return async (root, wait) => {
    for (const path of paths) {
      sendTouch(seenAt(root, path))
      await wait(0.5)
    }
  }
}
