import { Component, Label, type Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { amountText } from '../affixes.ts'
import { attributeName } from '../artifact.ts'
import { type Affix, affixAttribute } from '../rules.ts'

/** The ids of one kind of affix share their tens; the last digit is the column. */
const PER_KIND = 10

/** The table of all affixes, with what each can give at each quality. */
export class AffixList extends Component {
  #isFilled = false

  open(): void {
    if (!this.#isFilled) fillRows(this.need('panel/scrollView/view/content'), affixKinds(), showKind)
    this.#isFilled = true
    this.node.active = true
    this.need('blackBg').once('touchend', () => (this.node.active = false))
  }
}

function affixKinds(): Affix[][] {
  const kinds = new Map<number, Affix[]>()
  for (const affix of Object.values(DBMgr.data.WeaponRefitDB)) {
    const kind = Math.floor(affix.id / PER_KIND)
    kinds.set(kind, [...(kinds.get(kind) ?? []), affix])
  }
  return [...kinds.values()]
}

function showKind(row: Node, affixes: readonly Affix[]): void {
  const [first] = affixes
  if (first) row.need('name', Label).text = `[${first.name}](${attributeName(affixAttribute(first, 0)[0])})`
  for (const affix of affixes) {
    row.need(`a${affix.id % PER_KIND}`, Label).text = affix.valueRange.map(roll => amountText(affix, roll)).join('-')
  }
}
