/*
 * Opens the rule tip from buttons in different parts of the screen and with texts from one line to
 * thirty rules.
 */
import { Node, stage } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const rule = (i: number) =>
  `${i}、<color=#ffd161>每日</color>可挑战三次，胜利后依照所用回合领取奖励；次数在凌晨五点恢复。`
const rules = (count: number) => Array.from({ length: count }, (_, i) => rule(i + 1)).join('\n')

/** Stands for the button that was tapped. */
function button(x: number, y: number): Node {
  const node = stage.canvas.add(new Node('button'))
  node.place(x, y)
  return node
}

/**
 * The button is made while the list of samples is being built, so its node is already on the
 * canvas before a sample opens.
 */
const tap = (name: string, desc: string, x: number, y: number): Sample => ({
  name,
  event: 'COMMONRULETIP',
  payload: { desc, target: button(x, y) },
})

export default [
  tap('short', '每日凌晨五点刷新。', 560, 300),
  tap('long', rules(30), 560, 300),
  tap('on the left', rules(4), -560, 300),
  tap('below', rules(9), 400, -300),
]
