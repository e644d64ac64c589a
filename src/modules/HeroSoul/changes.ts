import { Label, type Node, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { fillRows } from '#utils/fillRows.ts'
import type { Spent } from './events.ts'
import { countBadge, subValueText, writeColored } from './looks.ts'

// What the result windows of enhancing share.

const COLOR = { RAISED: '#97da40', PLAIN: '#cdcdcd' }

/** Fills a `<SpentRow>` with the sum of some spendings. */
export function showSpent(row: Node, spendings: readonly Spent[], format = DBMgr.formatNum): void {
  const total = (item: number) => format(spendings.reduce((sum, spent) => sum + (spent[item] ?? 0), 0))
  row.need('spar/num', Label).text = total(ItemEnums.SOULSPAR)
  row.need('coin/num', Label).text = total(ItemEnums.COIN)
}

/** Fills a `<ChangeRow>`. Without `after` there is one value and no arrow. */
export function showChange(row: Node, name: string, value: string, after?: string, color = COLOR.PLAIN): void {
  row.need('name', Label).text = name
  writeColored(row.need('value', Label), value, color)
  row.need('arrow').active = after !== undefined
  row.need('after', Label).text = after ?? ''
}

/** Fills a column of `<ChangeRow>`s with what became of a soul's sub attributes. */
export function showSubChanges(rows: Node, before: SoulRecord, now: SoulRecord, badges?: string): void {
  fillRows(rows, now.subAttrList, (row, key) => {
    const [name, value] = [DBMgr.getLang(key), subValueText(now, key)]
    const isNew = !before.subAttrList.includes(key)
    const [newMark, dot] = row.children
    if (newMark && dot) [newMark.active, dot.active] = [isNew, !isNew]
    row.need('badge', Sprite).src = countBadge(now.subAttrMap[key], badges)
    if (isNew) showChange(row, name, value, undefined, COLOR.RAISED)
    else if (before.subAttrMap[key] === now.subAttrMap[key]) showChange(row, name, value)
    else showChange(row, name, subValueText(before, key), value)
  })
}
