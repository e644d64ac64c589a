/*
 * Passes on the contents of the guild bosses' chest as drop rows.
 */
import type { DropRow } from '#db/dropDB.ts'
import { guildBossDrops } from './bosses.ts'

export const rows: DropRow[] = [...guildBossDrops]
