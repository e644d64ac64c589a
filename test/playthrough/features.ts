import { SECOND_MS } from '#koru/utils/time.ts'
import { isUnlocked } from '#server/unlock.ts'
import { game } from '#test/game.ts'
import { BEAT, stuck, touchCount } from './finger.ts'
import { goHome } from './player.ts'
import type { Routine, Routines } from './Routine.ts'

/** Those of all files in the folder `routines`. */
export const routines: Routines = Object.assign(
  {},
  ...Object.values(import.meta.glob<Routines>('./routines/*.ts', { eager: true, import: 'default' })),
)

/** Whether it is no part of the playthrough. */
export const runsAlone = ({ isPaid, takesDays }: Routine): boolean => Boolean(isPaid || takesDays)

export const untried = new Map(Object.entries(routines).filter(([, routine]) => !runsAlone(routine)))

let waitedMs = 0

/** Time in routines that no touch accounts for: the modes' fights, journeys and ceremonies. */
export const waitedInRoutinesMs = () => waitedMs

/** Plays each routine whose time has come. */
export async function tryNewFeatures(): Promise<void> {
  for (const [name, routine] of untried) {
    const { needs, isDue = () => true } = routine
    if (!needs.every(feature => isUnlocked(game.player, feature)) || !isDue()) continue
    const [began, touches] = [game.now, touchCount()]
    await playRoutine(name, routine)
    waitedMs += game.now - began - (touchCount() - touches) * BEAT * SECOND_MS
    untried.delete(name)
  }
}

/** Plays it, goes back to the main screen, and fails unless the server has heard of it. */
export async function playRoutine(name: string, { sends, play }: Routine): Promise<void> {
  const before = game.server.requests.length
  await play()
  await goHome()
  const sent = game.server.requests.slice(before).map(({ id }) => id)
  if (!sends.every(id => sent.includes(id))) throw stuck(`"${name}" has sent ${sent}, but not ${sends}`)
}
