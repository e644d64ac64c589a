import type { Row } from '#model/db.ts'
import type { LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import type { Answer, Ask, GatewayMessages, MessageId } from '#types'
import type { FightRun } from './fights.ts'
import type { Goods } from './orders.ts'
import type { Player } from './Player.ts'
import type { Progress, TaskList } from './progress.ts'
import type { Turn } from './Turn.ts'
import type { Fights, Notes, Replies, Sales, World } from './types.ts'

/** What a client sent: every member may be missing or anything at all, until a reader such as `whole` has read it. */
type Unchecked<T> = { readonly [K in T extends unknown ? keyof T : never]?: unknown }

/** Answers a message of a player, who may be changed at will. What is thrown refuses it, and nothing has happened. */
export type Handler<K extends MessageId> = keyof Answer<K> extends never
  ? (player: Player, ask: Unchecked<Ask<K>>, turn: Turn) => void
  : (player: Player, ask: Unchecked<Ask<K>>, turn: Turn) => Answer<K>

/** Somebody who asks the gateway, logged in or not. */
export interface Visitor {
  openId: string | undefined
  /** Under which address this server was reached. */
  host: string
}

type GatewayHandler<K extends keyof GatewayMessages> = (
  visitor: Visitor,
  ask: Unchecked<GatewayMessages[K]['ask']>,
  turn: Turn,
) => GatewayMessages[K]['answer']

type Hook = (player: Player, turn: Turn) => void

/** All that a feature can say in its own file. */
export interface Feature {
  messages?: { [K in MessageId]?: Handler<K> }
  gateway?: { [K in keyof GatewayMessages]?: GatewayHandler<K> }

  /** The first values of its state. Whatever a new or saved player or game server lacks is copied from here. */
  notes?: Partial<Notes>
  replies?: Partial<Replies>
  info?: Partial<LoginAdditionInfo>
  world?: Partial<World>

  /** At every login. */
  enter?: Hook
  /** Before a player's first request ever, and before his first of each game day, week and season. */
  newDay?: Hook
  newWeek?: Hook
  newSeason?: Hook
  /** The same for each run of each activity. One that takes turns hears of its next run as soon as its turn is over. */
  newRun?(player: Player, activity: Row<'activityDB'>): void
  /** Before every request, after those: for what comes with time. */
  beforeRequest?: Hook
  /** After every request that is not refused: for what follows from the player's state, whoever changed it. */
  afterRequest?: Hook
  /** Its badge flags by number, asked after every request; those that changed reach the client as `redTip`. */
  badges?(player: Player): Record<number, boolean>

  /** The lists of tasks that it holds for a player. Their progress is counted for it. */
  tasks?(player: Player): readonly TaskList[]
  /** Hears all that any feature reports with `progress`. */
  onProgress?(player: Player, event: Progress): void
  /**
   * The run, week or day to which a fight of a mode belongs. Once another one has begun, its result is refused. Without an
   * entry it counts whenever it comes.
   */
  fightRuns?: { [M in keyof Fights]?: (player: Player) => FightRun }

  /** How far a player is, for the kinds of tasks that ask for a state and not for deeds; by `Goal`. */
  measures?: Record<number, (player: Player, subject: number) => number>
  /** Whether a player has none of a kind of deed left to do, by `Goal`. His tasks then count it as done. */
  exhausted?: Record<number, (player: Player) => boolean>
  /** How far a player is, for kinds of conditions of `FunctionUnlockDB`. */
  conditions?: Record<number, (player: Player) => number>

  /** How `grant` gives one item that is not simply counted, by `type` of `itemsDB`. */
  items?: Record<number, (player: Player, item: Row<'itemsDB'>) => void>
  /** What it sells for money, by the kind that `placeOrder` was given. */
  goods?: { [K in keyof Sales]?: Goods<Sales[K]> }

  /** Its share of a grown player, who has his level, checkpoint, heroes and items by then. */
  grow?: Hook
  /** Its commands for game masters, by row of `GMDB`; the three parameters come as they were typed. */
  commands?: Record<number, (player: Player, params: readonly string[]) => void>
}

/** For the default export of a file in `server/features`. */
export function defineFeature(feature: Feature): Feature {
  return feature
}

/** One table of all features' entries. Two for the same id are a mistake that must not go unseen. */
function tableOf<T>(what: string, parts: readonly ({ [id: number]: T | undefined } | undefined)[]) {
  const table = new Map<number, T>()
  for (const [id, entry] of parts.flatMap(part => Object.entries(part ?? {}))) {
    if (table.has(Number(id))) throw new Error(`Two features handle ${what} ${id}`)
    if (entry) table.set(Number(id), entry)
  }
  return table
}

type Answers<Who> = (who: Who, ask: Record<string, unknown>, turn: Turn) => unknown

/** Who answers which message. Throws where two features claim the same id, of whatever kind. */
export function routesOf(features: readonly Feature[]) {
  for (const kind of ['measures', 'exhausted', 'conditions', 'items', 'commands'] as const) {
    tableOf<unknown>(
      kind,
      features.map(feature => feature[kind]),
    )
  }
  const messages = features.map(feature => feature.messages)
  const gateway = features.map(feature => feature.gateway)
  return {
    messages: tableOf<Answers<Player>>('message', messages),
    gateway: tableOf<Answers<Visitor>>('gateway message', gateway),
  }
}

/** The entry for an id of the one feature that has it. */
export function entryOf<T>({ features }: Turn, pick: (feature: Feature) => T | undefined): T | undefined {
  return features.map(pick).find(entry => entry !== undefined)
}
