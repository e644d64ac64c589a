import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { dungeons } from './dungeons.ts'
import { Way } from './tasks.ts'

function place(id: number, desc: string, functionId: number, window: string, activeId = 0): ItemsGetWayRow {
  const droptype = window.replace('prefab/', '')
  return { id, type: 1, desc, functionId, activeId, droptype, droptype1: [], droptype2: [], closeJudge: 0, guide: [] }
}

export const rows = [
  ...dungeons.map(({ name, feature }, index) =>
    place(Way.DUNGEON + index + 1, `历练·${name}`, feature, `${UIEnums.DAILYCOPY}_${index + 1}`),
  ),
]
