import { stage } from '#engine'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { isTutorialOver, ledTo } from '#src/dev/follow.ts'
import { game } from './game.ts'

const BEAT = 0.5
const MAX_IDLE_SECONDS = 120

/** Taps the screen where a player is led, if he is, and lets a moment pass. */
export async function followLead(): Promise<boolean> {
  const point = ledTo()
  if (point) {
    stage.touches.press(1, point.x, point.y)
    stage.touches.lift(1, point.x, point.y)
  }
  await game.pass(BEAT)
  return point !== undefined
}

/** Follows story and tutorial by taps, to the tutorial's end or until a condition holds. Fails where they stall. */
export async function followTutorial(until = isTutorialOver): Promise<void> {
  let place = ''
  for (let idle = 0; !until(); idle += BEAT) {
    const now = `story step ${PlotMgr.id}, tutorial step ${GuideMgr.guideid}`
    if (now !== place) [place, idle] = [now, 0]
    if (idle > MAX_IDLE_SECONDS) throw new Error(`The player is stuck at ${place}`)
    await followLead()
  }
}
