import { DBMgr } from '#managers/DBMgr.ts'
import { EQUIPMENT_SLOTS, ORNAMENT_SLOTS } from '#model/equipSlots.ts'
import type { EquipSlotRecord, HeroRecord, HeroResult, LoginAdditionInfo, WeaponRecord } from '#model/LoginSnapshot.ts'
import { MAIN_HERO_COUNT } from '#modules/hero/levelRules.ts'

const SOUL_SLOTS = 6
/** `objectType` of the rows of `RoleDB` that players can own. */
const HERO = 1

export function allHeroIds(): number[] {
  return Object.values(DBMgr.data.RoleDB).flatMap(({ id, objectType }) => (objectType === HERO ? id : []))
}

/** The portrait that a hero brings, a row of `HeadsDB`. */
export const portraitOf = (hero: number): number | undefined =>
  Object.values(DBMgr.data.HeadsDB).find(({ condition1 }) => condition1[0] === hero)?.id

/** A hero joins the player, with his artifact and the places for his gear. */
export function giveHero(info: LoginAdditionInfo, id: number): HeroResult {
  const role = DBMgr.data.RoleDB[id]
  if (!role || info.heroMap[id]) throw new Error(`Hero ${id} can't join`)
  const addHero = { roleId: id, heroId: id, lv: 1, realmLv: 0, starLv: role.InitialStar, spSkillId: 0 }
  const heroWeapon = role.weaponID.length ? { heroId: id, lv: 0, starLv: 0, realmLv: 0 } : undefined
  info.heroMap[id] = addHero
  if (heroWeapon) info.weaponMap[id] = heroWeapon
  const slots = [...EQUIPMENT_SLOTS.map(({ type }) => type), ...ORNAMENT_SLOTS]
  const heroEquipList = slots.map(type => slotOf(info, id, type))
  info.heroSoulMap[id] = {}
  for (let type = 1; type <= SOUL_SLOTS; type++) {
    info.heroSoulMap[id][type] = { heroId: id, type, itemId: 0, lv: 0, equipId: 0 }
  }
  shareLevels(info)
  return { addHero, heroWeapon, heroEquipList }
}

/** A hero's record of a slot, made empty where he has none yet. */
export function slotOf({ heroEquipMap }: LoginAdditionInfo, heroId: number, type: number): EquipSlotRecord {
  const slot = heroEquipMap[heroId]?.[type] ?? { heroId, type, itemId: 0 }
  heroEquipMap[heroId] = { ...heroEquipMap[heroId], [type]: slot }
  return slot
}

/** These heroes become the main ones, and the team of every mode; the first leads. */
export function setMainHeroes(info: LoginAdditionInfo, ids: readonly number[]): void {
  for (const id of ids) if (!info.heroMap[id]) giveHero(info, id)
  info.mainHeroList = [...ids]
  for (const type of DBMgr.setting('LINEUP_ID').split('|')) {
    const team = { teamHeroIdList: ids.join(','), leaderHeroId: ids[0] ?? 0, gubaoId: 0, creaturId: 0 }
    info.teamMap[type] = { teamType: Number(type), ...team }
  }
}

/** Heroes outside the three main ones have the lowest level and order of these. Answers those whom that has changed. */
export function shareLevels(info: LoginAdditionInfo): HeroRecord[] {
  const { heroMap, mainHeroList = [] } = info
  shareWeaponLevels(info)
  const main = mainHeroList.flatMap(id => heroMap[id] ?? [])
  if (main.length < MAIN_HERO_COUNT) return []
  const lv = Math.min(...main.map(hero => hero.lv))
  const realmLv = Math.min(...main.map(hero => hero.realmLv))
  return Object.values(heroMap)
    .filter(hero => !main.includes(hero) && (hero.lv !== lv || hero.realmLv !== realmLv))
    .map(hero => Object.assign(hero, { lv, realmLv }))
}

/**
 * The other heroes' artifacts rise to the lowest of the main heroes', once all three have one. They never fall: a main hero
 * who makes way for another keeps what was paid for. Answers those that have risen.
 */
export function shareWeaponLevels({ weaponMap, mainHeroList = [] }: LoginAdditionInfo): WeaponRecord[] {
  const main = mainHeroList.flatMap(id => weaponMap[id] ?? [])
  const [lowest] = main.sort((one, other) => one.lv - other.lv || one.realmLv - other.realmLv)
  if (!lowest || main.length < MAIN_HERO_COUNT) return []
  const { lv, realmLv } = lowest
  return Object.values(weaponMap)
    .filter(weapon => weapon.lv < lv || weapon.realmLv < realmLv)
    .map(weapon => Object.assign(weapon, { lv, realmLv }))
}

/** Sets every hero to a level, or to the highest there is, and to the lowest order that allows it. */
export function setHeroLevel({ heroMap }: LoginAdditionInfo, level: number): void {
  for (const hero of Object.values(heroMap)) {
    const capOf = (order: number) => DBMgr.orderUp(hero.roleId, order)?.gradeUpperLimit ?? 0
    hero.realmLv = 0
    while (capOf(hero.realmLv) < level && capOf(hero.realmLv + 1)) hero.realmLv++
    hero.lv = Math.min(level, capOf(hero.realmLv) || level)
  }
}
