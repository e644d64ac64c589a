/*
 * Checks what SceneModel lists, permits and reports, using a small activity table that replaces
 * the loaded one for the whole file. A test picks open activities with `offer`, which sets up a
 * fresh player, and reads the result as ids through `shown`. The platform is made anew before each
 * test, while one shared spy records its events. Timers are fake, so the last test can move the
 * clock itself.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Node } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { ZandorActivityModel } from '#modules/activity/ZandorActivityModel.ts'
import { PlatformBase } from '#platform/PlatformBase.ts'
import { Global } from '#src/Global.ts'
import { usePlayer } from '#test/player.ts'
import { openFeatures, useTables } from '#test/tables.ts'

useTables()

class Official extends PlatformBase {
  override get isOfficial(): boolean {
    return true
  }
}
const event = vi.spyOn(PlatformBase.prototype, 'event')
beforeEach(() => {
  vi.useFakeTimers()
  event.mockClear()
  Global.platform = new PlatformBase()
})
afterEach(() => void vi.useRealTimers())

/** The only activities, by group, template and place. */
const activities = {
  101: [1, 9, 3],
  102: [1, 9, 1],
  103: [1, 10, 2],
  104: [1, 2, 0],
  105: [1, 22, 0],
  106: [1, 42, 0],
  201: [2, 4, 0],
  501: [5, 1, 0],
  8001: [4, 8, 0],
}
/**
 * Row 1001 must be read before the table is replaced below, because it lends its remaining columns
 * to each new row.
 */
const row = DBMgr.data.activityDB[1001]!
DBMgr.data.activityDB = Object.fromEntries(
  Object.entries(activities).map(([id, [parameter1 = 0, activityId = 0, sort = 0]]) => [
    id,
    { ...row, id: Number(id), parameter1, activityId, sort, activityType: 1 },
  ]),
)

/** A player for whom the given activities are open. */
function offer(...ids: number[]): void {
  // Server time is in milliseconds and activity times are in seconds: the activities opened 10 s
  // ago and run for another 90 s.
  const openTime = UserModel.instance.servertime / 1000 - 10
  const times = { openTime, endTime: openTime + 100, closeTime: openTime + 100, clearTime: 0 }
  usePlayer({ activityInfoList: ids.map(id => ({ id, ...times })) })
}
const shown = (group: number, all?: boolean) => SceneModel.activityOPenList(group, all).map(({ id }) => id)
const common = { activityInfoList: [], freeGiftActivityIdList: [], surveyRewardMap: {} }

test('the activity hall shows one activity of each template that has a page, in its order', () => {
  offer(101, 102, 103, 104, 105, 106)
  // 101 and 102 share template 9 and only 101 is kept, though its place is 3 and the other's is 1.
  // Sorting by place then puts 103 (2) before 101 (3).
  expect(shown(1)).toEqual([103, 101])
  // The flag adds 104, whose place 0 puts it first.
  expect(shown(1, true)).toEqual([104, 103, 101])
  expect(SceneModel.getWarOrderConfig(1, 9)?.id).toBe(101)
  offer(102)
  expect(shown(1)).toEqual([102])
  // This list does not depend on what is open: it holds the table's six activities of group 1 and
  // ends with 2, an id the table lacks.
  expect(SceneModel.activityList.map(({ id }) => id)).toEqual([101, 102, 103, 104, 105, 106, 2])
})

test('what is answered, bought, claimed or not for this channel is left out', () => {
  DBMgr.data.questionnaireDB[1] = { id: 1, activityId: 105, questionID: 77, address: '' }
  offer(105, 106, 201, 501)
  expect([1, 2, 5].map(group => shown(group))).toEqual([[], [201], [501]])
  Global.platform = new Official()
  Object.assign(Global, { isQuestionActy: true, isAddGroup: true })
  UserModel.instance.comActInfoMap = { ...common, surveyList: [], buyNumMap: { 1: 0 } }
  expect([1, 5].map(group => shown(group))).toEqual([[105, 106, 9999], [501]])

  // Counts each gift as bought up to its limit. Together with the claimed clearances this empties
  // groups 2 and 5, while the answered question 77 removes only 105 from group 1.
  const all = Object.fromEntries(Object.values(DBMgr.data.newBagDB).map(gift => [gift.id, gift.limitQuantity]))
  UserModel.instance.comActInfoMap = { ...common, surveyList: [77], buyNumMap: all }
  const claimed = Object.keys(DBMgr.data.activityClearanceDB).map(id => [id, true])
  ZandorActivityModel.instance.rewaredMap = Object.fromEntries(claimed)
  expect([1, 2, 5].map(group => shown(group))).toEqual([[106, 9999], [], []])
})

