/*
 * Checks the event pages: what they show, what they pay, and what happens when a run ends. A test
 * sets the player's progress at login, opens a page, and compares its labels and bars with that
 * progress, with the requests that reached the server and with the player's notes and mails. The
 * end of a run is reached by skipping the clock; a reload then brings unclaimed rewards by mail,
 * while a page left open has to move on by itself. Claims that must fail are sent as raw requests.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { clearedFloors } from '#modules/activity/targets.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { GUIXUACTIVITY: TOWER, COMBATPOWERACTY: POWER, HEROCOLLECT, CALLACTIVITY, ARENAACTIVITY, GUIXU } = UIEnums
/**
 * Gives the filled part of a progress bar in whole percent. The frame is 6 wider than the bar at
 * its fullest, so that margin is taken off before dividing.
 */
const barShare = (window: string, bar: string) => {
  const { width } = client.node(`${window}:${bar}/bar`)
  return Math.round((100 * width) / (client.node(`${window}:${bar}`).width - 6))
}
/**
 * The index in the ladder plus one is the rank, so the order of the arguments decides who stands
 * where. The old ladder is replaced whole.
 */
const setLadder = (...ladder: number[]) =>
  game.edit(player => void Object.assign(player.editWorld('arena'), { ladder }))
const titles = () => Object.values(game.player.notes.mails).map(({ mailTitle }) => mailTitle)

// A storey's thousands are its section and the rest its floor. Floors count only within the
// target's section and no further than the target: for 2010, a highest of 1020 gives 0, 2004 gives
// 4, and both 2014 and 3001 stop at 10.
test.each([
  [2010, 0, 0],
  [2010, 1020, 0],
  [2010, 2004, 4],
  [2010, 2014, 10],
  [2010, 3001, 10],
])('on the way to storey %i, a player at %i has cleared %i floors', (storey, highest, floors) => {
  expect(clearedFloors(storey, highest)).toBe(floors)
})

test('the tower event pays for cleared storeys, and the tower leads back to it', async () => {
  await game.login(
    { checkpoint: 210, level: 12 },
    { main: true, edit: ({ info }) => Object.assign(info, { maxStorey: 1012 }) },
  )
  // Storey 1012 counts as the twelfth, and 12 of 60 fills 20 percent of the bar.
  await game.open(TOWER)
  // the last tier asks for the 60th storey
  expect([client.read(`${TOWER}:LevelsReward/lab_pro`), barShare(TOWER, 'LevelsReward/progressBar')]).toEqual([
    '12',
    20,
  ])
  // Read anew at each call, because a claim changes the order of the rows.
  const rows = () => client.cells(`${TOWER}:scrollView`).map(cell => client.read(cell.need('lb_1')))
  const [first] = rows()
  await game.tap(client.cells(`${TOWER}:scrollView`)[0]!.need('pulic_btn_yellow'))
  await game.pass(1)
  expect(rows()[0]).not.toBe(first)
  await game.tap(client.node(`${TOWER}:LevelsReward/reward`).children[0]!.need('content'))
  // The task row and the reward on the bar go out under the same message and are told apart by id.
  expect(game.server.asked(13207).map(({ id }) => id)).toEqual([101, 151])
  await expect(game.ask(13207, { aId: 3001, id: 151 })).rejects.toThrow('奖励已领取')
  UIMgr.hide(UIEnums.GETITEMTIP)
  await game.tap(`${TOWER}:btn_go_guixu`)
  expect([UIMgr.isShow(TOWER), UIMgr.isShow(GUIXU)]).toEqual([false, true])
  await game.tap(`${GUIXU}:title/btn_pulic_houtui`)
  expect([UIMgr.isShow(TOWER), UIMgr.isShow(GUIXU)]).toEqual([true, false])
  game.expectInSync()
})

test('each target of the combat power event has an equal share of its bar; claimed ones go last', async () => {
  await game.login({ checkpoint: 210, level: 12 }, { edit: ({ notes }) => Object.assign(notes, { bestPower: 12_500 }) })
  // The six targets have equal shares, however far apart they are: one is full and the second half
  // full, so 1.5 / 6 gives 25 percent.
  await game.open(POWER)
  // half of the way from 10000, the first of six targets, to 15000
  expect([client.read(`${POWER}:LevelsReward/lab_pro`), barShare(POWER, 'LevelsReward/progressBar')]).toEqual([
    '1.2万',
    25,
  ])
  const cells = () => client.cells(`${POWER}:scrollView`)
  const claimable = cells().filter(cell => cell.need('pulic_btn_yellow').active)
  expect(claimable.map(cell => [client.read(cell.need('lb_1')), client.read(cell.need('lb_2'))])).toEqual([
    ['战力达到8000', '8000/8000'],
    ['战力达到1.1万', '1.1万/1.1万'],
  ])
  await game.tap(claimable[0]!.need('pulic_btn_yellow'))
  await game.pass(0.2)
  expect(
    cells()
      .map(cell => client.read(cell.need('lb_1')))
      .at(-1),
  ).toBe('战力达到8000')
  // Claims are kept under the event's name together with the id of the run, so a run with another
  // id has a list of its own.
  expect(game.player.notes.runClaims?.['powerEvent:17001']?.ids).toEqual([101])
})

test('the event ends: the next targets come, and what was not claimed comes by mail', async () => {
  await game.login({ checkpoint: 210, level: 12 }, { edit: ({ info }) => Object.assign(info, { maxStorey: 1012 }) })
  // One reward is claimed in time, so the single mail below stands for what was left over.
  await game.ask(13207, { aId: 3001, id: 101 })
  await game.skipTo(game.now + 14 * DAY_MS)
  await game.reload()
  expect(titles().filter(title => title === '归墟争锋奖励')).toHaveLength(1)
  await expect(game.ask(13207, { aId: 3001, id: 102 })).rejects.toThrow('活动已结束')
  await game.open(TOWER)
  expect(game.server.asked(13206).at(-1)).toEqual({ aId: 3002 })
})

