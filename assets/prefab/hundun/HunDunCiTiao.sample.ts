import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'none' },
  {
    name: 'three',
    after(root) {
      const { children } = root.need('panel/scrollView/view/content')
      for (const cell of children.filter(({ active }) => active).slice(0, 3)) sendTouch(cell)
    },
  },
] satisfies Sample[]
