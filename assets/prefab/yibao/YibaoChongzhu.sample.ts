import { type Node, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { openFor, refineTo, smith } from '#src/dev/artifacts.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

function sample(name: string, stars: number, ...taps: string[]): Sample {
  return {
    name,
    player: smith,
    async open(wait) {
      await refineTo(stars, wait)
      openFor(UIEnums.YIBAOCHONGZHU, 'YIBAOCHONGZHU')
    },
    async after(root: Node, wait: Wait) {
      for (const path of taps) {
        sendTouch(root.need(path))
        await wait(1)
      }
    },
  }
}

const choose = ['main/btn_gaizao_yb', 'choice/card2']

export default [
  sample('one', 2),
  sample('two', 4, 'main/citiao2'),
  sample('choice', 2, ...choose),
  sample('success', 2, ...choose, 'choice/btn_zhuling_yb'),
  sample('list', 2, ...choose, 'choice/btn_common_xq'),
] satisfies Sample[]
