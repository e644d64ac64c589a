/*
 * Covers what the player's windows exchange with the channel and the server: phone binding, gift
 * codes, reports, ratings and the service contact. The channel's calls are recorded instead of
 * carried out, so a test has to play the account service itself by emitting REQUESTCALLBACK. For
 * phone binding the profile's own request is answered first, and only then is the phone window
 * opened from it.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { watchChannel } from './channel.ts'

const { MYINFO, PHONEBIND, REDEEMCODE, FEEDBACK, GOODCOMMENTTIP, HEIGHVALUEUSERTIP } = UIEnums

async function answer(fields: Record<string, unknown> = {}): Promise<void> {
  // The event does not name the request it answers. What an answer means depends on what the
  // window is waiting for at that moment.
  MsgMgr.emit('REQUESTCALLBACK', true, fields)
  await game.settle()
}

/** Goes from the profile to the phone's window; answers what the account service has been asked since. */
async function openPhoneBind(record: (now: number) => object = () => ({})) {
  // Starting with no gold makes the later total equal to the reward.
  await game.login({ items: { [ItemEnums.GOLD]: 0 } })
  const calls = watchChannel()
  await game.open(MYINFO)
  await answer({ status: 1, ...record(game.now) })
  await game.tap(`${MYINFO}:wanwanjiaxinxi/btns/btn_wanjiaxinxi_anquanyanzheng`)
  // The first recorded call belongs to the profile and is left out. The list is built on each call
  // of the returned function, so it includes requests made after this helper ended.
  return () => calls.slice(1).map(([, json]) => JSON.parse(String(json)))
}

async function fillIn(button: string): Promise<void> {
  await game.tap(`${PHONEBIND}:main/${button}`)
  // The spaces must not reach the service: the requests are expected to carry the bare number.
  client.type(`${PHONEBIND}:check/editbox`, ' 13800000000 ')
  client.type(`${PHONEBIND}:check/editbox1`, '1234')
}

test('the answer to a request for a code is not taken for a binding; a binding is rewarded once', async () => {
  const asked = await openPhoneBind()
  await fillIn('bind')
  await game.tap(`${PHONEBIND}:check/btn`)
  await game.tap(`${PHONEBIND}:check/ok`)
  await answer()
  // Both buttons were tapped before any answer came. The first answer starts the 60 second
  // countdown and must not trigger the reward request 11433; the second one completes the binding.
  expect([client.read(`${PHONEBIND}:check/btn/lb`), game.server.asked(11433)]).toEqual(['60s', []])

  await answer()
  expect(asked()).toMatchObject([
    { api: 'sendVerifySelf', phone: '13800000000' },
    { api: 'bindPhoneSelf', phone: '13800000000', verify: '1234', serverId: 1 },
    { api: 'updateAwardTimeSelf' },
  ])
  expect([UIMgr.isShow(PHONEBIND), UIMgr.isShow(MYINFO)]).toEqual([false, false])
  // Asking for the reward again is rejected, so the gold stays at 200.
  await expect(game.ask(11433)).rejects.toThrow()
  expect(game.player.info.itemNumMap[ItemEnums.GOLD]).toBe(200)
})

test('an unanswered call is given up, and after a code the next can be asked for in a minute', async () => {
  const asked = await openPhoneBind()
  await fillIn('bind')
  await game.tap(`${PHONEBIND}:check/btn`)
  // After 15 seconds without an answer the button works again, and the next tap makes the second
  // request.
  await game.pass(15)
  await game.tap(`${PHONEBIND}:check/btn`)
  await answer()
  await game.pass(58.6)
  await game.tap(`${PHONEBIND}:check/btn`)
  // The countdown still reads 1s, so the third tap sends nothing and the count of requests stays
  // at 2. A second later the button has its normal text back.
  expect([asked().length, client.read(`${PHONEBIND}:check/btn/lb`)]).toEqual([2, '1s'])
  await game.pass(1)
  expect(client.read(`${PHONEBIND}:check/btn/lb`)).toBe('获取验证码')
})

