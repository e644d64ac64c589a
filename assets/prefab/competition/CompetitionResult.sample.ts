import { Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { endSampleSeries } from '#src/dev/competition.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'second match',
    async open(wait) {
      endSampleSeries([0])
      UIMgr.dispatch(UIEnums.COMPETITIONRESULT, 'COMPETITIONRESULT', 1)
      await wait(0.5)
      // At the end of its title the window would go on to the next match.
      const title = UIMgr.allModuleInstance[UIEnums.COMPETITIONRESULT]?.need('title', Skeleton)
      title?.setCompleteListener()
    },
  },
] satisfies Sample[]
