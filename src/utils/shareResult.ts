import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { isRecord } from './record.ts'

declare module '#types' {
  interface Events {
    /** A payment is settled: its order, and what belongs to all orders of the reply. */
    RECHARGECB: [order: object, shared?: object]
  }
}

/** Announces the settled payments of a reply. */
export function shareResult(result: object | undefined): void {
  if (!isRecord(result) || !Array.isArray(result.finishOrderResultList)) return
  const { finishOrderResultList, ...shared } = result
  for (const order of finishOrderResultList) MsgMgr.emit('RECHARGECB', order, shared)
}
