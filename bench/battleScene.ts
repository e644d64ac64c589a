import { Container } from 'pixi.js'
import { stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { useBrowser } from '#src/browser/index.ts'
import { login } from '#src/dev/login.ts'
import { countRequests, quiet } from '#src/dev/traffic.ts'
import { copyChanges, watch } from '#src/render/scene.ts'
import { useSources } from '#src/sources.ts'
import { showBattle } from './fights.ts'
import { type Scene, smallRenderer } from './frames.ts'
import { stepFrame } from './wallClock.ts'

/** The main screen's layers with a battle that waits for its order, for a player who is logged in. */
export async function battleScene(): Promise<Scene> {
  useBrowser()
  useSources()
  ResMgr.init()
  countRequests()
  await login('bench', quiet)
  await showBattle()
  const root = new Container({ scale: 0.05 })
  root.addChild(watch(stage.root))
  const move = () => {
    stepFrame()
    copyChanges()
  }
  return { renderer: await smallRenderer(), root, move }
}
