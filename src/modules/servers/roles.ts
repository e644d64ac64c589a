import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'

/**
 * The gateway told the account's roles before this login: adds the one that is played now, for the next look at the
 * server list. That reads the last login from the second entry.
 */
export function keepRole(): void {
  const account = Global.platform?.gatewaydata?.loginAdditionInfo
  const player = UserModel.instance.logindata?.loginAdditionInfo.baseInfo
  if (!account || !player) return
  const { sId, name: rName, userLv: rLv } = player
  const role = { sId, rName, rLv }
  account.userServerMap = [role, role, ...(account.userServerMap ?? []).filter(other => other.sId !== sId)]
  account.lastServerId = sId
}
