import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import type { GubaoRecord } from '#model/LoginSnapshot.ts'
import { defineFeature, grantFragments, grantKind, type Player, row, share } from '#server/kit.ts'

export default defineFeature({
  items: {
    [ItemTypeEnums.GUBAO](player, card) {
      const { id } = row('GubaoDB', card.param[0])
      const addGubao = hasTreasure(player, id) ? undefined : giveTreasure(player, id)
      if (!addGubao) grantFragments(player, card.id)
      share(player, 'addGubaoResultList', { id, addGubao })
    },
  },
  grow(player) {
    grantKind(player, ItemTypeEnums.GUBAO, 1)
  },
})

/** Some treasures are held for a time only. */
function hasTreasure({ info, now }: Player, id: number): boolean {
  const held = info.gubaoMap[id]
  return held !== undefined && (!held.expireTime || held.expireTime > now)
}

function giveTreasure({ info, now }: Player, id: number): GubaoRecord {
  const { time } = row('GubaoDB', id)
  info.gubaoMap[id] = { id, lv: 0, starLv: 1, expireTime: time ? now + time * SECOND_MS : undefined }
  return info.gubaoMap[id]
}
