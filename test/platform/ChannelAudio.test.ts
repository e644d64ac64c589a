/*
 * Checks which music, sounds and voices PlatformBase lets through, and how loud they are. A fake
 * audio engine plays nothing but records path, loop mark and volume in a map, which the tests read
 * as what can be heard. Each test starts with a new channel, an empty map, fixed volumes and fake
 * timers.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { platform } from '#engine'
import { PlatformBase } from '#platform/PlatformBase.ts'
import { Global } from '#src/Global.ts'

/** What can be heard: sound by number, with its volume in percent. */
const heard = new Map<number, string>()
let last = 0
let channel: PlatformBase

beforeEach(() => {
  vi.useFakeTimers()
  heard.clear()
  channel = new PlatformBase()
  Object.assign(Global, { bgmVolume: 60, soundVolume: 70, sound: true })
  platform.audio = {
    play(path, loop, volume) {
      heard.set(++last, `${path}${loop ? ' loop' : ''} ${Math.round(volume * 100)}`)
      return last
    },
    stop: id => void heard.delete(id),
    pause() {},
    resume() {},
    // Only the path survives the split, so a volume change also drops the loop mark: "sound/boss
    // loop 30" set to 0.7 becomes "sound/boss 70".
    setVolume: (id, volume) => void heard.set(id, `${heard.get(id)?.split(' ')[0]} ${Math.round(volume * 100)}`),
    stopAll: () => heard.clear(),
  }
})
afterEach(() => vi.useRealTimers())

const sounds = () => [...heard.values()]

test('one piece of music plays at a time, and the last one wanted comes back with the music', () => {
  channel.playBGM('city')
  const first = [...heard]
  channel.playBGM('city', 0.5)
  expect([...heard]).toEqual(first)

  channel.playSound('click')
  channel.playBGM('boss', 0.5)
  expect(sounds()).toEqual(['sound/boss loop 30'])

  channel.enabledBgm = false
  // Music asked for while the switch is off is not heard, and what returns afterwards is boss at
  // its own 30, not city.
  channel.playBGM('city')
  expect(sounds()).toEqual([])
  channel.enabledBgm = true
  expect(sounds()).toEqual(['sound/boss loop 30'])

  channel.reductionVolume()
  vi.advanceTimersByTime(300)
  expect(sounds()).toEqual(['sound/boss 70'])
  // the next music keeps its own volume
  channel.playBGM('city')
  // The loop mark that is still there shows that no late volume change from the reduction reached
  // the new music.
  vi.advanceTimersByTime(1000)
  expect(sounds()).toEqual(['sound/city loop 60'])

  channel.stopBGM()
  channel.playBGM('city')
  vi.advanceTimersByTime(1)
  expect(sounds()).toEqual(['sound/city loop 60'])
})

test.each([
  ['both switches on', true, true, ['sound/click 35', 'sound/voice 35']],
  ["the player's switch off", true, false, ['sound/voice 35']],
  ['the channel off', false, true, []],
])('sounds and voices with %s', (_, enabled, sound, expected) => {
  channel.enabledSound = enabled
  Global.sound = sound
  channel.playSound('click', 0.5)
  channel.heroSound('voice', 0.5)
  expect(sounds()).toEqual(expected)
})
