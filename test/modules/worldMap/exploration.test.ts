/*
 * Plays the exploration side of the world map through its windows and compares what the client
 * shows with what the server's player holds. It covers teams that earn coins, missions that heroes
 * or creatures are sent on, tales with a choice, and a furnace event that leads into the link
 * game. The event tests put one event onto the map with `meet`, open its window, tap through it
 * and then check the reward and that the event is gone. Amounts are read from the server just
 * before a claim, because a grown account may already hold the item.
 */
import { expect, test } from 'vitest'
import { type Point, platform, stage } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HOUR_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { WorldEvent } from '#modules/WorldMap/WorldMapScene.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import { middle } from '#src/dev/nodes.ts'
import { worldEvent } from '#src/dev/worldEvents.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient, heldOnServer } from '#test/holdings.ts'
import { openFeatures } from '#test/tables.ts'

/**
 * Each value is a window id: `UIMgr` takes it directly, and `${id}:path` names a node inside that
 * window. The keys must stay spelled as `UIEnums` has them, while the short aliases are local to
 * these tests.
 */
const {
  WORLDMAP: MAP,
  WORLDEXPLORE: EXPLORE,
  WORLDEXPLOREHERO: HEROES,
  WOLRDPATCH: MISSION,
  WORLDHEROORGUBAOCHOOSE: CHOOSER,
  WORLDDISPATCHCREATUR: CREATURES,
  WORLDPLOT: PLOT,
  WORLDREPEATEVENT: TALE,
  LINKGAME,
  GETITEMTIP,
  ALERT,
} = UIEnums
openFeatures(Feature.WORLD_MAP)

/** Blue heroes with one star: 5 + 1 percent each. */
const EXPLORER = { checkpoint: 410, level: 30, items: { [ItemEnums.COIN]: 0 } }
/**
 * One fixed id serves every event here, as the key in `exploreEventMap` and as the `id` in
 * requests. A second `meet` on the same login would therefore replace the first event.
 */
const EVENT_ID = 900_001

/** Puts an event onto the map, as if a team had met it. */
async function meet(eventId: number, more: Partial<WorldEvent> = {}): Promise<WorldEvent> {
  // `dType` is copied from the event's table row, so the window asks for the right kind of
  // traveller. `more` is spread last and can override any of it.
  const event = worldEvent(eventId, {
    id: EVENT_ID,
    dType: DBMgr.data.WorldOverallEventsDB[eventId]!.dispatch,
    ...more,
  })
  await game.edit(({ notes }) => {
    notes.exploration.exploreEventMap[EVENT_ID] = event
  })
  // The edit above changes only the server's player. The client learns of the event by asking for
  // the world data again, and `settle` lets the answer arrive before a test goes on.
  WorldMapScene.instance.requestWorldData()
  await game.settle()
  return event
}

/**
 * Looks the event up in the client's map at each call, so it turns `undefined` once the event is
 * finished.
 */
const eventOnMap = () => WorldMapScene.instance.exploreEventMap[EVENT_ID]
/**
 * Teams count from one and the cards from zero, hence the minus one.
 */
const card = (team: number) => client.window(EXPLORE).need('ScrollView/view/content').children[team - 1]!
/**
 * Uses `at`, so -1 means the last row of the list.
 */
const heroRow = (index: number) => client.cells(`${HEROES}:scrollview`).at(index)!

/**
 * Opens the chooser from the team's card, taps the rows in order and confirms. It doesn't check
 * that the team left, because some callers expect the chooser to stay open.
 */
async function sendTeam(team: number, ...rows: number[]): Promise<void> {
  await game.tap(card(team))
  for (const row of rows) await game.tap(heroRow(row))
  await game.tap(`${HEROES}:pulic_btn_yellow`)
}

