/*
 * Tests the profile window and the wardrobe opened from it, where avatars, frames, titles and head
 * models are looked at and worn. Progress is edited into the player's record, the windows are
 * worked by taps, and the outcome is read from the screen, from the requests the server received
 * and from the client's models. The wardrobe's lists are static fields of its class, so a test
 * opens the window and its tab before relying on them.
 */
import { expect, onTestFinished, test } from 'vitest'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { MyOrnamentChange } from '#modules/myinfo/MyOrnamentChange.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { watchChannel } from './channel.ts'

const { MYINFO, MYORNAMENTCHANGE: WARDROBE } = UIEnums
/**
 * Paths below this one belong to the profile's panel; a window's ID before the colon stands for
 * its root.
 */
const INFO = `${MYINFO}:wanwanjiaxinxi`
const AVATAR_BUTTON = `${INFO}/mingpian/btn_wanjiaxinxi_txsz`
const Frame = { PLAIN: 1, CLOUD: 2, NUMBERED: 3, FOR_A_WEEK: 4 }

const cell = (panel: string, index: number) => client.node(`${WARDROBE}:${panel}/view/content`).children[index]!

test('the profile opens from the avatar, tells of the account, and its contact button clears the badge', async () => {
  await game.login({ level: 3 }, { main: true, edit: ({ info }) => Object.assign(info.baseInfo, { userExp: 1e6 }) })
  // Pending help lights the badge on the contact button. Tapping that button must clear the badge
  // and the profile's own red mark with it.
  RedMgr.helpcount = 3
  await game.tap('Canvas/MainUI/topui/head/touXiang')
  const facts = ['jcxx/gang', 'jcxx/uid', 'jcxx/lv', 'mingpian/fight'].map(path => client.read(`${INFO}/${path}`))
  expect(facts).toEqual(['暂无仙盟', `${game.player.uId}`, '3级', `${AttMgr.totalFight}`])
  expect(client.node(`${INFO}/jcxx/btn_common_jdtx3`).width).toBe(308)

  const contact = client.node(`${INFO}/btns/btn_wanjiaxinxi_lianxiwomen`)
  expect(contact.need('red').active).toBe(true)
  await game.tap(contact)
  expect([contact.need('red').active, RedMgr.isRed(RedMgr.MYINFO)]).toEqual([false, false])
})

test('the profile follows a power that rises while it is open, and agrees with the card that others see', async () => {
  await game.login({ grown: true }, { main: true })
  // The client gives the heroes their occupation skills when it next reads them.
  await game.edit(({ info }) => {
    for (const hero of Object.values(info.heroMap)) hero.spSkillId = 0
  })
  // The power is worked out while the heroes have no occupation skill, which gives the profile a
  // lower figure to start from.
  AttMgr.updateFight(false)
  // Holding back the answer to 10221 keeps the old power on screen until the profile is open.
  // Released earlier, the rise would be over before there was anything to follow.
  const release = game.server.hold(10221)
  await game.pass(2)
  await game.open(MYINFO)
  const before = client.read(`${INFO}/mingpian/fight`)
  release()
  await game.settle()
  const { fightingValue } = await game.ask(11401, { uId: game.player.uId, teamType: TeamEnums.PVE })
  // Strictly greater, because equal figures would let the next check pass without the window
  // having been refreshed.
  expect(fightingValue).toBeGreaterThan(Number(before))
  expect(client.read(`${INFO}/mingpian/fight`)).toBe(`${fightingValue}`)
})

test('a frame that was earned is new until it is looked at, and is worn with its serial number', async () => {
  await game.login({}, { main: true })
  await game.open(MYINFO)
  expect(client.node(`${AVATAR_BUTTON}/red`).active).toBe(false)
  await game.tap(`${MYINFO}:pulic_btn_close`)
  // This progress earns the numbered frame. The badge was checked before it, so it can't have been
  // lit by something the player had from the start.
  await game.edit(({ info }) => Object.assign(info.mainLineInfoResult, { maxCheckpointId: 310 }))
  await game.open(MYINFO)
  await game.tap(AVATAR_BUTTON)
  expect(client.node(`${AVATAR_BUTTON}/red`).active).toBe(true)

  await game.tap(`${WARDROBE}:topTabs/btn1`)
  // Owned frames are listed ahead of the others, so the position is looked up by ID and not
  // assumed.
  const index = MyOrnamentChange.headsFramesTbArr.findIndex(({ id }) => id === Frame.NUMBERED)
  // The frame is tapped, left and tapped again. A single request 11409 shows that a second look
  // reports nothing, and the last tap leaves it selected for wearing.
  for (const tapped of [index, 0, index]) await game.tap(cell('headFrame', tapped))
  expect(game.server.asked(11409)).toEqual([{ frameId: Frame.NUMBERED }])
  await game.tap(`${WARDROBE}:right/btnUse`)
  // The serial number is padded to five digits, both in the profile and on the main screen behind
  // it.
  expect(client.read(`${INFO}/mingpian/playerHead/PlayerAvatar/headFrame/lab`)).toBe('00001')
  expect(client.read('Canvas/MainUI/topui/head/touXiang/headFrame/lab')).toBe('00001')

  // The title that is selected from the start counts as seen once another one is.
  await game.tap(`${WARDROBE}:topTabs/btn2`)
  await game.tap(cell('headTitle', 1))
  expect(game.server.asked(11422)).toEqual([{ titleId: 1 }])
  // The second title is not owned, so it can be looked at but has no button to wear it.
  expect([client.sees('未获得'), client.node(`${WARDROBE}:right/btnUse`).active]).toEqual([true, false])

  await game.tap(`${WARDROBE}:pulic_btn_close`)
  // Closing the wardrobe sends the three tags in one request, and the avatar button's badge goes
  // out.
  expect(game.server.asked(11411)).toEqual([{ headTag: 1, frameTag: 1, titleTag: 1 }])
  expect(client.node(`${AVATAR_BUTTON}/red`).active).toBe(false)
  game.expectInSync()
})

