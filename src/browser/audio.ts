import { Howl, Howler } from 'howler'
import { log, type Platform } from '#engine'
import { tone } from './tones.ts'

const types = ['mp3', 'ogg', 'm4a', 'wav']

/** Addresses of the sound files. */
const files = import.meta.glob<string>('/assets/**/*.{mp3,ogg,m4a,wav}', {
  query: '?url',
  import: 'default',
  eager: true,
})

/** Loaded sounds that are kept; beyond that the oldest go as soon as they are silent. */
const MAX_CACHED_SOUNDS = 40
const sounds = new Map<string, Howl>()

interface Playing {
  readonly sound: Howl
  readonly ended: (() => void) | undefined
}

const playing = new Map<number, Playing>()

/** "sound/btn" is the file assets/sound/btn.mp3, or another type of it. */
function addressOf(path: string): string | undefined {
  return types.map(type => files[`/assets/${path}.${type}`]).find(file => file)
}

/** Calls on a sound that is still loading wait until it has begun to play, so it is made with its first volume. */
function load(path: string, loop: boolean, volume: number): Howl {
  const file = addressOf(path)
  const address = file ?? tone(path, loop)
  const sound = new Howl({
    src: address,
    volume,
    ...(!file && { format: 'wav' }),
    onload: () => file ?? URL.revokeObjectURL(address),
    onloaderror(_, cause) {
      log.warn(`the sound "${path}" could not be loaded`, cause)
      // whoever wants it next tries again: this one would stay silent for ever
      if (sounds.get(path) === sound) sounds.delete(path)
      for (const [id, one] of playing) if (one.sound === sound) finish(id)
      sound.unload()
    },
    onend: id => sound.loop(id) || finish(id),
  })
  return sound
}

function soundFor(path: string, loop: boolean, volume: number): Howl {
  const sound = sounds.get(path) ?? load(path, loop, volume)
  // the latest comes last
  sounds.delete(path)
  sounds.set(path, sound)
  for (const [old, other] of sounds) {
    if (sounds.size <= MAX_CACHED_SOUNDS) break
    if (other.playing() || other === sound) continue
    other.unload()
    sounds.delete(old)
  }
  return sound
}

function finish(id: number): void {
  const one = playing.get(id)
  playing.delete(id)
  one?.ended?.()
}

function stop(id: number): void {
  playing.get(id)?.sound.stop(id)
  playing.delete(id)
}

export const audio: Platform['audio'] = {
  play(path, loop, volume, ended) {
    const sound = soundFor(path, loop, volume)
    const id = sound.play()
    playing.set(id, { sound, ended })
    sound.loop(loop, id)
    sound.volume(volume, id)
    return id
  },
  stop,
  pause: id => void playing.get(id)?.sound.pause(id),
  resume: id => void playing.get(id)?.sound.play(id),
  setVolume: (id, volume) => void playing.get(id)?.sound.volume(volume, id),
  stopAll() {
    for (const id of [...playing.keys()]) stop(id)
  },
}

/** A page that nobody sees makes no sound, and goes on where it stopped. */
document.addEventListener('visibilitychange', () => {
  const { ctx } = Howler
  if (ctx) void (document.hidden ? ctx.suspend() : ctx.resume())
})
