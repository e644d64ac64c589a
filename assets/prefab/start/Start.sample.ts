/*
 * Shows the start screen in its main states by switching on nodes that the layout leaves hidden.
 */
import { type Node, Sprite } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const shown = (root: Node, ...paths: string[]) => {
  // The parents have to be active as well, because a node shows only when all those above it do.
  for (const path of ['bg', 'loading', ...paths]) root.need(path).active = true
}

const cases: Record<string, (root: Node) => void> = {
  login: root => shown(root, 'loading/ui/server'),
  loading(root) {
    shown(root, 'loading/loading')
    // The controls are active within loading from the start, so they would show together with the
    // bar.
    root.need('loading/ui').active = false
    // The bar starts at 0 and would look empty.
    root.need('loading/loading/bar', Sprite).fill = 0.6
  },
  agreements: root => shown(root, 'authority'),
  'lost connection': root => shown(root, 'cntloading'),
  question: root => shown(root, 'pop/alert'),
}

export default Object.entries(cases).map(([name, after]): Sample => ({ name, after }))
