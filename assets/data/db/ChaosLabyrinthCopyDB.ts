import { Feature } from '#enums/Feature.ts'
import type { Links, Pair, Rows } from '#model/db.ts'
import { suitesOf } from '../features/bosses/labyrinth.ts'
import { labyrinthBosses } from '../features/bosses/monsters.ts'

/** A part of the labyrinth. */
export interface ChaosLabyrinthCopyRow {
  copyId: number
  copyName: string
  /** The feature that opens it. */
  unlock: number
  /** The stars that each box takes, and what is in it. */
  starTarget: number[]
  reward: Pair[]
  /** The suites of souls that fall in it. */
  rewardPreview: number[]
  /** The boss's figure, its scale in ten-thousandths, and its place. */
  actorBoss: string
  proportion: number
  deviation: [x: number, y: number]
  /** Frames of "ui/ChaosLabyrinth". */
  bossNamePicture: string
  copyNameWheel: string
  bossName: string
}

export const links: Links<ChaosLabyrinthCopyRow> = { unlock: 'FunctionUnlockDB', reward: 'pairs', rewardPreview: 'SoulSuiteDB' }

export const rows: Rows<ChaosLabyrinthCopyRow> = Object.fromEntries(
  labyrinthBosses.map(({ key, name }, part): [number, ChaosLabyrinthCopyRow] => {
    const copyId = part + 1
    return [copyId, {
      copyId,
      copyName: `${name.slice(0, 2)}之窟`,
      unlock: part ? 53_000 + copyId : Feature.CHAOS_LABYRINTH,
      starTarget: [6, 12, 18, 24, 30, 36],
      reward: [[166, 40], [164, 10], [165, 2], [167, 40], [5, 5], [168, 40]],
      rewardPreview: suitesOf(copyId),
      actorBoss: key, proportion: 11_500, deviation: [-10, -130],
      bossNamePicture: `wz_hdmk_shouling${copyId}`, copyNameWheel: `wz_hdmk_fuben${copyId}_`, bossName: name,
    }]
  }),
)
