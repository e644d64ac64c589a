import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { GmCommand, type PlayerSetup } from '#model/gm.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { isLongScreen } from '#utils/screenEdges.ts'
import { revealLoggedFaults } from './faults.ts'
import { forgetLogin, login, logout } from './login.ts'
import { passGuides } from './passGuides.ts'
import { showBareScreen, showMainScreen } from './screens.ts'
import { quiet } from './traffic.ts'

/** Brings a page into the game with a new account, past the login screen. Whatever goes wrong there counts as an error. */
export async function enter(setup: PlayerSetup | undefined, onMainScreen: boolean): Promise<void> {
  ResMgr.init()
  Global.isLong = isLongScreen()
  revealLoggedFaults()
  console.warn = console.error
  const account = `guest${Math.random()}`
  await login(account, quiet)
  await passGuides(setup?.guides, quiet)
  if (setup && Object.keys(setup).length) {
    const command = { gmId: GmCommand.PREPARE, param1: JSON.stringify(setup) }
    Http.send(10004, command, undefined, 0, ({ data }) => console.error(`The player is not prepared: ${data.message}`))
    await quiet()
    logout()
    forgetLogin()
    await login(account, quiet)
  }
  // Neither a game master's button nor a rolling notice is to lie over the pictures.
  Object.assign(UserModel.instance.info, { gmLv: 0, loopNoticeMap: {} })
  if (onMainScreen) await showMainScreen()
  else showBareScreen()
}
