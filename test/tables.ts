import { DBMgr } from '#managers/DBMgr.ts'
import { packDb } from '../scripts/packDb.ts'

/** Reads the config tables as the client does, from the same bytes. Call it once at the head of a test file. */
export function useTables(): void {
  DBMgr.parse(packDb())
}
