/*
 * Holds five dispatch levels under their ids, with no column falling from one level to the next.
 */
import type { Rows } from '#model/db.ts'

/** A level of the dispatch board. */
export interface DispatchGradeRow {
  id: number
  weightFive: number
  weightSix: number
  /** Ten-thousandths. */
  consumeReduce: number
  /**
   * Rises at every second level only: 0, 1, 1, 2, 2.
   */
  Refresh: number
  timeReduce: number
}

/**
 * Level 1 is the baseline, with both weights and all reductions at 0.
 */
export const rows: Rows<DispatchGradeRow> = {
  1: { id: 1, weightFive: 0, weightSix: 0, consumeReduce: 0, Refresh: 0, timeReduce: 0 },
  2: { id: 2, weightFive: 10, weightSix: 4, consumeReduce: 500, Refresh: 1, timeReduce: 5 },
  3: { id: 3, weightFive: 20, weightSix: 8, consumeReduce: 1000, Refresh: 1, timeReduce: 10 },
  4: { id: 4, weightFive: 30, weightSix: 12, consumeReduce: 1500, Refresh: 2, timeReduce: 15 },
  5: { id: 5, weightFive: 40, weightSix: 16, consumeReduce: 2000, Refresh: 2, timeReduce: 20 },
}
