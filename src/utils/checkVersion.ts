import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { HotUpdateTool } from '#koru/utils/HotUpdateTool.ts'
import { Global } from '#src/Global.ts'

declare module '#types' {
  interface Events {
    /** Check for an update; `ask` the gateway for the versions first. */
    FORCEUPDATE: [ask?: boolean]
  }
}

/** The client version of the first reply that named one. */
let first = ''

/** Replies name the current client versions by channel: another one than at first calls for an update. */
export function checkVersion(cv: Record<string, string> | undefined): void {
  if (!cv || !Global.isNative || !Global.platform) return
  HotUpdateTool.getVersion(cv, Global.platform.channel)
  first ||= HotUpdateTool.version
  if (HotUpdateTool.version === first) return
  flog.log('checkVersion')
  MsgMgr.emit('FORCEUPDATE', false)
}
