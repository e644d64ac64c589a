/*
 * Adds painting ids to the player's paintingActivaList by two routes. Monster entries are recorded
 * in bulk and give nothing, while a single painting needs its checkpoint passed and pays its
 * reward on the one claim allowed.
 */
import { GameEnum } from '#enums/GameEnum.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { claimOnce, defineFeature, ensure, grant, ids, type Player, row } from '#server/kit.ts'

const monsterEntries = () =>
  (DBMgr.PaintingMap[GameEnum.huiJuanEnum.monsterMagazine] ?? []).map(({ paintId }) => paintId)

function recordMonsters({ info }: Player, entries: readonly number[]): void {
  const known = monsterEntries()
  for (const id of entries) {
    ensure(known.includes(id), '没有这幅画卷')
    // An id that is already listed is passed over, so repeating a request or sending an id twice
    // leaves no duplicates.
    if (!info.paintingActivaList.includes(id)) info.paintingActivaList.push(id)
  }
}

export default defineFeature({
  messages: {
    12101(player, ask) {
      if (ask.id === undefined) {
        recordMonsters(player, ids(ask.idList))
        return {}
      }
      const part = row('PaintingDB', ask.id)
      ensure(part.paintingID > 0, '没有这幅画卷')
      ensure(player.info.mainLineInfoResult.maxCheckpointId >= part.conditions, '请先通关对应的关卡')
      claimOnce(player.info.paintingActivaList, part.id)
      return grant(player, part.reward)
    },
  },

  /** The last few monsters are still to be met. */
  grow: player => recordMonsters(player, monsterEntries().slice(0, -2)),
})
