/*
 * Checks the odds in the details popup; 8%, 27% and 65% add up to 100%.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'odds',
    reads: {
      'scrollView/view/content/0/line/chance': '8%',
      'scrollView/view/content/2/line/chance': '27%',
      'scrollView/view/content/4/line/chance': '65%',
    },
  },
] satisfies Sample[]
