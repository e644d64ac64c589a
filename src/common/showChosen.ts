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

const CHOSEN_TAB = { frame: 'dk_common_cebian1', color: '#fff5e6', outline: '#a07756' }
const OTHER_TAB = { frame: 'dk_common_cebian', color: '#e1f3ff', outline: '#406d7d' }

/** Shows a tab at a window's edge as the chosen one or as one of the others. */
export function showSideTab(button: Node, labelName: string, isChosen: boolean): void {
  const { frame, color, outline } = isChosen ? CHOSEN_TAB : OTHER_TAB
  const label = button.need(labelName, Label)
  button.need('', Sprite).src = `ui/public#${frame}`
  label.node.color = color
  label.outline = outline
}
