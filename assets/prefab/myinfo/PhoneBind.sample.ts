/*
 * Shows the phone binding window unbound, on its form page, and with the reward already claimed.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  { name: 'unbound' },
  { name: 'check', after: tapping('main/bind') },
  {
    name: 'claimed',
    open() {
      // Set before `show`, so the window finds this state when it opens. `servertime` is divided
      // by 1000 to suit `awardTime`.
      SceneModel.phonebind = { status: 1, lastTime: 1, awardTime: UserModel.instance.servertime / 1000 }
      UIMgr.show(UIEnums.PHONEBIND)
    },
  },
] satisfies Sample[]
