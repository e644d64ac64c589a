import { expect, test } from 'vitest'
import { stage } from '#engine'
import { seeded } from '#server/chance.ts'
import { isOnScreen, middle } from '#src/dev/nodes.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { descendants, openWindows, pathOf } from './playthrough/screen.ts'

// A grown player taps whatever he can reach, while the server stops and comes back, or answers over a bad line. In the end
// client and server agree. For a long run:
// TAPS=20000 SEED=2 npm test -- randomTaps

const TAPS = Number(process.env.TAPS ?? 600)
const SEED = Number(process.env.SEED ?? 1)
/** After so many taps he has to find back to the main screen. */
const ROUND = 100
const MOST_TAPS_HOME = 400
const MS_FOR_A_TAP = 200
/** How much longer requests, and then their replies, may take on a bad line; and the share that never arrives. */
const BAD_LINE = { maxRequestDelay: 3000, maxReplyDelay: 3000, lossRate: 0.15 }
const GOOD_LINE = { maxRequestDelay: 0, maxReplyDelay: 0, lossRate: 0 }
/** Seconds in which everything that got lost has been repeated. */
const RECOVERY = 20

const WAY_OUT = /close|back|exit|quit|return|fanhui|pause|menhei/i
/** These end the session, which is another test's matter, or lead to the tools that only developers have. */
const LEFT_ALONE = /战斗测试|切换账号|切换服务器|退出游戏|返回登录|重新登录/
const OUTAGE_WARNING = /超时|网络|断开|重连/

const random = seeded(SEED)
const oneOf = <T>(all: T[]) => all[Math.floor(random() * all.length)]
const trail: string[] = []

/** Each node that a finger can reach, with a place at which it does. */
function controls() {
  const hearing = descendants(stage.root).filter(node => node.hears('touchend') || node.hears('touchstart'))
  const places = [...hearing.map(middle), { x: 4, y: 4 }].filter(isOnScreen)
  const reached = new Map(places.map(place => [stage.touches.at(place.x, place.y), place]))
  return [...reached].flatMap(([node, place]) => (node ? { node, ...place } : []))
}

async function tapSomething(isHomeward = false): Promise<void> {
  const all = controls().filter(
    ({ node }) => !client.texts(node).every(text => LEFT_ALONE.test(text)) || !client.texts(node).length,
  )
  const exits = all.filter(({ node }) => WAY_OUT.test(node.name))
  const control = oneOf(isHomeward && exits.length && random() < 0.7 ? exits : all)
  if (control) {
    trail.push(pathOf(control.node))
    stage.touches.press(1, control.x, control.y)
    stage.touches.lift(1, control.x, control.y)
  }
  await game.pass(oneOf(isHomeward ? [0.5] : [0, 0.1, 0.3, 0.6]))
  const faults = game.takeWarnings().filter(warning => !OUTAGE_WARNING.test(warning))
  expect(faults, `after ${trail.length} taps, the last on\n${trail.slice(-6).join('\n')}\n`).toEqual([])
}

const isHome = () => controls().some(({ node }) => pathOf(node).includes('MainUI/topui/head'))

test('random taps break nothing, and the main screen is always found again', {
  timeout: TAPS * MS_FOR_A_TAP,
}, async () => {
  await game.login({ grown: true }, { main: true })
  for (let round = 0; trail.length < TAPS; round++) {
    Object.assign(game.server, round % 2 ? BAD_LINE : GOOD_LINE)
    for (let tap = 0; tap < ROUND; tap++) {
      game.server.isDown = random() < (game.server.isDown ? 0.85 : 0.01)
      await tapSomething()
    }
    Object.assign(game.server, GOOD_LINE, { isDown: false })
    for (let tap = 0; tap < MOST_TAPS_HOME && !isHome(); tap++) await tapSomething(true)
    expect(isHome(), `caught in ${openWindows().map(({ id }) => id)}, after\n${trail.slice(-6).join('\n')}\n`).toBe(
      true,
    )
    await game.pass(RECOVERY)
    game.expectInSync()
  }
})
