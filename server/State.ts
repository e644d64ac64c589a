import { isRecord } from '#utils/record.ts'
import { Files } from './Files.ts'
import type { PlayerRecord } from './Player.ts'

/** What all players share. Features add theirs by declaration merging, all optional. */
export interface Shared {
  /** The accounts in the order of their first login. */
  accounts: string[]
  /** By the hash of the session key: whoever reads the file can't use it to log in. */
  sessions: Record<string, Session>
}

export interface Session {
  openId: string
  /** The role that is in the game with it; absent for a session of the gateway. */
  uId?: number
}

/** All that the server keeps. Records are replaced, never changed: who holds one has the state of its time. */
export class State {
  readonly players = new Map<number, PlayerRecord>()
  shared: Shared
  #files: Files

  constructor(folder?: string) {
    this.#files = new Files(folder)
    for (const record of this.#files.load('role', isPlayerRecord)) this.players.set(record.uId, record)
    this.shared = this.#files.load('shared', isShared)[0] ?? { accounts: [], sessions: {} }
  }

  keep(record: PlayerRecord): void {
    this.players.set(record.uId, record)
    this.#files.save(`role-${record.uId}`, record)
  }

  keepShared(shared: Shared): void {
    this.shared = shared
    this.#files.save('shared', shared)
  }
}

function isPlayerRecord(value: unknown): value is PlayerRecord {
  if (!isRecord(value) || !isRecord(value.replies) || !isRecord(value.notes)) return false
  const login = value.replies[10001]
  return typeof value.uId === 'number' && isRecord(login) && isRecord(login.loginAdditionInfo)
}

function isShared(value: unknown): value is Shared {
  return isRecord(value) && Array.isArray(value.accounts) && isRecord(value.sessions)
}
