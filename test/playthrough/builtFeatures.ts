import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { Condition } from '#server/unlock.ts'

/** Features that have no windows yet open beyond the last checkpoint. One without a row is always open. */
export function isBuilt(feature: number): boolean {
  const { condition = [], parameter = [] } = DBMgr.data.FunctionUnlockDB[feature] ?? {}
  return (parameter[condition.indexOf(Condition.CHECKPOINT)] ?? 0) <= (DBMgr.checkpointIds.at(-1) ?? 0)
}

/** Whether a player gets there in one evening: what is won on the world map takes a server days. */
export const opensOnTheWay = ({ condition }: Row<'FunctionUnlockDB'>): boolean =>
  !condition.includes(Condition.OPENED_ON_WORLD_MAP)

export const builtFeatures = () => Object.values(DBMgr.data.FunctionUnlockDB).filter(({ id }) => isBuilt(id))
