/*
 * Signs an account in and then lets it enter a server with a role. Message 10001 registers the
 * account, lists its roles and opens a session; `enterGame` takes the account from that session,
 * finds or creates the role, and answers with its snapshot and a new session that also names the
 * role. The list of accounts is shared by all players, and an account's number is its place in it.
 */
import type { ReplyData } from '#koru/net/protocol.ts'
import type { LoginSnapshot } from '#model/LoginSnapshot.ts'
import { countLoginDay } from '#server/calendar.ts'
import type { Visitor } from '#server/handlers.ts'
import { defineFeature, type Player, Refusal, Ret, type Turn, text, whole } from '#server/kit.ts'
import { newPlayer } from '#server/newplayer.ts'
import { newSession } from '#server/sessions.ts'
import { allowsGameMasters } from './gm.ts'
import { checkAge, identityOf } from './realname.ts'
import { checkOpen } from './servers.ts'

export default defineFeature({
  messages: { 13712() {}, 10005() {} },
  gateway: {
    10001(_, ask, turn) {
      const code = text(ask.code)
      if (!code) throw new Refusal('请先登录账号')
      // The login type is part of the id, so the same code under two types makes two accounts.
      const openId = `${text(ask.loginType)}_${code}`
      const { accounts } = turn.editShared()
      // New accounts must go to the end and none may be removed, because `uId` is the index plus
      // 1: the third account is 3.
      if (!accounts.includes(openId)) accounts.push(openId)
      // The latest login comes first, and roles without one count as 0. Both `lastServerId` and
      // the doubled first entry rely on this order; roles A, B are sent as A, A, B. Sorting works
      // on the filtered copy, so `turn.everybody` keeps its order.
      const roles = turn.everybody
        .filter(role => role.openId === openId)
        .sort((one, other) => (other.notes.lastLogin ?? 0) - (one.notes.lastLogin ?? 0))
      return {
        gameSessionKey: newSession(turn.editShared(), { openId }),
        systemTime: turn.now,
        openId,
        uId: accounts.indexOf(openId) + 1,
        loginAdditionInfo: {
          baseInfo: identityOf(openId, turn),
          // clients read the last login from the second entry
          userServerMap: [...roles.slice(0, 1), ...roles].map(({ sId, replies }) => {
            const { name, userLv } = replies[10001].loginAdditionInfo.baseInfo
            return { sId, rName: name, rLv: userLv }
          }),
          lastServerId: roles[0]?.sId ?? 0,
          roleNum: roles.length,
          serverOpenPlanTime: 0,
        },
      }
    },
    10301: () => ({ clientVersionMap: { local: '1.0.25|1.0.25' } }),
  },
})

/** The login to one server, with the account's session; the role is made at the first one. */
export function enterGame(
  visitor: Visitor,
  ask: Record<string, unknown>,
  turn: Turn,
): LoginSnapshot & Partial<ReplyData> {
  const sId = whole(ask.sId)
  const openId = accountOf(visitor, ask, turn)
  // The second argument tells whether the account already has a role on this server.
  checkOpen(
    sId,
    turn.everybody.some(role => role.openId === openId && role.sId === sId),
  )
  // Both checks run before `roleOf`, so a login they refuse creates no role.
  checkAge(openId, turn)

  const player = roleOf(openId, sId, turn)
  // The features must run before `lastLogin` is set, since the mail feature knows a first login by
  // its absence. They also run before the snapshot is taken, so it includes their changes.
  for (const feature of turn.features) feature.enter?.(player, turn)
  countLoginDay(player)
  player.notes.lastLogin = turn.now
  // The copy keeps `newUser` as it was; the stored reply is then set to false, so only later
  // logins see the change.
  const snapshot = { ...player.replies[10001], systemTime: turn.now }
  player.replies[10001].newUser = false
  const gameSessionKey = newSession(turn.editShared(), { openId, uId: player.uId })
  return { ...snapshot, gameSessionKey, knowsNumbers: true }
}

/** Who the session says that he is. Testers may enter as any role, by its id, where the machine allows it. */
function accountOf({ openId }: Visitor, ask: Record<string, unknown>, turn: Turn): string {
  if (ask.loginType === 'gm' && allowsGameMasters()) {
    // Here the code is the number of a role. Only its account is returned, and `enterGame` still
    // picks the role by `sId`.
    const uId = whole(ask.code)
    const role = turn.everybody.find(one => one.uId === uId)
    if (!role) throw new Refusal('没有这个角色')
    return role.openId
  }
  if (!openId || ask.code !== openId) throw new Refusal('登录已失效，请重新登录', Ret.NO_ACCOUNT)
  return openId
}

function roleOf(openId: string, sId: number, turn: Turn): Player {
  const own = turn.everybody.find(role => role.sId === sId && role.openId === openId)
  const known = own && turn.player(own.uId)
  if (known) return known
  return turn.create(newPlayer(turn.newRoleId(sId), sId, openId, turn.now))
}
