import { replyId } from '#koru/net/protocol.ts'
import type { Pushes, PushId } from '#types'
import { botsOf, ROLES_PER_SERVER, serverOfRole } from './bots.ts'
import { catchUp } from './calendar.ts'
import type { Feature } from './handlers.ts'
import { copyOf, ensureNumbers } from './json.ts'
import { completePlayer } from './newplayer.ts'
import { infoOf, Player, type PlayerRecord } from './Player.ts'
import { measureTasks } from './progress.ts'
import type { State } from './State.ts'
import type { Shared, World } from './types.ts'

/** A message that goes to players by the push channel. */
export interface Push {
  to: readonly number[] | 'all'
  id: number
  data: object
}

/** From here on an id is no message's but the server's own news, and travels as it is. */
const FIRST_NEWS = 100_001

/** One request's view of the state. What it changes counts once it is committed, all of it or nothing. */
export class Turn {
  readonly pushes: Push[] = []
  #began = Date.now()
  #state: State
  #players = new Map<number, Player>()
  #worlds = new Map<number, World>()
  #shared: Shared | undefined

  constructor(state: State) {
    this.#state = state
  }

  /** The server's clock in milliseconds; it stands still during a request. */
  get now(): number {
    return this.#began + (this.shared.clockOffset ?? 0)
  }

  get features(): readonly Feature[] {
    return this.#state.features
  }

  /** A real player, to be changed. The days that have passed since his last request have had their effects. */
  player(uId: number): Player | undefined {
    const record = this.#state.players.get(uId)
    return this.#players.get(uId) ?? (record && this.#open(copyOf(record)))
  }

  /** An id that no role of the game server has ever had. */
  newRoleId(sId: number): number {
    const used = [...this.#state.savedIds, ...this.everybody.map(({ uId }) => uId)]
    return Math.max(sId * ROLES_PER_SERVER, ...used.filter(uId => serverOfRole(uId) === sId)) + 1
  }

  create(record: PlayerRecord): Player {
    return this.#open(completePlayer(record, this.features))
  }

  #open(record: PlayerRecord): Player {
    const player = new Player(record, this)
    this.#players.set(record.uId, player)
    catchUp(player)
    return player
  }

  /** The real players of all game servers, to be read only. */
  get everybody(): readonly Readonly<PlayerRecord>[] {
    const records = new Map(this.#state.players)
    for (const [uId, { record }] of this.#players) records.set(uId, record)
    return [...records.values()]
  }

  /** The real and the made-up players of a game server, to be read only. */
  roles(sId: number): readonly Readonly<PlayerRecord>[] {
    return [...this.everybody.filter(role => role.sId === sId), ...botsOf(sId, this.features)]
  }

  /** A real or made-up player, to be read only. */
  role(uId: number): Readonly<PlayerRecord> | undefined {
    const real = this.#players.get(uId)?.record ?? this.#state.players.get(uId)
    return real ?? botsOf(serverOfRole(uId), this.features).find(bot => bot.uId === uId)
  }

  /** When a real player's client last gave a sign of life, by the server's clock. */
  lastSeen({ uId, notes }: Readonly<PlayerRecord>): number {
    const heard = this.#state.lastHeard.get(uId)
    return Math.max(notes.lastLogin ?? 0, heard === undefined ? 0 : heard + this.now - this.#began)
  }

  world(sId: number): Readonly<World> {
    return this.#worlds.get(sId) ?? this.#state.world(sId)
  }

  /** Copies one member of a game server's state, so that it can be changed. */
  editWorld<K extends keyof World>(sId: number, name: K): World[K] {
    const world = this.#worlds.get(sId) ?? { ...this.#state.world(sId) }
    this.#worlds.set(sId, world)
    if (Object.isFrozen(world[name])) world[name] = copyOf(world[name])
    return world[name]
  }

  /** What the gateway and all game servers share, to be read only. */
  get shared(): Readonly<Shared> {
    return this.#shared ?? this.#state.shared
  }

  editShared(): Shared {
    this.#shared ??= copyOf(this.#state.shared)
    return this.#shared
  }

  /** Sends a message by the push channel once the request has ended well. */
  push<K extends PushId>(to: Push['to'], id: K, data: Pushes[K]): void {
    this.pushes.push({ to, id: id < FIRST_NEWS ? replyId(id) : id, data })
  }

  /** Keeps the changes. Throws, and keeps none, where a rule has left a number in them or in the answer that is none. */
  commit(answer?: unknown): void {
    for (const player of this.#players.values()) {
      measureTasks(player)
      for (const feature of this.features) feature.afterRequest?.(player, this)
      updateBadges(player)
      checkCounts(player, this.#state.players.get(player.uId))
    }
    const players = [...this.#players.values()].map(({ record }) => record)
    ensureNumbers({ answer, pushes: this.pushes })
    this.#state.keep({ players, worlds: [...this.#worlds.values()], shared: this.#shared })
  }
}

function updateBadges(player: Player): void {
  const flags = player.turn.features.flatMap(feature => Object.entries(feature.badges?.(player) ?? {}))
  player.info.redTipList = [...new Set(flags.flatMap(([flag, isOn]) => (isOn ? Number(flag) : [])))]
}

/** Counts are whole and never negative. Used-up items stay with 0: the client hears of a change by the item's id. */
function checkCounts({ info: { itemNumMap } }: Player, old: PlayerRecord | undefined): void {
  for (const id of Object.keys(old ? infoOf(old).itemNumMap : {})) itemNumMap[id] ??= 0
  for (const [id, count] of Object.entries(itemNumMap)) {
    if (!Number.isSafeInteger(count) || count < 0) throw new Error(`The count of item ${id} is ${count}`)
  }
}
