import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroRecord, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { defineFeature, ensure, entries, giveHero, grantFragments, owned, share, whole } from '#server/kit.ts'

/** `type` of the occupation skills that belong to single heroes. */
const OWN_SKILL = 4

export default defineFeature({
  messages: {
    10213: ({ info }, { heroId, spSkillId }) => ({ hero: takeSkill(info, heroId, spSkillId) }),
    10221({ info }, { heroToSpMap }) {
      for (const [hero, skill] of entries(heroToSpMap, whole)) takeSkill(info, hero, skill)
    },
  },
  items: {
    [ItemTypeEnums.ROLE](player, card) {
      const roleId = DBMgr.heroItemIdToRoleId(card.id)
      const isNew = !player.info.heroMap[roleId]
      const result = isNew ? giveHero(player.info, roleId) : { additemNumMap: grantFragments(player, card.id) }
      share(player, 'addHeroRetList', { roleId, ...result })
    },
  },
})

/** A hero takes one of the player's skills: his own, if he has one, else any of his occupation. */
function takeSkill(info: LoginAdditionInfo, heroId: unknown, skillId: unknown): HeroRecord {
  const hero = owned(info.heroMap, heroId)
  const skill = owned(info.occupSkillMap, skillId)
  const { spOccupation = [], occupation } = DBMgr.data.RoleDB[hero.roleId] ?? {}
  const row = DBMgr.data.OccupationSkillsDB[skill.id]
  const fits = spOccupation.length
    ? spOccupation.includes(skill.id)
    : row?.occupation === occupation && row?.type !== OWN_SKILL
  ensure(fits, '职业不符')
  hero.spSkillId = skill.id
  return hero
}
