import type { LoginSnapshot } from '#model/LoginSnapshot.ts'
import type { Feature } from './handlers.ts'
import { setMainHeroes } from './heroes.ts'
import { fillDefaults } from './json.ts'
import { infoOf, type PlayerRecord } from './Player.ts'
import type { Notes, Replies } from './types.ts'

/** Kuafu, Jingwei and Nüjiao lead whoever else joins them. */
const FIRST_HEROES = [1004, 1003, 1007]

/** What every traveller sets out with, by item: some money, ten calls for a hero, clothes and swords for three, and gifts. */
const STARTING_ITEMS = {
  40001: 5000,
  3: 20_000,
  4: 600,
  5: 10,
  // nobody can pay with money here
  212: 1000,
  7002: 1,
  7015: 1,
  11102: 3,
  11202: 3,
  11302: 3,
  11402: 3,
  20500: 5,
  31003: 10,
}

/** A role on its first day, before `completePlayer` has given it its heroes and the features' state. */
export function newPlayer(uId: number, sId: number, openId: string, now: number): PlayerRecord {
  const login: LoginSnapshot = {
    uId,
    gameSessionKey: '',
    systemTime: now,
    newUser: true,
    registerTime: now,
    lastLogoutTime: 0,
    loginAdditionInfo: {
      baseInfo: {
        name: `道友${uId}`,
        sId,
        userLv: 1,
        userExp: 0,
        userPic: 15,
        userHeadsFrame: 0,
        userHeadsFrameExt: '',
        headTitle: 0,
        headModel: '1',
        guideNum: 0,
        guidePlotNum: 0,
      },
      changeNameNum: 0,
      openServerTime: Math.floor(now / 1000),
      tianDaoId: 0,
      heroMap: {},
      mainHeroList: [],
      weaponMap: {},
      weaponRefitMap: {},
      heroEquipMap: {},
      heroFormationMap: {},
      occupSkillMap: {},
      soulMap: {},
      heroSoulMap: {},
      heroTotemsUpMap: {},
      itemEquipMap: {},
      itemEquipAffixMap: {},
      ornamentsMap: {},
      epicExploitLv: 0,
      maxEpicExploitId: 0,
      itemNumMap: { ...STARTING_ITEMS },
      gubaoMap: {},
      gubaoSkillMap: {},
      activeGubaoMap: {},
      creaturStarMap: {},
      creaturFeedMap: {},
      creaturSkillMap: {},
      teamMap: {},
      mainLineInfoResult: { maxCheckpointId: 0, awardIdList: [], boxAwardIdList: [] },
      globalMaxCheckpointId: 0,
      maxStorey: 0,
      tgId: 0,
      tgMap: {},
      blList: [],
      paintingActivaList: [],
      tDInfoResult: { taskDispatchMap: {}, freeRefreshNum: 0 },
      callTotalNum: 0,
      callIntegral: 0,
      freeRecallNum: 0,
      guaranteeProMap: {},
      slefMember: null,
      gLv: 0,
      payTotalNum: 0,
      payVipTime: 0,
      rechargeMap: {},
      monthResidueDay: 0,
      signInList: [],
      activityInfoList: [],
      tlgMap: {},
      panaceaPrescriptMap: {},
      redTipList: [],
    },
  }
  return { uId, sId, openId, replies: { 10001: login } as Replies, notes: {} as Notes }
}

/** Gives a new role, or one that an older version saved, whatever it lacks. */
export function completePlayer(record: PlayerRecord, features: readonly Feature[]): PlayerRecord {
  const info = infoOf(record)
  fillDefaults(record.replies, newPlayer(record.uId, record.sId, record.openId, Date.now()).replies)
  for (const feature of features) {
    fillDefaults(record.notes, feature.notes)
    fillDefaults(record.replies, feature.replies)
    fillDefaults(info, feature.info)
  }
  if (!info.mainHeroList?.length) setMainHeroes(info, FIRST_HEROES)
  return record
}
