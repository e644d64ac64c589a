import { afterEach, expect, test, vi } from 'vitest'
import type { ItemView } from '#common/ItemView.ts'
import { Label, type Node, sendTouch } from '#engine'
import { Goal } from '#enums/Goal.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { EveryDayResAct } from '#modules/welfare/EveryDayResAct.ts'
import { LaXinActy } from '#modules/welfare/LaXinActy.ts'
import { stacksOf, totalsByKind } from '#modules/welfare/resources.ts'
import { TarvoPlatform } from '#platform/TarvoPlatform.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { TENTHOUSANDLOTTERYACT: DRAWS, EVERYDAYRESACT: RESOURCES, ADDGROUPACTY: GROUP } = UIEnums
const { LAXINACTY: TASKS, QUESTUINACTY: SURVEYS, GETITEMTIP, MAILBOX } = UIEnums
const [JADE, TICKET] = [4, 5]
const WELFARE_BUTTON = 'Canvas/MainUI/activitys/btnWelfare'

const held = (item: number) => game.player.info.itemNumMap[item] ?? 0
/**
 * Keeps the order in which the names are passed, so expected lists must follow that order and not
 * the order of the nodes.
 */
const active = (root: Node, ...names: string[]) => names.filter(name => root.need(name).active)

const tabs = (window: string) => client.window(window).need('menuGroup/scrollView/view/content').children
const tabNamed = (window: string, name: string) =>
  tabs(window).find(tab => tab.active && tab.need('nameLbl', Label).text === name)!
/**
 * Returns every selected tab and not just the first, so two tabs marked at once would fail a test.
 */
const currentTabs = (window: string) =>
  tabs(window)
    .filter(tab => tab.active && tab.need('selected').active)
    .map(tab => client.read(tab.need('nameLbl')))

afterEach(() => {
  // The flags live in a module that outlasts a login, so without this a tab switched on here would
  // show up in later tests.
  Object.assign(Global, { isAddGroup: false, isQuestionActy: false })
})

test('the group opens at its first tab, switches between its pages, and returns to who sent the player', async () => {
  Global.isAddGroup = true
  await game.login({ checkpoint: 110 }, { main: true })
  await game.tap('Canvas/MainUI/bottom/right/change')
  await game.tap(WELFARE_BUTTON)
  await game.pass(1)
  const first = SceneModel.activityOPenList(1)[0]!
  expect(currentTabs(SceneModel.activityUIMap[first.activityId]!)).toEqual([first.name])

  UIMgr.hide(SceneModel.activityUIMap[first.activityId]!)
  await game.open(DRAWS)
  // Names the window to return to. It must outlive the change from one page to another, and be
  // cleared once the back button has used it.
  SceneModel.jumpPreUISave = MAILBOX
  // This tab is already the current one, so tapping it must leave the page open.
  await game.tap(tabNamed(DRAWS, '登录求仙'))
  expect(UIMgr.isShow(DRAWS)).toBe(true)
  await game.tap(tabNamed(DRAWS, '福利'))
  await game.pass(1)
  expect([UIMgr.isShow(DRAWS), currentTabs(GROUP)]).toEqual([false, ['福利']])

  // the chat group's badge goes out on this device once the player has asked to join
  const badge = tabNamed(GROUP, '福利').need('red')
  expect(badge.active).toBe(true)
  await game.tap(`${GROUP}:add`)
  await game.pass(1)
  expect(badge.active).toBe(false)

  await game.tap(`${GROUP}:title/btn_common_back`)
  await game.pass(1)
  expect([UIMgr.isShow(GROUP), UIMgr.isShow(MAILBOX), SceneModel.jumpPreUISave]).toEqual([false, true, undefined])
})

test('a tab whose page is locked leaves the player where he is', async () => {
  await game.login({ checkpoint: 110 }, { main: true })
  await game.open(DRAWS)
  const gate = UIMgr.checkFunction
  UIMgr.checkFunction = () => false
  await game.tap(tabNamed(DRAWS, '今日收获'))
  await game.pass(1)
  // Put back before the expectation, so that a failure there doesn't leave all windows locked for
  // the tests that follow.
  UIMgr.checkFunction = gate
  expect([UIMgr.isShow(DRAWS), currentTabs(DRAWS)]).toEqual([true, ['登录求仙']])
})

