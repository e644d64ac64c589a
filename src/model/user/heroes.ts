import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { type Patch, recordsOf, write } from '#utils/patch.ts'
import { isRecord } from '#utils/record.ts'
import { ORNAMENT_SLOTS } from '../equipSlots.ts'
import { onReturnToLogin } from '../featureState.ts'
import type { ById, EquipSlotRecord, HeroRecord, HeroResult, OrnamentRecord } from '../LoginSnapshot.ts'
import type { UserModel } from '../UserModel.ts'

type User = UserModel

/** New heroes are looked for, and the shared level is worked out anew, this long after the first reason to do so. */
const REFRESH_DELAY_MS = 100
/** So many main heroes lead the others. */
const LEADERS = 3

// No timers of the fight: its end must not swallow a new hero.
let check: ReturnType<typeof setTimeout> | undefined
let update: ReturnType<typeof setTimeout> | undefined

/** To be called before the heroes change: soon after, those that were not there yet are taken in. */
export function checkNewHero(user: User): void {
  if (check !== undefined) return
  const known = new Set(Object.keys(user.info.heroMap))
  check = setTimeout(() => {
    check = undefined
    if (Object.keys(user.info.heroMap).some(id => !known.has(id))) addHero(user)
  }, REFRESH_DELAY_MS)
}

/** Several heroes that come together share one update. */
export function addHero(user: User): void {
  update ??= setTimeout(() => updateHeroList(user), REFRESH_DELAY_MS)
}

/** Heroes outside the three main ones share the lowest level and realm of these. */
export function updateHeroList(user: User): void {
  clearTimeout(update)
  update = undefined
  const { mainHeroList } = user
  const { heroMap } = user.info
  if (mainHeroList.length < LEADERS) return
  const main = mainHeroList.flatMap(id => heroMap[id] ?? [])
  const shared: Partial<HeroRecord> = {}
  for (const key of ['lv', 'realmLv'] as const) {
    // a record that lacks the value must not take it from all other heroes
    const values = main.map(hero => hero[key]).filter(Number.isFinite)
    if (values.length) shared[key] = Math.min(...values)
  }
  const leads = new Set(mainHeroList.map(String))
  for (const [id, hero] of Object.entries(heroMap)) if (!leads.has(id)) Object.assign(hero, shared)
}

/** Takes in the heroes that a reply brought, with their gear. */
export function updateHero(user: User, results: readonly HeroResult[] | undefined): void {
  if (!Array.isArray(results)) return
  for (const { addHero: hero, heroWeapon, heroEquipList, additemNumMap } of results) {
    if (additemNumMap || !hero) continue
    write(user.info.heroMap, `${hero.roleId}`, hero)
    if (heroWeapon) write(user.weaponMap, `${hero.roleId}`, heroWeapon)
    const worn = wornBy(user, hero.roleId)
    for (const equip of heroEquipList ?? []) write(worn, `${equip.type}`, equip)
    addHero(user)
  }
  AttMgr.updateFight(false)
}

function wornBy({ heroEquipMap }: User, hero: Num): ById<EquipSlotRecord> {
  if (!Object.hasOwn(heroEquipMap, hero)) write(heroEquipMap, `${hero}`, {})
  return heroEquipMap[hero] ?? {}
}

const members = (value: unknown) => (isRecord(value) ? Object.entries(value) : [])

/** What a reply's patch says of worn gear, beside the parts that go by a message id; "@d" lists slots that are empty. */
export function saveChangeData(user: User, change: Patch | undefined): void {
  for (const [hero, slots] of members(change?.heroEquipMap)) {
    const worn = wornBy(user, hero)
    for (const [slot, equip] of members(slots)) {
      if (slot !== '@d') write(worn, slot, equip)
      else for (const empty of Array.isArray(equip) ? equip : []) delete worn[String(empty)]
    }
  }
  for (const [id, changed] of members(change?.ornamentsMap)) {
    const ornament = Object.hasOwn(user.ornamentMap, id) && user.ornamentMap[id]
    if (ornament && isRecord(changed)) write(ornament, 'useHeroId', changed.useHeroId)
  }
}

export function updateOrnament(user: User, ornaments: OrnamentRecord | readonly OrnamentRecord[]): void {
  for (const ornament of recordsOf([ornaments].flat())) write(user.ornamentMap, `${ornament.id}`, ornament)
}

export function removeOrnament(user: User, ids: readonly Num[]): void {
  for (const id of ids) delete user.ornamentMap[id]
}

/** The lowest value among the main heroes; 0 while there are fewer than three. */
export function lowestOfMain(user: User, map: ById<{ lv: number }>): number {
  const levels = leaders(user).flatMap(id => map[id]?.lv ?? [])
  return levels.length ? Math.min(...levels) : 0
}

/** The main hero with the weakest equipment, ornaments left out. */
export function weakestEquipped(user: User): { score: number; equips: ById<EquipSlotRecord> | undefined } | undefined {
  return leaders(user)
    .map(id => ({ equips: user.heroEquipMap[id], score: scoreOf(user.heroEquipMap[id]) }))
    .reduce<ReturnType<typeof weakestEquipped>>(
      (least, one) => (least && least.score <= one.score ? least : one),
      undefined,
    )
}

function leaders({ mainHeroList }: User): number[] {
  return mainHeroList.length < LEADERS ? [] : mainHeroList.slice(0, LEADERS)
}

function scoreOf(worn: ById<EquipSlotRecord> = {}): number {
  let score = 0
  for (const { type, itemId } of Object.values(worn)) {
    if (itemId && !ORNAMENT_SLOTS.includes(type)) score += DBMgr.itemEquip(itemId)?.score ?? 0
  }
  return score
}

/** Whether all main heroes reached a realm. */
export function checkMainHeroMeetUpRealmLv({ info, mainHeroList }: User, realm: number): boolean {
  for (const id of mainHeroList.slice(0, LEADERS)) {
    const hero = info.heroMap[id]
    if (!hero) return true
    if (hero.realmLv < realm) return false
  }
  return true
}

// These timers must not run for whoever logs in next.
onReturnToLogin(() => {
  for (const timer of [check, update]) clearTimeout(timer)
  check = undefined
  update = undefined
})
