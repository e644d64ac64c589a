/*
 * Takes a client from an account code to a role in two steps. Message 10001 builds an openId from
 * login type and code, registers it in `turn.shared.accounts` and starts a session that knows only
 * the account, while 10101 lists the servers with their addresses. `enterGame` then checks the
 * openId and the server's status, finds or creates the role, runs the `enter` hooks and starts a
 * session that also carries the role's uId.
 */
import type { LoginSnapshot } from '../src/model/LoginSnapshot.ts'
import type { Notices, ServerRecord } from '../src/platform/gateway.ts'
import { type Feature, handlers, type Visitor } from './handlers.ts'
import { newPlayer } from './newplayer.ts'
import type { Player } from './Player.ts'
import { Refusal, Ret, text, whole } from './refusal.ts'
import { newSession } from './sessions.ts'
import type { Turn } from './Turn.ts'

/** The game servers. Tests give them other states. */
export const servers = [
  { id: 1, name: '蓬莱', status: 1, recommend: '1' },
  { id: 2, name: '昆仑', status: 2, recommend: '' },
  { id: 3, name: '方丈', status: 4, recommend: '' },
]
const NOT_OPEN = 4
const FULL = 6
const ROLES_PER_SERVER = 10_000

/** Why a server lets nobody in, by its state; a full one still takes those who have a role there. */
const closed: Partial<Record<number, readonly [message: string, ret: number]>> = {
  3: ['服务器正在维护', Ret.MAINTENANCE],
  4: ['服务器尚未开放', Ret.NOT_OPEN],
  5: ['服务器正在维护', Ret.MAINTENANCE],
  6: ['服务器人数已满', Ret.FULL],
}

const notices: Notices = {
  noticeMap: {
    1: {
      title: '欢迎公告',
      content: '各位道友，沧海已开，群山在望。\n\n点击“开始游戏”即可进入山海，结识伙伴，踏上寻仙之路。',
    },
    2: { title: '文明公约', content: '山海虽大，以和为贵。\n请勿泄露账号信息，谨防受骗上当。' },
  },
  auditVersion: '',
  channelAuditVersionLabel: '',
}

export const login = handlers(
  { 13712: () => undefined },
  {
    gateway: {
      10001(_, ask, turn) {
        const code = text(ask.code)
        if (!code) throw new Refusal('请先登录账号')
        const openId = `${text(ask.loginType)}_${code}`
        const { accounts } = turn.shared
        // The account's uId below is its place in this list plus one, so the third account gets 3.
        // Removing or reordering entries would give accounts each other's ids.
        if (!accounts.includes(openId)) accounts.push(openId)
        // Latest login first, since `lastServerId` is read from the first role; an account without
        // roles gets 0.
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
      10201: () => notices,
      10301: () => ({ clientVersionMap: { local: '1.0.25|1.0.25' } }),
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
    openTime: server.status === NOT_OPEN ? nextMonth(turn.now) : 0,
    groupId: id,
    subType: '仙界',
    subTypeSort: 1,
    orderIndex: id,
  }
}

/** The morning of the next month's first day, in seconds. */
function nextMonth(now: number): number {
  const date = new Date(now)
  // Ten o'clock local time. `Date` carries month 12 over, so a day in December gives 1 January of
  // the next year.
  return new Date(date.getFullYear(), date.getMonth() + 1, 1, 10).getTime() / 1000
}

/** The login to one server, with the account's session; the role is made at the first one. */
export function enterGame(
  visitor: Visitor,
  ask: Record<string, unknown>,
  turn: Turn,
  features: readonly Feature[],
): LoginSnapshot {
  const sId = whole(ask.sId)
  const openId = accountOf(visitor, ask, turn)
  const server = servers.find(({ id }) => id === sId)
  if (!server) throw new Refusal('没有这个服务器')
  const why = closed[server.status]
  const isKnown = [...turn.everybody].some(role => role.openId === openId && role.sId === sId)
  // A status without an entry in `closed`, such as 1 or 2, lets everybody in. With 6, an account
  // that has a role here passes and a newcomer is refused.
  if (why && !(server.status === FULL && isKnown)) throw new Refusal(...why)

  const player = roleOf(openId, sId, turn)
  // The hooks run before `lastLogin` is overwritten, so they can still read the previous login's
  // time, and before the snapshot, so it includes what they change.
  for (const feature of features) feature.enter?.(player, turn)
  player.notes.lastLogin = turn.now
  // Copied before `newUser` is cleared: this answer still carries the old value, and the next
  // login finds false.
  const snapshot = { ...player.replies[10001], systemTime: turn.now }
  player.replies[10001].newUser = false
  return { ...snapshot, gameSessionKey: newSession(turn.shared, { openId, uId: player.uId }) }
}

/** Who the session says that he is. Testers may enter as any role, by its id, where the machine allows it. */
function accountOf({ openId }: Visitor, ask: Record<string, unknown>, turn: Turn): string {
  if (ask.loginType === 'gm' && process.env.GM_LOGIN === '1') {
    const role = turn.player(whole(ask.code))
    if (!role) throw new Refusal('没有这个角色')
    return role.record.openId
  }
  if (!openId || ask.code !== openId) throw new Refusal('登录已失效，请重新登录', Ret.NO_ACCOUNT)
  return openId
}

/**
 * Finds the account's role on this server or creates one. A new uId is one above the highest
 * there: server 2 starts at 20001, and with 20001 and 20005 taken the next is 20006.
 */
function roleOf(openId: string, sId: number, turn: Turn): Player {
  const there = [...turn.everybody].filter(role => role.sId === sId)
  const own = there.find(role => role.openId === openId)
  const known = own && turn.player(own.uId)
  if (known) return known
  const uId = Math.max(sId * ROLES_PER_SERVER, ...there.map(role => role.uId)) + 1
  return turn.create(newPlayer(uId, sId, openId, turn.now))
}