test('a team brings income by the minute, raised by its heroes, up to the limit of the highest team', async () => {
  await game.login(EXPLORER)
  await game.open(EXPLORE)
  await sendTeam(1, 0, 1)
  // Two heroes are not enough: the confirm button leaves the chooser open until a third is picked.
  expect(UIMgr.isShow(HEROES)).toBe(true)
  await game.tap(heroRow(2))
  await game.tap(`${HEROES}:pulic_btn_yellow`)
  expect(UIMgr.isShow(HEROES)).toBe(false)
  // `addition` counts hundredths of a percent. A value of 2500 gives a bonus of 25, shown as
  // "+25%", and a rate of floor(100 * 1.25) = 125 coins a minute.
  const bonus = Object.values(WorldMapScene.instance.exploreTeamMap)[0]!.addition / 100
  const rate = Math.floor(100 * (1 + bonus / 100))
  expect(client.read(`${EXPLORE}:lb_2`)).toBe(`+${bonus}%`)
  expect(client.read(`${EXPLORE}:lab_add_val1`)).toBe(`${rate}/分钟`)
  UIMgr.hide(EXPLORE)
  await game.skipTo(game.now + 20 * MINUTE_MS)
  await game.open(EXPLORE)
  expect(client.read(`${EXPLORE}:lb_num1`)).toBe(`${20 * rate}`)
  await game.tap(`${EXPLORE}:btn1`)
  expect([heldOnClient(ItemEnums.COIN), UIMgr.isShow(EXPLORE)]).toEqual([20 * rate, false])
  UIMgr.hide(GETITEMTIP)
  // 200 hours must lie beyond the limit from the table, so that the checks below see income that
  // has stopped growing.
  await game.skipTo(game.now + 200 * HOUR_MS)
  await game.open(EXPLORE)
  // The limit belongs to the highest team number the player has, not to the team that is out.
  // `time` is in seconds and must be whole hours for the expected text: 28800 would read
  // "08:00:00" and yield 480 minutes of income.
  const { time } = DBMgr.data.WorldTeamDB[Math.max(...Object.keys(WorldMapScene.instance.exploreTeamMap).map(Number))]!
  expect(client.read(`${EXPLORE}:lab_timer`)).toBe(`${`${time / 3600}`.padStart(2, '0')}:00:00`)
  expect(client.read(`${EXPLORE}:lb_num1`)).toBe(`${(time / 60) * rate}`)
  await game.tap(`${EXPLORE}:btn1`)
  // The server's total covers both claims, 20 minutes and then one full limit, so nothing is paid
  // twice or lost between them.
  expect(heldOnServer(ItemEnums.COIN)).toBe((20 + time / 60) * rate)
})

test('a hero is taken out of another team only after a question, and that team comes home', async () => {
  await game.login(EXPLORER)
  await game.edit(player => {
    player.editWorld('strongholds').current = 3
  })
  await game.open(EXPLORE)
  await sendTeam(1, 0, 1, 2)
  // Kept from before the second team forms, to prove at the end that its third hero came from
  // here.
  const taken = WorldMapScene.instance.exploreTeamMap[1]!
  // whoever is in another team stands at the end of the list
  await sendTeam(2, 0, 1, -1)
  expect(UIMgr.isShow(ALERT)).toBe(true)
  await game.tap(`${ALERT}:cancel`)
  // Cancelling keeps the chooser open with its selection, so the next confirm can raise the same
  // question. Team 2 must already have a record with `dispatch` false, since `toEqual` does not
  // accept `undefined` in its place.
  expect([UIMgr.isShow(HEROES), game.player.notes.exploration.exploreTeamMap[2]?.dispatch]).toEqual([true, false])
  await game.tap(`${HEROES}:pulic_btn_yellow`)
  await game.tap(`${ALERT}:ok`)
  const { 1: robbed, 2: joined } = game.player.notes.exploration.exploreTeamMap
  expect([UIMgr.isShow(HEROES), robbed?.dispatch, joined?.dispatch]).toEqual([false, false, true])
  expect([taken.heroId1, taken.heroId2, taken.heroId3]).toContain(joined?.heroId3)
})

