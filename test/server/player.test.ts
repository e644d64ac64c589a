/*
 * Tests the building blocks that features share, such as counters, tasks, refills, fights and
 * rankings, along with made-up players and the game masters' commands. Many cases act inside
 * role.change, as a feature would, and then read the saved record. Where a test needs a feature of
 * its own, it hands one to newRole, which hears of new periods or names its tasks. Clock and
 * environment are put back after each test, as later ones rely on the real ones.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAY_MS, HOUR_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GmCommand } from '#model/gm.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import {
  beginFight,
  botIds,
  Counter,
  claimTask,
  endFight,
  ensureUnlocked,
  Goal,
  infoOf,
  isUnlocked,
  newTasks,
  pay,
  powerOf,
  progress,
  ranking,
  refill,
} from '#server/kit.ts'
import { prepare } from '#server/prepare.ts'
import { newRole } from './play.ts'

/**
 * Adds fights and notes of these tests to the server's types, so that beginFight, endFight and
 * notes.trialTasks are checked by type. Nothing of this exists at run time.
 */
declare module '#server/types.ts' {
  interface Fights {
    trial: { stage: number }
    otherTrial: object
  }
  interface Notes {
    trialTasks?: ById<TaskRecord>
  }
}

/**
 * Picks activities without a continuedTime, or without any row. The test expects them to be
 * running on whatever day it asks.
 */
const neverEnds = ({ id }: { id: number }) => !DBMgr.data.activityDB[id]?.continuedTime

/** A Friday. */
const FIRST_DAY = new Date(2026, 2, 6, 12).getTime()

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllEnvs()
})

test('a player gets new tasks with every game day, and activities that run', () => {
  vi.useFakeTimers({ now: FIRST_DAY })
  const role = newRole()
  const loginTask = () => role.ask(10809).taskDailyMap[2001]
  expect(loginTask()).toEqual({ taskId: 2001, progress: 1, state: false })
  // The state is set by hand in the saved reply, so its return to false shows that the task is a
  // new one.
  role.change(({ replies }) => Object.assign(replies[10809].taskDailyMap[2001]!, { state: true }))
  // At 4:59 the date has changed but the game day hasn't, so the old task must still be there.
  vi.setSystemTime(new Date(2026, 2, 7, 4, 59))
  expect(loginTask()?.state).toBe(true)
  vi.setSystemTime(new Date(2026, 2, 7, 5))
  expect(loginTask()).toEqual({ taskId: 2001, progress: 1, state: false })

  for (const days of [1, 29, 30, 400]) {
    const now = FIRST_DAY + days * DAY_MS
    vi.setSystemTime(now)
    for (const { openTime, endTime } of role.ask(13201).activityInfoList.filter(neverEnds)) {
      // The reply counts in seconds. An activity may open at this very moment, but its end must
      // still lie ahead.
      expect(openTime * 1000).toBeLessThanOrEqual(now)
      expect(endTime * 1000).toBeGreaterThan(now)
    }
  }
})

test('heroes take only occupation skills that the player has', () => {
  const role = newRole()
  const [hero = 0] = role.info.mainHeroList ?? []
  expect(() => role.ask(10221, { heroToSpMap: { [hero]: 12 } })).toThrow('尚未拥有')
  // The same request passes once the skill is in the map, so the refusal was due to the skill and
  // not to the hero.
  role.change(({ info }) => Object.assign(info.occupSkillMap, { 12: { id: 12, lv: 1 } }))
  role.ask(10221, { heroToSpMap: { [hero]: 12 } })
  expect(role.info.heroMap[hero]?.spSkillId).toBe(12)
})

