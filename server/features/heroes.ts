/*
 * Gives heroes, puts them among the main heroes and hands out secret skills. Changes to
 * mainHeroList are followed by shareLevels. When a hero from outside the list replaces a main one,
 * inherit first trades levels, weapon levels, equipment and ornaments between the two. These steps
 * change player.info in place, so their order matters.
 */
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroRecord, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { MAIN_HERO_COUNT } from '#modules/hero/levelRules.ts'
import { isExclusive, secretSkillCost, topLevelOf } from '#modules/herolist/secretSkills.ts'
import {
  allHeroIds,
  defineFeature,
  ensure,
  entries,
  giveHero,
  grantFragments,
  owned,
  pay,
  row,
  share,
  shareLevels,
  whole,
} from '#server/kit.ts'

export default defineFeature({
  messages: {
    10214(player, { heroId }) {
      const { id, debrisItemsID, synthesisNum } = row('RoleDB', heroId)
      ensure(allHeroIds().includes(id), '无法合成')
      ensure(!player.info.heroMap[id], '已拥有该英雄')
      // Properties are evaluated in order, so a payment that throws does so before the hero is
      // given.
      return { ...pay(player, [[debrisItemsID, synthesisNum]]), addHeroResult: giveHero(player.info, id) }
    },
    10216({ info }, { heroId }) {
      const { roleId } = owned(info.heroMap, heroId)
      const mainHeroList = info.mainHeroList ?? []
      ensure(!mainHeroList.includes(roleId), '已经是主力了')
      ensure(mainHeroList.length < MAIN_HERO_COUNT, '主力已满')
      info.mainHeroList = [...mainHeroList, roleId]
      shareLevels(info)
      return { mainHeroList: info.mainHeroList }
    },
    10217({ info }, { heroId, oldHeroId }) {
      const hero = owned(info.heroMap, heroId)
      const old = owned(info.heroMap, oldHeroId)
      const mainHeroList = info.mainHeroList ?? []
      ensure(hero !== old && mainHeroList.includes(old.roleId), '只能替换另一位主力')
      // two main heroes only change places
      if (!mainHeroList.includes(hero.roleId)) inherit(info, hero, old)
      // From [A, B, C], replacing B with D gives [A, D, C], and replacing B with C gives [A, C,
      // B].
      info.mainHeroList = mainHeroList.map(id =>
        id === old.roleId ? hero.roleId : id === hero.roleId ? old.roleId : id,
      )
      shareLevels(info)
    },
    10213: ({ info }, { heroId, spSkillId }) => ({ hero: takeSkill(info, heroId, spSkillId) }),
    10221({ info }, { heroToSpMap }) {
      // Pairs are applied one after another; one that doesn't fit throws, and the later ones
      // aren't reached.
      for (const [hero, skill] of entries(heroToSpMap, whole)) takeSkill(info, hero, skill)
    },
    11201(player, ask) {
      const { heroMap, occupSkillMap } = player.info
      const skill = row('OccupationSkillsDB', ask.id)
      // 0 means not unlocked. Going from 0 to 1 asks for the heroes and costs nothing; from 1 on,
      // each step is paid at the cost for the present level.
      const level = occupSkillMap[skill.id]?.lv ?? 0
      ensure(level < topLevelOf(skill), '已满级')
      if (level) pay(player, secretSkillCost(skill, level))
      else
        ensure(
          skill.unlockHero.every(hero => heroMap[hero]),
          '尚未集齐所需英雄',
        )
      const occupationSkills = { id: skill.id, lv: level + 1 }
      occupSkillMap[skill.id] = occupationSkills
      return { occupationSkills }
    },
  },
  /** He knows the first secret skill of each occupation, and has the others to unlock. */
  grow({ info }) {
    for (const [first] of Object.values(DBMgr.occupationSkills)) {
      if (first) info.occupSkillMap[first.id] = { id: first.id, lv: 2 }
    }
  },
  items: {
    [ItemTypeEnums.ROLE](player, card) {
      const roleId = DBMgr.heroItemIdToRoleId(card.id)
      // Must be asked before giveHero adds him. A card of an owned hero turns into fragments
      // instead.
      const isNew = !player.info.heroMap[roleId]
      const result = isNew ? giveHero(player.info, roleId) : { additemNumMap: grantFragments(player, card.id) }
      share(player, 'addHeroRetList', { roleId, ...result })
    },
  },
})

/** A hero takes one of the player's skills: his own, if he has one, else any of his occupation. */
export function takeSkill(info: LoginAdditionInfo, heroId: unknown, skillId: unknown): HeroRecord {
  const hero = owned(info.heroMap, heroId)
  const skill = owned(info.occupSkillMap, skillId)
  const { spOccupation = [], occupation } = DBMgr.data.RoleDB[hero.roleId] ?? {}
  const secret = row('OccupationSkillsDB', skill.id)
  // spOccupation lists skill ids. With it empty, the occupation must match and exclusive skills
  // are refused.
  const fits = spOccupation.length
    ? spOccupation.includes(skill.id)
    : secret.occupation === occupation && !isExclusive(secret)
  ensure(fits, '职业不符')
  hero.spSkillId = skill.id
  return hero
}

/** A new main hero gets what was put into the old one. They trade, so that nothing is lost or doubled. */
function inherit(info: LoginAdditionInfo, heir: HeroRecord, old: HeroRecord): void {
  tradeLevels(heir, old)
  const { weaponMap, heroEquipMap, ornamentsMap } = info
  const [weapon, oldWeapon] = [weaponMap[heir.roleId], weaponMap[old.roleId]]
  // Both need a weapon, since there is no record to trade levels with otherwise.
  if (weapon && oldWeapon) tradeLevels(weapon, oldWeapon)

  // The copy keeps both old entries readable: the loop writes into heroEquipMap, and its second
  // pass would otherwise read what the first had put there.
  const worn = { ...heroEquipMap }
  const otherOf = new Map([
    [heir.roleId, old.roleId],
    [old.roleId, heir.roleId],
  ])
  for (const [heroId, other] of otherOf) {
    // Each piece carries its wearer's id, which has to change along with the key.
    const slots = Object.entries(worn[other] ?? {}).map(([slot, equip]) => [slot, { ...equip, heroId }])
    heroEquipMap[heroId] = Object.fromEntries(slots)
  }
  for (const ornament of Object.values(ornamentsMap)) {
    // Ornaments of other heroes aren't in the map and keep their owner.
    ornament.useHeroId = otherOf.get(ornament.useHeroId) ?? ornament.useHeroId
  }
}

type Levelled = Pick<HeroRecord, 'lv' | 'realmLv'>

function tradeLevels(heir: Levelled, old: Levelled): void {
  const { lv, realmLv } = heir
  // An heir at 60 against 50 changes nothing; at 30 against 50 the two trade. Equal levels go on,
  // so realmLv still changes places.
  if (lv > old.lv) return
  Object.assign(heir, { lv: old.lv, realmLv: old.realmLv })
  Object.assign(old, { lv, realmLv })
}
