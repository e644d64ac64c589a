import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'

/** Opens the formation editor for the team that holds the player's stronghold. His first one is that of the arena. */
export function editDefence(): void {
  const user = UserModel.instance
  const arenaTeam = user.getTeam(TeamEnums.PVP_DEF)
  if (!user.getTeam(TeamEnums.GUILDDUELDEF) && arenaTeam) {
    user.setTeam(TeamEnums.GUILDDUELDEF, { ...arenaTeam, teamType: TeamEnums.GUILDDUELDEF })
  }
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: TeamEnums.GUILDDUELDEF,
    save: true,
    bg: DBMgr.setting('ARENA_SCENE'),
    cb: () => UIMgr.hide(UIEnums.NEWEMBATTLE),
  })
}
