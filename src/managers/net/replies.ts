import { stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ReplyData } from '#koru/net/protocol.ts'
import { askFor, Reason } from '#koru/net/reasons.ts'
import { GameTool } from '#utils/GameTool.ts'
import { TipMgr } from '../TipMgr.ts'
import { tellFailure, tellMergedFailure } from './failures.ts'

declare module '#types' {
  interface Events {
    /** The server's badge flags that came with a patch, 1 for on. */
    UPDATESERVERRED: [flags: unknown]
  }
}

/** From now on the game hears every reply, and says why it asks. Once for a run, before the first request. */
export function hearReplies(): void {
  Http.hooks = {
    checkVersion: versions => GameTool.checkVersion(versions),
    applyChange,
    shareResult: result => GameTool.shareResult(result),
    tellFailure,
    tellMergedFailure,
    tellGatewayFailure: ({ message }) => TipMgr.showTip(message),
  }
  stage.aroundStarts = run => askFor(Reason.LOAD, run)
}

export function applyChange({ dataChange }: ReplyData): void {
  if (!dataChange) return
  MsgMgr.emit('UPDATESERVERRED', dataChange.redTip)
  GameTool.optData(dataChange)
}
