import type { Label } from '#engine'

/** Writes an entry of a list of pages, the kit's `SideTab`, as the chosen one or as one of the others. */
export function showChosen(label: Label, words: string, isChosen: boolean): void {
  label.text = words
  label.node.color = isChosen ? '#ffffff' : '#524c39'
  const selected = label.node.parent?.need('selected')
  if (selected) selected.active = isChosen
}
