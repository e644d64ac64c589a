import { DBMgr } from '#managers/DBMgr.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'

/** Rewards for clearing the chapters of the main line. */
export class ZandorActivityModel {
  static readonly instance = new ZandorActivityModel()

  /** Rewards that were claimed; absent until the server told them. */
  rewaredMap: ById<boolean | number> | undefined

  isAllGet(): boolean {
    const claimed = this.rewaredMap ?? {}
    return (
      Object.keys(claimed).length > 0 && Object.values(DBMgr.data.activityClearanceDB).every(({ id }) => claimed[id])
    )
  }
}

onOtherPlayer(() => {
  ZandorActivityModel.instance.rewaredMap = undefined
})
