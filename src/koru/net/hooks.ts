import { log } from '#engine'
import type { Reply, ReplyData } from './protocol.ts'

/** What the game does with replies before their callbacks run. The transport itself knows none of it. */
export interface ReplyHooks {
  /** Hears the client versions of every reply to a `send`. */
  checkVersion(versions: Reply['cv']): void
  /** Changes the kept data by the patches of a successful reply. */
  applyChange(data: ReplyData): void
  /** Announces the payments that a successful reply has settled. */
  shareResult(result: ReplyData['shareResult']): void
  tellFailure(reply: Reply): void
  tellMergedFailure(data: ReplyData, isPost: boolean): void
  tellGatewayFailure(data: ReplyData): void
}

const unheard = () => log.warn('A reply came before the game had set the hooks of Http')

export const noHooks: ReplyHooks = {
  checkVersion: unheard,
  applyChange: unheard,
  shareResult: unheard,
  tellFailure: unheard,
  tellMergedFailure: unheard,
  tellGatewayFailure: unheard,
}
