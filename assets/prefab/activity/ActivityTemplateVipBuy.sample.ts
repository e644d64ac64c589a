import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ActivityTemplateModel as Model } from '#modules/activity/ActivityTemplateModel.ts'
import { PassTemplate } from '#modules/activity/PassTemplate.ts'
import type { Sample } from '#src/dev/sample.ts'

const offerAt = (count: number): Sample => ({
  name: count ? 'some reached' : 'nothing reached',
  player: { grown: true, items: { 212: count } },
  async open(wait) {
    Model.activityListArr(PassTemplate.LABYRINTH)
    Model.BattleOrder = { count, rewardId: 0, rechargeRewardId: 0, recharge: false }
    UIMgr.show(UIEnums.ACTIVITYTEMPLATEVIPBUY)
    await wait(1)
  },
})

export default [offerAt(0), offerAt(90)] satisfies Sample[]
