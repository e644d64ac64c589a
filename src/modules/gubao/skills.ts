import { TreasureKind } from '#enums/TreasureKind.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { int, num } from '#utils/num.ts'
import { GubaoModel } from './GubaoModel.ts'

export interface SkillTexts {
  description: string
  /** How often its condition was met; only for a skill that has one. */
  progress?: string
  /** What that has brought so far; only while the player owns the treasure. */
  bonus?: string
}

/** What the windows say of a treasure's skill at a star. */
export function skillAt(treasure: Row<'GubaoDB'>, star: number): SkillTexts {
  const id = treasure.skill + (treasure.type === TreasureKind.SPECIAL ? 0 : star - 1)
  if (treasure.type === TreasureKind.SUPREME) return { description: GubaoModel.getZhibaoSkill(id)?.skillDes ?? '' }
  const skill = GubaoModel.getGubaoSkill(id)
  const description = skill?.describe ?? ''
  if (treasure.type !== TreasureKind.ANCIENT || !skill?.conditionParameter.length) return { description }

  const { gubaoMap, gubaoSkillMap } = UserModel.instance
  const isOwned = gubaoMap[treasure.id] !== undefined
  const times = isOwned ? (gubaoSkillMap[id]?.effectNum ?? 0) : 0
  const progress = `${DBMgr.getLang(1360 /* 生效次数 */)}：${times}/${skill.effectFrequency}`
  const [key, value] = skill.attributeParameter[0] ?? []
  if (!isOwned || !key) return { description, progress }
  const gained = `${AttMgr.attName[key]}+${AttMgr.formatValue(key, int(value) * times)}`
  return { description, progress, bonus: `${DBMgr.getLang(1503 /* 累计加成 */)}：${gained}` }
}

/** The skill of an ancient treasure at a star, with what the next star adds to it. */
export function skillWithRise(treasure: Row<'GubaoDB'>, star: number): string {
  const now = GubaoModel.getGubaoSkill(treasure.skill + star - 1)
  const [key, next] = GubaoModel.getGubaoSkill(treasure.skill + star)?.attributeParameter[0] ?? []
  if (!now || !key) return skillAt(treasure, star).description
  const rise = num(next) - num(now.attributeParameter[0]?.[1])
  return DBMgr.formatContent(now.describe2, [AttMgr.formatValue(key, rise)])
}
