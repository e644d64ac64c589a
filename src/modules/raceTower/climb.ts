import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { previewHolders } from '#modules/guixu/holders.ts'
import { keepGains } from '#scene/modes/requests.ts'
import { RaceTowerModel } from './RaceTowerModel.ts'
import { type Floor, floorsPerDay } from './rules.ts'

/** A sweep is reported as a victory in which nobody has struck. */
const NOTHING_DONE = {
  damage: 0,
  eliminateNum: 0,
  oneEliminateNum: 0,
  twoEliminateNum: 0,
  lordNum: 0,
  monumentNum: 0,
}

/** Lets the player line up for a floor, if he may still clear one today. */
export function challengeFloor(floor: Floor): void {
  const { id, pagodaId, sceneImage: bg } = floor
  if (RaceTowerModel.todayPassStorey(pagodaId) >= floorsPerDay()) {
    TipMgr.langTip(2120 /* 今日通关层数已达上限 */)
    return
  }
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: RaceTowerModel.getTeamType(pagodaId),
    bg,
    enemyInfo: previewHolders(floor, DBMgr.data.RacePagodaDB[pagodaId]?.name ?? ''),
    raceTowerChapter: id,
    cb: () => {
      UIMgr.hide(UIEnums.RACETOWER)
      // the fight writes into what it is handed
      SceneModel.raceTower = { ...floor }
      SceneModel.checkpoint = 0
      MsgMgr.emit('STARTGAME')
    },
  })
}

export function sweepFloor({ pagodaId }: Floor, cleared: () => void, refused: () => void): void {
  const before = { lv: UserModel.instance.userLv, exp: UserModel.instance.userExp }
  Http.send(
    14202,
    { isWin: true, pagodaId, challengeEndInfo: NOTHING_DONE },
    reply => {
      keepGains(reply, before)
      TipMgr.modifyRewardDataTip(reply.rewardMap, reply.shareResult)
      cleared()
    },
    1,
    refused,
  )
}
