/*
 * Checks the conditions behind the badges, one player and one badge at a time. A case lights its
 * badge by changing the player's data, a model, the clock or a table, and then puts it out with
 * one further change, often right at the limit. The small helpers write to the current player,
 * whom beforeEach replaces, while afterEach resets the state that lives outside the player.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr as Red } from '#managers/RedMgr.ts'
import type { HeroRecord, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { GubaoModel } from '#modules/gubao/GubaoModel.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import { PlatformBase } from '#platform/PlatformBase.ts'
import { giveHero } from '#server/heroes.ts'
import { Global } from '#src/Global.ts'
import { usePlayer } from '#test/player.ts'
import { useTables } from '#test/tables.ts'
import type { Num } from '#types'

useTables()
const { data } = DBMgr
const user = UserModel.instance
/** A main hero with an artifact, and one who isn't among the three. */
const [YI, FOX] = [1001, 1007]
/**
 * Months count from 0, so this is the first of April 2024, a Monday. Days given to at() count from
 * here: 0 is Monday, 1 is Tuesday.
 */
const MONDAY = new Date(2024, 3, 1)
const SECOND = 1000
/** Enough to pay every level. */
const RICH = { 40001: 1e9, 3: 1e9, 20500: 1e9 }
/** The first checkpoint with a box. */
const BOX = DBMgr.checkpointrewards[0]!.id

for (const row of Object.values(data.FunctionUnlockDB)) row.condition = []
data.CommonParamDB.GUOBAO_CURRENCY_FRAGMENT!.value = '0|0|11'
// Tower 301 is open on day 1, Monday. A game day runs from 5:00 to 5:00, so the cases below still
// find it open on Tuesday at 4:59 and closed at 5:00.
Object.assign(data.RacePagodaDB, { 301: { id: 301, pagodaId: 301, condition: [1] } })
// Two herbs make this compound, the number that the prescription case holds.
Object.assign(data.CompoundDB, { 1: { id: 1, material: [[91001, '2']] } })
const free = { giftId: 9, sort: 1, nonPay: [], pay: 0 }
// Both gifts belong to offer 9 and follow each other by sort: the first is free, the second is
// paid. With buyNum 0 the next step is the free one, with buyNum 1 it no longer is.
Object.assign(data.TimeLimitedGiftDB, { 1: { id: 1, ...free }, 2: { id: 2, ...free, sort: 2, pay: 6 } })
/**
 * The row keeps its own reference, so that a case can change redTipId after the table has it.
 */
const activity = { ...data.activityDB[1001]!, id: 6001, activityId: 6, redTipId: 4321 }
data.activityDB[6001] = activity

class Official extends PlatformBase {
  override get isOfficial(): boolean {
    return true
  }
}
const hall = { activityInfoList: [], buyNumMap: {}, freeGiftActivityIdList: [], surveyList: [], surveyRewardMap: {} }
const idle = { startTime: 0, lastCalculateTime: 0, earningeItemMap: {}, extTimeLimit: 60, fastNum: 0, freeFastNum: 0 }

/** Each case has a player of his own: the device remembers some of what he saw. */
let last = 0
/**
 * The helpers read this variable when they are called. They work inside a running case, not while
 * the table of cases is being built, which is why its entries are functions.
 */
let info: LoginAdditionInfo
/**
 * Fields are replaced whole, not merged: a new teamMap or selfSetting drops what the old one held.
 */
const player = (changes: Partial<LoginAdditionInfo>) => void Object.assign(info, changes)
const hero = (changes: Partial<HeroRecord>) => void Object.assign(info.heroMap[YI]!, changes)
/**
 * Here items are merged, so a case can change one count and keep the others.
 */
const hold = (items: Record<number, number>) => void Object.assign(info.itemNumMap, items)
const say = (...flags: number[]) => flags.forEach(flag => void Red.serverRed.add(flag))
const at = (day: number, hour: number, minute = 0) => {
  // Hours beyond 23 run over into the following days: at(1, 4, 59) sets 28:59 on Monday, which is
  // Tuesday, 4:59. The server's time moves, the fake system clock doesn't.
  user.servertime = new Date(MONDAY).setHours(24 * day + hour, minute)
}
/**
 * Start times are in seconds, servertime is in milliseconds. The result depends on the server's
 * time at the moment of the call.
 */
