import { Skeleton } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

/** Shows a page with all its figures held at a share of their animation. */
const heldAt = (page: string, share: number): Sample => ({
  name: `${page}-${share * 100}`,
  after(root) {
    root.need(page).active = true
    const nodes = root.need(page).children.flatMap(node => [node, ...node.children])
    for (const figure of nodes.flatMap(node => node.get(Skeleton) ?? [])) {
      figure.update(figure.setAnimation(0, figure.animation ?? '', true).animation.duration * share)
      figure.timeScale = 0
    }
  },
})

export default [heldAt('forms', 0.3), heldAt('forms', 0.6), heldAt('states', 0.5)] satisfies Sample[]
