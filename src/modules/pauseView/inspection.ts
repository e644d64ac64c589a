import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Enemy } from '#scene/Enemy.ts'
import { fightersIn, layerOf } from '#scene/fighter/sides.ts'
import { Player } from '#scene/Player.ts'
import type { RoleBase } from '#scene/RoleBase.ts'

// What the inspector of a test fight does to fighters.

/** What a hero keeps when he is built anew. */
const KEPT_FIELDS = [
  'weapon',
  'weaponRefit',
  'epicExploitLv',
  'maxEpicExploitId',
  'gubaoMap',
  'heroEquip',
  'ornamentMap',
  'gubaoSkillMap',
  'pilldata',
  'talentskill',
  'fight',
  'atlas',
  'xiaochuadd',
  'zhongzuadd',
] as const

const fightersOf = (camp: number) => fightersIn(layerOf(camp))

export const allFighters = (): RoleBase[] => [...fightersOf(CampEnums.SELFCAMP), ...fightersOf(CampEnums.ENEMYCAMP)]

/** A hero of the player's side, or the first living monster of this kind. */
export function findCaster(roleId: number): RoleBase | undefined {
  const role = DBMgr.data.RoleDB[roleId]
  if (!role) return undefined
  return role.objectType === CampEnums.PLAYER
    ? fightersOf(CampEnums.SELFCAMP).find(({ name }) => name === `player${roleId}`)
    : fightersOf(CampEnums.ENEMYCAMP).find(one => one instanceof Enemy && !one.isDie && one.vo.roleId === roleId)
}

/** Puts the same hero with other stars in a fighter's place, at full health and without effects. */
export function rebuildHero(old: RoleBase, star: number): void {
  const { parent, vo, name, x, y, scaleX, scaleY, index } = old
  if (!parent || !vo.data) return
  const hero = new Player()
  vo.data.star = star
  Object.assign(hero.vo, Object.fromEntries(KEPT_FIELDS.map(field => [field, vo[field]])))
  removeFighter(old)
  hero.name = name
  // in his old place among the fighters, so that his tab stays where it is
  parent.add(hero, index)
  hero.init(vo.data)
  hero.place(x, y)
  hero.scaleX = scaleX
  hero.scaleY = scaleY
}

export function removeFighter(fighter: RoleBase): void {
  fighter.destroyHpbar()
  fighter.destroy()
}