const ago = (seconds: number) => Math.floor(user.servertime / SECOND) - seconds
const treasures = (stars: Record<number, number>) => {
  player({
    gubaoMap: Object.fromEntries(Object.entries(stars).map(([id, starLv]) => [id, { id: +id, lv: 1, starLv }])),
  })
}
const wear = (itemId: number) => player({ heroEquipMap: { [YI]: { 1: { heroId: YI, type: 1, itemId } } } })
const teamWith = (gubaoId: number) => {
  return { teamType: 0, gubaoId, creaturId: 0, leaderHeroId: YI, teamHeroIdList: '1001,1003,1004' }
}
const active = (...ids: number[]) =>
  player({ activeGubaoMap: Object.fromEntries(ids.map(id => [id, { id, star: 12 }])) })
/**
 * Five unlocked pieces light the badge for putting ornaments together; with the fifth locked, four
 * are left and it goes out.
 */
const jades = (...locks: boolean[]) => {
  const jade = { configId: 301, useHeroId: 0, skillList: '' }
  player({ ornamentsMap: Object.fromEntries(locks.map((isLock, id) => [id, { ...jade, id, isLock }])) })
}

beforeEach(() => {
  vi.useFakeTimers({ now: MONDAY })
  user.servertime = MONDAY.getTime()
  info = usePlayer({}, ++last)
  giveHero(info, YI)
  player({ mainHeroList: [YI, 1003, 1004] })
  // A hero without a talent lights the badge by that alone, which would hide what the other hero
  // cases test. This follows giveHero so that YI gets a talent, too.
  for (const one of Object.values(info.heroMap)) one.spSkillId = 1
})
afterEach(() => {
  // These flags and models outlive the player, so a case that sets one would otherwise change the
  // cases after it.
  Red.serverRed.clear()
  Red.raceTotemShowedMap = {}
  Red.isClickArenaRed = false
  ChaosLabyrinthModel.isEntered = false
  GubaoModel.clearAll()
  WorldMapScene.clearAll()
  vi.useRealTimers()
})

/**
 * The check is wrapped in a function because it has to run twice, after on and after off.
 */
const red = (badge: number, about?: Num) => () => Red.isRed(badge, about)

