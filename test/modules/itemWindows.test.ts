/*
 * Opens the windows about items, rewards, rankings, payment and rules through TipMgr or the
 * client, then checks what they show and which events or requests follow. Windows are cleared
 * before each test. `opened` waits for loading and half a second of play before it hands over the
 * root node; `answer` stands in for the server and `note` records events in their order. Most
 * windows here are closed by a tap on a button or by `away`, so that the next round of a loop
 * opens them again.
 */
import { beforeEach, expect, type Mock, test, vi } from 'vitest'
import { ItemView } from '#common/ItemView.ts'
import { activityTimeLeft } from '#common/timeLeft.ts'
import { Label, Node, platform, ScrollView, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { RankBand } from '#managers/tip/events.ts'
import { UserModel } from '#model/UserModel.ts'
import { toggle } from '#modules/tips/BatchSelectTip.ts'
import { PlatformBase } from '#platform/PlatformBase.ts'
import { Global } from '#src/Global.ts'
import type { EventName } from '#types'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()
const player = usePlayer()

beforeEach(() => UIMgr.clearAll())

async function opened(id: string): Promise<Node> {
  await client.loaded()
  client.step(0.5)
  return client.window(id)
}

/**
 * Children that are no ItemView are passed over, so the result lists the items in display order,
 * with their numbers.
 */
const cells = (holder: Node) =>
  holder.children.flatMap(cell => (cell instanceof ItemView ? [[cell.id, cell.num] as const] : []))

/** Has the server answer every request so; the message's id counts up to its last four digits. */
function answer(id: number, data: object): Mock {
  // Answers inside the call, so a test may look at the outcome right after the tap. Message 13712
  // is answered under the id 3712. The returned mock counts the requests.
  const request = vi.fn((_: unknown, done: (status: number, text: string) => void) => {
    done(200, JSON.stringify({ msgHead: { id: id % 10_000 }, data }))
    return { abort() {} }
  })
  platform.http = { request }
  return request
}

/** Notes which events come, in their order. */
function note(...names: EventName[]): unknown[] {
  // One flat list: a name is followed by its values, so `CHECKFUNOPEN` with 11 takes two places.
  // Tests can push marks of their own between the events.
  const heard: unknown[] = []
  for (const name of names) MsgMgr.on(name, (...values: unknown[]) => heard.push(name, ...values))
  return heard
}

/**
 * A press and lift near a corner of the screen, beside the window, closes those that go away on an
 * outside tap.
 */
const away = () => {
  stage.touches.press(1, 30, 30)
  stage.touches.lift(1, 30, 30)
}

test('rewards come in order of quality, a second card breaks into fragments, and closing goes on', async () => {
  const heard = note('CHECKFUNOPEN', 'DAILYITEMEFFECT', 'REFRESHLIMITGIFTPOS', 'GETITEMSTYLEBTN')
  const cb = vi.fn(() => heard.push('cb'))
  player.itemNumMap[7015] = 1
  // Whole-number keys are walked in ascending order, here 3, 7015, 91001, however they are
  // written. The expected order therefore has to come from the window's sorting. The two cards
  // also become two cells of one.
  const gains = { 3: 100, 91001: 2, 7015: 1 }
  TipMgr.modifyRewardDataTip(gains, undefined, 2, undefined, undefined, cb, '首次通关')
  const window = await opened(UIEnums.GETITEMTIP)
  const list = window.need('scrollview/view/content')
  expect(cells(list)).toEqual([
    [91001, 1],
    [91001, 1],
    [7015, 1],
    [3, 100],
  ])
  // At first both cards are shown as won; a second later the spare one has turned into 40
  // fragments.
  client.step(1)
  expect(cells(list)).toEqual([
    [91001, 1],
    [31001, 40],
    [7015, 1],
    [3, 100],
  ])
  expect(client.sees('首次通关')).toBe(true)
  // Stubbed so that closing does not open the next window; the call itself shows that 7015 is
  // offered for quick use.
  const dispatch = vi.spyOn(UIMgr, 'dispatch').mockImplementation(() => {})
  client.tap(`${UIEnums.GETITEMTIP}:pulic_btn_yellow`)
  expect(UIMgr.isShow(UIEnums.GETITEMTIP)).toBe(false)
  expect(heard).toEqual(['CHECKFUNOPEN', 11, 'DAILYITEMEFFECT', 'REFRESHLIMITGIFTPOS', 'GETITEMSTYLEBTN', 'cb'])
  expect(dispatch.mock.calls).toEqual([[UIEnums.QUICKUSEITEM, 'QUICKUSEITEM', [7015]]])
  dispatch.mockRestore()
})

test('a plain reward shows each item once; few of them stand in one row and more scroll', async () => {
  // A reward may be a list of pairs or a map. In the list, item 5 comes twice and is added up at
  // its first place: 10 + 20 = 30.
  for (const [reward, scrolls] of [
    [
      [
        [5, 10],
        [3, 1],
        [5, 20],
      ],
      false,
    ],
    [{ 3: 1, 4: 1, 5: 1, 20: 1, 78: 1 }, true],
  ] as const) {
    TipMgr.showItems(reward)
    const window = await opened(UIEnums.GETITEMTIP)
    if (!scrolls)
      expect(cells(window.need('scrollview/view/content'))).toEqual([
        [5, 30],
        [3, 1],
      ])
    expect(window.need('scrollview', ScrollView).enabled).toBe(scrolls)
    away()
    expect(UIMgr.isShow(UIEnums.GETITEMTIP)).toBe(false)
  }
})

test('a chest shows what is in it beside itself, on the screen, and follows the next tap', async () => {
  const chest = (x: number) => {
    const node = stage.canvas.add(new Node('chest'))
    node.place(x, 340)
    return node
  }
  TipMgr.BoxRewardTip({ tapTargetNode: chest(0), rewardData: [3, 5] })
  const bubble = (await opened(UIEnums.BoxRewardTip)).need('boxTip')
  expect(bubble.x).toBe(0)
  // The bubble is still open, and the same node is read again after the second tap: it must move
  // and refill, not be replaced. At 620 it would stand over the right edge, which is 640 from the
  // middle.
  TipMgr.BoxRewardTip({ tapTargetNode: chest(620), rewardData: { 3: 1, 4: 2, 5: 3 } })
  client.step()
  const { x, y, width, height } = bubble.worldBounds
  expect([cells(bubble.need('reward')).length, x + width < 1280, y + height < 720]).toEqual([3, true, true])
})

test('an item tells about itself, and a pack about what can be chosen from it', async () => {
  // Shown in units of ten thousand with one decimal: 12345 becomes 1.2万.
  player.itemNumMap[7015] = 12_345
  TipMgr.itemTip(7015)
  const window = await opened(UIEnums.ITEMTIP)
  const info = window.need('info')
  expect(client.texts(info)).toEqual(expect.arrayContaining(['兵刃匣', '类型：自选宝箱', '拥有数量：1.2万']))
  expect([info.need('name').color, info.x]).toEqual(['#FF85E7', -157])
  client.tap(info.need('btn_common_yulan'))
  client.step(0.3)
  // The preview stands beside the item, which is shifted to -157 to make room. Hiding it brings
  // the item back to the middle, and a second tap shows it again for the choice below.
  expect([info.x, window.need('info2').active]).toEqual([0, false])
  client.tap(info.need('btn_common_yulan'))
  client.step(0.3)
  const equipment = vi.spyOn(TipMgr, 'itemTip').mockImplementation(() => {})
  client.tap(window.need('info2/scrollView/view/content').children[1]!.need('content/ItemView'))
  expect([equipment.mock.calls, UIMgr.isShow(UIEnums.ITEMTIP)]).toEqual([[[11204]], false])
  equipment.mockRestore()
})

// Option 0 stands for all the others. After 5, 4 and 3 it joins by itself; taking one away takes 0
// away too: tapping 0 and then 5 goes from 0, 5, 4, 3 to 4, 3.
test.each([
  [
    [5, 4, 3],
    [5, 4, 3, 0],
  ],
  [
    [5, 4, 3, 4],
    [5, 3],
  ],
  [[0], [0, 5, 4, 3]],
  [[0, 0], []],
  [
    [0, 5],
    [4, 3],
  ],
])('tapping the options %j selects %j', (taps, selected) => {
  expect(taps.reduce<number[]>((before, tap) => toggle(before, tap, [0, 5, 4, 3]), [])).toEqual(selected)
})

test('a choice reaches the list only when it is confirmed', async () => {
  const heard = note('BATCHSELECTTICONFIRM')
  // The window must work on a copy. Option 7 is tapped in both rounds; cancelling drops it, so the
  // second round starts from 5 again, and confirming sends 5 and 7 while this array stays as it
  // was.
  const kept = [5]
  for (const button of ['btnCancel', 'btnConfirm']) {
    TipMgr.batchSelectTip(2, kept)
    await opened(UIEnums.BATCHSELECTTI)
    client.tap(`${UIEnums.BATCHSELECTTI}:selectLayout/node7`)
    client.tap(`${UIEnums.BATCHSELECTTI}:${button}`)
  }
  expect([heard, kept]).toEqual([['BATCHSELECTTICONFIRM', [5, 7]], [5]])
})

test('the table of a ranking shows medals, bands and the rewards of the own rank, which may change meanwhile', async () => {
  // The rewards come under different names. The table shows `Reward` or `dayReward`, but the line
  // of the player's own rank shows `reward`: at rank 7 that is 7 of item 4, and at rank 20
  // nothing, since the last band has none.
  const bands: RankBand[] = [
    { ranking: [1, 1], Reward: [[4, 9]] },
    { ranking: [4, 10], dayReward: [[3, 5]], reward: [[4, 7]] },
    { ranking: [11, 99_999], dayReward: [[3, 1]] },
  ]
  for (const [userRank, place, own] of [
    [20, '20', []],
    [7, '7', [[4, 7]]],
    [0, '未上榜', []],
  ] as const) {
    answer(13712, { ret: 0, userRank })
    // The answer is set first, as both ways ask for the rank. After the first round the window
    // stays open and is told to fetch its data again.
    if (UIMgr.isShow(UIEnums.COMMONRANKREWARD)) UIMgr.flushdata(UIEnums.COMMONRANKREWARD)
    else TipMgr.comRankReward(13712, bands)
    const window = await opened(UIEnums.COMMONRANKREWARD)
    const rows = window.need('scrollView/view/content').children
    // Gives true where a medal is active, otherwise the text of the band; an end of 99999 is
    // written as an open one.
    expect(rows.map(row => row.find('icon_rank')?.active || row.need('lab_rank', Label).text)).toEqual([
      true,
      '4-10',
      '11+',
    ])
    expect(rows.flatMap(row => cells(row.need('content')))).toEqual([
      [4, 9],
      [3, 5],
      [3, 1],
    ])
    expect(client.read(window.need('my/rank/lab_rank'))).toBe(place)
    expect(cells(window.need('my/rank/content'))).toEqual(own)
  }
})

// The two largest units are shown and the rest is dropped: 90000 = 86400 + 3600 gives one day and
// one hour, 3661 loses its last second.
test.each([
  [90_000, '活动剩余时间：01天01小时'],
  [3661, '活动剩余时间：01小时01分钟'],
  [3599, '活动剩余时间：59分钟59秒'],
  [0, '已结束'],
])('%i seconds before its end, a ranking says "%s"', (seconds, text) => {
  expect(activityTimeLeft(seconds)).toBe(text)
})

test('an order is paid once, and only its own settlement closes the choice', async () => {
  const paid = vi.fn()
  const asked = answer(12607, { ret: 1, message: '代金券不足' })
  Global.platform = new PlatformBase()
  const pay = vi.spyOn(Global.platform, 'pay')
  const window = await client.open(UIEnums.VOUCHERTIP, 'VOUCHERTIP', { rechargeId: 2, orderId: 'a', cb: paid })
  expect(client.read(window.need('labs/lab_num'))).toBe(String(UserModel.instance.getVoucherPrice(30)))
  client.tap(window.need('pulic_btn_yellow'))
  expect(asked).toHaveBeenCalledOnce()
  // refused, so there is still the other way; while that is open, there is no second one
  client.tap(window.need('btn_common_zi'))
  client.tap(window.need('btn_common_zi'))
  client.tap(window.need('pulic_btn_yellow'))
  expect([asked.mock.calls.length, pay.mock.calls]).toEqual([1, [[2, 'a']]])
  // the channel may be tried again after a while on its own page, but its money may still arrive
  vi.setSystemTime(Date.now() + 11_000)
  client.step(1.1)
  vi.useRealTimers()
  for (const way of ['pulic_btn_yellow', 'btn_common_zi']) client.tap(window.need(way))
  expect([asked.mock.calls.length, pay.mock.calls.length]).toEqual([1, 2])
  // Settlement of another order: it must neither call back nor close the window.
  MsgMgr.emit('RECHARGECB', { orderId: 'b' })
  expect(paid).not.toHaveBeenCalled()
  MsgMgr.emit('RECHARGECB', { orderId: 'a' })
  expect([paid.mock.calls.length, UIMgr.isShow(UIEnums.VOUCHERTIP)]).toEqual([1, false])
})

test('rules take the room that they need beside their button, and scroll when they are long', async () => {
  const button = stage.canvas.add(new Node('button'))
  button.place(600, 300)
  // The view grows with its text up to 550; beyond that the arrow shows that there is more, until
  // the end is reached.
  for (const [lines, box, view, more] of [
    [2, 143, 63, false],
    [30, 625, 550, true],
  ] as const) {
    TipMgr.commonRuleTip(Array(lines).fill('规则').join('\n'), button)
    const tips = (await opened(UIEnums.COMMONRULETIP)).need('tips')
    expect([tips.height, tips.need('scrollView').height, tips.need('arrowImg').active]).toEqual([box, view, more])
    expect([tips.x, tips.y]).toEqual([580, 285])
    tips.need('scrollView', ScrollView).scrollTo('bottom')
    expect(tips.need('arrowImg').active).toBe(false)
    away()
  }
})

test('a description stands on the side of its place that faces the middle', async () => {
  // The middle is at (640, 360). For (1000, 600) the centre of the box must have smaller
  // coordinates, so both signs are 1; for (100, 100) larger ones, so both are -1.
  for (const [wpos, side] of [
    [{ x: 1000, y: 600 }, [1, 1]],
    [{ x: 100, y: 100 }, [-1, -1]],
  ] as const) {
    TipMgr.describeTip('说明', wpos)
    const { x, y, width, height } = (await opened(UIEnums.DESCRIBETIP)).need('tips').worldBounds
    expect([Math.sign(wpos.x - x - width / 2), Math.sign(wpos.y - y - height / 2)]).toEqual(side)
    away()
  }
})