test.each([
  { tab: 0, panel: 'head', list: 'headsTbArr', worn: () => UserModel.instance.userPicId },
  { tab: 3, panel: 'headModel', list: 'HeadsModelTbArr', worn: () => Number(UserModel.instance.headModel) },
] as const)(
  'on the tab $panel what is worn comes first, and a refusal changes nothing',
  async ({ tab, panel, list, worn }) => {
    await game.login()
    await game.open(WARDROBE)
    await game.tap(`${WARDROBE}:topTabs/btn${tab}`)
    // The two entries are taken before anything is worn, so a later sorting of the list can't
    // change what they are compared with.
    const [first, second] = MyOrnamentChange[list]
    await game.tap(cell(panel, 1))
    // The two tabs wear their items through different requests, 11404 for the avatar and 11431 for
    // the head model.
    game.server.refuse(tab ? 11431 : 11404)
    await game.tap(`${WARDROBE}:right/btnUse`)
    // After the refusal the first entry must still be worn; the same button then succeeds without
    // a new selection.
    expect(worn()).toBe(first?.id)
    await game.pass(1)
    await game.tap(`${WARDROBE}:right/btnUse`)
    expect(worn()).toBe(second?.id)
    game.expectInSync()
  },
)

test('only what is owned can be worn, and a frame for a week comes off for good', async () => {
  // This progress grants the frame for a week but not the cloud frame, so the first request is
  // refused and the second accepted.
  await game.login({ checkpoint: 105 })
  await expect(game.ask(11408, { frameId: Frame.CLOUD })).rejects.toThrow('尚未拥有')
  await game.ask(11408, { frameId: Frame.FOR_A_WEEK })
  await game.skipTo(game.now + 3 * DAY_MS)
  await game.open(WARDROBE)
  await game.tap(`${WARDROBE}:topTabs/btn1`)
  // Three of the seven days have passed, which leaves four. The next skip uses those up.
  expect(client.read(`${WARDROBE}:right/timeLbl`)).toBe('4天')

  await game.skipTo(game.now + 4 * DAY_MS)
  // The expired frame is gone from the server's list, and the client falls back to 0 for what is
  // worn.
  expect(Object.keys((await game.ask(11407)).headsFrameMap ?? {})).toEqual([`${Frame.PLAIN}`])
  expect(UserModel.instance.userPicFrame).toBe(0)
})

test('a secret frame is listed only once it is owned, and then before those that are not', async () => {
  await game.login()
  const secret = DBMgr.data.HeadsFrameDB[Frame.FOR_A_WEEK]!
  secret.show = 1
  // The row is part of the shared tables and would stay hidden for later tests if it were not put
  // back.
  onTestFinished(() => void Object.assign(secret, { show: 0 }))
  // Each call opens the window anew and visits the frame tab, so that the list reflects what the
  // player owns by then.
  const listed = async () => {
    await game.open(WARDROBE)
    await game.tap(`${WARDROBE}:topTabs/btn1`)
    await game.tap(`${WARDROBE}:pulic_btn_close`)
    return MyOrnamentChange.headsFramesTbArr.map(({ id }) => id)
  }
  expect(await listed()).toEqual([Frame.PLAIN, Frame.CLOUD, Frame.NUMBERED])
  await game.edit({ checkpoint: 105 })
  // Once owned, the secret frame appears although it has the highest ID, right after the other
  // owned one.
  expect(await listed()).toEqual([Frame.PLAIN, Frame.FOR_A_WEEK, Frame.CLOUD, Frame.NUMBERED])
})

test('a store review on iOS sees neither gift codes, customer service nor phone binding', async () => {
  await game.login()
  watchChannel()
  Object.assign(Global, { audit: true, isIOS: true })
  onTestFinished(() => void Object.assign(Global, { audit: false, isIOS: false }))
  await game.open(MYINFO)
  // The same answer makes phone binding reachable in an ordinary profile, so its absence below is
  // due to the two flags.
  MsgMgr.emit('REQUESTCALLBACK', true, { status: 1 })
  expect(client.texts(client.node(`${INFO}/btns`))).toEqual([
    '公告',
    '用户中心',
    '切换服务器',
    '设置',
    '信息共享',
    '隐私政策',
  ])
})
