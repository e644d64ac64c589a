/*
 * Runs the dispatch board: heroes are sent on timed missions, and rewards are claimed, hurried or
 * exchanged for a refresh. openBoard writes the chosen missions into the player's data on the
 * server before the window opens, so each case knows its tasks and their ids. The taps then go
 * through cell and send, while time is moved by hand and answers of the server can be refused or
 * held back. The last two cases do without the window and put their questions to the server and to
 * the selection rule.
 */
import { expect, test } from 'vitest'
import type { Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { chooseHeroes, formatTime } from '#modules/Paiqian/rules.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'

const { CLUE, COIN, GOLD, PAIQIANFU } = ItemEnums
const BOARD = `${UIEnums.PAIQIAN}:panel`
const DETAILS = `${UIEnums.PAIQIANDETAILS}:panel`
const confirm = () => game.tap(`${UIEnums.ALERT}:ok`)

/** The board with these missions on it; their tasks have the ids 1, 2... */
async function openBoard(...missions: number[]): Promise<void> {
  await game.login({ grown: true, items: { [CLUE]: 50, [GOLD]: 100, [PAIQIANFU]: 1 } })
  await game.edit(({ info }) => {
    // A start time of 0 marks a task that nobody has been sent on yet. The map is keyed by task
    // id, so the mission at position 0 is found under key 1.
    const tasks = missions.map((configId, index) => ({ id: index + 1, configId, startTime: 0, heroIdList: [] }))
    info.tDInfoResult.taskDispatchMap = Object.fromEntries(tasks.map(task => [task.id, task]))
  })
  await game.open(UIEnums.PAIQIAN)
}

/**
 * Looked up anew on each call, by the position on the screen and not by task id, because the list
 * may have been redrawn since.
 */
const cell = (index: number): Node => client.cells(`${BOARD}/scrollView`)[index]!

async function send(index: number): Promise<void> {
  await game.tap(cell(index).need('btn_go'))
  await game.tap(`${DETAILS}/btn_one`)
  await game.tap(`${DETAILS}/btn_ok`)
}

test('heroes are sent, are busy meanwhile, and bring their reward when the time is over', async () => {
  await openBoard(11, 13)
  const coins = heldOnClient(COIN)
  await send(0)
  await send(1)
  const [first, second] = Object.values(game.player.info.tDInfoResult.taskDispatchMap)
  // The one-key choice for the second mission has to pass over the heroes who are already away.
  expect(first?.heroIdList).not.toEqual(second?.heroIdList)
  expect(heldOnClient(CLUE)).toBe(40)
  expect(RedMgr.isRed(RedMgr.PQ)).toBe(false)
  // With both missions still running there is nothing to claim, so the button must not even send
  // request 10804.
  await game.tap(`${BOARD}/btn_all`)
  expect(game.server.asked(10804)).toEqual([])

  // Three minutes are enough for both missions, so a single tap on the button claims both, worth
  // 4000 coins together.
  await game.skipTo(game.now + 3 * MINUTE_MS)
  expect(client.read(cell(0).need('progress/time'))).toBe('已完成')
  expect(RedMgr.isRed(RedMgr.PQ)).toBe(true)
  await game.tap(`${BOARD}/btn_all`)
  expect(heldOnClient(COIN)).toBe(coins + 4000)
  expect(client.node(`${BOARD}/empty`).active).toBe(true)
  game.expectInSync()
})

test('a task that was just started stays in its place', async () => {
  await openBoard(41, 11, 13)
  const order = () => [0, 1, 2].map(index => client.read(cell(index).need('name')))
  const before = order()
  await send(0)
  // The message and the half second give the board occasion to sort itself again, which must not
  // move the started task.
  MsgMgr.emit('AWAKE')
  await game.pass(0.5)
  expect(order()).toEqual(before)
})

test('a paid speed-up whose claim fails offers the claim, not a second speed-up', async () => {
  await openBoard(11)
  await send(0)
  // Only the next claim is refused. The speed-up itself goes through and costs 20 of the 100 gold,
  // so the player must be left with the claim button, and the second claim below succeeds.
  game.server.refuse(10804)
  await game.tap(cell(0).need('btn_jiasu'))
  await confirm()
  expect([heldOnClient(GOLD), cell(0).need('btn_jiasu').active]).toEqual([80, false])
  await game.tap(cell(0).need('btn_get'))
  expect(UIMgr.isShow(UIEnums.GETITEMTIP)).toBe(true)
  game.expectInSync()
})

test('refreshes are free, then take a ticket, then gold, until the next day; a precious task is asked about, a started one stays', async () => {
  await openBoard(41, 11)
  // Position 1 is the task with id 2. Started tasks survive a refresh, which the check of its
  // start time confirms at the end.
  await send(1)
  for (const button of ['free', 'free', 'free', 'ticket', 'gold']) {
    const before = game.server.asked(10806).length
    await game.tap(`${BOARD}/btn_${button}`)
    // Holds for the first round only: the precious task is still on the board, so the tap must
    // open the question and send nothing until it is confirmed.
    if (!before) expect(game.server.asked(10806)).toEqual([])
    if (UIMgr.isShow(UIEnums.ALERT)) await confirm()
  }
  // The three free rounds cost nothing, the fourth uses up the only ticket, and the fifth takes 20
  // gold.
  expect([heldOnClient(PAIQIANFU), heldOnClient(GOLD)]).toEqual([0, 80])
  expect(game.player.info.tDInfoResult.taskDispatchMap[2]?.startTime).toBeGreaterThan(0)
  await game.skipTo(game.now + DAY_MS)
  await game.reload()
  await game.open(UIEnums.PAIQIAN)
  expect(client.node(`${BOARD}/btn_free`).active).toBe(true)
  game.expectInSync()
})

test('a confirmed refresh that is slow to be answered is not sent twice', async () => {
  await openBoard(41)
  // Holds the answer back until answer is called, so the second round of the loop falls into the
  // time when the first request is still open.
  const answer = game.server.hold(10806)
  for (const _ of [1, 2]) {
    await game.tap(`${BOARD}/btn_free`)
    if (UIMgr.isShow(UIEnums.ALERT)) await confirm()
  }
  answer()
  await game.settle()
  expect(game.server.asked(10806)).toHaveLength(1)
})

test('the server refuses busy heroes, unmet conditions and early claims', async () => {
  await openBoard(11, 12, 61)
  const [hero = 0] = Object.keys(game.player.info.heroMap).map(Number)
  // This request has to succeed first: it makes the hero busy for task 2 and leaves task 1
  // running, too early to be claimed.
  await game.ask(10805, { id: 1, heroIdList: [hero] })
  await expect(game.ask(10805, { id: 2, heroIdList: [hero] })).rejects.toThrow('派遣中')
  await expect(game.ask(10805, { id: 3, heroIdList: [] })).rejects.toThrow('人数不足')
  await expect(game.ask(10804, { idList: [1] })).rejects.toThrow('尚未完成')
})

test('the one-key choice takes the humblest who will do, and fills up only when all conditions are met', () => {
  const mission = { ...DBMgr.data.TaskDispatchDB[11]!, quantity: 3, type: [1] }
  const heroes = [6, 5, 3, 2, 1].map(starLv => ({ roleId: 1001, starLv }))
  const starsChosen = (least: number) =>
    chooseHeroes({ ...mission, parameter: [least] }, heroes).map(hero => hero.starLv)
  // For at least five stars the five-star hero is taken and the six-star one spared; the two free
  // places go to the lowest, 1 and 2.
  expect(starsChosen(5)).toEqual([5, 1, 2])
  // Nobody has seven stars, so the result is empty, although there would be enough heroes to fill
  // the places.
  expect(starsChosen(7)).toEqual([])
  // 5400 seconds are one hour and 30 minutes. Less than a full minute gives an empty text.
  expect([formatTime(5400), formatTime(59)]).toEqual(['1小时30分钟', ''])
})
