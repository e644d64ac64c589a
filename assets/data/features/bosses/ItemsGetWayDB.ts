/*
 * Item sources for the boss modes and their items. Ids are counted per table: 53002 here is a
 * source, while the 53002 in its `droptype1` is the box item.
 */
import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { place, purchase, usual } from '../../itemWays.ts'

export const rows: ItemsGetWayRow[] = [
  place(53001, '混沌秘境', Feature.CHAOS_SECRET_AREA, UIEnums.HUNDUN),
  { ...usual, id: 53002, type: 3, desc: '打开神玉匣（拥有{}个）', droptype1: [[53002, 1]] },
  place(53003, '异兽来袭', Feature.SECRET_REALM, UIEnums.DAOYUN),
  { ...place(53004, '世界首领', Feature.WORLD_BOSS, UIEnums.ACTIVITYWORLDBOSS), activeId: 11 },
  purchase(53005, 53001),
]
