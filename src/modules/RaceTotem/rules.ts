import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneLooks } from '#model/scene/SceneLooks.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'

declare module '#types' {
  interface Messages {
    /** Raises a race's totem by one level. */
    14210: { ask: { raceId: number }; answer: object }
  }
}

/** The rows of a race's totem, from level 0 on. */
export const levelsOf = (race: Num): readonly Row<'RaceTotemAttributeDB'>[] => DBMgr.raceTotemAttrMap[race] ?? []

/** How many levels a totem may be ahead of the lowest one. */
export const allowedLead = (): number => num(DBMgr.setting('TOTEMLEVEL_MAX_DIFFERENCE'))

export function runsTooFarAhead(levels: Readonly<ById<number>>, level: number): boolean {
  return level - Math.min(...SceneLooks.heroRaceTypeArr.map(race => levels[race] ?? 0)) > allowedLead()
}

/** What the effects of each race's totem are named after. */
export const raceWords: Readonly<Record<number, string>> = { 1: 'shen', 3: 'ren', 4: 'yao', 5: 'gui', 6: 'mo' }
