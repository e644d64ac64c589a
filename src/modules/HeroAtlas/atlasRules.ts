import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { AtlasRecord, ById, HeroRecord } from '#model/LoginSnapshot.ts'

// What the atlas windows and the server both know of the atlas.

/** By hero; one without a record is not collected. */
export type AtlasMap = ById<AtlasRecord>

declare module '#types' {
  interface Messages {
    13101: { ask: object; answer: { atlasMap?: AtlasMap | null } }
    /** Collects a hero, or raises his page by a level. */
    13102: { ask: { heroId: number }; answer: { upLvAtlasMap?: AtlasMap | null } }
    /** Raises every page as far as it goes. */
    13103: { ask: object; answer: { upLvAtlasMap?: AtlasMap | null } }
  }
}

export function atlasRow(hero: number, level: number): Row<'atlasDB'> | undefined {
  return DBMgr.atlasHero[`${hero}-${level}`]
}

/** A hero whom the player owns can be collected, and his page raised up to his stars. */
export function isActionable(hero: HeroRecord | undefined, atlas: AtlasMap = {}): boolean {
  if (!hero) return false
  const record = atlas[hero.roleId]
  return !record || record.aLv < hero.starLv
}

export const oneKeyUnlock = () => DBMgr.data.FunctionUnlockDB[Feature.ATLAS_ONE_KEY]

export function hasOneKey(atlas: AtlasMap = {}): boolean {
  return Object.keys(atlas).length >= (oneKeyUnlock()?.parameter[0] ?? Number.POSITIVE_INFINITY)
}
