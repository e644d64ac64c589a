/*
 * Watches the strip march, fight, gather coins and rest over stretches of simulated time. Its
 * _moveSpeed tells the phase: 0 in contact with monsters, 1 on the march, 3 in the fast run. The
 * tests wait for such a state within a limit in seconds, rather than for a fixed moment. One long
 * test compares the quietest moments at both ends of a run to find what piles up.
 */
import { expect, test, vi } from 'vitest'
import { figureDrawings } from '#art/paint/figureDrawings.ts'
import { type Node, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { HOUR_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { heroesOf, livingMonsters } from '#modules/hangup/march.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { main } from '#test/modules/mainui/screen.ts'
import { fight } from '#test/scene/fight.ts'
import { enterStrip, isInputBlocked, isOpen, strip } from './strip.ts'

/** `STRIP_MINUTES=60 npm test -- hangup/march` for a long run. */
const MINUTES = Number(process.env.STRIP_MINUTES ?? 8)

/**
 * Counts the node itself as well, since the sum starts from 1.
 */
const countNodes = (node: Node): number => node.children.reduce((sum, child) => sum + countNodes(child), 1)
const untilContact = () => fight.until(() => strip()._moveSpeed === 0, 10)

test.each([
  ['who strike by hand', [1004, 1002]],
  ['who only shoot', [1001]],
])('heroes %s beat a group before it dies of age, gather its coins and march on', async (_, team) => {
  await enterStrip({ team })
  await untilContact()
  // The heroes stand 100 apart, the first at 0. Adding 0 turns a possible -0 into 0, which toEqual
  // would otherwise tell apart.
  expect(heroesOf(strip()).map(hero => hero.x + 0)).toEqual(team.map((_, place) => 0 - 100 * place))
  await fight.until(() => !livingMonsters(strip()).length, 4.5)
  expect(strip().content.children.some(node => node.z === 9999)).toBe(true)
  await fight.until(() => strip()._moveSpeed === 1 && livingMonsters(strip()).length, 5)
})

test('a team whose pictures take longer than the march waits appears as one', async () => {
  const painted: (() => void)[] = []
  // Holds the callbacks back, so the heroes exist but stay invisible until the loop below releases
  // them. The loop runs until the list is empty, which also covers callbacks queued along the way.
  const whenPainted = vi.spyOn(figureDrawings, 'whenPainted').mockImplementation((_, done) => void painted.push(done))
  const shown = () => heroesOf(strip()).filter(hero => hero.opacity > 0).length
  await enterStrip({ team: [1001, 1002, 1004] })
  expect([heroesOf(strip()).length, shown()]).toEqual([3, 0])
  while (painted.length) painted.shift()?.()
  expect(shown()).toBe(3)
  whenPainted.mockRestore()
})

test('the strip gathers no nodes, listeners or timers, and polls once a minute', async () => {
  await enterStrip({ checkpoint: 102 })
  /** Fighters and effects come and go, so what counts is the calmest moment of some minutes. */
  const fewest = async () => {
    const samples = []
    for (let second = 0; second < 120; second++) {
      await game.pass(1)
      samples.push([countNodes(stage.root), vi.getTimerCount(), TickerMgr.instance.length])
    }
    // Takes the minimum of each count on its own; the three may come from different seconds.
    return samples.reduce((least, sample) => least.map((count, index) => Math.min(count, sample[index]!)))
  }
  const early = await fewest()
  // Spied on after the first measurement, so that listeners added while the strip starts do not
  // count.
  const listen = vi.spyOn(MsgMgr, 'on')
  // The two measurements take two minutes each, so this wait brings the total to MINUTES, against
  // which the polls are counted below.
  await game.pass((MINUTES - 4) * 60)
  const late = await fewest()
  for (const [index, count] of late.entries()) expect(count).toBeLessThanOrEqual(early[index]! + 2)
  expect(listen).not.toHaveBeenCalled()
  expect(Math.abs(game.server.asked(10111).length - MINUTES)).toBeLessThanOrEqual(1)
}, 120_000)

test('the march goes on after a hidden tab, in which only timers ran', async () => {
  await enterStrip()
  await vi.advanceTimersByTimeAsync(MINUTE_MS)
  await untilContact()
})

test.each([
  [50_000, '1dang', 0],
  [MINUTE_MS, '2dang', 0],
  [2 * HOUR_MS, '4dang', 60],
])('after %i ms the spirit plays %s', async (idle, animation, room) => {
  await enterStrip()
  await game.skipTo(game.now + idle)
  // Asks at once instead of waiting for the next poll, so that the spirit reflects the skipped
  // time.
  strip().rqstHangup()
  await game.settle()
  expect(strip().spirit.animation).toMatch(animation)
  expect(strip()._vx).toBe(room)
})

test.each([
  ['its end', () => game.pass(3)],
  ['a change of view', () => MsgMgr.emit('GOMAINWAY', true)],
])('the fast run blocks the screen until %s, and then shows the rewards', async (_, end) => {
  await enterStrip({ checkpoint: 103 })
  await game.tap(main('bottom/right/btnfast'))
  await game.tap(`${UIEnums.FASTPANEL}:btn`)
  expect([isInputBlocked(), isOpen(UIEnums.FASTREWARDS), strip()._moveSpeed]).toEqual([true, false, 3])
  await end()
  await game.settle()
  expect([isInputBlocked(), isOpen(UIEnums.FASTREWARDS), strip()._fast]).toEqual([false, true, false])
})

test('the twelve best items of a reward fly into the bag, and leave nothing behind', async () => {
  await enterStrip()
  const root = client.node('Canvas/MainUI')
  const before = root.children.length
  // Sixteen kinds of item, four more than may fly.
  const items = [1, 3, 4, 5, 10, 11, 39, 78, 11102, 11103, 11104, 11105, 11202, 11203, 20500, 40001]
  MsgMgr.emit('REWARDEFFECT', Object.fromEntries(items.map(id => [id, 1])), root)
  expect(root.children.filter(({ name }) => name === 'ItemView')).toHaveLength(12)
  await game.pass(2)
  expect([root.children.length, main('bottom/left/btn2').scale]).toEqual([before, 1])
})
