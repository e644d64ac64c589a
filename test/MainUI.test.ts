/*
 * Logs a player in against the game's test server and checks the main screen: which bars are
 * shown, how the city scrolls and opens its buildings, and what the screen does when time passes
 * or events arrive. Events are emitted straight through MsgMgr, and time is moved with the game's
 * fake clock. The expectations then look at the nodes on the stage and at the requests that the
 * server was asked. The stage is shared by the tests, so those that resize it put it back to 1280
 * by 720.
 */
import { expect, test, vi } from 'vitest'
import mainSamples from '#assets/prefab/MainUI.sample.ts'
import { type Node, stage } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HOUR_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { middle } from '#src/dev/nodes.ts'
import { Global } from '#src/Global.ts'
import { MainUI } from '#src/MainUI.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from './client.ts'
import { game } from './game.ts'
import { enterCity, main, shown, spyOnWindows } from './modules/mainui/screen.ts'
import { fight } from './scene/fight.ts'
import { openFeatures } from './tables.ts'

const user = UserModel.instance
const HUD = ['topui', 'topright', 'bottom', 'ui_left', 'MainTaskLayer', 'bg', 'chat', 'hangup']
/**
 * The strip has the hangup part and neither bg nor chat; in the city it is the other way round.
 * The names keep the order of HUD, since toEqual compares arrays in order.
 */
const STRIP_VIEW = ['topui', 'topright', 'bottom', 'ui_left', 'MainTaskLayer', 'hangup']
const CITY_VIEW = ['topui', 'topright', 'bottom', 'ui_left', 'MainTaskLayer', 'bg', 'chat']

test('the screen opens on the strip, and a full-screen window gives back the view that it covered', async () => {
  await game.login({}, { main: true })
  // The first round checks the strip, and the tap at its end changes to the city for the second.
  for (const view of [STRIP_VIEW, CITY_VIEW]) {
    expect(shown(HUD)).toEqual(view)
    MsgMgr.emit('FULL_SCREEN', true)
    // Hiding gets half a second, while the view has to be back at once when the window goes.
    await game.pass(0.5)
    expect(shown(HUD)).toEqual([])
    MsgMgr.emit('FULL_SCREEN', false)
    expect(shown(HUD)).toEqual(view)
    await game.tap(main('bottom/right/change'))
  }
})

test('a fight closes the windows and hides the bars until its end, which leads back to the strip', async () => {
  await enterCity({ level: 10, checkpoint: 109 })
  await game.open(UIEnums.RECOMEND)
  await fight.start()
  // Outside a fight this event gives the covered view back. During one it must leave the bars
  // hidden.
  MsgMgr.emit('FULL_SCREEN', false)
  expect([shown(HUD), UIMgr.isShow(UIEnums.RECOMEND)]).toEqual([[], false])
  MsgMgr.emit('ENDGAME')
  expect(SceneModel.fightcd).toBeGreaterThan(0)
  await game.pass(1)
  expect([shown(HUD), stage.find('Canvas/curtain')?.active]).toEqual([STRIP_VIEW, false])
})

test('a drag scrolls the city up to its edge and opens nothing; a tap opens the building, or says when it opens', async () => {
  await enterCity({ checkpoint: 101 })
  const opened = spyOnWindows()
  const palace = main('bg/zhong/btn_soushen')
  // A move of 11 is already a drag: the city follows it by 11 and the building under the finger
  // does not open.
  client.drag(palace, 11, 0)
  expect([main('bg').x, opened]).toEqual([expect.closeTo(11), []])
  // From 11, a drag of -600 would lead to -589, but the city stops at its edge at -260.
  client.drag(palace, -600, 0)
  expect(main('bg').x).toBe(-260)
  // A finger that slips 30 up or down without moving sideways still counts as a tap.
  client.drag(palace, 0, 30)
  expect(opened).toEqual([UIEnums.SUMMON])
  // From here on windows are really dispatched again, so that the locked building can show its
  // message.
  vi.mocked(UIMgr.dispatch).mockRestore()
  await game.tap(main('bg/zhong/btn_jishi'))
  expect([client.sees('通关1-6后开启'), client.read(main('bg/zhong/name10/lockLbl'))]).toEqual([true, '通关1-6开启'])
})

test('no building opens a window before its time', async () => {
  await enterCity({ checkpoint: 0 })
  const screen = stage.canvas.need('MainUI', MainUI)
  // The buildings that the table places in the city and that are still locked at checkpoint 0.
  const buildings = Object.values(DBMgr.data.FunctionUnlockDB).filter(
    row => row.mainCity && !SceneModel.funOpen(row.id),
  )
  const opened: string[] = []
  for (const { name, path } of buildings) {
    const building = stage.canvas.need(path)
    // The city is moved to the building first, so that the tap can land on it.
    screen.mainBgMoveTarget(building)
    await game.tap(building)
    if (UIMgr.openWindows.length) opened.push(name)
    // Closed after each tap, or a window of one building would be blamed on the next ones too.
    UIMgr.closeAllOpen()
  }
  // Without this an empty list would pass the test with nothing tapped.
  expect(buildings).not.toHaveLength(0)
  expect(opened).toEqual([])
})

