import { log } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import type { EmbattleModel } from './EmbattleModel.ts'
import { fightsAllowed, fightsLeft } from './fightLimits.ts'

// Which heroes may fight in an opening, and which have to. These are operations of `EmbattleModel`.

/** The row of a hero of the pool. Hired heroes have ids of their own there. */
export function roleOf(this: EmbattleModel, hero: number): Row<'RoleDB'> | undefined {
  return DBMgr.data.RoleDB[this.heroMap[hero]?.roleId ?? 0]
}

export function isHeroEnable(this: EmbattleModel, hero: number): boolean {
  const role = this.roleOf(hero)
  return !!role && !this.disableJabList.includes(role.occupation) && !this.disableRaceList.includes(role.racialType)
}

export function isLimitHeroAlive(this: EmbattleModel): boolean {
  return this.curTeamId === TeamEnums.PL_PVE
}

export function getHeroCurHp(this: EmbattleModel, hero: number): number {
  const record = this.heroMap[hero]
  return (UserModel.instance.info.heroMap[hero] ? record?.expeditionHp : record?.currHp) ?? 0
}

export function isHeorAlive(this: EmbattleModel, hero: number): boolean {
  return !this.isLimitHeroAlive() || this.getHeroCurHp(hero) > 0
}

export function isLimitChallengNum(this: EmbattleModel): boolean {
  return fightsAllowed(this.curTeamId) !== undefined
}

export function getHeroChallengeCount(this: EmbattleModel): number {
  return fightsAllowed(this.curTeamId) ?? 0
}

export function getHeroCanChallengeNum(this: EmbattleModel, hero: number): number {
  return fightsLeft(this.curTeamId, hero)?.left ?? 0
}

export function hasHeroChallenge(this: EmbattleModel, hero: number): boolean {
  return !this.isLimitChallengNum() || this.getHeroCanChallengeNum(hero) > 0
}

export function canFight(this: EmbattleModel, hero: number): boolean {
  return this.isHeroEnable(hero) && this.isHeorAlive(hero) && this.hasHeroChallenge(hero)
}

/** A part that is no number leaves a gap. */
export function convertToNumberArray(ids: string): (number | undefined)[] {
  return (ids ? ids.split(',') : []).map(part => {
    if (!Number.isNaN(Number(part))) return Number(part)
    log.warn(`阵容中有无效的英雄：${part}`)
    return undefined
  })
}

/** The heroes of a stored team who can fight in this opening. */
export function teamToNumberArray(this: EmbattleModel, ids: string): number[] {
  return convertToNumberArray(ids).flatMap(hero => (hero && this.canFight(hero) ? hero : []))
}

/** Tells the player why, where the answer is no. */
export function isCanTeamHeroRemove(this: EmbattleModel, hero: number): boolean {
  return !refuseForcedHero(this.guide, this.heroMap[hero]?.roleId) && !this.refuseLentHero(hero)
}

export function isLentHero(this: EmbattleModel, hero: number): boolean {
  return this.isSphero && int(this.sphero?.[0]) === hero
}

/** The hero whom a checkpoint lends keeps his place; answers whether the player was told so. */
export function refuseLentHero(this: EmbattleModel, hero: number): boolean {
  if (!this.isLentHero(hero)) return false
  TipMgr.langTip(1951 /* …前来助阵，不能下阵 */, DBMgr.data.RoleDB[hero]?.alias ?? '')
  return true
}

export type Lesson = Pick<Row<'TeachTollgateDB'>, 'ranksforce'>

/** The roles of the heroes that a lesson places itself. */
export function forcedRoles(lesson: Lesson | undefined): number[] {
  return (lesson?.ranksforce ?? []).flatMap(robot => SceneModel.robotHeroData(robot)?.roleId ?? [])
}

/** Those heroes keep their places; answers whether the player was told so. */
export function refuseForcedHero(lesson: Lesson | undefined, roleId = 0): boolean {
  if (!forcedRoles(lesson).includes(roleId)) return false
  TipMgr.langTip(1524 /* 该英雄必须上阵，不能… */)
  return true
}

/** One of the player's heroes could take an occupation skill and has none. */
export function heroOccSkillRed(hero: number): boolean {
  const owned = UserModel.instance.heroMap[hero]
  if (!owned || owned.spSkillId > 0) return false
  return SceneModel.funOpen(Feature.OCCUPATION_SKILLS, false, owned.lv, owned.starLv)
}
