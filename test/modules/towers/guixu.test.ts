/*
 * Plays the Guixu tower from its screen: fighting, skipping storeys, claiming rewards, regaining
 * tickets and collecting idle coins. Most tests enter with a prepared player, act by taps and then
 * compare the screen, the client's holdings and the server's record. Replies are lost, held or
 * refused on purpose to show that the screen recovers. Storey numbers join mountain and storey, so
 * 1007 is the seventh storey of the first mountain.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Ret } from '#koru/net/Ret.ts'
import { DAY_MS, HOUR_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GuixuModel } from '#modules/guixu/GuixuModel.ts'
import { dailyReward, progressText } from '#modules/guixu/rules.ts'
import { leaveFight } from '#scene/modes/exits.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'
import { fight } from '#test/scene/fight.ts'
import { editor } from '../embattle/editor.ts'

const { GUIXU, GUIXUREWARD, GUIXUBOSSREWARD, NEWRESULT, EASYCRUSHING } = UIEnums
const { GUIXUQUAN: TICKET, GUIXUBI: COIN } = ItemEnums
const at = (path: string) => `${GUIXU}:${path}`
const CLIMB = at('info/btn_tiaozhani_pata')
const caption = () => client.read(`${CLIMB}/lb`)
const storey = () => client.read(at('info/head/layer'))

/**
 * Fields in the setup replace the defaults whole: passing items with 9 tickets also drops the
 * entry for 0 coins.
 */
async function enter(setup: PlayerSetup = {}): Promise<void> {
  const player = { checkpoint: 209, level: 40, heroLevel: 8, items: { [TICKET]: 3, [COIN]: 0 }, ...setup }
  await game.login(player, {
    main: true,
    edit({ notes, now }) {
      // The wait for the next ticket starts at login, so no ticket comes back early and disturbs
      // the counts.
      notes.guixu.ticketsSince = now
    },
  })
  await game.open(GUIXU)
  await game.pass(1)
}

/**
 * Needs the tower's screen open and a ticket in hand. It returns only once the scene runs and has
 * enemies, because callers inspect or decide the fight straight away.
 */
async function startFight(): Promise<void> {
  await game.tap(CLIMB)
  await game.pass(2)
  await editor.fight()
  await fight.until(() => SceneModel.running && fight.enemies.length)
}

// Spies are undone here rather than in the tests, so one that fails halfway does not pass its spy
// on to the next.
afterEach(() => void vi.restoreAllMocks())

test.each([
  { outcome: 'win', button: 'btn_2', tickets: 3, next: '第2层', coins: 40 },
  { outcome: 'lose', button: 'btn_1', tickets: 2, next: '第1层', coins: 0 },
] as const)(
  'a fight ($outcome) leaves $tickets tickets and leads to $next',
  async ({ outcome, button, tickets, next, coins }) => {
    await enter()
    const report = vi.spyOn(Global.platform!, 'event')
    expect([caption(), storey()]).toEqual(['挑战', '第1层'])
    await startFight()
    // The ticket is gone as soon as the fight starts, 3 - 1 = 2. A win gives it back, which is why
    // the cases end with 3 and 2.
    expect(heldOnClient(TICKET)).toBe(2)
    await fight.decide(outcome)
    await fight.untilResult()
    await game.pass(3)
    await game.tap(`${NEWRESULT}:right/${button}`)
    await game.pass(2)
    expect([storey(), heldOnClient(TICKET), heldOnClient(COIN)]).toEqual([next, tickets, coins])
    expect(report).toHaveBeenCalledWith('dungeon_completed', expect.objectContaining({ dungeon_type: 3 }))
    game.expectInSync()
  },
)

test('a made-up team fights with all that its rows give it, and whoever leaves has lost', async () => {
  await enter({ storey: 1007 })
  const team = GuixuModel.formatRobotData(1008)
  const [first = 0] = DBMgr.data.GuixuRobotDB[1008]!.ranks
  // The table is changed before the fight is built from it. One enemy then has to exceed a
  // million, which shows that its own row was used and that further bonuses were added on top.
  Object.assign(DBMgr.data.GuixuRobotHeroDB[first]!, { hp: 1_000_000 })
  await startFight()
  // Both lists are sorted since only the members matter, not their places.
  expect(fight.enemies.map(({ name }) => name).sort()).toEqual(team?.heroids?.map(id => `eplayer${id}`).sort())
  expect(fight.enemies.filter(({ vo }) => vo.hp > 1_000_000).length).toBe(1)
  expect(fight.game._skillcell.auto).toBe(true)
  leaveFight()
  await fight.untilResult()
  expect([game.server.asked(10703), heldOnClient(TICKET)]).toMatchObject([[{ isWin: false }], 2])
})

