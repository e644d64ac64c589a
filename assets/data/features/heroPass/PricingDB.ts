/*
 * Prices the hero pass; `passPrice` is exported by itself because the activity needs its id.
 */
import * as Get from '../../mainLine/loot.ts'
import { pricing } from '../../products.ts'

export const passPrice = pricing(57_200, '英雄战令', 68, [Get.jade(680)])

export const rows = [passPrice]
