/*
 * Drives RedMgr by the routes that change badges: flags from the server, patches of the player's
 * data and direct requests. Under fake timers, requests gather into a batch, and the UPDATERED
 * listener notes the keys in the order in which they are worked out. The tests compare that list,
 * the active state of bound nodes, or the look handed to the mocked setter.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { log, Node, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { RedStyleMgr } from '#managers/RedStyleMgr.ts'
import { usePlayer } from '#test/player.ts'
import { useTables } from '#test/tables.ts'
import { GameTool } from '#utils/GameTool.ts'

useTables()
// With no conditions left, no feature counts as locked, so a dark badge has another cause.
for (const row of Object.values(DBMgr.data.FunctionUnlockDB)) row.condition = []
DBMgr.data.activityDB[6001] = { ...DBMgr.data.activityDB[1001]!, id: 6001 }
const WINDOW = 'prefab/hero/Hero'

/** Keys in the order in which they were worked out. */
let refreshed: number[] = []
const setLook = vi.spyOn(GameTool, 'setRedDotImgByType').mockReturnValue()

// Fake timers come first, so that what init schedules runs on them. Listeners are cleared before
// init and before the recorder is added; a later clearing would drop the recorder.
beforeEach(() => {
  vi.useFakeTimers()
  MsgMgr.clearAll()
  RedMgr.serverRed.clear()
  setLook.mockClear()
  usePlayer().mainHeroList = [1003, 1004, 1007]
  RedMgr.init()
  refreshed = []
  MsgMgr.on('UPDATERED', key => void refreshed.push(key))
})
afterEach(() => {
  // What is still scheduled runs out here, on the fake clock, and can't reach into the next test.
  vi.runAllTimers()
  vi.useRealTimers()
})

function badge(key: number, group = WINDOW, about?: number): Node {
  const node = new Node('red')
  node.use(Sprite)
  RedMgr.bindRed(key, node, group, about)
  return node
}

/** The server's flags arrive, and all that follows from them happens. */
function tell(flags: Record<string, number>): number[] {
  // The recorder pushes to whatever array the variable holds, so a new one here limits the result
  // to this message.
  refreshed = []
  MsgMgr.emit('UPDATESERVERRED', flags)
  vi.runAllTimers()
  return refreshed
}

test('a patch of many items is one batch, in the middle of which a fight may end; the same patch again costs no more', () => {
  badge(RedMgr.HERO)
  badge(RedMgr.MISSION)
  const items = Object.keys(DBMgr.data.itemsDB).slice(0, 100)
  const patch = (count: number) => {
    const itemNumMap = Object.fromEntries(items.map(id => [id, { '@set': count }]))
    refreshed = []
    GameTool.optData({ 10001: { loginAdditionInfo: { itemNumMap } } })
    vi.advanceTimersByTime(499)
    // Clearing TimeMgr halfway stands for the end of a fight. The batch, due between 499 and 550
    // ms, must survive it, so its delay can't hang on TimeMgr's timers.
    TimeMgr.clearAll()
    expect(refreshed).toEqual([])
    vi.advanceTimersByTime(51)
    expect(vi.getTimerCount()).toBe(0)
    return refreshed
  }
  patch(1)
  const second = patch(2)
  expect(second).toContain(RedMgr.HERO)
  // Equal to its own sorted set: no key is worked out twice, and lower keys come first.
  expect(second).toEqual([...new Set(second)].sort((a, b) => a - b))
  expect(patch(3)).toEqual(second)
})

test('flags of the server: one by one, and each with what hangs on it', () => {
  const { ARENA, GUIXUSLRD, GUIXUTIANZHU, STOREACTSUBTASKGET, MAIL } = RedMgr
  tell({ 8: 0, 7: 1, 151: 0, 152: 1 })
  expect([ARENA, 151, 152].map(key => RedMgr.getServerRed(key))).toEqual([false, false, true])
  expect(tell({ 12: 1, 66: 1 })).toEqual([GUIXUSLRD])
  // Flag 12 alone refreshes two keys, but with 66 beside it just one, so the outcome depends on
  // the whole message.
  expect(tell({ 12: 1 })).toEqual([GUIXUSLRD, GUIXUTIANZHU])
  // Objects list whole-number keys in ascending order, so 13 is handled before 137 although it's
  // written second.
  expect(tell({ 137: 1, 13: 1 })).toEqual([MAIL, STOREACTSUBTASKGET])
  expect(tell({ 6001: 1 })).toEqual([6001, 40, 55, 97, 98, 99])
})

