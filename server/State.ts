import * as tables from '#db/index.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { isRecord } from '#utils/record.ts'
import { Files } from './Files.ts'
import { features as allFeatures } from './features.ts'
import type { Feature } from './handlers.ts'
import { ensureNumbers, fillDefaults, freeze, keepUnchanged } from './json.ts'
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
  /** No new role gets the id of one that was saved, even if that save can't be read: the world still knows it. */
  readonly savedIds: readonly number[]
  /** When each role's client was last heard, by the machine's clock. It is not saved: after a restart nobody is there. */
  readonly lastHeard = new Map<number, number>()
  shared: Readonly<Shared>
  #worlds = new Map<number, World>()
  #files: Files

  constructor(folder?: string, features = allFeatures, ensureOwned?: () => void) {
    // The rules read the tables as the client does. In a test both share one `DBMgr`, and the client's bundle wins.
    DBMgr.data ??= tables
    this.features = features
    this.#files = new Files(folder, ensureOwned)
    this.savedIds = this.#files.numbers('role')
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
  keep(changes: Changes): void {
    const players = changes.players.flatMap(record => changed(record, this.players.get(record.uId)))
    const worlds = changes.worlds.flatMap(world => changed(world, this.#worlds.get(world.sId)))
    const shared = changes.shared ? changed(changes.shared, this.shared) : []
    this.#files.save([
      ...players.map(record => [`role-${record.uId}`, record] as const),
      ...worlds.map(world => [`world-${world.sId}`, world] as const),
      ...shared.map(all => ['shared', all] as const),
    ])
    for (const record of players) this.players.set(record.uId, record)
    for (const world of worlds) this.#worlds.set(world.sId, world)
    for (const all of shared) this.shared = all
  }

  #keepWorld(saved: Pick<World, 'sId'>): World {
    for (const feature of this.features) fillDefaults(saved, feature.world)
    const world = freeze(saved as World)
    this.#worlds.set(world.sId, world)
    return world
  }
}

/** What is to be kept of a copy, if it differs from the old value. */
function changed<T extends object>(copy: T, old: T | undefined): T[] {
  const kept = keepUnchanged(copy, old)
  ensureNumbers(kept, old)
  return kept === old ? [] : [kept]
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
