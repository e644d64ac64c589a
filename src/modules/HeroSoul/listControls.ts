import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { SoulFilterRecord } from './lists.ts'

// The buttons that both lists of souls have.

export type FilterEvent = 'HEROSOULSORT' | 'HEROSOULBASEFILTER' | 'HEROSOULATTRFILTER' | 'SOULFILTER'

export const FilterFrame = { SMALL: 'dk_paihangbang_xiaoyeqian', CHOSEN: 'dk_paihangbang_xuanzhongyeqian' } as const

/** The row of `ItemsGetWayDB` that leads to the labyrinth. */
const SOUL_SOURCE = 20027

function sortName(key: string): string {
  if (key === 'lv') return DBMgr.getLang(1957 /* 强化等级 */)
  return key === 'time' ? DBMgr.getLang(1958 /* 获取顺序 */) : DBMgr.getLang(1956 /* 品质 */)
}

export function showSortButton(button: Node, { sort, reverse }: SoulFilterRecord): void {
  button.need('lb', Label).text = sortName(sort)
  button.need('dk_shenhun_xiaojiantou').scaleY = reverse ? -1 : 1
}

export function showFilterButton(button: Node, frame: string): void {
  button.need('', Sprite).src = `ui/public#${frame}`
}

/** Opens a sort or filter popup beside its button. */
export function openFilter(event: FilterEvent, button: Node, record: SoulFilterRecord, changed: () => void): void {
  const { x, y } = button
  record.wpos = button.parent?.toWorld(x + button.width / 2, y)
  record.cb = changed
  UIMgr.dispatch(UIEnums[event], event, record)
}

export const goToSoulSource = (): void => UserModel.instance.itemWay(SOUL_SOURCE)
