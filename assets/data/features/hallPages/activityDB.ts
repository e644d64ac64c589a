/*
 * Lists the pages of the activity hall with their order, the feature that unlocks them and their
 * length in days. `page` puts each one into the hall's group and leaves the rest to `activity`.
 */
import type { ActivityRow } from '#db/activityDB.ts'
import { Circulate } from '#enums/Circulate.ts'
import { Feature } from '#enums/Feature.ts'
import { activity } from '../../activities.ts'

const HALL_GROUP = 2

/**
 * `more` is spread last, so it can override the values before it. 3001 and 3002 share `circulate`
 * and differ by stage, as do 17001 and 17002.
 */
const page = (
  id: number,
  name: string,
  sort: number,
  unlockId: number,
  days: number,
  more: Partial<ActivityRow> = {},
) => activity(id, name, { parameter1: HALL_GROUP, sort, unlockId, days, ...more })

/** Tower and combat power have two sets of targets, which take turns: who has reached the first finds new ones. */
export const rows: ActivityRow[] = [
  page(3001, '归墟争锋', 10, Feature.TOWER_EVENT, 14, { circulate: Circulate.TOWER_EVENT }),
  page(3002, '归墟争锋', 10, Feature.TOWER_EVENT, 14, { circulate: Circulate.TOWER_EVENT, stage: 2 }),
  page(17001, '战力突破', 20, Feature.ACTIVITY_HALL, 14, { circulate: Circulate.POWER_EVENT }),
  page(17002, '战力突破', 20, Feature.ACTIVITY_HALL, 14, { circulate: Circulate.POWER_EVENT, stage: 2 }),
  page(5001, '群英汇聚', 30, Feature.HERO_COLLECTION, 14),
  page(21001, '限时求仙', 40, Feature.SUMMON_ACTIVITY, 7),
  page(23001, '斗法盛会', 50, Feature.ARENA_EVENT, 7),
]
