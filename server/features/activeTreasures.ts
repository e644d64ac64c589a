/*
 * Lets players assemble treasures from fragments, raise the level that all their treasures share,
 * and add stars to single ones. Each message checks the feature lock and the limits first, then
 * pays, and only then changes the player's info. Treasure cards take another way in: they give the
 * treasure itself, or fragments if it is already owned.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { starUpCost } from '#modules/activeGuBao/ActiveGuBaoModel.ts'
import {
  defineFeature,
  ensure,
  ensureUnlocked,
  grantFragments,
  grantKind,
  owned,
  pay,
  row,
  share,
} from '#server/kit.ts'

const GROWN = { level: 8, treasuresLeft: 3 }

export default defineFeature({
  messages: {
    14802(player, ask) {
      ensureUnlocked(player, Feature.ACTIVE_TREASURES)
      const { id, debrisId, synthesisNum } = row('ActiveGubaoDB', ask.id)
      ensure(!player.info.activeGubaoMap[id], '已拥有该神器')
      pay(player, [[debrisId, synthesisNum]])
      player.info.activeGubaoMap[id] = { id, star: 1 }
    },
    14803(player) {
      ensureUnlocked(player, Feature.ACTIVE_TREASURES)
      // A player without a level counts as 0 and buys row 1; at level 8 he buys row 9. A missing
      // row means that the top is reached.
      const next = DBMgr.data.ActiveGubaoLvUpDB[(player.info.activeGubaoLv ?? 0) + 1]
      ensure(next, '神器已满级')
      pay(player, next.consumeItemsID)
      player.info.activeGubaoLv = next.id
      return { lv: next.id }
    },
    14804(player, { id }) {
      ensureUnlocked(player, Feature.ACTIVE_TREASURES)
      const addActiveGubao = owned(player.info.activeGubaoMap, id)
      const cost = starUpCost(addActiveGubao)
      ensure(cost, '神器已满星')
      pay(player, cost)
      addActiveGubao.star++
      return { addActiveGubao }
    },
  },
  items: {
    [ItemTypeEnums.ACTIVE_TREASURE](player, card) {
      const { id } = row('ActiveGubaoDB', card.param[0])
      const { activeGubaoMap } = player.info
      // Stays undefined for a duplicate, and the shared result then carries the id without a new
      // treasure.
      const addActiveGubao = activeGubaoMap[id] ? undefined : { id, star: 1 }
      if (addActiveGubao) activeGubaoMap[id] = addActiveGubao
      else grantFragments(player, card.id)
      share(player, 'addActiveGubaoResultList', { id, addActiveGubao })
    },
  },
  grow(player) {
    grantKind(player, ItemTypeEnums.ACTIVE_TREASURE, GROWN.treasuresLeft)
    player.info.activeGubaoLv = GROWN.level
  },
})
