import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'

/** `type` of the rows of `aureoleDB`. */
export const BonusKind = { SYMBOLS: 1, RACES: 2 } as const

/** Only a full team earns a bonus. */
export function earnedBonus(kind: number, [first, second, third]: readonly number[]): Row<'aureoleDB'> | undefined {
  return SceneModel.getAureole(kind, first, second, third)
}
