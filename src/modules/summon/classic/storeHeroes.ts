import { UserModel } from '#model/UserModel.ts'
import type { DrawnHero } from '../messages.ts'

const byType = <T extends { type: number }>(records: readonly T[] = []) =>
  Object.fromEntries(records.map(record => [record.type, record]))

/** Files the new heroes of a classic pull, which a server may tell of in the reply alone. */
export function storeHeroes(heroes: readonly DrawnHero[]): void {
  const { heroMap, weaponMap, heroSoulMap, heroEquipMap } = UserModel.instance.info
  for (const { roleId, addHero, heroWeapon, heroSoulList, heroEquipList } of heroes) {
    if (!addHero) continue
    heroMap[roleId] = addHero
    if (heroWeapon) weaponMap[roleId] = heroWeapon
    heroSoulMap[roleId] = { ...heroSoulMap[roleId], ...byType(heroSoulList) }
    heroEquipMap[roleId] = { ...heroEquipMap[roleId], ...byType(heroEquipList) }
  }
}
