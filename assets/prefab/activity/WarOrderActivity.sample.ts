import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { buyPass, passPlayer, WAR_ORDER } from '#src/dev/passes.ts'
import type { Sample } from '#src/dev/sample.ts'

const show = () => UIMgr.show(UIEnums.WARORDERACTIVITY)

export default [
  { name: 'new', player: passPlayer(0) },
  { name: 'locked', player: passPlayer(1250) },
  { name: 'paid', player: passPlayer(650), open: wait => buyPass(wait).then(show) },
  {
    name: 'full',
    player: passPlayer(2650),
    async open(wait) {
      await buyPass(wait)
      Http.send(13604, { activityId: WAR_ORDER })
      await wait()
      show()
    },
  },
] satisfies Sample[]
