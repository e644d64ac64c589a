/*
 * Opens the event shop's buying tip with a given purse and checks the count it allows, the price
 * it shows and the request it sends. `offer` hands the tip a callback that collects the server's
 * answers in `replies`, which is emptied before each test.
 */
import { beforeEach, expect, test } from 'vitest'
import { EditBox } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import type { Answer } from '#types'

const TIP = UIEnums.ACTIVITYSHOPBUYTIP
const STONES = 221
/** Of the first event that has a shop: two at 320 each, and as many as one likes at 60. */
const [LIMITED, UNLIMITED] = [53_302, 53_309]

let replies: Answer<14316>[] = []
beforeEach(() => {
  replies = []
})

async function offer(id: number, stones: number, buyNum = 0): Promise<void> {
  await game.login({ grown: true, day: 1, items: { [STONES]: stones } })
  // A copy, so that the number already bought does not end up in the shared table.
  const goods = { ...DBMgr.data.activityShopDB[id]!, buyNum }
  TipMgr.activityShopBuyTip(goods.getActivityId, goods, reply => replies.push(reply))
  await game.pass(1)
}

const shown = () => [client.read(`${TIP}:editbox`), client.read(`${TIP}:btnBuy/num`)]

test('the count stays within limit and purse, however it is chosen', async () => {
  await offer(UNLIMITED, 430)
  await game.tap(`${TIP}:max2`)
  // 430 stones pay for seven at 60 each, which is 420.
  expect(shown()).toEqual(['7', '420'])
  await game.tap(`${TIP}:btn_common_jia`)
  expect(client.sees('已达到最大数量')).toBe(true)
  for (const [typed, count] of [
    ['50', '7'],
    ['0003', '3'],
    ['abc', '1'],
  ] as const) {
    client.type(`${TIP}:editbox`, typed)
    expect(shown()[0]).toBe(count)
  }
})

test('while a count is typed, the price follows each key, and only what is too much is replaced', async () => {
  await offer(UNLIMITED, 430)
  const box = client.get(`${TIP}:editbox`, EditBox)
  box.focus()
  // 9 is cut at once to the seven that can be paid; an empty box is left empty and priced as one;
  // a full-width digit is read as a plain one.
  for (const [typed, text, price] of [
    ['9', '7', '420'],
    ['', '', '60'],
    ['３', '３', '180'],
  ] as const) {
    box.type(typed)
    expect(shown()).toEqual([text, price])
  }
  await game.edit({ items: { [STONES]: 130 } })
  MsgMgr.emit('AWAKE')
  await game.pass(0.5)
  // 130 stones pay for only two, and the box is corrected on waking although it still has the
  // focus.
  expect(shown()).toEqual(['2', '120'])
  box.blur()
  expect(shown()).toEqual(['2', '120'])
})

test('a purchase is paid, shown and told to the shop', async () => {
  await offer(LIMITED, 700)
  expect(client.read(`${TIP}:leftLbl`)).toBe('剩余次数： 2')
  for (const button of ['max2', 'btnBuy']) await game.tap(`${TIP}:${button}`)
  expect(replies).toMatchObject([{ activityShopBuy: { id: LIMITED, buyNum: 2 } }])
  // Two at 320 cost 640 of the 700 stones.
  expect([UIMgr.isShow(TIP), UIMgr.isShow(UIEnums.GETITEMTIP), game.player.info.itemNumMap[STONES]]).toEqual([
    false,
    true,
    60,
  ])
})

// The first player has already bought the two that are allowed; the second has 10 stones against a
// price of 60.
test.each([
  ['what is sold out', LIMITED, 700, 2, '超过了可购买的次数'],
  ['what is too dear', UNLIMITED, 10, 0, '异兽来袭'],
] as const)('%s is not asked for', async (_, id, stones, bought, told) => {
  await offer(id, stones, bought)
  await game.tap(`${TIP}:btnBuy`)
  expect([game.server.asked(14316), client.sees(told), UIMgr.isShow(TIP)]).toEqual([[], true, true])
})
