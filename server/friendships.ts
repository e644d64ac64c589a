import { DBMgr } from '#managers/DBMgr.ts'
import { int } from '#utils/num.ts'
import { isBot } from './bots.ts'
import type { Player, PlayerRecord } from './Player.ts'
import { ensure } from './refusal.ts'

/** Who is whose friend. Every list holds player ids; made-up players keep none of their own. */
export interface Friendships {
  friends: number[]
  applicants: number[]
  blocked: number[]
  /** Who has got the player's gift today. */
  given: number[]
  /** Whose gift waits to be collected. */
  waiting: number[]
  /** The first made-up players have applied. */
  greeted: boolean
}

declare module './types.ts' {
  interface Notes {
    friendships: Friendships
  }
}

type Role = Readonly<PlayerRecord>
type List = Exclude<keyof Friendships, 'greeted'>

export function addTo({ notes: { friendships } }: Player, list: List, uId: number): void {
  if (!friendships[list].includes(uId)) friendships[list].push(uId)
}

export function removeFrom({ notes: { friendships } }: Player, list: List, uId: number): void {
  friendships[list] = friendships[list].filter(other => other !== uId)
}

export const hasRoom = ({ notes }: Role) => notes.friendships.friends.length < int(DBMgr.setting('FRIEND_LIMIT'))

export const isBlockedBy = (player: Player, other: Role) => other.notes.friendships.blocked.includes(player.uId)

export function ensureNotBlocked(player: Player, other: Role): void {
  ensure(!isBlockedBy(player, other), '对方已将你加入黑名单')
}

/** The friends who are not on the black list. */
export function activeFriends({ notes: { friendships } }: Player): number[] {
  return friendships.friends.filter(uId => !friendships.blocked.includes(uId))
}

/** Does the same to the player and to the other one, if that is a real player. */
function onBothSides(player: Player, uId: number, change: (side: Player, otherId: number) => void): void {
  const other = player.turn.player(uId)
  change(player, uId)
  if (other) change(other, player.uId)
}

export function befriend(player: Player, uId: number): void {
  onBothSides(player, uId, (side, otherId) => {
    addTo(side, 'friends', otherId)
    removeFrom(side, 'applicants', otherId)
  })
  if (isBot(uId)) addTo(player, 'waiting', uId)
}

export function unfriend(player: Player, uId: number): void {
  onBothSides(player, uId, (side, otherId) => {
    removeFrom(side, 'friends', otherId)
    removeFrom(side, 'waiting', otherId)
  })
}
