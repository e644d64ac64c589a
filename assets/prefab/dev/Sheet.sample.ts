import { Button, type Node } from '#engine'
import type { Sample } from '../../../src/dev/sample.ts'

const pages = ['pictures', 'texts', 'controls', 'art', 'window', 'stage']

/** Says in the browser's console which button was pressed. */
function tell(node: Node): void {
  if (node.get(Button)) node.on('click', () => console.info(`click ${node.name}`))
  for (const child of node.children) tell(child)
}

export default pages.map(
  (name): Sample => ({
    name,
    after(root) {
      const page = root.need(name)
      page.active = true
      tell(page)
    },
  }),
)