test('the city stands still on a screen that is wider than it, and the bars follow the edges', async () => {
  await enterCity()
  MsgMgr.emit('MAINUI', 'left')
  stage.resize(1900, 720)
  MsgMgr.emit('MAINUI', 'right')
  // Math.abs is needed because toEqual tells -0 from 0. Half of 1900 is 950, so the right bar sits
  // exactly on the edge and the top bar 16 inside the left one.
  expect([Math.abs(main('bg').x), main('topui').x, main('bottom/right').x]).toEqual([0, -934, 950])
  stage.resize(1280, 720)
})

test.each([1280, 1600])(
  'with everything on, a finger reaches the name of every building on a screen of %i',
  async width => {
    stage.resize(width, 720)
    await enterCity({ grown: true })
    // Applies the sample that turns everything on to the live screen, so that the names compete
    // with all that can cover them.
    mainSamples.find(({ name }) => name === 'everything')?.after?.(client.node('Canvas/MainUI'))
    const names = ['yuan', 'zhong'].flatMap(layer =>
      main(`bg/${layer}`).children.filter(({ name }) => /^name/.test(name)),
    )
    // Gathered over all three positions of the city: a name is fine if it can be reached in at
    // least one of them.
    const reached = new Set<Node>()
    for (const side of ['left', 'middle', 'right']) {
      MsgMgr.emit('MAINUI', side)
      await game.pass(0.5)
      for (const name of names) {
        const { x, y } = middle(name)
        // What counts is the topmost node that a touch at the middle of the name would hit. It has
        // to be a button, not a bar or a column lying over it.
        if (stage.touches.at(x, y)?.name.startsWith('btn_')) reached.add(name)
      }
    }
    stage.resize(1280, 720)
    expect(names.filter(name => !reached.has(name)).map(({ name }) => name)).toEqual([])
  },
)

test('a new game day brings new tasks and shops once, but not into the middle of a fight', async () => {
  await game.login({}, { main: true })
  const asked = () => ([10809, 11301, 14450, 10005] as const).map(id => game.server.asked(id).length)
  // Stands for a fight, during which the change of day has to wait.
  SceneModel.running = true
  await game.skipTo(SceneModel.getEveryDayRefreshTime())
  // Still the counts from the login: the first two were asked once then, the others not at all.
  expect(asked()).toEqual([1, 1, 0, 0])
  SceneModel.running = false
  await game.pass(4)
  // Each count is exactly one higher than during the fight, so the new day was handled once
  // although it came late.
  expect(asked()).toEqual([2, 2, 1, 1])
  game.expectInSync()
})

test('what was asked a moment before the new game day is asked again', async () => {
  await game.login({}, { main: true })
  const morning = SceneModel.getEveryDayRefreshTime()
  await game.skipTo(morning - 5 * SECOND_MS)
  // Moves the clock to 100 ms before the change without running timers, so the request below still
  // belongs to the old day.
  vi.setSystemTime(morning - 100)
  // The answer is held back, so the first request is still under way when the day changes. Even
  // then the question must be asked again.
  const answer = game.server.hold(13201)
  ActivityModel.rqstActivityInfoList()
  // Taken after the first request, so the one more that is expected can only be the repetition.
  const { length } = game.server.asked(13201)
  await game.pass(1)
  expect(game.server.asked(13201)).toHaveLength(length + 1)
  answer()
})

test('windows that are open when the game day changes offer what the new day has', async () => {
  await game.login({ checkpoint: 110 }, { main: true })
  // Uses up what the day offers, so that both buttons are gone before the day changes.
  for (const id of [10113, 10806, 10806, 10806] as const) await game.ask(id)
  await game.open(UIEnums.PAIQIAN)
  await game.open(UIEnums.FASTPANEL)
  const freeUses = () => [
    client.window(UIEnums.PAIQIAN).need('panel/btn_free').active,
    client.window(UIEnums.FASTPANEL).need('btn').active,
  ]
  expect(freeUses()).toEqual([false, false])
  // A full day ahead passes a change of the game day at whatever hour the test begins.
  await game.skipTo(game.now + 24 * HOUR_MS)
  expect(freeUses()).toEqual([true, true])
})

test('an egg is reported once when its time is over', async () => {
  await game.login({}, { main: true })
  // The time begins to run now: two seconds are too short for a report, an hour is long enough.
  SceneModel.creaturTime = game.now
  MainUI._isCreaturIncubate = true
  await game.pass(2)
  expect(game.server.asked(13472)).toHaveLength(0)
  await game.skipTo(game.now + HOUR_MS)
  // Gives a second report the time to show itself. The count must stay at 1, and creaturTime is
  // back at 0.
  await game.pass(2)
  expect([game.server.asked(13472).length, SceneModel.creaturTime]).toEqual([1, 0])
})

