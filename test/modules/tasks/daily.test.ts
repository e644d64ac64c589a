/*
 * Claims rewards in the three tabs of the daily window: tasks, achievements and guild. Each test
 * prepares the player's progress on the server, taps the rows or boxes, and compares the window
 * with the player's holdings and the requests sent. Popups that follow a claim are closed before
 * the next step, because the window waits for them in places. Moving on by a day checks that
 * claimed marks and points start again.
 */
import { expect, test } from 'vitest'
import { Label, type Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { ACHIEVEMENT_POINTS } from '#modules/Daily/kinds.ts'
import { contribute, guildOf } from '#server/guilds/guilds.ts'
import { Goal, progress } from '#server/kit.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { joinGuild } from '#test/guild.ts'
import { rowsOf } from './rows.ts'

const daily = (path: string) => client.node(`${UIEnums.DAILY}:${path}`)
const text = (node: Node, path: string) => node.need(path, Label).text
const held = (item: number) => game.player.info.itemNumMap[item] ?? 0

const rows = (list: string) => rowsOf(daily(list))

/**
 * For claims whose popup is of no interest. Where the state behind an open popup matters, the test
 * taps directly and closes the popups later.
 */
async function claim(button: Node) {
  await game.tap(button)
  await closePopups()
}

async function closePopups() {
  // Hides every module except the daily window, whatever the claim has opened. An entry without an
  // instance is skipped.
  for (const id of Object.keys(UIMgr.allModuleInstance)) if (id !== UIEnums.DAILY) UIMgr.allModuleInstance[id]?.hide()
  await game.pass(1)
}

async function openTab(tab: number) {
  UIMgr.jumpPage(UIEnums.DAILY, tab)
  await game.pass(1)
}

test('one tap claims all finished tasks, their points open a box, and the next day starts afresh', async () => {
  await game.login({ checkpoint: 110 }, { edit: player => progress(player, Goal.IDLE_CLAIM) })
  await game.open(UIEnums.DAILY)
  // No points have been earned yet, so the tap on the box must not even reach the server.
  await claim(daily('richang/jianli/box1'))
  expect(game.server.asked(10821)).toEqual([])

  await game.tap(rows('richang/scrollVIew')[0]!.need('get'))
  // Brings the window up to date while the reward is still on show. The server has counted the
  // points by then, but the bar must stay at 0 until the popup is closed.
  MsgMgr.emit('AWAKE')
  await game.pass()
  expect(daily('richang/jianli/bar').width, 'until the reward was seen').toBe(0)
  MsgMgr.emit('DAILYITEMEFFECT')
  expect(daily('ItemFlyEff').children.filter(copy => copy.active)).toHaveLength(25)
  await closePopups()
  expect(rows('richang/scrollVIew').some(row => row.need('get').active)).toBe(false)
  // The two finished tasks fill 30 percent of a bar 752 wide, about 225.6.
  expect(daily('richang/jianli/bar').width).toBeCloseTo(0.3 * 752)
  const coins = held(ItemEnums.COIN)
  await claim(daily('richang/jianli/box1'))
  expect(held(ItemEnums.COIN)).toBe(coins + 10_000)
  // Asks the server directly, past the window's own checks, to show that a second claim is refused
  // there as well.
  await expect(game.ask(10821)).rejects.toThrow('没有可领取的奖励')
  game.expectInSync()

  await game.skipTo(game.now + DAY_MS)
  await game.reload()
  await game.open(UIEnums.DAILY)
  expect(daily('richang/jianli/bar').width).toBe(0)
  expect(text(rows('richang/scrollVIew')[0]!, 'lb_1')).toBe('登录游戏')
})

test('each claim moves a group of achievements on by one, and their points earn a milestone', async () => {
  await game.login({ checkpoint: 210, level: 10 })
  await openTab(2)
  // Looked up anew on each call, because a claim changes what stands in the top row.
  const first = () => rows('chengjiu/scrollView')[0]!
  await claim(first().need('get'))
  expect(text(first(), 'lb_2')).toBe('通关主线1-10')
  await claim(first().need('get'))
  expect(text(daily('chengjiu'), 'jianli/lb_1')).toBe('成就点:40/40')
  const calls = held(ItemEnums.CHOUKA)
  await claim(daily('chengjiu/jianli/HuoYueBaoXiang'))
  expect(held(ItemEnums.CHOUKA)).toBe(calls + 3)
  // Points are not used up by the claim: the same 40 now count towards the next milestone at 100.
  // That one is out of reach, so the following tap only shows its rewards.
  expect(text(daily('chengjiu'), 'jianli/lb_1')).toBe('成就点:40/100')
  await game.tap(daily('chengjiu/jianli/HuoYueBaoXiang'))
  expect(daily('chengjiu/chengjiujiangli').active).toBe(true)
  game.expectInSync()
})

test('the achievement points count on beyond the last milestone', async () => {
  // Starts with 1000 points, past the last milestone, where a display that stopped at the final
  // target would fall behind the number held.
  await game.login({ checkpoint: 210, items: { [ACHIEVEMENT_POINTS]: 1000 } })
  await openTab(2)
  await claim(rows('chengjiu/scrollView')[0]!.need('get'))
  expect(Number(text(daily('chengjiu'), 'jrhy/lb_1'))).toBe(held(ACHIEVEMENT_POINTS))
})

test("the guild's tab is for members; a milestone is claimed by its id, the tasks without one", async () => {
  await game.login({ checkpoint: 302, level: 25 })
  await game.open(UIEnums.DAILY)
  await game.tap(daily('cebian/btn3'))
  expect(daily('xianmeng').active).toBe(false)

  await game.edit(player => {
    joinGuild(player)
    contribute(player, guildOf(player, player.uId)!, player.uId, 100)
  })
  await openTab(3)
  await claim(daily('xianmeng/reward/content/22001'))
  // The second tap on the same milestone must send nothing. The two requests below are therefore
  // one with the milestone's id and one without, from the task row.
  await claim(daily('xianmeng/reward/content/22001'))
  await claim(rows('xianmeng/scrollView')[0]!.need('get'))
  expect(game.server.asked(14222)).toEqual([{ taskId: 22001 }, {}])
  // the login of the day has brought 15 more
  expect(text(daily('xianmeng'), 'info/lb_yue')).toBe('115')
  game.expectInSync()

  const hasClaimed = () => rows('xianmeng/scrollView').some(row => row.need('geted').active)
  expect(hasClaimed()).toBe(true)
  // The tab stays open over the change of day, so the message alone has to clear the claimed
  // marks.
  await game.skipTo(game.now + DAY_MS)
  MsgMgr.emit('GAMEDAYREADY')
  await game.pass(0.5)
  expect(hasClaimed()).toBe(false)
})
