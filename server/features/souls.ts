import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { defineFeature, grantKind, pick, share } from '#server/kit.ts'

/** `type` of the items that are souls. */
const SOUL = 26
const MAIN_ATTRIBUTES = ['hp', 'atk']

export default defineFeature({
  items: {
    [SOUL](player, item) {
      const soul: SoulRecord = {
        id: player.nextId(),
        itemId: item.id,
        attr: pick(MAIN_ATTRIBUTES),
        lv: 0,
        subAttrList: [],
        subAttrMap: {},
        initAttrNum: 0,
        resetSubAttrList: [],
        resetSubAttrMap: {},
        useHeroId: 0,
        lock: false,
      }
      player.info.soulMap[soul.id] = soul
      share(player, 'addSoulResultList', { soul })
    },
  },
  grow: player => grantKind(player, SOUL),
})
