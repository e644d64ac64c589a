/*
 * Handles friendships on one game server: finding people, applying, accepting, blocking, and the
 * daily exchange of gifts. Each player's notes hold lists of ids, and an application or a gift is
 * written into the other player's lists. Made-up players have a role that can be shown but keep no
 * lists that are written to here, so they accept at once and their gifts are put in place on a new
 * day. Handlers check the ids and limits first and then call the small helpers at the end, which
 * don't check again.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAY_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerBaseInfo } from '#modules/friend/messages.ts'
import {
  activeFriends,
  addTo,
  befriend,
  ensureNotBlocked,
  hasRoom,
  isBlockedBy,
  removeFrom,
  unfriend,
} from '#server/friendships.ts'
import {
  botIds,
  Counter,
  defineFeature,
  ensure,
  Goal,
  grant,
  ids,
  infoOf,
  isBot,
  isUnlocked,
  type Player,
  type PlayerRecord,
  pickSome,
  profileOf,
  progress,
  seeded,
  text,
  toSeconds,
  whole,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

type Role = Readonly<PlayerRecord>

const Badge = { APPLICATIONS: 17, GIFTS: 125 } as const
/**
 * Used both for what is granted and for what the client is told, so the two agree.
 */
const GIFT = { [ItemEnums.FRIENDSHIP]: 1 }
const RECOMMENDED = 6
const MAX_RESULTS = 20
/**
 * Limits the ids taken from one request as well as the applications that wait with one player.
 */
const MAX_APPLICANTS = 50
/** Made-up players who apply as soon as a player can have friends, and those whom a grown player has. */
const FIRST_APPLICANTS = 3
const GROWN_FRIENDS = 8
/** A client that is running is heard at least three times in this span. */
const ONLINE_MS = MINUTE_MS
const BOTS_ONLINE_SHARE = 0.4
const BOTS_LONGEST_ABSENCE_MS = 10 * DAY_MS

const collected = new Counter('friends.collected', 'day')
const deleted = new Counter('friends.deleted', 'day')

