import type { Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import type { Pet } from '../Pet.ts'
import type { RoleBase } from '../RoleBase.ts'
import { cooldownOf, roleOf } from './fighters.ts'

// What the line-ups of both sides have in common.

type Aura = Row<'aureoleDB'> | undefined

const AuraKind = { symbols: 1, races: 2 } as const

export function aurasOf(ids: readonly Num[]): [bySymbols: Aura, byRaces: Aura] {
  const three = [0, 1, 2].map(place => roleOf(ids[place])?.id)
  return [SceneModel.getAureole(AuraKind.symbols, ...three), SceneModel.getAureole(AuraKind.races, ...three)]
}

/** The heroes from the front of the formation to its rear. */
export function byPosition(ids: readonly Num[]): { id: string; role: Row<'RoleDB'> }[] {
  return ids
    .flatMap(id => {
      const role = roleOf(id) ?? DBMgr.row('RoleDB', id)
      return role ? [{ id: `${id}`, role }] : []
    })
    .sort((one, other) => SceneModel.teamSortOn(one.role, other.role))
}

/** The passives that look at the start of the fight and at the line-up. */
export function runOpeningPassives({ vo }: RoleBase, captain: Num): void {
  vo.checkPassive30()
  vo.checkPassive92()
  vo.checkPassive93()
  vo.checkPassive94()
  vo.checkPassive82(roleOf(captain)?.racialType)
}

/** Puts a creature at its distance from a hero, to this side. Answers the cooldown with which its skill starts. */
export function placeCreature(container: Node, pet: Pet, hero: RoleBase, side: number, skill: number): number {
  container.add(pet).place(hero.x + side * pet.vo.baseData.distance, 0)
  pet.vo.checkPassive30()
  return cooldownOf(skill)
}
