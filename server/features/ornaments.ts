import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { defineFeature, grantKind, owned, type Player, pickSome, row, share } from '#server/kit.ts'

export default defineFeature({
  messages: {
    11809: (player, { id }) => lock(player, id, true),
    11810: (player, { id }) => lock(player, id, false),
  },
  items: {
    [ItemTypeEnums.ORNAMEMT](player, item) {
      const { id: configId, quality, skillQuantity } = row('ornamentsDB', item.param[0])
      const skills = Object.values(DBMgr.data.ornamentsSkillDB).filter(({ Grade }) => Grade === quality)
      const skillList = pickSome(skills, skillQuantity)
        .map(({ id }) => id)
        .join(',')
      const ornament = { id: player.nextId(), configId, useHeroId: 0, skillList, isLock: false }
      player.info.ornamentsMap[ornament.id] = ornament
      share(player, 'addOrnamentsList', ornament)
    },
  },
  grow: player => grantKind(player, ItemTypeEnums.ORNAMEMT),
})

/** A locked ornament can't be used up. */
function lock({ info }: Player, id: unknown, isLock: boolean) {
  return { ornaments: Object.assign(owned(info.ornamentsMap, id), { isLock }) }
}
