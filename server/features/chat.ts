import { contentLen } from '#managers/chat/length.ts'
import type { ChatContactRecord, ChatLineRecord, PrivateLineRecord } from '#managers/chat/messages.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { MAX_KEPT_LINES, sayInGuild, sayInWorld } from '#server/chats.ts'
import { ensureNotBlocked } from '#server/friendships.ts'
import { defineFeature, infoOf, type Player, type PlayerRecord, Refusal, type Turn, text, whole } from '#server/kit.ts'
import { num } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** When the player's latest lines came, in milliseconds. */
    spoke?: number[]
    /** Talks by the other player's id, with what waits to be read. */
    talks?: ById<{ lastSendTime: number; waiting: PrivateLineRecord[] }>
  }
}

/** The client holds back each channel by itself: so many lines may come at once. */
const CHANNELS = 3
/** Lines that were sent in time may come closer to one another on their way. */
const TOLERANCE = 1000

export default defineFeature({
  world: { worldChat: [], guildChat: {} },
  messages: {
    12701: ({ world }) => ({ chatWorldList: world.worldChat }),

    12702(player, { content }, turn) {
      sayInWorld(player, lineOf(player, content, turn))
    },

    12703: ({ record, world }) => ({ chatGuildList: world.guildChat[guildOf(record)] ?? [] }),

    12704(player, { content }, turn) {
      const guild = guildOf(player.record)
      if (!guild) throw new Refusal(DBMgr.getLang(1339 /* 请先加入仙盟 */))
      sayInGuild(player, guild, lineOf(player, content, turn))
    },

    12705(player, ask, turn) {
      const fId = whole(ask.fId)
      const friend = fId === player.uId ? undefined : turn.role(fId)
      if (!friend) throw new Refusal('没有这位道友')
      ensureNotBlocked(player, friend)
      const words = { content: wordsOf(player, ask.content, turn), sendUId: player.uId, sendTime: turn.now }
      for (const [one, other] of [
        [player, friend],
        [turn.player(fId), player.record],
      ] as const) {
        // made-up players read nothing
        if (!one) continue
        const chatPrivateContent = { ...words, fId: other.uId }
        const waiting = [...(one.notes.talks?.[other.uId]?.waiting ?? []), chatPrivateContent].slice(-MAX_KEPT_LINES)
        one.notes.talks = { ...one.notes.talks, [other.uId]: { lastSendTime: turn.now, waiting } }
        turn.push([one.uId], 12705, { chatPrivateContent, chatUserInfo: contact(other, turn.now) })
      }
    },

    12706({ notes: { talks = {} } }, _, turn) {
      const fList = Object.entries(talks).flatMap(([fId, talk]) => {
        const role = turn.role(Number(fId))
        return role ? contact(role, talk.lastSendTime) : []
      })
      const waiting = Object.entries(talks).map(([fId, talk]) => [
        fId,
        Object.fromEntries(Object.entries(talk.waiting)),
      ])
      return { fList, contentMap: Object.fromEntries(waiting) }
    },

    12707({ uId, notes }, ask, turn) {
      const fId = whole(ask.fId)
      const talk = notes.talks?.[fId]
      if (!talk?.waiting.length) return
      talk.waiting = []
      turn.push([fId], 12707, { fId: uId })
    },
  },
})

const guildOf = (role: Readonly<PlayerRecord>) => infoOf(role).slefMember?.guild ?? 0

/** Who speaks is known from the session alone. */
function lineOf(player: Player, content: unknown, turn: Turn): ChatLineRecord {
  const { baseInfo, tianDaoId } = player.info
  return {
    uId: player.uId,
    name: baseInfo.name,
    head: baseInfo.userPic,
    lv: baseInfo.userLv,
    userHeadsFrame: baseInfo.userHeadsFrame,
    userHeadsFrameExt: baseInfo.userHeadsFrameExt,
    userTitle: baseInfo.headTitle,
    tianDaoId,
    type: 0,
    content: wordsOf(player, content, turn),
  }
}

function contact({ uId, replies }: Readonly<PlayerRecord>, lastSendTime: number): ChatContactRecord {
  const { name, userPic, userLv, userHeadsFrame } = replies[10001].loginAdditionInfo.baseInfo
  return { uId, name, userPic, userLv, userHeadsFrame, lastSendTime }
}

/** What a player wants to say, unless it is too long or comes too soon. Markup in it is for the clients to escape. */
function wordsOf({ info, notes }: Player, content: unknown, { now }: Turn): string {
  const words = text(content, Number.POSITIVE_INFINITY).replace(/\s+/g, ' ').trim()
  if (!words) throw new Refusal('请求有误')
  const longest = num(DBMgr.setting('CHAT_TEXTLENGTH'))
  // a face counts two, whatever stands in its braces
  if (contentLen(words) > longest || words.length > 2 * longest)
    throw new Refusal(DBMgr.getLang(1344 /* 输入的内容太长了 */))
  const [beginner = 0, longPause = 0] = DBMgr.setting('CHAT_LEVELINTERVALTIME').split('|').map(Number)
  const pause = info.baseInfo.userLv > beginner ? num(DBMgr.setting('CHAT_INTERVALTIME')) : longPause
  const latest = (notes.spoke ?? []).filter(time => now - time < pause - TOLERANCE)
  if (latest.length >= CHANNELS) throw new Refusal(DBMgr.getLang(1350 /* 说话太快了，歇一歇再… */))
  notes.spoke = [...latest, now]
  return words
}
