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
      await fightTrial(NewHeroActyModel.getHeroTrialActyId(), 1_234_567, wait)
      UIMgr.show(UIEnums.NEWHEROACTYTRIALRECORD)
    },
  },
  { name: 'empty', player: { checkpoint: 307 } },
] satisfies Sample[]
