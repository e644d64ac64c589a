/*
 * Sends the requests that sweep, crush or fight a stage. For a sweep or crush the reply brings the
 * result: the gains are kept, the rewards shown and the caller told. A fight goes through the
 * line-up window first and is ordered only from that window's callback.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { DungeonType } from '#scene/modes/reports.ts'
import { keepGains, pairsToMap } from '#scene/modes/requests.ts'
import type { Dungeon, DungeonRecord, DungeonStage } from './rules.ts'

const levelNow = () => ({ lv: UserModel.instance.userLv, exp: UserModel.instance.userExp })
const highestStage = ({ maxCheckpointId }: DungeonRecord) => DBMgr.row('CopyEverydayCheckpointsDB', maxCheckpointId)

export function sweepDungeon(dungeon: Dungeon, isFree: boolean, swept: (record: DungeonRecord) => void): void {
  // Read before sending, so that keepGains gets the level and experience from before the reply.
  const before = levelNow()
  Http.send(10117, { copyId: dungeon.id }, reply => {
    const reward = highestStage(reply.copyDaily)?.clearanceReward ?? []
    keepGains(reply, before)
    TipMgr.modifyRewardDataTip(reward, undefined, 1, SceneModel.gubaoMarkupType.DAILYCOPY)
    swept(reply.copyDaily)
    const [type, kind] = [DungeonType.dailyDungeon, isFree ? '0' : '1'] as const
    // Only the first cost entry is reported, the same one whose price the window shows; a free
    // sweep reports none.
    const cost = pairsToMap(isFree ? [] : dungeon.consume.slice(0, 1))
    SceneModel.postEnter(type, kind, dungeon.id, dungeon.name)
    SceneModel.postFight(type, [TeamEnums.PVE], kind, dungeon.id, dungeon.name, true, 0, 0)
    SceneModel.postMopUp(type, reply.copyDaily.maxCheckpointId, Number(isFree), cost, pairsToMap(reward))
  })
}

export function crushStage(copyId: number, ended: (isCleared: boolean) => void): void {
  const before = levelNow()
  Http.send(
    10119,
    { copyId },
    reply => {
      keepGains(reply, before)
      // The record in the reply already counts the crushed stage, so its highest stage is the one
      // whose first reward is due.
      const rewards = SceneModel.modifyRewardData(highestStage(reply.copyDaily)?.firstClearanceReward)
      UIMgr.dispatch(UIEnums.EASYCRUSHING, 'EASYCRUSHING', rewards)
      ended(true)
    },
    0,
    () => ended(false),
  )
}

/** Lets the player line up for a stage; `started` follows once its fight is ordered. */
export function challengeStage(stage: DungeonStage, started: () => void): void {
  const { id, name, battlePower, scenebuff, rankstext, sceneImage } = stage
  // The line-up window gets its own copy of the formation, so no change made there can reach the
  // table row.
  const heroMap = structuredClone(stage.MonsterinFormation)
  const enter = () =>
    Http.send(10115, { copyId: stage.copyEverydayId }, () => {
      // The fight writes its result into the stage.
      SceneModel.copy = { ...stage }
      // The scene's stage and checkpoint are set before the event goes out, so its listeners find
      // them in place.
      SceneModel.checkpoint = 0
      MsgMgr.emit('STARTGAME')
      started()
    })
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: TeamEnums.PVE,
    jobs: { scenebuff, desc: rankstext },
    bg: sceneImage,
    enemyInfo: { name, heroMap, battlePower, form: UIEnums.DAILYCOPY, formid: id },
    cb: enter,
  })
}
