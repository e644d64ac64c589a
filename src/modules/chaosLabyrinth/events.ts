import type { Node } from '#engine'
import type { Row } from '#model/db.ts'
import type { BossAdvice } from '../embattle/EmbattleOptions.ts'

declare module '#types' {
  interface Events {
    CHAOSLABYRINTHBOSSINFOTIP: [boss: Row<'ChaosLabyrinthCopyRewardDB'> | Row<'DaoYunSecretRealmRewardDB'>]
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
