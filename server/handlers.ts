import type { Answer, Ask, GatewayMessages, MessageId } from '#types'
import type { Player } from './Player.ts'
import type { Turn } from './Turn.ts'

/** What a client sent: every member may be missing or anything at all, until `whole` or `text` has read it. */
type Unchecked<T> = { readonly [K in T extends unknown ? keyof T : never]?: unknown }

/** Answers a message of a player, who may be changed at will. What is thrown refuses it, and nothing has happened. */
export type Handler<K extends MessageId> = (
  player: Player,
  ask: Unchecked<Ask<K>>,
  turn: Turn,
) => Answer<K> | (object extends Answer<K> ? undefined : never)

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

export interface Feature {
  messages?: { [K in MessageId]?: Handler<K> }
  gateway?: { [K in keyof GatewayMessages]?: GatewayHandler<K> }
  /** Runs at every login of a role: gives it what it lacks, and does what is due since the last time. */
  enter?(player: Player, turn: Turn): void
}

/** The handlers of one feature by message id, and what else it does. */
export function handlers(messages: NonNullable<Feature['messages']>, more: Omit<Feature, 'messages'> = {}): Feature {
  return { messages, ...more }
}

type Answers<Who> = (who: Who, ask: Record<string, unknown>, turn: Turn) => object | undefined

/** One table of all features' handlers. Two for the same id are a mistake that must not go unseen. */
export function tableOf<Who>(parts: readonly { [id: number]: Answers<Who> | undefined }[]): Map<number, Answers<Who>> {
  const table = new Map<number, Answers<Who>>()
  for (const [id, handler] of parts.flatMap(part => Object.entries(part))) {
    if (table.has(Number(id))) throw new Error(`Two handlers for message ${id}`)
    if (handler) table.set(Number(id), handler)
  }
  return table
}
