import { expect, test } from 'vitest'
import type { Seen } from '#src/dev/contract.ts'
import { type Client, openClient, openGame } from './harness.ts'

const NAME = 'Canvas/MainUI/topui/head/TouXian'
const UI = 'Canvas/loading/ui'
const SPINNER = 'Canvas/cntloading'

/** Lets time pass until a player can see the node. */
async function see(client: Client, path: string): Promise<Seen> {
  for (let tries = 0; tries < 200; tries++) {
    const seen = await look(client, path)
    if (seen) return seen
  }
  throw new Error(`${path} did not come`)
}

async function gone(client: Client, path: string): Promise<void> {
  for (let tries = 0; tries < 200; tries++) if (!(await look(client, path))) return
  throw new Error(`${path} did not go`)
}

/** The server answers in its own time, in which the game's must not run away. */
async function look({ page, quiet }: Client, path: string): Promise<Seen | undefined> {
  await quiet()
  await page.clock.fastForward(500)
  return page.evaluate(at => {
    window.__game?.step(0.5)
    return window.__game?.find(at)
  }, path)
}

async function tap(client: Client, path: string): Promise<void> {
  const { x, y } = await see(client, path)
  await client.page.mouse.click(x, y)
  await client.step(0.1)
}

/** From the start of the page through the login, up to a node that is there then. */
async function enter(client: Client, goal: string): Promise<Seen> {
  await client.step(0.1)
  await tap(client, `${UI}/btn_denglu_kaishiyouxi`)
  await tap(client, 'Canvas/Notice/pulic_btn_close')
  await gone(client, 'Canvas/Notice')
  if (await look(client, `${UI}/xieyi`)) await tap(client, `${UI}/xieyi/dk_common_gouxuan`)
  await tap(client, `${UI}/btn_denglu_kaishiyouxi`)
  return see(client, goal)
}

test('a newcomer comes to the main screen, outlives a lost connection, and is the same after a reload', async () => {
  const client = await openClient('?clock=hand&playerId=newcomer', { density: 0.5 })
  const { page, problems, step } = client
  await enter(client, 'prefab/plot/Plot:narrator')
  // the opening story has its own tests
  await page.evaluate(() => window.__game?.passGuides())
  await client.quiet()
  await page.reload()
  const { text: name } = await enter(client, NAME)
  expect(name).toMatch(/\d/)

  await page.context().setOffline(true)
  // by then the main screen has asked the server for news
  await step(121)
  await see(client, SPINNER)
  await page.context().setOffline(false)
  await gone(client, SPINNER)
  expect(problems.splice(0).filter(problem => !/ERR_INTERNET_DISCONNECTED|Failed to fetch/.test(problem))).toEqual([])

  await page.reload()
  expect((await enter(client, NAME)).text).toBe(name)
})

test('a prepared player is on the main screen at once, and a window opens and closes by the mouse', async () => {
  const game = await openGame({ items: { 4: 777 } })
  expect(await game.read('Canvas/MainUI/topright/gold')).toBe('777')
  await game.open('prefab/notice/Notice', 'GAMENOTICE')
  await game.tap('prefab/notice/Notice:pulic_btn_close')
  expect(await game.read('prefab/notice/Notice:pulic_btn_close')).toBeUndefined()
})
