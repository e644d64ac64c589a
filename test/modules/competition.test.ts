/*
 * Plays best-of-three series against rivals through the real windows and compares what the client
 * shows with what it asked the server. The usual path is enter, meetRival, the fight button of the
 * versus window, then playMatch per match, until the result goes out as request 13675. The server
 * double can refuse or hold a reply, which is how the tests reach retries, lapsed series and late
 * answers. Further tests cover team order, chests, tasks and the weekly bonus. SceneModel.multipvp
 * holds the running series and has to be undefined once it is over or dropped.
 */
import { expect, test } from 'vitest'
import { stage } from '#engine'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Ret } from '#koru/net/Ret.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { chestBarFill } from '#modules/competition/rules.ts'
import { leaveFight } from '#scene/modes/exits.ts'
import { sampleSeries } from '#src/dev/competition.ts'
import { middle } from '#src/dev/nodes.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'
import { fight } from '#test/scene/fight.ts'
import { closePopup, untilFighting } from './bosses/fights.ts'

const {
  COMPETITION: SCREEN,
  COMPETITIONVS: VS,
  COMPETITIONRESULT: RESULT,
  COMPETITIONDETAILS: DETAILS,
  COMPETITIONCARD: CARDS,
  COMPETITIONHISTORY: HISTORY,
  COMPETITIONDEF: DEFENCE,
  COMPETITIONREARD: REWARDS,
  COMPETITIONINFOS: PROFILE,
  ALERT,
} = UIEnums
const TICKET = 75

const slot = (place: number, path = '') => `${SCREEN}:players/player${place}/body${path}`
/**
 * Read from the client's own user data at each call, in the order of the attack team types. A
 * snapshot taken before a swap can therefore be compared with one taken after it.
 */
const attackers = () => TeamEnumMulti.pvpMultiAtk.map(type => UserModel.instance.getTeam(type)?.teamHeroIdList)

/** Holds a team's slot, carries its copy up or down, and lets go. */
async function carry(at: string, dy: number, seconds = 0.3): Promise<void> {
  // The position is taken before the press, because the slot may move along with the finger
  // afterwards. The time passes twice, once for the hold and once after the move, so the default
  // of 0.3 makes 0.6 seconds in total.
  const { x, y } = middle(client.node(at))
  stage.touches.press(1, x, y)
  await game.pass(seconds)
  stage.touches.move(1, x, y + dy)
  await game.pass(seconds)
  stage.touches.lift(1, x, y + dy)
  await game.settle()
}

async function enter(setup: PlayerSetup = { grown: true }): Promise<void> {
  await game.login(setup, { main: true })
  await game.open(SCREEN)
}

async function meetRival(): Promise<void> {
  // Place 1 is tapped without checking that the versus window opens, since one test needs this tap
  // to have no effect.
  await game.tap(slot(1, '/pulic_btn_yellow'))
  await game.pass(1)
}

async function playMatch(outcome: 'win' | 'lose'): Promise<void> {
  await untilFighting()
  await fight.decide(outcome)
  // Both waits are needed. Waiting just for the result to be gone would succeed at once, before it
  // had appeared, and the next match would be decided too early.
  await fight.until(() => UIMgr.isShow(RESULT), 20)
  await fight.until(() => !UIMgr.isShow(RESULT), 20)
}

