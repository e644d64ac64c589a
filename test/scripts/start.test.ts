import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createServer } from 'vite'
import { expect, onTestFinished, test } from 'vitest'
import { requestQuery } from '#koru/net/protocol.ts'
import { localServer } from '#server/plugin.ts'

function newFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'local-'))
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  return folder
}

/** Runs npm start's script; `said` is its first output. */
async function start(LOCAL_FOLDER: string) {
  const env = { ...process.env, NODE_ENV: 'development', PORT: '0', LOCAL_FOLDER }
  const game = spawn(process.execPath, ['scripts/start.mjs'], { env })
  const exit = once(game, 'exit')
  onTestFinished(async () => {
    game.kill('SIGKILL')
    await exit
  })
  const output = [game.stdout, game.stderr].map(stream => once(stream.setEncoding('utf8'), 'data'))
  const [said] = await Promise.race(output)
  return { game, exit, said: String(said), address: /http:\S+\//.exec(said)?.[0] }
}

test('a second start names the running game and ends; of two at once one stays; a killed game keeps nobody out', async () => {
  const folder = newFolder()
  const first = await start(folder)
  const second = await start(folder)
  expect(second.said).toContain(`already runs at ${first.address}`)
  expect(await second.exit).toEqual([1, null])

  first.game.kill('SIGKILL')
  await first.exit
  const two = await Promise.all([start(folder), start(folder)])
  expect(two.filter(({ said }) => said.includes('already'))).toHaveLength(1)
  expect(new Set(two.map(({ address }) => address)).size).toBe(1)
})

test('a new local server reads no player before its port is free, since in a restart the old one plays until then', async () => {
  const loaded: string[] = []
  const server = await createServer({
    configFile: false,
    cacheDir: newFolder(),
    server: { host: '127.0.0.1', port: 0, watch: null },
    plugins: [
      localServer({ folder: newFolder() }),
      { name: 'loaded files', transform: (_, id) => void loaded.push(id) },
    ],
  })
  onTestFinished(() => server.close())
  await new Promise(done => setTimeout(done, 200))
  expect(loaded).toEqual([])

  await server.listen()
  const login = requestQuery({ msgHead: { id: 10001, gameSessionKey: '' }, data: { loginType: 'local', code: 'one' } })
  const answer = await fetch(`${server.resolvedUrls?.local[0]}gate/api/?${login}`)
  expect(await answer.json()).toMatchObject({ data: { ret: 0 } })
})