test('a refresh takes in the badges above, in all windows; what is hidden or destroyed is left alone', () => {
  const nodes = [badge(RedMgr.GANG), badge(RedMgr.GUILDBOSS), badge(RedMgr.GUILDBOSSBATTLE, 'prefab/Guild/GuildBoss')]
  const activity = badge(RedMgr.WARORDERACT)
  const [hidden, gone] = [badge(RedMgr.GUILDBOSSBATTLE, 'prefab/Guild/Guild'), badge(RedMgr.GUILDBOSSBATTLE)]
  MsgMgr.emit('HIDE', 'prefab/Guild/Guild', undefined)
  // The destroyed node stays bound to a key that the next message refreshes; that must pass
  // without an error.
  gone.destroy()
  expect(nodes.map(node => node.active)).toEqual([false, false, false])
  usePlayer({ activityInfoList: [{ id: 6001, openTime: 0, endTime: 0, closeTime: 0, clearTime: 0 }] })
  tell({ 33: 1, 6001: 1 })
  expect([...nodes, activity, hidden].map(node => node.active)).toEqual([true, true, true, true, false])
  tell({ 33: 0 })
  expect(nodes.map(node => node.active)).toEqual([false, false, false])
})

test('what a badge is about holds for one refresh, and the last request says it', () => {
  Object.assign(usePlayer().itemNumMap, { 31004: 20 })
  const star = badge(RedMgr.HEROSTARUP, WINDOW, 1004)
  const shown = [star.active]
  // Hero 1004 has the 20 fragments, 1003 has not. Asking about 1003 puts the badge out, 1003 and
  // then 1004 lights it, and a request about nobody puts it out again, since 1004 isn't
  // remembered.
  for (const heroes of [[1003], [1003, 1004], [undefined]]) {
    for (const hero of heroes) RedMgr.updateRed(RedMgr.HEROSTARUP, hero)
    vi.runAllTimers()
    shown.push(star.active)
  }
  expect(shown).toEqual([true, false, true, false])
})

test('a condition that fails is named, and the others are worked out', () => {
  const warn = vi.spyOn(log, 'warn').mockReturnValue()
  const mail = badge(RedMgr.MAIL)
  badge(RedMgr.PQ)
  // The data goes after the badge is bound: binding works a badge out at once, and a failure there
  // would spoil the count of one warning.
  Object.assign(usePlayer(), { tDInfoResult: undefined })
  RedMgr.updateRed(RedMgr.PQ)
  tell({ 13: 1 })
  expect(mail.active).toBe(true)
  expect(warn).toHaveBeenCalledExactlyOnceWith('更新红点警告', expect.any(Error))
  warn.mockRestore()
})

test('the tasks of the guild refresh those of the day once, not for ever', () => {
  badge(RedMgr.MISSION)
  badge(RedMgr.GUILDTASK)
  // Refreshes left over from binding are used up first. If the two badges kept refreshing each
  // other, runAllTimers would give up with an error.
  vi.runAllTimers()
  expect(tell({ 130: 1 })).toEqual([RedMgr.GUILDTASKREWARD, RedMgr.MISSION])
})

const { MARK, GIFT, YELLOW, FULL } = GameEnum.RedDotTypeEnum

test.each<[what: string, key: number, flags: number[], items: Record<number, number>, look: number | undefined]>([
  ['unread mail', RedMgr.MAIL, [RedMgr.MAIL], {}, YELLOW],
  ['unread mail and gifts', RedMgr.MAIL, [RedMgr.MAIL, RedMgr.MAILNOGET], {}, GIFT],
  ['all stamina', RedMgr.HUNDUN, [RedMgr.HUNDUN], { 173: 10 }, FULL],
  ['some stamina', RedMgr.HUNDUN, [RedMgr.HUNDUN], { 173: 9 }, MARK],
  ['a summon that has no look', RedMgr.SUMMON, [], { 237: 10 }, undefined],
  ['an activity', RedMgr.WELFARE, [], {}, GIFT],
])('the look of a badge: %s', (_, key, flags, items, look) => {
  Object.assign(usePlayer().itemNumMap, items)
  for (const flag of flags) RedMgr.serverRed.add(flag)
  const node = new Node('red')
  // The second round finds the look already set, so the setter must have been called once, not
  // twice.
  for (let i = 0; i < 2; i++) RedStyleMgr.updateRedStyle(key, node)
  expect(setLook.mock.calls).toEqual(look === undefined ? [] : [[look, node]])
})

test('a row of a menu that another activity has taken over no longer shows the badge of the first', () => {
  const [before, now] = [1001, 6001]
  const row = badge(RedMgr.rootAtyId(now))
  RedMgr.bindAtyRed(before, row, WINDOW)
  // The last binding wins: activity 1001 still counts as red, but the row now belongs to 6001.
  RedMgr.bindAtyRed(now, row, WINDOW)
  tell({ [before]: 1 })
  expect([RedMgr.isRed(RedMgr.rootAtyId(before)), row.active]).toEqual([true, false])
})
