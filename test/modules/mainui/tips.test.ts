/*
 * Checks the small texts on the main screen: chat preview, tower bubble, boss tip and gift
 * countdown, and the emotes sent from there. Model values are set by hand, then an event, a call
 * or passing time makes the screen take them up, and its nodes are read.
 */
import { expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { MainUI } from '#src/MainUI.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { enterCity, main } from './screen.ts'

const screen = () => main('').need('', MainUI)

test('the chat preview shows the newest line, and no markup of its sender', async () => {
  await enterCity()
  ChatMgr.chats[1] = [
    { uId: 7, content: '早' },
    { uId: 8, name: '<size=99>甲', content: '<u>乙</u>' },
  ]
  MsgMgr.emit('WORLDCHAT')
  expect(client.texts(main('chat')).join('')).toBe('<size=99>甲:<u>乙</u>')
})

test.each([
  { level: 10, sent: 1 },
  { level: 11, sent: 2 },
])('at level $level, $sent of two emotes within five seconds go out', async ({ level, sent }) => {
  await enterCity({ level })
  // the push channel opens a moment after the main screen
  await game.pass(2.5)
  const send = vi.spyOn(ChatMgr, 'send').mockReturnValue(true)
  ChatMgr.chatstime[1] = 0
  for (const _ of [1, 2]) {
    await game.tap(main('chat/face'))
    await game.tap(main('chat/faces/face1/scrollview/view/content/icon_bq7'))
    // The second emote follows about 4 seconds after the first, inside the five in which level 10
    // is held back and level 11 is not.
    await game.pass(4)
  }
  expect(send.mock.calls.filter(([id]) => id === 12702)).toEqual(Array(sent).fill([12702, { content: '{7}' }]))
  send.mockRestore()
})

test("the tower's bubble shows what has gathered, and a tap claims it once", async () => {
  await enterCity()
  await game.edit({ storey: 1001 })
  await game.ask(10707, {})
  await game.skipTo(game.now + 3_600_000)
  // This second reply holds what an hour has gathered. It is put into the model by hand, and the
  // event makes the bubble show it.
  SceneModel.guixuOnhookReward = await game.ask(10707, {})
  MsgMgr.emit('GUIXUONHOOKREWARD')
  const bubble = main('bg/yuan/uiEft_paopao')
  expect(client.read(bubble)).toBe('12')
  await game.tap(bubble)
  expect([bubble.active, UIMgr.isShow(UIEnums.GETITEMTIP)]).toEqual([false, true])
  // Asking again right after the claim must send no second 10708 and shows a text instead.
  MsgMgr.emit('GUIXUGETONHOOKREWARD')
  await game.settle()
  expect([game.server.asked(10708).length, client.sees(DBMgr.getLang(1583))]).toEqual([1, true])
})

test("the world boss's tip tells of a reward, then of the rank, and gives way when a new term has none", async () => {
  await enterCity()
  vi.spyOn(ActivityModel, 'getTemplateCurActivity').mockReturnValue(11001)
  const tip = () => client.texts(main('ui_left/btnBoss')).slice(1).join('')
  screen()._refreshWorldBossActivityStatus()
  expect(tip()).toBe('挑战首领可得求仙令')
  // This id counts the reward as received; until then the tip about it comes before the rank.
  UserModel.instance.bossReceivedList.push(53622)
  // Rank 30 is told as it is, 31 gives way to the rank in the group, and 0 stands for a new term
  // without a rank. The tip is read right after the assignment, so that alone must refresh it.
  const tips = [30, 31, 0].map(sortNum => {
    SceneModel.activityBossRankMap = { sortNum, groupSortNum: sortNum && 2 }
    return tip()
  })
  expect(tips).toEqual(['总榜第30名', '小组第2名', DBMgr.getLang(2407)])
})

test('the button of the limited gifts counts down to the first one, and goes with the last', async () => {
  await enterCity()
  Object.assign(DBMgr.data.TimeLimitedGiftDB, { 1: { giftId: 5 } })
  const offer = (id: number, seconds: number) => ({ id, giftId: 5, buyNum: 0, endTime: game.now + seconds * 1000 })
  // Offer 2 ends first: at the first check 3.4 seconds are left, shown as 3, with a count of 2.
  // Five seconds later offer 1 has 85.4 left, shown as 1:25 without a count.
  Object.assign(UserModel.instance.info.tlgMap, { 1: offer(1, 90.5), 2: offer(2, 3.5) })
  const button = main('bottom/limitGiftBtn')
  await game.pass(0.1)
  expect(client.texts(button).slice(1)).toEqual(['00:00:03', '2'])
  await game.pass(5)
  expect(client.texts(button).slice(1)).toEqual(['00:01:25'])
  await game.skipTo(game.now + 90_000)
  expect(button.active).toBe(false)
})
