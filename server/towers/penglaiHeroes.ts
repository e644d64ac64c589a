/*
 * Makes up an expedition hero from the tables alone: his level decides stars and order,
 * `robotSheet` works out the stats, and `strength` then scales four of them.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { ExpeditionHero } from '#model/scene/modes.ts'
import { robotSheet } from '#server/kit.ts'

/**
 * Level 47 adds floor(47 / 15) = 3 stars to the initial ones, up to `maxStar`.
 */
const LEVELS_PER_STAR = 15
const NO_ORNAMENTS = '{"oSkillMap":{}}'

/** A hero of the expedition whom nobody owns; `strength` multiplies what he has at his level. */
export function penglaiHero(roleId: number, level: number, strength: number): ExpeditionHero {
  const { InitialStar = 1, maxStar = 1, occupation = 1 } = DBMgr.data.RoleDB[roleId] ?? {}
  const talent = Object.values(DBMgr.data.OccupationSkillsDB).find(one => one.occupation === occupation)
  let roleOrder = 0
  // Stops at the first order whose limit reaches the level; a missing row counts as reaching it.
  while ((DBMgr.orderUp(roleId, roleOrder)?.gradeUpperLimit ?? level) < level) roleOrder++
  const sheet = robotSheet({
    roleId,
    roleGrade: level,
    roleGrade2: level,
    Stars: Math.min(maxStar, InitialStar + Math.floor(level / LEVELS_PER_STAR)),
    roleOrder,
    skillId: talent?.id ?? 0,
    weaponGrade: 0,
    weaponStarID: 0,
    weaponOrder: 0,
    fightingCapacity: 0,
  })
  // Whatever stays in `others` isn't scaled.
  const { hp, atk, physicsDef, magicDef, ...others } = sheet
  const scaled = { initHp: hp, atk, physicsDef, magicDef }
  const stronger = Object.entries(scaled).map(([name, value]) => [name, Math.round(value * strength)])
  return { ...others, ...Object.fromEntries(stronger), equipInfo: NO_ORNAMENTS }
}
