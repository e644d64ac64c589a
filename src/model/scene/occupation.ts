import { Feature } from '#enums/Feature.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { ClickUtil } from '#koru/ticker/ClickUtil.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Num } from '#types'
import type { Row } from '../db.ts'
import type { ById, HeroRecord } from '../LoginSnapshot.ts'
import { UserModel } from '../UserModel.ts'
import { funOpen } from './unlock.ts'

// The talents of an occupation. A row of `OccupationSkillsDB` is a talent, its levels are rows of `SkillDB`.

declare module '#types' {
  interface Messages {
    /** Gives heroes their occupation skill. */
    10221: { ask: { heroToSpMap: ById<number> }; answer: object }
  }
}

type Owned = ById<{ id: number; lv: number }>

const PAUSE_MS = 1000
const owned = () => UserModel.instance.occupSkillMap

/** Gives an occupation skill to heroes who lack one, at most once a second: it runs at every reading of the heroes. */
export function useOccupationSkill(heroes: ById<HeroRecord> | undefined): void {
  // First of all, since what follows reads the heroes again.
  if (!heroes || !ClickUtil.check('useOccupationSkill', PAUSE_MS)) return
  const heroToSpMap: ById<number> = {}
  for (const [id, hero] of Object.entries(heroes)) {
    const skill = hero.spSkillId ? undefined : skillFor(hero)
    if (skill) heroToSpMap[id] = skill
  }
  if (!Object.keys(heroToSpMap).length) return
  Http.send(10221, { heroToSpMap }, () => {
    AttMgr.updateFight(false)
    RedMgr.updateRed(RedMgr.HEROUP)
    for (const id of Object.keys(heroToSpMap)) {
      const hero = UserModel.instance.info.heroMap[id]
      if (hero) MsgMgr.emit('OCCUPATIONSKILLCHANGE', hero)
    }
  })
}

/** The hero's own skill, or else the first of his occupation, if the player has it. */
function skillFor({ roleId, lv }: HeroRecord): number | undefined {
  const role = DBMgr.data.RoleDB[roleId]
  if (!role || !funOpen(Feature.OCCUPATION_SKILLS, false, lv)) return undefined
  const [own] = role.spOccupation
  const choice = own ? [own] : (DBMgr.occupationSkills[role.occupation] ?? []).map(({ id }) => id)
  return choice.find(id => owned()[id])
}

/**
 * The skill that a hero has from his occupation, at the level that its owner has reached: `skillID` 0 for a hero without
 * one, nothing where the owner lacks it.
 */
export function occupationSkill(
  hero: Num,
  heroes: ById<{ spSkillId: number }>,
  skills: Owned,
): (Pick<Row<'SkillDB'>, 'skillID'> & Partial<Row<'SkillDB'>>) | undefined {
  const row = DBMgr.data.OccupationSkillsDB[heroes[hero]?.spSkillId ?? 0]
  if (!row) return { skillID: 0 }
  const skill = skills[row.id]
  return skill && getSkillData(row.id, skill.lv)
}

/** The row of `SkillDB` for a level. */
export function realOccupationSkillid(skill: Num, level: number): number {
  return (DBMgr.data.OccupationSkillsDB[skill]?.skillID[0] ?? 0) - 1 + level
}

export function getSkillData(skill: Num, level: number): Row<'SkillDB'> | undefined {
  return DBMgr.data.SkillDB[realOccupationSkillid(skill, level)]
}

export function isOccupationSkillLock(skill: Num): boolean {
  return !owned()[skill]
}

/** Whether the player has all heroes that it takes to learn a skill. */
export function isOccupationSkillCanUnlock(skill: Num): boolean {
  const { heroMap } = UserModel.instance.info
  const row = DBMgr.data.OccupationSkillsDB[skill]
  return isOccupationSkillLock(skill) && (row?.unlockHero.every(hero => heroMap[hero]) ?? false)
}

/** Whether there is another level above the player's. */
function hasNextLevel(skill: Num, level: number): boolean {
  const next = realOccupationSkillid(skill, level + 1)
  return DBMgr.data.OccupationSkillsDB[skill]?.levelupskillID.includes(next) ?? false
}

export function isOccupationSkillLvFull(skill: Num): boolean {
  const known = owned()[skill]
  return known !== undefined && !hasNextLevel(skill, known.lv)
}

export function isOccupationSkillCanUp(skill: Num): boolean {
  const known = owned()[skill]
  if (!known || !hasNextLevel(skill, known.lv)) return false
  const row = DBMgr.row('OccupationSkillsUpDB', realOccupationSkillid(skill, known.lv))
  return row !== undefined && TipMgr.checkItems(row.consume, false)
}
