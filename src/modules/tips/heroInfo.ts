import type { Feature } from '#enums/Feature.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroInfo } from '#managers/tip/events.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num, sameId } from '#utils/num.ts'

// What a hero's record tells. Those of players, of made-up opponents and of single modes hold different things.

/** A record that names its hero always in the same way. */
export type Known = HeroInfo & { roleId: Num }

export function known(hero: HeroInfo): Known {
  return { ...hero, roleId: hero.roleId ?? hero.heroId ?? hero.id ?? 0 }
}

const attributes = ['hp', 'atk', 'physicsDef', 'magicDef'] as const
type Panel = Record<(typeof attributes)[number], Num>

/** Whether his record says by itself what the player's own heroes have elsewhere. */
export function isForeign({ uId, nodeId, escort }: HeroInfo): boolean {
  return !sameId(uId, UserModel.instance.uId) || !!nodeId || !!escort
}

/** His attributes: as the server sent them, or worked out. */
export function panel(hero: Known): Panel {
  const { roleId, starLv, lv, realmLv, weapon, atts, initHp = 0, hp = 0, atk = 0, physicsDef = 0, magicDef = 0 } = hero
  if (hero.nodeId) return { hp: initHp, atk, physicsDef, magicDef }
  if (hero.escort) return { hp, atk, physicsDef, magicDef }
  const own = !isForeign(hero) && UserModel.instance.info.heroMap[roleId]
  const read = (key: keyof Panel): Num => {
    if (hero.heroBaseAttr) return hero.heroBaseAttr[key] ?? 0
    if (own) return AttMgr.myHerePanelAtt(roleId, key)
    return AttMgr.panelAtt(key, roleId, starLv, lv || 1, realmLv, { weapon }) + num(atts?.[key])
  }
  return { hp: read('hp'), atk: read('atk'), physicsDef: read('physicsDef'), magicDef: read('magicDef') }
}

/** Levels of the card skill and of the first passive skill. */
export function skillLevels({ roleId, starLv = 0 }: Known): readonly [card: number, passive: number] {
  const levels = DBMgr.heroStarUp(roleId, starLv)?.skillLv ?? []
  return [int(levels[0], 1), int(levels[1], 1)]
}

/** Whether his level is high enough for the first passive skill, or for one from his occupation. */
export function isOpen(feature: Feature, { lv }: HeroInfo): boolean {
  return SceneModel.funOpen(feature, false, num(lv))
}

/** The skill that he has from his occupation, at its level. */
export function specialSkill(hero: Known): Row<'SkillDB'> | undefined {
  if (isForeign(hero)) {
    const id = hero.spSkillId || 0
    // made-up opponents name the level itself
    return SceneModel.getSkillData(id, num(hero.spSkillLv) || 1) ?? DBMgr.data.SkillDB[id]
  }
  const { heroMap, occupSkillMap } = UserModel.instance
  const { skillID = 0 } = SceneModel.occupationSkill(hero.roleId, heroMap, occupSkillMap) ?? {}
  return DBMgr.data.SkillDB[skillID]
}

/** The skills of his artifact's last form, and which of them it has by now. */
export function artifactSkills(hero: Known): { id: number; open: boolean }[] {
  const forms = DBMgr.data.RoleDB[hero.roleId]?.weaponID ?? []
  const skillsOf = (form = 0) => DBMgr.data.WeaponDB[form]?.SkillID ?? []
  const now = skillsOf(forms[artifactStar(hero)])
  return skillsOf(forms.at(-1)).map(id => ({ id, open: now.includes(id) }))
}

function artifactStar(hero: Known): number {
  if (hero.nodeId || hero.escort) return num(hero.weaponStarLv)
  if (!isForeign(hero)) return UserModel.instance.weaponMap[hero.roleId]?.starLv ?? 0
  return num(hero.uId) < 0 ? num(hero.weaponStarID) : (hero.weapon?.starLv ?? 0)
}
