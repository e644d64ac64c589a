/*
 * Four cases for the totem page, made by one helper that sets the lit places, opens the page for
 * the player smith and then taps along a list of paths. Two of them are wrapped in reading, which
 * adds the words expected at certain nodes.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UserModel } from '#model/UserModel.ts'
import { HOUYI, openFor, smith } from '#src/dev/artifacts.ts'
import { reading, type Sample } from '#src/dev/sample.ts'

/**
 * Five ids begin with 2 and eight with 3, matching the 5 and 8 that the case grown expects on btn2
 * and btn1.
 */
const LIT = [201, 202, 203, 204, 205, 301, 302, 303, 304, 305, 306, 307, 308]

function sample(name: string, lit: number[], ...taps: string[]): Sample {
  return {
    name,
    player: smith,
    open() {
      // Turns [201] into { 201: { totemsUpId: 201 } }. The hero's entry is replaced as a whole, so
      // nothing lit by an earlier case remains, and an empty list leaves him with none.
      UserModel.instance.heroTotemsUpMap[HOUYI] = Object.fromEntries(
        lit.map(totemsUpId => [totemsUpId, { totemsUpId }]),
      )
      openFor(UIEnums.TOTEM, 'TOTEM')
    },
    after(root) {
      // Each path is looked up just before its tap, so a later one may point to a node that an
      // earlier tap brought up.
      for (const path of taps) sendTouch(root.need(path))
    },
  }
}

export default [
  sample('new', []),
  reading(
    {
      'rightkuang/xianshi3/btn1/lb_txt2': '8',
      'rightkuang/xianshi3/btn2/lb_txt2': '5',
      'rightkuang/xianshi3/att1': '物防穿透  +90',
      'rightkuang/xianshi3/att2': '暴击伤害提高15%',
      'rightkuang/xianshi3/att3': '攻击  +100',
      'rightkuang/xianshi3/att4': '三消技能的伤害提高4%',
    },
    sample('grown', LIT),
  ),
  reading(
    { 'rightkuang/xianshi1/info': '攻击提高40', 'rightkuang/xianshi1/props/node/count/need': '/20' },
    sample('hole', LIT, 'tuteng/tutengxianshi3/bg2'),
  ),
  sample('waiting', [], 'tuteng/tutengxianshi3/bg3', 'tuteng/tutengxianshi1/img/hole3'),
] satisfies Sample[]