// Each row pairs a mission with the list its choice opens: creatures have a list of their own, the
// other four kinds share the hero chooser.
test.each([
  { name: 'a hero', mission: 51501, list: CHOOSER },
  { name: 'a creature', mission: 51504, list: CREATURES },
  { name: 'a treasure', mission: 51508, list: CHOOSER },
  { name: 'a talent', mission: 51512, list: CHOOSER },
  { name: 'a friend', mission: 51513, list: CHOOSER },
])('$name goes on a mission between two dialogues, and brings back what was shown', async ({ mission, list }) => {
  await game.login({ grown: true })
  const event = await meet(mission)
  await game.open(PLOT, 'WORLDPLOT', event)
  // The number of lines differs between missions, so it taps until the dialogue closes itself.
  while (UIMgr.isShow(PLOT)) await game.tap(`${PLOT}:talk`)
  await game.tap(`${MISSION}:btn_qiyu_jia`)
  await game.tap(client.cells(`${list}:scrollview`)[0]!.need('pulic_btn_yellow'))
  expect(UIMgr.isShow(list)).toBe(false)
  await game.tap(`${MISSION}:pulic_btn_yellow`)
  const sent = eventOnMap()!
  // The server fixes the reward when the traveller leaves. It is read here, before the claim, and
  // the gain at the end must match it exactly.
  const [item, count] = game.player.notes.missionRewards[EVENT_ID]!
  expect([sent.dValue > 0, UIMgr.isShow(MISSION)]).toEqual([true, false])
  // The server itself refuses an early claim, whatever the window would allow.
  await expect(game.ask(13517, { id: EVENT_ID })).rejects.toThrow('尚未归来')
  await game.open(MISSION, 'WOLRDPATCH', sent)
  await game.skipTo(game.now + 9 * HOUR_MS)
  // The window stayed open during the jump in time; opening it afresh shows the mission as
  // finished.
  UIMgr.hide(MISSION)
  await game.open(MISSION, 'WOLRDPATCH', sent)
  const before = heldOnServer(item)
  await game.tap(`${MISSION}:getReward`)
  while (UIMgr.isShow(PLOT)) await game.tap(`${PLOT}:talk`)
  expect([heldOnServer(item) - before, UIMgr.isShow(GETITEMTIP), eventOnMap()]).toEqual([count, true, undefined])
})

test('a mission pays as agreed even if its creature was released meanwhile', async () => {
  await game.login({ grown: true })
  const event = await meet(51504)
  await game.open(MISSION, 'WOLRDPATCH', event)
  await game.tap(`${MISSION}:btn_qiyu_jia`)
  await game.tap(client.cells(`${CREATURES}:scrollview`)[0]!.need('pulic_btn_yellow'))
  await game.tap(`${MISSION}:pulic_btn_yellow`)
  const { dValue } = eventOnMap()!
  // `dValue` holds who was sent, here the creature's key in `creaturMap`. The creature is gone
  // before the claim, so the payout cannot depend on finding it there.
  await game.edit(({ info }) => void delete info.creaturMap?.[dValue])
  await game.skipTo(game.now + 9 * HOUR_MS)
  await game.open(MISSION, 'WOLRDPATCH', eventOnMap()!)
  const { rewardID } = DBMgr.data.CreaturroleDB[101]!
  const before = heldOnServer(rewardID)
  await game.tap(`${MISSION}:getReward`)
  expect(heldOnServer(rewardID)).toBeGreaterThan(before)
})

test('missions ask for who can go, and only for creatures that their texts know', async () => {
  await game.login({ level: 30, checkpoint: 410 })
  // The checks below read the whole table: every kind of traveller from 1 to 5 must occur, and the
  // creature missions must ask for groups 1, 2 and 3 in the order of their event ids. A further
  // creature mission would need this list extended.
  const missions = Object.values(DBMgr.data.WorldOverallEventsDB).filter(({ type }) => type === 2)
  expect(new Set(missions.map(({ dispatch }) => dispatch))).toEqual(new Set([1, 2, 3, 4, 5]))
  const groups = missions.filter(({ dispatch }) => dispatch === 2).map(({ conditions }) => conditions[0])
  expect(groups).toEqual([1, 2, 3])
  await meet(51512)
  const [hero] = Object.keys(game.player.info.heroMap)
  // Asks the server directly, past the list that would hide unsuitable heroes. Both an owned hero
  // who doesn't fit and the bare value 1 are turned down with the same words.
  await expect(game.ask(13519, { id: EVENT_ID, value: Number(hero) })).rejects.toThrow('不符合')
  await expect(game.ask(13519, { id: EVENT_ID, value: 1 })).rejects.toThrow('不符合')
})

