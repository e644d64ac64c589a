import type { Row } from '#model/db.ts'

declare module '#types' {
  interface Events {
    /** Something may have opened a feature. `level` is that of the hero who rose; `silent` ones get no popup. */
    CHECKFUNOPEN: [reason: number, level?: number, silent?: boolean]
    /** The steps of an announcement: its popup is asked for, shows, and has closed. */
    FUNOPEN: [feature: Row<'FunctionUnlockDB'>]
    FUNCTIONOPEN: [feature: Row<'FunctionUnlockDB'>]
    FUNICONFLY: [feature: Row<'FunctionUnlockDB'>]
  }
}

/** What the player has gained, for "CHECKFUNOPEN". */
export const UnlockReason = {
  LEVEL: 1,
  CHECKPOINT: 2,
  HERO_LEVEL: 3,
  GUIXU_FLOOR: 5,
  SUMMONS: 6,
  TREASURE: 11,
} as const
