/*
 * Shows the start log empty and with a long text.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'
import { Global } from '#src/Global.ts'

export default [
  { name: 'empty' },
  {
    name: 'long',
    open() {
      // Set before the screen is shown. The 200 letters without a break try the wrapping.
      Global.stepLog = `initPlatform-completedHandler error${'x'.repeat(200)}${'-startLoad'.repeat(20)}`
      UIMgr.show(UIEnums.STEPLOG)
    },
  },
] satisfies Sample[]
