import type { Attribute } from '#db/AttritubeDB.ts'
import { shareFactor } from '#managers/att/power.ts'
import { weaponSkills } from '#managers/att/skills.ts'
import { type PointAttribute, pointsPower, skillPower } from '#managers/att/weights.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ExpeditionHero } from '#model/scene/modes.ts'
import { int } from '#utils/num.ts'
import { isRecord } from '#utils/record.ts'

/** The protocol names two attributes in its own way, and the estimate leaves two out. */
const NAMES: Readonly<Partial<Record<Attribute, string>>> = {
  hp: 'initHp',
  IgnoDef: 'ignoDef',
  salvageEffect: '',
  recoveryEffect: '',
}

/** The combat power of a hero of the expedition, from nothing but his record. */
export function expeditionPower(hero: ExpeditionHero): number {
  const own = new Map<string, unknown>(Object.entries(hero))
  const value = (key: Attribute | PointAttribute) => Number(own.get(NAMES[key] ?? key)) || 0
  const { roleId, starLv, weaponStarLv = 0, spSkillId = 0 } = hero
  const level = int(DBMgr.heroStarUp(roleId, starLv)?.skillLv[0], 1)
  const active = DBMgr.data.RoleDB[roleId]?.activeSkillLvGroupId.map(first => int(first) + level - 1) ?? []
  const weapon = weaponStarLv ? weaponSkills({ heroId: roleId, starLv: weaponStarLv }) : []
  const ornaments = ornamentSkills(hero.equipInfo).reduce(
    (sum, id) => sum + (DBMgr.data.ornamentsSkillDB[id]?.skillScore ?? 0),
    0,
  )
  return Math.floor(pointsPower(value) * shareFactor(value) + skillPower([...active, spSkillId, ...weapon]) + ornaments)
}

/** What isn't a proper text counts as no ornaments. */
function ornamentSkills(equipInfo = ''): number[] {
  try {
    const info: unknown = JSON.parse(equipInfo)
    const lists = isRecord(info) && isRecord(info.oSkillMap) ? Object.values(info.oSkillMap) : []
    return lists.flat().flatMap(id => (typeof id === 'number' || typeof id === 'string' ? int(id) : []))
  } catch {
    return []
  }
}
