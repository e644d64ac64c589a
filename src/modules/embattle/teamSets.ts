import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Companion } from './EmbattleModel.ts'

// For screens that edit one team of a set without the team model: the other teams are the stored ones.

/** 1 the competition's attack teams, 2 its defence teams, 3 the world boss's pair; 0 or false a single team. */
export type MultiType = number | false

/** The team types of a set; none for a single team. */
export function teamsOfSet(set: MultiType): readonly number[] {
  const { pvpMultiAtk, pvpMultiDef, actBossMulti } = TeamEnumMulti
  return [pvpMultiAtk, pvpMultiDef, actBossMulti][Number(set) - 1] ?? []
}

/** What each team of a set takes along: 0 where there is no such team, and `chosen` for the edited one. */
export function companionsOfSet(set: MultiType, companion: Companion, chosen: number): number[] {
  return teamsOfSet(set).map((type, index) =>
    index === SceneModel.multiindex - 1 ? chosen : (UserModel.instance.getTeam(type)?.[companion] ?? 0),
  )
}

/** "一队", "二队"...; nothing for a position in no team. */
export function setTeamName(index = -1): string | undefined {
  return index < 0 ? undefined : `${Tool.numberToChinese(index + 1)}${DBMgr.getLang(2052 /* 队 */)}`
}
