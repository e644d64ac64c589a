import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UserModel } from '#model/UserModel.ts'
import { HOUYI, openFor, smith } from '#src/dev/artifacts.ts'
import type { Sample } from '#src/dev/sample.ts'

const LIT = [201, 202, 203, 204, 205, 301, 302, 303, 304, 305, 306, 307, 308]

function sample(name: string, lit: number[], ...taps: string[]): Sample {
  return {
    name,
    player: smith,
    open() {
      UserModel.instance.heroTotemsUpMap[HOUYI] = Object.fromEntries(
        lit.map(totemsUpId => [totemsUpId, { totemsUpId }]),
      )
      openFor(UIEnums.TOTEM, 'TOTEM')
    },
    after(root) {
      for (const path of taps) sendTouch(root.need(path))
    },
  }
}

export default [
  sample('new', []),
  sample('grown', LIT),
  sample('hole', LIT, 'tuteng/tutengxianshi3/bg2'),
  sample('waiting', [], 'tuteng/tutengxianshi3/bg3', 'tuteng/tutengxianshi1/img/hole3'),
] satisfies Sample[]
