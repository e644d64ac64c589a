import type { Attribute } from '#db/AttritubeDB.ts'
import type { ById, HeroRecord, SoulRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { type HeroGains, ownGains, weaponsOpen } from './gains.ts'
import { panelOf } from './panel.ts'
import { heroSkills, weaponSkills } from './skills.ts'
import { OCCUPATIONS, RACES } from './sums.ts'
import { pointsPower, skillPower, startOf, weightOf } from './weights.ts'

/** What multiplies the power of the points, by the name of its weight: every percent above a starting value counts. */
const shares: Readonly<Record<string, readonly Attribute[]>> = {
  DODGE: ['dodge'],
  RESCRIT: ['resCrit'],
  RESCRITVALUEPER: ['rescritValuePer'],
  BLOCK: ['block'],
  VAMPIREVALUEPER: ['vampireValuePer'],
  REDPER: ['redPer'],
  RACIAL_REDPER: RACES.map(race => `redPer_Racial${race}` as const),
  OCCUP_REDPER: OCCUPATIONS.map(occupation => `redPer_Occup${occupation}` as const),
  PVP_REDPER: ['redPer_PVP'],
  HIT: ['hit'],
  CRIT: ['crit'],
  CRITVALUEPER: ['critValuePer'],
  RESBLOCK: ['resblock'],
  IGNODEF: ['IgnoDef'],
  GIANT_SALVAGE: ['salvageEffect'],
  GIANT_RECOVERY: ['recoveryEffect'],
  REBOUNDVALUEPER: ['reboundValuePer'],
  DAMAGEPER: ['damagePer'],
  RACIAL_DAMAGEPER: RACES.map(race => `damagePer_Racial${race}` as const),
  OCCUP_DAMAGEPER: OCCUPATIONS.map(occupation => `damagePer_Occup${occupation}` as const),
  PVP_DAMAGEPER: ['damagePer_PVP'],
}

/** Occupation skills of this type count with their first level only. */
const SINGLE_LEVEL = 1

/** What all shares together make of the power of the points. */
export function shareFactor(value: (attribute: Attribute) => number): number {
  const terms = Object.entries(shares).map(([name, attributes]) => {
    const sum = attributes.reduce((total, key) => total + value(key), 0)
    return ((sum - startOf(name.replace('GIANT_', ''))) / 100) * weightOf(name)
  })
  return 1 + terms.reduce((sum, term) => sum + term, 0)
}

/** The combat power of a hero with these gains. His record, where there is one, names his occupation skill. */
export function heroFight(
  hero: Num,
  starLv: number,
  lv = 1,
  realmLv = 0,
  gains: HeroGains = {},
  record?: Pick<HeroRecord, 'spSkillId'>,
): number {
  const { activeGubaoMap, gubaoSuiteMap, occupSkillMap } = UserModel.instance
  const panel = panelOf(hero, starLv, lv, realmLv, {
    ...gains,
    activeGubaos: activeGubaoMap,
    gubaoSuites: gubaoSuiteMap,
  })
  const { active, passive } = heroSkills(hero, { starLv, lv, realmLv })
  const talent = occupSkillMap[record?.spSkillId ?? '']
  const skills = [
    ...active,
    ...passive,
    ...(gains.weapon?.starLv && weaponsOpen() ? weaponSkills({ heroId: int(hero), starLv: gains.weapon.starLv }) : []),
    talent?.lv ? SceneModel.realOccupationSkillid(talent.id, talent.lv) : 0,
    SceneModel.heroSoulSuite2Skill(gains.soulSlots, gains.souls ?? {}),
  ]
  return Math.floor(pointsPower(panel) * shareFactor(panel) + skillPower(skills))
}

/** The combat power of one of the player's heroes, with all that the player has. */
export function myHeroFight(hero: Num): number {
  const owned = UserModel.instance.info.heroMap[hero]
  return owned ? heroFight(hero, owned.starLv, owned.lv, owned.realmLv, ownGains(hero), owned) : 0
}

/** The power of a hero who wears these souls and nothing else. */
export function soulFight(
  hero: Num,
  starLv: number,
  lv: number,
  realmLv: number,
  worn: readonly Num[],
  souls: ById<SoulRecord>,
): number {
  const slots = worn
    .flatMap(id => souls[id] ?? [])
    .map(soul => [int(DBMgr.data.itemsDB[soul.itemId]?.param[0]), { itemId: soul.id }] as const)
  return heroFight(hero, starLv, lv, realmLv, { souls, soulSlots: Object.fromEntries(slots) })
}

/** The power of all occupation skills that the player has learnt. */
export function occupationSkillFight(): number {
  const skills = Object.values(DBMgr.data.OccupationSkillsDB).map(({ id, type, skillID }) => {
    const learnt = UserModel.instance.occupSkillMap[id]
    if (learnt && type === SINGLE_LEVEL) return skillID[0]
    return learnt?.lv ? SceneModel.realOccupationSkillid(id, learnt.lv) : 0
  })
  return skillPower(skills)
}
