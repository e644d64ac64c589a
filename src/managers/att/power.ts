import type { Attribute } from '#db/AttritubeDB.ts'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { AttMgr } from '../AttMgr.ts'
import { DBMgr } from '../DBMgr.ts'
import { TipMgr } from '../TipMgr.ts'
import { type HeroGains, ownGains } from './gains.ts'
import { panelOf } from './panel.ts'

const WHOLE = 10_000
/** So many heroes make up the player's power. */
const STRONGEST = 3

type Weights = Readonly<Record<string, readonly Attribute[]>>

/** What counts by its points, under the name of its weight. */
const points: Weights = {
  ATK: ['atk'],
  HP: ['hp'],
  DEF: ['physicsDef', 'magicDef'],
  DEFPEN: ['physicsDefPen', 'magicDefPen'],
}

const races = [1, 2, 3, 4, 5, 6] as const
const occupations = [1, 2, 3, 4, 5] as const

/** What multiplies the points: every percent above a starting value counts. */
const shares: Weights = {
  DODGE: ['dodge'],
  RESCRIT: ['resCrit'],
  RESCRITVALUEPER: ['rescritValuePer'],
  BLOCK: ['block'],
  VAMPIREVALUEPER: ['vampireValuePer'],
  REDPER: ['redPer'],
  RACIAL_REDPER: races.map(race => `redPer_Racial${race}` as const),
  OCCUP_REDPER: occupations.map(occupation => `redPer_Occup${occupation}` as const),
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
  RACIAL_DAMAGEPER: races.map(race => `damagePer_Racial${race}` as const),
  OCCUP_DAMAGEPER: occupations.map(occupation => `damagePer_Occup${occupation}` as const),
  PVP_DAMAGEPER: ['damagePer_PVP'],
}

const param = (name: string) => num(DBMgr.data.AttributeParamDB[`BATTLE_POWER_${name}`]?.value)

/** What counts of a hero's record. */
type Fighter = Pick<HeroRecord, 'starLv' | 'lv' | 'realmLv'> & Partial<Pick<HeroRecord, 'spSkillId'>>

/** The combat power of a hero with these gains. */
export function heroFight(hero: Num, fighter: Fighter, gains: HeroGains = {}): number {
  const panel = panelOf(hero, fighter.starLv, fighter.lv, fighter.realmLv, gains)
  const sum = (attributes: readonly Attribute[]) => attributes.reduce((total, key) => total + panel(key), 0)
  let power = 0
  for (const [name, attributes] of Object.entries(points)) power += (sum(attributes) * param(name)) / WHOLE
  let factor = 1
  for (const [name, attributes] of Object.entries(shares)) {
    const start = param(`INIT_${name.replace('GIANT_', '')}`)
    factor += (((sum(attributes) - start) / 100) * param(name)) / WHOLE
  }
  const skills = [
    ...ownSkills(hero, fighter),
    ...artifactSkills(hero, gains),
    occupationSkill(fighter),
    SceneModel.heroSoulSuite2Skill(gains.soulSlots, gains.souls ?? {}),
  ]
  const ofSkills = skills.reduce((total, skill) => total + (DBMgr.data.SkillDB[skill]?.battlePower ?? 0), 0)
  return Math.floor(power * factor + ofSkills)
}

/** His skills at the level that his stars give them; passive ones as far as his order has opened them. */
function ownSkills(hero: Num, { starLv, lv, realmLv }: Fighter): number[] {
  const role = DBMgr.data.RoleDB[hero]
  if (!role) return []
  const levels = (DBMgr.heroStarUp(hero, starLv)?.skillLv ?? []).map(level => int(level))
  const skills = role.activeSkillLvGroupId.map(first => first + (levels[0] ?? 1) - 1)
  if (!SceneModel.funOpen(Feature.PASSIVE_SKILLS, false, lv, starLv)) return skills
  for (const [k, first] of role.passiveSkillLvGroupId.entries()) {
    if (realmLv < DBMgr.roleOrderSkill(hero, k + 2)) break
    skills.push(first + (levels[k + 1] ?? 1) - 1)
  }
  return skills
}

function artifactSkills(hero: Num, { weapon }: HeroGains): number[] {
  if (!weapon?.starLv || !SceneModel.checkFunction(UIEnums.YIBAO, false)) return []
  return DBMgr.data.WeaponDB[DBMgr.data.RoleDB[hero]?.weaponID[weapon.starLv] ?? 0]?.SkillID ?? []
}

function occupationSkill({ spSkillId }: Fighter): number {
  const skill = spSkillId ? UserModel.instance.occupSkillMap[spSkillId] : undefined
  return skill?.lv ? SceneModel.realOccupationSkillid(skill.id, skill.lv) : 0
}

/** The combat power of one of the player's heroes, with all that the player has. */
export function myHeroFight(hero: Num): number {
  const owned = UserModel.instance.info.heroMap[hero]
  return owned ? heroFight(hero, owned, ownGains(hero)) : 0
}

/** That of the player's three strongest heroes together. Each keeps his own until something has changed. */
export function totalFight(): number {
  const powers = Object.entries(UserModel.instance.info.heroMap).map(([id, hero]) => {
    if (AttMgr.dirty || !hero.clientfight) hero.clientfight = myHeroFight(id)
    return hero.clientfight
  })
  AttMgr.dirty = false
  return powers
    .sort((one, other) => other - one)
    .slice(0, STRONGEST)
    .reduce((sum, power) => sum + power, 0)
}

/** The player's heroes, gear or bonuses changed: works out all powers anew and shows the rise. */
export function updateFight(showRise = true): void {
  const before = totalFight()
  AttMgr.dirty = true
  const now = totalFight()
  if (showRise && now > before) TipMgr.fightUp(before, now - before)
  MsgMgr.emit('UPDATETOTALFIGHT')
}

/** The same for the power of one hero. That of all is worked out when it is next read. */
export function showSubFight(before: number, now: number, showRise = true): void {
  if (showRise && now > before) TipMgr.fightUp(before, now - before)
  AttMgr.dirty = true
  if (now !== before) MsgMgr.emit('UPDATETOTALFIGHT')
}
