/*
 * Sets SceneModel.multibuff before showing the bonus window, so the value is in place when the
 * window opens.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'bonus',
    open() {
      SceneModel.multibuff = 1
      UIMgr.show(UIEnums.COMPETITIONADD)
    },
    reads: { describe: /由神族英雄担任队长时，队中的神族英雄，攻击力提高25%。$/ },
  },
] satisfies Sample[]
