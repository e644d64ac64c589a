import type { CreaturRecord } from '#model/LoginSnapshot.ts'

declare module '#types' {
  interface Messages {
    /** Hatches one egg of this item. */
    13471: { ask: { dropId: number }; answer: { creatur: CreaturRecord } }
  }
  interface Events {
    NEWCREATURTIP: [news: { creaturData: CreaturRecord; fromData?: { state: string; dropId?: number } }]
    /** The new creature was seen, and more eggs of this item wait. */
    NEWCREATURTIPCLOSE: [egg: number]
  }
}

/** The eggs that are still to hatch, one for each popup. It is kept apart from the bag, so that the popup needn't load that. */
export const eggBatch = { openCount: 0 }
