/*
 * Tells players where to get items: two purchases, whose ids match goods in the pvp `ShopDB`, and
 * two places to visit.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { place, purchase } from '../../itemWays.ts'

export const rows = [
  purchase(54001, 54001),
  purchase(54002, 54002),
  place(54003, '群仙斗法', Feature.COMPETITION, UIEnums.COMPETITION),
  place(54004, '药兽峡谷护送', Feature.ESCORT, UIEnums.ESCORT),
]
