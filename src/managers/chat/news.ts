/** What the server itself tells in the chats: the `type` of such a line, and what fills it. */
export const ChatNews = {
  ARENA_TOP: 1,
  HEROES: 2,
  TREASURES: 3,
  GUIXU_STOREY: 4,
  GUILD_LEADER: 5,
  BANQUET: 6,
  STRONGHOLD: 7,
  CREATURE: 9,
  CREATURE_OF_TWO: 10,
  ARTIFACT_LINE: 11,
  CHEST: 13,
  SAGE_SEAT: 14,
  SAGE_SEAT_KEPT: 15,
  TREASURE_HUNT: 16,
} as const

/** `name1` is always a player's, and so is `name2` unless a comment says otherwise. */
export interface NewsValues {
  [ChatNews.ARENA_TOP]: { name1: string }
  [ChatNews.HEROES]: { name1: string; rIdList: number[] }
  [ChatNews.TREASURES]: { name1: string; gIdList: number[] }
  [ChatNews.GUIXU_STOREY]: { name1: string; id: number }
  [ChatNews.GUILD_LEADER]: { name1: string }
  [ChatNews.BANQUET]: { name1: string; dishId: number }
  [ChatNews.STRONGHOLD]: { shId: number }
  [ChatNews.CREATURE]: { name1: string; creaturNo: number }
  [ChatNews.CREATURE_OF_TWO]: { name1: string; name2: string; creaturNo: number }
  [ChatNews.ARTIFACT_LINE]: { name1: string; refitId: number }
  [ChatNews.CHEST]: { name1: string; itemIdList: number[] }
  /** The new holder, the former one, and the seat. */
  [ChatNews.SAGE_SEAT]: { name1: string; name2: string; name3: string }
  /** The holder and his seat. */
  [ChatNews.SAGE_SEAT_KEPT]: { name1: string; name2: string }
  /** The finder and the item. */
  [ChatNews.TREASURE_HUNT]: { name1: string; name2: string }
}
