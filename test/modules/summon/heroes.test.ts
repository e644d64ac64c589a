/*
 * Plays the summon windows by tapping their nodes against the test's game server, and compares
 * three views of the outcome: what the window shows, what the server was asked, and what the
 * client holds. Most tests log in through a shared entry step that opens the summon window, so the
 * items given at login decide how a pull can be paid. A pull is then watched to its end before the
 * next tap, because the result's buttons appear only after the reveal. Refused or held replies are
 * arranged before the tap they are meant for. Time moves only when a test passes or skips it,
 * which makes timers and new days repeatable.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { Skeleton, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { UserModel } from '#model/UserModel.ts'
import { NewHeroActyModel } from '#modules/NewHeroActy/NewHeroActyModel.ts'
import type { DrawnHero } from '#modules/summon/messages.ts'
import { SummonModel } from '#modules/summon/SummonModel.ts'
import type { Player } from '#server/Player.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'
import { openFeatures } from '#test/tables.ts'

const { SUMMON, SUMMONRESULT: RESULT, SUMMONWISH: WISH, NEWHEROTIP, SUMMOMHEROCHOISE: CHOICE } = UIEnums
const CLASSIC = 'prefab/summon/Chouka'
const isShown = (path: string) => client.node(path).activeInTree
const cellsOf = (list: string) => client.node(`${list}/view/content`).children

/**
 * The setup is spread after the default checkpoint, so a test can replace 110 with its own value.
 * Even an explicit undefined replaces it, which the test of the hero choice uses to drop the
 * default for a grown player.
 */
async function enter(setup: PlayerSetup, edit?: (player: Player) => void): Promise<void> {
  await game.login({ checkpoint: 110, ...setup }, { edit })
  await game.open(SUMMON)
}

/** Watches the reveal to its end, and greets whoever is new. */
async function watch(): Promise<void> {
  // Ends as soon as the result's first button is visible, and gives up without an error after 40
  // rounds, so the caller's next check has to notice a reveal that hangs. A popup for a new hero
  // holds the reveal up, therefore it gets a second to open and is then tapped away.
  for (let second = 0; second < 40 && !isShown(`${RESULT}:btn1`); second++) {
    await game.pass(1)
    if (!UIMgr.isShow(NEWHEROTIP)) continue
    await game.pass(1)
    await game.tap(`${NEWHEROTIP}:bg`)
  }
}

test('the free pull comes first, then tickets, then gold, each as the buttons say; the next day is free again', async () => {
  // One ticket and 200 gold allow exactly the three ways of paying: the free pull costs nothing,
  // the next takes the ticket (1 to 0), and the last takes 150 gold (200 to 50).
  await enter({ items: { 5: 1, 4: 200 } })
  expect(client.read(`${SUMMON}:btn1/lab_free`)).toBe('免费次数：1')
  await game.tap(`${SUMMON}:btn1`)
  // Each row pairs what the button offers before the tap with the tickets and gold left after it.
  // The price shown is therefore checked against the price charged.
  for (const [icon, price, left] of [
    ['icon/Item_5_xiao', '1', [0, 200]],
    ['icon/Item_4_xiao', '150', [0, 50]],
  ] as const) {
    await watch()
    expect([client.get(`${RESULT}:btn2/icon_juanzhou`, Sprite).src, client.read(`${RESULT}:btn2/lb2`)]).toEqual([
      icon,
      price,
    ])
    await game.tap(`${RESULT}:btn2`)
    expect([heldOnClient(5), heldOnClient(4)]).toEqual(left)
  }
  await watch()
  await game.tap(`${RESULT}:btn1`)
  // The expected count comes from the player's own record, because the number of pulls since the
  // last guaranteed hero depends on what was drawn. A missing entry counts as 0 and gives the full
  // 30.
  expect(client.read(`${SUMMON}:tip_call1/num`)).toBe(`${30 - (game.player.info.guaranteeProMap[1] ?? 0)}次`)
  // Seconds are left out of the pattern, since the reveals have used up some of them.
  expect(client.read(`${SUMMON}:btn1/lab_timer`)).toMatch(/^下次免费：16:59:/)
  game.expectInSync()
  // The window stays open over the change of day, so the free pull has to come back through the
  // message and not through a new opening.
  await game.skipTo(game.now + DAY_MS)
  MsgMgr.emit('GAMEDAYREADY')
  await game.pass(0.1)
  expect(client.read(`${SUMMON}:btn1/lab_free`)).toBe('免费次数：1')
})

