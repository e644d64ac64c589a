import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HeavenlyGateSummonModel } from '#modules/heavenlyGateSummon/HeavenlyGateSummonModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new' },
  {
    name: 'grown',
    player: { grown: true },
    async open(wait) {
      HeavenlyGateSummonModel.requestDetailData()
      await wait()
      UIMgr.show(UIEnums.HEAVENLYGATEDETAILS)
    },
  },
] satisfies Sample[]
