import { isUnlocked } from '#server/unlock.ts'
import { game } from '#test/game.ts'
import { stuck } from './finger.ts'
import { goHome } from './player.ts'
import type { Routines } from './Routine.ts'

/** Those of all files in the folder `routines`. */
export const routines: Routines = Object.assign(
  {},
  ...Object.values(import.meta.glob<Routines>('./routines/*.ts', { eager: true, import: 'default' })),
)

export const untried = new Map(Object.entries(routines))

/** Plays each routine whose time has come. */
export async function tryNewFeatures(): Promise<void> {
  for (const [name, { needs, isDue = () => true, sends, play }] of untried) {
    if (!needs.every(feature => isUnlocked(game.player, feature)) || !isDue()) continue
    const before = game.server.requests.length
    await play()
    await goHome()
    const sent = game.server.requests.slice(before).map(({ id }) => id)
    if (!sends.every(id => sent.includes(id))) throw stuck(`"${name}" has sent ${sent}, but not ${sends}`)
    untried.delete(name)
  }
}
