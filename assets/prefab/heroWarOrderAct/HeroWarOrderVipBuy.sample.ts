/*
 * Shows the purchase window of the pass in two ways of paying, checking the reward amounts and the
 * price on the button.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { choosePassHero, openPass, passPlayer } from '#src/dev/heroPass.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/**
 * The hero is chosen and the page opened before the purchase window is shown over it.
 */
async function open(wait: Wait) {
  await choosePassHero(wait)
  await openPass(wait)
  UIMgr.show(UIEnums.HEROWARORDERVIPBUY)
  await wait(1.5)
}

/**
 * In the money case items comes after the spread, so it replaces the player's whole items object
 * instead of merging into it.
 */
export default [
  {
    name: 'vouchers',
    player: passPlayer(1260),
    open,
    reads: {
      'topNode/topScrollV/view/content/0/num': '42',
      'topNode/topScrollV/view/content/1/num': '13',
      'topNode/topScrollV/view/content/2/num': '180',
      'topNode/topScrollV/view/content/5/num': '680',
      'bottomNode/bottomScrollV/view/content/0/num': '192',
      'bottomNode/bottomScrollV/view/content/2/num': '33',
      'bottomNode/bottomScrollV/view/content/4/num': '600',
      'btnBuy/voucher/voucherLbl': '68',
    },
  },
  { name: 'money', player: { ...passPlayer(), items: { 212: 0 } }, open, reads: { 'btnBuy/label': '68元' } },
] satisfies Sample[]
