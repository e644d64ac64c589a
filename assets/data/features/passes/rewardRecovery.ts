import type { RewardRecoveryRow } from '#db/RewardRecoveryDB.ts'
import { Feature } from '#enums/Feature.ts'
import { activity } from '../../activities.ts'

const Kind = { NORMAL: 1, ADVANCED: 2 } as const

export const recoveryActivity = activity(30_001, '奖励找回', {
  parameter1: 1,
  unlockId: Feature.WELFARE,
  sort: 99_999,
})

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

export const recoverableRewards: RewardRecoveryRow[] = features.flatMap(([type, ...ids]) =>
  ids.map((functionID, index) => ({ id: 57_100 + 20 * (type - 1) + index, type, functionID })),
)
