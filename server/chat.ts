/*
 * Answers the chat requests for three channels: the player's game server, his guild and private
 * talks. Lines of the first two are kept in the shared state, while private ones wait in the notes
 * of both players until the reader reports them read. Whatever a player writes first passes one
 * check of length and pace, then is stored and pushed to those who are to see it. The handlers
 * that write answer with nothing themselves, as the line travels in the push.
 */
import { CommonParamDB, langDB } from '#db/index.ts'
import { contentLen } from '#managers/chat/length.ts'
import type { ChatContact, ChatLine, PrivateLine } from '#managers/chat/messages.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { handlers } from './handlers.ts'
import type { Player, PlayerRecord } from './Player.ts'
import { Refusal, text, whole } from './refusal.ts'
import type { Turn } from './Turn.ts'

declare module './State.ts' {
  interface Shared {
    /** The latest lines of each game server and of each guild. */
    worldChat?: ById<ChatLine[]>
    guildChat?: ById<ChatLine[]>
  }
}

declare module './Player.ts' {
  interface Notes {
    /** When the player's latest lines came, in milliseconds. */
    spoke?: number[]
    /** Talks by the other player's id, with what waits to be read. */
    talks?: ById<{ lastSendTime: number; waiting: PrivateLine[] }>
  }
}

const KEPT = 50
/** The client holds back each channel by itself: so many lines may come at once. */
const CHANNELS = 3
/** Lines that were sent in time may come closer to one another on their way. */
const TOLERANCE = 1000

const setting = (name: keyof typeof CommonParamDB) => String(CommonParamDB[name]?.value)
const longest = Number(setting('CHAT_TEXTLENGTH'))
const usualPause = Number(setting('CHAT_INTERVALTIME'))
/**
 * Two numbers divided by a bar: the last level that counts as a beginner's, then the pause for
 * those levels. All these settings are read once, when the module loads.
 */
const [beginner = 0, longPause = 0] = setting('CHAT_LEVELINTERVALTIME').split('|').map(Number)

const told = (language: number) => new Refusal(langDB[language]?.content ?? '')

export const chat = handlers({
  12701: ({ record }, _, { shared }) => ({ chatWorldList: shared.worldChat?.[record.sId] ?? [] }),

  12702(player, { content }, turn) {
    const chatWorld = lineOf(player, content, turn)
    const { sId } = player.record
    const world = everybody(turn, role => role.sId === sId)
    turn.shared.worldChat = withLine(turn.shared.worldChat, sId, chatWorld)
    turn.push(world, 12702, { chatWorld })
    return undefined
  },

  12703: ({ record }, _, { shared }) => ({ chatGuildList: shared.guildChat?.[guildOf(record)] ?? [] }),

  12704(player, { content }, turn) {
    const guild = guildOf(player.record)
    if (!guild) throw told(1339)
    // Comes after the guild check, because making the line also records its time: a refused
    // attempt must not use up one of the player's turns to speak.
    const chatGuild = lineOf(player, content, turn)
    const members = everybody(turn, role => guildOf(role) === guild)
    turn.shared.guildChat = withLine(turn.shared.guildChat, guild, chatGuild)
    turn.push(members, 12704, { chatGuild })
    return undefined
  },

  12705(player, ask, turn) {
    const fId = whole(ask.fId)
    const friend = fId === player.uId ? undefined : turn.player(fId)
    if (!friend) throw new Refusal('没有这位道友')
    // Checked once, ahead of the loop, so that a private line counts once towards the pause
    // although both sides store it.
    const words = { content: wordsOf(player, ask.content, turn), sendUId: player.uId, sendTime: turn.now }
    for (const [one, other] of [
      [player, friend],
      [friend, player],
    ] as const) {
      // In each copy fId is the partner of whoever holds it, while sendUId names the writer in
      // both.
      const chatPrivateContent = { ...words, fId: other.uId }
      const waiting = [...(one.notes.talks?.[other.uId]?.waiting ?? []), chatPrivateContent].slice(-KEPT)
      one.notes.talks = { ...one.notes.talks, [other.uId]: { lastSendTime: turn.now, waiting } }
      turn.push([one.uId], 12705, { chatPrivateContent, chatUserInfo: contact(other.record, turn.now) })
    }
    return undefined
  },

  12706({ notes: { talks = {} } }, _, turn) {
    const fList = [...turn.everybody].flatMap(role => {
      const talk = talks[role.uId]
      return talk ? contact(role, talk.lastSendTime) : []
    })
    // Turns each array into an object keyed by position: two waiting lines become { 0: first, 1:
    // second }.
    const waiting = Object.entries(talks).map(([fId, talk]) => [fId, Object.fromEntries(Object.entries(talk.waiting))])
    return { fList, contentMap: Object.fromEntries(waiting) }
  },

  12707({ uId, notes }, ask, turn) {
    const fId = whole(ask.fId)
    const talk = notes.talks?.[fId]
    if (!talk?.waiting.length) return undefined
    // Empties only the reader's side; the partner keeps his own copy and is told by the push who
    // has read.
    talk.waiting = []
    turn.push([fId], 12707, { fId: uId })
    return undefined
  },
})

/**
 * 0 stands for no guild. Nothing is ever stored under it, since writing is refused, so reading
 * then gives an empty list.
 */
const guildOf = ({ replies }: Readonly<PlayerRecord>) => replies[10001].loginAdditionInfo.slefMember?.guild ?? 0

function everybody(turn: Turn, hears: (role: Readonly<PlayerRecord>) => boolean): number[] {
  return [...turn.everybody].filter(hears).map(({ uId }) => uId)
}

function withLine(lists: ById<ChatLine[]> | undefined, id: number, line: ChatLine): ById<ChatLine[]> {
  return { ...lists, [id]: [...(lists?.[id] ?? []), line].slice(-KEPT) }
}

/** Who speaks is known from the session alone. */
function lineOf(player: Player, content: unknown, turn: Turn): ChatLine {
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

function contact({ uId, replies }: Readonly<PlayerRecord>, lastSendTime: number): ChatContact {
  const { name, userPic, userLv, userHeadsFrame } = replies[10001].loginAdditionInfo.baseInfo
  return { uId, name, userPic, userLv, userHeadsFrame, lastSendTime }
}

/** What a player wants to say, unless it is too long or comes too soon. Markup in it is for the clients to escape. */
function wordsOf({ info, notes }: Player, content: unknown, { now }: Turn): string {
  const words = text(content, Number.POSITIVE_INFINITY).replace(/\s+/g, ' ').trim()
  if (!words) throw new Refusal('请求有误')
  // a face counts two, whatever stands in its braces
  if (contentLen(words) > longest || words.length > 2 * longest) throw told(1344)
  const pause = info.baseInfo.userLv > beginner ? usualPause : longPause
  // With a pause of 10000, times less than 9000 ms old still count; three of them refuse a fourth
  // line.
  const latest = (notes.spoke ?? []).filter(time => now - time < pause - TOLERANCE)
  if (latest.length >= CHANNELS) throw told(1350)
  // Reached only by accepted lines, so a refused one doesn't lengthen the wait. Older times drop
  // out here, which leaves three at most.
  notes.spoke = [...latest, now]
  return words
}
