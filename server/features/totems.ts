/*
 * Raises the totem level of a race and lights single holes in a hero's totem. Both handlers run
 * their checks first, then pay, and write the new state only after that.
 */
import { Feature } from '#enums/Feature.ts'
import { allowedLead, levelsOf, runsTooFarAhead } from '#modules/RaceTotem/rules.ts'
import { missingFor } from '#modules/totem/rules.ts'
import { defineFeature, ensure, ensureUnlocked, owned, pay, row } from '#server/kit.ts'

export default defineFeature({
  messages: {
    14210(player, { raceId }) {
      ensureUnlocked(player, Feature.RACE_TOTEMS)
      const race = row('RaceTotemDB', raceId).id
      const { raceLvMap = {} } = player.info
      const level = raceLvMap[race] ?? 0
      // The level doubles as an index: at level 2 the slice starts with entry 2, whose cost is
      // paid, and entry 3 must exist for the rise to be possible.
      const [current, next] = levelsOf(race).slice(level)
      ensure(current && next, '图腾已满级')
      ensure(!runsTooFarAhead(raceLvMap, level + 1), `各族图腾等级相差不能超过${allowedLead()}级`)
      pay(player, current.consumeItemsID)
      player.info.raceLvMap = { ...raceLvMap, [race]: level + 1 }
    },
    10209(player, { heroId, totemsUpId }) {
      const { heroMap, heroTotemsUpMap } = player.info
      const { id, totemsId } = row('RoleDB', owned(heroMap, heroId).roleId)
      const hole = row('TotemsUpDB', totemsUpId)
      const lit = heroTotemsUpMap[id] ?? {}
      ensure(totemsId?.includes(hole.totemsID), '这不是该英雄的图腾')
      ensure(!lit[hole.ID], '已经点亮')
      ensure(!missingFor(hole, lit).length, '需要先点亮前置星位')
      const heroTotemsUp = { totemsUpId: hole.ID }
      // Lit holes are filed under the `RoleDB` id, not under the sent `heroId`.
      heroTotemsUpMap[id] = { ...lit, [hole.ID]: heroTotemsUp }
      return { ...pay(player, hole.materialScience), heroTotemsUp }
    },
  },
  grow({ info }) {
    info.raceLvMap = { 1: 4, 3: 5, 4: 3, 5: 2, 6: 2 }
  },
})
