import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import type { UIEnums } from '#enums/UIEnums.ts'

// Builders of the rows of `ItemsGetWayDB`.

export const usual = {
  functionId: 0,
  activeId: 0,
  droptype: '',
  droptype1: [],
  droptype2: [],
  closeJudge: 0,
  guide: [],
}

/** Leads to a window, at one of its pages if one is given. */
export function place(id: number, desc: string, functionId: number, window: UIEnums, page?: number): ItemsGetWayRow {
  const droptype = window.replace('prefab/', '') + (page ? `_${page}` : '')
  return { ...usual, id, type: 1, desc, functionId, droptype }
}

/** Buys a row of `ShopDB` on the spot. */
export function purchase(id: number, goods: number, desc = '仙玉购买（今日剩余{}/{}）'): ItemsGetWayRow {
  return { ...usual, id, type: 4, desc, droptype2: [goods] }
}
