import { DBMgr } from '#managers/DBMgr.ts'
import { EQUIPMENT_SLOTS } from '#model/equipSlots.ts'
import type { EquipSlotRecord, HeroRecord } from '#model/LoginSnapshot.ts'
import { equipRowOf } from '#modules/hero/equipment.ts'
import {
  countOf,
  defineFeature,
  ensure,
  ensureUnlocked,
  Goal,
  ids,
  isUnlocked,
  optional,
  owned,
  type Player,
  progress,
  setCount,
  slotOf,
  whole,
} from '#server/kit.ts'

/** A grown player's main heroes wear pieces of this quality in their first slots; better ones wait in the bag. */
const GROWN = { quality: 3, slots: 4 }

export default defineFeature({
  messages: {
    10505(player, { heroId, itemIdList }) {
      const hero = owned(player.info.heroMap, heroId)
      ensure(player.info.mainHeroList?.includes(hero.roleId), '成为主力才能穿戴装备')
      const pieces = ids(itemIdList, EQUIPMENT_SLOTS.length).map(item => {
        const slot = EQUIPMENT_SLOTS.find(({ type }) => type === equipRowOf(item)?.type)
        ensure(slot && countOf(player, item) > 0, '没有这件装备')
        return { item, ...slot }
      })
      // one key asks for locked slots too: they are left out, unless there is nothing else
      const fitting = pieces.filter(({ feature }) => isUnlocked(player, feature, hero))
      ensure(pieces[0], '没有这件装备')
      if (!fitting.length) ensureUnlocked(player, pieces[0].feature, hero)
      const updateHeroEquipList = fitting.map(({ type, item }) => exchange(player, hero, type, item))
      progress(player, Goal.EQUIPMENT_WORN, fitting.length)
      return { itemNumMap: player.itemNumMap, updateHeroEquipList }
    },
    10504(player, ask) {
      const hero = owned(player.info.heroMap, ask.heroId)
      const only = optional(ask.type, whole)
      const slots = EQUIPMENT_SLOTS.filter(({ type }) => only === undefined || type === only)
      ensure(slots.length, '没有这个部位')
      const updateHeroEquipList = slots.map(({ type }) => exchange(player, hero, type, 0))
      return { itemNumMap: player.itemNumMap, updateHeroEquipList }
    },
  },
  grow({ info }) {
    const pieces = Object.values(DBMgr.data.EquipDB).filter(({ quality }) => quality === GROWN.quality)
    for (const hero of info.mainHeroList ?? []) {
      for (const { id, type } of pieces.slice(0, GROWN.slots)) {
        slotOf(info, hero, type).itemId ||= DBMgr.equipItem[id]?.id ?? 0
      }
    }
  },
})

/** Trades what a slot holds for an item of the bag, or for nothing. No task counts that as spending or gaining. */
function exchange(player: Player, { roleId }: HeroRecord, type: number, item: number): EquipSlotRecord {
  const slot = slotOf(player.info, roleId, type)
  if (slot.itemId) setCount(player, slot.itemId, countOf(player, slot.itemId) + 1)
  if (item) setCount(player, item, countOf(player, item) - 1)
  slot.itemId = item
  return slot
}