test('ten that cannot be paid lead to the tickets, and nothing is sent', async () => {
  // Both ways of paying fall short by one: 9 tickets of 10, and 1499 gold where ten pulls at 150
  // cost 1500. The two are not mixed here, otherwise the missing ticket could be had for 150 gold.
  await enter({ items: { 5: 9, 4: 1499 } })
  await game.tap(`${SUMMON}:btn2`)
  expect(client.texts(client.window(UIEnums.ITEMWAY))).toContain('求仙令')
  expect(game.server.asked(10605)).toEqual([])
})

test('a refusal opens the lock, a second tap sends nothing, and a reply after closing is kept', async () => {
  await enter({ items: { 5: 30 } })
  // The first tap is refused and must free the button again. The second one is sent but its reply
  // is held back, so the third tap meets a draw that is still under way.
  game.server.refuse(10605)
  await game.tap(`${SUMMON}:btn2`)
  const arrive = game.server.hold(10605)
  await game.tap(`${SUMMON}:btn2`)
  await game.pass(1.5)
  await game.tap(`${SUMMON}:btn2`)
  await game.tap(`${SUMMON}:title/btn`)
  arrive()
  await game.pass(1)
  // Two requests are the refused one and the held one. Only the second is charged, 30 - 10 = 20,
  // and its late reply must not open a result over a window that has been closed.
  expect([game.server.asked(10605).length, heldOnClient(5), UIMgr.isShow(RESULT)]).toEqual([2, 20, false])
  game.expectInSync()
})

test('the reveal waits for the popup of a new legend, and essence climbs to what is held', async () => {
  // The 50 held already include the 20 that the first hero brings. The counter therefore has to
  // start at 50 - 20 = 30 and reach 50 by the end; the 20 of item 31003 do not count towards it.
  await game.login({ items: { 78: 50 } })
  const heroes: DrawnHero[] = [
    { roleId: 1009, additemNumMap: { 78: 20 } },
    { roleId: 1001 },
    { roleId: 1003, additemNumMap: { 31003: 20 } },
  ]
  const result = await game.open(RESULT, 'SUMMONRESULT', heroes)
  const opacities = (path: string) => result.need('content').children.map(card => card.need(path).opacity)
  expect(result.need('drawSkt', Skeleton).animation).toBe('animation2')
  await game.pass(10)
  // Ten seconds would be time enough for more cards, yet the second and third are still invisible:
  // the open popup is what holds them back.
  expect([opacities(''), UIMgr.isShow(NEWHEROTIP), client.read(`${RESULT}:ziyuan/lb_txt01`)]).toEqual([
    [255, 0, 0],
    true,
    '30',
  ])
  await watch()
  expect([opacities(''), opacities('mask'), opacities('tx_kuang')]).toEqual([
    [255, 255, 255],
    [255, 0, 0],
    [0, 0, 255],
  ])
  expect(client.read(`${RESULT}:ziyuan/lb_txt01`)).toBe('50')
})

