/*
 * Puts the one UserModel instance through login snapshots, server patches and clicks that lead to
 * a window, and checks what its getters and events give back. usePlayer loads a snapshot, the test
 * changes the model or its info object, and the result is read from the same instance. That
 * instance outlives each test, so state from one test is still there until another snapshot or an
 * assignment replaces it. Timers are faked around each test, and spies on the shared managers are
 * put back afterwards.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { ShopModel } from '#modules/shop/ShopModel.ts'
import { checkOpt } from '#utils/patch.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

useTables()
const user = UserModel.instance
const task = (taskId: number, progress: number, state = false) => ({ taskId, progress, state })
/**
 * The heroId repeats the roleId, and stars and skill are fixed, so heroes in these tests differ in
 * level and realm alone.
 */
const hero = (roleId: number, lv: number, realmLv: number): HeroRecord => {
  return { roleId, heroId: roleId, lv, realmLv, starLv: 1, spSkillId: 1 }
}

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('another player sees nothing of the one before; the same player finds all of it', () => {
  usePlayer({ tgMap: { 4010: task(4010, 7) } })
  // Besides task progress, four values that the login snapshots here do not carry are filled in,
  // one of them in ShopModel, so that a change of player has something to clear in both models.
  const fill = () => {
    user.dailyDB = { taskDailyMap: { 2001: task(2001, 1) } }
    user.guildSkillMap = {}
    user.battleList.push('1003')
    ShopModel.instance.rspdData = { shopBuyNumMap: {} }
  }
  const kept = () => [user.dailyDB, user.guildSkillMap, user.battleList[0], ShopModel.instance.rspdData]
  fill()
  expect(user.curAchievementTaskArr()[0]?.progress).toBe(7)
  // The same player logs in again with an empty tgMap. The achievement list still shows a progress
  // of 7, so it must have been kept and not built again from the new snapshot.
  usePlayer({ tgMap: {} })
  expect(kept()).not.toContain(undefined)
  expect(user.curAchievementTaskArr()[0]?.progress).toBe(7)
  // The second argument makes this a different player. The four values become undefined, and the
  // achievement list is built anew with a progress of 0.
  usePlayer({}, 10002)
  expect(kept()).toEqual([undefined, undefined, undefined, undefined])
  expect(user.curAchievementTaskArr()[0]?.progress).toBe(0)
})

describe('heroes', () => {
  // A new hero gets the lowest level and the lowest realm among the main heroes, each taken
  // separately. Levels 50, 40, 60 and realms 3, 5, 2 give [40, 2]. With 999 absent, 50, 40 and 3,
  // 5 give [40, 3]. A list of two, or one whose heroes are all absent, leaves the hero at [1, 0].
  test.each<[string, main: number[], level: [number, number]]>([
    ['three lead the others', [1001, 1002, 1003], [40, 2]],
    ['a leader who is not there does not count', [1001, 1002, 999], [40, 3]],
    ['two lead nobody', [1001, 1002], [1, 0]],
    ['leaders who are all away change nothing', [997, 998, 999], [1, 0]],
  ])('%s', (_, mainHeroList, level) => {
    const heroMap = {
      1001: hero(1001, 50, 3),
      1002: hero(1002, 40, 5),
      1003: hero(1003, 60, 2),
      1004: hero(1004, 1, 0),
    }
    usePlayer({ mainHeroList, heroMap })
    user.checkNewHero()
    // The hero arrives after checkNewHero was called, so he gets his level from work that the call
    // has put off. Without advancing the fake timers that work would not run.
    user.heroMap[1005] = hero(1005, 1, 0)
    vi.advanceTimersByTime(200)
    expect([user.heroMap[1005]?.lv, user.heroMap[1005]?.realmLv]).toEqual(level)
    expect(user.heroMap[1001]?.lv).toBe(50)
  })

  test('bring their gear, unless they turned into fragments', () => {
    const info = usePlayer()
    const heroWeapon = { heroId: 1001, lv: 0, starLv: 0, realmLv: 0 }
    const heroEquipList = [{ heroId: 1001, type: 2, itemId: 5 }]
    // The first reply brings a hero with his gear, the second nothing but items, so the loop must
    // cope with a missing addHero. Weapons are filed by hero, equipment by hero and then by its
    // type, here 2.
    user.updateHero([{ addHero: hero(1001, 1, 0), heroWeapon, heroEquipList }, { additemNumMap: { 3: 1 } }])
    expect([info.heroMap[1001]?.roleId, info.weaponMap[1001], info.heroEquipMap[1001]]).toEqual([
      1001,
      heroWeapon,
      { 2: heroEquipList[0] },
    ])
    user.saveChangeData({ heroEquipMap: { 1001: { '@d': [2], 3: { type: 3 } }, 1002: { 1: { type: 1 } } } })
    expect([info.heroEquipMap[1001], info.heroEquipMap[1002]]).toEqual([{ 3: { type: 3 } }, { 1: { type: 1 } }])
    // JSON.parse makes __proto__ an own key, which an object literal would not do. The merge has
    // to refuse it by name, or the 9 would end up on the prototype that all plain objects share.
    expect(() => user.saveChangeData(JSON.parse('{"heroEquipMap":{"__proto__":{"9":{}}}}'))).toThrow('__proto__')
    expect(Object.prototype).not.toHaveProperty('9')
  })
})

