/*
 * Two samples of the trial record popup: one fights a trial before opening it, the other takes a
 * player with no fight set up here.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { NewHeroActyModel } from '#modules/NewHeroActy/NewHeroActyModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { fightTrial } from '#src/dev/trial.ts'

export default [
  {
    name: 'fought',
    player: { grown: true },
    async open(wait) {
      // The damage passed here is what hurtLbl must read back, so the fight has to finish before
      // the popup opens.
      await fightTrial(NewHeroActyModel.getHeroTrialActyId(), 1_234_567, wait)
      UIMgr.show(UIEnums.NEWHEROACTYTRIALRECORD)
    },
    reads: {
      'scrollView/view/content/item/hurtLbl': '1234567',
      'scrollView/view/content/item/nameLbl': '九黎战将——2027/1/13',
    },
  },
  { name: 'empty', player: { checkpoint: 307 } },
] satisfies Sample[]
