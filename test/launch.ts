import { expect, vi } from 'vitest'
import splash from '#assets/prefab/start/Splash.tsx'
import { make, platform, sources, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { useSources } from '#src/sources.ts'
import { start } from '#src/start.ts'
import { packDb } from '../scripts/packDb.ts'
import { client } from './client.ts'
import type { LiveServer } from './server/live.ts'

/** The whole client, from its launch on, against a local server; the clock is the test's. */
export const game = {
  /** Starts the client with an address such as "?playerId=7", and a config bundle. Once for each test file. */
  launch(server: LiveServer, query = '', bundle: NonNullable<typeof sources.bytes> = packDb): void {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] })
    // the client's log is long, and late lines of it would fail the run
    console.log = () => {}
    Object.assign(platform, { launchAddress: `http://${server.host}/${query}` })
    useSources()
    sources.bytes = bundle
    stage.canvas.add(make(splash))
    start()
    client.step()
  },

  /** Lets so many seconds pass, timers and frames alike. */
  async pass(seconds: number): Promise<void> {
    for (let passed = 0; passed < seconds; passed += 0.1) {
      await vi.advanceTimersByTimeAsync(100)
      client.step(0.1)
    }
  },

  /** Waits for answers and files; frames go on meanwhile. */
  async until(check: () => void): Promise<void> {
    await vi.waitFor(
      () => {
        client.step()
        check()
      },
      { timeout: 10_000, interval: 5 },
    )
  },

  /** Presses on from the login screen to the main screen. */
  async enter(): Promise<void> {
    const { Global } = await import('#src/Global.ts')
    const channel = Global.platform
    if (!channel) throw new Error('the game was not launched')
    if (!channel.gatewaydata) {
      channel.login()
      await game.until(() => expect(channel.curserver).toBeTruthy())
      // the notices open by themselves
      await client.loaded()
      UIMgr.hide(UIEnums.NOTICE)
    }
    channel.login()
    await game.until(() => expect(stage.find('Canvas/MainUI')).toBeTruthy())
    client.step(0.1)
  },
}
