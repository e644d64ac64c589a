import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ReplyData } from '#koru/net/protocol.ts'
import { GameTool } from '#utils/GameTool.ts'
import { TipMgr } from '../TipMgr.ts'
import { tellFailure, tellMergedFailure } from './failures.ts'

declare module '#types' {
  interface Events {
    /** The server's badge flags that came with a patch, 1 for on. */
    UPDATESERVERRED: [flags: unknown]
  }
}

/** From now on the game hears every reply. Once for a run, before the first request. */
export function hearReplies(): void {
  Http.hooks = {
    checkVersion: versions => GameTool.checkVersion(versions),
    applyChange,
    shareResult: result => GameTool.shareResult(result),
    tellFailure,
    tellMergedFailure,
    tellGatewayFailure: ({ message }) => TipMgr.showTip(message),
  }
}

export function applyChange({ dataChange }: ReplyData): void {
  if (!dataChange) return
  MsgMgr.emit('UPDATESERVERRED', dataChange.redTip)
  GameTool.optData(dataChange)
}
