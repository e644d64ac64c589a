import { DateUtil } from '#koru/utils/DateUtil.ts'
import { UserModel } from '#model/UserModel.ts'
import type { ServerList, ServerRecord } from '#platform/gateway.ts'
import { StartPop } from '#src/StartPop.ts'

/** What a server's state can be; the others only say how busy it is. */
export const Status = { MAINTENANCE: 3, NOT_OPEN: 4, FULL: 6, AUDIT: 7 } as const

const SMOOTH = 'icon_denglu_liuchang'
const BUSY = 'icon_denglu_huobao'
const CLOSED = 'icon_denglu_weihu'

/** Where a server's state is shown: each place has its own view of it. */
type StatusPlace = 'row' | 'last' | 'list'

/** Icons by state from 1 to 7, then for every other one. */
const icons: Readonly<Record<StatusPlace, readonly string[]>> = {
  row: [SMOOTH, SMOOTH, CLOSED, CLOSED, CLOSED, BUSY, SMOOTH, BUSY],
  last: [BUSY, SMOOTH, CLOSED, SMOOTH, SMOOTH, BUSY, SMOOTH, SMOOTH],
  list: [BUSY, SMOOTH, CLOSED, CLOSED, SMOOTH, BUSY, SMOOTH, SMOOTH],
}

/** Times below this are seconds, the others milliseconds. */
const MAX_TIME_IN_SECONDS = 1e11

export const statusOf = ({ status }: ServerRecord): number => Number(status)

/** When the server opens, in milliseconds. */
const openingOf = ({ openTime }: ServerRecord): number =>
  Number(openTime) * (Number(openTime) < MAX_TIME_IN_SECONDS ? 1000 : 1)

/** Milliseconds until a server opens. The device's clock may be wrong, so without the server's there is no answer. */
function untilOpening(server: ServerRecord): number | undefined {
  const { knowsServerTime, servertime } = UserModel.instance
  return knowsServerTime && statusOf(server) === Status.NOT_OPEN ? openingOf(server) - servertime : undefined
}

/** Whether a server is known to wait for its opening. */
export function opensLater(server: ServerRecord): boolean {
  return (untilOpening(server) ?? 0) > 0
}

/** The frame of "ui/login" that tells a server's state. */
export function statusIcon(server: ServerRecord, place: StatusPlace): string {
  const status = statusOf(server)
  const opened = (untilOpening(server) ?? 0) < 0
  if (opened && place !== 'last') return SMOOTH
  return icons[place][status - 1] ?? icons[place][7]!
}

/** All servers that the channel knows, in its order. */
export function serversOf(list: ServerList | undefined): ServerRecord[] {
  return Object.values(list?.serverMap ?? {})
}

/** Those that a player may see: store reviews have servers of their own. */
export function isListed(server: ServerRecord, audit: boolean): boolean {
  return (statusOf(server) === Status.AUDIT) === audit
}

/** Tells when a server opens. */
export function openingText(server: ServerRecord): string {
  return `${DateUtil.dateFormat('Y-M-D h:m:s', openingOf(server))}${StartPop.lang4}`
}
