/**
 * What the engine needs of the machine that it runs on. The browser entry, the mini-game host and each test put their
 * own pieces in; the defaults work without a screen.
 */

/** Texts by key that outlive the run. */
export interface Storage {
  get(key: string): string | undefined
  set(key: string, value: string): void
  remove(key: string): void
}

export interface HttpRequest {
  method: 'GET' | 'POST'
  url: string
  headers?: Record<string, string>
  body?: string
  /** Milliseconds after which the request ends with status 0. */
  timeout?: number
}

export interface Http {
  /** `done` comes at most once; status 0 says that there was no answer. After `abort` it never comes. */
  request(request: HttpRequest, done: (status: number, text: string) => void): { abort(): void }
}

export interface SocketHandlers {
  open(): void
  message(text: string): void
  error(reason: string): void
  close(): void
}

export interface Socket {
  readonly open: boolean
  send(text: string): void
  close(): void
}

export interface Audio {
  /** Starts a sound file and answers its number; volume runs from 0 to 1. */
  play(path: string, loop: boolean, volume: number, ended?: () => void): number
  stop(id: number): void
  pause(id: number): void
  resume(id: number): void
  setVolume(id: number, volume: number): void
  stopAll(): void
}

export interface Platform {
  storage: Storage
  http: Http
  connect(url: string, handlers: SocketHandlers): Socket
  audio: Audio
  /** Plays a clip in the middle of the screen, in design units. Answers how to stop it; nothing if there is no such clip. */
  playVideo(path: string, how: { width: number; height: number; volume: number }): (() => void) | undefined
  copyText(text: string): void
  openAddress(url: string): void
  /** Starts the whole client anew. */
  restart(): void
  /** The address that the client was started with. */
  readonly launchAddress: string
  /** An iPad shows the design's own size and no more, whatever the shape of its window. */
  readonly isPad: boolean
}

export function memoryStorage(): Storage {
  const texts = new Map<string, string>()
  return {
    get: key => texts.get(key),
    set: (key, value) => void texts.set(key, value),
    remove: key => void texts.delete(key),
  }
}

function silentAudio(): Audio {
  let last = 0
  return { play: () => ++last, stop() {}, pause() {}, resume() {}, setVolume() {}, stopAll() {} }
}

/** The pieces in use. Replace single members; everybody reads them at the moment of use. */
export const platform: Platform = {
  storage: memoryStorage(),
  http: {
    request(_, done) {
      const timer = setTimeout(done, 0, 0, '')
      return { abort: () => clearTimeout(timer) }
    },
  },
  connect(_, handlers) {
    const timer = setTimeout(() => handlers.close(), 0)
    return { open: false, send() {}, close: () => clearTimeout(timer) }
  },
  audio: silentAudio(),
  playVideo: () => undefined,
  copyText() {},
  openAddress() {},
  restart() {},
  launchAddress: '',
  isPad: false,
}
