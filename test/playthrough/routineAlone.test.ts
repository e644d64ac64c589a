import { expect, test } from 'vitest'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { game } from '#test/game.ts'
import { playRoutine, routines, runsAlone } from './features.ts'
import { returnTo } from './player.ts'

// The routines that are no part of the playthrough, each by a prepared player. Any others run so by name, one after the other by the same player:
// ROUTINE=breeding,feeding npm test -- routineAlone

const named = process.env.ROUTINE?.split(',')
const alone = Object.keys(routines).filter(name => runsAlone(routines[name]!))
const sessions = named ? [named] : (alone.length ? alone : ['shop']).map(name => [name])

for (const names of sessions) {
  test(`alone: ${names}`, { timeout: 5 * MINUTE_MS }, async () => {
    expect(Object.keys(routines)).toEqual(expect.arrayContaining(names))
    await game.login(routines[names[0]!]?.player ?? { grown: true }, { main: true })
    await returnTo()
    for (const name of names) await playRoutine(name, routines[name]!)
    expect(game.server.refusals).toEqual([])
    game.expectInSync()
  })
}
