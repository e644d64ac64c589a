/*
 * Opens the ship preview through its event for ships 1 and 5. The payload carries just the ship's
 * id; times and reward counts are read from the page.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'plain',
    event: 'ESCORTSHIPPREVIEW',
    payload: { shipId: 1 },
    reads: { timeLbl: '00:15:00', 'scrollView/view/content/0': '2万', 'scrollView/view/content/1': '2000' },
  },
  {
    name: 'best',
    event: 'ESCORTSHIPPREVIEW',
    payload: { shipId: 5 },
    reads: {
      timeLbl: '00:35:00',
      'scrollView/view/content/0': '9万',
      'scrollView/view/content/2': '50',
      'scrollView/view/content/3': '40',
      'scrollView/view/content/4': '60',
    },
  },
] satisfies Sample[]
