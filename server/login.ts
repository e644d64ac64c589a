import type { LoginSnapshot } from '../src/model/LoginSnapshot.ts'
import type { ServerRecord } from '../src/platform/gateway.ts'
import { type Feature, handlers, type Visitor } from './handlers.ts'
import { newPlayer } from './newplayer.ts'
import type { Player } from './Player.ts'
import { Refusal, text, whole } from './refusal.ts'
import { newSession } from './sessions.ts'
import type { Turn } from './Turn.ts'

const servers = [
  { id: 1, name: '蓬莱', status: 1, recommend: '1' },
  { id: 2, name: '昆仑', status: 2, recommend: '' },
  { id: 3, name: '方丈', status: 4, recommend: '' },
]
const NOT_OPEN = 4
const ROLES_PER_SERVER = 10_000

export const login = handlers(
  { 13712: () => undefined },
  {
    gateway: {
      10001(_, ask, turn) {
        const code = text(ask.code)
        if (!code) throw new Refusal('请先登录账号')
        const openId = `${text(ask.loginType)}_${code}`
        const { accounts } = turn.shared
        if (!accounts.includes(openId)) accounts.push(openId)
        const roles = [...turn.everybody]
          .filter(role => role.openId === openId)
          .sort((one, other) => (other.notes.lastLogin ?? 0) - (one.notes.lastLogin ?? 0))
        return {
          gameSessionKey: newSession(turn.shared, { openId }),
          systemTime: turn.now,
          openId,
          uId: accounts.indexOf(openId) + 1,
          loginAdditionInfo: {
            baseInfo: { realAuth: 1, age: 30 },
            userServerMap: roles.map(({ sId, replies }) => {
              const { name, userLv } = replies[10001].loginAdditionInfo.baseInfo
              return { sId, rName: name, rLv: userLv }
            }),
            lastServerId: roles[0]?.sId ?? 0,
            roleNum: roles.length,
            serverOpenPlanTime: 0,
          },
        }
      },
      10101: ({ host }, _, turn) => ({
        serverMap: Object.fromEntries(servers.map(server => [server.id, serverRecord(server, host, turn)])),
      }),
    },
  },
)

function serverRecord(server: (typeof servers)[number], host: string, turn: Turn): ServerRecord {
  const { id } = server
  return {
    ...server,
    url: `http://${host}/s${id}/api/`,
    roleNum: [...turn.everybody].filter(({ sId }) => sId === id).length,
    openTime: 0,
    groupId: id,
    subType: '仙界',
    subTypeSort: 1,
    orderIndex: id,
  }
}

/** The login to one server, with the account's session; the role is made at the first one. */
export function enterGame(
  visitor: Visitor,
  ask: Record<string, unknown>,
  turn: Turn,
  features: readonly Feature[],
): LoginSnapshot {
  const { openId } = visitor
  if (!openId || ask.code !== openId) throw new Refusal('登录已失效，请重新登录')
  const sId = whole(ask.sId)
  const server = servers.find(({ id }) => id === sId)
  if (!server || server.status === NOT_OPEN) throw new Refusal('服务器尚未开启')

  const player = roleOf(openId, sId, turn)
  for (const feature of features) feature.enter?.(player, turn)
  player.notes.lastLogin = turn.now
  const snapshot = { ...player.replies[10001], systemTime: turn.now }
  player.replies[10001].newUser = false
  return { ...snapshot, gameSessionKey: newSession(turn.shared, { openId, uId: player.uId }) }
}

function roleOf(openId: string, sId: number, turn: Turn): Player {
  const there = [...turn.everybody].filter(role => role.sId === sId)
  const own = there.find(role => role.openId === openId)
  const known = own && turn.player(own.uId)
  if (known) return known
  const uId = Math.max(sId * ROLES_PER_SERVER, ...there.map(role => role.uId)) + 1
  return turn.create(newPlayer(uId, sId, openId, turn.now))
}
