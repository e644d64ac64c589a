/*
 * Lists the features whose missed rewards can be recovered, once per kind of recovery; a feature
 * may stand under both kinds.
 */
import type { RewardRecoveryRow } from '#db/RewardRecoveryDB.ts'
import { Feature } from '#enums/Feature.ts'

const Kind = { NORMAL: 1, ADVANCED: 2 } as const

const features: [kind: number, ...features: number[]][] = [
  [
    Kind.NORMAL,
    Feature.QUICK_BATTLE,
    Feature.DISPATCH,
    Feature.ARENA,
    Feature.GUIXU,
    Feature.DAILY_DUNGEONS,
    Feature.CHAOS_LABYRINTH,
  ],
  [Kind.ADVANCED, Feature.ARENA, Feature.DAILY_DUNGEONS, Feature.CHAOS_LABYRINTH, Feature.WORLD_BOSS],
]

/**
 * Each kind has twenty ids: normal from 57_100, advanced from 57_120, so WORLD_BOSS is 57_123.
 */
export const recoverableRewards: RewardRecoveryRow[] = features.flatMap(([type, ...ids]) =>
  ids.map((functionID, index) => ({ id: 57_100 + 20 * (type - 1) + index, type, functionID })),
)
