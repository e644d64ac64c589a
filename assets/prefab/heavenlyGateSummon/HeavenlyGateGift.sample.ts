/*
 * Checks the gift's item counts and price; 5万 is 50,000 shortened.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'plain',
    reads: { 'items/0/num': '10', 'items/1/num': '50', 'items/2/num': '5万', 'btnBuy/price/lb': '680' },
  },
] satisfies Sample[]
