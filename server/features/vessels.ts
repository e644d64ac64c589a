import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { AFFIX_POSITIONS, storeVessel, topLevel, VESSEL_TYPES } from '#modules/minghun/vesselRules.ts'
import { between, defineFeature, grantKind, owned, pickSome } from '#server/kit.ts'
import { askedVessel } from '#server/vessels.ts'

/** A piece and each of its affixes have between so much and all of the table's value, in ten-thousandths. */
const ROLL = [6000, 10_000] as const
/** Of a grown player's first hero: the first vessel is full, the others have this level. */
const GROWN_LEVEL = 4

export default defineFeature({
  messages: {
    10503(player, ask) {
      const vessel = askedVessel(player, ask)
      const itemEquip = owned(player.info.itemEquipMap, vessel.equipId, '尚未融合魂玉')
      itemEquip.useHeroId = 0
      return { heroSoul: storeVessel(player.info, { ...vessel, equipId: 0 }), itemEquip }
    },
  },
  items: {
    [ItemTypeEnums.VESSEL_PIECE](player, item) {
      const id = player.nextId()
      const affixes = pickSome(
        Object.values(DBMgr.data.SoulAffixDB),
        Math.min(item.quality - 1, AFFIX_POSITIONS.length),
      )
      player.info.itemEquipMap[id] = { id, itemId: item.id, rRange: between(...ROLL), useHeroId: 0 }
      player.info.itemEquipAffixMap[id] = Object.fromEntries(
        affixes.map((affix, index) => [index + 1, { affixId: affix.id, rRange: between(...ROLL) }]),
      )
    },
  },
  grow(player) {
    const [hero] = Object.values(player.info.heroMap)
    if (!hero || player.info.heroVesselMap?.[hero.roleId]) return
    grantKind(player, ItemTypeEnums.VESSEL_PIECE)
    for (const type of VESSEL_TYPES) {
      const lv = type === VESSEL_TYPES[0] ? topLevel(type) : GROWN_LEVEL
      storeVessel(player.info, { heroId: hero.roleId, type, lv, equipId: 0 })
    }
  },
})
