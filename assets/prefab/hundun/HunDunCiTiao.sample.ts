/*
 * Shows the affix window with nothing chosen and with three chosen, checking the bonus and the
 * count.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'none', reads: { 'panel/bonus': '奖励加成：+0%', 'panel/count': '已选词缀：0/3' } },
  {
    name: 'three',
    after(root) {
      const { children } = root.need('panel/scrollView/view/content')
      // Inactive children are left out, so that the taps fall on cells in use.
      for (const cell of children.filter(({ active }) => active).slice(0, 3)) sendTouch(cell)
    },
    reads: {
      'panel/bonus': '奖励加成：+60%',
      'panel/count': '已选词缀：3/3',
      'panel/scrollView/view/content/1/desc': '首领的防御提高40%。',
    },
  },
] satisfies Sample[]
