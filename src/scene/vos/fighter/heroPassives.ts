import { Feature } from '#enums/Feature.ts'
import { weaponSkills } from '#managers/att/skills.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { ORNAMENT_SLOTS } from '#model/equipSlots.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import type { FighterData } from '../FighterData.ts'
import type { RoleVo } from '../RoleVo.ts'

/** Ids that are absent or name no skill add nothing. */
export function addPassives(vo: RoleVo, ids: readonly (Num | undefined)[]): void {
  for (const id of ids) {
    const skill = DBMgr.data.SkillDB[id ?? 0]
    if (skill) vo.addPassive(skill)
  }
}

/** Registers all of a hero's passive skills. Lines of one kind fire in this order. */
export function addHeroPassives(vo: RoleVo, data: FighterData): void {
  addPassives(vo, data.maxworld?.Blessings ?? [])
  vo.playerPassive()
  vo.talent = SceneModel.funOpen(Feature.OCCUPATION_SKILLS, false, vo.lv, vo.star)
  addPassives(vo, [
    ...(data.passives ?? []).map(id => DBMgr.data.ExpeditionStrengthenDB[id]?.skillId),
    data.worldBossBuff,
    data.soulSuite,
    ...ornamentSkills(vo),
    ...(vo.weapon && vo.weapon.starLv > 0 ? weaponSkills(vo.weapon).toReversed() : []),
    vo.talent ? vo.talentskill : undefined,
    vo.xiaochuadd?.skillid,
    vo.zhongzuadd?.skillid,
    ...vo.baseData.professionbuff,
    ...(data.skills ?? []),
  ])
}

/** Of each type of skill on the two ornaments only the highest grade counts. */
function ornamentSkills({ heroEquip, ornamentMap }: RoleVo): number[] {
  const best = new Map<number, Row<'ornamentsSkillDB'>>()
  for (const slot of ORNAMENT_SLOTS) {
    const itemId = heroEquip?.[slot]?.itemId ?? 0
    const listed = itemId > 0 ? ornamentMap?.[itemId]?.skillList : undefined
    for (const id of listed?.split(',') ?? []) {
      const row = DBMgr.data.ornamentsSkillDB[id]
      if (row && row.Grade > (best.get(row.type)?.Grade ?? -Infinity)) best.set(row.type, row)
    }
  }
  return [...best.values()].map(row => row.skillId)
}