test('a series of three, with its report, its statistics, the cards and the record', async () => {
  await enter()
  await meetRival()
  await game.tap(`${VS}:btnFight`)
  for (const outcome of ['win', 'lose', 'win'] as const) await playMatch(outcome)
  await fight.until(() => UIMgr.isShow(DETAILS), 20)
  // The single entry proves that the result is sent once for the whole series and not after each
  // match. Win, lose, win becomes 1, 0, 1 under the team types 5, 6 and 7.
  expect(game.server.asked(13675)).toEqual([{ isWin: true, scoreMap: { 5: 1, 6: 0, 7: 1 } }])
  expect([SceneModel.multipvp, SceneModel.inGame]).toEqual([undefined, false])
  await game.tap(`${DETAILS}:btn_tj`)
  await game.pass(1)
  UIMgr.hide(UIEnums.STATISTICS)
  UIMgr.hide(DETAILS)
  await game.pass(1)
  await game.tap(`${CARDS}:cards/card2`)
  await closePopup()
  // Measured after the free card's popup is closed, so that the difference below holds nothing but
  // the price of the second card, which is 30.
  const gold = heldOnClient(4)
  await game.tap(`${CARDS}:cards/card0/front/buy`)
  await closePopup()
  expect([gold - heldOnClient(4), client.node(`${CARDS}:cards/card0/front/buy`).active]).toEqual([30, false])
  await game.tap(`${CARDS}:btn`)
  await game.tap(`${SCREEN}:btns/btn_jjc_zhanbao`)
  await game.pass(1)
  await game.tap(client.cells(`${HISTORY}:scrollView`)[0]!.need('pulic_btn_yellow'))
  await game.pass(1)
  // Opened from the record, the details come without the statistics button that was tapped right
  // after the series.
  expect(client.node(`${DETAILS}:btn_tj`).active).toBe(false)
  game.expectInSync()
})

test('another player is fought with the three teams that he has stored, and finds the series in his records', async () => {
  await game.login({ grown: true }, { main: true })
  // Asked as the first player, before the switch, so that the competition already knows him when
  // the other one opens the screen.
  await game.ask(13670)
  await game.switchTo('other', { grown: true })
  await game.open(SCREEN)
  await game.tap(slot(2, '/PlayerAvatar'))
  await game.pass(1)
  expect(client.node(`${PROFILE}:teams/team0/info`).active).toBe(true)
  UIMgr.hide(PROFILE)
  // The rival at place 2 is the first player, so meetRival, which taps place 1, would not do here:
  // the series has to turn up in the first player's record.
  await game.tap(slot(2, '/pulic_btn_yellow'))
  await game.pass(1)
  await game.tap(`${VS}:btnFight`)
  // Two wins decide a series of three, so no third match is awaited.
  for (const outcome of ['win', 'win'] as const) await playMatch(outcome)
  await fight.until(() => UIMgr.isShow(DETAILS), 20)
  await game.switchTo('tester')
  await game.open(HISTORY)
  await game.tap(client.cells(`${HISTORY}:scrollView`)[0]!.need('pulic_btn_yellow'))
  await game.pass(1)
  expect(client.node(`${DETAILS}:result1`).active).toBe(true)
})

test('who leaves a match loses the series', async () => {
  await enter()
  await meetRival()
  await game.tap(`${VS}:btnFight`)
  await untilFighting()
  // No match has been decided yet, so the score is 0 for each of the three teams, and the series
  // is still reported as lost.
  leaveFight()
  await fight.until(() => UIMgr.isShow(DETAILS), 20)
  expect(game.server.asked(13675)).toEqual([{ isWin: false, scoreMap: { 5: 0, 6: 0, 7: 0 } }])
})

// The first request is refused in both rows. Sending again makes it two requests, brings up the
// details and lowers the free series from 5 to 4; giving up leaves one request, no details and all
// 5.
test.each([
  { again: true, asked: 2 },
  { again: false, asked: 1 },
])('a refused result can be sent again or given up: $again', async ({ again, asked }) => {
  await enter()
  await meetRival()
  await game.tap(`${VS}:btnFight`)
  // Set up before the matches, as the request leaves without a further tap once the second win is
  // in.
  game.server.refuse(13675)
  for (const outcome of ['win', 'win'] as const) await playMatch(outcome)
  await fight.until(() => UIMgr.isShow(ALERT), 20)
  await game.tap(`${ALERT}:${again ? 'ok' : 'cancel'}`)
  await fight.until(() => UIMgr.isShow(SCREEN), 20)
  expect([game.server.asked(13675).length, UIMgr.isShow(DETAILS), SceneModel.inGame]).toEqual([asked, again, false])
  expect(client.read(`${SCREEN}:free`)).toBe(again ? '4' : '5')
})

