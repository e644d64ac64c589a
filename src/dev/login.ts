import { assets, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { hearReplies } from '#managers/net/replies.ts'
import { UserModel } from '#model/UserModel.ts'
import { LocalPlatform } from '#platform/LocalPlatform.ts'
import { Global } from '#src/Global.ts'
import { changeServer } from '#utils/changeServer.ts'

const FIRST_SERVER = 1

/** Logs an account in at the first game server, as the login screen would. `quiet` waits until all replies are in. */
export async function login(account: string, quiet: () => Promise<void>): Promise<void> {
  if (!DBMgr.inited) {
    await new Promise(done => assets.load('bytes', 'data/db', done))
    DBMgr.parse()
  }
  hearReplies()
  Global.playerId = account
  const channel = new LocalPlatform()
  Global.platform = channel
  channel.login()
  await quiet()
  channel.curserver = Object.values(channel.servers?.serverMap ?? {}).find(({ id }) => id === FIRST_SERVER)
  channel.login()
  await quiet()
  if (!Global.isLogin) throw new Error(`The server does not let ${account} in`)
}

/** Leaves the game, and clears the stage and the event bus. */
export function logout(): void {
  changeServer(true)
  stage.canvas.clear()
  MsgMgr.clearAll()
  Global.isLogin = false
}

/** The client knows nothing of its last player any more, as after a new start. */
export function forgetLogin(): void {
  UserModel.instance.logindata = undefined
}
