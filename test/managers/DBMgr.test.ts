/*
 * Checks how the packed config bundle is read and refused, then what DBMgr answers from its
 * tables: texts, numbers, indexes, drops, rewards and the like. The second half parses the bundle
 * once and shares the tables, which several tests change in place without restoring them. Rows
 * added for an index must be there before that index is first asked for, since an index such as
 * taskType is built once and kept.
 */
import { gzipSync } from 'node:zlib'
import { afterEach, beforeAll, describe, expect, it, vi } from 'vitest'
import { log } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { BundleError, readBundle } from '#managers/db/bundle.ts'
import { usePlayer } from '#test/player.ts'
import { packDb } from '../../scripts/packDb.ts'

const warn = vi.spyOn(log, 'warn').mockImplementation(() => {})
const error = vi.spyOn(log, 'error').mockImplementation(() => {})
afterEach(() => vi.clearAllMocks())

describe('the bundle', () => {
  // The fault names the stage that failed. A cut archive or a web page cannot be unpacked, broken
  // JSON unpacks but cannot be read as text, and valid JSON without the tables, even a bare null,
  // fails last.
  it.each([
    ['absent', undefined],
    ['packed', packDb().subarray(0, 20_000)],
    ['packed', new TextEncoder().encode('<!doctype html>')],
    ['text', gzipSync('{"langDB":')],
    ['tables', gzipSync('{"langDB":{}}')],
    ['tables', gzipSync('null')],
  ])('that is no good says why: %s', (fault, bytes) => {
    expect(() => readBundle(bytes)).toThrow(expect.objectContaining({ name: 'BundleError', fault }))
  })

  it('may be a text with one character for each byte', () => {
    // Each byte becomes one character, and the encoder then writes those from 128 up as two bytes:
    // 200 turns into 195 and 136. The reader has to undo this before unpacking.
    const letters = Array.from(packDb(), byte => String.fromCharCode(byte)).join('')
    expect(readBundle(new TextEncoder().encode(letters))).toEqual(readBundle(packDb()))
  })

  it('names the tables that it lacks', () => {
    const { ShopDB: _, ...rest } = JSON.parse(JSON.stringify(readBundle(packDb())))
    expect(() => readBundle(gzipSync(JSON.stringify(rest)))).toThrow(new BundleError('tables', 'ShopDB'))
  })
})

