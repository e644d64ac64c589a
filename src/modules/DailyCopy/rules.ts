import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Gains } from '#scene/modes/requests.ts'
import { int, num } from '#utils/num.ts'

export type Dungeon = Row<'CopyEverydayDB'>
export type DungeonStage = Row<'CopyEverydayCheckpointsDB'>

/** The highest stage that the player has cleared in a dungeon, and the sweeps that he has used today. */
export interface DungeonRecord {
  id: number
  maxCheckpointId: number
  freeFrequency: number
  payFrequency: number
}

export interface DungeonRecords {
  copyDailyMap: ById<DungeonRecord> | null
  /** Further sweeps by dungeon; those under 0 count for each. */
  freeCopyNumMap?: ById<number> | null
  payCopyNumMap?: ById<number> | null
  /** Paid sweeps cost nothing. */
  payConsumeFreeCopy?: boolean | number
}

declare module '#types' {
  interface Messages {
    10114: { ask: object; answer: DungeonRecords }
    /** Begins the fight for a dungeon's next stage. */
    10115: { ask: { copyId: number }; answer: object }
    /** Sweeps its highest cleared stage. */
    10117: { ask: { copyId: number }; answer: Gains & { copyDaily: DungeonRecord } }
    /** Clears its next stage without a fight. */
    10119: { ask: { copyId: number }; answer: Gains & { copyDaily: DungeonRecord } }
  }
}

const NEEDS_STOREY = 1
const NO_SKIP_BEFORE_DAY = 9999
const WHOLE = 10_000

export function recordOf(records: DungeonRecords | undefined, id: number): DungeonRecord {
  return records?.copyDailyMap?.[id] ?? { id, maxCheckpointId: 0, freeFrequency: 0, payFrequency: 0 }
}

export function sweepLimits(records: DungeonRecords | undefined, { id, freeFrequency, payFrequency }: Dungeon) {
  const further = (map: ById<number> | null | undefined) => (map?.[0] ?? 0) + (map?.[id] ?? 0)
  return {
    free: freeFrequency + further(records?.freeCopyNumMap),
    paid: payFrequency + further(records?.payCopyNumMap),
  }
}

/** 0 once the last stage is cleared. */
export function nextStageId(dungeon: Dungeon, cleared: number): number {
  return cleared ? (DBMgr.data.CopyEverydayCheckpointsDB[cleared]?.unlocking ?? 0) : dungeon.initialCheckpoints
}

/** How many more storeys of Guixu a stage asks for. Who has cleared none counts as standing on the first. */
export function storeysShort({ unlockType, unlockPar }: DungeonStage, maxStorey: number): number {
  if (unlockType !== NEEDS_STOREY) return 0
  const height = (storey: number) => 100 * (Math.floor(storey / 1000) - 1) + (storey % 1000)
  return Math.max(0, height(unlockPar) - height(maxStorey || int(DBMgr.guixuChapterIds[0] ?? 0)))
}

export function storeyNeededText({ unlockPar }: DungeonStage): string {
  const pagoda = DBMgr.data.GuixuPagodaDB[Math.floor(unlockPar / 1000)]
  return DBMgr.getLang(2314 /* 需通关……层 */, pagoda?.name ?? '', unlockPar % 1000)
}

/** Whether a stage may be cleared without a fight. */
export function mayCrush(stage: DungeonStage, power: number, serverDay: number): boolean {
  const firstDay = int(DBMgr.setting('LILIAN_SKIP_DAY')) || NO_SKIP_BEFORE_DAY
  const ratio = num(DBMgr.setting('LILIAN_POWER_VERITY')) || 0
  return serverDay >= firstDay && (stage.battlePower * ratio) / WHOLE <= power
}
