import { DBMgr } from '#managers/DBMgr.ts'
import { awakeningOf } from '#modules/minghun/vesselRules.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import type { ById } from '../LoginSnapshot.ts'
import { UserModel } from '../UserModel.ts'

/** A hero's soul slots, each with the id of an owned soul. */
type Slots = ById<{ itemId: number }> | undefined
type Souls = ById<{ itemId: number }>

/** Kind of a suite -> the slots that it takes. */
const kinds = { 1: [1, 2, 3, 4], 2: [5, 6] } as const
type Kind = keyof typeof kinds

export interface SoulSuite {
  suiteId: number
  /** That of its weakest soul. */
  quality: number
}

/** The suite that a hero's souls make; 0 without one. */
export function suiteSuiteInfo(slots: Slots, souls: Souls, kind: Kind): SoulSuite {
  const items = kinds[kind].map(slot => DBMgr.data.itemsDB[souls[slots?.[slot]?.itemId ?? 0]?.itemId ?? 0])
  const suiteId = num(items[0]?.param[1])
  if (!suiteId || items.some(item => num(item?.param[1]) !== suiteId)) return { suiteId: 0, quality: 0 }
  return { suiteId, quality: Math.min(...items.map(item => item?.quality ?? 0)) }
}

export function mySoulSuiteInfo(hero: Num, kind: Kind): SoulSuite {
  return suiteSuiteInfo(UserModel.instance.getHeroSoul(hero), UserModel.instance.soulMap, kind)
}

export function mySoulSuite2(hero: Num): number {
  return mySoulSuiteInfo(hero, 2).suiteId
}

export function soulSuite2SkillId(suite: Num, quality: number): number {
  return DBMgr.data.SoulSuiteDB[suite]?.suiteSkill[quality - 1] ?? 0
}

/** The skill that a suite of two slots gives in a fight. */
export function heroSoulSuite2Skill(slots: Slots, souls: Souls): number {
  const { suiteId, quality } = suiteSuiteInfo(slots, souls, 2)
  return soulSuite2SkillId(suiteId, quality)
}

export function mySoulSuite2Skill(hero: Num): number {
  return heroSoulSuite2Skill(UserModel.instance.getHeroSoul(hero), UserModel.instance.soulMap)
}

/** The awakening level of a hero's soul vessels, from 0 to 3. */
export function minghunlv(hero: number): number {
  return awakeningOf(UserModel.instance.info, hero)
}
