import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/souls.ts'

const player = { grown: true }

export default [
  { name: 'empty' },
  { name: 'one', player, after: tapping('leftpanel/scrollView/view/content/item') },
  { name: 'all', player, after: tapping('leftpanel/btn_all') },
] satisfies Sample[]