test('features hear of each new day, week and season once, and counters begin anew with their period', () => {
  vi.useFakeTimers({ now: FIRST_DAY })
  const heard: string[] = []
  const hear = (what: string) => () => heard.push(what)
  const role = newRole({}, [{ newDay: hear('day'), newWeek: hear('week'), newSeason: hear('season') }])
  const counters = [new Counter('daily', 'day').of(1), new Counter('weekly', 'week')]
  // Uses each counter once at that hour in March 2026, with a limit of three. It returns what was
  // heard since the last successful call, which splice empties, followed by the uses so far in
  // each period.
  const useAt = (day: number, hour: number) => {
    vi.setSystemTime(new Date(2026, 2, day, hour))
    const used = role.change(player => counters.map(counter => counter.use(player, 3)))
    return [heard.splice(0).join(), ...used]
  }
  // Four o'clock on the 7th still belongs to the game day of the 6th, so what is heard here comes
  // from entering the game.
  expect(useAt(7, 4)).toEqual(['season,week,day', 1, 1])
  expect(useAt(8, 6)).toEqual(['day', 1, 2])
  // The 9th is a Monday. At four the old week still runs and the weekly counter reaches 3, so
  // another use is refused. An hour later both counters start again at 1.
  expect(useAt(9, 4)).toEqual(['', 2, 3])
  expect(() => useAt(9, 4)).toThrow('次数不足')
  expect(useAt(9, 5)).toEqual(['week,day', 1, 1])
  // Day 36 of March is 5 April. Weeks have gone by, yet each kind of period is reported once and
  // not for every one missed.
  expect(useAt(36, 5)).toEqual(['season,week,day', 1, 1])
})

test('an item comes back with time up to its limit, and no time is saved up beyond it', () => {
  vi.useFakeTimers({ now: FIRST_DAY })
  const role = newRole({ items: { [ItemEnums.SHENYU]: 0 } })
  let since = FIRST_DAY
  const countAfter = (hours: number) => {
    vi.advanceTimersByTime(hours * HOUR_MS)
    // refill returns the time from which the next item counts. It has to be kept and passed in
    // again, or part of an hour would be lost or counted twice.
    since = role.change(player => refill(player, ItemEnums.SHENYU, 3, HOUR_MS, since))
    return role.info.itemNumMap[ItemEnums.SHENYU]
  }
  // After 1.5 hours one item is there and half an hour is carried over, so another half brings the
  // second. Nine hours more stop at the limit of 3.
  expect([1.5, 0.5, 9].map(countAfter)).toEqual([1, 2, 3])
  role.change(player => pay(player, { [ItemEnums.SHENYU]: 2 }))
  // Paying leaves 1. The first half hour adds nothing, which shows that the nine hours left no
  // time in store; the second completes the hour.
  expect([0.5, 0.5].map(countAfter)).toEqual([1, 2])
})

// Ten summons and 5 gold come before the tasks exist, two summons after. Without lifetime that
// makes 2 and 0. With it, 12 summons are capped at the 3 required, and the 5 gold count. The level
// is measured as it stands, so it is 7 in both cases.
test.each([
  [false, [2, 0, 7]],
  [true, [3, 5, 7]],
])('tasks count their own deeds, with lifetime %s also earlier ones, and measure states', (lifetime, expected) => {
  const rows = {
    1: { id: 1, type: Goal.SUMMON, parameter: ['3'] },
    2: { id: 2, type: Goal.SPEND_ITEM, parameter: [ItemEnums.GOLD, '50'] },
    3: { id: 3, type: Goal.LEVEL, parameter: ['7'] },
  }
  // The feature names its tasks through a function, which reads the notes anew, because the
  // records are made only later.
  const role = newRole({}, [{ tasks: ({ notes }) => [{ records: notes.trialTasks ?? {}, rows, lifetime }] }])
  role.change(player => {
    progress(player, Goal.SUMMON, 10)
    pay(player, { [ItemEnums.GOLD]: 5 })
    player.notes.trialTasks = newTasks(Object.values(rows))
    progress(player, Goal.SUMMON, 2)
    // Coins are paid here to show that a task for gold ignores other items.
    pay(player, { [ItemEnums.COIN]: 9 })
    prepare(player, { level: 7 })
  })
  expect(Object.values(role.record.notes.trialTasks ?? {}).map(task => task.progress)).toEqual(expected)
  const claim = (id: 2 | 3) => () => role.change(({ notes }) => claimTask(rows[id], notes.trialTasks?.[id]))
  // Neither 0 nor 5 gold reach the 50 required.
  expect(claim(2)).toThrow('任务尚未完成')
  claim(3)()
  expect(claim(3)).toThrow('奖励已领取')
})

test('a fight ends once, and only in the mode in which it began', () => {
  const role = newRole()
  const end = () => role.change(player => endFight(player, 'trial'))
  role.change(player => beginFight(player, 'trial', { stage: 1 }))
  // Beginning another fight replaces the first, so the trial can't be ended any more.
  role.change(player => beginFight(player, 'otherTrial', {}))
  expect(end).toThrow('战斗已结束')
  role.change(player => beginFight(player, 'trial', { stage: 2 }))
  // Ending hands back what the fight began with, here that of the latest beginning, and uses it
  // up.
  expect(end()).toEqual({ stage: 2 })
  expect(end).toThrow('战斗已结束')
})

