import { Clock } from './Clock.ts'
import { editTexts } from './edits.ts'
import { listen } from './input.ts'
import { Screen } from './Screen.ts'

/** Shows the stage on the page and brings it what the player does. The clock stands until it is told to run. */
export async function showStage(): Promise<Clock> {
  const screen = await Screen.open()
  listen(screen)
  editTexts(screen)
  return new Clock(screen)
}
