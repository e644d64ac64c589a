/*
 * Opens the sources of item 173 and checks the price in the second row.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'stamina', event: 'ITEMWAY2', payload: 173, reads: { 'scrollView/view/content/1/btnBuy/itemCount': '50' } },
] satisfies Sample[]