test('a series from last week ends without a question', async () => {
  await enter()
  await meetRival()
  await game.tap(`${VS}:btnFight`)
  // This particular refusal is treated differently from the plain one above: asking the player
  // again would be pointless, so neither the question nor the details may show.
  game.server.refuse(13675, Ret.FIGHT_OVER)
  for (const outcome of ['win', 'win'] as const) await playMatch(outcome)
  await fight.until(() => UIMgr.isShow(SCREEN), 20)
  expect([UIMgr.isShow(ALERT), UIMgr.isShow(DETAILS), SceneModel.inGame]).toEqual([false, false, false])
})

test('a reload drops the series, which has cost nothing', async () => {
  await enter()
  await meetRival()
  await game.tap(`${VS}:btnFight`)
  await untilFighting()
  await game.reload()
  await game.open(SCREEN)
  // The counter still reads 5 although a match was running, because a series is counted with its
  // accepted result and not with its start.
  expect([client.read(`${SCREEN}:free`), SceneModel.multipvp, UIMgr.isShow(DETAILS)]).toEqual(['5', undefined, false])
})

test('teams change places by dragging; too short a hold, or a drop on the own place, changes nothing', async () => {
  await enter()
  await meetRival()
  const [first, second, third] = attackers()
  const team = `${VS}:teams1/team0/info`
  // Let go after too short a hold: the move is long enough to reach another team, but 0.05 seconds
  // do not lift the slot.
  await carry(team, -224, 0.05)
  // Here the hold is long enough, but five units do not leave the team's own place.
  await carry(team, 5)
  expect(attackers()).toEqual([first, second, third])
  await carry(team, -224)
  await game.settle()
  // The drop exchanges the first and the third team and leaves the second alone. The one request,
  // from type 5 to type 7, also proves that the two earlier attempts sent nothing.
  expect([attackers(), game.server.asked(13679)]).toEqual([
    [third, second, first],
    [{ teamType: 5, replaceTeamType: 7 }],
  ])
  UIMgr.hide(VS)
  await game.open(DEFENCE)
  await carry(`${DEFENCE}:teams/team0/info`, -105)
  await game.settle()
  // The second request comes from the defence page. The editor must stay shut, because letting go
  // after a drag must not count as a tap on the slot; the plain tap below does open it.
  expect([game.server.asked(13679).length, UIMgr.isShow(UIEnums.NEWEMBATTLE)]).toEqual([2, false])
  await game.tap(`${DEFENCE}:teams/team0`)
  await game.pass(1)
  expect(UIMgr.isShow(UIEnums.NEWEMBATTLE)).toBe(true)
})

test('without free series and tickets the sources open; incomplete teams are refused', async () => {
  await enter({ checkpoint: 501, heroLevel: 40, items: { [TICKET]: 0 } })
  await meetRival()
  await game.tap(`${VS}:btnFight`)
  // The message asks for three heroes in each of the three teams. The series must not have begun,
  // so multipvp stays undefined.
  expect([client.sees('三支队伍都需要上阵三名英雄'), SceneModel.multipvp]).toEqual([true, undefined])
  UIMgr.hide(VS)
  await game.edit(({ notes }) => {
    // The count is dated to the current day, so the five used attempts belong to today.
    notes.counters = { 'competition.attempts': { since: notes.periods!.day!, used: 5 } }
  })
  UIMgr.hide(SCREEN)
  await game.open(SCREEN)
  await game.tap(slot(1, '/pulic_btn_yellow'))
  await game.pass(1)
  // The one request stems from meetRival at the start. The tap without attempts and tickets opens
  // the item's sources and sends none.
  expect([UIMgr.isShow(UIEnums.ITEMWAY), game.server.asked(13674).length]).toEqual([true, 1])
})