test('a tale takes one answer and pays it once; a refusal leaves the choice open', async () => {
  await game.login({ level: 30, checkpoint: 410, items: { [ItemEnums.GOLD]: 0 } })
  const event = await meet(51531)
  await game.open(TALE, 'WORLDREPEATEVENT', event)
  const at = (path: string) => `${TALE}:${path}`
  expect(client.node(at('choose')).active).toBe(false)
  // One tap for each paragraph; the answers appear only after the last one.
  for (const _ of DBMgr.data.WorldRepeatEventsDB[51531]!.description1) await game.tap(at('img_tansuo_shijian1'))
  expect([1, 2, 3, 4].map(number => client.node(at(`choose/ch${number}`)).active)).toEqual([true, true, true, false])
  // The answer is found by its words, so the test doesn't depend on the order of the buttons.
  const number = [1, 2, 3].find(one => client.read(at(`choose/ch${one}/lb`)) === '落子天元')
  // The refusal hits the first attempt only. Answers and event must survive it, and the same
  // button works a moment later.
  game.server.refuse(13516)
  await game.tap(at(`choose/ch${number}`))
  expect([client.node(at('choose')).active, !!eventOnMap()]).toEqual([true, true])
  await game.pass(1)
  await game.tap(at(`choose/ch${number}`))
  expect(client.read(at('layout/tip'))).toContain('老猿怔了半晌')
  await game.tap(at('img_tansuo_shijian1'))
  expect([heldOnServer(ItemEnums.GOLD), UIMgr.isShow(TALE), UIMgr.isShow(GETITEMTIP), eventOnMap()]).toEqual([
    60,
    false,
    true,
    undefined,
  ])
})

test('a tale goes on by its picture, its words and its arrow; a double tap skips neither choice nor outcome', async () => {
  await game.login({ level: 30, checkpoint: 410 })
  await game.open(TALE, 'WORLDREPEATEVENT', await meet(51536))
  const at = (path: string) => client.node(`${TALE}:${path}`)
  const words = () => client.read(at('layout/tip'))
  // Touches a point on the stage instead of a node, so the touch lands on whatever lies there at
  // that moment.
  const touch = async ({ x, y }: Point) => {
    stage.touches.press(1, x, y)
    stage.touches.lift(1, x, y)
    await game.settle()
  }
  const doubleTap = async (path: string) => {
    // Measured once, before the first touch: the second goes to the same spot even if the layout
    // has changed in between.
    const place = middle(at(path))
    await touch(place)
    await touch(place)
    await game.pass(1)
  }
  const [first, second] = DBMgr.data.WorldRepeatEventsDB[51536]!.description1
  const sheet = middle(at('paper'))
  // A point 330 pixels from the middle of the paper, on the picture, also turns the page.
  await touch({ x: sheet.x, y: sheet.y - 330 })
  expect(words()).toBe(first)
  await game.tap(at('dk_qiyu_duihuamh'))
  expect(words()).toBe(second)
  // the last answer comes up under the arrow
  await doubleTap('an_jqdh_xjt')
  expect([at('choose').active, words()]).toEqual([true, second])
  // the outcome has a longer box, which comes up under the first answer
  await doubleTap('choose/ch1')
  expect([UIMgr.isShow(TALE), at('choose').active]).toEqual([true, false])
  await game.tap(at('an_jqdh_xjt'))
  expect(UIMgr.isShow(TALE)).toBe(false)
})

test('a furnace on the map leads into the link game, whose finds are paid with its closing words', async () => {
  await game.login({ level: 30, checkpoint: 410 }, { main: true })
  // With this key set, the rules don't open by themselves over the link game.
  platform.storage.set(`${UserModel.instance.uId}linkGame`, '1')
  const event = await meet(30001)
  await game.open(MAP)
  await game.pass(2)
  // Set by hand because the tale is opened directly, without a tap on the marker.
  WorldMapScene.instance.curEventdata = event
  await game.open(TALE, 'WORLDREPEATEVENT', event)
  const { description1, reward } = DBMgr.data.WorldGamesDB[30001]!
  for (const _ of description1) await game.tap(`${TALE}:img_tansuo_shijian1`)
  expect([UIMgr.isShow(LINKGAME), UIMgr.isShow(TALE)]).toEqual([true, false])
  UIMgr.hide(LINKGAME)
  const before = reward.map(([item]) => heldOnServer(Number(item)))
  // Stands in for a finished game with two finds. The first two rewards must arrive in full and
  // the rest not at all, even before the closing words are tapped away.
  MsgMgr.emit('LINKGAMESUCCESS', 2)
  await game.pass(1)
  expect(reward.map(([item], index) => heldOnServer(Number(item)) - before[index]!)).toEqual(
    reward.map(([, count], index) => (index < 2 ? Number(count) : 0)),
  )
  while (UIMgr.isShow(TALE)) await game.tap(`${TALE}:img_tansuo_shijian1`)
  expect([UIMgr.isShow(GETITEMTIP), eventOnMap()]).toEqual([true, undefined])
})
