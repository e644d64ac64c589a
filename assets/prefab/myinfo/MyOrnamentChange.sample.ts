/*
 * Shows the ornament window as it opens, then with each tab tapped; the position in the list is
 * the tab number, so it must follow the order of `topTabs`.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new' },
  ...['avatars', 'frames', 'titles', 'models'].map(
    (name, tab): Sample => ({
      name,
      player: { grown: true },
      async after(root, wait) {
        sendTouch(root.need(`topTabs/btn${tab}`))
        await wait(0.2)
      },
    }),
  ),
] satisfies Sample[]
