/*
 * Opens the pass purchase popup for a player at level 15, once with vouchers in hand and once
 * without. The two samples share a player and an open step, and differ in whether the price is
 * read from the voucher label or as money on the button.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { WarOrderActivityModel } from '#modules/activity/WarOrderActivityModel.ts'
import { passPlayer, WAR_ORDER } from '#src/dev/passes.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** The pass's page has asked for the level by then. */
async function open(wait: Wait): Promise<void> {
  // The popup is opened here without the pass's page, so its model has to be filled by hand.
  Http.send(13600, { activityId: WAR_ORDER }, pass => {
    WarOrderActivityModel.s_warInfoMap = pass
  })
  // Gives the reply time to reach the model before the popup is shown.
  await wait()
  UIMgr.show(UIEnums.WARORDERVIPBUY)
  await wait(2)
}

/**
 * 1250 is 15 levels of 80 and 50 over.
 */
const player = passPlayer(1250)

/**
 * The money sample copies the player and its items; setting the voucher count on the shared object
 * would change the first sample too. The zero comes after the spread so that it wins.
 */
export default [
  {
    name: 'vouchers',
    player,
    open,
    reads: {
      'topNode/topSv/view/content/0/num': '8',
      'topNode/topSv/view/content/1/num': '60',
      'topNode/topSv/view/content/4/num': '400',
      'topNode/topSv/view/content/5/num': '7',
      'topNode/topSv/view/content/7/num': '13.5万',
      'topNode/topSv/view/content/8/num': '680',
      'bottomNode/bottomSv/view/content/1/num': '26',
      'bottomNode/bottomSv/view/content/5/num': '880',
      'bottomNode/bottomSv/view/content/6/num': '18',
      'btnBuy/voucher/voucherLbl': '68',
    },
  },
  {
    name: 'money',
    player: { ...player, items: { ...player.items, [ItemEnums.VOUCHER]: 0 } },
    open,
    reads: { 'btnBuy/label': '68元' },
  },
] satisfies Sample[]
