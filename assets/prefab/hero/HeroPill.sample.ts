/*
 * Shows the pill tab without a hero, with a grown player, and after a tap on the button that takes
 * all pills at once. The last case checks that eating stops at the limit and leaves the rest in
 * the bag.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

/**
 * In the eaten case, 9 of item 27011 against a limit of 5 leave 4, and 12 of 27021 against 10
 * leave 2. The 4 of 27022 stay under the limit, giving 4/10.
 */
export default [
  { name: 'no hero' },
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'rightpanel/infos/scrollView/view/content/0/content_pill/0/labLay/lab_pro': '(0/5)',
      'rightpanel/infos/scrollView/view/content/0/content_pill/0/lab_att': '攻击+8',
      'rightpanel/infos/scrollView/view/content/0/content_pill/1/lab_att': '生命+80',
      'rightpanel/infos/scrollView/view/content/1/content_pill/1/lab_att': '生命+160',
    },
  },
  {
    name: 'eaten',
    player: { heroes: [1001], stars: { 1001: 7 }, items: { 27011: 9, 27012: 5, 27021: 12, 27022: 4 } },
    async after(root, wait) {
      sendTouch(root.need('rightpanel/infos/pulic_btn_yellow'))
      // The reads come after this wait, so the eating has time to reach the screen.
      await wait(4)
    },
    reads: {
      'rightpanel/infos/scrollView/view/content/0/content_pill/0/item/ItemView/num': '4',
      'rightpanel/infos/scrollView/view/content/0/content_pill/0/labLay/lab_pro': '(5/5)',
      'rightpanel/infos/scrollView/view/content/1/content_pill/0/item/ItemView/num': '2',
      'rightpanel/infos/scrollView/view/content/1/content_pill/0/labLay/lab_pro': '(10/10)',
      'rightpanel/infos/scrollView/view/content/1/content_pill/1/labLay/lab_pro': '(4/10)',
    },
  },
] satisfies Sample[]
