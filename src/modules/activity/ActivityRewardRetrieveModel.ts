import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'

type Recoverable = Row<'RewardRecoveryDB'>

const KINDS = [1, 2] as const

/** The features whose missed rewards can be had back. */
export class ActivityRewardRetrieveModel {
  /** By kind: those that were open when the lists were first asked for. */
  static #lists: ReadonlyMap<number, readonly Recoverable[]> | undefined

  static getList(type: number): readonly Recoverable[] {
    this.#lists ??= new Map(KINDS.map(kind => [kind, openFeatures(kind)]))
    return this.#lists.get(type) ?? []
  }

  static clear(): void {
    this.#lists = undefined
  }
}

function openFeatures(kind: number): Recoverable[] {
  const rows = Object.values(DBMgr.data.RewardRecoveryDB)
  return rows.filter(({ type, functionID }) => type === kind && SceneModel.funOpen(functionID))
}

onOtherPlayer(() => ActivityRewardRetrieveModel.clear())
