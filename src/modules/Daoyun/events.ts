import type { RealmRow } from './rules.ts'

declare module '#types' {
  interface Events {
    /** A daily reward was claimed: the screen counts anew. */
    REFRESHLAB: []
    /** The event's shop has closed. */
    UPDATEDAOYUNBUBBLE: []
    /**
     * Announces that the player has left the difficulty `db` behind. `cb1` lets the beast enter behind the clouds, `cb2` is
     * called at the end.
     */
    DAOYUNUPHARD: [raise: { db: RealmRow; cb1: (enters: boolean) => void; cb2?: () => void }]
  }
}
