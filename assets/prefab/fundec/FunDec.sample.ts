/*
 * Opens the rules pager for a topic number and taps forward to the page wanted.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The declared return type checks each sample here, so the exported array needs no satisfies.
 */
const page = (name: string, payload: number, turns: number): Sample => ({
  name,
  event: 'FUNDEC',
  payload,
  async after(root, wait) {
    for (let turn = 0; turn < turns; turn++) sendTouch(root.need('right'))
    await wait(0.5)
  },
})

export default [
  page('main heroes', 1, 0),
  page('replacing', 1, 1),
  page('cards', 2, 0),
  page('runs', 2, 1),
  page('ultimate', 2, 2),
  page('link game', 5, 0),
  page('refining', 5, 1),
]
