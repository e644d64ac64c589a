/*
 * Makes one case per page name, each turning on the page so named, as they all start hidden.
 */
import type { Sample } from '#src/dev/sample.ts'

const pages = ['heroes1', ...[1, 2, 3, 4, 5, 6, 7, 8].map(page => `monsters${page}`)]

export default pages.map(
  (name): Sample => ({
    name,
    after(root) {
      root.need(name).active = true
    },
  }),
)
