import { smallIconOf } from '#common/costs.ts'
import { Label, type Node, Sprite } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'

/** Fills a `<EventPurses>`; slots without a currency are hidden. */
export function showPurses(purses: Node, items: readonly Num[]): void {
  for (const [index, slot] of purses.children.entries()) {
    const item = items[index]
    slot.active = item !== undefined
    if (item === undefined) continue
    slot.need('icon', Sprite).src = smallIconOf(item)
    slot.need('label', Label).text = UserModel.instance.getItemNumFormat(item)
  }
}

/** The plus beside each currency leads to its sources. */
export function bindPurses(purses: Node, items: readonly Num[], isFree = () => true): void {
  for (const [index, item] of items.entries()) {
    purses.find(`item${index}/add${index}`)?.on('touchend', () => isFree() && TipMgr.itemWay(item))
  }
}
