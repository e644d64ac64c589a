import { Button, Label, Node, tween } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const pages = ['pictures', 'texts', 'controls', 'art', 'window', 'stage']

/** Says in the browser's console which button was pressed. */
function logClicks(node: Node): void {
  if (node.get(Button)) node.on('click', () => console.info(`click ${node.name}`))
  for (const child of node.children) logClicks(child)
}

/** Two texts too large to share a texture. The first becomes the second after a while, and both move on. */
function twins(root: Node): void {
  const [one, two] = ['沧海志异沧海', '海沧异志海沧'].map((text, i) => {
    const node = root.add(new Node())
    node.y = i * 300 - 150
    tween(node).by(20, { x: 100 }).start()
    return node.use(Label, { text, size: 150 })
  })
  if (one && two) one.scheduleOnce(() => (one.text = two.text), 2)
}

export default [
  ...pages.map(
    (name): Sample => ({
      name,
      after(root) {
        const page = root.need(name)
        page.active = true
        logClicks(page)
      },
    }),
  ),
  { name: 'twins', after: twins },
] satisfies Sample[]
