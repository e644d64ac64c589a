/*
 * Samples of the wish editor: as first opened for a new player, and on two of its tabs for a grown
 * one. The tabbed samples load the details before opening, then tap the tab button by its path, so
 * `tab` counts from 1.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HeavenlyGateSummonModel } from '#modules/heavenlyGateSummon/HeavenlyGateSummonModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const onTab = (name: string, tab: number): Sample => ({
  name,
  player: { grown: true },
  async open(wait) {
    HeavenlyGateSummonModel.requestDetailData()
    await wait()
    UIMgr.show(UIEnums.HEAVENLYGATEWISHLIST)
  },
  after: tapping(`menuBtns/btn${tab}`),
})

export default [{ name: 'new' }, onTab('lineups', 1), onTab('artifacts', 3)] satisfies Sample[]
