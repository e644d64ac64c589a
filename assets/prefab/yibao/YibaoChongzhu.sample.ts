/*
 * Walks through the recast panels by tapping, since the later ones can be reached only from the
 * main panel. A sample first refines the artifact to the stars it needs, then opens the window,
 * then sends its taps in order.
 */
import { type Node, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { openFor, refineTo, smith } from '#src/dev/artifacts.ts'
import { reading, type Sample, type Wait } from '#src/dev/sample.ts'

function sample(name: string, stars: number, ...taps: string[]): Sample {
  return {
    name,
    player: smith,
    async open(wait) {
      // The stars must be in place before the window opens, because they decide which lines are
      // unlocked: the first at two stars, the second at four.
      await refineTo(stars, wait)
      openFor(UIEnums.YIBAOCHONGZHU, 'YIBAOCHONGZHU')
    },
    async after(root: Node, wait: Wait) {
      for (const path of taps) {
        sendTouch(root.need(path))
        // Gives the panel opened by one tap time to appear before the next path is looked up.
        await wait(1)
      }
    },
  }
}

/**
 * Shared opening steps: recast, then pick the new result.
 */
const choose = ['main/btn_gaizao_yb', 'choice/card2']

export default [
  reading({ 'main/cost/0/num1': '20', 'main/cost/1/num1': '1000' }, sample('one', 2)),
  sample('two', 4, 'main/citiao2'),
  sample('choice', 2, ...choose),
  sample('success', 2, ...choose, 'choice/btn_zhuling_yb'),
  reading(
    {
      'list/panel/scrollView/view/content/0/a1': '6-10',
      'list/panel/scrollView/view/content/0/a2': '12-20',
      'list/panel/scrollView/view/content/0/a6': '108-180',
      'list/panel/scrollView/view/content/1/a3': '240-400',
      'list/panel/scrollView/view/content/2/a1': '0.15%-0.25%',
    },
    sample('list', 2, ...choose, 'choice/btn_common_xq'),
  ),
] satisfies Sample[]
