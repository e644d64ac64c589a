import { daoyunTeams } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RealmBossRecord } from '../chaosLabyrinth/events.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import type { RealmBoss } from './rules.ts'

/** What the tips and the formation editor are told of a boss. */
export function bossRecordOf({ rewardDb, heroMap }: RealmBoss): RealmBossRecord {
  return { ...rewardDb, bossInfo: heroMap, daoyun: true }
}

export function editTeams(boss: RealmBoss, cb: () => void): void {
  const { rewardDb, infoDb, heroMap } = boss
  const teamList = daoyunTeams[rewardDb.copyId]
  if (!teamList || !infoDb) return
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: teamList[0],
    isMulti: true,
    bg: rewardDb.sceneImage,
    enemyInfo: { name: infoDb.bossName, heroMap, battlePower: rewardDb.BattlePower },
    teamList,
    daoyun: { rewardDB: bossRecordOf(boss), infoDB: infoDb },
    cb,
  })
}

export function startRealmFight({ rewardDb, hp }: RealmBoss): void {
  if (SceneModel.istrusteeship(true)) return
  SceneModel.daoyun = { ...rewardDb, hp }
  SceneModel.isNewOperation = DaoyunModel.stageId === SHARED_STAGE
  MsgMgr.emit('STARTGAME')
}

/** In this stage of the event the players stand around the beast, and both teams strike it from its sides. */
export const SHARED_STAGE = 2