// The weaker the heroes are for storey 1015, the other the passive; at level 19 there is none.
test.each([
  { heroLevel: 19, pressure: 0 },
  { heroLevel: 10, pressure: 5_200_201 },
  { heroLevel: 4, pressure: 5_200_101 },
])('against heroes of level $heroLevel the abyss adds the passive $pressure', async ({ heroLevel, pressure }) => {
  await enter({ heroLevel, storey: 1014 })
  await startFight()
  expect(SceneModel.guixu?.zlbuff).toBe(pressure)
  // Any passive that is set must also exist as a skill, while 0 stands for none.
  expect(pressure === 0 || DBMgr.data.SkillDB[pressure] !== undefined).toBe(true)
})

test('a strong player skips ordinary storeys, also past a lost reply; the first bosses have to be fought', async () => {
  await enter({ heroLevel: 30, storey: 1003 })
  expect(caption()).toBe('碾压')
  // The storey is cleared on the server although the client does not hear of it. Both sides must
  // end at 1004; a storey counted twice would give 1005.
  game.server.lose(10710)
  await game.tap(CLIMB)
  await game.pass(4)
  expect([UIMgr.isShow(EASYCRUSHING), game.player.info.maxStorey, UserModel.instance.maxGuiXuStorey]).toEqual([
    true,
    1004,
    1004,
  ])
  UIMgr.hide(EASYCRUSHING)
  // Skipping cost no ticket. The fifth storey has a boss, so the button offers a fight again, and
  // the server refuses a skip there too.
  expect([caption(), storey(), heldOnClient(TICKET)]).toEqual(['挑战', '第5层', 3])
  await expect(game.ask(10710, {})).rejects.toThrow('战力不足')
  await game.tap(CLIMB)
  expect(editor.isOpen).toBe(true)
})

test('a storey that is skipped while the player leaves is kept, but tells nothing any more', async () => {
  await enter({ heroLevel: 30, storey: 1003 })
  // Holding the reply lets the player leave while the skip is under way. The progress still
  // reaches the model, but no result window may open over another screen.
  const arrive = game.server.hold(10710)
  await game.tap(CLIMB)
  UIMgr.hide(GUIXU)
  arrive()
  await game.pass(1)
  expect([UserModel.instance.maxGuiXuStorey, UIMgr.isShow(EASYCRUSHING)]).toEqual([1004, false])
  await game.open(GUIXU)
  await game.pass(1)
  expect(storey()).toBe('第5层')
})

test('a storey that the server wants to see fought goes to the editor, and none without a ticket', async () => {
  await enter({ heroLevel: 30 })
  // Here the client believes a skip is possible and the server disagrees, so the same tap has to
  // end in the editor.
  game.server.refuse(10710, Ret.MUST_FIGHT)
  await game.tap(CLIMB)
  expect(editor.isOpen).toBe(true)
  UIMgr.hide(UIEnums.NEWEMBATTLE)
  await game.edit({ items: { [TICKET]: 0 } })
  await game.tap(CLIMB)
  expect([client.sees('归墟令不足'), editor.isOpen]).toEqual([true, false])
  // Asked directly, the server refuses as well, so the rule does not rest on the screen alone.
  await expect(game.ask(10702, {})).rejects.toThrow('归墟令不足')
})

test('the last storey of a mountain leads through the whirl to the next one', async () => {
  // Skipping from 1019 clears 1020, the summit. The screen stays on storey 20 until the player
  // passes the gate, and only then shows storey 1 of the next mountain.
  await enter({ heroLevel: 60, checkpoint: 510, storey: 1019 })
  await game.tap(CLIMB)
  UIMgr.hide(EASYCRUSHING)
  await game.pass(1)
  expect([client.read(at('info/head/name')), storey(), caption()]).toEqual(['岱舆', '第20层', '下一座仙山'])
  await game.tap(CLIMB)
  await game.pass(3)
  expect(client.read(at('gate/nextname'))).toBe('员峤')
  await game.tap(at('gate'))
  await game.pass(2)
  expect([client.read(at('info/head/name')), storey(), client.node(at('gate')).active]).toEqual([
    '员峤',
    '第1层',
    false,
  ])
})

test('above the last storey there is nothing left to fight', async () => {
  await enter({ storey: 5020 })
  expect([client.node(CLIMB).active, client.node(at('info/lb_3')).active, storey()]).toEqual([false, true, '第20层'])
})

test('boss rewards are claimed once, on the screen and in the list', async () => {
  await enter({ storey: 1007 })
  const button = at('btn_boss_reward')
  expect(client.read(`${button}/progressBar/lb`)).toBe('5/5')
  await game.tap(button)
  UIMgr.hide(UIEnums.GETITEMTIP)
  await game.settle()
  // The button counts from the last claimed boss: 7 storeys less 5 leaves 2 of 5. The list counts
  // from the foot of the mountain instead and reads 7/10.
  expect([client.read(`${button}/progressBar/lb`), heldOnClient(COIN)]).toEqual(['2/5', 100])
  await game.tap(button)
  const rows = client.cells(client.node(`${GUIXUBOSSREWARD}:scrollView`))
  expect(client.read(rows[0]!.need('name'))).toBe('通关岱舆第10层(7/10)')
  await expect(game.ask(10704, { id: 1 })).rejects.toThrow('没有可领取的奖励')
  game.expectInSync()
})

