import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { ZandorActivityModel } from '#modules/activity/ZandorActivityModel.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

async function openLastGroup(wait: Wait) {
  Http.send(13205, { activityId: 4001 }, ({ journeyMap }) => {
    ZandorActivityModel.instance.rewaredMap = journeyMap
  })
  await wait()
  UIMgr.show(UIEnums.ZANDORACTIVITY)
  await wait(1)
}

export default [
  { name: 'claimable', player: { checkpoint: 302 }, main: true },
  { name: 'nothing reached', player: { checkpoint: 102 } },
  { name: 'last group', player: { grown: true }, main: true, open: openLastGroup },
] satisfies Sample[]
