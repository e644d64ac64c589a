/*
 * Lists the escort and the world map as places where items can be got; `closeJudge` is added to
 * the escort alone.
 */
import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { place } from '../../itemWays.ts'

export const rows: ItemsGetWayRow[] = [
  { ...place(51_001, '护送', Feature.ESCORT, UIEnums.ESCORT), closeJudge: 1 },
  place(51_002, '山海图', Feature.WORLD_MAP, UIEnums.WORLDMAP),
]
