/*
 * Checks that one game at a time owns a folder of players. The first test starts the real script
 * several times on one folder and stops and resumes the processes; the others run the local server
 * inside a dev server of this process and log players in over HTTP.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createServer, type Plugin, type ViteDevServer } from 'vite'
import { expect, onTestFinished, test, vi } from 'vitest'
import { requestQuery } from '#koru/net/protocol.ts'
import { localServer } from '#server/plugin.ts'

function newFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'local-'))
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  return folder
}

/** Runs npm start's script until it names an address: its own, or that of the game that has the players. */
async function start(LOCAL_FOLDER: string) {
  // Port 0 lets the system pick a free one, so several starts can run side by side.
  const env = { ...process.env, NODE_ENV: 'development', PORT: '0', LOCAL_FOLDER }
  const game = spawn(process.execPath, ['scripts/start.mjs'], { env })
  // Listened for from the beginning, so an exit that happens before a test awaits it is not
  // missed.
  const exit = once(game, 'exit')
  onTestFinished(async () => {
    // A suspended process would not act on a milder signal.
    game.kill('SIGKILL')
    await exit
  })
  // An object, so that the caller also sees what the process says after `start` has returned.
  const output = { said: '' }
  const address = await new Promise<string>(resolve => {
    for (const stream of [game.stdout, game.stderr]) {
      stream.setEncoding('utf8').on('data', text => {
        output.said += text
        // Searches all text so far, as an address may arrive in two pieces; the closing slash
        // shows that it is complete.
        const [found] = /http:\S+\//.exec(output.said) ?? []
        if (found) resolve(found)
      })
    }
  })
  return { game, exit, output, address }
}

test('a second start names the running game and ends; one that was suspended meanwhile gives way to the next', async () => {
  const folder = newFolder()
  const first = await start(folder)
  const second = await start(folder)
  expect(second.output.said).toContain(`already runs at ${first.address}`)
  expect(await second.exit).toEqual([1, null])

  // Suspended, the first game cannot answer, so the third takes the players. Once resumed, the
  // first has to notice this and end with code 1.
  first.game.kill('SIGSTOP')
  const third = await start(folder)
  expect(third.output.said).toContain(`The game runs at ${third.address}`)
  first.game.kill('SIGCONT')
  expect(await first.exit).toEqual([1, null])
  expect(first.output.said).toContain(`The game at ${third.address} on`)
})

/** The dev server with nothing but the local server. */
async function serve(folder: string, ...plugins: Plugin[]) {
  const server = await createServer({
    configFile: false,
    cacheDir: newFolder(),
    server: { host: '127.0.0.1', port: 0, watch: null },
    plugins: [localServer({ folder }), ...plugins],
  })
  onTestFinished(() => server.close())
  return server
}

async function login(server: ViteDevServer, code: string) {
  const query = requestQuery({ msgHead: { id: 10001, gameSessionKey: '' }, data: { loginType: 'local', code } })
  // The address is known after `listen`, so that has to come first.
  const answer = await fetch(`${server.resolvedUrls?.local[0]}gate/api/?${query}`)
  return answer.json()
}

test('a new local server reads no player before its port is free, since in a restart the old one plays until then', async () => {
  const loaded: string[] = []
  // Notes each file the server transforms; `void` makes the hook return nothing, which leaves the
  // code as it is.
  const server = await serve(newFolder(), { name: 'loaded files', transform: (_, id) => void loaded.push(id) })
  await new Promise(done => setTimeout(done, 200))
  expect(loaded).toEqual([])

  await server.listen()
  expect(await login(server, 'one')).toMatchObject({ data: { ret: 0 } })
})

test('where another game has the players, nothing is saved over them', async () => {
  const say = vi.spyOn(console, 'error').mockReturnValue()
  // Throwing keeps the code after the exit from running, as a real exit would, without ending the
  // tests.
  const end = vi.spyOn(process, 'exit').mockImplementation(() => {
    throw new Error('The process ends')
  })
  onTestFinished(() => void vi.restoreAllMocks())
  const folder = newFolder()
  const server = await serve(folder)
  await server.listen()
  await login(server, 'one')
  const saved = readFileSync(`${folder}/shared.json`, 'utf8')

  // Another game's entry in the folder: from here on this server must answer no login and write
  // nothing.
  writeFileSync(`${folder}/running`, 'another address')
  expect(await login(server, 'two')).not.toMatchObject({ data: { ret: 0 } })
  expect(readFileSync(`${folder}/shared.json`, 'utf8')).toBe(saved)
  expect(end).toHaveBeenCalledWith(1)
  expect(say).toHaveBeenCalledWith(expect.stringMatching(/^The game at another address has the players now/))
})
