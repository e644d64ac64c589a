import { log } from '#engine'
import { TimeMgr } from './TimeMgr.ts'

/** A long piece of work, done in batches so that the frames in between stay short. */
class TimeDivision {
  private work: (count: number) => void
  private interval: number
  private perBatch: number
  private batches: number
  private count = 0

  constructor(work: (count: number) => void, interval: number, perBatch: number, batches: number) {
    this.work = work
    this.interval = interval
    this.perBatch = perBatch
    this.batches = batches
    TimeMgr.setTimeout(() => this.run(), interval)
  }

  stop(): void {
    this.perBatch = 0
    this.batches = 0
  }

  private run(): void {
    this.batches--
    try {
      for (let i = 0; i < this.perBatch; i++) this.work(this.count++)
    } catch (cause) {
      log.warn('TimeDivsion ERROR：', cause)
      return
    }
    // once begun, a fight that ends must not leave the work half done
    if (this.batches > 0) setTimeout(() => this.run(), this.interval)
  }
}

export class TDMgr {
  /** Calls `work` with 0, 1, 2... in `batches` batches of `perBatch` calls, `interval` milliseconds apart. */
  static createTD(
    work: (count: number) => void,
    interval: number,
    perBatch: number,
    batches: number,
  ): { stop(): void } {
    return new TimeDivision(work, Math.max(1, interval), Math.max(1, perBatch), Math.max(1, batches))
  }
}
