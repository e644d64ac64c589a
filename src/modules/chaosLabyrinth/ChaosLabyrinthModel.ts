import { Stage } from '#common/claims.ts'
import type { Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { bandOf } from '#utils/rankBands.ts'
import { float } from './float.ts'
import type { LabyrinthRecord } from './messages.ts'
import { isStageOpen, stagesOf, staminaCeiling, starBoxes } from './rules.ts'

export const RankKind = { GROUP: 0, WORLD: 1 } as const
const BADGE_FLOAT_PIXELS = 7

export class ChaosLabyrinthModel {
  /** The labyrinth's state as the server told it; patches keep it current. */
  static rspdData: LabyrinthRecord | undefined
  /** The part that the stage screen shows. */
  static curCopyId: number | undefined
  /** Its window was open in this run. */
  static isEntered = false
  /** Rewards of the last quick run that came double: the first ones of its list. */
  static dualItemMap: ById<number> = {}
  static dualCount = 0
  /** Rewards of the last first victory. */
  static firstItemMap: ById<number> = {}
  /** Set while the way back from a fight to the stage screen is pending. */
  static backState: 'fightEnd' | null = null
  /** The index of the difficulty at which the stage screen opens next; -1 for the first that isn't cleared. */
  static enterLayerIdx: number | null = null

  static rqstData(done?: () => void): void {
    Http.send(12307, {}, reply => {
      this.rspdData = reply
      done?.()
    })
  }

  /** Whether there is as much stamina as comes back by itself. */
  static isFUllItem(): boolean {
    return stamina() >= staminaCeiling()
  }

  /** Whether there is some, but less. */
  static isHasItem(): boolean {
    return stamina() > 0 && !this.isFUllItem()
  }

  /** The highest difficulty that is cleared in a copy. */
  static getPassMaxHandle(copyId: number): number {
    return this.rspdData?.copyMap[copyId]?.maxHarder ?? 0
  }

  static configMaxHarder(copyId: number): number {
    return stagesOf(copyId).length
  }

  static getStarCount(stageId: number): number {
    return this.rspdData?.clMap[stageId]?.length ?? 0
  }

  static isHasStar(stageId: number, star: number): boolean {
    return this.rspdData?.clMap[stageId]?.includes(star) ?? false
  }

  static getGroupRanking(copyId: number): number {
    return this.rspdData?.copyToRankMap[copyId] ?? 0
  }

  static isUnlockCheckpoint(copyId: number, stageId: number): boolean {
    const stage = DBMgr.row('ChaosLabyrinthCopyRewardDB', stageId)
    return stage !== undefined && isStageOpen(stage, this.getPassMaxHandle(copyId))
  }

  static isCopyUnLock(copyId: number, showTip = false): boolean {
    const copy = DBMgr.row('ChaosLabyrinthCopyDB', copyId)
    return copy !== undefined && SceneModel.funOpen(copy.unlock, showTip)
  }

  /** Whether a star box of the copy can be claimed. */
  static isCopyStarReward(copyId: number): boolean {
    const copy = DBMgr.row('ChaosLabyrinthCopyDB', copyId)
    if (!copy || !this.isCopyUnLock(copyId)) return false
    return starBoxes(copy, this.rspdData?.copyMap[copyId]).includes(Stage.CLAIMABLE)
  }

  static getRankReward(copyId: number, rank: number, kind: number): Pair[] | undefined {
    return bandOf(rankBands(copyId, kind), rank)?.reward
  }

  /** Lets a badge float for good. */
  static runDoubleImgAction(node: Node): void {
    float(node, BADGE_FLOAT_PIXELS)
  }
}

export function rankBands(copyId: number, kind: number) {
  const bands = kind === RankKind.GROUP ? DBMgr.chaosLabyrinthGroupRankRewardMap : DBMgr.chaosLabyrinthRankRewardMap
  return bands[copyId] ?? []
}

export function stamina(): number {
  return UserModel.instance.getItemNum(ItemEnums.SHENYU)
}

offerForPatches(
  12307,
  () => ChaosLabyrinthModel.rspdData,
  patch => {
    if (!patch.copyMap) MsgMgr.emit('CHAOSLABYRINTHDUALNUMCHANGE')
  },
)
onOtherPlayer(() => {
  ChaosLabyrinthModel.rspdData = undefined
  ChaosLabyrinthModel.backState = null
  ChaosLabyrinthModel.enterLayerIdx = null
})
