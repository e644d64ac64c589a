import { type Node, Sprite } from '#engine'
import { UserModel } from '#model/UserModel.ts'
import { updateTeaminfo } from '#utils/teamInfo.ts'

/** Shows a saved team of the player. Its free places say whether there is something to put there. */
export function showOwnTeam(panel: Node, type: number): void {
  const { heroMap, creaturMap, activeGubaoMap, isUnlockCreatur } = UserModel.instance
  const team = UserModel.instance.getTeam(type)
  const strip = panel.need('info')
  panel.need('emptyLbl').active = team === undefined
  strip.active = team !== undefined
  if (!team) return
  const creature = creaturMap?.[team.creaturId]
  const hasTreasures = Object.keys(activeGubaoMap).length > 0
  strip.need('daoju1/suo', Sprite).src = `ui/public#${hasTreasures ? 'icon_common_jia' : 'dk_common_suo1'}`
  updateTeaminfo(strip, heroMap, team, creature, activeGubaoMap[team.gubaoId]?.star ?? 0)
  strip.need('daoju2/add').active = !creature && isUnlockCreatur
}