test('made-up players have names of their own, which nobody takes, and leave free what the naming window suggests', () => {
  const role = newRole()
  // Names are gathered from two servers, so they must differ across servers too.
  const names = [1, 2].flatMap(sId =>
    botIds(sId).map(uId => role.change(({ turn }) => infoOf(turn.role(uId)!).baseInfo.name)),
  )
  expect(new Set(names).size).toBe(names.length)
  // Suggested names begin with one of these parts. No made-up player may have such a beginning, or
  // a suggestion could turn out to be taken.
  const beginnings = DBMgr.names[1]!.map(({ name1 }) => name1)
  expect(names.filter(name => beginnings.some(part => name.startsWith(part)))).toEqual([])
  const opponent = DBMgr.data.RobotRanksDB[1]!
  for (const name of [names[0]!, opponent.name]) expect(() => role.ask(11402, { name })).toThrow('已经有人使用')
})

test('made-up players fill the rankings, and a power is what its own client works out', () => {
  const role = newRole({ grown: true })
  // Fills the client's own models with what the server saved, so that AttMgr can work out the
  // power independently. The clone keeps client code from changing the server's record.
  UserModel.instance.logindata = structuredClone(role.record.replies[10001])
  SceneModel.atlas = role.record.notes.atlasMap
  const { rankList, userRank, userValue1 } = role.change(player => ranking(player, powerOf))
  expect(userValue1).toBe(AttMgr.totalFight)
  // Ranks begin at 1, so the player's row is one place earlier in the list.
  expect(rankList[userRank - 1]).toMatchObject({ id: role.uId, rank: userRank, fightValue: userValue1 })
  expect(new Set(rankList.map(({ name }) => name)).size).toBe(37)
  expect(UserModel.instance.uId).toBe(role.uId)
})

test('only game masters give commands: a grown player has what checkpoints unlock, and the clock brings a new day', () => {
  const newDay = vi.fn()
  const role = newRole({}, [{ newDay }])
  const command = (gmId: number, param1 = '', param2 = '') => role.ask(10004, { gmId, param1, param2 })
  // The browser tests switch it on for the whole run.
  vi.stubEnv('GM_LOGIN', '')
  expect(() => command(GmCommand.GROW)).toThrow('没有GM权限')
  expect(() => role.change(player => ensureUnlocked(player, Feature.SHOP))).toThrow('开启')

  vi.stubEnv('GM_LOGIN', '1')
  command(GmCommand.GROW)
  // Condition 2 has a checkpoint as its parameter. Rows that name one outside checkpointIds are
  // left out, as no progress could unlock them.
  const byCheckpoint = Object.values(DBMgr.data.FunctionUnlockDB).filter(
    ({ condition, parameter }) => condition.join() === '2' && DBMgr.checkpointIds.includes(parameter[0]!),
  )
  expect(role.change(player => byCheckpoint.filter(({ id }) => !isUnlocked(player, id)))).toEqual([])
  // PREPARE sets the gold to 1 and ITEM adds 4, hence 5 below.
  command(GmCommand.PREPARE, JSON.stringify({ level: 9, items: { [ItemEnums.GOLD]: 1 } }))
  command(GmCommand.ITEM, `${ItemEnums.GOLD}`, '4')
  expect([role.info.baseInfo.userLv, role.info.itemNumMap[ItemEnums.GOLD]]).toEqual([9, 5])
  command(GmCommand.CLOCK, '1')
  // The first call came from entering the game, the second from the clock set ahead by a day.
  expect(newDay).toHaveBeenCalledTimes(2)
  // The clock belongs to the server, while Date.now stays as it was. Half a day is a wide margin
  // for an account registered about a day ahead.
  expect(role.server.enter().record.replies[10001].registerTime).toBeGreaterThan(Date.now() + DAY_MS / 2)

  // Every command listed in GMDB must be answered by some feature.
  const commands = role.server.state.features.flatMap(feature => Object.keys(feature.commands ?? {}))
  expect(commands).toEqual(expect.arrayContaining(Object.keys(DBMgr.data.GMDB)))
})
