import type { Node } from '#engine'
import type { Row } from '#model/db.ts'
import type { BossAdvice } from '../embattle/EmbattleOptions.ts'

/** A difficulty of the secret realm, with its monsters and their levels. */
export type RealmBossRecord = Row<'DaoYunSecretRealmRewardDB'> & { bossInfo: number[][]; daoyun: true }

declare module '#types' {
  interface Events {
    CHAOSLABYRINTHDIFFICULTY: [copyId: number]
    CHAOSLABYRINTHRANK: [copies: { param: Row<'ChaosLabyrinthCopyDB'>[] }]
    CHAOSLABYRINTHSPEEDRUNTIP: [offer: { doubleCount: number }]
    CHAOSLABYRINTHSPEEDRUNBEGIN: [runs: number]
    CHAOSLABYRINTHSUITETIP: [suites: { targetPosX: number; ids: readonly number[] }]
    CHAOSLABYRINTHDUALNUMCHANGE: []
    CHAOSLABYRINTHREDREFRESH: []
    CHAOSLABYRINTHBOSSINFOTIP: [boss: Row<'ChaosLabyrinthCopyRewardDB'> | RealmBossRecord]
    /** Explains a boss's tag; the node's marks hold `desc` and `posX`. */
    CHAOSLABYRINTHTAGTIP: [tag: Node]
    CHAOSLABYRINTHRECOMMENDTEAM: [advice: BossAdvice]
  }
}

declare module '#src/engine/marks.ts' {
  interface Marks {
    /** What a boss's tag means, and the x at which that is told. */
    desc?: string
    posX?: number
  }
}
