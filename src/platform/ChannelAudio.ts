import { platform } from '#engine'
import { Global } from '#src/Global.ts'

const TICK = 1
const FADE_STEP = 100
const FADE_STEPS = 10

const pathOf = (name: string) => `sound/${name}`

/** All music, sounds and voices of the client. */
export abstract class ChannelAudio {
  protected _enabledBgm = true
  protected _enabledSound = true
  protected _bgmSize = 1
  /** The wanted music; empty for none. */
  protected _bgm = ''
  protected _bgmaudioID: number | undefined
  protected _sound: number | undefined
  protected _herosound: number | undefined
  /** Of the engine's effect channel. Whatever is played here brings a volume of its own. */
  effectVolume = 1

  get bgm(): string {
    return this._bgm
  }

  /** Repeats a music until another one is wanted; the one that plays goes on. */
  playBGM(name: string, factor = 1): void {
    if (!name || !this._enabledBgm || name === this._bgm) return
    this._bgm = name
    this._bgmSize = factor
    this._bgmaudioID = undefined
    this.stopAll()
    this._bgmaudioID = platform.audio.play(pathOf(name), true, loudness(factor, Global.bgmVolume))
  }

  stopBGM(): void {
    this._bgm = ''
    const id = this._bgmaudioID
    this._bgmaudioID = undefined
    if (id !== undefined) setTimeout(() => platform.audio.stop(id), TICK)
  }

  /** The player chose another volume. */
  updateBGMVolume(): void {
    if (this._bgmaudioID !== undefined) {
      platform.audio.setVolume(this._bgmaudioID, loudness(this._bgmSize, Global.bgmVolume))
    }
  }

  get enabledBgm(): boolean {
    return this._enabledBgm
  }

  /** Switched on again, the last wanted music starts anew. */
  set enabledBgm(enabled: boolean) {
    if (enabled === this._enabledBgm) return
    this._enabledBgm = enabled
    if (enabled) {
      const name = this._bgm
      this._bgm = ''
      this.playBGM(name, this._bgmSize)
    } else if (this._bgmaudioID !== undefined) {
      platform.audio.stop(this._bgmaudioID)
      this._bgmaudioID = undefined
    }
  }

  /** Fades the music out within a second. */
  reductionVolume(): void {
    const id = this._bgmaudioID
    if (id === undefined) return
    for (let step = 1; step <= FADE_STEPS; step++) {
      setTimeout(() => {
        if (id === this._bgmaudioID) platform.audio.setVolume(id, (FADE_STEPS - step) / FADE_STEPS)
      }, step * FADE_STEP)
    }
  }

  get enabledSound(): boolean {
    return this._enabledSound
  }
  set enabledSound(enabled: boolean) {
    this._enabledSound = enabled
  }

  playSound(name: string, factor = 1): void {
    if (this._enabledSound && Global.sound) this._sound = once(name, factor)
  }

  stopSound(): void {
    const id = this._sound
    if (id !== undefined) setTimeout(() => platform.audio.stop(id), TICK)
  }

  btnSound(): void {
    this.playSound('dianjianniu')
  }

  heroSound(name: string, factor = 1): void {
    if (this._enabledSound) this._herosound = once(name, factor)
  }

  stopHeroSound(): void {
    if (this._herosound !== undefined) platform.audio.stop(this._herosound)
  }

  setVolume(volume: number): void {
    this.effectVolume = volume
  }

  /** Plays a sound file at full volume and answers its number. */
  playClip(path: string | undefined, loop: boolean): number | undefined {
    return path ? platform.audio.play(path, loop, 1) : undefined
  }

  stopClip(id: number): void {
    setTimeout(() => platform.audio.stop(id), TICK)
  }

  pause(id: number): void {
    platform.audio.pause(id)
  }

  resume(id: number): void {
    platform.audio.resume(id)
  }

  stopAll(): void {
    platform.audio.stopAll()
  }
}

function once(name: string, factor: number): number {
  return platform.audio.play(pathOf(name), false, loudness(factor, Global.soundVolume))
}

/** From a factor and the player's setting in percent. */
function loudness(factor: number, percent: number): number {
  const volume = factor * percent * 0.01
  return volume < 0 ? 1 : Math.min(1, volume)
}
