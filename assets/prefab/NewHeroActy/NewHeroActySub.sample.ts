/*
 * Opens the event's sheet on two different payloads, the second followed by a tap on a menu entry.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  { name: 'shop', player, event: 'NEWHEROACTYSUB', payload: 38001 },
  {
    name: 'card',
    player,
    event: 'NEWHEROACTYSUB',
    payload: 35001,
    // Index 2 is the third entry; the menu must have at least three, as the assertion does no
    // check at run time.
    after: root => sendTouch(root.need('menuGroup/scrollView/view/content').children[2]!),
  },
] satisfies Sample[]
