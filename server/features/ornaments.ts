/*
 * Creates ornaments, puts them on heroes and recasts their skills. Wearing is recorded twice, as
 * `itemId` in the slot and `useHeroId` on the ornament, and `vacate` clears both sides together. A
 * recast doesn't touch the skills in use: its result waits in `recastingSkilList` until the player
 * adopts all of it or a single skill, and both ways end in `adopt`.
 */
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { ORNAMENT_SLOTS } from '#model/equipSlots.ts'
import type { EquipSlotRecord, LoginAdditionInfo, OrnamentRecord } from '#model/LoginSnapshot.ts'
import { type OrnamentSkill, recastsForChoice, skillListOf, skillsOf } from '#modules/hero/ornamentRules.ts'
import {
  defineFeature,
  ensure,
  grantKind,
  owned,
  type Player,
  pay,
  pick,
  pickSome,
  row,
  share,
  slotOf,
  whole,
} from '#server/kit.ts'

/** How often a recast brings each grade. No skill is better than its ornament. */
const GRADE_WEIGHTS: Readonly<Record<number, number>> = { 3: 5, 4: 3, 5: 2 }

export default defineFeature({
  messages: {
    11807({ info }, ask) {
      const slot = ornamentSlot(info, ask)
      const ornament = owned(info.ornamentsMap, ask.id)
      // The slot that the ornament sits in now, if it is worn. Otherwise it would stay listed
      // there after moving to another hero or place.
      const former = ORNAMENT_SLOTS.flatMap(type => info.heroEquipMap[ornament.useHeroId]?.[type] ?? []).filter(
        ({ itemId }) => itemId === ornament.id,
      )
      // Emptying sets `useHeroId` to 0, so it must happen before the new owner is written. If the
      // ornament is already in this slot, the slot is emptied twice, and the second time finds
      // nothing.
      const changed = [...former, slot].flatMap(one => vacate(info, one))
      slot.itemId = ornament.id
      ornament.useHeroId = slot.heroId
      // The sets drop repeats. Moving A from one slot into another that holds B gives A and B as
      // changed, then A once more.
      return { ornamentsList: [...new Set([...changed, ornament])], heroEquipList: [...new Set([...former, slot])] }
    },
    11808({ info }, ask) {
      const heroEquip = ornamentSlot(info, ask)
      return { ornamentsList: vacate(info, heroEquip), heroEquip }
    },
    11803(player, { id }) {
      const ornaments = owned(player.info.ornamentsMap, id)
      const kind = row('ornamentsDB', ornaments.configId)
      const { itemNumMap } = pay(player, kind.resetConsume)
      // Overwrites an earlier result that wasn't adopted, but the count of recasts keeps growing.
      ornaments.recastingSkilList = skillListOf(rollSkills(kind))
      ornaments.recastingNum = (ornaments.recastingNum ?? 0) + 1
      return { itemNumMap, ornaments }
    },
    11804({ info }, { id }) {
      const ornament = owned(info.ornamentsMap, id)
      // Taking the whole result leaves `recastingNum` as it is; it is choosing a single skill that
      // spends recasts.
      return adopt(ornament, skillsOf(ornament.recastingSkilList))
    },
    11805({ info }, ask) {
      const ornament = owned(info.ornamentsMap, ask.id)
      const location = whole(ask.location)
      // `location` is a place in the recast result, and below also the place to replace when no
      // type matches.
      const chosen = skillsOf(ornament.recastingSkilList)[location]
      const recastsLeft = (ornament.recastingNum ?? 0) - recastsForChoice()
      ensure(chosen, '请先洗练')
      ensure(recastsLeft >= 0, '洗练次数不足')
      // of two skills of one type only the better would count
      const skills = skillsOf(ornament.skillList)
      const sameType = skills.findIndex(({ type }) => type === chosen.type)
      // If the ornament has types A, B and C and the chosen skill at location 2 is of type A, it
      // replaces the one at 0. A new type D would replace the one at 2.
      skills.splice(sameType < 0 ? location : sameType, 1, chosen)
      ornament.recastingNum = recastsLeft
      return adopt(ornament, skills)
    },
    11809: (player, { id }) => lock(player, id, true),
    11810: (player, { id }) => lock(player, id, false),
  },
  items: {
    [ItemTypeEnums.ORNAMEMT](player, item) {
      const { id: configId, quality, skillQuantity } = row('ornamentsDB', item.param[0])
      // A new ornament gets skills of exactly its own quality, while a recast may also bring lower
      // grades.
      const skills = Object.values(DBMgr.data.ornamentsSkillDB).filter(({ Grade }) => Grade === quality)
      const skillList = skillListOf(pickSome(skills, skillQuantity))
      const unworked = { useHeroId: 0, isLock: false, recastingSkilList: '', recastingNum: 0 }
      const ornament = { id: player.nextId(), configId, skillList, ...unworked }
      player.info.ornamentsMap[ornament.id] = ornament
      share(player, 'addOrnamentsList', ornament)
    },
  },
  grow: player => grantKind(player, ItemTypeEnums.ORNAMEMT),
})

function ornamentSlot(info: LoginAdditionInfo, ask: { heroId?: unknown; type?: unknown }): EquipSlotRecord {
  // The check keeps ornaments out of slots for other equipment, which `slotOf` would be asked for
  // otherwise.
  const type = whole(ask.type)
  ensure(ORNAMENT_SLOTS.includes(type), '没有这个部位')
  return slotOf(info, owned(info.heroMap, ask.heroId).roleId, type)
}

/** Empties a slot, and answers the ornament that it held, if any. */
function vacate({ ornamentsMap }: LoginAdditionInfo, slot: EquipSlotRecord): OrnamentRecord[] {
  // An empty slot looks up id 0, which stands for no ornament, so nothing is changed but the slot
  // and the answer is an empty list.
  const ornament = ornamentsMap[slot.itemId ?? 0]
  slot.itemId = 0
  return ornament ? [Object.assign(ornament, { useHeroId: 0 })] : []
}

/** As many skills as the kind has places, no two of one type. */
function rollSkills({ quality, skillQuantity }: Row<'ornamentsDB'>): OrnamentSkill[] {
  const pool = Object.values(DBMgr.data.ornamentsSkillDB).filter(({ Grade }) => Grade <= quality)
  // Types are drawn first from a list without repeats, so a type with many skills is no likelier
  // than one with few, and none can come twice.
  const types = pickSome([...new Set(pool.map(({ type }) => type))], skillQuantity)
  // The grade is decided within each type. With one skill each of grades 3, 4 and 5 the weights 5,
  // 3 and 2 give 50, 30 and 20 percent; at quality 4 just the first two remain, as 5 to 3.
  return types.map(wanted => {
    const grades = pool.filter(({ type }) => type === wanted)
    return pick(grades, ({ Grade }) => GRADE_WEIGHTS[Grade] ?? 1)
  })
}

/** The ornament gets these skills, which uses up the result of its last recast. */
function adopt(ornament: OrnamentRecord, skills: readonly OrnamentSkill[]) {
  // Taking the whole result makes no check of its own, so this is what refuses it when no recast
  // is waiting.
  ensure(ornament.recastingSkilList, '请先洗练')
  return { ornaments: Object.assign(ornament, { skillList: skillListOf(skills), recastingSkilList: '' }) }
}

/** A locked ornament can't be used up. */
function lock({ info }: Player, id: unknown, isLock: boolean) {
  return { ornaments: Object.assign(owned(info.ornamentsMap, id), { isLock }) }
}