test('the top-up window: packs, the funds that run, and the rest', () => {
  const tabs = () => SceneModel.openPayUIList().map(({ moduleName }) => moduleName)
  const lock = (parameter: number[]) => {
    DBMgr.data.FunctionUnlockDB[90] = { ...DBMgr.data.FunctionUnlockDB[1]!, id: 90, condition: [1], parameter }
  }
  openFeatures(Feature.RECHARGE, Feature.RECHARGE_REWARDS)
  offer(8001)
  lock([1])
  expect(tabs()).toEqual([UIEnums.PAYGIFTPACK, UIEnums.GRADEFUNDACTY, UIEnums.PAY, UIEnums.PAYREWARD])
  // The new player has reached level 1 but not 99, and of the four tabs only the packs depend on
  // row 90.
  lock([99])
  expect(tabs()).toEqual([UIEnums.GRADEFUNDACTY, UIEnums.PAY, UIEnums.PAYREWARD])
})

test('the channel hears of payments when they reach another step', () => {
  const player = usePlayer({ payTotalNum: 29 })
  SceneModel.chargeEvt(7, 12)
  SceneModel.chargeCmpEvt()
  SceneModel.chargeCmpEvt()
  player.payTotalNum = 30
  SceneModel.chargeCmpEvt()
  SceneModel.qiangtan_id = ''
  player.payTotalNum = 98
  SceneModel.chargeCmpEvt()
  // A total of 29 is reported as 6, the step it has reached. The repeated call is still on that
  // step and sends nothing; 30 reaches the next step exactly.
  expect(event.mock.calls).toEqual([
    ['qiangtanchufa', { recharge_id: 7, qiangtan_id: 12 }],
    ['qiangtan_buy', { recharge_id: '1', qiangtan_id: 12, pay_amount: 6 }],
    ['qiangtan_buy', { recharge_id: '1', qiangtan_id: 12, pay_amount: 30 }],
  ])
})

test('the channel hears who fought, and with what', () => {
  const { heroMap, weaponMap, heroEquipMap, teamMap } = usePlayer()
  heroMap[1001] = { roleId: 1001, heroId: 1001, lv: 12, realmLv: 0, starLv: 4, spSkillId: 0 }
  weaponMap[1001] = { heroId: 1001, lv: 3, starLv: 2, realmLv: 0 }
  heroEquipMap[1001] = { 1: { heroId: 1001, type: 1, itemId: 11001 }, 2: { heroId: 1001, type: 2 } }
  teamMap[31] = { teamType: 31, teamHeroIdList: '1001', leaderHeroId: 1001, gubaoId: 2, creaturId: -1 }
  SceneModel.postFight(8, [31], '0', 5, '不周山', true, 100, 60)
  const payload = event.mock.calls[0]?.[1]
  // Objects may hold more than is listed, but arrays must match in length, so there are exactly
  // three cards for a team of one hero. Equipment without an itemId is skipped, and creature -1 is
  // reported as pet 0.
  expect(payload).toMatchObject({
    dungeon_type: 8,
    dungeon_name: '不周山',
    is_auto: false,
    second_card_info: [],
    card_detail: [
      {
        card_id: '1001',
        card_level: 12,
        card_star: 4,
        equip: [11001],
        magic_weapon: DBMgr.data.RoleDB[1001]!.weaponID[2],
        magic_weapon_level: 3,
        card_god_soul_set: [0, 0, 0, 0, 0, 0],
        is_leader: true,
        pet_id: 0,
        ancient_treasure: 2,
      },
      { card_position: 2, card_id: undefined, card_level: 1, card_star: 1, is_leader: false },
      { card_position: 3 },
    ],
  })
})

test('an item waits for its condition; the bag asks for a stronghold that is taken', () => {
  const tell = vi.spyOn(TipMgr, 'showTip').mockReturnValue()
  usePlayer({ maxShId: 10 })
  const item = DBMgr.data.itemsDB[5]!
  const usable = (condition: number, parameter: number) => {
    Object.assign(item, { condition, parameter, clew: '尚未开启' })
    return [SceneModel.itemCheckIsCanUse(5), SceneModel.checkItemUseCondition(5)]
  }
  // With maxShId 10 the first check accepts a parameter up to 10 and the second only up to 9,
  // since a stronghold counts as taken once maxShId has gone past it.
  expect([usable(3, 10), usable(3, 9), usable(3, 11)]).toEqual([
    [true, false],
    [true, true],
    [false, false],
  ])
  expect([usable(1, 1), usable(1, 2), usable(0, 1)]).toEqual([
    [true, true],
    [false, false],
    [true, false],
  ])
  // Two hints match the two refusals of the first check, for stronghold 11 and level 2; the second
  // check refuses four times here.
  expect(tell.mock.calls).toEqual([['尚未开启'], ['尚未开启']])
})

test('a node that waits for its place is seen again even when a fight ends meanwhile', () => {
  const [node, gone] = [new Node('shown'), new Node('gone')]
  const done = vi.fn()
  for (const one of [node, gone]) SceneModel.delayShow(one, 100, done)
  expect(node.opacity).toBe(0)
  gone.destroy()
  // The pending delay must survive this call, or the node would stay at opacity 0.
  TimeMgr.clearAll()
  vi.advanceTimersByTime(100)
  expect(node.opacity).toBe(255)
  expect(done).toHaveBeenCalledTimes(1)
})
