import { assets, Component, type Node, stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Layer } from '#koru/ui/window.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { tickGameTime } from '#modules/mainui/clock.ts'
import { applyGameSettings } from '#modules/mainui/settings.ts'
import { layers } from './layers.ts'

/** Drives game time where no main screen does. */
class GameClock extends Component {
  override update(dt: number): void {
    tickGameTime(dt)
  }
}

/** What windows need of the main screen, without any of its buttons. Windows of locked features open too. */
export function showBareScreen(): void {
  layers()
  stage.root.need(Layer.MAIN).use(GameClock)
  applyGameSettings()
  UIMgr.checkFunction = undefined
  UserModel.instance.updateHeroList()
  RedMgr.init()
}

/** The real main screen with the battle scene in it, but without the windows that come by themselves after a login. */
export async function showMainScreen(): Promise<void> {
  const [main, game] = await Promise.all([makePrefab('prefab/MainUI'), makePrefab('prefab/Game')])
  LoginPopMgr.skip()
  main.need('game').add(game)
  stage.canvas.add(main)
  stage.step()
}

export async function makePrefab(id: string): Promise<Node> {
  const prefab = await new Promise<ReturnType<typeof assets.get<'prefab'>>>(done => assets.load('prefab', id, done))
  if (!prefab) throw new Error(`There is no ${id}`)
  return ResMgr.instantiatePrefab(prefab)
}
