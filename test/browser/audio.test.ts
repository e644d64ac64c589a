/*
 * Checks how the audio module treats a sound that fails or has yet to load, on a mocked howler
 * that records the sounds made in one list. The list lives across both tests, so the first counts
 * from empty and the second looks only at the last entry.
 */
import { expect, test, vi } from 'vitest'
import { log } from '#engine'

/** The sounds that were asked for; none of them can be loaded. */
const asked = vi.hoisted(() => [] as { volume: number; fail(): void }[])

vi.mock('howler', () => ({
  Howler: {},
  Howl: class {
    constructor({ volume, onloaderror }: { volume: number; onloaderror(id: number, cause: string): void }) {
      asked.push({ volume, fail: () => onloaderror(0, 'no connection') })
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
    // The same name has to be made anew after a failure: 1 entry in the first round, 2 in the
    // second.
    expect(asked).toHaveLength(time)
    asked.at(-1)?.fail()
    expect(ended).toHaveBeenCalledOnce()
  }
})

test('a sound that has yet to load is made with its volume, so that it never starts louder', async () => {
  vi.stubGlobal('document', new EventTarget())
  const { audio } = await import('#src/browser/audio.ts')
  audio.play('sound/quiet', false, 0.2)
  expect(asked.at(-1)?.volume).toBe(0.2)
})
