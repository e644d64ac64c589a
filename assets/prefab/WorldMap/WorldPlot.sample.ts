/*
 * Runs the story dialogue at its first line, at the answer and after the event, each from a
 * prepared world event.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'
import { worldEvent } from '#src/dev/worldEvents.ts'

export default [
  {
    name: 'first',
    event: 'WORLDPLOT',
    payload: worldEvent(51503),
    after: (_, wait) => wait(3),
  },
  {
    name: 'answer',
    event: 'WORLDPLOT',
    payload: worldEvent(51503),
    after(root) {
      // The taps go to the talk node one after another, with no wait between them for the text to
      // type itself out.
      for (let tap = 0; tap < 3; tap++) sendTouch(root.need('talk'))
    },
  },
  { name: 'after', event: 'WORLDPLOT', payload: worldEvent(51512, { dValue: 1001 }), after: (_, wait) => wait(2) },
] satisfies Sample[]
