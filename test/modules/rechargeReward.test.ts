/*
 * Tests the page that rewards a running total of top-ups, from the progress shown in each row to
 * the claim and the end of the activity. Payments go straight to the server through a helper,
 * while claims are made on the page or by request. Several tests then move the clock to the end of
 * the activity, where the total starts again and unclaimed rewards are sent by mail.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { ActivityGroup } from '#model/scene/activities.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { ACTIVITYRECHARGEREWARD: PAGE, GETITEMTIP, MONTHCARDACTY, PAYGIFTPACK } = UIEnums
const VOUCHER = 212

/** Buys a tier of the top-up: 1 for 6 yuan, 2 for 30, 3 for 68. */
async function topUp(id: number): Promise<void> {
  // The inner request places the order and the outer one completes it with the order's ID, so they
  // can't be swapped.
  await game.ask(12607, { gameOrderId: (await game.ask(12602, { id })).orderId })
}

const rows = () =>
  client.cells(`${PAGE}:scrollView`).map(row => {
    // Lists whichever of the three buttons a row shows. A row with two of them, or none, would
    // fail the comparisons below.
    const button = ['pulic_btn_zi', 'pulic_btn_yellow', 'dk_common_bqk'].filter(name => row.need(name).active)
    return [client.read(row.need('rt1')), ...button]
  })

test('tiers are reached by what is topped up, claimed once, and go to the end of the list', async () => {
  await game.login({ checkpoint: 210, items: { [VOUCHER]: 1000 } })
  const page = await game.open(PAGE)
  expect(rows()[0]).toEqual(['累计充值6元（0/6）', 'pulic_btn_zi'])
  expect(client.read(page.need('display/lab_2'))).toBe('累计充值30元可得')
  await game.tap(page.need('title/btn_common_back'))

  await topUp(1)
  await topUp(2)
  const again = await game.open(PAGE)
  // 6 and 30 yuan make 36. The reached tiers show their own limit instead of the total, and the
  // third stands at 36 of 68.
  expect(rows().slice(0, 3)).toEqual([
    ['累计充值6元（6/6）', 'pulic_btn_yellow'],
    ['累计充值30元（30/30）', 'pulic_btn_yellow'],
    ['累计充值68元（36/68）', 'pulic_btn_zi'],
  ])
  expect(client.read(again.need('display/lab_2'))).toBe('累计充值128元可得')

  await game.tap(client.cells(`${PAGE}:scrollView`)[0]!.need('pulic_btn_yellow'))
  expect(UIMgr.isShow(GETITEMTIP)).toBe(true)
  // The claimed tier has left the top of the list, so the 30 yuan tier is now first.
  expect(rows()[0]).toEqual(['累计充值30元（30/30）', 'pulic_btn_yellow'])
  // The server gives the same refusal for a tier already claimed, 58401, and for one not reached,
  // 58403.
  await expect(game.ask(14656, { configId: 58_401 })).rejects.toThrow('暂无可领取')
  await expect(game.ask(14656, { configId: 58_403 })).rejects.toThrow('暂无可领取')
  game.expectInSync()
})

test('whoever goes to pay comes back to the page', async () => {
  await game.login({ checkpoint: 210 })
  await game.open(PAGE)
  // The button of a tier not yet reached leads to the payment page. Going back from there must
  // bring this page up again.
  await game.tap(client.cells(`${PAGE}:scrollView`)[0]!.need('pulic_btn_zi'))
  await game.pass(1)
  expect([UIMgr.isShow(PAGE), UIMgr.isShow(MONTHCARDACTY)]).toEqual([false, true])
  await game.tap(`${MONTHCARDACTY}:title/btn_common_back`)
  await game.pass(1)
  expect([UIMgr.isShow(PAGE), UIMgr.isShow(MONTHCARDACTY)]).toEqual([true, false])
})

test('pages on which everything is bought are passed over', async () => {
  await game.login({ checkpoint: 210 })
  const [CARD, NEWCOMER_PACKS] = [10_001, 1001]
  Object.assign(DBMgr.data.activityDB[NEWCOMER_PACKS]!, { parameter1: ActivityGroup.DISCOUNTS })
  // Every pack is entered with its own purchase limit as the number bought, so none is left to
  // buy.
  const purchases = Object.values(DBMgr.data.newBagDB).map(({ id, limitQuantity }) => [id, limitQuantity])
  UserModel.instance.comActivityInfoMap = { ...(await game.ask(13201)), buyNumMap: Object.fromEntries(purchases) }
  // The card counts as bought too. With both candidates used up, the jump has to end on another
  // page, the gift packs.
  UserModel.instance.rechargeMap[CARD] = 1
  TipMgr.jumpCanPayPage([CARD, NEWCOMER_PACKS])
  await game.pass(1)
  expect(UIMgr.isShow(PAYGIFTPACK)).toBe(true)
})

test('what was paid for and not claimed comes by mail when the activity ends', async () => {
  await game.login({ checkpoint: 210, items: { [VOUCHER]: 1000 } })
  await topUp(2)
  // The 30 yuan reach two tiers, and only the lower one is claimed.
  await game.ask(14656, { configId: 58_401 })
  await game.skipTo(game.now + 7 * DAY_MS)
  expect((await game.ask(14655)).rechargeTime).toEqual({ chargeNum: 0, receivedList: [] })
  const letters = Object.values(game.player.notes.mails).filter(mail => mail.mailTitle === '累充豪礼奖励')
  // A single letter carries the reward of the 30 yuan tier. The claimed one is not sent again.
  expect(letters.map(({ reward }) => reward)).toEqual(['3:50000&5:3'])
})

test('a page that is open when the activity ends goes on with the next one', async () => {
  await game.login({ checkpoint: 210, items: { [VOUCHER]: 1000 } }, { main: true })
  await topUp(1)
  await game.open(PAGE)
  expect(rows()[0]).toEqual(['累计充值6元（6/6）', 'pulic_btn_yellow'])
  // The clock goes to the very end of the activity while the page is still open, so the page has
  // to notice the change by itself.
  await game.skipTo(ActivityModel.activityEndTime(26_001) ?? 0)
  await game.pass(1)
  // The 6 yuan counted for the old activity only, so the same tier is back at 0 of 6.
  expect(rows()[0]).toEqual(['累计充值6元（0/6）', 'pulic_btn_zi'])
  // Just over a second into the next seven days, the rest is rounded down to 6 days and 23 hours.
  expect(client.read(`${PAGE}:timeLbl`)).toBe('剩余时间:06天23小时')
})