// The three cases are a mountain already left behind, which counts as full, one not yet reached,
// which counts as nothing, and the current one, which shows the storeys climbed.
test.each([
  [2003, 1010, '(10/10)'],
  [1003, 2005, '(0/5)'],
  [1004, 1010, '(4/10)'],
])('with storey %i cleared, the reward for %i reads %s', (highest, target, text) => {
  expect(progressText(highest, target)).toBe(text)
})

test("the daily reward follows yesterday's storey: a summit counts twice", async () => {
  await enter({ storey: 2003 })
  // Mountain 1 is finished at 2003, so its reward is that of storey 1020 with each amount doubled.
  // Mountain 3 has not been entered and gives nothing.
  expect(dailyReward(1, 2003)).toEqual(DBMgr.data.GuixuChapterDB[1020]!.everydayReward.map(([id, n]) => [id, 2 * +n]))
  expect(dailyReward(3, 2003)).toEqual([])
  await game.skipTo(game.now + DAY_MS)
  await game.open(GUIXU)
  await game.open(GUIXUREWARD)
  await game.tap(`${GUIXUREWARD}:btn`)
  // 60 for the first mountain's summit, twice, and 46 for the third storey of the second
  expect([heldOnClient(COIN), game.player.notes.guixu.awardTowerIdList]).toEqual([166, [1, 2]])
  await expect(game.ask(10710, { towerIdList: [1] })).rejects.toThrow()
  game.expectInSync()
})

test('a ticket comes back each hour while the screen is open, up to ten, though the server refuses it once', async () => {
  await enter({ items: { [TICKET]: 9 } })
  game.server.refuse(10709)
  await game.skipTo(game.now + HOUR_MS)
  // The refused request needs time to be sent again before the ticket can arrive.
  await game.pass(65)
  expect([heldOnClient(TICKET), client.read(at('purse/lb_0'))]).toEqual([10, '10'])
  const asked = game.server.asked(10709).length
  await game.pass(10)
  // At ten tickets the count of requests stands still, so a full purse does not keep asking.
  expect(game.server.asked(10709).length).toBe(asked)
})

test('a lost question, a reload in the fight, a refused claim and the turn of the day leave nothing stuck', async () => {
  await game.login({ checkpoint: 209, level: 40, heroLevel: 8, storey: 1007 }, { main: true })
  game.server.drop(10701)
  await game.open(GUIXU)
  await game.pass(5)
  await startFight()
  await game.reload()
  expect(heldOnClient(TICKET)).toBe(9)
  await game.open(GUIXU)
  game.server.refuse(10711)
  await game.tap(at('btn_boss_reward'))
  // The first claim is refused, and the second tap must still go through and record the reward
  // exactly once.
  await game.pass(1)
  await game.tap(at('btn_boss_reward'))
  expect(game.player.notes.guixu.awardIdList).toEqual([1])
  UIMgr.hide(UIEnums.GETITEMTIP)
  await game.skipTo(game.now + DAY_MS)
  await game.pass(2)
  await game.tap(CLIMB)
  expect(editor.isOpen).toBe(true)
  game.expectInSync()
})

test('idle coins grow for twelve hours at most', async () => {
  // Each call logs in anew and resets the idle record, so the three spans do not add up. The
  // record is kept in seconds while the game's clock runs in milliseconds.
  const hours = async (count: number) => {
    await game.login({ grown: true })
    await game.edit(({ notes, now }) => {
      notes.guixu.idle = { startTime: now / SECOND_MS, countedUntil: now / SECOND_MS, banked: 0 }
    })
    await game.skipTo(game.now + count * HOUR_MS)
    return (await game.ask(10707)).earningeItemMap[COIN]
  }
  // The awaits run one after another, which keeps the logins apart. The last value has no default,
  // so a missing amount cannot pass as equal to a defaulted 0.
  const [eleven = 0, twelve = 0, thirteen] = [await hours(11), await hours(12), await hours(13)]
  expect(twelve).toBeGreaterThan(eleven)
  expect(thirteen).toBe(twelve)
})

test("after a night asleep over the end of a run the event's button counts down to the end of the next", async () => {
  await enter({ day: 14 })
  const time = () => client.read(at('left/activity/lb'))
  const before = time()
  // Only the clock jumps, as on a device that slept. With 16 hours 59 minutes left, a day later
  // lies 7 hours into the next run; 13 days 16 hours remain of its 14 days.
  vi.setSystemTime(game.now + DAY_MS)
  await game.pass(3)
  expect([before, time()]).toEqual([expect.stringContaining('16小时59分钟'), expect.stringContaining('13天16小时')])
})
