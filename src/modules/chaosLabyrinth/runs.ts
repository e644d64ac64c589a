/*
 * Takes a stage through a fight, an instant kill or a sweep. A fight goes in two steps: enterFight
 * leaves the stage and copy in SceneModel and opens the formation editor, and realEnter, its
 * callback, builds the fight from them. The other two send a request and, on the answer, first
 * take over the player's level and the loot in Model, then show the rewards.
 */
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { chaosTeams } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RewardRow } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { DungeonType } from '#scene/modes/reports.ts'
import { infoOfStage } from './bossInfo.ts'
import { ChaosLabyrinthModel as Model } from './ChaosLabyrinthModel.ts'
import { type LabyrinthStage, runCost } from './rules.ts'

// The three ways through a stage: a fight, an instant kill, a sweep. Their rewards show even if the screen has closed.

const eachSoulAlone = (items: ById<number>) => Tool.splitSameItems(Tool.mergeSameItems(items), ItemTypeEnums.SOUL)

/**
 * The answer carries the new totals, so they replace the old values and are not added.
 */
function keepLevel({ userLv, userExp }: { userLv: number; userExp: number }): void {
  Object.assign(UserModel.instance, { userLv, userExp })
}

export function enterFight(stage: LabyrinthStage, copy: Row<'ChaosLabyrinthCopyDB'>): void {
  // May be undefined; the editor is then opened without the `hundun` part.
  const info = infoOfStage(stage)
  // realEnter takes no arguments and reads the stage and copy from here. They are not cleared
  // after the start, which lets another try use them again.
  SceneModel.hundunTempData = { chaosLabyrinthCopyRewardTb: stage, chaosLabyrinthCopyTb: copy }
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: chaosTeams[copy.copyId],
    bg: stage.sceneImage,
    enemyInfo: { name: copy.bossName, heroMap: stage.bossInfo, battlePower: stage.BattlePower },
    cb: realEnter,
    hundun: info && { chaosLabyrinthCopyRewardTb: stage, chaosLabyrinthBossInfoTb: info },
  })
}

/** Starts the fight for which the formation editor was opened; another try after a defeat comes here too. */
export function realEnter(): void {
  // Nothing to start if no stage has been set.
  if (!SceneModel.hundunTempData) return
  const { chaosLabyrinthCopyRewardTb: stage, chaosLabyrinthCopyTb: copy } = SceneModel.hundunTempData
  // A copy of the row with the name added, so the shared table row stays unchanged.
  SceneModel.chaosLabyrinth = {
    ...stage,
    enterName: copy.copyName + DBMgr.getLang(1580 /* 第…层 */, Tool.numberToChinese(stage.harder)),
  }
  SceneModel.jumpData = undefined
  // Counts from 0: difficulty 5 is stored as 4.
  Model.enterLayerIdx = stage.harder - 1
  // Emitted last, so that listeners find the scene and layer already set.
  MsgMgr.emit('STARTGAME')
}

/** `shown` is called once the rewards have been seen and the record is current. */
export function killInstantly({ id }: LabyrinthStage, shown: (wasFirstClear: boolean) => void): void {
  Http.send(12315, { id }, reply => {
    const first = reply.firstItemMap ?? {}
    keepLevel(reply)
    Model.firstItemMap = first
    if (reply.rewardItemMap) {
      // The two maps are joined without merging, so an item in both gets two rows, the first-clear
      // one after the other.
      const rewardList = [reply.rewardItemMap, first]
        .flatMap(items => Object.entries(items))
        .map(([item, count]): RewardRow => [Number(item), count])
      // The record is fetched anew once the reward window calls back, and only then is `shown`
      // told whether there were first-clear items.
      const cb = () => Model.rqstData(() => shown(Object.keys(first).length > 0))
      UIMgr.dispatch(UIEnums.EASYCRUSHING, 'EASYCRUSHING', { rewardList, cb })
    }
    // This refresh does not wait for the reward window to close.
    Model.rqstData(() => MsgMgr.emit('CHAOSLABYRINTHDUALNUMCHANGE'))
  })
}

export function sweep({ id }: LabyrinthStage, runs: number): void {
  Http.send(12312, { id, num: runs }, reply => {
    // Double drops come first and plain ones second; a missing map counts as empty.
    const [double = [], plain = []] = [reply.dualItemMap, reply.rewardItemMap].map(items => eachSoulAlone(items ?? {}))
    const all = [...double, ...plain]
    keepLevel(reply)
    Model.dualItemMap = reply.dualItemMap ?? {}
    // Tells how many entries at the front of `all` are double drops: with 3 double and 5 plain,
    // the first 3 of 8.
    Model.dualCount = double.length
    TipMgr.modifyRewardDataTip(all, reply.shareResult)
    AttMgr.updateFight()
    // The rewards are merged again because `all` can name an item more than once, and
    // Object.fromEntries keeps only the last count: 2 double and 3 plain of one item would be
    // reported as 3, not 5.
    SceneModel.postMopUp(
      DungeonType.labyrinth,
      id,
      0,
      { [runCost()[0]]: runs },
      Object.fromEntries(Tool.mergeSameItems(all)),
    )
  })
}
