import type { Chapter } from './chapter.ts'
import { buzhou } from './chapters/buzhou.ts'
import { eastSea } from './chapters/eastSea.ts'
import { kunlun } from './chapters/kunlun.ts'
import { qingqiu } from './chapters/qingqiu.ts'
import { tenSuns } from './chapters/tenSuns.ts'
import { youdu } from './chapters/youdu.ts'
import type { Monster } from './monster.ts'

/** The main line, from chapter 1 on. */
export const chapters: readonly Chapter[] = [tenSuns, qingqiu, eastSea, kunlun, youdu, buzhou]

/** Whom a chapter's waves hold, in the order in which the player meets them. */
export const monstersOf = ({ checkpoints }: Pick<Chapter, 'checkpoints'>): Monster[] => [
  ...new Set(checkpoints.flatMap(({ waves }) => waves.flatMap(wave => wave.monsters))),
]

export const monsters: readonly Monster[] = [...new Set(chapters.flatMap(monstersOf))]