test('a wish slot opens with the pulls, is filled, and holds still once it has come true', async () => {
  // With 20 pulls made, the slot asks for 10 more, so it opens at 30. The ten tickets pay for just
  // the one draw of ten that gets there.
  await enter({ items: { 5: 10 } }, ({ info }) => Object.assign(info, { callTotalNum: 20 }))
  await game.tap(`${SUMMON}:wish/item1`)
  expect(client.sees('再求仙10次后解锁心愿')).toBe(true)
  await game.tap(`${SUMMON}:btn2`)
  await watch()
  await game.tap(`${RESULT}:btn1`)
  // The slot is open now but empty, so a single pull first brings up a question. Answering it with
  // this button must leave the pull unsent.
  await game.tap(`${SUMMON}:btn1`)
  await game.tap(`${UIEnums.CONFIRMTIP}:btn_common_zi`)
  expect(game.server.asked(10604)).toEqual([])

  await game.tap(`${SUMMON}:wish/item1`)
  await game.tap(`${WISH}:menuBtns/btn2`)
  // Only one slot is open, so the first hero fills it and the second tap must be turned down with
  // a message, not replace the choice.
  await game.tap(cellsOf(`${WISH}:heroSv`)[0]!)
  await game.tap(cellsOf(`${WISH}:heroSv`)[1]!)
  expect(client.sees('心愿已满，请先取下一位英雄')).toBe(true)
  await game.tap(`${WISH}:btnConfirm`)
  expect([client.read(`${SUMMON}:wish/item1/face/name`), client.read(`${SUMMON}:wish/rt1`)]).toEqual([
    '后羿',
    '心愿生效中',
  ])

  // Marks the wish as come true in the reply the server keeps. The fallback object only keeps the
  // edit from failing when there is no wish. The window is then closed and opened again before the
  // wish is looked at.
  await game.edit(({ replies }) => void Object.assign(replies[10606].callWishMap[1] ?? {}, { reachTime: 1 }))
  await game.tap(`${SUMMON}:title/btn`)
  await game.open(SUMMON)
  await game.tap(`${SUMMON}:wish/item1`)
  await game.tap(`${WISH}:item1`)
  expect([client.sees('心愿已达成，明日方可更换'), isShown(`${WISH}:btnGray`)]).toEqual([true, true])
  // The lock lasts for the day only: after the change of day the same slot shows the confirm
  // button where the grey one was.
  await game.skipTo(game.now + DAY_MS)
  MsgMgr.emit('GAMEDAYREADY')
  await game.pass(1)
  await game.tap(`${WISH}:item1`)
  expect(isShown(`${WISH}:btnConfirm`)).toBe(true)
})

// Before his day the hero is only announced and 1001 leads the pool; on day 3 nothing is announced
// any more and 1023 stands first. The tip is expected exactly when the list of coming heroes is
// not empty.
test.each([
  { day: 1, coming: [{ itemId: 91023, day: 2 }], first: 1001 },
  { day: 3, coming: [], first: 1023 },
])('on day $day the trend hero is announced or leads the pool', async ({ day, coming, first }) => {
  await enter({ day })
  expect([SummonModel.getCallTrendsRoleList(), SummonModel.getHeroCallPool(5203)[0]]).toEqual([coming, first])
  expect(isShown(`${SUMMON}:tip_call4`)).toBe(coming.length > 0)
})

test('while events run, the strip shows the task that can be claimed, and the menu counts down', async () => {
  // Task 101 is claimed already, so another one has to be shown. Its progress stops at the target:
  // 25 summons read as 10/10, not 25/10.
  const summonCount = { wheel: 1, summons: 25, claimed: [101] }
  await game.login({ checkpoint: 110 }, { edit: ({ notes }) => Object.assign(notes, { summonCount }) })
  openFeatures(Feature.SUMMON_ACTIVITY)
  // The mocks keep the events running whatever the day of the login. They sit on shared models, so
  // they are restored even when an expectation fails.
  vi.spyOn(ActivityModel, 'activityIsValid').mockReturnValue(true)
  vi.spyOn(NewHeroActyModel, 'isShowSummonActyBtn').mockReturnValue(true)
  vi.spyOn(NewHeroActyModel, 'getSummonActySurplusTime').mockReturnValue(2)
  onTestFinished(() => void vi.restoreAllMocks())
  await game.open(SUMMON)
  const eventEntry = `${SUMMON}:menuScrv/view/content/item0`
  expect([
    client.read(`${SUMMON}:callAct/progressLbl`),
    isShown(`${SUMMON}:callAct/boxSkt`),
    isShown(eventEntry),
  ]).toEqual(['10/10', true, true])
  // The mock goes on answering 2, so the entry can vanish only if the menu counts the time down by
  // itself.
  await game.pass(2)
  expect(isShown(eventEntry)).toBe(false)
})

