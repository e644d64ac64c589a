/*
 * Makes two cases, each turning on the page of its name, as both start hidden.
 */
import type { Sample } from '#src/dev/sample.ts'

export default ['lists', 'effects'].map(
  (name): Sample => ({
    name,
    after(root) {
      root.need(name).active = true
    },
  }),
)
