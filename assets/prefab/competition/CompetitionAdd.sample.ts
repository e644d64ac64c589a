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
  },
] satisfies Sample[]
