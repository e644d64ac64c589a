import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'

const treasureMaps = [
  'gubao1',
  'gubao2',
  'gubao3',
  'gubao1hurts',
  'gubao2hurts',
  'gubao3hurts',
  'gubao1treatment',
  'gubao2treatment',
  'gubao3treatment',
] as const

/** Empties what the result and the statistics window show. A series of fights keeps part of it. */
export function resetStatistics(): void {
  const { ActivityWorldBoss, multipvp, multiindex } = SceneModel
  if (ActivityWorldBoss?.index === 1) {
    SceneModel.gameindex++
    return
  }
  SceneModel.plist = []
  SceneModel.p1list = []
  SceneModel.hurtlist = {}
  SceneModel.injuredlist = {}
  SceneModel.treatmentlist = {}
  SceneModel.gameindex = multipvp ? multiindex : 1
  if (SceneModel.gameindex !== 1) return

  for (const map of treasureMaps) SceneModel[map] = {}
  if (!multipvp) return
  // Matches that are never played are listed with their treasures too.
  for (const [match, teamType] of TeamEnumMulti.pvpMultiAtk.entries()) {
    const own = UserModel.instance.getTeam(teamType)?.gubaoId ?? 0
    const rival = multipvp.data.multiStartChallengeResultList[match]?.team?.gubaoId ?? 0
    if (own > 0) SceneModel.gubao1[match + 1] = own
    if (rival > 0) SceneModel.gubao2[match + 1] = rival
  }
}
