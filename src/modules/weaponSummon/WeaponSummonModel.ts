import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'

const ORANGE = 5

export class WeaponSummonModel {
  /** Wishes and pool as the server told them; patches keep them current. */
  static rspdData: object | undefined

  /** Those of some items that are orange artifacts. */
  static getNewWeaponList(items: readonly number[] = []): number[] {
    return items.filter(id => {
      const row = DBMgr.data.itemsDB[id]
      return row?.type === ItemTypeEnums.WEAPON && row.quality === ORANGE
    })
  }
}

offerForPatches(14401, () => WeaponSummonModel.rspdData)
onOtherPlayer(() => {
  WeaponSummonModel.rspdData = undefined
})
