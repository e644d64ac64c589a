import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first', player: { checkpoint: 206, heroLevel: 15 } },
  {
    name: 'paid sweeps',
    player: { grown: true },
    async open(wait) {
      for (const _ of [1, 2]) {
        Http.send(10117, { copyId: 5 })
        await wait(1)
      }
      UIMgr.jumpPage(UIEnums.DAILYCOPY, 5)
    },
  },
] satisfies Sample[]
