/*
 * Keeps the atlas, a page with a level for each hero role, in the player's notes. Pages go up one
 * level at a time through raise, either for one hero or for all that canRaise allows, and the same
 * test lights the badge.
 */
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { type AtlasMap, atlasRow, hasOneKey, isActionable, oneKeyUnlock } from '#modules/HeroAtlas/atlasRules.ts'
import { defineFeature, ensure, owned, type Player } from '#server/kit.ts'

const ATLAS_BADGE = 26
/** A grown player has collected so many heroes, and raised none of their pages. */
const GROWN_PAGES = 12

export default defineFeature({
  messages: {
    13101: ({ notes }) => ({ atlasMap: notes.atlasMap ?? {} }),
    13102(player, { heroId }) {
      const hero = owned(player.info.heroMap, heroId)
      ensure(canRaise(player, hero), '英雄星级不足')
      return { upLvAtlasMap: raise(player, hero) }
    },
    13103(player) {
      ensure(hasOneKey(player.notes.atlasMap), oneKeyUnlock()?.clew ?? '功能尚未开启')
      const upLvAtlasMap: AtlasMap = {}
      for (const hero of Object.values(player.info.heroMap)) {
        // Ends because raise writes the level that canRaise reads. A page going from 1 to 3 is
        // answered once, with 3.
        while (canRaise(player, hero)) Object.assign(upLvAtlasMap, raise(player, hero))
      }
      return { upLvAtlasMap }
    },
  },
  badges: player => ({ [ATLAS_BADGE]: Object.values(player.info.heroMap).some(hero => canRaise(player, hero)) }),
  grow(player) {
    const heroes = Object.values(player.info.heroMap).slice(0, GROWN_PAGES)
    // Pages belong to roles, so a second hero of the same role finds level 1 already there and is
    // passed over.
    for (const hero of heroes) if (nextLevel(player, hero) === 1) raise(player, hero)
  },
})

const nextLevel = ({ notes }: Player, { roleId }: HeroRecord) => (notes.atlasMap?.[roleId]?.aLv ?? 0) + 1

function canRaise(player: Player, hero: HeroRecord): boolean {
  // The row for the next level must exist, which stops pages at the end of the table.
  return isActionable(hero, player.notes.atlasMap) && atlasRow(hero.roleId, nextLevel(player, hero)) !== undefined
}

/** Answers the page with its new level. */
function raise(player: Player, hero: HeroRecord): AtlasMap {
  const raised = { [hero.roleId]: { aHeroId: hero.roleId, aLv: nextLevel(player, hero) } }
  // Replaces the map instead of changing it, which also covers notes that have no map yet.
  player.notes.atlasMap = { ...player.notes.atlasMap, ...raised }
  return raised
}
