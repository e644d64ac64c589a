import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { WorldExploreData } from '#modules/WorldMap/messages.ts'
import { defineFeature, isUnlocked, type Player } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    exploration: WorldExploreData
  }
}

/** A team comes with the stronghold that its row names. */
function unlockTeams({ notes, info }: Player): void {
  const taken = (info.maxShId ?? 1) - 1
  for (const { id, parameter } of Object.values(DBMgr.data.WorldTeamDB)) {
    if (parameter > taken) continue
    notes.exploration.exploreTeamMap[id] ??= { id, heroId1: 0, heroId2: 0, heroId3: 0, dispatch: false, addition: 0 }
  }
}

export default defineFeature({
  notes: {
    exploration: {
      exploreTeamMap: {},
      heroIdToIdMap: {},
      exploreEventMap: {},
      dispatchTypeToValueMap: {},
      earningeItemMap: {},
      onHookTime: 0,
      lastCalculateTime: 0,
    },
  },

  messages: {
    13511(player) {
      if (isUnlocked(player, Feature.WORLD_MAP)) unlockTeams(player)
      return player.notes.exploration
    },
  },
})
