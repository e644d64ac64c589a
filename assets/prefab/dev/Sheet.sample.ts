import type { Sample } from '../../../src/dev/sample.ts'

const pages = ['pictures', 'texts', 'controls', 'art', 'window']

export default pages.map(
  (name): Sample => ({
    name,
    after(root) {
      root.need(name).active = true
    },
  }),
)