test('a reply without creatures takes none away', () => {
  usePlayer({ creaturMap: undefined })
  expect(user.creaturMap).toEqual({})
  const creatures = user.creaturMap
  // Assigning null is ignored: the getter returns the very same object as before, not a new empty
  // one.
  user.creaturMap = null
  expect(user.creaturMap).toBe(creatures)
})

test('counts of items are absolute, and none is no entry', () => {
  usePlayer({ itemNumMap: { 3: 5, 7: 2 } })
  const emit = vi.spyOn(MsgMgr, 'emit')
  // Item 3 goes from 5 to 6, not to 11. Item 7 falls to 0 and loses its entry, though getItemNum
  // still answers 0 for it, and it causes no event of its own.
  user.updateItem({ 4: 12_345, 7: 0, 3: 6 })
  expect(user.itemNumMap).toEqual({ 3: 6, 4: 12_345 })
  expect(emit.mock.calls).toEqual([['UPDATECOIN'], ['UPDATEGOLD']])
  expect([user.getItemNum(7), user.formatGold, user.getItemNumFormat(4)]).toEqual([0, '12345', DBMgr.formatNum(12_345)])
})

// Stars add steps of 29 to the 94 that level 2 gives: one step at star 2 and seven at star 99, 94
// + 203 = 297, where the growth has stopped. A level beyond the table gives undefined instead of
// an error.
test.each<[id: number, lv: number, star: number, hp: number | undefined]>([
  [101, 2, 0, 94],
  [101, 2, 2, 94 + 29],
  [101, 2, 99, 94 + 7 * 29],
  [101, 9999, 1, undefined],
  [301, 5, 5, 48],
])('treasure %i of level %i and star %i gives %s', (id, lv, starLv, hp) => {
  expect(user.gubaoAtts({ id, lv, starLv })?.hp).toBe(hp)
})

test('tasks: daily ones to claim come first; an achievement stays until the list is made anew', () => {
  usePlayer({ tgMap: { 4010: task(4010, 105), 4011: task(4011, 1) } })
  user.dailyDB = { taskDailyMap: { 2002: task(2002, 3, true), 2003: task(2003, 2), 2004: task(2004, 3) } }
  const rows = [2002, 2003, 2004].map(id => DBMgr.data.TaskDB[id]!)
  // 2004 is done and unclaimed, 2003 is still at 2, and 2002 has been claimed, which puts it last
  // although its progress is also 3. The sort works in place, so rows[1] below is 2003.
  expect(rows.sort((a, b) => user.dailyTaskListSort(a, b)).map(({ id }) => id)).toEqual([2004, 2003, 2002])

  // A task that asks for a rank is done by a number below its parameter.
  const rank = { ...rows[1]!, type: 335, parameter: ['10'] }
  // Both rows share the progress of 2 and the parameter 10. For type 335 that is done, since 2 is
  // below 10; for type 313 it is not, so the rank task sorts first.
  expect(user.dailyTaskListSort(rank, { ...rank, type: 313 })).toBeLessThan(0)

  const first = (rebuild?: boolean) => user.curAchievementTaskArr(rebuild)[0]
  expect(first(true)?.taskId).toBe(4010)
  user.tgMap[4010] = task(4010, 105, true)
  // Without a rebuild the order stays, but the task itself is read afresh and shows as claimed.
  // The rebuild after it moves on to 4011.
  expect(first()).toEqual(task(4010, 105, true))
  expect(first(true)).toEqual(task(4011, 1))
})

