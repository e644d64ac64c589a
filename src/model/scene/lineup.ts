import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import type { Row } from '../db.ts'
import { SceneModel } from '../SceneModel.ts'

type Role = Row<'RoleDB'>

/** Auras by the way in which cards are cleared, and by races. */
const BY_CLEARS = 1

/** The aura that three heroes give one another. Of several that fit, the last row counts. */
export function getAureole(kind: number, ...heroes: (Num | undefined)[]): Row<'aureoleDB'> | undefined {
  const roles = heroes.flatMap(id => DBMgr.data.RoleDB[id ?? 0] ?? [])
  if (roles.length < heroes.length) return undefined
  const marks = roles.map((role: Role) => (kind === BY_CLEARS ? role.battleSymbol[0] : role.racialType))
  return DBMgr.aureoles[kind]?.findLast(({ parameter, number }) => {
    const sameRace = kind !== BY_CLEARS && parameter[0] === 0
    return (sameRace ? mostAlike(marks) : placesTaken(parameter, marks)) >= number
  })
}

function mostAlike(marks: readonly unknown[]): number {
  return Math.max(...marks.map(mark => marks.filter(other => other === mark).length))
}

/** How many marks find a place of their own among those that the aura lists. */
function placesTaken(places: readonly number[], marks: readonly (number | undefined)[]): number {
  const free: (number | undefined)[] = [...places]
  return marks.filter(mark => {
    const place = mark === undefined ? -1 : free.indexOf(mark)
    if (place >= 0) free[place] = undefined
    return place >= 0
  }).length
}

/** Ends the list of bands: it holds for whoever is stronger than the others say. */
const LAST_BAND = -1

/**
 * How much stronger the enemies get against a weaker player: the row of the stage, or else of the kind of play, with the
 * band that applies in its `index`.
 */
export function powerSuppress(
  mode: number,
  enemyPower: number,
  id = 0,
  ownPower = 0,
): Row<'BattlePowerSuppressDB'> | undefined {
  const row = DBMgr.data.BattlePowerSuppressDB[id > 0 ? id : 100 + mode]
  const own = ownPower > 0 ? ownPower : SceneModel.curFight
  const band = row?.BattlePowerPer.findIndex(share => share === LAST_BAND || own <= (enemyPower * share) / 10_000) ?? -1
  if (!row || band < 0) return undefined
  row.index = band
  return row
}
