/*
 * Makes one case per hero page; page 0 is hidden before the chosen page is shown, so that case 0
 * still ends up visible.
 */
import type { Sample } from '#src/dev/sample.ts'

const PAGES = 4

export default Array.from(
  { length: PAGES },
  (_, page): Sample => ({
    name: `page ${page + 1}`,
    after(root) {
      root.need('page0').active = false
      root.need(`page${page}`).active = true
    },
  }),
)