test('the settings are saved only when they differ, and light the badge of ten tickets', async () => {
  await enter({ items: { 5: 10 } })
  // In the first round "all" ticks blue and purple, and the next two taps clear them again, so
  // nothing differs and nothing is sent. The second round clears only blue and adds callRed, which
  // leaves purple and callRed on and makes the single request below.
  for (const ticks of [
    ['all', 'blue', 'purple'],
    ['all', 'blue', 'callRed'],
  ]) {
    await game.tap(`${SUMMON}:btn4`)
    for (const tick of ticks) await game.tap(`${UIEnums.SUMMONSET}:${tick}_kuang`)
    await game.tap(`${UIEnums.SUMMONSET}:pulic_btn_yellow`)
  }
  expect(game.server.asked(10601)).toEqual([{ selfSetting: { blue: false, purple: true, callRed: true } }])
  expect(isShown(`${SUMMON}:btn2/red`)).toBe(true)
})

test('a hero is claimed for the counted pulls; another filter takes the choice back', async () => {
  await enter({ grown: true, checkpoint: undefined, stars: { 1001: 12 } })
  await game.open(CHOICE, 'SUMMOMHEROCHOISE', SummonModel.data)
  await game.tap(cellsOf(`${CHOICE}:ScrollView`)[0]!)
  // Changing the filter must drop the chosen hero, otherwise the button would claim someone who
  // may no longer be in the list. The single request at the end shows that this first press sent
  // nothing.
  await game.tap(`${CHOICE}:fenlan/btn4`)
  await game.tap(`${CHOICE}:pulic_btn_yellow`)
  expect(client.sees('请先选择一位英雄')).toBe(true)
  await game.tap(cellsOf(`${CHOICE}:ScrollView`)[0]!)
  await game.tap(`${CHOICE}:pulic_btn_yellow`)
  expect([game.server.asked(10610), client.read(`${CHOICE}:progress/lab_2`)]).toEqual([[{ heroId: 1021 }], '0/300'])
  game.expectInSync()
})

test('the classic window counts its free pull once, and buys missing scrolls before ten', async () => {
  // The free pull leaves the 7 scrolls alone. Ten pulls then lack 3, which cost 3 × 150 = 450
  // gold, so 0 scrolls and 50 gold remain.
  await game.login({ grown: true, heroes: [1024, 1025], items: { 5: 7, 4: 500 } })
  await game.open(CLASSIC)
  await game.tap(`${CLASSIC}:normal/btnFree`)
  await game.pass(3)
  await game.tap(`${CLASSIC}:reveal/cards/bg`)
  expect([UserModel.instance.freeRecallNum, isShown(`${CLASSIC}:normal/btnOne`)]).toEqual([0, true])
  await game.tap(`${CLASSIC}:normal/btnTen`)
  // The button is found by its caption; if several children carry it, the last one is taken.
  await game.tap(client.window(UIEnums.ALERT).children.findLast(node => client.texts(node).includes('确认'))!)
  await game.pass(5)
  expect([heldOnClient(5), heldOnClient(4)]).toEqual([0, 50])
  expect(client.node(`${CLASSIC}:reveal/cards/slots`).children.every(slot => slot.activeInTree)).toBe(true)
  game.expectInSync()
})

test('the race wheel picks the pool', async () => {
  await game.login({ grown: true })
  await game.open(CLASSIC)
  await game.tap(`${CLASSIC}:tabs/btn3`)
  await game.tap(`${CLASSIC}:race/wheel/btn4`)
  await game.tap(`${CLASSIC}:race/btnOne`)
  // The wheel's angle and the pool sent are compared together, so that the picture cannot point at
  // one race while the request names another.
  expect([client.node(`${CLASSIC}:race/wheel`).angle, game.server.asked(10601)]).toEqual([
    -180,
    [{ id: 14, isTen: false }],
  ])
})