test('of two tabs tapped in a hurry the first one opens', async () => {
  await game.login({ checkpoint: 110 }, { main: true })
  await game.open(DRAWS)
  // Both touches are sent without waiting in between, so the second arrives while the first page
  // is still on its way.
  for (const name of ['今日收获', '终身卡']) sendTouch(tabNamed(DRAWS, name))
  await game.pass(1)
  expect(UIMgr.openWindows.map(({ uiname }) => uiname)).toEqual([RESOURCES])
})

test('days of logins wait until they are claimed, all at once', async () => {
  await game.login({ checkpoint: 110, items: { [TICKET]: 0 } })
  await game.edit(({ notes }) => {
    // With 12 days logged in and 9 claimed, three are waiting. The page shows days 8 to 14: two
    // claimed, three glowing and two still to come.
    notes.loginDaysClaimed = 9
    notes.totals = { [Goal.LOGIN_DAY]: 12 }
  })
  const page = await game.open(DRAWS)
  const days = () => page.need('rewards').children.map(day => active(day, 'geted', 'effect').join())
  expect(days()).toEqual(['geted', 'geted', 'effect', 'effect', 'effect', '', ''])
  expect(active(page, 'btnOneKey', 'btnGray')).toEqual(['btnOneKey'])

  await game.tap(page.need('btnOneKey'))
  // The three waiting days together bring six tickets in one claim.
  expect([held(TICKET), active(page, 'btnOneKey', 'btnGray')]).toEqual([6, ['btnGray']])
  expect(days()).not.toContain('effect')
  await expect(game.ask(14078)).rejects.toThrow('暂无可领取')
  await game.skipTo(game.now + DAY_MS)
  expect((await game.ask(14077)).registerDayNum).toBe(13)
  game.expectInSync()
})

test.each([
  ['whole stacks and a rest', { 3: 250_000 }, [100_000, 100_000, 50_000]],
  ['whole stacks alone', { 3: 200_000 }, [100_000, 100_000]],
  ['none of it, and what belongs to no kind', { 3: 0, 31: 9 }, []],
])('what was gathered is cut into stacks: %s', (_, items, stacks) => {
  // A stack holds at most 100,000, so 250,000 gives two full ones and 50,000. An exact multiple
  // leaves no empty stack behind, and an amount of zero gives none.
  expect(stacksOf(items).map(({ itemVal }) => itemVal)).toEqual(stacks)
  expect(totalsByKind(items)[31]).toBeUndefined()
})

test("the day's harvest is listed, compared, and begins anew at five", async () => {
  await game.login({ checkpoint: 110 })
  const page = await game.open(RESOURCES)
  expect([page.need('NoDataTip').active, client.read(page.need('getRewardTitleLayout/exceedPeopleRatio'))]).toEqual([
    true,
    '0.00%',
  ])
  // Claiming the login rewards gives the day its first gathered items.
  await game.ask(14078)
  // the page asks again by itself
  await game.pass(2)
  expect(page.need('NoDataTip').active).toBe(false)
  expect(client.cells(`${RESOURCES}:alreadyScrollview`)).toHaveLength(1)
  await game.skipTo(game.now + DAY_MS)
  expect((await game.ask(15413)).itemMap).toEqual({})
})

test('sharing pays once a week for each platform', async () => {
  await game.login({ checkpoint: 110, items: { [JADE]: 0 } }, { main: true })
  const page = await game.open(RESOURCES)
  const bubble = page.need('btnWxShare/bubble')
  expect(bubble.active).toBe(true)
  await game.tap(page.need('btnWxShare'))
  expect([held(JADE), bubble.active, UIMgr.isShow(GETITEMTIP)]).toEqual([100, false, true])
  UIMgr.hide(GETITEMTIP)
  await game.tap(page.need('btnWxShare'))
  // The second share in the week still goes through on the page but pays nothing, and the server
  // refuses a direct request for the same reward.
  expect(held(JADE)).toBe(100)
  await expect(game.ask(15414, { type: 1 })).rejects.toThrow('次数不足')
  await game.skipTo(game.now + 7 * DAY_MS)
  await game.pass(1)
  expect(bubble.active).toBe(true)
})

