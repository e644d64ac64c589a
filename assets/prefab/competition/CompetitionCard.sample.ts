/*
 * Shows the card window after a series in two states, as dealt and with one card turned.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { openAfterSeries } from '#src/dev/competition.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }
const open: Sample['open'] = wait => openAfterSeries(UIEnums.COMPETITIONCARD, wait)

export default [
  { name: 'dealt', player, open, reads: { btn: '' } },
  {
    name: 'turned',
    player,
    open,
    // Taps the middle card, then closes the item tip. That card's buy node is then expected empty
    // while its two neighbours read 30.
    async after(root, wait) {
      sendTouch(root.need('cards/card1'))
      await wait(2)
      UIMgr.hide(UIEnums.GETITEMTIP)
      await wait(1)
    },
    reads: { 'cards/card0/front/buy': '30', 'cards/card1/front/buy': '', 'cards/card2/front/buy': '30' },
  },
] satisfies Sample[]
