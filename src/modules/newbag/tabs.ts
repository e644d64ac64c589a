/*
 * Describes the bag's tabs as a table and builds the list for a page. A tab's page number, given
 * to entriesOf, selects the entries from the player's souls, skill books and item counts in
 * UserModel.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { SoulModel } from '#modules/HeroSoul/SoulModel.ts'
import type { BagEntry } from './BagGrid.ts'
import { BagPage, itemsOnPage } from './items.ts'

/**
 * emptyText is a function, so the language table is read when the text is asked for and not while
 * this module loads.
 */
export const BAG_TABS = [
  { label: '道 具', page: BagPage.ITEMS, panel: 'iteminfo', emptyText: () => DBMgr.getLang(1176 /* 暂无道具 */) },
  { label: '装 备', page: BagPage.EQUIPMENT, panel: 'equipinfo', emptyText: () => DBMgr.getLang(1177 /* 暂无装备 */) },
  { label: '神 魂', page: BagPage.SOULS, panel: 'soulinfo', emptyText: () => DBMgr.getLang(2002 /* 暂无神魂 */) },
  {
    label: '神 兵',
    page: BagPage.ARTIFACTS,
    panel: 'iteminfo',
    emptyText: () => DBMgr.getLang(1500 /* 暂无多余的神兵 */),
  },
  {
    label: '灵 兽',
    page: BagPage.CREATURES,
    panel: 'iteminfo',
    emptyText: () => DBMgr.getLang(1628 /* 暂无灵兽道具 */),
  },
  { label: '丹 药', page: BagPage.PILLS, panel: 'alchemyInfo', emptyText: () => DBMgr.getLang(1668 /* 暂无丹药 */) },
] as const

/** What a page lists, the best first. */
export function entriesOf(page: number): BagEntry[] {
  const { soulMap, creaturSkillMap } = UserModel.instance
  if (page === BagPage.SOULS) {
    // The ids go into an array of their own, which is sorted in place; souls without an item row
    // then drop out.
    const ids = Object.values(soulMap).map(({ id }) => id)
    SoulModel.sort(ids, 'quality', false)
    return ids.flatMap(id => {
      const soul = soulMap[id]
      const item = soul && DBMgr.row('itemsDB', soul.itemId)
      return item ? { item, soul } : []
    })
  }
  // Skill books lie outside itemNumMap, so the creatures' page has to join them in before sorting.
  // Of two items with quality 5, id 30 comes before id 40, and both before any of quality 4.
  const books = page === BagPage.CREATURES ? Object.values(creaturSkillMap) : []
  return [...books.flatMap(({ skillId }) => DBMgr.row('itemsDB', skillId) ?? []), ...itemsOnPage(page)]
    .sort((a, b) => b.quality - a.quality || a.id - b.id)
    .map(item => ({ item }))
}