test.each([
  [TOWER, 3001, 13206, 'timeLbl'],
  [POWER, 17001, 14060, 'timeLbl'],
  [HEROCOLLECT, 5001, 10811, 'lb_1'],
  [CALLACTIVITY, 21001, 14089, 'timeLbl'],
  [ARENAACTIVITY, 23001, 13210, 'timeLbl'],
] as const)('%s goes on with the next run when one ends while it is open', async (page, activity, message, label) => {
  await game.login({ checkpoint: 210, level: 12 }, { main: true })
  await game.open(page)
  // The clock lands right at the end of the run. A second later the next run has 14 or 7 days less
  // that second, hence 13 or 6 days and 23 hours. More than one request shows that the page has
  // asked again.
  await game.skipTo(ActivityModel.activityEndTime(activity) ?? 0)
  await game.pass(1)
  expect(client.read(`${page}:${label}`)).toMatch(/^剩余时间:(13|06)天23小时/)
  expect(game.server.asked(message).length).toBeGreaterThan(1)
})

test('a page that is reached after its event says so, and asks for nothing', async () => {
  await game.login({ checkpoint: 110 })
  await game.open(TOWER)
  expect([client.read(`${TOWER}:timeLbl`), game.server.asked(13206)]).toEqual(['已结束', []])
})

test('the hero collection pays for its tasks, and its end brings the best title', async () => {
  const heroes = Object.values(DBMgr.data.RoleDB)
    .filter(({ objectType }) => objectType === 1)
    .map(({ id }) => id)
    .slice(0, 13)
  await game.login({ checkpoint: 210, level: 12, heroes })
  // Thirteen heroes are a quarter of the way from 12 to 16. That makes 2.25 of four equal shares,
  // or 56.25, rounded to 56.
  await game.open(HEROCOLLECT)
  // between the second title, for 12 heroes, and the third, for 16
  expect([client.read(`${HEROCOLLECT}:reward/lb_progress`), barShare(HEROCOLLECT, 'reward/progressBar')]).toEqual([
    '13',
    56,
  ])
  const [first] = client.cells(`${HEROCOLLECT}:scrollview`)
  await game.tap(first!.need('get'))
  expect(game.server.asked(10812)).toEqual([{ id: 57_408 }])
  await expect(game.ask(10812, { id: 57_401 })).rejects.toThrow('任务尚未完成')
  await game.skipTo(game.now + 14 * DAY_MS)
  await game.reload()
  // Two titles were within reach of 13 heroes, but just the better one joins title 1.
  expect(Object.keys(game.player.notes.wardrobe.titleTag.records)).toEqual(['1', '57422'])
  expect(titles()).toEqual(expect.arrayContaining(['群英汇聚称号', '群英汇聚奖励']))
})

test('summons beyond the last target of a round count for the next one', async () => {
  await game.login({ checkpoint: 210 }, { edit: ({ notes }) => Object.assign(notes.summonCount, { summons: 52 }) })
  for (const id of [101, 102, 103, 104]) await game.ask(14090, { taskId: id })
  await expect(game.ask(14090, { taskId: 201 })).rejects.toThrow('尚未达成领取条件')
  await game.open(CALLACTIVITY)
  await game.tap(client.cells(`${CALLACTIVITY}:scrollView`)[0]!.need('btnGet'))
  // The page is now in the second of three rounds. The first has used up 40 of the 52 summons, so
  // 12 carry over towards 60.
  expect([client.read(`${CALLACTIVITY}:countLbl`), client.read(`${CALLACTIVITY}:proLbl`)]).toEqual(['2/3', '12/60'])
  UIMgr.hide(UIEnums.GETITEMTIP)
  await game.skipTo(game.now + 7 * DAY_MS)
  await game.reload()
  // The carrying over stops at the end of the event: the count is back at zero with no claims.
  expect([titles().includes('限时求仙奖励'), game.player.notes.summonCount]).toEqual([
    true,
    { wheel: 1, summons: 0, claimed: [] },
  ])
})

test('the arena event shows what each rank will bring, and pays it to all when it ends', async () => {
  await game.login({ grown: true })
  const rival = game.player.world.arena.ladder.indexOf(game.player.uId) + 1
  await game.open(ARENAACTIVITY)
  const own = `${ARENAACTIVITY}:myRank`
  expect([client.read(`${own}/rankLbl`), client.node(`${own}/not_reward`).active]).toEqual([String(rival), false])
  const [first] = client.cells(`${ARENAACTIVITY}:scrollView`)
  expect([first!.need('hasBody').active, first!.need('hasBody/heros').children.length]).toEqual([true, 3])
  // Closed before the ladder changes, so that the page shows the new one when it opens again.
  UIMgr.hide(ARENAACTIVITY)
  // A zero in the ladder is a place that nobody holds. Its row still lists three rewards, and the
  // player, who is now off the ladder, reads as unranked.
  const vacantPlace = 0
  await setLadder(vacantPlace)
  await game.open(ARENAACTIVITY)
  const [vacant] = client.cells(`${ARENAACTIVITY}:scrollView`)
  expect([vacant!.need('nobody').active, vacant!.need('content').children.length]).toEqual([true, 3])
  expect([client.read(`${own}/rankLbl`), client.node(`${own}/not_reward`).active]).toEqual(['未上榜', true])
  await setLadder(game.player.uId)
  await game.skipTo(game.now + 7 * DAY_MS)
  await game.reload()
  expect(titles().filter(title => title === '斗法盛会奖励')).toHaveLength(1)
})
