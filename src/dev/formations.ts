import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UserModel } from '#model/UserModel.ts'
import { EmbattleModel } from '#modules/embattle/EmbattleModel.ts'

/** Has the team model hold two boss teams, each with one of the player's treasures and creatures, the first on screen. */
export function editTwoTeams(): void {
  const { activeGubaoMap, creaturMap } = UserModel.instance
  const model = EmbattleModel.instance
  const teamList = TeamEnumMulti.actBossMulti
  model.data = { type: teamList[0], isMulti: true, teamList }
  for (const [index, team] of model.teams.entries()) {
    team.setGubao(Object.values(activeGubaoMap)[index]?.id ?? 0)
    team.setCreatur(Object.values(creaturMap)[index]?.id ?? 0)
  }
}
