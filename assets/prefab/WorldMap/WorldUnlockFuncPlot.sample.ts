/*
 * Shows the story around a function before the challenge, at the challenge and after it. An empty
 * reading for the button means that it isn't shown.
 */
import { rows } from '#db/WorldfunctionDB.ts'
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const base = rows[1]!

export default [
  { name: 'before', event: 'WORLDUNLOCKFUNCPLOT', payload: { base, stage: 1 }, reads: { pulic_btn_yellow: '' } },
  {
    name: 'challenge',
    event: 'WORLDUNLOCKFUNCPLOT',
    payload: { base, stage: 1 },
    after: root => {
      // One tap for each entry of the description, so the sample still gets to the button when the
      // text in the table grows or shrinks.
      for (const _ of base.description1) sendTouch(root.need('img_tansuo_shijian1'))
    },
  },
  { name: 'after', event: 'WORLDUNLOCKFUNCPLOT', payload: { base, stage: 2 }, reads: { pulic_btn_yellow: '' } },
] satisfies Sample[]
