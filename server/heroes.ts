import { CommonParamDB, OccupationSkillsDB, RoleDB } from '#db/index.ts'
import type { HeroRecord, HeroResult, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { isRecord } from '#utils/record.ts'
import { handlers } from './handlers.ts'
import { Refusal, whole } from './refusal.ts'

/** Kuafu, Jingwei and Nüjiao lead whoever else joins them. */
const FIRST = [1004, 1003, 1007]
const SOUL_SLOTS = 6
/** Occupation skills that belong to single heroes. */
const OWN = 4

export const heroes = handlers(
  {
    10213: ({ info }, { heroId, spSkillId }) => ({ hero: takeSkill(info, heroId, spSkillId) }),
    10221({ info }, { heroToSpMap }) {
      for (const [hero, skill] of Object.entries(isRecord(heroToSpMap) ? heroToSpMap : {})) takeSkill(info, hero, skill)
      return {}
    },
  },
  {
    enter({ info }) {
      if (info.mainHeroList?.length) return
      for (const id of FIRST) giveHero(info, id)
      info.mainHeroList = [...FIRST]
      for (const type of String(CommonParamDB.LINEUP_ID?.value).split('|')) {
        const team = { teamHeroIdList: FIRST.join(','), leaderHeroId: FIRST[0]!, gubaoId: 0, creaturId: 0 }
        info.teamMap[type] = { teamType: Number(type), ...team }
      }
    },
  },
)

/** A hero takes one of the player's skills: his own, if he has one, else any of his occupation. */
function takeSkill(info: LoginAdditionInfo, heroId: unknown, skillId: unknown): HeroRecord {
  const hero = info.heroMap[whole(heroId)]
  const skill = info.occupSkillMap[whole(skillId)]
  if (!hero || !skill) throw new Refusal('尚未拥有')
  const { spOccupation = [], occupation } = RoleDB[hero.roleId] ?? {}
  const row = OccupationSkillsDB[skill.id]
  const fits = spOccupation.length
    ? spOccupation.includes(skill.id)
    : row?.occupation === occupation && row?.type !== OWN
  if (!fits) throw new Refusal('职业不符')
  hero.spSkillId = skill.id
  return hero
}

/** A hero joins the player, with his artifact and the places for his gear. */
export function giveHero(info: LoginAdditionInfo, id: number): HeroResult {
  const role = RoleDB[id]
  if (!role || info.heroMap[id]) throw new Error(`Hero ${id} can't join`)
  const addHero = { roleId: id, heroId: id, lv: 1, realmLv: 0, starLv: role.InitialStar, spSkillId: 0 }
  const heroWeapon = role.weaponID.length ? { heroId: id, lv: 0, starLv: 0, realmLv: 0 } : undefined
  info.heroMap[id] = addHero
  if (heroWeapon) info.weaponMap[id] = heroWeapon
  info.heroEquipMap[id] = {}
  info.heroSoulMap[id] = {}
  for (let type = 1; type <= SOUL_SLOTS; type++) {
    info.heroSoulMap[id][type] = { heroId: id, type, itemId: 0, lv: 0, equipId: 0 }
  }
  return { addHero, heroWeapon, heroEquipList: [] }
}
