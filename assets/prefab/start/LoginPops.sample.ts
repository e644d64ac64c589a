/*
 * Shows the login pops one at a time by making them active, since they all start hidden.
 */
import { Label, type Node } from '#engine'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import type { Sample } from '#src/dev/sample.ts'
import { StartPop } from '#src/StartPop.ts'

const cases: Record<string, (root: Node) => void> = {
  age: root => show(root, 'agetip'),
  'real name': root => show(root, 'realname'),
  limit: root => show(root, 'tip', IndulgeMgr.tip3),
  'test account': root => show(root, 'fxlogin'),
  question: root => show(root, 'alert', StartPop.nettip1),
}

/**
 * Words are given for the pops whose lb text is empty in the layout; the others bring their own
 * texts and are left as they are.
 */
function show(root: Node, name: string, words?: string): void {
  const pop = root.need(name)
  pop.active = true
  if (words) pop.need('lb', Label).text = words
}

export default Object.entries(cases).map(([name, after]): Sample => ({ name, after }))
