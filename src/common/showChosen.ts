import { Label, type Node, Sprite } from '#engine'

/** Writes an entry of a list of pages, the kit's `SideTab`, as the chosen one or as one of the others. */
export function showChosen(label: Label, words: string, isChosen: boolean): void {
  label.text = words
  label.node.color = isChosen ? '#ffffff' : '#524c39'
  const selected = label.node.parent?.need('selected')
  if (selected) selected.active = isChosen
}

/** Shows the kit's `Tab` as the chosen one or as one of the others. */
export function showTab(tab: Node, isChosen: boolean): void {
  tab.need('', Sprite).src = `ui/public#btn_common_neiqiehuan${isChosen ? 2 : 1}`
  tab.need('lb').color = isChosen ? '#ffffff' : '#524c39'
}

/**
 * Shows the kit's `EdgeTab` as the chosen one or as one of the others. Where it has a node with the look of the chosen one,
 * that is named by `marker`.
 */
export function showEdgeTab(tab: Node, labelName: string, isChosen: boolean, marker?: string): void {
  const label = tab.need(labelName, Label)
  if (marker) tab.need(marker).active = isChosen
  else tab.need('', Sprite).src = `ui/public#dk_common_cebian${isChosen ? '1' : ''}`
  label.node.color = isChosen ? '#fff5e6' : '#e1f3ff'
  label.outline = isChosen ? '#a07756' : '#406d7d'
}

/** The same beside a ranking. */
export function showRankTab(tab: Node, labelName: string, isChosen: boolean, marker = 'selectedImg'): void {
  const label = tab.need(labelName, Label)
  tab.need(marker).active = isChosen
  label.node.color = isChosen ? '#ffeccf' : '#dfe2e5'
  label.outline = isChosen ? '#8a4f1c' : undefined
}
