/*
 * Sends the start and the result of a trial fight, then waits for the replies.
 */
import { Http } from '#koru/net/Http.ts'
import { NewHeroActyModel } from '#modules/NewHeroActy/NewHeroActyModel.ts'
import type { Wait } from './sample.ts'

/** Reports a fight of the trial without fighting it. */
export async function fightTrial(pAId: number, pHarm: number, wait: Wait): Promise<void> {
  const stage = { pAId, pCopyId: NewHeroActyModel.curHeroTrialTb()?.id ?? 0 }
  // The result goes out only once the start is answered, and repeats its ids.
  Http.send(15202, stage, () => Http.send(15203, { ...stage, pHarm, fightData: { dataList: [] } }))
  await wait()
}
