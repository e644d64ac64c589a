import type { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { CompetitionMatchData, CompetitionRival } from '#modules/competition/messages.ts'
import type { Wait } from './sample.ts'

// For the sample cases of the competition's windows.

const nothing = { hurtlist: {}, injuredlist: {}, treatmentlist: {} }
const damage = { player1001: 5200, player1002: 3100, eplayer1003: 2400 }

/** A series against a made-up rival, his teams all shown. */
export function sampleSeries(rivalId = -77): CompetitionMatchData {
  const base: CompetitionRival = { rivalId, uId: rivalId, location: 1, rank: 40, rivalScore: 1316, tianDaoId: 0 }
  DBMgr.formatMultiRobot(base)
  return { base, data: { multiStartChallengeResultList: DBMgr.formatData(rivalId) ?? [] }, fights: [] }
}

/** As if a series had just ended, of so many matches. */
export function endSampleSeries(results: readonly number[]): void {
  const win = results.filter(result => result === 1).length > 1
  SceneModel.multidatacopy = sampleSeries()
  SceneModel.multiresult = results.map(result => ({ result, count: { ...nothing, hurtlist: damage } }))
  SceneModel.multirspd = { win, ownScore: 1042, rivalScore: 1316, addScore: win ? 42 : -8, reduceScore: 0 }
}

/** Fights a series on the server, and opens a window that needs one. */
export async function openAfterSeries(window: UIEnums, wait: Wait, scoreMap = { 5: 1, 6: 0, 7: 1 }): Promise<void> {
  Http.send(13670, {})
  await wait(1.2)
  Http.send(13674, { location: 1 })
  await wait(1.2)
  Http.send(13675, { isWin: true, scoreMap })
  await wait(1.2)
  UIMgr.show(window)
}
