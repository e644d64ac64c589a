/*
 * Shows the pause window in a normal fight and in a test fight.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'fight' },
  {
    name: 'test fight',
    open() {
      // Must come before `show`, so that the window opens with the flag already set.
      SceneModel.testModel = true
      UIMgr.show(UIEnums.PAUSEVIEW)
    },
  },
] satisfies Sample[]
