/*
 * Keeps the last answers about lots and dividends and derives menus, groups, states and sort order
 * from them on each call. `Auction` and `AuctionItem2` write the static fields; nothing here sends
 * a request. The titles and the lists of the guild come from the same private grouping, so an
 * index in the one fits the other. Phases are measured against the server time at the moment of
 * the call, so the same data can give another result later.
 */
import { Label, type Node, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import { UserModel } from '#model/UserModel.ts'
import { sameId } from '#utils/num.ts'
import { type AuctionListing, type Dividends, itemOf, type Listings, LotStatus, stateAt } from './rules.ts'

const { Empty, Bidding, Leading, Outbid, AuctionSuccess, Sold, FailedAuction } = GameEnum.AuctionTagStatusEnum
const { Ended } = GameEnum.AuctionStatusEnum

/**
 * The place of the last list of the world, which takes each type that has no entry in the table
 * below.
 */
const OTHERS = 5
/** The world's lists by type of item: heroes, artifacts, pills, active treasures, treasures and others. */
const WORLD_SLOTS: Readonly<Record<number, number>> = {
  [ItemTypeEnums.ROLEDEBRIS]: 0,
  [ItemTypeEnums.ROLE]: 0,
  [ItemTypeEnums.WEAPON]: 1,
  [ItemTypeEnums.PILL]: 2,
  30: 3,
  [ItemTypeEnums.ACTIVE_TREASURE]: 3,
  [ItemTypeEnums.GUBAO]: 4,
  [ItemTypeEnums.GUBAODEBRIS]: 4,
}
/**
 * The least number of lists that `getWorldDataList` returns while the world's auction is on; types
 * with a higher slot add more.
 */
const SLOTS_SHOWN = 4

/** Types of items that come first in a list, the highest foremost. */
const TYPE_RANKS: Readonly<Record<number, number>> = {
  [ItemTypeEnums.EQUIPMENT]: 5,
  [ItemTypeEnums.ROLEDEBRIS]: 4,
  [ItemTypeEnums.WEAPON]: 3,
  [ItemTypeEnums.GUBAO]: 2,
  [ItemTypeEnums.GUBAODEBRIS]: 1,
}

/**
 * Tags without an entry, such as that of a sold lot, take the frame in `OTHER_TAGS`.
 */
const TAG_FRAMES: Readonly<Record<number, string>> = {
  [Bidding]: 'dk_paimaihang_bqcheng',
  [Outbid]: 'dk_paimaihang_nqhong',
  [AuctionSuccess]: 'dk_paimaihang_bqlv',
  [Leading]: 'dk_paimaihang_bqlv',
}
const OTHER_TAGS = 'dk_paimaihang_bqhui'

/**
 * Maps have no order to rely on, so lots are sorted by their key as a number: 9 stands before 10,
 * which a comparison of texts would turn round.
 */
const inOrder = (map: Listings | undefined): AuctionListing[] =>
  Object.entries(map ?? {})
    .sort(([one], [other]) => Number(one) - Number(other))
    .map(([, listing]) => listing)

const titleOf = (auctionId: number): string => DBMgr.data.AuctionDB[auctionId]?.typeTitle ?? ''

interface AuctionGroup {
  title: string
  lots: AuctionListing[]
}

/** The lots of the guild's auction and of the world's, as the server told them last, and how they are listed. */
export class AuctionModel {
  /**
   * Undefined until the auction window has its first answer. The methods below then treat both
   * halls as having no lots.
   */
  static rspdData: { auctionGuildMap?: Listings; auctionWorldMap?: Listings } | undefined
  static rspdBonusMap: Dividends | undefined

  /**
   * The places match the first two pages of the main menu. An empty list means that the hall is
   * closed.
   */
  static getBaseSubMenueStrArr(): [guild: string[], world: string[]] {
    return [this.getGuildSubMenu(), this.getWorldSubMenu()]
  }

  static getGuildSubMenu(): string[] {
    return this.#guildGroups().map(({ title }) => title)
  }

  static getWorldSubMenu(): string[] {
    // The world's titles are fixed, so this check alone decides whether its menu is there.
    if (this.isAllAuctionsEnded(this.rspdData?.auctionWorldMap)) return []
    return DBMgr.getLang(2245 /* 英雄|神兵|灵丹|神器… */).split('|')
  }

  static isAllAuctionsEnded(map: Listings | undefined): boolean {
    // `every` is true for an empty list, so a hall without lots counts as ended too.
    return inOrder(map).every(listing => this.getAuctionState(listing) === Ended)
  }

  /** The guild's lots by their source: one list of groups, in the order of the menu. */
  static getGuildDataList(): AuctionListing[][][] {
    const groups = this.#guildGroups().map(({ lots }) => lots)
    // One more level surrounds the groups, and callers take element 0. It is missing when there
    // are no groups.
    return groups.length ? [groups] : []
  }

  /** Sources of the same title share a group, so that the menu's entries and the lists are the same. */
  static #guildGroups(): AuctionGroup[] {
    const map = this.rspdData?.auctionGuildMap
    if (this.isAllAuctionsEnded(map)) return []
    const groups: AuctionGroup[] = []
    // Sorting by source keeps the order by key within a source. Sources 1, 2 and 3 with the titles
    // A, B and A give two groups: A with the lots of 1 and 3, then B with those of 2.
    for (const listing of inOrder(map).sort((one, other) => one.auctionId - other.auctionId)) {
      const title = titleOf(listing.auctionId)
      listing.name = title
      const group = groups.find(known => known.title === title)
      if (group) group.lots.push(listing)
      else groups.push({ title, lots: [listing] })
    }
    return groups
  }

  static getWorldDataList(): AuctionListing[][] {
    const map = this.rspdData?.auctionWorldMap
    if (this.isAllAuctionsEnded(map)) return []
    // Each slot needs a list of its own, hence the callback that makes one.
    const slots: AuctionListing[][] = Array.from({ length: SLOTS_SHOWN }, () => [])
    for (const listing of inOrder(map)) {
      listing.itenTb = DBMgr.row('itemsDB', itemOf(listing)[0])
      const slot = WORLD_SLOTS[listing.itenTb?.type ?? 0] ?? OTHERS
      // Lists are added up to the slot needed: a first lot in slot 5 lengthens 4 lists to 6 and
      // leaves slot 4 empty. The place in the result thus stays equal to the slot.
      while (slots.length <= slot) slots.push([])
      slots[slot]?.push(listing)
    }
    return slots
  }

  static getAuctionState(listing: Pick<AuctionListing, 'startTime' | 'endTime'>): number {
    return stateAt(UserModel.instance.servertime, listing)
  }

  /** The player's own part in a lot. */
  static getAuctionTagState({ auctionUId, status, auction }: AuctionListing): number {
    const isMine = sameId(auctionUId, UserModel.instance.uId)
    const isSold = status > LotStatus.OPEN
    if (!auctionUId && status !== LotStatus.UNSOLD) return Empty
    if (auctionUId && !isMine && !auction && !isSold) return Bidding
    if (isMine && !isSold) return Leading
    if (auction && !isMine && !isSold) return Outbid
    if (isSold) return isMine ? AuctionSuccess : Sold
    return FailedAuction
  }

  static setAuctionStateTag(tag: number, node: Node): void {
    node.active = tag !== Empty
    if (tag === Empty) return
    // The tag is used as an index into the text, so the words must stand in the order of the
    // enum's numbers.
    node.need('label', Label).text = DBMgr.getLang(2268 /* 无|竞拍中|领先|被超… */).split('|')[tag] ?? ''
    node.need('', Sprite).src = `ui/auction#${TAG_FRAMES[tag] ?? OTHER_TAGS}`
  }

  /**
   * Sorts by phase, then by rank of type, quality and item id. Rank and quality are subtracted the
   * other way round to put the highest first: ranks 4 and 2 give 2 - 4 = -2, so the first lot
   * stays ahead. The class is named instead of `this` because the method is passed to `sort` as a
   * bare function.
   */
  static sortAuctionList(one: AuctionListing, other: AuctionListing): number {
    const [a, b] = [one, other].map(listing => DBMgr.data.itemsDB[itemOf(listing)[0]])
    const rank = (type = 0) => TYPE_RANKS[type] ?? 0
    return (
      AuctionModel.getAuctionState(one) - AuctionModel.getAuctionState(other) ||
      rank(b?.type) - rank(a?.type) ||
      (b?.quality ?? 0) - (a?.quality ?? 0) ||
      (a?.id ?? 0) - (b?.id ?? 0)
    )
  }

  /**
   * Puts the latest time first.
   */
  static auctionRecordSort(one: { auctionTime: number }, other: { auctionTime: number }): number {
    return other.auctionTime - one.auctionTime
  }

  /** The lot whose times stand for the whole auction of the guild. */
  static getAuctionStateData(): AuctionListing | undefined {
    const lots = inOrder(this.rspdData?.auctionGuildMap)
    // The first lot that is not over stands for all, so the auction counts as ended only when each
    // lot has ended. At 1000, ends of 900 and 1200 give the second lot; ends of 800 and 900 give
    // the first, whose phase is then ended.
    return lots.find(({ endTime }) => endTime > UserModel.instance.servertime) ?? lots[0]
  }
}

// Static fields outlive a change of player, and both answers hold what belongs to one player, such
// as his bids and shares.
onOtherPlayer(() => {
  AuctionModel.rspdData = undefined
  AuctionModel.rspdBonusMap = undefined
})
