/*
 * Answers how far a player has come towards goals that describe a state, reading the value afresh
 * instead of counting events.
 */
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { defineFeature, Goal, type Player, powerOf } from '#server/kit.ts'

/**
 * A `least` of 0 is treated as 1, and a missing field as 0. With levels 5, 3 and none, `least` 0
 * gives 2 heroes and `least` 4 gives 1.
 */
const heroesWith = (field: keyof HeroRecord) => (player: Player, least: number) =>
  Object.values(player.info.heroMap).filter(hero => (hero[field] ?? 0) >= (least || 1)).length

/** The states that tasks ask for, as far as the login snapshot holds them. */
export default defineFeature({
  measures: {
    [Goal.LEVEL]: ({ info }) => info.baseInfo.userLv,
    [Goal.CHECKPOINT]: ({ info }) => info.mainLineInfoResult.maxCheckpointId,
    [Goal.GUIXU_FLOOR]: ({ info }) => info.maxStorey,
    [Goal.HEROES]: ({ info }) => Object.keys(info.heroMap).length,
    [Goal.HEROES_OF_ORDER]: heroesWith('realmLv'),
    [Goal.HEROES_OF_LEVEL]: heroesWith('lv'),
    [Goal.HEROES_OF_STARS]: heroesWith('starLv'),
    [Goal.POWER]: ({ record }) => powerOf(record),
    [Goal.TREASURES]: ({ info }) => Object.keys(info.gubaoMap).length,
    [Goal.CREATURES]: ({ info }) => Object.keys(info.creaturMap ?? {}).length,
  },
})
