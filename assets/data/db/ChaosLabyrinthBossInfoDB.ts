import type { BossInfo } from '#modules/chaosLabyrinth/bossInfo.ts'
import { byId } from '../byId.ts'
import { labyrinthBosses } from '../features/bosses/monsters.ts'
import { bossInfoOf } from '../features/bosses/stages.ts'

/** What is known of a boss of the labyrinth; each row of a part is for four difficulties. */
export interface ChaosLabyrinthBossInfoRow extends BossInfo {
  id: number
  copy: number
}

const REMARKS = ['', '一名迷宫石卫挡在它前面。', '两名迷宫石卫挡在它前面。']

export const rows = byId(
  labyrinthBosses.flatMap((boss, part) =>
    REMARKS.map((remark, depth): ChaosLabyrinthBossInfoRow => ({ id: 10 * (part + 1) + depth, copy: part + 1, ...bossInfoOf(boss, remark) })),
  ),
)
