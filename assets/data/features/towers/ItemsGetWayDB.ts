/*
 * Lists the ways that belong to the towers: four places, each with its feature and its window, and
 * one purchase.
 */
import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { place, purchase } from '../../itemWays.ts'

export const rows: ItemsGetWayRow[] = [
  place(52001, '每日归墟奖励', Feature.GUIXU, UIEnums.GUIXUREWARD),
  purchase(52002, 5),
  place(52003, '种族塔', Feature.RACE_TOWERS, UIEnums.RACETOWERSELECTET),
  place(52400, '昆仑登仙', Feature.KUNLUN, UIEnums.KUNLUNASIMMORTAL),
  place(52701, '蓬莱仙境', Feature.PENGLAI, UIEnums.PENGLAIXIANJING),
]
