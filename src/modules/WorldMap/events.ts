import type { Pair, Row } from '#model/db.ts'
import type { StrongholdRanking } from './messages.ts'
import type { WorldEvent, WorldMapRefresh } from './WorldMapScene.ts'

/** How a world function's story is told: before its fight, and after the victory. */
export const PlotStage = { BEFORE: 1, AFTER: 2 } as const

/** What the popup of a region tells: what taking its stronghold is going to bring, or has brought. */
export const RegionStage = { PREVIEW: 1, RESTORED: 2 } as const

declare module '#types' {
  interface Events {
    /** The map screen draws a part of itself anew; some kinds come with an id. */
    WORLDMAPREFRESH: [kind?: WorldMapRefresh, id?: number]

    // what opens the windows
    WORLDSTRONGHOLDUNLOCK: [region: { id: number; stage: number }]
    WORLDSTRONGHOLDBOX: [rewards: Pair[]]
    WORLDMAPBUYTIMENUMBER: [offer: { id: number; price: number; cb: (count: number) => void }]
    WORLDSTRONGGHLDRANK: [ranking: StrongholdRanking & { shId: number }]
    WORLDSTRONGHOLDLOG: [stronghold: number]
    WORLDUNLOCKFUNCPLOT: [plot: { base: Row<'WorldfunctionDB'>; stage: number }]
    WORLDMAPFUNOPEN: [base: Row<'WorldfunctionDB'>]

    // what an event on the map leads to
    WORLDREPEATEVENT: [event: WorldEvent]
    WOLRDPATCH: [event: WorldEvent]
    WORLDPLOT: [event: WorldEvent]
    /** The link game was played, with so many finds. */
    LINKGAMESUCCESS: [finds: number]
  }
}
