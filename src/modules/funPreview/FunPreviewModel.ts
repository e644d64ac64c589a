import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'

export type Preview = Row<'FunctionPreviewDB'>

export interface PreviewData {
  /** By preview; a `state` above 0 says that the reward for its tasks is claimed. */
  activityPreviewMap: ById<{ state: number }>
  taskFunctionPreviewMap: ById<{ progress: number }>
  /** The previews whose box is opened. */
  unlockRewardList: number[]
}

type Gain = { reward: ById<number>; shareResult?: GainResult }

declare module '#types' {
  interface Messages {
    14100: { ask: object; answer: PreviewData }
    /** Claims the reward for a preview's tasks, and opens its box. */
    14101: { ask: { id: number }; answer: Gain & Omit<PreviewData, 'taskFunctionPreviewMap'> }
    14102: { ask: { configId: number }; answer: Gain & Pick<PreviewData, 'unlockRewardList'> }
  }
}

/** The kind of a feature's condition that asks for the stars of a hero. */
const HERO_STARS = 4

/** The features that are announced before they open. All data lasts only while their window is open. */
export class FunPreviewModel {
  static rspdData: PreviewData | undefined
  static dataListArr: Preview[] = []
  static curTabIdx = 0

  static get curFunctionPreviewTb(): Preview | undefined {
    return this.dataListArr[this.curTabIdx]
  }

  static getNextUnlockPreviewTb(): Preview | undefined {
    return DBMgr.functionPreviewArr.find(
      ({ id, functionDisplay }) => functionDisplay === 1 && !this.isOpenFunPreview(id),
    )
  }

  static isOpenFunPreview(id: number): boolean {
    const feature = DBMgr.data.FunctionPreviewDB[id]?.functionID ?? 0
    const needsHero = feature === Feature.PILLS && DBMgr.data.FunctionUnlockDB[feature]?.condition.includes(HERO_STARS)
    return needsHero ? SceneModel.hasHeroWithXStar() : SceneModel.funOpen(feature)
  }

  static progressOf(task: number): { progress: number; target: number } {
    const [first, second = first] = DBMgr.data.TaskDB[task]?.parameter ?? []
    return { progress: this.rspdData?.taskFunctionPreviewMap?.[task]?.progress ?? 0, target: int(second) }
  }

  static isAchievedAllTask(id: number): boolean {
    const tasks = DBMgr.data.FunctionPreviewDB[id]?.task ?? []
    return tasks.map(task => this.progressOf(task)).every(({ progress, target }) => progress >= target)
  }

  static isClaimed(id: number): boolean {
    return (this.rspdData?.activityPreviewMap?.[id]?.state ?? 0) > 0
  }

  static isCanGetBoxReward(id: number): boolean {
    return this.isOpenFunPreview(id) && !this.rspdData?.unlockRewardList?.includes(id)
  }

  static isTabRedPoint(id: number): boolean {
    const isListed = this.rspdData !== undefined && this.dataListArr.some(preview => preview.id === id)
    return isListed && this.isOpenFunPreview(id) && !this.isClaimed(id) && this.isAchievedAllTask(id)
  }

  static isReached({ level }: Preview): boolean {
    return UserModel.instance.userLv >= level
  }

  static dataListSort(a: Preview, b: Preview): number {
    return a.id - b.id
  }

  /**
   * Lists the previews up to the first one above the player's level, and any later one that is open already. The chosen one
   * stays chosen.
   */
  static setData(data: PreviewData): void {
    const chosen = this.curFunctionPreviewTb
    const all = DBMgr.functionPreviewArr.toSorted(this.dataListSort)
    const firstLocked = all.findIndex(preview => !this.isReached(preview))
    const rank = (preview: Preview) =>
      this.isClaimed(preview.id) ? 2 : this.isReached(preview) || this.isOpenFunPreview(preview.id) ? 0 : 1
    this.rspdData = data
    this.dataListArr = all
      .filter(({ id }, index) => firstLocked < 0 || index <= firstLocked || this.isOpenFunPreview(id))
      .sort((a, b) => rank(a) - rank(b))
    this.curTabIdx = chosen ? Math.max(0, this.dataListArr.indexOf(chosen)) : 0
  }

  static clear(): void {
    this.rspdData = undefined
    this.dataListArr = []
    this.curTabIdx = 0
  }
}

onReturnToLogin(() => FunPreviewModel.clear())
