import type { Attr } from '#model/db.ts'
import type { ById, GubaoRecord, HeroEquip, WeaponRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { suiteSuiteInfo } from '#model/scene/souls.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { equipSuit, pieces } from './equips.ts'
import { heroPillToAtt } from './pills.ts'

/** What raises a hero beside his own growth. Whatever is absent adds nothing. */
export interface HeroGains {
  equips?: ById<Pick<HeroEquip, 'itemId'>>
  /** Counts once artifacts are open. */
  weapon?: WeaponRecord
  refits?: ById<{ refitId: number; value: number }>
  gubaos?: ById<GubaoRecord>
  gubaoSkills?: ById<{ effectNum: number }>
  atlas?: ById<{ aHeroId: number; aLv: number }>
  pills?: ById<ById<{ num: number }>>
  titleId?: number
  soulSlots?: ById<{ itemId: number }>
  souls?: ById<{ itemId: number }>
  raceLv?: number
  /** The player's own active treasures count, at the level that they share. */
  activeGubaos?: ById<{ star: number }>
  gubaoSuites?: ById<{ star: number }>
}

const WHOLE = 10_000
/** Treasures whose skills are attributes. */
const ANCIENT = 2
/** Treasure skills count for all heroes, or for an occupation (1) or a race (2). */
const ALL = 1

/** All of the player's gains for one of his heroes. */
export function ownGains(hero: Num): HeroGains {
  const user = UserModel.instance
  return {
    equips: user.heroEquipMap[hero],
    weapon: user.weaponMap[hero],
    refits: user.weaponRefitMap[hero],
    gubaos: user.gubaoMap,
    gubaoSkills: user.gubaoSkillMap,
    atlas: SceneModel.atlas,
    pills: user.getRolePelletInfo(hero),
    titleId: user.maxTianDaoId,
    soulSlots: user.heroSoulMap[hero],
    souls: user.soulMap,
    raceLv: user.getRaceLv(DBMgr.data.RoleDB[hero]?.racialType ?? 0),
    activeGubaos: user.activeGubaoMap,
    gubaoSuites: user.gubaoSuiteMap,
  }
}

/** Sums all gains by attribute, but for what an artifact gives by itself. */
export function sumGains(hero: Num, gains: HeroGains): ById<number> {
  const { weapon, equips = {}, titleId = 0, raceLv = 0 } = gains
  const sums: ById<number> = {}
  const add = (pairs: readonly Attr[] = []) => {
    for (const [key, value] of pairs) sums[key] = (sums[key] ?? 0) + num(value)
  }
  for (const piece of pieces(equips)) add(piece.baseAttribute)
  for (const n of [2, 3, 4, 5, 6] as const) {
    const piece = equipSuit(n, equips)
    if (!piece) break
    add(DBMgr.data.EquipSuitDB[piece.SuitId]?.[`suiteAttribute${n}`].slice(0, 1))
  }
  if (weapon && countsWeapon(hero, weapon)) add(refitLines(weapon, gains.refits ?? {}))
  add(treasures(gains.gubaos ?? {}))
  add(treasureSkills(hero, gains.gubaos ?? {}, gains.gubaoSkills ?? {}))
  for (const { aHeroId, aLv } of Object.values(gains.atlas ?? {})) {
    add(DBMgr.atlasHero[`${aHeroId}-${aLv}`]?.atlasAddition)
  }
  add(Object.entries(heroPillToAtt(gains.pills ?? {})))
  if (titleId) add(DBMgr.data.TiandaoTaskDB[titleId]?.titleMarkup)
  const { suiteId, quality } = suiteSuiteInfo(gains.soulSlots, gains.souls ?? {}, 1)
  add(DBMgr.data.SoulSuiteDB[suiteId]?.suiteAttribute.slice(quality - 1, quality))
  if (raceLv) add(totem(DBMgr.data.RoleDB[hero]?.racialType ?? 0, raceLv))
  if (gains.activeGubaos) add(activeTreasures())
  for (const [suite, { star }] of Object.entries(gains.gubaoSuites ?? {})) {
    const row = DBMgr.data.GubaoSuiteDB[suite]
    const steps = [row?.suiteAttribute1, row?.suiteAttribute2, row?.suiteAttribute3]
    for (const [i, step] of steps.entries()) if ((row?.suiteLevel[i] ?? Infinity) <= star) add(step?.slice(0, 1))
  }
  return sums
}

/** Whether a hero has an artifact that counts. */
export function countsWeapon(hero: Num, weapon: WeaponRecord): boolean {
  const made = (DBMgr.data.RoleDB[hero]?.weaponID.length ?? 0) > 0
  return made && weapon.lv > 0 && SceneModel.checkFunction('prefab/yibao/yibao', false)
}

/** The recast lines that an artifact has at its star. */
function refitLines({ heroId, starLv }: WeaponRecord, refits: NonNullable<HeroGains['refits']>): Attr[] {
  const form = DBMgr.data.WeaponDB[DBMgr.data.RoleDB[heroId]?.weaponID[starLv] ?? 0]
  const lines = Array.from({ length: form?.refitAttributeRows ?? 0 }, (_, i) => refits[i + 1])
  return lines.flatMap(line => {
    const [pair] = DBMgr.data.WeaponRefitDB[line?.refitId ?? 0]?.refitAttribute ?? []
    return line && pair ? [[pair[0], Math.floor((line.value * num(pair[1])) / WHOLE)] satisfies Attr] : []
  })
}

function treasures(gubaos: ById<GubaoRecord>): Attr[] {
  const user = UserModel.instance
  return Object.values(gubaos).flatMap(treasure =>
    user.isHadGubao(treasure.id) ? Object.entries(user.gubaoAtts(treasure) ?? {}) : [],
  )
}

function treasureSkills(hero: Num, gubaos: ById<GubaoRecord>, effects: ById<{ effectNum: number }>): Attr[] {
  const role = DBMgr.data.RoleDB[hero]
  return Object.values(gubaos).flatMap(({ id, starLv }) => {
    const treasure = DBMgr.data.GubaoDB[id]
    const skill = treasure?.type === ANCIENT ? DBMgr.data.GubaoSkillDB[treasure.skill + starLv - 1] : undefined
    if (!skill) return []
    const [kind, value] = skill.skillParameter.map(entry => num(entry))
    const fits = skill.skillType === ALL || (kind === 1 ? role?.occupation : role?.racialType) === value
    // a skill with a condition counts as often as that was met
    const effect = effects[skill.id]
    const times = skill.conditionType ? (effect?.effectNum ?? 0) : effect ? 0 : 1
    return fits ? skill.attributeParameter.map(([key, amount]): Attr => [key, num(amount) * times]) : []
  })
}

/** The last level of a totem holds for all above it. */
function totem(race: number, level: number): Attr[] | undefined {
  const levels = DBMgr.raceTotemAttrMap[race] ?? []
  return (levels[level] ?? levels.at(-1))?.attribute
}

/** The level that active treasures share, raised by their stars. */
function activeTreasures(): Attr[] {
  const { activeGubaoMap, activeGubaoLv } = UserModel.instance
  const raises: ById<number> = {}
  for (const { star } of Object.values(activeGubaoMap)) {
    for (const [key, value] of DBMgr.data.ActiveGubaoStarUpDB[star]?.Attribute ?? []) {
      raises[key] = (raises[key] ?? 0) + num(value)
    }
  }
  const level = DBMgr.data.ActiveGubaoLvUpDB[activeGubaoLv]?.Attribute ?? []
  return level.map(([key, value]) => [key, Math.floor(num(value) * (1 + (raises[`${key}Per`] ?? 0) / WHOLE))])
}
