import { Clock } from './Clock.ts'
import { editTexts } from './edits.ts'
import { listen } from './input.ts'
import { Screen } from './Screen.ts'

/** Shows the stage on the page and brings it what the player does. The clock stands until it is told to run. */
export async function showStage(): Promise<Clock> {
  const screen = await Screen.open().catch(cause => {
    document.body.style.color = '#ffffff'
    document.body.textContent = '此浏览器无法显示游戏画面，请更新浏览器或开启 WebGL。'
    throw cause
  })
  listen(screen)
  editTexts(screen)
  return new Clock(screen)
}
