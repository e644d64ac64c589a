import { DBMgr } from '#managers/DBMgr.ts'
import { packDb } from '../scripts/packDb.ts'

/** Reads the config tables as the client does, from the same bytes. Call it once at the head of a test file. */
export function useTables(): void {
  DBMgr.parse(packDb())
}

/** Opens features for the rest of the test file, such as those that lie beyond the main line. */
export function openFeatures(...features: number[]): void {
  for (const feature of features) Object.assign(DBMgr.data.FunctionUnlockDB[feature] ?? {}, { condition: [] })
}
