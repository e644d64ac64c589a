import type { ServerRecord } from '#platform/gateway.ts'
import { defineFeature, Refusal, Ret, type Turn } from '#server/kit.ts'

interface GameServer {
  id: number
  name: string
  /** As the clients know it: 1 busy, 2 runs smoothly, 3 under maintenance, 4 not open yet, 6 full. */
  status: number
  /** Roles of players who are nowhere else. */
  crowd: number
}

/** Tests give them other states. */
export const servers: GameServer[] = [
  { id: 1, name: '蓬莱', status: 2, crowd: 0 },
  { id: 2, name: '昆仑', status: 1, crowd: 2000 },
  { id: 3, name: '方丈', status: 3, crowd: 2000 },
]
const NOT_OPEN = 4
const FULL = 6

/** Why a server lets nobody in, by its state. */
const closed: Partial<Record<number, readonly [message: string, ret: number]>> = {
  3: ['服务器正在维护', Ret.MAINTENANCE],
  [NOT_OPEN]: ['服务器尚未开放', Ret.NOT_OPEN],
  5: ['服务器正在维护', Ret.MAINTENANCE],
  [FULL]: ['服务器人数已满', Ret.FULL],
}

export default defineFeature({
  gateway: {
    10101: ({ host }, _, turn) => ({
      serverMap: Object.fromEntries(servers.map(server => [server.id, recordOf(server, host, turn)])),
    }),
  },
})

function recordOf({ id, name, status, crowd }: GameServer, host: string, turn: Turn): ServerRecord {
  return {
    id,
    name,
    status,
    url: `http://${host}/s${id}/api/`,
    roleNum: crowd + turn.everybody.filter(({ sId }) => sId === id).length,
    recommend: '',
    openTime: status === NOT_OPEN ? nextMonth(turn.now) : 0,
    groupId: id,
    subType: '仙界',
    subTypeSort: 1,
    orderIndex: id,
  }
}

/** The morning of the next month's first day, in seconds. */
function nextMonth(now: number): number {
  const date = new Date(now)
  return new Date(date.getFullYear(), date.getMonth() + 1, 1, 10).getTime() / 1000
}

/** Fails where a server is closed. A full one still takes those who have a role there. */
export function checkOpen(sId: number, hasRole: boolean): void {
  const server = servers.find(({ id }) => id === sId)
  if (!server) throw new Refusal('没有这个服务器')
  const why = closed[server.status]
  if (why && !(server.status === FULL && hasRole)) throw new Refusal(...why)
}
