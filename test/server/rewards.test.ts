/*
 * Tests what moves items in and out of a player's hands: costs, rewards, experience, drops and
 * mail attachments. The cases grant or pay inside role.change and then compare the returned reward
 * with the saved counts, or with what the client's own code makes of it.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { grant, type Items, levelOf, pay, pickSome, rollDrop, seeded, sendMail } from '#server/kit.ts'
import { newRole } from './play.ts'

const { EXP, COIN, GOLD } = ItemEnums

afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

test('a cost is taken whole or not at all, and the reply has the counts as they are in the end', () => {
  const role = newRole({ items: { [COIN]: 100, [GOLD]: 10 } })
  // Coins stand in two rows, once as text, and must be added up to 30. Four times that is 120 of
  // 100, though each row alone would fit. The row of zeros costs nothing.
  const cost: Items = [
    [COIN, '20'],
    [GOLD, 3],
    [COIN, 10],
    ['0', '0'],
  ]
  expect(() => role.change(player => pay(player, cost, 4))).toThrow('铜钱不足')
  // A count that is negative, broken or not a number is refused before anything is taken.
  for (const times of [-1, 0.5, Number.NaN]) {
    expect(() => role.change(player => pay(player, cost, times))).toThrow('数量有误')
  }
  // The payment follows the grant, yet the reward shows the counts after both: 100 - 90 = 10 coins
  // and 10 + 1 - 9 = 2 gold. The refused payments before have left no trace.
  const reward = role.change(player => {
    const reward = grant(player, { [GOLD]: 1 })
    pay(player, cost, 3)
    return reward
  })
  expect(reward).toMatchObject({ rewardMap: { [GOLD]: 1 }, itemNumMap: { [COIN]: 10, [GOLD]: 2 } })
  expect(role.info.itemNumMap).toMatchObject(reward.itemNumMap)
})

test('the client reads a reward as new cards first, then their copies as fragments, souls and artifacts', () => {
  const role = newRole({ heroLevel: 12 })
  const [hero, treasure, activeTreasure, soul, artifact, ornament] = [91001, 1000101, 23001, 260141, 15001, 12501]
  // Hero and treasure come twice, so that one copy of each is new and the other turns into
  // fragments.
  const reward = { [hero]: 2, [treasure]: 2, [activeTreasure]: 1, [soul]: 2, [artifact]: 1, [ornament]: 1 }
  const { rewardMap, shareResult, itemNumMap } = role.change(player => grant(player, reward))
  const shown = SceneModel.modifyRewardData(rewardMap, shareResult)
  expect(shown).toMatchObject({
    newHeroList: [1001],
    newGubaoList: [101],
    newActiveGubaoList: [1],
    newWeaponList: [artifact],
  })
  // Each soul gets a row of its own, whose fourth entry is its key in soulMap.
  expect(shown.rewardList.filter(([item]) => item === soul).map(row => String(row[3]))).toEqual(
    Object.keys(role.info.soulMap),
  )
  expect(itemNumMap).toEqual({ [artifact]: 1, 31001: DBMgr.data.RoleDB[1001]?.debrisReturnNum, 32101: 20 })
  expect(role.info.heroMap[1001]).toMatchObject({ lv: 12, realmLv: 1 })
  expect(Object.values(role.info.ornamentsMap)).toMatchObject([{ configId: 501 }])
  // A further copy of an artifact he has isn't new, so there is nothing to announce.
  expect(role.change(player => grant(player, { [artifact]: 1 })).shareResult).toEqual({})
})

test('experience passes several levels with their rewards, and stops at the highest', () => {
  const role = newRole({ items: { [GOLD]: 0 } })
  const levels = Object.values(DBMgr.data.LeaderLvUpDB)
  const gain = (experience: number) =>
    role.change(player => ({ ...grant(player, { [EXP]: experience }), ...levelOf(player) }))
  // The experience covers the first two levels and 5 more, which leads to level 3 with 5 left. The
  // rewards of both levels add up to 40 gold.
  expect(gain(levels[0]!.requirExp + levels[1]!.requirExp + 5)).toMatchObject({
    userLv: 3,
    userExp: 5,
    itemNumMap: { [GOLD]: 40 },
  })
  // At the highest level, experience stops at what its row requires, and the rest is dropped.
  expect(gain(1e12)).toMatchObject({ userLv: levels.length, userExp: levels.at(-1)?.requirExp })
})

test('chance follows its seed and the weights', () => {
  const roll = () => {
    // Each roll starts a new generator from the same seed. Sharing one would let the second roll
    // go on where the first ended.
    vi.spyOn(Math, 'random').mockImplementation(seeded(7))
    return rollDrop(703, 20)
  }
  newRole()
  expect(roll()).toEqual(roll())
  expect(new Set(roll().map(([item]) => item)).size).toBeGreaterThan(1)
  // Five are asked for, but weight 0 is never picked and nothing is picked twice, so two come
  // back.
  expect(pickSome([0, 1, 2], 5, weight => weight).sort()).toEqual([1, 2])
})

test('a mail raises its badges, gives its attachment once, and runs out', () => {
  vi.useFakeTimers()
  const role = newRole({ items: { [GOLD]: 0 } })
  role.ask(11006)
  expect(role.ask(11004)).toEqual({ ret: 0, mails: {} })
  // Read after 11006, so that whatever the first mails brought isn't mistaken for the attachment.
  const gold = role.info.itemNumMap[GOLD]!
  role.change(player => sendMail(player, { title: '甲', text: '', reward: [[GOLD, 7]], important: true }))
  const { mails, dataChange } = role.ask(11001)
  const { mailId } = Object.values(mails)[0]!
  // Badge 13 goes out when the mail is read, badge 14 only when its attachment is taken.
  expect(dataChange?.redTip).toEqual({ 13: 1, 14: 1 })
  expect(role.ask(11002, { mailId }).dataChange?.redTip).toEqual({ 13: 0 })
  expect(() => role.ask(11003, { mailId })).toThrow('请先领取附件')
  // Request 11006 passes over the important mail, whose attachment can still be claimed singly
  // below.
  expect(role.ask(11006).mails).toEqual({})
  expect(role.ask(11005, { mailId }).dataChange?.redTip).toEqual({ 14: 0 })
  expect(() => role.ask(11005, { mailId })).toThrow('没有可领取的附件')
  expect(role.info.itemNumMap[GOLD]).toBe(gold + 7)
  // Thirty days later the mail is gone from the list.
  vi.advanceTimersByTime(30 * DAY_MS)
  expect(role.ask(11001).mails[mailId]).toBeUndefined()
})
