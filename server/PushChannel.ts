import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Protocol } from './Protocol.ts'
import type { Push } from './Turn.ts'

const LONGEST_FRAME = 16 * 1024
/** Policy violation: what came was no frame of a player. */
const REFUSED = 1008

/** The open connections of the players who are in the game. */
export class PushChannel {
  #server = new WebSocketServer({ noServer: true, maxPayload: LONGEST_FRAME })
  /** The session that last spoke on each. */
  #sessions = new Map<WebSocket, string>()

  open(request: IncomingMessage, socket: Duplex, head: Buffer, protocol: Protocol): void {
    this.#server.handleUpgrade(request, socket, head, connection => {
      // An oversized frame ends the connection by itself.
      connection.on('error', tellFault)
      connection.on('close', () => this.#sessions.delete(connection))
      connection.on('message', frame => {
        try {
          const answer = protocol.hear(String(frame), session => this.#sessions.set(connection, session))
          if (answer) connection.send(answer)
        } catch (error) {
          tellFault(error)
          connection.close(REFUSED)
        }
      })
    })
  }

  push({ to, id, data }: Push, protocol: Protocol): void {
    for (const [connection, session] of this.#sessions) {
      const client = protocol.client(session)
      if (client?.session.uId === undefined) connection.close(REFUSED)
      else if (to === 'all' || to.includes(client.session.uId)) {
        connection.send(protocol.frame(client, { msgHead: { id }, data: { ...data, ret: 0 } }))
      }
    }
  }

  close(): void {
    for (const connection of this.#server.clients) connection.terminate()
    this.#server.close()
  }
}

function tellFault(error: unknown): void {
  console.warn('The push channel ends a connection:', error instanceof Error ? error.message : error)
}
