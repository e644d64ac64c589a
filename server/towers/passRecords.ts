import type { PassRecord } from '#modules/guixu/messages.ts'
import { infoOf, type Player, type PlayerRecord, powerOf, profileOf, teamHeroes } from '#server/kit.ts'

type Role = Readonly<PlayerRecord>

const RECORDS_SHOWN = 5

/** A role's team of one type, as lists of other players show it. */
export function shownTeam(role: Role, teamType: number) {
  const { heroMap, teamMap, creaturMap } = infoOf(role)
  const { gubaoId = 0, creaturId = 0 } = teamMap[teamType] ?? {}
  const ids = teamHeroes(role, teamType)
  const heroes = ids.flatMap(id => heroMap[id] ?? [])
  return {
    team: { teamHeroIdList: ids.join(','), gubaoId },
    teamCreatur: creaturMap?.[creaturId],
    heroMap: Object.fromEntries(heroes.map(({ roleId, lv, starLv }) => [roleId, { roleId, lv, starLv }])),
  }
}

/** The weakest teams of those who have cleared a floor. */
export function passRecords(player: Player, teamType: number, hasCleared: (role: Role) => boolean): PassRecord[] {
  return player.turn
    .roles(player.sId)
    .filter(hasCleared)
    .sort((one, other) => powerOf(one) - powerOf(other))
    .slice(0, RECORDS_SHOWN)
    .map(role => ({ ...profileOf(role), ...shownTeam(role, teamType) }))
}
