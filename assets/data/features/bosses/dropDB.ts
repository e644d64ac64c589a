/*
 * Joins the boss modes' drops and adds what the stamina box holds.
 */
import type { DropRow } from '#db/dropDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { labyrinthDrops, STAMINA_BOX } from './labyrinth.ts'
import { areaDrops } from './secretArea.ts'

export const rows: DropRow[] = [
  { id: STAMINA_BOX, droptype: 5, itemid: [[ItemEnums.SHENYU, 1]] },
  ...labyrinthDrops,
  ...areaDrops,
]
