/*
 * Fills the floating value line with short, long and partly hidden contents, and freezes it so
 * that it can be looked at.
 */
import { PiaoZiEffect } from '#common/PiaoZiEffect.ts'
import { type Node, stopTweens } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

/** Shows a line and holds it where it can be read. */
function hold(root: Node, fill: (effect: PiaoZiEffect) => void): void {
  fill(root.need('', PiaoZiEffect))
  const tip = root.need('tip')
  // Running tweens would go on changing the scale and opacity set next, so they are stopped first.
  stopTweens(tip)
  Object.assign(tip, { scale: 1, opacity: 255 })
}

export default [
  { name: 'short', after: root => hold(root, line => line.updateView('tongbi', '铜币', '120/分', '135/分')) },
  {
    name: 'long',
    after: root => hold(root, line => line.updateView('yuanbao', '每日挂机经验收益', '1234.5万/分', '2345.6万/分')),
  },
  {
    name: 'value alone',
    after: root =>
      hold(root, line => {
        line.updateView('yuanbao', '门票', '5', '-1')
        // Object.assign goes through setters, so these switches act on the line just filled.
        Object.assign(line, { arrowsShow: false, nameShow: false, prevLblShow: false, curLblColor: '#ff4848' })
      }),
  },
] satisfies Sample[]
