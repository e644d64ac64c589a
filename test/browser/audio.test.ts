import { expect, test, vi } from 'vitest'
import { log } from '#engine'

/** The sounds that were asked for; none of them can be loaded. */
const asked = vi.hoisted(() => [] as { fail(): void }[])

vi.mock('howler', () => ({
  Howler: {},
  Howl: class {
    constructor({ onloaderror }: { onloaderror(id: number, cause: string): void }) {
      asked.push({ fail: () => onloaderror(0, 'no connection') })
    }
    play = () => asked.length
    playing = () => false
    loop() {}
    volume() {}
    unload() {}
  },
}))

test('a sound that did not load ends for whoever waits for it, and is loaded again the next time', async () => {
  vi.stubGlobal('document', new EventTarget())
  vi.spyOn(log, 'warn').mockReturnValue()
  const { audio } = await import('#src/browser/audio.ts')
  for (const time of [1, 2]) {
    const ended = vi.fn()
    audio.play('sound/btn', false, 1, ended)
    expect(asked).toHaveLength(time)
    asked.at(-1)?.fail()
    expect(ended).toHaveBeenCalledOnce()
  }
})