export default defineFeature({
  notes: { friendships: { friends: [], applicants: [], blocked: [], given: [], waiting: [], greeted: false } },
  messages: {
    12401(player) {
      const { friends, given, waiting } = player.notes.friendships
      return {
        friendBaseInfoMap: recordsOf(rolesOf(player, friends), role => ({
          ...presenceOf(player, role),
          send: Number(given.includes(role.uId)),
          receive: Number(waiting.includes(role.uId)),
        })),
        recevieFlowerNum: collected.used(player),
        deleteNum: deleted.used(player),
      }
    },

    12402(player, ask) {
      const fId = friendId(player, ask.fId)
      // The list is emptied on each new day, which makes this a daily limit for each friend.
      ensure(!player.notes.friendships.given.includes(fId), '今日已经赠送过了')
      give(player, fId)
    },

    12403(player, ask) {
      const fId = friendId(player, ask.fId)
      ensure(player.notes.friendships.waiting.includes(fId), '没有可收取的桃花')
      ensure(giftsLeft(player), '今日收取桃花已达上限')
      collect(player, fId)
      return { itemNumMap: player.itemNumMap, dropItemMap: GIFT, shareResult: player.shareResult }
    },

    12404(player) {
      // Both lists are drawn up before anything changes. The givers are already cut to what may
      // still be collected today, so the loop needs no further check.
      const givers = toCollect(player)
      const takers = toGive(player)
      // Only shown when there is nothing to do at all. With the collecting limit reached, gifts
      // can still be given.
      const why = giftsLeft(player) ? DBMgr.getLang(1479 /* 没有可收取和赠送的桃花 */) : '今日收取桃花已达上限'
      ensure(givers.length || takers.length, why)
      for (const fId of givers) collect(player, fId)
      for (const fId of takers) give(player, fId)
      const receiveItemMap = Object.fromEntries(givers.map(fId => [fId, GIFT]))
      return { itemNumMap: player.itemNumMap, receiveItemMap, shareResult: player.shareResult }
    },

    12405(player, ask) {
      const fId = friendId(player, ask.fId)
      const left = deleted.left(player, int(DBMgr.setting('DELETE_THE_FRIEND_LIMIT')))
      ensure(left, DBMgr.getLang(1494 /* 今日删除好友次数已达上限 */))
      // Counted only after the limit has been checked.
      deleted.use(player)
      unfriend(player, fId)
    },

    12406: player => ({ recommendBaseInfoMap: candidatesOf(player, pickSome(strangers(player), RECOMMENDED)) }),

    12407: player => ({ friendApplyBaseInfoMap: recordsOf(rolesOf(player, player.notes.friendships.applicants)) }),

    12408(player, ask) {
      const wanted = ids(ask.fIdList, MAX_APPLICANTS).map(uId => otherRole(player, uId))
      ensure(hasRoom(player.record), DBMgr.getLang(1669 /* 好友数量已达上限 */))
      // Of several applications those fail silently that are not welcome; a single one says why.
      if (wanted.length === 1) ensureNotBlocked(player, wanted[0]!)
      const applySucceedList = wanted.filter(role => apply(player, role)).map(({ uId }) => uId)
      // Reported as full only if no application got through and at least one of those asked has no
      // room.
      return { applySucceedList, isFull: !applySucceedList.length && wanted.some(role => !hasRoom(role)) }
    },

    12409(player, ask) {
      const { applicants } = player.notes.friendships
      // Ids that never applied are dropped silently, so nobody can be made a friend without having
      // asked.
      const wanted = ids(ask.fIdList, MAX_APPLICANTS).filter(uId => applicants.includes(uId))
      const agreeSucceedList = rolesOf(player, wanted).flatMap(role => (accept(player, role) ? role.uId : []))
      if (wanted.length && !agreeSucceedList.length) {
        // Nobody was accepted. If the player has room, the others must be full, and he is told so;
        // if he is full himself, the empty list is the answer.
        ensure(!hasRoom(player.record), DBMgr.getLang(1670 /* 对方的好友数量已达上限 */))
      }
      return { agreeSucceedList }
    },

    12410: (player, ask) => removeFrom(player, 'applicants', whole(ask.fId)),

    12411: player => ({ blackListBaseInfoMap: recordsOf(rolesOf(player, player.notes.friendships.blocked)) }),

    12412(player, ask) {
      const { uId } = otherRole(player, ask.uId)
      ensure(player.notes.friendships.blocked.length < int(DBMgr.setting('BLACKLIST_CAP')), '黑名单已满')
      addTo(player, 'blocked', uId)
      // Blocking also withdraws a pending application, which could otherwise still be accepted.
      removeFrom(player, 'applicants', uId)
    },

    12413: (player, ask) => removeFrom(player, 'blocked', whole(ask.uId)),

    // Real players come first, then whoever is nearest in level.
    12414(player) {
      const gap = (role: Role) => Math.abs(infoOf(role).baseInfo.userLv - player.info.baseInfo.userLv)
      // False counts as 0 and true as 1, which puts real players first; the level gap decides only
      // between equals. The sort works on the new list that strangers returns.
      const nearest = strangers(player).sort((a, b) => Number(isBot(a.uId)) - Number(isBot(b.uId)) || gap(a) - gap(b))
      return { recommendBaseInfoMap: candidatesOf(player, nearest.slice(0, RECOMMENDED)) }
    },

    12415(player, ask) {
      const wanted = text(ask.searchUser).trim()
      // An id must match in full, a name only in part.
      const matches = (role: Role) => `${role.uId}` === wanted || infoOf(role).baseInfo.name.includes(wanted)
      // An empty search is stopped here, because every name contains the empty text.
      const found = wanted ? others(player).filter(matches).slice(0, MAX_RESULTS) : []
      return found.length ? { searchBaseInfoMap: candidatesOf(player, found) } : {}
    },
  },

  newDay(player) {
    player.notes.friendships.given = []
    // Made-up friends send nothing themselves, so their gifts are laid out here. What was waiting
    // from earlier days is kept.
    for (const uId of player.notes.friendships.friends.filter(isBot)) addTo(player, 'waiting', uId)
  },

  afterRequest(player) {
    const { friendships } = player.notes
    if (friendships.greeted || !isUnlocked(player, Feature.FRIENDS)) return
    // Set once and never reset here, so applicants who were turned down don't come back with the
    // next request.
    friendships.greeted = true
    // Taken from the end of the list, while a grown player's friends come from its start.
    const weakest = botIds(player.sId).slice(-FIRST_APPLICANTS)
    for (const uId of weakest) if (!friendships.friends.includes(uId)) addTo(player, 'applicants', uId)
  },

  badges: player => ({
    [Badge.APPLICATIONS]: player.notes.friendships.applicants.length > 0,
    [Badge.GIFTS]: toCollect(player).length + toGive(player).length > 0,
  }),

  measures: { [Goal.FRIENDS]: ({ notes }) => notes.friendships.friends.length },

  grow(player) {
    for (const uId of botIds(player.sId).slice(0, GROWN_FRIENDS)) if (hasRoom(player.record)) befriend(player, uId)
  },
})

/**
 * An id without a role drops out instead of leaving a hole in the list.
 */
const rolesOf = ({ turn }: Player, uIds: readonly number[]) => uIds.flatMap(uId => turn.role(uId) ?? [])

/** Everybody else on the player's game server who has a name. */
const others = ({ turn, sId, uId }: Player) =>
  turn.roles(sId).filter(role => role.uId !== uId && infoOf(role).baseInfo.name)

