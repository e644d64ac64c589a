import * as tables from '#db/index.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { isRecord } from '#utils/record.ts'
import { Files } from './Files.ts'
import { features as allFeatures } from './features.ts'
import type { Feature } from './handlers.ts'
import { fillDefaults, freeze } from './json.ts'
import { completePlayer } from './newplayer.ts'
import type { PlayerRecord } from './Player.ts'
import type { Shared, World } from './types.ts'

/** What one request leaves behind. */
export interface Changes {
  players: PlayerRecord[]
  worlds: World[]
  shared: Shared | undefined
}

/** All that the server keeps. Records are frozen and only ever replaced: who holds one has the state of its time. */
export class State {
  readonly features: readonly Feature[]
  readonly players = new Map<number, PlayerRecord>()
  /** When each role's client was last heard, by the machine's clock. It is not saved: after a restart nobody is there. */
  readonly lastHeard = new Map<number, number>()
  shared: Readonly<Shared>
  #worlds = new Map<number, World>()
  #files: Files
  /** What each file was last written with. */
  #texts = new Map<string, string>()

  constructor(folder?: string, features = allFeatures) {
    // The rules read the tables as the client does. In a test both share one `DBMgr`, and the client's bundle wins.
    DBMgr.data ??= tables
    this.features = features
    this.#files = new Files(folder)
    for (const record of this.#files.load('role', isPlayerRecord)) {
      this.players.set(record.uId, freeze(completePlayer(record, features)))
    }
    for (const world of this.#files.load('world', isWorld)) this.#keepWorld(world)
    this.shared = freeze(this.#files.load('shared', isShared)[0] ?? { accounts: [], sessions: {} })
  }

  world(sId: number): Readonly<World> {
    return this.#worlds.get(sId) ?? this.#keepWorld({ sId })
  }

  /** Saves what has changed, and only then takes it over: a save that fails leaves everything as it was. */
  keep({ players, worlds, shared }: Changes): void {
    const texts = new Map<string, string>()
    const takeOvers: (() => void)[] = []
    const add = <T>(name: string, value: T, takeOver: (saved: T) => void) => {
      const text = JSON.stringify(value)
      if (text === this.#texts.get(name)) return
      texts.set(name, text)
      takeOvers.push(() => takeOver(JSON.parse(text)))
    }
    for (const record of players) add(`role-${record.uId}`, record, saved => this.players.set(saved.uId, freeze(saved)))
    for (const world of worlds) add(`world-${world.sId}`, world, saved => this.#keepWorld(saved))
    if (shared) {
      add('shared', shared, saved => {
        this.shared = freeze(saved)
      })
    }
    this.#files.save(texts)
    for (const [name, text] of texts) this.#texts.set(name, text)
    for (const takeOver of takeOvers) takeOver()
  }

  #keepWorld(saved: Pick<World, 'sId'>): World {
    for (const feature of this.features) fillDefaults(saved, feature.world)
    const world = freeze(saved as World)
    this.#worlds.set(world.sId, world)
    return world
  }
}

function isPlayerRecord(value: unknown): value is PlayerRecord {
  if (!isRecord(value) || !isRecord(value.replies) || !isRecord(value.notes)) return false
  const login = value.replies[10001]
  return typeof value.uId === 'number' && isRecord(login) && isRecord(login.loginAdditionInfo)
}

function isWorld(value: unknown): value is World {
  return isRecord(value) && typeof value.sId === 'number'
}

function isShared(value: unknown): value is Shared {
  return isRecord(value) && Array.isArray(value.accounts) && isRecord(value.sessions)
}
