import type { FightData } from '#scene/modes/summary.ts'
import { amount, fields, list, whole } from '#server/kit.ts'

const TEAM_ENTRIES = 4

/** What each of a team did, as the client reports it for a record. */
export function readFightData(value: unknown): FightData {
  const readEntry = (entry: unknown) => {
    const { roleType, roleId, damage, bear, cure } = fields(entry)
    return {
      roleType: whole(roleType),
      roleId: whole(roleId),
      damage: amount(damage),
      bear: amount(bear),
      cure: amount(cure),
    }
  }
  return { dataList: list(fields(value).dataList, readEntry, TEAM_ENTRIES) }
}