test.each([
  [13673, 'the player asks for them', () => game.tap(`${SCREEN}:btnRefresh`)],
  [13670, 'a new day begins', () => MsgMgr.emit('GAMEDAYREADY')],
] as const)('no series begins while other rivals are on their way (%i): %s', async (request, _, refresh) => {
  await enter()
  // The reply stays away until arrive is called, which leaves a time in which the rivals on screen
  // are about to be replaced.
  const arrive = game.server.hold(request)
  await refresh()
  await game.pass(0.1)
  await meetRival()
  arrive()
  await game.settle()
  expect(game.server.asked(13674)).toEqual([])
  await meetRival()
  // The same tap works as soon as the new rivals are there, so the block has been lifted and the
  // earlier tap was not stored for later.
  expect(game.server.asked(13674)).toHaveLength(1)
})

test('a sweep brings cards at once, and chests and tasks pay', async () => {
  await enter()
  // The victories are raised to 20 and the rivals at all places get the same id, so it does not
  // matter which place is swept later.
  await game.edit(({ replies, notes }) => {
    notes.competition.total = 20
    for (const rival of Object.values(replies[13670].rivalMap)) Object.assign(rival, { rivalId: -33, uId: -33 })
  })
  await game.tap(`${SCREEN}:chests/chest1`)
  await closePopup()
  // One tap on this chest marks both 1 and 2 as claimed.
  expect(game.player.notes.competitionWeek.claimed).toEqual([1, 2])
  game.expectInSync()
  // The rivals are asked for once more and then given the id again, since a fresh answer may carry
  // other ones.
  await game.ask(13670).then(() =>
    game.edit(({ replies }) => {
      for (const rival of Object.values(replies[13670].rivalMap)) Object.assign(rival, { rivalId: -33, uId: -33 })
    }),
  )
  await game.tap(slot(3, '/btnSteamroll'))
  await game.pass(1)
  // The cards appear without the versus window or a match in between.
  expect(UIMgr.isShow(CARDS)).toBe(true)
  UIMgr.hide(CARDS)
  await game.tap(`${SCREEN}:btns/btn_jjc_jiangli`)
  await game.pass(1)
  const [task] = client.cells(`${REWARDS}:tasks/scrollVIew`)
  await game.tap(task!.need('claim'))
  await closePopup()
  expect(Object.values(game.player.notes.competition.tasks).filter(({ state }) => state)).toHaveLength(1)
})

test("the week's bonus strengthens the captain's race, and nobody else", async () => {
  await game.login({ grown: true }, { main: true })
  // Set before the fight starts, because the heroes get their values at its start.
  SceneModel.multibuff = 1
  await fight.start({ teams: { 5: [1005, 1001] }, scene: { multipvp: sampleSeries(), multiindex: 1 } })
  // Dividing the value in the fight by the one from before it isolates the bonus: 1.25 means a
  // quarter more attack, 1.00 none. Two decimals keep floating-point noise out of the comparison.
  const raised = fight.heroes.map(({ name, vo }) => [name, (vo.atk / (vo._prewarAtt.atk ?? 1)).toFixed(2)])
  expect(Object.fromEntries(raised)).toEqual({ player1005: '1.25', player1001: '1.00' })
})

// The bar does not grow in proportion to the victories: 9 of 20 would be 0.45, yet it stands at
// 0.61. Beyond the last chest it stays full, so 30 gives 1 just as 20 does.
test.each([
  [0, 0],
  [1, 0.11],
  [9, 0.61],
  [20, 1],
  [30, 1],
])('%i victories fill the bar of the chests to %d', (wins, fill) => {
  expect(chestBarFill(wins, [2, 5, 9, 14, 20])).toBeCloseTo(fill)
})