test.each([
  [1, 0],
  [365, 1],
])('another number after a claim %i days ago brings %i rewards', async (days, rewards) => {
  // The service gives awardTime in seconds while the game's clock runs in milliseconds, hence the
  // division.
  await openPhoneBind(now => ({ lastTime: 1, awardTime: (now - days * DAY_MS) / 1000 }))
  // The notice that this month's verification is done shows just in the case that brings no
  // reward.
  expect(client.sees('本月已验证')).toBe(!rewards)
  await fillIn('cancel')
  await game.tap(`${PHONEBIND}:check/ok`)
  await answer()
  expect(game.server.asked(11433)).toHaveLength(rewards)
})

test('a gift code can not change the request that the channel builds from it', async () => {
  await game.login()
  const calls = watchChannel()
  await game.open(REDEEMCODE)
  // The blank code sends nothing. The other is trimmed and then encoded: # becomes %23, & becomes
  // %26, = becomes %3D and % becomes %25. Unencoded, "&id=2" would read as a second id in a query
  // string.
  for (const code of ['  ', ' A#1#&id=2% ']) {
    client.type(`${REDEEMCODE}:editbox`, code)
    await game.tap(`${REDEEMCODE}:btnConfirm`)
  }
  const request = { sid: 1, id: game.player.uId, code: 'A%231%23%26id%3D2%25' }
  expect(calls).toEqual([['consumeGiftCode', JSON.stringify(request)]])
  expect(client.node(`${REDEEMCODE}:btnDel`).active).toBe(false)
})

// Both limits are inclusive: 10 and 1000 characters pass, 9 and 1001 do not.
test.each([
  [9, '内容太短'],
  [10, '提交成功'],
  [1000, '提交成功'],
  [1001, '内容太长'],
])('a report of %i characters: %s', async (length, toast) => {
  await game.login()
  await game.open(FEEDBACK)
  // The wide space and the line break around the text do not count. With them the 9 characters
  // would be 11 and pass, and the 1000 would be 1002 and fail.
  client.type(`${FEEDBACK}:editbox`, `\u3000${'字'.repeat(length)}\n`)
  await game.tap(`${FEEDBACK}:btnPush`)
  expect([client.sees(toast), UIMgr.isShow(FEEDBACK)]).toEqual([true, toast !== '提交成功'])
})

test('a high rating leads to the forum, a low one is sent with its comment', async () => {
  await game.login()
  const calls = watchChannel()
  await game.open(GOODCOMMENTTIP)
  await game.tap(`${GOODCOMMENTTIP}:btnShare`)
  await game.open(GOODCOMMENTTIP)
  await game.tap(`${GOODCOMMENTTIP}:stars/star3`)
  client.type(`${GOODCOMMENTTIP}:inputGroup/scrollView/view/content/editbox`, '还行')
  await game.tap(`${GOODCOMMENTTIP}:btnSubmit`)
  expect(calls).toEqual([
    ['callSDKFun', 'showForum'],
    ['rating', { rating_star: 3, rating_comment: '还行' }],
  ])
})

test('the service contact is opened only where the server has named one', async () => {
  await game.login()
  const calls = watchChannel()
  // The refusal leaves the first opening without a contact. Both openings report the trigger and
  // the click, but openUrl follows only in the second.
  game.server.refuse(12811)
  for (let opening = 0; opening < 2; opening++) {
    await game.open(HEIGHVALUEUSERTIP)
    await game.tap(`${HEIGHVALUEUSERTIP}:btnAdd`)
    await game.tap(`${HEIGHVALUEUSERTIP}:pulic_btn_close`)
  }
  const reports = ['vipadd_trigger', 'vipadd_click']
  expect(calls.map(([name]) => name)).toEqual([...reports, ...reports, 'openUrl'])
})