test('gift offers end with their time or their last gift; a changed notice that is new comes as a new one', () => {
  const row = { id: 1, giftId: 9, sort: 1, name: '', label: '', discount: '', giftTips: '', background: '' }
  DBMgr.data.TimeLimitedGiftDB[1] = { ...row, commodity: [], pay: 0, nonPay: [] }
  const offer = (id: number, buyNum: number, left: number) => ({
    id,
    giftId: 9,
    buyNum,
    endTime: user.servertime + left,
  })
  // Offer 2 still has time but its gift is bought, and offer 3 has nothing bought but ended a
  // moment ago. Offer 1 alone passes both conditions.
  usePlayer({ tlgMap: { 1: offer(1, 0, 5), 2: offer(2, 1, 5), 3: offer(3, 0, -5) } })
  expect(Object.keys(user.limimtGift)).toEqual(['1'])

  const emit = vi.spyOn(MsgMgr, 'emit')
  const notice = { id: 5, content: '', startTime: 0, endTime: 0, intervalTime: 0 }
  // Kind 2 is a change. The first one meets an unknown notice and is announced as 1, the second
  // finds it and stays 2, and kind 3 removes it from the map.
  for (const kind of [2, 2, 3] as const) user.updateLoopNoticeMap(kind, notice)
  expect(emit.mock.calls.map(([, change]) => change)).toMatchObject([{ value: 1 }, { value: 2 }, { value: 3 }])
  expect(user.loopNoticeMap).not.toHaveProperty('5')
})

test.each<[droptype: string, ...steps: unknown[][]]>([
  ['HangUp', ['HANGUPTASKGUIDE'], ['CLOSEALL']],
  ['bg', ['CLOSEALL'], ['MAINENTERBG']],
  ['herolist/Herolist', ['CLOSEALL'], ['prefab/herolist/Herolist', 'HEROLIST', 1]],
  ['pay/Pay', ['CLOSEALL'], ['prefab/pay/Pay', 'prefab/pay/PaySHOW', undefined, undefined]],
  ['pay/Pay_2', ['CLOSEALL'], ['prefab/pay/Pay', 'prefab/pay/PayJUMP', 2, undefined]],
  ['Guild/GuildBoss', ['CLOSEALL'], [1339]],
])('the way to %s', (droptype, ...steps) => {
  usePlayer()
  const way = { ...DBMgr.data.ItemsGetWayDB[1]!, droptype }
  DBMgr.data.ItemsGetWayDB[99] = way
  const done: unknown[][] = []
  // The three mocks write into one array, so the order of steps is compared across managers.
  // HANGUPTASKGUIDE, for instance, has to come before CLOSEALL.
  const note = (...values: unknown[]) => void done.push(values)
  vi.spyOn(MsgMgr, 'emit').mockImplementation(note)
  vi.spyOn(UIMgr, 'dispatch').mockImplementation(note)
  vi.spyOn(TipMgr, 'langTip').mockImplementation(note)
  user.itemWay(99)
  expect(done).toEqual([['TASKGUIDE', way], ...steps])
})

test('an activity that a patch has removed is gone, and the others are still found', () => {
  const times = { openTime: 0, endTime: 0, closeTime: 0, clearTime: 0, state: 1 }
  usePlayer({ activityInfoList: [1001, 6001].map(id => ({ id, ...times })) })
  // The key names the list entry by its id, not by its place. Removing 1001 moves 6001 from place
  // 1 to place 0, so a lookup that relied on remembered places would miss it.
  checkOpt({ activityInfoList: { '@d_id_n1001': 1 } }, user.info)
  expect([user.getActivityInfo(1001), user.getActivityInfo(6001)?.id]).toEqual([undefined, 6001])
})

// A main hero without a level is left out of the minimum for levels: 30 and 20 give 20, while
// realms 1, 2, 3 give 1. Hero 4 drops from [9, 9] to [20, 1]. A string instead of a list leaves
// him unchanged.
test.each<[string, object, number[]]>([
  ['are no list', { mainHeroList: '1,2,3' }, [9, 9]],
  ['include one without a level', { mainHeroList: [1, 2, 3] }, [20, 1]],
])('main heroes that %s do no harm to the others', (_, snapshot, shared) => {
  usePlayer({ heroMap: { 1: hero(1, 30, 1), 2: hero(2, 20, 2), 3: hero(3, 0, 3), 4: hero(4, 9, 9) } })
  Object.assign(user.info, snapshot)
  Reflect.deleteProperty(user.info.heroMap[3]!, 'lv')
  user.updateHeroList()
  expect([user.info.heroMap[4]?.lv, user.info.heroMap[4]?.realmLv]).toEqual(shared)
})