test("on the publisher's channel the SDK says whether the game was shared", async () => {
  await game.login({ checkpoint: 110, items: { [JADE]: 0 } })
  let finish = (_code: number) => {}
  const callSDK = vi.fn()
  // Built from the prototype without running the constructor. The own properties shadow the
  // inherited ones, so calls to the SDK are recorded and the channel is fixed.
  const channel: TarvoPlatform = Object.create(TarvoPlatform.prototype, {
    channel: { value: 'taptap' },
    isOfficial: { value: false },
    callSDK: { value: callSDK },
    shareImageByPlatform: { value: (_: string, done: typeof finish) => (finish = done) },
  })
  const local = Global.platform
  Global.platform = channel
  const page = await game.open(RESOURCES)
  expect(active(page, 'btnWxShare', 'btnQQShare', 'btnTapTapShare')).toEqual(['btnTapTapShare'])
  await game.tap(page.need('btnTapTapShare'))
  expect([callSDK.mock.calls, held(JADE)]).toEqual([[['callSDKFun', 'showForum']], 100])
  UIMgr.hide(GETITEMTIP)

  // The button is hidden on this channel, so its handler is called directly.
  page.get(EveryDayResAct)!.onClickShareQQ()
  // Code 1 means that the share did not succeed: the player stays at 100.
  finish(1)
  await game.settle()
  expect(held(JADE)).toBe(100)
  // it is reported twice, and after the page has closed
  UIMgr.hide(RESOURCES)
  // Code 0 reports success. It pays 100 although the page is gone, and the same report a second
  // time adds nothing.
  finish(0)
  await game.settle()
  finish(0)
  await game.settle()
  expect(held(JADE)).toBe(200)
  Global.platform = local
})

test('community tasks open their own links, whatever order the server lists them in', async () => {
  await game.login({ checkpoint: 110, items: { [JADE]: 0 } }, { main: true })
  const opened = vi.spyOn(Global.platform!, 'callSDK')
  const page = await game.open(TASKS)
  // Turned round after the page has opened. The first cell must still open the link of task 58421,
  // so a task can't be looked up by its position in this array.
  LaXinActy.infos = LaXinActy.infos.toReversed()
  const buttons = ['btnAdd', 'btnAttention', 'btnGet', 'btnGo']
  // Looked up anew on each use, because the list may have been drawn again after a tap.
  const cell = (index: number) => client.cells(`${TASKS}:scrollView`)[index]!
  expect(page.need('reward').children.map(item => (item as ItemView).id)).toEqual([TICKET, JADE, 3])

  await game.tap(cell(0).need('btnAttention'))
  expect(opened.mock.calls.at(-1)).toEqual(['openUrl', 'https://example.com/community/58421'])
  // The button goes from visiting to claiming and the activity's red mark is on. After the claim
  // the button only leads to the page again.
  expect([...active(cell(0), ...buttons), RedMgr.allActivity(RedMgr.LAXXINACTY)]).toEqual(['btnGet', true])
  await game.tap(cell(0).need('btnGet'))
  expect([held(JADE), ...active(cell(0), ...buttons)]).toEqual([50, 'btnGo'])
  await expect(game.ask(15412, { lxId: 58_421 })).rejects.toThrow('暂无可领取')

  // the last task adds a contact: its reward comes by mail, once
  for (const _ of ['first', 'again']) await game.ask(15411, { lxId: 58_424 })
  const letters = Object.values(game.player.notes.mails).filter(({ mailTitle }) => mailTitle === '添加福利官')
  expect(letters).toHaveLength(1)
})

test("surveys are turned over, opened with the player's id, and leave the list once answered", async () => {
  await game.login({ checkpoint: 110 }, { main: true })
  Global.isQuestionActy = true
  const opened = vi.spyOn(Global.platform!, 'question')
  const page = await game.open(SURVEYS)
  const shown = () => active(page, 'btnPrev', 'btnNext', 'imgRole1', 'imgRole2', 'btnWrite')
  // The first of two surveys has no way back, and the second below has no way forward.
  expect(shown()).toEqual(['btnNext', 'imgRole1', 'btnWrite'])
  await game.tap(page.need('btnNext'))
  expect([shown(), client.read(page.need('timeLbl'))]).toEqual([['btnPrev', 'imgRole2', 'btnWrite'], '长期有效'])
  await game.tap(page.need('btnWrite'))
  const { uId } = UserModel.instance
  expect(opened).toHaveBeenCalledWith(`https://example.com/survey/second?aid=22002&openid=${uId}`)
  expect([UIMgr.isShow(SURVEYS), SceneModel.isQuestionAct]).toEqual([false, true])

  // Marks both surveys as answered, which leaves the page with neither pictures nor buttons.
  UserModel.instance.comActivityInfoMap!.surveyList = [58_431, 58_432]
  const empty = await game.open(SURVEYS)
  expect(active(empty, 'btnPrev', 'btnNext', 'imgRole1', 'imgRole2', 'btnWrite')).toEqual([])
})