// off works on top of on, with no reset between them, so what on set up is still there unless off
// replaces it. In the case of the paid level, 22 of item 40001 suffice and 21 don't, while the 100
// of item 3 stay.
test.each<[what: string, shows: () => boolean, on: () => void, off: () => void]>([
  // Heroes
  ['no talent is chosen', red(Red.HEROUP, YI), () => hero({ spSkillId: 0 }), () => hero({ spSkillId: 1 })],
  ['a level can be paid', red(Red.HEROUP, YI), () => hold({ 40001: 22, 3: 100 }), () => hold({ 40001: 21 })],
  ['no level beyond the stars', red(Red.HEROUP, YI), () => hold(RICH), () => hero({ lv: 30, realmLv: 3 })],
  [
    'a breakthrough, if no other main hero is an order behind',
    () => Red.heroCanOrderUp(YI),
    () => {
      hold(RICH)
      // Level 10 allows a breakthrough. At level 20 with realmLv 1 the hero is an order ahead of
      // 1003 and 1004, who haven't changed, and has to wait for them; the cost is covered both
      // times.
      hero({ lv: 10 })
    },
    () => hero({ lv: 20, realmLv: 1 }),
  ],
  [
    'only main heroes grow',
    red(Red.HEROCARD, FOX),
    () => {
      hold(RICH)
      player({ mainHeroList: [FOX] })
    },
    () => player({ mainHeroList: [YI] }),
  ],
  ['a star', red(Red.HEROSTARUP, YI), () => hold({ 31001: 30 }), () => hold({ 31001: 29 })],
  [
    'two main heroes',
    red(Red.HERO),
    () => player({ mainHeroList: [YI, FOX] }),
    () => player({ mainHeroList: [YI, FOX, 1003] }),
  ],
  ['a new hero', red(Red.HERO), () => hold({ 31002: 80 }), () => hold({ 31002: 1 })],
  [
    'the atlas lacks a star',
    red(Red.ATLASZHONGZU, '3'),
    () => {
      // off lowers the hero to the 2 that the atlas records. Being equal is enough to put the
      // badge out.
      SceneModel.atlas = { [YI]: { aHeroId: YI, aLv: 2 }, 1004: { aHeroId: 1004, aLv: 2 } }
    },
    () => hero({ starLv: 2 }),
  ],
  [
    "main heroes' artifacts gain levels",
    red(Red.YIBAOQH, YI),
    () => hold({ 228: 10, 3: 500 }),
    () => player({ mainHeroList: [FOX] }),
  ],
  [
    'an artifact breaks through at the top of its order',
    red(Red.YIBAOTAB, YI),
    () => {
      hold({ 78: 20, 3: 5000 })
      // Level 5 is the top of the first order; at 4, the same materials don't light the badge.
      info.weaponMap[YI]!.lv = 5
    },
    () => {
      info.weaponMap[YI]!.lv = 4
    },
  ],
  [
    "an artifact's star needs the hero's",
    red(Red.YIBAOJC, YI),
    () => {
      hold({ 15001: 1, 3: 10_000 })
      hero({ starLv: 4 })
    },
    () => hero({ starLv: 3 }),
  ],
  [
    'better equipment',
    red(Red.HEROEQUIP, YI),
    () => {
      hold({ 11103: 1 })
      // The better piece stays in the bag throughout. Once the same kind is worn, it is no
      // improvement any more.
      wear(11102)
    },
    () => wear(11103),
  ],
  [
    'a pill, up to its limit',
    red(Red.HEROPILL, YI),
    () => hold({ 27011: 1 }),
    () => player({ pelletInfoMap: { [YI]: { 3: { 27011: { num: 5 } } } } }),
  ],
  [
    'no pill of a later star',
    red(Red.HEROPILL, YI),
    () => {
      hold({ 27021: 1 })
      hero({ starLv: 6 })
    },
    () => hero({ starLv: 5 }),
  ],
  [
    'a soul that nobody wears',
    red(Red.HEROSOUL, YI),
    () => Object.assign(info.soulMap, { 1: { id: 1, itemId: 260141, useHeroId: 0 } }),
    () => {
      info.soulMap[1]!.useHeroId = FOX
    },
  ],

  // Summons, treasures, creatures, bag and teams
  [
    'ten draws, if the player wants to know',
    red(Red.SUMMON),
    () => {
      hold({ 5: 10 })
      player({ selfSetting: { callRed: 1 } })
    },
    () => player({ selfSetting: {} }),
  ],
  [
    'a new treasure, until the page was seen',
    red(Red.GUBAO),
    () => hold({ 32101: 40 }),
    () => {
      // The fragments remain. Raising the counter, as a visit to the page would, is enough to put
      // the badge out.
      GubaoModel.gubaoRedShowNum += 1
    },
  ],
  [
    'more universal fragments than a star takes',
    () => Red.gubaoLianhuaRed(101),
    () => {
      // The 25 fragments of the treasure itself and 6 universal ones make 31. With 5 they make 30,
      // and the badge needs more than that.
      hold({ 20: 120, 32101: 25, 11: 6 })
      treasures({ 101: 4 })
    },
    () => hold({ 11: 5 }),
  ],
  [
    'fragments of treasures at their last star serve others',
    () => Red.gubaoCarRed(101),
    () => {
      // Again 25 + 6 = 31, this time with the fragments of treasure 103. They may be lent while
      // 103 is at its last star, 8; at 7 it has a use for them itself.
      hold({ 20: 120, 32101: 25, 32103: 6 })
      treasures({ 101: 4, 103: 8 })
    },
    () => treasures({ 101: 4, 103: 7 }),
  ],
  [
    'no star after the last',
    red(Red.ZHIBAO),
    () => {
      hold({ 20: 40, 32201: 10 })
      treasures({ 201: 1 })
    },
    () => treasures({ 201: 8 }),
  ],
  [
    'a suite of treasures',
    red(Red.GUBAOSUITE),
    () => treasures({ 101: 3, 102: 3, 103: 4 }),
    () => player({ gubaoSuiteMap: { 1: { suiteId: 1, star: 3 } } }),
  ],
  ['an active treasure', red(Red.ACTIVEGUBAO), () => hold({ 33001: 40 }), () => active(1)],
  [
    'a star of a creature',
    red(Red.CREATURMAINFEEDENTEANCE),
    () => {
      hold({ 5010: 10 })
      // The 10 pieces suffice for the step from star 1, but not for the one from star 2.
      player({ creaturStarMap: { 101: { star: 1 } } })
    },
    () => player({ creaturStarMap: { 101: { star: 2 } } }),
  ],
  ['pieces in the bag', red(Red.BAG), () => hold({ 7017: 5 }), () => hold({ 7017: 4 })],
  ['equipment to put together', red(Red.EQUIPCP), () => hold({ 11102: 3, 3: 1000 }), () => hold({ 11102: 2 })],
  [
    'five free ornaments',
    red(Red.ORNAMENTCP),
    () => jades(false, false, false, false, false),
    () => jades(false, false, false, false, true),
  ],
  [
    'a treasure for a team beside those that the others take',
    () => Red.teamActiveGubaoRed(5),
    () => {
      // Team 5 has no treasure, while 6, 7 and 8 have 1, 2 and 3. Treasure 3 still counts as one
      // for team 5, although team 8 has it; with just 1 and 2 there is none.
      player({ teamMap: { 5: teamWith(0), 6: teamWith(1), 7: teamWith(2), 8: teamWith(3) } })
      active(1, 2, 3)
    },
    () => active(1, 2),
  ],

  // Play
  [
    "a chapter's box",
    red(Red.CHAPTERREWARD),
    () => player({ mainLineInfoResult: { maxCheckpointId: BOX, awardIdList: [], boxAwardIdList: [] } }),
    () => player({ mainLineInfoResult: { maxCheckpointId: BOX, awardIdList: [], boxAwardIdList: [BOX] } }),
  ],
  [
    'a dispatch is back',
    red(Red.PAONE),
    () =>
      player({
        tDInfoResult: {
          freeRefreshNum: 0,
          taskDispatchMap: { 1: { id: 1, heroIdList: [], configId: 11, startTime: ago(1e6) } },
        },
      }),
    () =>
      player({
        tDInfoResult: {
          freeRefreshNum: 0,
          taskDispatchMap: { 1: { id: 1, heroIdList: [], configId: 11, startTime: 0 } },
        },
      }),
  ],
  ['many clues', red(Red.PQ), () => hold({ 10: 601 }), () => hold({ 10: 600 })],
  [
    'the idle income is full',
    Red.hangupRed,
    () => {
      // The limit itself doesn't count: 28_860 seconds, eight hours and a minute, show nothing,
      // and one second more lights the badge.
      SceneModel.hangupdata = { ...idle, startTime: ago(28_861) }
    },
    () => {
      SceneModel.hangupdata = { ...idle, startTime: ago(28_860) }
    },
  ],
  [
    'a new feature, until its window was open',
    red(Red.MISSION),
    () => void Red.openred.add(UIEnums.DAILY),
    () => Red.uiShow(UIEnums.DAILY),
  ],
  [
    'Penglai, once a game day',
    red(Red.XUNXIAN),
    () => {
      // The click falls on Monday at 5:30. Tuesday at 5:00 is a new game day and lights the badge,
      // though less than 24 hours have passed; 4:59 still belongs to Monday.
      at(0, 5, 30)
      platform.storage.set('penglaiClickTime', `${user.servertime}`)
      at(1, 5)
    },
    () => at(1, 4, 59),
  ],
  [
    'a tower that is new today',
    red(Red.RACETOWER2),
    () => at(1, 4, 59),
    () => platform.storage.set(`raceTower301${user.uId}`, '1'),
  ],
  [
    'no tower on other days',
    red(Red.RACETOWER2),
    () => {
      // The server's flag stays up throughout, so it is the day that puts the badge out.
      say(Red.RACETOWER2)
      at(0, 5)
    },
    () => at(1, 5),
  ],
  [
    'stamina for the labyrinth',
    red(Red.HUNDUN),
    () => hold({ 173: 1 }),
    () => {
      ChaosLabyrinthModel.isEntered = true
    },
  ],
  [
    'the arena, until its window was open',
    red(Red.COMPETITION),
    () => say(Red.ARENA),
    () => {
      Red.isClickArenaRed = true
    },
  ],
  [
    'escorts, in their hours',
    red(Red.WORLDMAP),
    () => {
      say(Red.ESCORTENDREWARD)
      // The reward's flag alone isn't enough: at 22:00 it is still set and the badge is dark.
      at(0, 12)
    },
    () => at(0, 22),
  ],
  [
    'a free attack, until one is under way',
    red(Red.WORLDMAP),
    () => say(Red.WORLDSTRONGHOLD_FREE_BATTLE),
    () => {
      WorldMapScene.instance.strongholdAckNum += 1
    },
  ],
  [
    'herbs for a prescription that is known',
    red(Red.GUILDALCHEMY),
    () => {
      hold({ 91001: 2 })
      // State 1 lights the badge and state 2 doesn't, with the same two herbs in the bag.
      player({ panaceaPrescriptMap: { 1: { state: 1 } } })
    },
    () => player({ panaceaPrescriptMap: { 1: { state: 2 } } }),
  ],
  [
    'totems, until they were seen',
    red(Red.ENHANCEMAIN),
    () => hold({ 214: 10, 215: 2 }),
    () => SceneModel.heroRaceTypeArr.forEach(Red.setRaceTotemShowedMap),
  ],

  // Activities
  [
    "an activity's flag has another number",
    red(Red.WELFARE),
    () => {
      say(4321)
      // The flag counts through an activity in the player's list: 6001 is looked up under its
      // redTipId, 4321.
      player({ activityInfoList: [{ id: 6001, openTime: 0, endTime: 0, closeTime: 0, clearTime: 0 }] })
    },
    () => {
      activity.redTipId = 0
    },
  ],
  [
    "beginner's packs, until all are bought",
    red(Red.DISCOUNTACT),
    () => say(1001),
    () => {
      // Each gift is entered as bought as often as its limit allows. The server's flag is still
      // set, so it can't light the badge by itself.
      const all = Object.values(data.newBagDB).map(gift => [gift.id, gift.limitQuantity])
      user.comActivityInfoMap = { ...hall, buyNumMap: Object.fromEntries(all) }
    },
  ],
  [
    'rewards for sharing, on official channels',
    red(Red.RESOURCES),
    () => {
      say(152)
      Global.platform = new Official()
    },
    () => {
      // afterEach doesn't touch the platform, so this also keeps the official channel from the
      // cases that follow.
      Global.platform = new PlatformBase()
    },
  ],
  [
    'the next step of an offer is free',
    red(Red.LIMITGIFT),
    () => player({ tlgMap: { 1: { id: 1, giftId: 9, buyNum: 0, endTime: user.servertime + 1 } } }),
    () => player({ tlgMap: { 1: { id: 1, giftId: 9, buyNum: 1, endTime: user.servertime + 1 } } }),
  ],
  [
    'nothing while the feature is closed',
    red(Red.SHOP),
    () => say(Red.SHOP),
    () => Object.assign(data.FunctionUnlockDB[9]!, { condition: [1], parameter: [99] }),
  ],
])('%s', (_, shows, on, off) => {
  on()
  // Without this first check, a badge that can't light up at all would pass the second one.
  expect(shows()).toBe(true)
  off()
  expect(shows()).toBe(false)
})
