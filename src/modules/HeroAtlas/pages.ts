import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ownedHero } from '#managers/red/heroes.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Role } from '#modules/hero/heroLooks.ts'
import { type AtlasMap, isActionable } from './atlasRules.ts'

// The player's own atlas, for its window, its cells and its popups.

declare module '#types' {
  interface Events {
    HEROATLASUPGRADE: [role: Role]
    /** These pages have got a level. */
    HEROATLASUPGRADECB: [raised?: AtlasMap | null]
    /** The totals from before all pages were raised. */
    HEROATLASATTCHANGE: [before: ById<number>]
  }
}

/** Its two attributes are those that the totals show. */
const REFERENCE_ROW = 10011

export function referenceAttributes(): string[] {
  return DBMgr.row('atlasDB', REFERENCE_ROW)?.atlasAddition.map(([attribute]) => attribute) ?? []
}

export const recordOf = ({ id }: Role) => SceneModel.atlas?.[id]
export const canRaise = ({ id }: Role) => isActionable(ownedHero(id), SceneModel.atlas)
export const atlasTotals = (): ById<number> => AttMgr.atlasAtts(SceneModel.atlas)

export function storeRaised(raised: AtlasMap | null | undefined): void {
  SceneModel.atlas = { ...SceneModel.atlas, ...raised }
}

export function openPage(role: Role | undefined): void {
  if (role) UIMgr.dispatch(UIEnums.HEROATLASUPGRADE, 'HEROATLASUPGRADE', role)
}
