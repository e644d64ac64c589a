import { expect, test } from 'vitest'
import type { Node } from '#engine'
import { DAY_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { game } from '#test/game.ts'
import { visit } from './badges.ts'
import { playRoutine, routines } from './features.ts'
import { goTo } from './player.ts'
import { controlsIn, descendants, MAIN_SCREEN, main, pathOf, seen } from './screen.ts'

// A player who is far along comes back day after day, while weeks, seasons and events turn. For the whole month:
// DAYS=35 DIARY=1 npm test -- month

const { DAYS = '2', DIARY } = process.env
const LONG_BREAK = { after: 20, days: 10 }
/** What can be fought every day; each day he does some of it. */
const FIGHTS = ['escort', 'worldBoss', 'guild boss', 'strongholds', 'hero trial', 'labyrinth', 'guixu', 'race towers']
const FIGHTS_A_DAY = 2
/** The map of the main line, what leads to the tools of developers, and what only looks elsewhere. */
const LEFT_ALONE = /hangup\/scroll|change$|gmBtn|bottom\/test|btn_shensuo|MainUI$/

/** All that a finger reaches on the main screen, and the buildings beyond its edge. */
function entrances(): Node[] {
  const buildings = seen(main('bg')) ? descendants(seen(main('bg'))!).filter(node => node.hears('touchend')) : []
  const all = new Set([...controlsIn(seen(MAIN_SCREEN)!), ...buildings])
  return [...all].filter(node => !LEFT_ALONE.test(pathOf(node)))
}

async function visitAll(): Promise<void> {
  for (const view of ['strip', 'city'] as const) {
    await goTo(view)
    for (const path of entrances().map(pathOf)) {
      await goTo(view)
      const entrance = entrances().find(node => pathOf(node) === path)
      if (entrance) await visit(entrance)
      expect.soft([...game.server.refusals.splice(0), ...game.takeWarnings()], `behind ${path}`).toEqual([])
    }
  }
}

test('a player who comes back each day finds everything in order', {
  timeout: Number(DAYS) * 3 * MINUTE_MS,
}, async () => {
  await game.login({ grown: true }, { main: true })
  const size = () => JSON.stringify(game.player.record).length
  const sizeAtFirst = size()
  for (let day = 1; day <= Number(DAYS); day++) {
    await visitAll()
    for (let fight = 0; fight < FIGHTS_A_DAY; fight++) {
      const name = FIGHTS[(day * FIGHTS_A_DAY + fight) % FIGHTS.length]!
      await playRoutine(name, routines[name]!)
    }
    expect.soft([...game.server.refusals.splice(0), ...game.takeWarnings()], `day ${day}`).toEqual([])
    game.expectInSync()
    if (DIARY) {
      const kinds = new Set(game.server.requests.splice(0).map(({ id }) => id)).size
      process.stdout.write(`day ${day}: ${kinds} kinds of requests, a record of ${size()} characters\n`)
    }
    await game.skipTo(game.now + DAY_MS * (day === LONG_BREAK.after ? LONG_BREAK.days : 1))
    // every other day he has stayed online over night
    if (day % 2) await game.reload()
  }
  // mails, logs and the counters of past runs are not kept for ever
  expect(size()).toBeLessThan(sizeAtFirst * 2)
})
