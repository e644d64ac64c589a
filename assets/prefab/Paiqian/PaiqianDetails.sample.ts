/*
 * Two samples open the task details by event: an easy task left untouched, and a harder one on
 * which two buttons are pressed.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

/**
 * A task that has not started, with no heroes assigned or excluded.
 */
const task = (configId: number) => ({ id: 1, configId, startTime: 0, heroIdList: [], exclude: [] })

export default [
  {
    name: 'easy',
    event: 'PAIQIANDETAILS',
    payload: task(11),
    reads: {
      'panel/conditions/item/num': '1',
      'panel/rewards/0/num': '2000',
      'panel/rewards/1/num': '600',
      'panel/duration/lb': '00:03:00',
    },
  },
  {
    name: 'chosen',
    event: 'PAIQIANDETAILS',
    payload: task(61),
    player: { grown: true },
    after(root) {
      // Presses the one-key dispatch button first and the filter's knob second.
      for (const path of ['btn_one', 'filter/mero']) sendTouch(root.need(`panel/${path}`))
    },
    reads: {
      'panel/conditions/0/num': '5',
      'panel/rewards/0/num': '3.5万',
      'panel/rewards/1/num': '4',
      'panel/duration/lb': '00:30:00',
    },
  },
] satisfies Sample[]
