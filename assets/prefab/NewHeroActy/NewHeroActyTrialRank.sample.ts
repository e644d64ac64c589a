/*
 * Two samples open the same trial ranking screen for two different players, loading the ranking
 * into the model first.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { NewHeroActyModel } from '#modules/NewHeroActy/NewHeroActyModel.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

async function openRanking(wait: Wait): Promise<void> {
  Http.send(15204, { pAId: NewHeroActyModel.getHeroTrialActyId() }, ranking => {
    NewHeroActyModel.trialRankRspdData = ranking
  })
  // The reply is stored by a callback, so showing the screen earlier could draw old ranking data.
  await wait()
  UIMgr.show(UIEnums.NEWHEROACTYTRIALRANK)
}

export default [
  { name: 'ranked', player: { grown: true }, open: openRanking },
  { name: 'unranked', player: { checkpoint: 307 }, open: openRanking },
] satisfies Sample[]