test('an idle beginner is pointed to his task, but not while a window is open, and only until he touches the screen', async () => {
  await game.login({}, { main: true })
  const told: string[] = []
  MsgMgr.on('TASKGUIDEIDLEENABLE', () => told.push('on'))
  MsgMgr.on('TASKGUIDEIDLEDISABLE', () => told.push('off'))
  await game.open(UIEnums.RECOMEND)
  // The hour spent under an open window does not count: two seconds after the window is hidden,
  // nothing has been told yet.
  await game.skipTo(game.now + HOUR_MS)
  UIMgr.hide(UIEnums.RECOMEND)
  await game.pass(2)
  expect(told).toEqual([])
  await game.skipTo(game.now + HOUR_MS)
  await game.pass(2)
  // Any touch will do; this one also has to switch the guide off again.
  await game.tap(main('bottom/right/change'))
  expect(told).toEqual(['on', 'off'])
})

test('an order counts once, by whichever way its news come', async () => {
  await game.login({}, { main: true })
  // Keeps the reward tips off the screen and counts them, one for each order that is accepted.
  const rewarded = vi.spyOn(TipMgr, 'modifyRewardDataTip').mockReturnValue()
  // The second 1-1 repeats an order that has been counted, so these three events make two orders.
  for (const orderId of ['1-1', '1-1', '1-2']) {
    MsgMgr.emit('RECHARGECB', { orderId, rewardMap: { 4: 60 }, itemNumMap: { 4: 700 }, payTotalNum: 6 })
  }
  // News without any rewards must neither show a tip nor break the handler. They are parsed from
  // JSON because the types do not allow null here.
  MsgMgr.emit('RECHARGECB', JSON.parse('{ "orderId": "1-3", "rewardMap": null, "itemNumMap": null }'))
  expect(rewarded).toHaveBeenCalledTimes(2)
  // 700 and not 1400: itemNumMap holds the new total of an item, not what is added to it.
  expect([user.gold, client.read(main('topright/gold'))]).toEqual([700, '700'])
})

test('rewards float up one after the other, until another window opens', async () => {
  await game.login({}, { main: true })
  const texts = () => main('top').children.map(client.read)
  // Each pair is an item and its amount, and the amount becomes the text: 5 is shown as X5. The
  // next one follows 0.2 seconds later.
  TipMgr.rewardFloatingText(
    [
      [3, 5],
      [4, 6],
      [2, 7],
    ],
    main('topui/head'),
  )
  await game.settle()
  expect(texts()).toEqual(['X5'])
  client.step(0.2)
  expect(texts()).toEqual(['X5', 'X6'])
  // Comes before the third reward, so X7 is never shown and the two that are floating go away as
  // well.
  MsgMgr.emit('SHOW', UIEnums.NOTICE)
  client.step(1)
  expect(texts()).toEqual([])
})

test('notices of the server roll over the main screen as long as that is there', async () => {
  await game.login({}, { main: true })
  await game.pass(2)
  expect(client.sees('山海万里')).toBe(true)
  GameTool.changeServer()
  main('').destroy()
  expect([client.sees('山海万里'), SceneModel.loopRollNotice]).toEqual([false, undefined])
})

test('the activity column stays away when one full-screen window follows another', async () => {
  openFeatures(Feature.FIRST_RECHARGE)
  await game.login({}, { main: true })
  // The events follow each other with no time between them. A return of the column that the false
  // has started must not finish after the second true.
  for (const covers of [true, false, true]) MsgMgr.emit('FULL_SCREEN', covers)
  await game.pass(0.5)
  expect(shown(['activitys'])).toEqual([])
  MsgMgr.emit('FULL_SCREEN', false)
  expect(shown(['activitys'])).toEqual(['activitys'])
})

test('each view collapses its own activity column, and the first payments are offered until all rewards are taken', async () => {
  openFeatures(Feature.FIRST_RECHARGE, Feature.WELFARE)
  await enterCity()
  const offers = () => shown(['activitys/firstCharge', 'activitys/btnWelfare']).length
  // Set by hand, to see that the button which collapses the column takes over the red dot of an
  // entry it hides.
  main('activitys/btnWelfare/red').active = true
  expect(offers()).toBe(2)
  await game.tap(main('activitys/btn_shensuo'))
  expect([offers(), main('activitys/btn_shensuo/red').active]).toEqual([0, true])
  await game.tap(main('bottom/right/change'))
  // The city stays collapsed, but the strip has a state of its own and still shows one of the two.
  expect(offers()).toBe(1)

  // Builds a pair for Object.fromEntries: 2 becomes the key 2 with id 2 and awardPro 1, and only 1
  // gets awardPro 3.
  const taken = (id: number) => [id, { id, awardPro: id === 1 ? 3 : 1, completeTime: 0 }]
  game.server.amend(12603, { payAwardMap: Object.fromEntries([1, 2, 3, 4].map(taken)) })
  MsgMgr.emit('UPDATEFIRSTCHARGEBTN')
  await game.settle()
  expect([offers(), Global.firstrechargeend]).toEqual([0, true])
})
