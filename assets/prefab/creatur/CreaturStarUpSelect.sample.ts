/*
 * Previews the material picker on top of the star page, with two of four places filled by
 * simulated taps.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { starRow } from '#modules/creatur/rules.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'chosen',
    player,
    async open(wait) {
      UserModel.instance.creaturStarMap[101] = { star: 4 }
      // The star page comes first and gets half a second to open, since the picker is raised over
      // it.
      UIMgr.show(UIEnums.CREATURSTARUP)
      await wait(0.5)
      UIMgr.dispatch(UIEnums.CREATURSTARUPSELECT, 'CREATURSTARUPSELECT', starRow(1, 4))
    },
    after(root) {
      const cells = root.need('scrollView/view/content').children
      // Taps the first cell as a creature and the last as an item. That fills two places, hence
      // 2/4, and the item's count reads 200-10 because one place costs 10. The check skips a cell
      // that does not exist.
      for (const button of [cells[0]?.need('state1'), cells.at(-1)?.need('state2/btnAdd')])
        if (button) sendTouch(button)
    },
    reads: { 'scrollView/view/content/2/state2/curLbl': '200-10', descLbl1: '需要紫色白泽：2/4' },
  },
] satisfies Sample[]
