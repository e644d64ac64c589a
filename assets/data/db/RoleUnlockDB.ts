/*
 * A fixed table of eight hero unlocks: each row ties an entry of `FunctionUnlockDB` to a kind, an
 * icon and a Chinese caption.
 */
import type { Rows } from '#model/db.ts'

/** What a hero opens by growing. */
export interface RoleUnlockRow {
  id: number
  /** Row of `FunctionUnlockDB`. */
  functionUnlockingId: number
  /** 1 equipment slot, 2 skill, 3 secret skill slot. */
  functionType: number
  icon: string
  /**
   * Row 7 holds the placeholder `{}`, here inside the quotes for a passive skill's name; the other
   * captions are complete.
   */
  describe: string
}

/**
 * Each key repeats its row's `id`, so change both together.
 */
export const rows: Rows<RoleUnlockRow> = {
  1: { id: 1, functionUnlockingId: 54, functionType: 1, icon: 'unlock_1', describe: '可穿戴兵刃' },
  2: { id: 2, functionUnlockingId: 55, functionType: 1, icon: 'unlock_1', describe: '可穿戴冠冕' },
  3: { id: 3, functionUnlockingId: 56, functionType: 1, icon: 'unlock_1', describe: '可穿戴衣袍' },
  4: { id: 4, functionUnlockingId: 57, functionType: 1, icon: 'unlock_1', describe: '可穿戴靴履' },
  5: { id: 5, functionUnlockingId: 58, functionType: 1, icon: 'unlock_1', describe: '可佩戴护符' },
  6: { id: 6, functionUnlockingId: 59, functionType: 1, icon: 'unlock_1', describe: '可佩戴玉佩' },
  7: { id: 7, functionUnlockingId: 60, functionType: 2, icon: 'unlock_2', describe: '领悟被动技能「{}」' },
  8: { id: 8, functionUnlockingId: 61, functionType: 3, icon: 'unlock_3', describe: '可以携带秘技' },
}
