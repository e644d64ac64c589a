import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UserModel } from '#model/UserModel.ts'
import { blessingCost, hasNextBlessing } from '#modules/Fengbei/monuments.ts'
import type { Num } from '#types'
import { num, sameId } from '#utils/num.ts'

// Saved teams that lack something. Windows ask for them by the team's type.

const HEROES = 3

const user = () => UserModel.instance

export function teamHeroRed(type: Num): boolean {
  const heroes = user().getTeam(type)?.teamHeroIdList.split(',') ?? []
  return heroes.filter(id => num(id) > 0).length < HEROES
}

export function teamActiveGubaoRed(type: Num): boolean {
  return couldTake('gubaoId', type, Object.keys(user().activeGubaoMap).length)
}

export function teamCreaturRed(type: Num): boolean {
  return user().isUnlockCreatur && couldTake('creaturId', type, Object.keys(user().creaturMap).length)
}

export function teamRed(type: Num): boolean {
  return teamHeroRed(type) || teamActiveGubaoRed(type) || teamCreaturRed(type)
}

/** The team goes without, and the teams that fight beside it leave one of those that the player has. */
function couldTake(member: 'gubaoId' | 'creaturId', type: Num, owned: number): boolean {
  const team = user().getTeam(type)
  if (!owned || !team) return owned > 0
  if (team[member]) return false
  const { pvpMultiAtk, actBossMulti } = TeamEnumMulti
  const group = [pvpMultiAtk, actBossMulti].find(types => types.some(one => sameId(one, type))) ?? []
  return owned > group.filter(one => !sameId(one, type) && user().getTeam(one)?.[member]).length
}

/** The monuments' blessing has a next level, and the player can pay for it. */
export function fbCanUp(): boolean {
  const level = user().epicExploitLv
  return hasNextBlessing(level) && blessingCost(level).every(([item, count]) => user().getItemNum(item) >= num(count))
}