describe('with the tables', () => {
  beforeAll(() => {
    // Asked before the parse below, so 2000 has to come without this file having loaded any
    // tables.
    expect(DBMgr.packedNum).toBe(2000)
    DBMgr.parse(packDb())
  })

  it('reads the bundle once', () => {
    const { data } = DBMgr
    // An empty array holds no tables, so a second parse that really read it could not leave the
    // same data object in place.
    DBMgr.parse(new Uint8Array())
    expect(DBMgr.data).toBe(data)
  })

  // Slots are filled in the order they stand, not by their number, so '{1} {0}' gives 'a b'. A
  // named slot such as {item} stays as it is but still uses up a value, which is why 'b' lands in
  // {0}. Values put in are not searched again, and $& has no special meaning. Too many or too few
  // values warn once, but an empty list leaves the text alone silently.
  it.each([
    ['{0}/{1}', [], '{0}/{1}', 0],
    ['{0}/{1}', [3, 10], '3/10', 0],
    ['{0}/{1}', [3, 10, 7], '3/10', 1],
    ['{1} {0}', ['a', 'b'], 'a b', 0],
    ['{}+{}', ['{}', 'b'], '{}+b', 0],
    ['{0}赠{1}', ['{1}', '$&'], '{1}赠$&', 0],
    ['{item} x{0}', ['a', 'b'], '{item} xb', 0],
    ['{0}和{1}', ['a'], 'a和{1}', 1],
  ])('fills %s with %s', (text, values, filled, warnings) => {
    expect(DBMgr.formatContent(text, values)).toBe(filled)
    expect(warn).toHaveBeenCalledTimes(warnings)
  })

  it('names a missing text once and goes on', () => {
    // The id counts as the same whether number or text, so the second question adds no warning.
    expect([DBMgr.getLang<number>(99999), DBMgr.getLang<string>('99999', 1)]).toEqual(['', ''])
    expect(warn).toHaveBeenCalledExactlyOnceWith('找不到语言表ID：99999')
  })

  // Decimals are cut, not rounded, and a zero is dropped: 12,345 is 1.2345万 and becomes 1.2万,
  // while 20,500 is 2.05万 and becomes 2万. Rounding would turn 99,999,999 into 10000万.
  it.each([
    [9999, '9999'],
    [10_000, '1万'],
    [12_345, '1.2万'],
    [20_500, '2万'],
    [99_999_999, '9999.9万'],
    [150_000_000, '1.5亿'],
  ])('writes %d as %s', (count, text) => expect(DBMgr.formatNum(count)).toBe(text))

  it('converts settings, and falls back where that is said', () => {
    const { LILIAN_SKIP_DAY: day } = DBMgr.data.CommonParamDB
    expect(DBMgr.refreshHour).toBe(5)
    expect(DBMgr.blockUp).toEqual([101, 105, 1000])
    expect(DBMgr.bounce).toEqual(['4000', '2000'])
    // Text that is no number makes the getter fall back to 9999. The row keeps this value for the
    // rest of the file.
    day!.value = 'abc'
    expect(DBMgr.openServerDayByDayilyCopy).toBe(9999)
  })

  it('counts the map points of each chapter from 1', () => {
    const points = Object.values(DBMgr.data.ThreadCheckpointsDB).map(row => `${row.chapterId}-${row.plotIndex}`)
    // A Set keeps the order of first appearance, so places 9 to 11 show chapter 1 ending at its
    // tenth point and chapter 2 starting again at 1.
    expect([...new Set(points)].slice(9, 12)).toEqual(['1-10', '2-1', '2-2'])
  })

  it('indexes rows by reference, in ascending id order, with keys as numbers or texts', () => {
    const { AttributePillDB, CreaturaptitudeDB, OccupationSkillsDB, itemsDB, HangLineDB } = DBMgr.data
    const [skill] = Object.values(OccupationSkillsDB)
    // The added rows cover the edge cases: a skill without level-up ids, copies that share a
    // reference with an existing row, and pill 100 put in before pill 9 to show that the order of
    // insertion does not matter.
    OccupationSkillsDB[99] = { ...skill!, id: 99, occupation: 9, type: 4, levelupskillID: [] }
    CreaturaptitudeDB[9] = { ...CreaturaptitudeDB[1]!, id: 9 }
    itemsDB[999_999] = { ...itemsDB[11_102]!, id: 999_999 }
    AttributePillDB[100] = { ...AttributePillDB[11]!, id: 100 }
    AttributePillDB[9] = { ...AttributePillDB[11]!, id: 9 }

    expect(DBMgr.occupationAttributePillMap['1']?.map(row => row.id)).toEqual([9, 11, 12, 13, 100])
    expect(DBMgr.occupationAttributePillMap[1]?.[1]).toBe(AttributePillDB[11])
    expect(DBMgr.occupationSkills[9]).toEqual([])
    expect(DBMgr.alloccupationSkills[skill!.levelupskillID[0]!]).toBe(skill)
    // Where two rows share a reference, the first one wins here, while equipItem below keeps the
    // last, the copy with id 999,999.
    expect(DBMgr.creaturAptitudeMap[1]).toBe(CreaturaptitudeDB[1])
    expect(DBMgr.equipItem[102]?.id).toBe(999_999)
    expect(DBMgr.starUp['3-5']?.id).toBe(305)
    expect(DBMgr.checkpointrewards.map(row => row.id).slice(0, 4)).toEqual([103, 106, 110, 203])
    expect(DBMgr.HangLines(2, 3)).toContain(HangLineDB[2003])
    expect(DBMgr.activityFundStageMap(99)).toEqual({})
    // A name that every plain object inherits must not be found, so that an unknown key gives
    // undefined and not a function.
    expect(DBMgr.taskType.constructor).toBeUndefined()
    expect(DBMgr.taskType).toBe(DBMgr.taskType)
  })

  describe('drops', () => {
    // Puts a single drop table in place and rolls it. The given numbers are used up first, one for
    // each call of Math.random, and after them it answers 0.5.
    const roll = (droptype: number, itemid: number[][], ...random: number[]) => {
      DBMgr.data.dropDB[1] = { id: 1, droptype, itemid }
      const numbers = vi.spyOn(Math, 'random').mockReturnValue(0.5)
      for (const number of random) numbers.mockReturnValueOnce(number)
      const given = DBMgr.drop(1).map(item => [item.id, item.num])
      numbers.mockRestore()
      return given
    }
    // Id, count and weight. The weights add up to 100, so a random number times 100 is the point
    // that is hit.
    const three = [
      [7, 1, 10],
      [8, 2, 30],
      [9, 3, 60],
    ]

    it('gives everything, or each by its own chance', () => {
      expect(roll(5, three).flat()).toEqual([7, 1, 8, 2, 9, 3])
      // Each chance is out of 10,000 and is compared with 0.5, which is 5000: 5001 is given and
      // 5000 is not, so the chance must be strictly greater.
      const chances = [10_000, 0, 5001, 5000].map((chance, i) => [i, 1, chance])
      expect(roll(6, chances).map(([id]) => id)).toEqual([0, 2])
    })

    it('draws distinct entries by weight', () => {
      expect(roll(0, three, 0.09)).toEqual([[7, 1]])
      // 0.1 of 100 is 10, just past the first entry's weight, so 8 is drawn and taken out. 0.99 of
      // the remaining 70 is 69.3; less the first 10 that leaves 59.3, which falls to 9.
      expect(roll(1, three, 0.1, 0.99).flat()).toEqual([8, 2, 9, 3])
      // An entry of weight 0 cannot be drawn, so only one item comes although this type drew two
      // above.
      expect(roll(1, [...three.slice(0, 1), [8, 1, 0]])).toEqual([[7, 1]])
    })

    it('says so when a table is wrong', () => {
      expect(roll(0, [[7, 1]])).toEqual([])
      expect(error).toHaveBeenCalledOnce()
      expect(roll(3, three)).toHaveLength(3)
      expect(warn).toHaveBeenCalledOnce()
    })
  })

  // Kind 302 turns 105 into 5 of 5. Kind 335 is reached when the value is low enough, so 150
  // misses 100 and counts 0 of 1. Kind 301 takes its second parameter as the need, giving 6 of 8.
  it.each([
    [302, ['105'], 105, 5, 5],
    [302, ['105'], 0, 0, 5],
    [335, [100], 150, 0, 1],
    [335, [100], 100, 1, 1],
    [301, ['5', '8'], 6, 6, 8],
  ])('puts task progress on one scale: kind %d', (type, parameter, value, progress, need) => {
    const task = { ...DBMgr.data.TaskDB[1001]!, type, parameter }
    expect([DBMgr.getTaskPro(task, value), DBMgr.getTaskProNeed(task)]).toEqual([progress, need])
  })

  it('finds the rows behind a hero', () => {
    expect(DBMgr.heroStarUpAddition('1001', 4, 'atkPer')).toBeCloseTo(1.08)
    // An attribute without a bonus gives 1, so it can be used as a factor without changing
    // anything.
    expect(DBMgr.heroStarUpAddition(1001, 4, 'crit')).toBe(1)
    expect(DBMgr.orderUp(1001, '2')?.id).toBe(402)
    expect([2, 3, 4].map(slot => DBMgr.roleOrderSkill(1001, slot))).toEqual([1, 3, 0])
    expect([1, 2, 3].map(count => DBMgr.weaponAttsOpen(1001, count))).toEqual([2, 4, undefined])
    expect(DBMgr.weaponSkillOpen(1001, 1)).toBe(1)
    expect(DBMgr.getRoleUnlock(10).map(row => row.functionUnlockingId)).toEqual([60])
    expect(DBMgr.idToItemId('1001')).toBe(91_001)
    expect([DBMgr.itemToDebrisItemId(91_001), DBMgr.itemToDebrisReturnNumber(91_001)]).toEqual([31_001, 40])
    expect(DBMgr.itemToDebrisItemId(3)).toBe(1)
  })

  it('knows how far treasures go, and whose a skill is', () => {
    // map hands over the bare method with the index as a second argument, so these two must work
    // without this and ignore what follows the id.
    expect([101, 301].map(DBMgr.gubaoMaxStarLv)).toEqual([8, 1])
    expect([101, 301].map(DBMgr.getGubaoMaxLv)).toEqual([10, 1])
    expect(DBMgr.getGubaoStarUpDB(4, 2)?.id).toBe(402)
    expect(DBMgr.skill2gubao(62_013)?.id).toBe(201)
  })

  it('makes up three teams for a negative id only', () => {
    expect(DBMgr.formatData(5)).toBeUndefined()
    // The id -1033 leads to robot row 33. The first team is made of ranks1, with its first hero as
    // the leader.
    const teams = DBMgr.formatData(-1033)
    expect(teams?.map(({ team }) => team.teamType)).toEqual([5, 6, 7])
    const { ranks1, epicExploitId1: gubaoId } = DBMgr.data.ArenaMultiRobotDB[33]!
    const heroes = ranks1.map(id => DBMgr.data.RobotHeroDB[id]!)
    const { roleId, roleGrade: lv, Stars: starLv, skillId: spSkillId } = heroes[0]!
    const teamHeroIdList = heroes.map(hero => hero.roleId).join()
    expect(teams?.[0]?.team).toMatchObject({ teamHeroIdList, leaderHeroId: roleId, gubaoId })
    expect(teams?.[0]?.heroMap[roleId]).toMatchObject({ lv, starLv, spSkillId })
    // Only a negative rivalId marks a robot; the negative uId alone must leave the player
    // untouched.
    const player = { rivalId: 12, uId: -1 }
    DBMgr.formatMultiRobot(player)
    expect(player).toEqual({ rivalId: 12, uId: -1 })
  })

  it('compares dispatch levels', () => {
    expect(DBMgr.dispatchGradeInfo(1, false, true).map(({ lang }) => lang)).toEqual([1135, 1136, 1137, 1138, 1139])
    expect(DBMgr.dispatchGradeInfo(3)[2]).toEqual({ lang: 1137, cur: '10%', next: '15%' })
    // At level 5 the key next is absent altogether, not just undefined.
    expect(DBMgr.dispatchGradeInfo(5)[0]).not.toHaveProperty('next')
    expect(DBMgr.dispatchWeight(5, 10)).toBe('0.76%')
  })

  it('finds rank brackets', () => {
    expect([0, 1, 3, 100_000].map(rank => DBMgr.getGuildRankReward(rank)?.id)).toEqual([undefined, 1, 3, undefined])
  })

  it('takes the first voucher in hand', () => {
    const items = usePlayer().itemNumMap
    // Added for the same realId as row 9. It goes ahead of row 9 as soon as its item is in hand,
    // although its id is higher.
    DBMgr.data.RechargeDiscountDB[10] = { id: 10, realId: 8, itemId: 212, priority: 5 }
    const voucher = () => DBMgr.getRechargeDisCount('8')?.id
    expect(voucher()).toBeUndefined()
    items[216] = 1
    expect(voucher()).toBe(9)
    items[212] = 1
    expect(voucher()).toBe(10)
  })
})