function strangers(player: Player): Role[] {
  const { friends, blocked } = player.notes.friendships
  const known = [...friends, ...blocked]
  // Leaves out friends and blocked people, and also those who have blocked the player.
  return others(player).filter(role => !known.includes(role.uId) && !isBlockedBy(player, role))
}

function otherRole(player: Player, id: unknown): Role {
  const role = player.turn.role(whole(id))
  // Refuses the player himself and anyone on another game server, so that no list can get such an
  // id through an application or a block.
  ensure(role && role.uId !== player.uId && role.sId === player.sId, '没有这位道友')
  return role
}

function friendId({ notes }: Player, id: unknown): number {
  const fId = whole(id)
  ensure(notes.friendships.friends.includes(fId), '对方不是你的好友')
  return fId
}

function recordsOf(roles: readonly Role[], more?: (role: Role) => Partial<PlayerBaseInfo>) {
  const recordOf = (role: Role): PlayerBaseInfo => {
    // Fields are picked by name, so the rest of a profile isn't sent to other players. Whatever
    // more adds comes last and wins.
    const { uId, name, userPic, userLv, userHeadsFrame, userHeadsFrameExt, tianDaoId, fightValue } = profileOf(role)
    return { uId, name, userPic, userLv, userHeadsFrame, userHeadsFrameExt, tianDaoId, fightValue, ...more?.(role) }
  }
  return Object.fromEntries(roles.map(role => [role.uId, recordOf(role)]))
}

/**
 * Looks into the other one's applicants to show whether this player has already applied there.
 */
const candidatesOf = ({ uId }: Player, roles: readonly Role[]) =>
  recordsOf(roles, ({ notes }) => ({ isApply: notes.friendships.applicants.includes(uId) }))

function presenceOf({ now, turn }: Player, role: Role): Pick<PlayerBaseInfo, 'online' | 'offlineTime'> {
  // A made-up player has no real last visit, so one is worked out from his id.
  const seen = isBot(role.uId) ? now - absenceOfBot(role.uId) : turn.lastSeen(role)
  return { online: now - seen < ONLINE_MS, offlineTime: toSeconds(seen) }
}

/** Each made-up player is always online, or always away for the same time; short absences are the most common. */
function absenceOfBot(uId: number): number {
  // The seed depends only on the id, so each call gives the same result.
  const random = seeded(uId * uId)
  // The cube pulls values down: 0.5 becomes 0.125, which is 30 hours of the ten days. The added
  // minute makes sure that anyone away is shown as offline.
  return random() < BOTS_ONLINE_SHARE ? 0 : ONLINE_MS + random() ** 3 * BOTS_LONGEST_ABSENCE_MS
}

/** Answers whether the application has arrived. Made-up players accept at once, and so does one who has applied himself. */
function apply(player: Player, role: Role): boolean {
  if (player.notes.friendships.friends.includes(role.uId)) return true
  if (isBlockedBy(player, role) || !hasRoom(role)) return false
  const other = player.turn.player(role.uId)
  // An application that meets one coming the other way is an agreement, so it is settled at once.
  if (!other || player.notes.friendships.applicants.includes(role.uId)) return accept(player, role)
  addTo(other, 'applicants', player.uId)
  // Cuts from the front down to 50: with 51 entries one goes. Below 50 the count is negative,
  // which splice treats as 0.
  other.notes.friendships.applicants.splice(0, other.notes.friendships.applicants.length - MAX_APPLICANTS)
  return true
}

function accept(player: Player, role: Role): boolean {
  // Both sides need room, since a friendship takes a place with each.
  const fits = hasRoom(player.record) && hasRoom(role)
  if (fits) befriend(player, role.uId)
  return fits
}

const giftsLeft = (player: Player) => collected.left(player, int(DBMgr.setting('THE_MAXIMUM_NUMBER_OF_WITHDRAWALS')))

const toGive = (player: Player) => activeFriends(player).filter(uId => !player.notes.friendships.given.includes(uId))

/** The friends whose gifts the player can still collect today. */
function toCollect(player: Player): number[] {
  const givers = activeFriends(player).filter(uId => player.notes.friendships.waiting.includes(uId))
  // With five gifts waiting and two collections left, two are returned; with none left the list is
  // empty.
  return givers.slice(0, giftsLeft(player))
}

function give(player: Player, fId: number): void {
  const friend = player.turn.player(fId)
  addTo(player, 'given', fId)
  // Without a player behind the id nothing is delivered, but the gift still counts as given and
  // towards the goal.
  if (friend) addTo(friend, 'waiting', player.uId)
  progress(player, Goal.FRIEND_GIFT)
}

function collect(player: Player, fId: number): void {
  // The callers have checked the daily limit and that a gift is waiting.
  collected.use(player)
  removeFrom(player, 'waiting', fId)
  grant(player, GIFT)
}
